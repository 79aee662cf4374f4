#include "app/gallery/GalleryPage.h"
#include "ui/buttons/CheckBoxButton.h"
#include "ui/buttons/Switch.h"
#include "ui/buttons/SwitchIconButton.h"
#include "ui/buttons/SwitchLabelButton.h"

namespace quorbel {

namespace {

std::shared_ptr<SwitchButton> switchedOn(std::shared_ptr<SwitchButton> button) {
  button->switchState();
  return button;
}

}  // namespace

void showSwitches(GalleryPage& page) {
  auto plain = [] { return make<SwitchButton>("switch_active_big", "switch_unactive_big"); };
  page.row({{plain(), "SwitchButton"}, {switchedOn(plain()), "actif"}});
  auto label = [](const char* text) {
    return make<SwitchLabelButton>("rect_fiolet", "rect_white", text, 30, 0xFFFFFF, 0xAA28FF,
                                   Rectangle{0, 0, 240, 90});
  };
  page.row({{label("Cette semaine"), "SwitchLabelButton"}, {switchedOn(label("Toujours")), "actif"}});
  auto icon = [] {
    return make<SwitchIconButton>("rect_fiolet", "rect_white", Rectangle{0, 0, 130, 110}, 0, "news_ok");
  };
  page.row({{icon(), "SwitchIconButton"}, {switchedOn(icon()), "actif"}});
  auto box = make<CheckBoxButton>("Je souhaite recevoir les nouvelles du jeu par courriel", 24);
  box->width(500);
  page.row({{box, "CheckBoxButton"}});
  auto chosen = make<CheckBoxButton>("Avec plaisir");
  chosen->selected(true);
  page.row({{chosen, "CheckBoxButton choisi"}});
  for (bool on : {true, false}) {
    auto setting = make<Switch>(on ? "Musique" : "Effets sonores", on, 460);
    setting->addTouchListener({setting.get(), [s = setting.get()](const Touch& touch) {
                                 if (touch.phase == TouchPhase::Ended) s->isActive(!s->isActive());
                               }});
    page.row({{setting, on ? "Switch actif" : "Switch inactif"}});
  }
}

}  // namespace quorbel
