#pragma once

#include "server/content/MissionVO.h"
#include "stage/TextField.h"
#include "ui/layout/Stack.h"

namespace quorbel {

// Tells what a mission asks of the player and, if a theme was drawn for it, on which theme it is played.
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
