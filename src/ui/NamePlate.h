#pragma once

#include "stage/Sprite.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"
#include "ui/layout/TextStyle.h"

namespace quorbel {

// A golden plate below whoever is shown, as wide as his name needs. Its pivot is the middle of its lower
// edge. Without a name there is no plate.
class NamePlate : public Sprite {
 public:
  static constexpr const char* PICTURE = "schampionNameBg";
  static constexpr TextStyle STYLE{styles::TITLE.font, 36, 0x5A0C97};

  explicit NamePlate(double letters = STYLE.size) : letters_(letters) {}  // their size, if the name is short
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
