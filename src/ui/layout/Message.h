#pragma once

#include "ui/layout/Parts.h"

namespace quorbel {

// The message of a popup or an empty page. Its first sentence is bold; the rest stands below it in smaller
// letters.
class Message : public Column {
 public:
  Message(const TextStyle& style, double width) : Column(width), style_(style), width_(width) {}
  void text(const std::string& v);
  void fontSize(double size);  // the size of the first sentence

 protected:
  void build() override;

 private:
  const TextStyle style_;
  double width_;
  TextFieldPtr leading_, more_;
};

}  // namespace quorbel
