#include "profile/settings/NewsInbox.h"

#include <initializer_list>

#include "core/Config.h"
#include "core/Dimension.h"
#include "news/NewsManager.h"
#include "profile/settings/PageHead.h"
#include "ui/layout/Parts.h"
#include "ui/popups/LightRail.h"

namespace quorbel {

namespace {

constexpr double EDGE = 10, HEIGHT = 100;
constexpr double LIP = 5;      // the lower edge of the board below the page
constexpr double RAIL = 0.56;  // of its size; the curtains hang from it

struct Kind {
  const char *icon, *name;
  int panel;
  const char* none;
};
constexpr Kind KINDS[] = {{"news_lighting", "Défis", 3, "Lancez un Défi :\nson résultat arrivera ici."},
                          {"news_chear", "Jeu", 0, "Battez des Champions :\nvos exploits arriveront ici."},
                          {"news_gift", "Crédits", 1, "Les Crédits Question de\nvos amis arriveront ici."},
                          {"news_exclamation", "Système", 2, "Les annonces du jeu\narriveront ici."}};
constexpr std::size_t DUELS = 0;  // only a server has any

const char* noneAtAll() {
  return Config::hasServer() ? "Jouez, défiez vos amis :\nvos messages arriveront ici."
                             : "Jouez !\nVos messages arriveront ici.";
}

}  // namespace

void NewsInbox::initializeContent() {
  const double r = Dimension::relativeScale(), width = width_ / r;
  asset()->scale(r);
  auto content = make<Column>(width);
  content->add(make<PageHead>("VOS MESSAGES", width));
  auto row = make<Row>();
  for (std::size_t i = 0; i < kinds_.size(); ++i) {
    const Kind& kind = KINDS[i];
    kinds_[i] = make<NewsCategoryButton>(NewsCategoriesEnum::COLOURS[i + 1], kind.icon,
                                         (width - 2 * EDGE) / 4, HEIGHT);
    kinds_[i]->name(kind.name);
    kinds_[i]->addEventListener(BaseButton::CLICK, {this, [this, i] { onKind(i); }});
    kinds_[i]->visible(i != DUELS || Config::hasServer());
    row->add(kinds_[i]);
  }
  content->add(row, EDGE);
  content->arrange();
  const double height = Dimension::stageHeight() / r;
  asset()->addChild(content);
  addMessages(content->height() + EDGE, width - 2 * PageHead::VELVET,
              height - LIP - content->height() - EDGE);
}

void NewsInbox::addMessages(double top, double width, double height) {
  keeper_ = make<Letterbox>(width, height);
  messages_ = make<NewsList>();
  messages_->width(width);
  messages_->height(height - RAIL * LightRail::HEIGHT);
  const auto onChange = [this] {
    keeper_->speaks(messages_->data().empty());
    keeper_->standBelow(messages_->y() - keeper_->y() + messages_->rowsHeight());
  };
  messages_->addEventListener(ScrollerEvent::ITEMS_CHANGED, {this, onChange});
  const auto rail = make<LightRail>(width, RAIL);
  rail->touchable(false);
  for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{keeper_, messages_, rail}) {
    part->place(PageHead::VELVET, top);
    asset()->addChild(part);
  }
  messages_->y(top + rail->height());
}

void NewsInbox::reset() {
  for (const auto& kind : kinds_) kind->active(false);
  keeper_->say(noneAtAll());
  NewsManager::instance().reset();
  messages_->arrive();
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
  keeper_->say(on ? KINDS[chosen].none : noneAtAll());
  NewsManager::instance().filterType(on ? int(chosen) + 1 : 0);
  messages_->arrive();
}

}  // namespace quorbel
