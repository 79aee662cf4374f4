#include "ui/layout/Message.h"

#include <algorithm>

namespace quorbel {

namespace {

constexpr double SMALLER = 0.92, APART = 16;

// Behind the sign and the space or line break after it.
std::size_t endOfSentence(const std::string& text) {
  constexpr const char *SIGNS = ".!?", *GAPS = " \n";
  for (auto at = text.find_first_of(GAPS); at != std::string::npos; at = text.find_first_of(GAPS, at + 1))
    if (at > 0 && std::string_view(SIGNS).find(text[at - 1]) != std::string_view::npos)
      return std::min(text.find_first_not_of(GAPS, at), text.size());
  return text.size();
}

}  // namespace

void Message::build() {
  touchable(false);
  leading_ = add(paragraph("", {styles::BUTTON.font, style_.size, style_.color}, width_));
  more_ = add(paragraph("", style_, width_), APART);
  fontSize(style_.size);
}

void Message::text(const std::string& v) {
  const std::size_t end = endOfSentence(v);
  leading_->text(v.substr(0, v.find_last_not_of(" \n", end - 1) + 1));
  more_->text(v.substr(end));
  more_->visible(end < v.size());
  arrange();
}

void Message::fontSize(double size) {
  leading_->fontSize(size);
  more_->fontSize(SMALLER * size);
  arrange();
}

}  // namespace quorbel
