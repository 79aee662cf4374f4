#include "tutorial/registerViews.h"

#include "ui/PlaceholderScreen.h"
#include "ui/popups/PlaceholderPopup.h"

namespace quorbel {

void registerTutorialViews() {
  PlaceholderScreen::add({"WinQuestionScreenCustomFTUE", "WinChampionScreenCustomFTUE",
                          "LoseQuestionScreenCustomFTUE", "LoseChampionScreenCustomFTUE"});
  PlaceholderPopup::add({"FTUEPopup", "FTUELoginPopup", "FTUEResetPopup"});
}

}  // namespace quorbel
