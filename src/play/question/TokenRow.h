#pragma once

#include <array>
#include <vector>

#include "ui/tokens/MiniToken.h"

namespace quorbel {

// The six small tokens of the top bar, in a panel of WIDTH. In a question game each stands for a slot, with a
// selector round the one in play. In a duel they are grouped by colours, and each question uses one up.
class TokenRow : public Sprite {
 public:
  static constexpr int COUNT = 6, GROUPS = 3;
  static constexpr double WIDTH = 340, HEIGHT = 55, DISTANCE = 7;
  using Counts = std::array<int, GROUPS>;  // tokens with one colour, two, three

  static Counts countsOf(const std::vector<int>& points);  // an empty slot counts as one colour

  void showSlots(const std::vector<int>& points);  // slots that are missing there are empty
  void select(int slot);
  void showGroups(const Counts& counts);  // with less than six tokens those at the left are hidden
  void use(int group, int answerType);    // takes away the group's first token, if one is left
  bool isEmpty() const { return !selector_->visible() && left() == 0; }

  void updateTextures();  // takes the pictures of the present game

 protected:
  void build() override;

 private:
  int left() const;  // tokens left in a duel
  void pack(int spent = -1);
  void move(DisplayObject& part, double x, double away, bool animated);

  std::array<std::shared_ptr<MiniToken>, COUNT> tokens_;
  std::array<ImagePtr, GROUPS - 1> separators_;
  ImagePtr selector_;
  double pitch_ = 0;  // width of a token
  Counts left_{}, spent_{};
};

}  // namespace quorbel
