/*
 * Loads the ranking for the chosen sort and period and shows it as a list, or a notice if it is
 * empty or the request failed. load() sets the buttons, starts the patience_ call and then asks
 * the model; show() or fail() ends the waiting through settle(). Until then the header takes no
 * touches, so no other ranking can be chosen there. The list lives from appear() to the end of
 * hiding, and hide() stops the waiting and the model first, since their callbacks use the list.
 */
#include "social/ranking/RankingScreen.h"

#include <algorithm>

#include "core/Constants.h"
#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "core/ViewRegistry.h"
#include "device/Clock.h"
#include "social/ranking/RankItemRenderer.h"
#include "ui/buttons/SwitchIconButton.h"
#include "ui/buttons/SwitchLabelButton.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {

using Model = RankingModel;

constexpr double LIST = RankItemRenderer::WIDTH, ABOVE = 361, FAILURE_WORDS = 290, GAP = 10;
constexpr double FADE = 0.2, GIVES_WAY = FADE, BEFORE_ARRIVALS = 0.1, PATIENCE = 0.25;  // seconds

std::shared_ptr<SwitchButton> sort(int id, const char* icon, const char* name) {
  auto made = make<SwitchIconButton>("ranking_purpur_rect_middle", "ranking_white_rect_middle", std::nullopt,
                                     id, icon);
  made->name(name);
  return made;
}

std::shared_ptr<SwitchButton> period(int id, const char* text) {
  return make<SwitchLabelButton>("ranking_purpur_rect_small", "ranking_white_rect_small", text, 22,
                                 Constants::COLOR_WHITE, Constants::COLOR_LILAC, std::nullopt, id);
}

// In place of rows: what is the matter, and what helps.
std::shared_ptr<Column> notice(const char* matter, const char* advice, const std::shared_ptr<Button>& help,
                               const DisplayPtr& above = nullptr) {
  auto made = make<Column>(LIST);
  if (above) made->add(above);
  made->add(paragraph(matter, {styles::BUTTON.font, 34}, LIST - 60), 22);
  made->add(paragraph(advice, styles::CAPTION, LIST - 60), 10);
  made->add(help, 26);
  made->arrange();
  return made;
}

}  // namespace

void RankingScreen::fill(Column& content) {
  arrivals_->startScale = 0.01;
  arrivals_->transitions = Constants::TRANSITION_VERY_EASE_OUT_ELASTIC;
  model_ = make<Model>();
  model_->addEventListener(Model::EVENT_UPDATE_SUCCESS, {this, &RankingScreen::show});
  model_->addEventListener(Model::EVENT_UPDATE_ERROR, {this, &RankingScreen::fail});
  sorts_ = {sort(Model::SORT_BY_COINS, "ranking_coins_middle", "Pièces"),
            sort(Model::SORT_BY_CHAIRS, "ranking_chair_middle", "Fauteuils")};
  periods_ = {period(Model::TP_TODAY, TextsEnum::TO_DAY), period(Model::TP_THIS_WEEK, TextsEnum::THIS_WEEK),
              period(Model::TP_ALL_TIME, TextsEnum::ALL_TIME)};
  header_ = make<Column>(LIST);
  header_->add(group(sorts_, {this, [this](int id) { load(id, -1); }}));
  header_->add(group(periods_, {this, [this](int id) { load(-1, id); }}), GAP);
  header_->arrange();
  content.add(header_);

  body_ = make<Column>(LIST, page()->pageHeight() - ABOVE);
  empty_ = notice(TextsEnum::LIST_EMPTY, "La première place est à prendre !",
                  mainButton("Jouer", 300, {this, [this] { onBackClick(); }}));
  dark_ = make<DeadSet>(std::max(body_->height() - FAILURE_WORDS, Podium::LOWEST));
  failed_ = notice(TextsEnum::FAILURE, "Merci de vérifier votre connexion Internet.",
                   mainButton("Réessayer", 300, {this, [this] { load(-1, -1); }}), dark_);
  busy_ = make<BusyIndicator>();
  // failed_ lies lowest. appear() puts the list between it and empty_, so a list that fades in
  // covers the failure, while empty_ stays in front.
  body_->addChildren(failed_, empty_);
  content.add(body_, 16);
  listen(&RankingScreen::onActivity);
}

// Today may be another day by now. Who only looked elsewhere finds all as it was.
void RankingScreen::onActivity(const AppActivateDeactivateNote& note) {
  constexpr std::int64_t SHORT = 10 * 60 * 1000;
  if (note.eventType == AppActivateDeactivateNote::DEACTIVATE) {
    left_ = Clock::wall();
  } else if (ViewRegistry::currentScreen == NAME && header_->touchable() && Clock::wall() - left_ > SHORT) {
    // Not while an answer is due: the header is untouchable from load() until settle().
    load(-1, -1);
  }
}

std::shared_ptr<Row> RankingScreen::group(const Buttons& buttons, Callback<int> choose) {
  auto row = make<Row>();
  for (const auto& button : buttons) {
    row->add(button, GAP);
    // The button has flipped itself already; the chosen one stays so.
    const auto onClick = [button = button.get(), choose] {
      // A tap on the chosen button has turned it INACTIVE: it is set back, and nothing loads.
      if (button->state() == SwitchButton::INACTIVE) return button->state(SwitchButton::ACTIVE);
      choose(button->id());
    };
    // onClick holds a plain pointer, as a shared one inside the button's own listener would keep
    // the button alive for good.
    button->addEventListener(BaseButton::CLICK, {this, onClick});
  }
  row->arrange();
  return row;
}

