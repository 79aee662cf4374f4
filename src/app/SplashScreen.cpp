#include "app/SplashScreen.h"

#include <map>

#include "core/Dimension.h"
#include "core/Logger.h"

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
constexpr double MISSION_TILT = -0.03 * 3.14159265358979;

}  // namespace

void SplashScreen::initializeContent() {
  _label = picture(LABELS.at("question"));
  _sign = make<Jelly>();
  _sign->addChild(_label);
  asset()->addChild(_sign);
  label("question");
  param<std::string>("label", [this](std::string value) { label(value); });
  param<Callback<>>("appearComplete", [this](Callback<> callback) {
    appearComplete = std::move(callback);
    // Shown already, it has no slide to wait for.
    if (asset()->touchable() && asset()->x() == 0) std::exchange(appearComplete, nullptr)();
  });
}

void SplashScreen::label(const std::string& value) {
  Logger::log("Splash Screen", value);
  if (const auto found = LABELS.find(value); found != LABELS.end())
    _label->texture(textureNamed(found->second));
  if (asset()->stage()) pictures().take({_label->texture()->sheet()}, nullptr);
  _label->rotation(0);
  _label->scale(1);
  _label->sizeToTexture();
  if (value == "defiDefense" || value == "defiAttack") {
    _label->scale(Dimension::relativeScale());
  } else {
    _label->scale(Dimension::stageWidth() * 0.85 / _label->width());
  }
  _label->centrePivot();
  _label->place(Dimension::stageWidth() / 2.0, Dimension::stageHeight() / 2.0);
  if (value == "missionGold") _label->rotation(MISSION_TILT);
}

void SplashScreen::onAppearCompleteHandler() {
  BaseScreen::onAppearCompleteHandler();
  _sign->hop();
  std::exchange(appearComplete, nullptr)();
}

}  // namespace quorbel
