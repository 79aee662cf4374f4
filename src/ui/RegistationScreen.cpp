/*
 * Builds the page from back to front: sheet, paper, pale placeholders, title, back button, then
 * the column that the subclass fills. Grounds are slipped in beneath the placeholders, which fade
 * out once the screen has appeared. layGround() and holdPlaces() work on page_ and places_, so
 * both are made before fill() runs.
 */
#include "ui/RegistationScreen.h"

#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "ui/Paper.h"
#include "ui/Pictures.h"

namespace quorbel {

namespace {
constexpr double TITLE = 18, SHEET = 106, SIDE = 16, BELOW = 12;  // places on the page
constexpr double EDGE_ABOVE = 24, EDGE_BELOW = 34;                // of the sheet, kept free
constexpr double RIM = 20, LIP = 14;                              // of the sheet, without pattern
}  // namespace

void RegistationScreen::build() {
  BaseScreen::build();
  param(DATA, data_);
}

void RegistationScreen::initializeContent() {
  page_ = make<DesignPage>();
  asset()->addChild(page_);
  // The column gets 24 + 34 = 58 less than the sheet. On a page 1000 high the sheet is 882, from
  // 106 to 988, and the column 824, from 130 to 954.
  const double height = page_->pageHeight() - SHEET - BELOW, edges = EDGE_ABOVE + EDGE_BELOW;
  auto sheet = panel("popup_bg_large", DesignPage::WIDTH - 2 * SIDE, height);
  sheet->place(SIDE, SHEET);
  auto paper = make<Paper>(Point{DesignPage::WIDTH - 2 * SIDE, height}, RIM, LIP);
  paper->place(SIDE + RIM, SHEET + RIM);
  auto title = picture(titleTexture_);
  title->touchable(false);
  page_->centre(*title, TITLE);
  auto back = make<BackButton>();
  back->name(TextsEnum::RETURN);
  back->place(45, 40);
  back->setHitArea({0, 0.05 * back->height(), 4 * back->width(), 3 * back->height()});
  back->addEventListener(BaseButton::CLICK, {this, [this] { onBackClick(); }});
  places_ = make<Sprite>();
  places_->touchable(false);
  page_->addChildren(sheet, paper, places_, title, back);
  auto content = make<Column>(DesignPage::WIDTH, height - edges);
  content->y(SHEET + EDGE_ABOVE);
  page_->addChild(content);
  fill(*content);
  content->arrange();
}

void RegistationScreen::layFloor(const DisplayPtr& standing) {
  layGround("popup_floor", placeOf(standing).centre().y);
}

void RegistationScreen::layGround(const char* picture, double top) {
  constexpr Point FRAME{18.5, 30.5};  // the sheet's, at its sides and at its foot
  // On a page 1000 high with `top` at 800 it is 157.5 high and ends at 957.5, which is 30.5 above
  // the sheet's foot.
  auto ground =
      panel(picture, DesignPage::WIDTH - 2 * (SIDE + FRAME.x), page_->pageHeight() - BELOW - FRAME.y - top);
  ground->place(SIDE + FRAME.x, top);
  ground->touchable(false);
  // Taking the index of places_ puts it above the earlier grounds but still below the
  // placeholders.
  page_->addChildAt(ground, page_->childIndex(places_.get()));
}

void RegistationScreen::holdPlaces(const std::vector<Rectangle>& places) {
  constexpr double PALE = 0.12;
  places_->removeChildren(true);
  for (const auto& at : places) {
    const auto shape = panel("rect_fiolet", at.width, at.height);
    shape->place(at.x, at.y);
    shape->alpha(PALE);
    places_->addChild(shape);
  }
  // A fade that is still running would pull the alpha down again after it is set to 1.
  clock()->removeTweens(places_.get());
  places_->alpha(1);
}

void RegistationScreen::onAppearCompleteHandler() {
  constexpr double FADE = 0.5;
  BaseScreen::onAppearCompleteHandler();
  clock()->tween(places_.get(), FADE)->alpha(0);
}

void RegistationScreen::onBackClick() { sendNotification(ShowPreviousScreenNote()); }

}  // namespace quorbel
