/*
 * Runs the show that follows a game: the title falls in, the audience reacts, other parts fade in
 * and the buttons begin to work. A derived screen first seats the crowd and names its title and
 * followers. They are hidden or held when the screen comes on stage and released once it has
 * appeared. The flag armed_ decides whether a press counts; hiding clears it, and a popup about
 * missing credits sets it again. Effects are made on first use and kept, so hiding takes them off
 * the stage without destroying them.
 */
#include "duels/results/BaseCompleteGameScreen.h"

#include <cmath>

#include "core/Dimension.h"
#include "core/InGameTextureManager.h"
#include "core/MainScreens.h"
#include "core/Music.h"
#include "core/NavigationNotes.h"
#include "core/SoundEnum.h"
#include "core/StudioNote.h"
#include "core/ToMap.h"
#include "credits/MoreQuestionsButtonsPopup.h"
#include "credits/MoreQuestionsSwitchPopup.h"
#include "notes/TutorialNotes.h"
#include "tutorial/overlay/GuidePanel.h"
#include "ui/buttons/Button.h"
#include "ui/lightPost.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {

constexpr double RAYS = 900;

// Those that show, as they stand on the screen.
void findButtons(const Sprite& inside, const DisplayObject* screen, std::vector<Rectangle>& found) {
  for (int i = 0; i < inside.numChildren(); ++i) {
    const auto part = std::dynamic_pointer_cast<Sprite>(inside.childAt(i));
    // A hidden sprite is passed over with everything in it. The search doesn't go inside a button
    // either, so its parts aren't counted separately.
    if (!part || !part->visible()) continue;
    if (std::dynamic_pointer_cast<Button>(part))
      found.push_back(part->bounds(screen));
    else
      findButtons(*part, screen, found);
  }
}

}  // namespace

void BaseCompleteGameScreen::addedToStageHandler() {
  popIn_->hold();
  for (const auto& part : followers_) {
    // A fade left over from an earlier showing would otherwise go on changing the alpha that is
    // set to 0 here.
    clock()->removeTweens(part.get());
    part->alpha(0);
  }
  if (crowd_) crowd_->settle();
  BaseScreen::addedToStageHandler();
}

// Only now all parts stand where this game's result wants them.
void BaseCompleteGameScreen::onNext() {
  makeRoom();
  BaseScreen::onNext();
}

// Without buttons it is the guide who leads on: the audience stands behind her.
void BaseCompleteGameScreen::makeRoom() {
  constexpr double BEHIND_GUIDE = 0.7;  // of her height
  if (!crowd_) return;
  std::vector<Rectangle> buttons;
  findButtons(*asset(), asset().get(), buttons);
  const bool isGuided = isVictory_ && buttons.empty();
  // With a top() of 300, a guided crowd stands 210 higher than usual; otherwise its y is the
  // bottom of the stage.
  crowd_->y(Dimension::stageHeight() - (isGuided ? BEHIND_GUIDE * GuidePanel::top() : 0));
  crowd_->makeRoom(buttons);
}

// She hides that nobody has legs, so they go down with her.
void BaseCompleteGameScreen::onGuide(const GuideNote& note) {
  constexpr double SECONDS = 0.6;
  if (!crowd_ || note.comes) return;
  clock()->tween(crowd_.get(), SECONDS, "easeInOut")->y(Dimension::stageHeight());
}

void BaseCompleteGameScreen::onAppearCompleteHandler() {
  BaseScreen::onAppearCompleteHandler();
  Music::play(SoundEnum::MAP_CHAMPION);
  popIn_->start();
  showFollowers();
  addListeners();
  listen(&BaseCompleteGameScreen::onShowPopup);
  listen(&BaseCompleteGameScreen::onGuide);
}

bool BaseCompleteGameScreen::press() {
  // Read before removeListeners() clears it: the first press returns true, a second one false,
  // until addListeners() runs again.
  const bool counts = armed_;
  removeListeners();
  return counts;
}

void BaseCompleteGameScreen::startGame(const Notification& request) { sendNotification(request); }

// Now, to make room for the map's. What still shows stays until it has gone.
void BaseCompleteGameScreen::dropPictures() {
  InGameTextureManager::inst().unload();
  leavePictures();
}

void BaseCompleteGameScreen::returnToMap(Params params) {
  dropPictures();
  ToMap::returnFromGame(std::move(params));
}

void BaseCompleteGameScreen::returnQuietly(Params params) {
  dropPictures();
  sendNotification(ShowScreenNote(MainScreens::MAP, std::move(params)));
}

void BaseCompleteGameScreen::seatCrowd(bool isVictory) {
  isVictory_ = isVictory;
  // onTitleLanded() uses crowd_ without a check, so a screen that announces a title must seat its
  // crowd as well.
  crowd_ = make<Fans>(isVictory);
  crowd_->y(Dimension::stageHeight());
  asset()->addChildAt(crowd_, 0);
  slideBehind(lightPost());
}

void BaseCompleteGameScreen::announce(const ImagePtr& title) {
  announced_ = title;
  popIn_->addHeavy(title, {this, &BaseCompleteGameScreen::onTitleLanded});
}

