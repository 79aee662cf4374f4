#pragma once

#include "core/BaseScreen.h"
#include "duels/results/Fans.h"
#include "duels/results/ProudOwner.h"
#include "duels/results/RainCloud.h"
#include "ui/layout/DesignPage.h"
#include "ui/layout/TextStyle.h"
#include "ui/motion/ParticleAnim.h"
#include "ui/motion/PopIn.h"
#include "ui/motion/Sunburst.h"

namespace quorbel {

struct GuideNote;
struct ShowPopupNote;

// Base of the screens that end a game. Of the buttons the first press counts, once the screen stands. When
// there are no credits for the game that it asks for, a popup says so and the buttons work again.
class BaseCompleteGameScreen : public BaseScreen {
 public:
  using BaseScreen::BaseScreen;

  // How results tell what happened, on a page: there is air beside the longest line.
  static constexpr double STORY_WIDTH = 568;
  static constexpr TextStyle STORY = styles::TEXT.white().sized(33);

 protected:
  void addedToStageHandler() override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;
  void hide() override;
  void onNext() override;

  // What buttons do.
  bool press();  // false: it doesn't count
  void choose(const std::function<void()>& navigate) {
    if (press()) navigate();
  }
  void startGame(const Notification& request);
  // The pictures of the game go. Parameters are MapParams.
  void returnToMap(Params params = {});
  void returnQuietly(Params params = {});  // the sounds go on as they are

  // Who watches, and what bursts in before them
  void seatCrowd(bool isVictory);
  void makeRoom();                       // between it and the buttons, after some have come or gone
  void announce(const ImagePtr& title);  // it falls in, and the hall answers when it lands
  void follow(const DisplayPtr& part);   // it shows itself after the title; as a button it answers before

  // What a screen is about, once it has popped in
  void hold(const DisplayObject& won, ProudOwner::Side side);  // the player does, with his own hands
  void glorify(const DisplayObject& won, double size = 1);  // rays open behind it, until the screen has gone
  void rain(double seconds);                                // of stars
  // The title comes loose at one end and hangs there; a mark shakes its head, and it rains on it.
  void regret(const DisplayPtr& title, const DisplayPtr& mark = nullptr);

  virtual void addListeners() { armed_ = true; }  // the buttons answer
  void removeListeners() { armed_ = false; }
  virtual void onRefused() { addListeners(); }  // the popup about missing credits has come
  void onShowPopup(const ShowPopupNote& note);

  const std::shared_ptr<PopIn> popIn_ = make<PopIn>();  // what pops in once the screen has come
  std::shared_ptr<Fans> crowd_;
  double cheer_ = 1;  // how much the hall's lights make of a victory

 private:
  void dropPictures();
  void onTitleLanded();
  void onGuide(const GuideNote& note);
  void showFollowers();

  bool armed_ = false, isVictory_ = false;
  ImagePtr announced_;
  std::vector<DisplayPtr> followers_;
  std::shared_ptr<Sunburst> rays_;
  std::shared_ptr<ParticleAnim> stars_;
  std::shared_ptr<RainCloud> cloud_;
  std::shared_ptr<ProudOwner> owner_;
  DisplayPtr loose_;
};

}  // namespace quorbel
