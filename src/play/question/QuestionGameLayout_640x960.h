#pragma once

#include "play/question/QuestionGameLayout.h"

namespace quorbel {

// The arrangement for a stage of 640 x 960, which is too low for the common one.
class QuestionGameLayout_640x960 : public QuestionGameLayout {
 public:
  QuestionGameLayout_640x960();
  void updateUI() override;
  void initPlayCash(int gameType) override;

 protected:
  void build() override;
};

}  // namespace quorbel
