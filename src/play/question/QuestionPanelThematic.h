#pragma once

#include "play/question/PanelThematicImage.h"
#include "play/question/QuestionPanel.h"

namespace quorbel {

// The question panel of duels and missions. It also shows the question's number and how many there are.
class QuestionPanelThematic : public QuestionPanel {
 public:
  int questionNumTotal = 0;    // appears with the next questionNumber()
  void questionNumber(int v);  // counted from 0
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
