#include "tutorial/registerViews.h"

#include "ui/PlaceholderPopup.h"
#include "ui/PlaceholderScreen.h"

namespace quorbel {

void registerTutorialViews() {
  PlaceholderScreen::add({"WinQuestionScreenCustomFTUE", "WinChampionScreenCustomFTUE",
                          "LoseQuestionScreenCustomFTUE", "LoseChampionScreenCustomFTUE"});
  PlaceholderPopup::add({"FTUEPopup", "FTUELoginPopup", "FTUEResetPopup"});
}

}  // namespace quorbel
