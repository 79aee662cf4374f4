#include "app/gallery/GalleryPage.h"
#include "core/Constants.h"
#include "ui/AnimatedCounterTextField.h"
#include "ui/BusyIndicator.h"
#include "ui/CostView.h"
#include "ui/LabelWithBg.h"
#include "ui/ProgressBar.h"
#include "ui/SimpleTextView.h"
#include "ui/Ticker.h"
#include "ui/lists/Pager.h"

namespace quorbel {

namespace {

std::shared_ptr<ProgressBar> bar(double progress) {
  auto bar = make<ProgressBar>();
  bar->setSize(230, 24);
  bar->color(Constants::COLOR_LILAC);
  bar->progress(progress);
  return bar;
}

std::shared_ptr<CostView> cost(const char* text) {
  auto view = make<CostView>();
  view->text(text);
  return view;
}

std::shared_ptr<LabelWithBg> champion(const char* name) {
  auto label = make<LabelWithBg>("schampionNameBg", 220, 60, "", 28, 0xFFFFFF);
  label->minFontSize = 16;
  label->paddingLeft = label->paddingRight = 16;
  label->paddingTop = label->paddingBottom = 8;
  label->text(name);
  return label;
}

}  // namespace

void showControls(GalleryPage& page) {
  auto ticker = make<Ticker>();
  ticker->text("4:32");
  page.row({{make<BusyIndicator>(), "BusyIndicator"}, {ticker, "Ticker"}});
  page.row({{cost("3"), "CostView"}, {cost("12"), "2 chiffres"}, {cost("250"), "3"}, {cost("9999"), "4"}});
  page.row(
      {{champion("Éléonore"), "LabelWithBg"}, {champion("Maximilien de la Tour-du-Pin"), "nom trop long"}});
  page.row({{bar(0.06), "ProgressBar 6 %"}, {bar(0.7), "70 %"}});
  auto counter =
      make<AnimatedCounterTextField>(200, 80, "0", "DINAlternate-Bold", 60, Constants::COLOR_LILAC);
  counter->newCount(250);
  counter->start();
  auto pager = make<Pager>();
  pager->addPages(4);
  pager->markPage(1);
  page.row({{counter, "AnimatedCounterTextField"}, {pager, "Pager"}});
  page.row({{make<SimpleTextView>(textureNamed("purpur_rect"), "11:59:04", "DINAlternate-Bold", 30, 0xFFFFFF),
             "SimpleTextView"}});
}

}  // namespace quorbel
