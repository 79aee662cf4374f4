/*
 * Runs the gallery: loads the textures, then shows one page at a time with a title, a page number
 * and two buttons to turn pages. open() waits for the loading to finish before it registers the
 * views and puts a Gallery on the stage. build() makes the fixed parts and calls show(), which the
 * buttons call again with a new index. show() looks the index up in PAGES, has that entry fill a
 * new GalleryPage and fits the result on the paper.
 */
#include "app/gallery/Gallery.h"

#include <tuple>

#include "core/Constants.h"
#include "core/Dimension.h"
#include "core/Game.h"
#include "core/ScaleAssets.h"
#include "core/TextureSettings.h"
#include "credits/registerViews.h"
#include "server/registerViews.h"
#include "stage/Stage.h"
#include "ui/buttons/Button.h"
#include "ui/registerViews.h"

namespace quorbel {

namespace {

// The order here is the order of the pages, and COUNT follows from it, so a new page needs just
// one more entry.
constexpr struct {
  const char* title;
  void (*fill)(GalleryPage&);
} PAGES[] = {
    {"Boutons à texte", showButtons},  {"Boutons à image", showPictureButtons},
    {"Interrupteurs", showSwitches},   {"Petits contrôles", showControls},
    {"Champs de saisie", showInputs},  {"Crédits", showCredits},
    {"Panneaux", showPanels},          {"Avatars", showAvatars},
    {"Cent joueurs", showPlayers},     {"Popups", showPopups},
    {"Questions et jetons", showPlay}, {"Animations", showAnimations},
    {"Courbes", showEasings},          {"Liste", showList},
    {"Fond d’écran", showBackgrounds}, {"Moteur d’affichage", showFramework},
    {"Produits", showProducts},
};
constexpr int COUNT = int(std::size(PAGES));
constexpr double HEADER = 84, FOOTER = 112;

}  // namespace

void Gallery::open() {
  auto names = TextureSettings::startUpNames();
  names.insert(names.end(), TextureSettings::levelNames().begin(), TextureSettings::levelNames().end());
  for (const char* name : {"header_ingame", "labels_results", "ui_gold", "info_popup", "newVersionGfx",
                           "dailyrewarditems", "shoplistitems"})
    names.push_back(name);
  Stage* stage = Stage::current();
  Game::loadTextures({stage,
                      [stage](double done) {
                        // The callback also receives progress below 1; nothing may be built until
                        // it reaches 1, when the textures are there.
                        if (done < 1) return;
                        ScaleAssets::build();
                        registerUiViews();
                        registerServerViews();
                        registerCreditViews();
                        stage->addChild(make<Gallery>());
                      }},
                     names);
}

void Gallery::build() {
  // Lays everything out in a space 640 wide, whatever the stage. A stage of 320 by 480 gives a
  // scale of 0.5 and a height of 960 in these units.
  const double scale = Dimension::stageWidth() / GalleryPage::WIDTH,
               height = Dimension::stageHeight() / scale;
  this->scale(scale);
  auto studio = picture("background");
  studio->height(height);
  // Setting the height changed the vertical scale; copying it to the horizontal one keeps the
  // picture's proportions, and the next line centres what may be wider or narrower than the page.
  studio->scaleX(studio->scaleY());
  studio->x((GalleryPage::WIDTH - studio->width()) / 2);
  paper_ = panel("popup_bg_large", GalleryPage::WIDTH - 24, height - HEADER - FOOTER);
  paper_->place(12, HEADER);
  title_ = make<TextField>(GalleryPage::WIDTH, HEADER, "", "Candice", 44, 0xFFFFFF);
  title_->shadow({0x4A0B7A, 0.7, 3, 1, 1, 3});
  number_ = make<TextField>(100, 80, "", "DINAlternate-Bold", 28, 0xFFFFFF);
  number_->place(GalleryPage::WIDTH / 2 - 50, height - 96);
  for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{studio, paper_, title_, number_})
    addChild(part);
  for (const auto& [label, x, step] : {std::tuple{"Précédent", 14, -1}, {"Suivant", 386, 1}}) {
    auto button = make<Button>();
    button->labelSetup(
        Value::Map{{"fontName", "DINAlternate-Bold"}, {"width", 240}, {"height", 88}, {"autoSize", "none"}});
    button->text(label);
    button->place(x, height - 100);
    button->addEventListener(BaseButton::CLICK,
                             {this, [this, step = step] { show((page_ + step + COUNT) % COUNT); }});
    addChild(button);
  }
  show(0);
}

void Gallery::show(int page) {
  page_ = page;
  // Empty on the first call, which comes from build().
  if (shown_) shown_->removeFromParent(true);
  title_->text(PAGES[page].title);
  number_->text(std::to_string(page + 1) + " / " + std::to_string(COUNT));
  shown_ = make<GalleryPage>();
  // Filling comes before measuring, as nextTop() grows with each row, and before addChild(), so
  // samples that wait for the stage hear of it once the page is complete.
  PAGES[page].fill(*shown_);
  // A page longer than the paper is drawn smaller.
  const double room = paper_->height() - 60;
  // With room for 700, a page 1400 long is scaled to 0.5 and then placed at x = 160 to stay
  // centred. Shorter pages are not enlarged.
  if (shown_->nextTop() > room) shown_->scale(room / shown_->nextTop());
  shown_->place((GalleryPage::WIDTH - GalleryPage::WIDTH * shown_->scale()) / 2, HEADER + 36);
  addChild(shown_);
}

}  // namespace quorbel
