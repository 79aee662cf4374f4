/*
 * Fills the sample popups with words and pages. Each override runs its base version first and then
 * changes or adds to the result.
 */
#include "app/gallery/FramedSamples.h"

#include "core/Constants.h"

namespace quorbel {

namespace {

void makeMedium(NineImage& frame) {
  frame.width(Constants::POPUP_MEDIUM_SIZE.x);
  frame.height(Constants::POPUP_MEDIUM_SIZE.y);
}

}  // namespace

void MainSample::fill(Column& content) {
  CommonMainPopup::fill(content);
  _text->text("Votre jauge est pleine.\nC'est le moment de jouer !");
  _button->text("Jouer");
}

void PagesSample::prepareComponents() {
  CommonMultiPagesPopup::prepareComponents();
  // Resized after the base class has prepared its components, so that the medium size is the one
  // that stays.
  makeMedium(*_bg);
  const std::pair<const char*, const char*> pages[] = {{"carre_blue", "Glissez vers la gauche..."},
                                                       {"carre_green", "Encore une page"},
                                                       {"carre_orange", "La dernière !"}};
  // Each page is a sprite with the coloured panel added first and the words over it; addPage()
  // receives them in the order of the table.
  for (const auto& [colour, words] : pages) {
    auto page = make<Sprite>();
    page->addChild(panel(colour, 440, 340));
    page->addChild(make<TextField>(440, 330, words, "DINAlternate-Bold", 34, Constants::COLOR_WHITE));
    addPage(page);
  }
}

}  // namespace quorbel
