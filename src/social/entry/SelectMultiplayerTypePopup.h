#pragma once

#include "ui/motion/PopIn.h"
#include "ui/popups/FramedPopup.h"

namespace quorbel {

// Asks the player against whom he wants a duel: a friend, or somebody whom the server finds. Duels with
// friends need the social network.
class SelectMultiplayerTypePopup : public FramedPopup {
 public:
  static constexpr const char* NAME = "SelectMultiplayerTypePopup";
  static constexpr int NONE = 0, FRIENDS = 1, RANDOM = 2;
  SelectMultiplayerTypePopup();
  std::string name() const override { return NAME; }

 protected:
  void fill(Column& content) override;
  void appear() override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;

 private:
  void choose(int type);

  const std::shared_ptr<PopIn> popIn_ = make<PopIn>();
  int choice_ = NONE;
};

}  // namespace quorbel
