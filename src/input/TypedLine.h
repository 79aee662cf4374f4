#pragma once

#include <string>
#include <string_view>

namespace quorbel {

// A line of text that the player is typing, with the caret in it.
class TypedLine {
 public:
  std::string allowed;  // what may be typed, as "A-Z a-z 0-9 . @"; empty: anything
  int maxChars = 0;     // 0: no limit

  std::string text() const;
  void text(std::string_view v);  // puts the caret behind it
  int length() const { return int(characters_.size()); }
  int caret() const { return caret_; }
  // A pinned caret is shown before the text, which is a placeholder that nobody needs to delete.
  int shownCaret() const { return isPinned_ ? 0 : caret_; }
  void caret(int place);
  void resume();    // puts the caret behind the text and keeps what was being composed
  void pinCaret();  // keeps the caret behind the text until another text is set
  std::string before(int place) const;

  void type(std::string_view text);
  // Inserts what the keyboard is still composing: an accent that waits for its letter, or half a word. The
  // next call of compose() or type() replaces it.
  void compose(std::string_view text);
  void deleteBack();
  void deleteNext();

 private:
  void dropComposed();
  void insert(std::string_view text, int from);
  bool accentuate(char32_t& letter, char32_t accent) const;
  bool allows(char32_t character) const;

  std::u32string characters_, composed_;
  int caret_ = 0;
  bool isPinned_ = false;
};

}  // namespace quorbel
