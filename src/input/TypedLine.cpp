#include "input/TypedLine.h"

#include <algorithm>

#include "device/Utf8.h"

namespace quorbel {

std::string TypedLine::text() const { return Utf8::encode(characters_); }

void TypedLine::text(std::string_view v) {
  characters_ = Utf8::decode(v);
  caret_ = length();
  isPinned_ = false;
}

void TypedLine::caret(int place) {
  if (!isPinned_) caret_ = std::clamp(place, 0, length());
}

void TypedLine::resume() {
  composed_.clear();
  caret(length());
}

void TypedLine::pinCaret() {
  caret_ = length();
  isPinned_ = true;
}

std::string TypedLine::before(int place) const {
  return Utf8::encode(std::u32string_view(characters_).substr(0, std::size_t(place)));
}

bool TypedLine::allows(char32_t character) const {
  if (character < U' ') return false;
  if (allowed.empty()) return true;
  const auto set = Utf8::decode(allowed);
  for (std::size_t i = 0; i < set.size(); ++i) {
    const bool range = i + 2 < set.size() && set[i + 1] == U'-';
    if (character >= set[i] && character <= set[range ? i + 2 : i]) return true;
    if (range) i += 2;
  }
  return false;
}

void TypedLine::type(std::string_view text) {
  dropComposed();
  insert(text, 0);
}

// The letters that stood there before `from` stay as they are.
void TypedLine::insert(std::string_view text, int from) {
  for (const char32_t character : Utf8::decode(text)) {
    if (caret_ > from && accentuate(characters_[std::size_t(caret_) - 1], character)) continue;
    if (!allows(character) || (maxChars > 0 && length() >= maxChars)) continue;
    characters_.insert(std::size_t(caret_++), 1, character);
  }
}

// Some systems write an accent as a character of its own, behind its letter. Everywhere else they are one.
bool TypedLine::accentuate(char32_t& letter, char32_t accent) const {
  const char32_t both = Utf8::accented(letter, accent);
  if (!both || !allows(both)) return false;
  letter = both;
  return true;
}

void TypedLine::compose(std::string_view text) {
  dropComposed();
  const int from = caret_;
  insert(text, from);
  composed_ = characters_.substr(std::size_t(from), std::size_t(caret_ - from));
}

// The text may have been written anew since; then nothing of it is left to drop.
void TypedLine::dropComposed() {
  const auto size = composed_.size(), end = std::size_t(caret_);
  if (size > 0 && size <= end && characters_.compare(end - size, size, composed_) == 0) {
    characters_.erase(end - size, size);
    caret_ -= int(size);
  }
  composed_.clear();
}

void TypedLine::deleteBack() {
  composed_.clear();
  if (caret_ > 0) characters_.erase(std::size_t(--caret_), 1);
}

void TypedLine::deleteNext() {
  composed_.clear();
  if (caret_ < length()) characters_.erase(std::size_t(caret_), 1);
}

}  // namespace quorbel
