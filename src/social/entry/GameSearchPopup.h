#pragma once

#include <optional>

#include "core/TextsEnum.h"
#include "device/Value.h"
#include "ui/popups/FastLoadingPopup.h"

namespace quorbel {

// Asks the server for a duel against anybody: the player sets a score for others, or attacks one that is
// there. That game begins, or a popup says why not.
class GameSearchPopup : public FastLoadingPopup {
 public:
  static constexpr const char* NAME = "GameSearchPopup";
  GameSearchPopup() : FastLoadingPopup(TextsEnum::WAITING_ACTION) {}
  std::string name() const override { return NAME; }

 protected:
  void appear() override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;
  TweenPtr exit() override;  // at once: the game waits for it

 private:
  void onReply(int search, const Value& reply);
  void act(const Value& data);
  void attack(const Value& challenge);
  void fail(const char* text);

  int search_ = 0;              // the one that the player waits for
  std::optional<Value> reply_;  // until the popup has gone
};

}  // namespace quorbel
