#pragma once

#include "player/avatar/UserAvatarIcon.h"
#include "ui/Pictures.h"
#include "ui/buttons/AnswerButton.h"

namespace quorbel {

// One of the themes offered before a duel. Whoever gets it shows his face on it.
class ThemeButton : public AnswerButton {
 public:
  static constexpr int FREE = AnswerStatesEnum::NORMAL + 1, TAKEN = AnswerStatesEnum::NORMAL + 2;
  ThemeButton() : AnswerButton(TYPE_CARRE, FREE, false, true) {}

  void theme(const std::string& name);  // in two lines if it can be: the face needs its corner
  void shrinkTo(double size) override;
  void setPlayer(const PlayerPtr& player, bool blankIfNone = false);
  bool isBusy() const { return _avatarIcon->visible(); }  // somebody has it
  void free();
  void stir() { hop(0.14); }  // clear of the screen's edge

 protected:
  void build() override;
  void layout() override;

  std::shared_ptr<UserAvatarIcon> _avatarIcon;

 private:
  void centre();

  ImagePtr emblem_;
};

}  // namespace quorbel
