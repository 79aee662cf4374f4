#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "stage/FontTag.h"

namespace quorbel {

// A stretch of text in one look without a place where a line may break, and what comes after it.
struct TextRun {
  enum class Next { SameWord, Word, AfterSpace, OnNewLine };
  std::string text;
  bool bold = false, italic = false;
  FontTag look;
  Next next = Next::SameWord;     // in another look
  int level = 0, spaceLevel = 0;  // of its letters and of the space after it, see findDirections()

  static constexpr std::string_view FIXED_SPACE = "\u00A0";  // no line breaks here

  // Sets the text as French printers do and reads its markup, if it may have any: <b>, <i> and <font> count,
  // other tags are left out, &amp; and the like are read. `bold`: all of it is.
  static std::vector<TextRun> read(const std::string& text, bool markup, bool bold, bool asTyped);
};

}  // namespace quorbel
