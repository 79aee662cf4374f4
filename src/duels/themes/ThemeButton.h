#pragma once

#include "player/avatar/UserAvatarIcon.h"
#include "ui/Pictures.h"
#include "ui/buttons/AnswerButton.h"

namespace quorbel {

// The button of one of the themes offered before a duel. It shows the face of the player who gets the theme.
class ThemeButton : public AnswerButton {
 public:
  static constexpr int FREE = AnswerStatesEnum::NORMAL + 1, TAKEN = AnswerStatesEnum::NORMAL + 2;
  ThemeButton() : AnswerButton(TYPE_CARRE, FREE, false, true) {}

  void theme(const std::string& name);  // in two lines at most, if possible: the face needs the corner
  void shrinkTo(double size) override;
  void setPlayer(const PlayerPtr& player, bool blankIfNone = false);
  bool isBusy() const { return _avatarIcon->visible(); }  // whether a player has the theme
  void free();
  void stir() { hop(0.14); }  // so little that it stays clear of the screen's edge

 protected:
  void build() override;
  void layout() override;

  std::shared_ptr<UserAvatarIcon> _avatarIcon;

 private:
  void centre();

  ImagePtr emblem_;
};

}  // namespace quorbel
