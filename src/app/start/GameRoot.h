#pragma once

#include "app/View.h"
#include "app/start/ContentLoading.h"
#include "app/start/LoadingBar.h"
#include "app/start/LoadingProgress.h"
#include "core/SheetLoan.h"

namespace quorbel {

// The root of everything that is shown. At first it shows the launch picture and loads the game behind it.
// Then it shows the first screen instead and raises "launched".
class GameRoot : public Sprite {
 public:
  static constexpr const char* LAUNCHED = "launched";
  void start();

 protected:
  void build() override;

 private:
  void showLoadingBar();
  void onStuck();
  void loadAssets();
  void onAssets(double loaded);
  void launch();
  void startTutorial();
  void onTutorial(const Event& event);
  void onPlayerRecord(bool received);
  void tellLoss();
  void bringTitle(Rectangle place);

  ImagePtr launchImage_, title_;
  std::shared_ptr<LoadingBar> bar_;
  std::shared_ptr<LoadingProgress> progress_;
  std::shared_ptr<ContentLoading> content_;
  std::shared_ptr<DelayedCall> patience_;
  std::shared_ptr<View> view_;
  std::shared_ptr<SheetLoan> always_ = make<SheetLoan>();  // pictures that are loaded last and then stay
};

}  // namespace quorbel