void BaseCompleteGameScreen::follow(const DisplayPtr& part) { followers_.push_back(part); }

void BaseCompleteGameScreen::showFollowers() {
  constexpr double TITLE_SEEN = 0.2, SECONDS = 0.12, APART = 0.03;
  double delay = TITLE_SEEN;
  for (const auto& part : followers_) {
    clock()->tween(part.get(), SECONDS)->alpha(1).delay(delay);
    // A hidden part is faded in too, but takes no turn of its own. With the second of three parts
    // hidden, the delays are 0.2, 0.23 and 0.23 seconds.
    if (part->visible()) delay += APART;
  }
}

void BaseCompleteGameScreen::onTitleLanded() {
  constexpr double SECONDS = 0.35, DEEP = 12, TIMES = 2.5, RESTS = 0.45;
  if (!asset()->touchable()) return;  // it is leaving
  // The landing shakes the whole content, and the shake dies away. The offset is 0 at both ends,
  // so the content comes to rest where it was; at a tenth of the way it is 12 * 0.81 * 1, about
  // 9.7 down.
  clock()->tween(asset().get(), SECONDS)->value(0, 1, [content = asset().get()](double way) {
    content->y(DEEP * (1 - way) * (1 - way) * std::sin(TIMES * 2 * M_PI * way));
  });
  if (!isVictory_) return crowd_->sigh(cloud_ && cloud_->stage());
  crowd_->cheer(*clock());
  sendNotification(StudioNote(StudioNote::CHEER, cheer_));
  // The wait of 0.45 seconds outlasts the shake of 0.35, so the title is still when it glints.
  clock()->delayCall({this, [this] { glint(*announced_); }}, RESTS);
}

void BaseCompleteGameScreen::hold(const DisplayObject& won, ProudOwner::Side side) {
  if (!owner_) owner_ = make<ProudOwner>();
  asset()->addChildAt(owner_, 0);
  // The owner goes to the very back and the hands to the front, so that the thing won lies between
  // them.
  asset()->addChild(owner_->hands());
  owner_->comeBehind(won, side);
}

void BaseCompleteGameScreen::glorify(const DisplayObject& won, double size) {
  if (!rays_) rays_ = make<Sunburst>(RAYS * Dimension::relativeScale());
  // Measured in the coordinates of the content, because the rays become its child.
  const Point middle = won.bounds(asset().get()).centre();
  rays_->place(middle.x, middle.y);
  rays_->scale(size);
  // Crowd, owner, rays and stars all go in at index 0, so what is added later lies further back.
  asset()->addChildAt(rays_, 0);
  rays_->shine();
}

void BaseCompleteGameScreen::rain(double seconds) {
  if (!stars_) stars_ = make<ParticleAnim>();
  stars_->place(Dimension::stageWidth() / 2, -10);
  asset()->addChildAt(stars_, 0);  // behind what is to be read
  stars_->start(seconds);
}

void BaseCompleteGameScreen::regret(const DisplayPtr& title, const DisplayPtr& mark) {
  constexpr double POPPED_IN = 0.75, SECONDS = 1.6, REST = 0.07, SWINGS = 2.5;
  loose_ = title;
  const auto swing = [title = title.get()](double way) {
    const double left = (1 - way) * (1 - way);
    // Starts at 0, swings past the final angle and settles on it. At a fifth of the way it is 0.07
    // * 1.64, about 0.115; at the end it is 0.07.
    title->rotation(REST * (1 - left * std::cos(SWINGS * 2 * M_PI * way)));
  };
  clock()->tween(title.get(), SECONDS)->value(0, 1, swing).delay(POPPED_IN);
  if (!mark) return;
  clock()->delayCall({mark.get(), [mark = mark.get()] { shakeHead(*mark); }}, POPPED_IN);
  if (!cloud_) cloud_ = make<RainCloud>();
  asset()->addChild(cloud_);
  cloud_->gather(mark->bounds(asset().get()));
}

void BaseCompleteGameScreen::onShowPopup(const ShowPopupNote& note) {
  const std::string& popup = note.popupName;
  if (popup == MoreQuestionsButtonsPopup::NAME || popup == MoreQuestionsSwitchPopup::NAME) onRefused();
}

void BaseCompleteGameScreen::hide() {
  // Presses stop counting as soon as the screen begins to leave, not when it has gone.
  removeListeners();
  if (stars_) stars_->stop(true);
  BaseScreen::hide();
}

void BaseCompleteGameScreen::onHideCompleteHandler() {
  BaseScreen::onHideCompleteHandler();
  if (rays_) rays_->removeFromParent();
  if (cloud_) cloud_->removeFromParent();
  if (owner_) {
    owner_->removeFromParent();
    owner_->hands()->removeFromParent();
  }
  if (loose_) {
    // The swing can last until 2.35 seconds after regret(); if it were still running, it would
    // tilt the title again after the reset.
    clock()->removeTweens(loose_.get());
    loose_->rotation(0);
  }
  stopListening(&BaseCompleteGameScreen::onShowPopup);
  stopListening(&BaseCompleteGameScreen::onGuide);
}

}  // namespace quorbel
