#include "app/AppTest.h"
#include "core/Game.h"
#include "core/TextureSettings.h"
#include "device/Files.h"
#include "stage/TextField.h"
#include "ui/buttons/BaseButton.h"

using namespace quorbel;

namespace {

std::string described(const DisplayObject& object) {
  auto* text = dynamic_cast<const TextField*>(&object);
  const Rectangle r = object.bounds(nullptr);
  return (text ? "\"" + text->text() + "\"" : object.name()) + " at " + std::to_string(int(r.x)) + ", " +
         std::to_string(int(r.y)) + ", " + std::to_string(int(r.width)) + " x " +
         std::to_string(int(r.height));
}

// The air above and below the letters may leave the box, the letters may not.
bool fits(const TextField& text) {
  const Rectangle drawn = text.textBounds();
  return drawn.width <= text.boxWidth() + 1 && drawn.height <= text.boxHeight() + text.usedSize() * 0.5;
}

// What a player would stumble over.
void inspect(const Stage& stage, const DisplayObject& object, std::vector<std::string>& faults) {
  if (!object.visible() || object.alpha() < 0.02) return;
  if (auto* text = dynamic_cast<const TextField*>(&object); text && !text->text().empty() && !fits(*text))
    faults.push_back("a text that doesn't fit: " + described(object));
  if (dynamic_cast<const BaseButton*>(&object)) {
    const Point middle = object.bounds(nullptr).centre();
    if (!stage.ownBounds().contains(middle)) faults.push_back("a button out of reach: " + described(object));
  }
  if (auto* sprite = dynamic_cast<const Sprite*>(&object)) {
    for (int i = 0; i < sprite->numChildren(); ++i) inspect(stage, *sprite->childAt(i), faults);
  }
}

// Every screen and popup of the game, on the smallest phone, the usual one, a tablet and a long phone.
class ViewsTest : public AppTest, public testing::WithParamInterface<std::pair<int, int>> {
 protected:
  ViewsTest() : AppTest(GetParam().first, GetParam().second) {}

  // With the pictures of every game, which are otherwise loaded when it starts.
  void launchWithPictures() {
    launch();
    std::vector<std::string> names;
    for (const auto& file : Files::list(TextureSettings::GRAPHICS_PATH()))
      if (file.ends_with(".png")) names.push_back(file.substr(0, file.size() - 4));
    Game::loadTextures(nullptr, names);
    frames(0.5);
    log_.clear();
  }

  void check(const std::string& name) {
    std::vector<std::string> faults;
    inspect(*stage_, *stage_, faults);
    for (const auto& line : log_) {
      if (line.starts_with("no ") || line.find("uncaught") != std::string::npos) faults.push_back(line);
    }
    log_.clear();
    for (const auto& fault : faults) ADD_FAILURE() << name << ": " << fault;
  }
};

TEST_P(ViewsTest, EveryScreenIsWhole) {
  launchWithPictures();
  for (const auto& name : ViewRegistry::screens()) {
    send(ShowScreenNote(name, ViewRegistry::sample(name)));
    frames(1.2);
    check(name);
  }
}

TEST_P(ViewsTest, EveryPopupIsWhole) {
  launchWithPictures();
  for (const auto& name : ViewRegistry::popups()) {
    send(ShowPopupNote(name, ViewRegistry::sample(name)));
    frames(1);
    check(name);
    send(HidePopupNote(HidePopupNote::ALL));
    frames(0.6);
  }
}

INSTANTIATE_TEST_SUITE_P(Sizes, ViewsTest,
                         testing::Values(std::pair{480, 800}, std::pair{640, 1136}, std::pair{768, 1024},
                                         std::pair{1080, 2340}),
                         [](const auto& size) {
                           return std::to_string(size.param.first) + "x" + std::to_string(size.param.second);
                         });

}  // namespace
