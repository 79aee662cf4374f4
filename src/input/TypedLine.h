#pragma once

#include <string>
#include <string_view>

namespace quorbel {

// One line of text while it is typed: characters and the caret between them.
class TypedLine {
 public:
  std::string allowed;  // what may be typed, as "A-Z a-z 0-9 . @"; empty: anything
  int maxChars = 0;     // 0: no limit

  std::string text() const;
  void text(std::string_view v);  // the caret follows it
  int length() const { return int(characters_.size()); }
  int caret() const { return caret_; }
  int shownCaret() const { return isPinned_ ? 0 : caret_; }  // before a hint: nobody needs to delete that
  void caret(int place);
  void resume();    // behind the text, all of which stays from now on
  void pinCaret();  // at the end, until another text is written
  std::string before(int place) const;

  void type(std::string_view text);
  // Shows what the keyboard is still making up, an accent that waits for its letter or half a word; the next
  // call of this or of type() replaces it.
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
