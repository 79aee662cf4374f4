#include "social/entry/registerViews.h"

#include "core/ViewRegistry.h"
#include "player/samplePlayer.h"
#include "social/entry/GameSearchPopup.h"
#include "social/entry/RevengePopup.h"
#include "social/entry/SelectMultiplayerTypePopup.h"

namespace quorbel {

void registerDuelEntryViews() {
  ViewRegistry::popup({.name = SelectMultiplayerTypePopup::NAME, .make = view<SelectMultiplayerTypePopup>});
  ViewRegistry::popup({.name = GameSearchPopup::NAME, .make = view<GameSearchPopup>});
  ViewRegistry::popup({.name = RevengePopup::NAME, .make = view<RevengePopup>, .sample = [] {
                         return Params{RevengePopup::OPPONENT_NAME("Aurélien"),
                                       RevengePopup::OPPONENT(samplePlayer("Aurélien", 12, 3))};
                       }});
}

}  // namespace quorbel
