#pragma once

#include "stage/TextField.h"
#include "ui/BaseButton.h"
#include "ui/Pictures.h"

namespace quorbel {

// A question slot of a champion: a card while it is empty, then the token that it holds, with its points.
class MapQuestionIcon : public BaseButton {
 public:
  void setPoints(int value, double delay = 0, bool withAnimation = true);  // 0: empty; delay in seconds
  int points() const { return points_; }
  int index() const { return index_; }
  void index(int v) { index_ = v; }

 protected:
  void build() override;

 private:
  void show();

  int points_ = 0, index_ = -1;
  ImagePtr disc_, card_, border_;
  TextFieldPtr label_;
  std::shared_ptr<DelayedCall> change_;
};

}  // namespace quorbel
