#pragma once

#include <optional>

#include "core/TextsEnum.h"
#include "device/Value.h"
#include "ui/popups/FastLoadingPopup.h"

namespace quorbel {

// Asks the player to wait while the server finds a duel against anybody. The server decides whether he sets a
// score for others as a defender, or attacks another player's score. Then that game begins, or another popup
// says why it can't.
class GameSearchPopup : public FastLoadingPopup {
 public:
  static constexpr const char* NAME = "GameSearchPopup";
  GameSearchPopup() : FastLoadingPopup(TextsEnum::WAITING_ACTION) {}
  std::string name() const override { return NAME; }

 protected:
  void appear() override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;
  TweenPtr exit() override;  // shorter than that of other popups, because the game waits for it

 private:
  void onReply(int search, const Value& reply);
  void act(const Value& data);
  void attack(const Value& challenge);
  void fail(const char* text);

  int search_ = 0;              // the number of the latest search: replies to earlier ones don't count
  std::optional<Value> reply_;  // kept until the popup has gone, then acted on
};

}  // namespace quorbel
