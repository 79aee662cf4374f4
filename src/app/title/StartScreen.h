#pragma once

#include "app/title/LogoEasterEgg.h"
#include "app/title/PlayerOrLogin.h"
#include "app/title/TitleCast.h"
#include "app/title/TitleStage.h"
#include "core/BaseScreen.h"
#include "core/MainScreens.h"
#include "shop/promo/PromoLogo.h"

namespace quorbel {

struct AppActivateDeactivateNote;
struct ServiceFBNote;
struct UpdateCurrentScreenTagNote;

// The title screen: the game's name, the way in, and who plays or how to log in. Its first appearance also
// looks for a newer version, a link that waits and a duel's news.
class StartScreen : public BaseScreen {
 public:
  static constexpr const char* NAME = MainScreens::TITLE;
  std::string name() const override { return NAME; }

  // Moves the title from the launch picture to this place, while the first start screen slides in without
  // one. Filled in by GameRoot.
  static inline Callback<Rectangle> bringTitle;

  void appear() override;
  void hide() override;
  // Gives up the screen and its pictures: at once, or when it has slid out.
  void remove(bool waitUntilHideAway, bool disposeTitleTexture);

 protected:
  void initializeContent() override;
  void onAppearCompleteHandler() override;

 private:
  void init();
  void layout();
  void release();
  void unlockLogin();
  void onServiceNote(const ServiceFBNote& note);
  void onPopupGone(const UpdateCurrentScreenTagNote& note);
  void onActivity(const AppActivateDeactivateNote& note);
  void firstAppearance();
  void afterVersionCheck();
  void askForPromotion();
  void sendScreenTag();
  void play();
  void clearStage();
  void login();

  static inline int _instCount = 0;  // 1: a start screen has appeared, 2: play was pressed
  std::shared_ptr<BaseButton> _logo, play_;
  ImagePtr label_;  // "Jouer"
  std::shared_ptr<PlayerOrLogin> player_;
  std::shared_ptr<TitleCast> cast_;
  std::shared_ptr<TitleStage> stage_;
  std::shared_ptr<LogoEasterEgg> _logoEasterEgg;
  std::shared_ptr<PromoLogo> promo_;
  bool _built = false, _needToSendStatisticTag = false, _needDisposeLogoTexture = true,
       _needApearAfterInit = false;
};

}  // namespace quorbel
