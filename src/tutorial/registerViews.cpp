#include "tutorial/registerViews.h"

#include "ui/PlaceholderScreen.h"
#include "ui/popups/PlaceholderPopup.h"

namespace quorbel {

void registerTutorialViews() {
  PlaceholderScreen::add({"WinQuestionScreenCustomFTUE"}, Backdrop::WON_AT_ONCE);
  PlaceholderScreen::add({"WinChampionScreenCustomFTUE"}, Backdrop::WON);
  PlaceholderScreen::add({"LoseQuestionScreenCustomFTUE", "LoseChampionScreenCustomFTUE"},
                         Backdrop::LOST_SEAT);
  PlaceholderPopup::add({"FTUEPopup", "FTUELoginPopup", "FTUEResetPopup"});
}

}  // namespace quorbel
