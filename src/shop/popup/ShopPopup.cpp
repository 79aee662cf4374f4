/*
 * Runs the shop from opening to leaving. While the popup appears, the likely first tab is only lit
 * and its rows are announced to the list; tab_ stays NO_TAB until the products are updated, and
 * then open() shows them. Later changes, such as a purchase or an advert becoming ready, go
 * through refresh(), which filters the products again with rowsOf and updates the list, the
 * message and the treasures. Hiding resets the tabs, so the next opening starts afresh.
 */
#include "shop/popup/ShopPopup.h"

#include <algorithm>

#include "core/Constants.h"
#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "notes/ShopNotes.h"
#include "server/BonusEnum.h"
#include "server/StatisticManager.h"
#include "shop/PurchaseManager.h"
#include "shop/adverts/CheckRestrictionsForRewardsInShopCommand.h"
#include "shop/adverts/RewardingManager.h"
#include "shop/buy/ShopBuyPopup.h"
#include "shop/promo/PromoBuyPopup.h"
#include "shop/promo/TimedPromoController.h"

namespace quorbel {

namespace {

// By group of products.
constexpr struct {
  // The index is at once the tab's number and the group that rowsOf compares with, so the order
  // here must follow the groups' values.
  const char *label, *icon, *emptyMessage;
} TABS[] = {{TextsEnum::PROMO, "shop_icons_promo", TextsEnum::PROMO_LIST_EMPTY},
            {TextsEnum::QUESTION, "shop_icon_question", TextsEnum::LIST_EMPTY},
            {TextsEnum::BONUS, "shop_icon_bonus", TextsEnum::LIST_EMPTY}};
constexpr double TAB_GAP = 8, LIST_GAP = 12, LIST_HEIGHT = 572;
constexpr double BELOW = 8, LEAST_ROOM = 120, AIR = 4, LARGEST = 224;  // of treasures: they may stand lower

}  // namespace

void ShopPopup::initializeContent() {
  ShopFrame::initializeContent();
  listen<UpdateShopListNote>(&ShopPopup::refresh);
  PurchaseManager::instance().addEventListener(PurchaseManager::APPLY_PURCHASE, {this, &ShopPopup::refresh});
}

void ShopPopup::fill(Column& content) {
  const auto tabs = content.add(make<Row>());
  for (int i = 0; i < int(tabs_.size()); ++i) {
    tabs_[std::size_t(i)] = tabs->add(make<ShopTitleButton>(TABS[i].icon, TABS[i].label), TAB_GAP);
    tabs_[std::size_t(i)]->addEventListener(BaseButton::CLICK, {this, [this, i] { onTab(i); }});
  }
  const double width = Constants::POPUP_BIG_SIZE.x;
  list_ = content.add(
      make<ShopList>(width, LIST_HEIGHT, Callback<const PurchasePtr&>{this, &ShopPopup::onChosen}), LIST_GAP);
  nothing_ = make<Column>(width, LIST_HEIGHT);
  nothing_->spring();
  nothing_->add(make<Showcase>(picture("shop_no_deals", 1.4), 340));
  message_ = nothing_->add(words("", MESSAGE.white(), WIDTH, 90), 30);
  nothing_->spring();
  nothing_->arrange();
  nothing_->visible(false);
  treasures_ = make<Treasures>();
  treasures_->place(width / 2, LIST_HEIGHT + BELOW);
  standing(treasures_);
  list_->addChildren(treasures_, nothing_);
}

// ---- the tabs

void ShopPopup::data(Params value) {
  ShopFrame::data(std::move(value));
  const int panel = _data.get(PANEL, NO_TAB);
  // A number outside the tabs counts as no wish. A valid one switches tabs at once if one is open
  // already; otherwise firstTab picks it up during the opening.
  wanted_ = panel >= 0 && panel < int(tabs_.size()) ? panel : NO_TAB;
  if (tab_ != NO_TAB && wanted_ != NO_TAB) open(wanted_);
}

void ShopPopup::appear() {
  ShopFrame::appear();
  const int first = firstTab();
  tabs_[std::size_t(first)]->expected();
  const auto rows = rowsOf(first);
  list_->expect(rows);
  furnish(rows);
}

void ShopPopup::onAppearCompleteHandler() {
  ShopFrame::onAppearCompleteHandler();
  // The first tab is chosen again here, since the update may have brought the first deal or
  // removed the last one since appear().
  PurchaseManager::instance().updateshop({this, [this] { open(firstTab()); }});
  lookForAdverts();
}

int ShopPopup::firstTab() const {
  if (wanted_ != NO_TAB) return wanted_;
  return rowsOf(BonusEnum::BGpromo).empty() ? BonusEnum::BGcredits : BonusEnum::BGpromo;
}

// While products come in no other tab opens.
void ShopPopup::onTab(int tab) {
  if (tab_ != NO_TAB && list_->touchable()) return open(tab);
  if (tab != tab_) tabs_[std::size_t(tab)]->refuse();
}

void ShopPopup::open(int tab) {
  if (tab == tab_) return;
  // Set before tellOf and sendTag, which both read it.
  tab_ = tab;
  for (int i = 0; i < int(tabs_.size()); ++i) tabs_[std::size_t(i)]->active(i == tab);
  const auto rows = rowsOf(tab);
  tellOf(rows);
  list_->show(rows);
  sendTag();
}

void ShopPopup::tellOf(const ShopList::Rows& rows) {
  message_->text(TABS[tab_].emptyMessage);
  nothing_->visible(rows.empty());
  furnish(rows);
}

void ShopPopup::furnish(const ShopList::Rows& rows) {
  // With 180 points of room the largest pack is 176 high, with 300 it stops at 224, and below 120
  // the heap is hidden.
  const double room = list_->roomBelow(rows) + BELOW;
  const bool hasRoom = room >= LEAST_ROOM;
  treasures_->visible(hasRoom);
  showFloor(hasRoom);
  if (hasRoom) treasures_->tall(std::min(room - AIR, LARGEST));
}

void ShopPopup::refresh() {
  // Notes and purchases can arrive before a tab is open. Nothing is lost by ignoring them, as
  // open() collects the rows itself.
  if (tab_ == NO_TAB) return;
  const auto rows = rowsOf(tab_);
  tellOf(rows);
  list_->update(rows);
}

std::string ShopPopup::tag() const { return tab_ == NO_TAB ? "" : ShopStatistics::tag("accueil", tab_); }

// ---- what is for sale

ShopList::Rows ShopPopup::rowsOf(int tab) const {
  ShopList::Rows rows;
  for (const auto& vo : PurchaseManager::instance().purchasesList())
    if (vo->group == tab && isOffered(vo)) rows.push_back({vo, withAdverts_});
  if (tab != BonusEnum::BGbonus) std::ranges::reverse(rows);  // the small packs are listed last
  return rows;
}

bool ShopPopup::isOffered(const PurchasePtr& vo) const {
  const auto& shop = PurchaseManager::instance();
  const bool isForAdvert = vo->type == BonusEnum::PTad;
  if (vo->count <= 0) return false;
  // Paying users don't see products for adverts, and among the deals nobody does.
  if (isForAdvert && (shop.isPayingUser() || vo->group == BonusEnum::BGpromo)) return false;
  // A running timed promotion is on sale even if the product itself isn't marked active.
  const bool isOnSale = vo->isActive || TimedPromoController::inst().isPromoActive(vo);
  return isOnSale && shop.isSoldAt(vo->bonusType, BonusEnum::PLACE_SHOP);
}

void ShopPopup::onChosen(const PurchasePtr& vo) {
  if (vo->type == BonusEnum::PTad) return watchAdvertFor(vo);
  const bool endsSoon = vo->type == BonusEnum::PTtimed;
  sendNotification(
      ShowPopupNote(endsSoon ? PromoBuyPopup::NAME : ShopBuyPopup::NAME, {ShopBuyPopup::PURCHASE(vo)}));
}

// ---- adverts in place of money

void ShopPopup::lookForAdverts() {
  // Until an advert is ready the rows that need one stay disabled; onAdvert then refreshes them,
  // as ShopRow carries the flag.
  withAdverts_ = false;
  const auto onAdvert = [this](bool ready) {
    withAdverts_ = ready;
    refresh();
  };
  const auto onAnswer = [this, onAdvert](bool allowed) {
    // The answer may come after the popup has left the stage, and then no advert is fetched.
    if (allowed && asset()->stage()) AdManager::instance().fetchAd(AdManager::AD_SHOP, {this, onAdvert});
  };
  runCommand<CheckRestrictionsForRewardsInShopCommand>(Callback<bool>{this, onAnswer});
}

void ShopPopup::watchAdvertFor(const PurchasePtr& vo) {
  // The lambda holds its own copy of the pointer, so the product outlives the list's rows while
  // the advert runs. An advert that wasn't watched gives nothing and leaves the shop open.
  const auto onWatched = [this, vo](bool watched) {
    if (!watched) return;
    PurchaseManager::instance().addLocal(vo);
    hide();
  };
  RewardingManager::instance().showAd(AdManager::AD_SHOP, RewardEnum::TYPE_SHOP_ADS, {this, onWatched});
}

// ---- leaving

void ShopPopup::hide() {
  // A late answer to the update would call open() on a shop that is closing.
  PurchaseManager::instance().cancelUpdateShop();
  RewardingManager::instance().stop();
  ShopFrame::hide();
}

void ShopPopup::onHideCompleteHandler() {
  // If tab_ kept its value, open() would return early for the same tab next time; wanted_ would
  // carry an old wish over.
  tab_ = wanted_ = NO_TAB;
  list_->hide();
  nothing_->visible(false);
  for (const auto& tab : tabs_) tab->active(false);
  ShopFrame::onHideCompleteHandler();
}

}  // namespace quorbel
