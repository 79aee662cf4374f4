#pragma once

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
  void onAppearCompleteHandler() override;

 private:
  void onReply(int search, const Value& reply);
  void attack(const Value& challenge);
  void fail(const char* text);

  int search_ = 0;  // the one that the player waits for
};

}  // namespace quorbel
