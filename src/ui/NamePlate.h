#pragma once

#include "stage/Sprite.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"
#include "ui/layout/TextStyle.h"

namespace quorbel {

// A golden plate with the name of the person who is shown above it. It is as wide as the name needs, and
// hidden without a name. Its pivot is the middle of its lower edge.
class NamePlate : public Sprite {
 public:
  static constexpr const char* PICTURE = "schampionNameBg";
  static constexpr TextStyle STYLE{styles::TITLE.font, 36, 0x5A0C97};

  // `letters` is their size; a long name gets smaller ones.
  explicit NamePlate(double letters = STYLE.size) : letters_(letters) {}
  void text(const std::string& name);

 protected:
  void build() override;

 private:
  double letters_;
  std::string whole_;
  NineImagePtr plate_;
  TextFieldPtr name_;
};

}  // namespace quorbel