void RankingScreen::appear() {
  clear();
  dark_->light();
  list_ = make<RankingList>(body_->height());
  body_->addChildAt(list_, body_->childIndex(failed_.get()) + 1);
  std::vector<Rectangle> places;
  for (const auto& buttons : {sorts_, periods_}) {
    for (const auto& button : buttons) {
      places.push_back(placeOf(button));
      button->visible(false);
      arrivals_->unshift(button);
    }
  }
  holdPlaces(places);
  RegistationScreen::appear();
}

void RankingScreen::onAppearCompleteHandler() {
  RegistationScreen::onAppearCompleteHandler();
  arrivals_->start(BEFORE_ARRIVALS);
  // Each visit starts with today's coins, whatever the last one had chosen.
  load(Model::SORT_BY_COINS, Model::TP_TODAY);
}

void RankingScreen::load(int sort, int timePeriod) {
  const auto choose = [](const Buttons& buttons, int id) {
    for (const auto& button : buttons)
      if (id >= 0) button->state(button->id() == id ? SwitchButton::ACTIVE : SwitchButton::INACTIVE);
  };
  choose(sorts_, sort);
  choose(periods_, timePeriod);
  fadeWords(*failed_, 0);
  list_->visible(true);
  // If fail() comes during this fade, its own fade() of the list removes this tween, so failed_
  // isn't hidden by it.
  fade(*list_, 1)->onComplete = {this, [this] { failed_->visible(false); }};
  patience_ = clock()->delayCall({this, &RankingScreen::await}, PATIENCE);
  header_->touchable(false);
  // Comes last, because settle() cancels patience_ and needs the call made above.
  model_->setupSort(sort, timePeriod);
}

// A quick answer changes at once what it has to; only a slow one leaves the page to the busy sign.
void RankingScreen::await() {
  conceal(*empty_);
  list_->await();
  // Halfway between the podium's lower edge and the bottom: with a podium of 300 and a body of 700
  // the sign stands at 500.
  busy_->place(LIST / 2, (list_->podiumHeight() + body_->height()) / 2);
  body_->addChild(busy_);
}

void RankingScreen::show() {
  settle();
  list_->show(model_->list());
  if (!model_->list().empty()) return conceal(*empty_);
  clock()->removeTweens(empty_.get());                    // it may just have been about to go
  // An alpha below 1 means that conceal() was interrupted midway, so the notice is built up anew.
  if (empty_->visible() && empty_->alpha() == 1) return;  // it says so already
  const double top = list_->makeRoom(empty_->height());
  // Centred in the room that is left: with a body of 700, top at 420 and a notice of 200 it starts
  // at 460, 40 away from either edge.
  empty_->y(top + (body_->height() - top - empty_->height()) / 2);
  reveal(*empty_, PodiumPlace::LEAVES);
}

// What stood there gives way first. The podium is free when it comes back.
void RankingScreen::fail() {
  settle();
  conceal(*empty_);
  const auto empty = [this] {
    list_->visible(false);
    list_->show({});
  };
  // The list is emptied only after the fade, so that no rows slide out in sight.
  fade(*list_, 0)->onComplete = {this, empty};
  reveal(*failed_, GIVES_WAY);
  dark_->comeUp(*clock(), GIVES_WAY);
}

void RankingScreen::settle() {
  patience_->cancel();
  busy_->removeFromParent();
  header_->touchable(true);
}

void RankingScreen::conceal(Column& notice) {
  fade(notice, 0)->onComplete = {this, [&notice] { notice.visible(false); }};
}

// conceal() fades the whole column, load() only the words in it, so both are reset here: the
// column to 1, its children to 0 before they fade in. A pending tween has to go first, or its end
// would hide the notice again. dark_ is left out, as fail() brings it up by comeUp().
void RankingScreen::reveal(Column& notice, double delay) {
  clock()->removeTweens(&notice);
  notice.alpha(1);
  notice.visible(true);
  for (int i = 0; i < notice.numChildren(); ++i)
    if (notice.childAt(i) != dark_) notice.childAt(i)->alpha(0);
  fadeWords(notice, 1, delay);
}

// The curtains have been there: only what they show changes.
void RankingScreen::fadeWords(Column& notice, double to, double delay) {
  for (int i = 0; i < notice.numChildren(); ++i)
    if (notice.childAt(i) != dark_) fade(*notice.childAt(i), to, delay);
}

// A part has one fade at a time: the earlier tween goes, and its onComplete with it. Callers hang
// their own onComplete on the tween returned.
TweenPtr RankingScreen::fade(DisplayObject& part, double to, double delay) {
  clock()->removeTweens(&part);
  auto fade = clock()->tween(&part, FADE);
  fade->delay(delay).alpha(to);
  return fade;
}

void RankingScreen::clear() {
  busy_->removeFromParent();
  for (const auto& notice : {empty_, failed_}) notice->visible(false);
  if (list_) list_->removeFromParent(true);
  list_ = nullptr;
}

// patience_ is still null if the screen hides before its first load().
void RankingScreen::hide() {
  if (patience_) patience_->cancel();
  model_->cancel();
  arrivals_->clear();
  RegistationScreen::hide();
}

// The list goes only now, so that it stays in sight while the screen leaves.
void RankingScreen::onHideCompleteHandler() {
  RegistationScreen::onHideCompleteHandler();
  clear();
}

}  // namespace quorbel
