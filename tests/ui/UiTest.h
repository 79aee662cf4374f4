/*
 * Sets up a stage with loaded pictures and gives tests a few short steps: put a popup up, press a
 * named spot, ask whether a popup is on the stage. What the listener notes goes into one log,
 * which heard() hands over and empties.
 */
#pragma once

#include "app/script/StageSearch.h"
#include "core/Config.h"
#include "core/Constants.h"
#include "core/Dimension.h"
#include "core/Game.h"
#include "core/ScaleAssets.h"
#include "core/TextureSettings.h"
#include "support/StageTest.h"
#include "ui/motion/CustomTransition.h"
#include "ui/popups/BasePopup.h"

namespace quorbel {

// Base of widget tests: a stage, as large as a phone's unless the test says otherwise, with the pictures that
// widgets are made of.
class UiTest : public StageTest {
 protected:
  explicit UiTest(int width = 640, int height = 1136, std::vector<std::string> morePictures = {})
      : StageTest(width, height) {
    Dimension::init(width, height, 0);
    Config::init();
    CustomTransition::registerAll();
    Constants::available4096 = true;
    TextureSettings::init();
    bool loaded = false;
    for (const char* name : {"ui", "map", "popup_bg_large", "labels_ui1", "bonus_galo"})
      morePictures.push_back(name);
    // Progress is reported while frames run; the loop below ends once it reaches 1, so what
    // follows finds the pictures loaded.
    Game::loadTextures({listener_.get(), [&](double done) { loaded = done >= 1; }}, morePictures);
    while (!loaded) frame();
    ScaleAssets::build();
  }
  void show(const std::shared_ptr<BasePopup>& popup) {
    // A popup may be shown several times; without this, each showing would add a listener and one
    // closing would be noted more than once.
    popup->asset()->removeEventListeners(BasePopup::CLOSE);
    popup->asset()->addEventListener(BasePopup::CLOSE, listener_->notes<const Event&>("close"));
    stage_->addChild(popup->asset());
  }
  void press(const std::string& name) {
    const auto place = touchPointOf(*stage_, name);
    ASSERT_TRUE(place) << name;
    tap(place->x, place->y);
  }
  static bool shown(const BasePopup& popup) { return popup.asset()->stage(); }
  std::vector<std::string> heard() { return std::exchange(listener_->log, {}); }

  std::shared_ptr<Listener> listener_ = make<Listener>();
};

using Words = std::vector<std::string>;
using Kind = WindowEvent::Kind;

}  // namespace quorbel
