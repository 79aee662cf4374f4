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

// Base of the screens that follow a game. Only the first press on a button counts, and only when the screen
// has come in. If the player hasn't enough credits for the game that he asks for, a popup tells him so and
// the buttons work again.
class BaseCompleteGameScreen : public BaseScreen {
 public:
  using BaseScreen::BaseScreen;

  // The width and the style of the text that tells what has happened.
  static constexpr double STORY_WIDTH = 568;
  static constexpr TextStyle STORY = styles::TEXT.white().sized(33);

 protected:
  void addedToStageHandler() override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;
  void hide() override;
  void onNext() override;

  // For buttons
  bool press();  // returns whether the press counts
  void choose(const std::function<void()>& navigate) {
    if (press()) navigate();
  }
  void startGame(const Notification& request);
  // Frees the pictures of the game and shows the map. `params` are MapParams.
  void returnToMap(Params params = {});
  void returnQuietly(Params params = {});  // the same, but the sounds go on

  // The audience, the title and the other parts
  void seatCrowd(bool isVictory);
  void makeRoom();                       // moves the audience clear of the buttons, after these have changed
  void announce(const ImagePtr& title);  // lets the title fall in; the audience reacts when it lands
  void follow(const DisplayPtr& part);   // fades a part in after the title; a button works before

  // Effects for what the screen is about
  void hold(const DisplayObject& won, ProudOwner::Side side);  // the player appears behind it and hugs it
  void glorify(const DisplayObject& won, double size = 1);     // rays open behind it
  void rain(double seconds);                                   // it rains stars
  // One end of the title comes loose, so that it hangs askew. `mark` shakes, and rain falls on it.
  void regret(const DisplayPtr& title, const DisplayPtr& mark = nullptr);

  virtual void addListeners() { armed_ = true; }  // makes the buttons work
  void removeListeners() { armed_ = false; }
  virtual void onRefused() { addListeners(); }  // is called when the popup about missing credits has come
  void onShowPopup(const ShowPopupNote& note);

  const std::shared_ptr<PopIn> popIn_ = make<PopIn>();  // what pops in once the screen has come
  std::shared_ptr<Fans> crowd_;
  double cheer_ = 1;  // how strongly the studio's lights celebrate a victory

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
