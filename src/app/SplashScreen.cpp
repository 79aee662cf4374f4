/*
 * Fills a screen with one large label, chosen by name through a parameter, and animates it once
 * the screen has slid in. label() swaps the picture and lays it out from scratch, so it can be
 * called again at any time after the label is made. The callback for the end of the slide may be
 * handed over before or after that end, and is taken out of its member before it is called.
 */
#include "app/SplashScreen.h"

#include <map>

#include "core/Dimension.h"
#include "core/Logger.h"
#include "core/SplashParams.h"
#include "ui/lightPost.h"

namespace quorbel {

namespace {

const std::map<std::string, const char*> LABELS{{"question", "label_question"},
                                                {"champion", "label_champion"},
                                                {"superChampion", "label_super_champion_gold"},
                                                {"defiDefense", "label_defi_defense"},
                                                {"defiAttack", "label_defi_attack"},
                                                {"missionGold", "missionGold"},
                                                {"perdu", "label_perdu"},
                                                {"bravo", "label_bravo"}};
constexpr double BEFORE_HOP = 0.1, BEFORE_GLEAM = 0.4, GLEAM = 1.1;  // seconds
// In radians; it comes to 5.4 degrees.
constexpr double MISSION_TILT = -0.03 * 3.14159265358979;

}  // namespace

void SplashScreen::initializeContent() {
  label_ = picture(LABELS.at("question"));
  sign_ = make<Jelly>();
  sign_->addChild(label_);
  asset()->addChild(sign_);
  slideBehind(lightPost());
  // The default until a parameter names another label. It also gives name_ the value that the
  // gleam needs later.
  label("question");
  param(SplashParams::LABEL, [this](const std::string& value) { label(value); });
  param(SplashParams::APPEAR_COMPLETE, [this](Callback<> callback) {
    appearComplete = std::move(callback);
    // Shown already, it has no slide to wait for.
    if (asset()->touchable() && asset()->x() == 0) std::exchange(appearComplete, nullptr)();
  });
}

void SplashScreen::label(const std::string& value) {
  Logger::log("Splash Screen", value);
  // An unknown name keeps the present picture, which is then laid out again.
  if (const auto found = LABELS.find(value); found != LABELS.end()) {
    name_ = found->second;
    label_->texture(textureNamed(name_));
  }
  if (asset()->stage()) pictures().take({label_->texture()->sheet()}, nullptr);
  // The old tilt and scale must go before measuring, or the width below would carry the previous
  // label's scale.
  label_->rotation(0);
  label_->scale(1);
  label_->sizeToTexture();
  if (value == "defiDefense" || value == "defiAttack") {
    label_->scale(Dimension::relativeScale());
  } else {
    // Fits the label to 85 percent of the stage: 544 points on a stage 640 wide.
    label_->scale(Dimension::stageWidth() * 0.85 / label_->width());
  }
  // With the pivot in the middle, place() centres the label, and the tilt turns it about its own
  // centre.
  label_->centrePivot();
  label_->place(Dimension::stageWidth() / 2.0, Dimension::stageHeight() / 2.0);
  if (value == "missionGold") label_->rotation(MISSION_TILT);
}

void SplashScreen::onAppearCompleteHandler() {
  BaseScreen::onAppearCompleteHandler();
  // A gleam from an earlier appearance is stopped before its pointer is replaced.
  if (gleam_) gleam_->stop();
  gleam_ = make<BlinkAnimation>(name_, label_->bounds(label_->parent()));
  gleam_->init(sign_.get(), GLEAM);
  gleam_->startWithDelay(BEFORE_GLEAM);
  // Although set up last, the hop comes first, at 0.1 seconds against 0.4 for the gleam.
  clock()->delayCall({this, [this] { sign_->hop(); }}, BEFORE_HOP);
  std::exchange(appearComplete, nullptr)();
}

}  // namespace quorbel
