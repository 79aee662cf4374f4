#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "stage/FontTag.h"

namespace quorbel {

// A piece of text in one look, within which no line may break, and what comes after it.
struct TextRun {
  enum class Next { SameWord, Word, AfterSpace, OnNewLine };
  std::string text;
  bool bold = false, italic = false;
  FontTag look;
  Next next = Next::SameWord;     // SameWord: the word goes on in another look
  int level = 0, spaceLevel = 0;  // levels of the letters and of the space after them, see findDirections()

  static constexpr std::string_view FIXED_SPACE = "\u00A0";  // a space at which no line breaks

  // Divides a text into runs, with spaces and apostrophes as French printers set them. With `markup`, <b>,
  // <i>, <font> and <br> count, other tags are left out, and &amp; and the like are read. With `bold` the
  // whole text is bold.
  static std::vector<TextRun> read(const std::string& text, bool markup, bool bold, bool asTyped);
};

}  // namespace quorbel
