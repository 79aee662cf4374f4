#pragma once

#include "play/question/PanelThematicImage.h"
#include "play/question/QuestionPanel.h"

namespace quorbel {

// The panel of duels and missions: it also tells which question of how many this is.
class QuestionPanelThematic : public QuestionPanel {
 public:
  int questionNumTotal = 0;    // shown from the next number on
  void questionNumber(int v);  // from 0
  void isMission(bool v);

 protected:
  void build() override;
  DisplayPtr makeBackground() override { return image_ = make<PanelThematicImage>(); }
  void layout() override;

 private:
  std::shared_ptr<PanelThematicImage> image_;
  TextFieldPtr number_;
};

}  // namespace quorbel
