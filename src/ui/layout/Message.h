#pragma once

#include "ui/layout/Parts.h"

namespace quorbel {

// What a popup or an empty page says. Its first sentence leads, in bold letters; what explains it stands
// below, smaller.
class Message : public Column {
 public:
  Message(const TextStyle& style, double width) : Column(width), style_(style), width_(width) {}
  void text(const std::string& v);
  void fontSize(double size);  // of the first sentence

 protected:
  void build() override;

 private:
  const TextStyle style_;
  double width_;
  TextFieldPtr leading_, more_;
};

}  // namespace quorbel
