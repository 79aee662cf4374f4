#include "profile/help/HowToPlayPopup.h"

#include "core/Config.h"
#include "core/Constants.h"
#include "core/HowToPlayParams.h"
#include "ui/layout/Parts.h"
#include "ui/popups/Showcase.h"

namespace quorbel {

namespace {

// What each page says above its picture, "howToPlay1" and so on.
constexpr const char* PAGES[] = {
    "À chaque question, choisissez comment répondre\u00A0: <b>DUO</b>, <b>CARRÉ</b> ou <b>CASH</b>.",
    "Une bonne réponse\nrapporte un <b>jeton</b>.\nPlus vous osez, plus il a de couleurs\u00A0!",
    "Avec <b>six jetons</b>, vous pouvez défier le Champion.",
    "Face au Champion, chaque réponse dépense un jeton. Plus il a de couleurs, plus vous avez le "
    "choix\u00A0!",
    "Battez tous les Champions du niveau et le <b>Super\u00A0Champion</b> vous attend.",
    "<b>Bienvenue dans le mode Défi\u00A0!</b>\nUne nouvelle façon de jouer\u00A0:\nface à de vrais joueurs.",
    "<b>Vous êtes le Challenger</b>\nPrenez la place de vos adversaires et gagnez des Fauteuils dorés.",
    "<b>Vous êtes le Champion</b>\nDéfendez votre place\u00A0: ne laissez personne la prendre\u00A0!",
    "Défiez vos amis et des champions du monde entier, et grimpez au <b>classement</b>\u00A0!",
    "Envie d’un Défi\u00A0?\nTouchez ce bouton\nquand vous voulez.",
};
constexpr std::size_t DUELS = 5;  // from here on they are about those against other players
constexpr const char* MODES[] = {"Choix entre deux réponses.", "Choix entre quatre réponses.",
                                 "Saisie libre."};

constexpr double WIDTH = 500, TITLE_HEIGHT = 118, HEIGHT = 518, PICTURE = 0.94, AIR = 14;

}  // namespace

void HowToPlayPopup::prepareComponents() {
  CommonMultiPagesPopup::prepareComponents();
  _bg->width(Constants::POPUP_BIG_SIZE.x);
  _bg->height(Constants::POPUP_BIG_SIZE.y);
  const std::size_t count = Config::hasServer() ? std::size(PAGES) : DUELS;
  for (std::size_t i = 0; i < count; ++i) addPage(make<Sprite>());
}

void HowToPlayPopup::data(Params value) {
  CommonMultiPagesPopup::data(std::move(value));
  closeCallback_ = _data.get(HowToPlayParams::CLOSE_CALLBACK, closeCallback_);
}

void HowToPlayPopup::appear() {
  for (int i = 0; i < int(_pages.size()); ++i) fillPage(i);
  layout();
  CommonMultiPagesPopup::appear();
  openPage(_data.get(HowToPlayParams::PAGE));
}

void HowToPlayPopup::fillPage(int index) {
  auto title = words(PAGES[index], styles::TEXT.sized(27), WIDTH, TITLE_HEIGHT);
  title->padding(AIR, 0);
  title->markup(true);
  auto image = picture("howToPlay" + std::to_string(index + 1), PICTURE);
  DisplayPtr shown = image;
  if (index == 0) {
    auto captions = make<Column>();
    for (const char* mode : MODES) {
      auto caption = words(mode, styles::BUTTON.white().sized(28), 250, 152 * PICTURE);
      caption->hAlign(Align::Left);
      captions->add(caption);
    }
    captions->arrange();
    const auto row = make<Row>();
    row->add(image);
    row->add(captions, 16);
    row->arrange();
    shown = row;
  }
  const auto box = make<Showcase>(shown, HEIGHT, "rect_purpur", WIDTH);
  box->y(TITLE_HEIGHT);
  if (index == 0) box->withoutRays();
  _pages[std::size_t(index)]->addChildren(title, box);
}

void HowToPlayPopup::onHideCompleteHandler() {
  for (const auto& page : _pages) page->removeChildren(true);
  _data = {};
  const auto closed = std::exchange(closeCallback_, {});
  CommonMultiPagesPopup::onHideCompleteHandler();
  closed();
}

}  // namespace quorbel
