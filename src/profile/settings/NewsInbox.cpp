#include "profile/settings/NewsInbox.h"

#include "core/Dimension.h"
#include "news/NewsManager.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {

constexpr double EDGE = 10, TOP = 26, HEIGHT = 100;
constexpr double INSIDE = 14;  // of the box that holds the messages

struct Kind {
  std::uint32_t color;
  const char *icon, *name;
  int panel;
};
constexpr Kind KINDS[] = {{0x00ADBE, "news_lighting", "Défis", 3},
                          {0xAA28FF, "news_chear", "Jeu", 0},
                          {0x1D6BDD, "news_gift", "Crédits", 1},
                          {0xFBB03B, "news_exclamation", "Système", 2}};

}  // namespace

void NewsInbox::initializeContent() {
  const double r = Dimension::relativeScale(), width = width_ / r;
  asset()->scale(r);
  auto content = make<Column>(width);
  content->y(TOP);
  content->add(words("VOS MESSAGES", styles::BUTTON.sized(44), width - 2 * EDGE, 60));
  auto row = make<Row>();
  for (std::size_t i = 0; i < kinds_.size(); ++i) {
    const Kind& kind = KINDS[i];
    kinds_[i] = make<NewsCategoryButton>(kind.color, kind.icon, (width - 2 * EDGE) / 4, HEIGHT);
    kinds_[i]->name(kind.name);
    kinds_[i]->addEventListener(BaseButton::CLICK, {this, [this, i] { onKind(i); }});
    row->add(kinds_[i]);
  }
  content->add(row, EDGE);
  content->arrange();
  asset()->addChild(content);
  const double top = TOP + content->height() + EDGE;
  addMessages(top, width - 2 * EDGE, Dimension::stageHeight() / r - top - EDGE);
}

void NewsInbox::addMessages(double top, double width, double height) {
  auto box = panel("rect_purpur2", width, height);
  box->place(EDGE, top);
  none_ = make<Column>(width, height);
  none_->place(EDGE, top);
  none_->spring();
  none_->add(picture("news_empty"));
  none_->add(paragraph("Vos messages\narriveront ici.", styles::TEXT.white(), width - 4 * EDGE), EDGE);
  none_->spring(2);
  none_->arrange();
  none_->touchable(false);
  messages_ = make<NewsList>();
  messages_->width(width);
  messages_->height(height - 2 * INSIDE);
  messages_->place(EDGE, top + INSIDE);
  messages_->addEventListener(ScrollerEvent::ITEMS_CHANGED,
                              {this, [this] { none_->visible(messages_->data().empty()); }});
  asset()->addChildren(box, none_, messages_);
}

void NewsInbox::reset() {
  for (const auto& kind : kinds_) kind->active(false);
  NewsManager::instance().reset();
}

void NewsInbox::open(int panel) {
  for (std::size_t i = 0; i < kinds_.size(); ++i) {
    if (KINDS[i].panel != panel) continue;
    kinds_[i]->active(true);
    onKind(i);
  }
}

void NewsInbox::onKind(std::size_t chosen) {
  const bool on = kinds_[chosen]->active();
  for (const auto& kind : kinds_) kind->active(on && kind == kinds_[chosen]);
  NewsManager::instance().filterType(on ? int(chosen) + 1 : 0);
}

}  // namespace quorbel
