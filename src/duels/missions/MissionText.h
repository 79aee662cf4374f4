#pragma once

#include "server/content/MissionVO.h"
#include "stage/TextField.h"
#include "ui/layout/Stack.h"

namespace quorbel {

// What a mission asks of the player, and the theme that it is played on if one was drawn.
class MissionText : public Column {
 public:
  static std::string taskOf(const MissionVO& mission);  // "Obtenir au moins 7 points"
  explicit MissionText(double width) : Column(width), width_(width) {}
  void vo(const MissionVO& mission);

 protected:
  void build() override;

 private:
  double width_;
  TextFieldPtr task_, themeCaption_, theme_;
};

}  // namespace quorbel
