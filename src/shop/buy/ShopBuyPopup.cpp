#include "shop/buy/ShopBuyPopup.h"

#include <algorithm>

#include "core/Constants.h"
#include "core/NavigationNotes.h"
#include "core/TextUtils.h"
#include "core/TextsEnum.h"
#include "notes/ShopNotes.h"
#include "server/BonusEnum.h"
#include "server/StatisticManager.h"
#include "shop/BuyCommand.h"
#include "shop/PurchaseManager.h"
#include "shop/adverts/RewardingManager.h"
#include "stage/LastTap.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {

constexpr double TEXT_HEIGHT = 212, BUTTON_WIDTH = 450, APART = 14, BUSY = 100, PRICE = 52;
constexpr double ICON = 300, LEAST = 240, MOST = 370;  // of the showcase's height
constexpr double AIR = 84;                             // above and below the description
constexpr double BEFORE_TOUCHES = 0.1;                 // seconds: the touch that has opened the popup is over

// What it brings stands out, and an exclamation has its own line.
std::string described(const PurchaseVO& vo) {
  std::string text = vo.description;
  if (const auto call = text.find("! "); call != text.npos) text[call + 1] = '\n';
  const auto at = vo.name.empty() ? text.npos : text.find(vo.name);
  return at == text.npos ? text : text.replace(at, vo.name.size(), "<b>" + vo.name + "</b>");
}

}  // namespace

void ShopBuyPopup::fill(Column& content) {
  icon_ = make<ProductIcon>(ICON);
  content_ = &content;
  showcase_ = content.add(make<Showcase>(icon_, LEAST, box_.c_str()));
  content.spring();
  description_ = content.add(words("", styles::TEXT.white().sized(30), WIDTH, TEXT_HEIGHT));
  description_->markup(true);
  content.spring();
  addAboveButtons(content);
  buttons_ = content.add(make<Column>(BUTTON_WIDTH));
  advert_ = buttons_->add(button(TextsEnum::START_AD, BUTTON_WIDTH, {this, &ShopBuyPopup::watchAdvert}));
  price_ = buttons_->add(mainButton("", 390, {this, &ShopBuyPopup::buy}, 124), APART);
  price_->fontSize(PRICE);
  LastTap::inst().costs(*price_);
  standing(price_);
  probe_ = make<InternetConectionCheckFlow>(_item, Constants::REWARD_CHECK_URL());
}

void ShopBuyPopup::data(Params value) {
  ShopFrame::data(std::move(value));
  purchase_ = _data.get(PURCHASE);
  notForScreenStateUpdate = _data.get(NOT_FOR_SCREEN);
  if (!purchase_) return;
  icon_->protuctVO(purchase_);
  price_->text(purchase_->price.empty() ? "Buy !" : purchase_->price);
  _titleImage->texture(textureNamed(isForTokens() ? "bonus_label_SOSJeton" : _titleTextureName));
  _titleImage->sizeToTexture();
  description_->height(TEXT_HEIGHT);
  description_->autoScale(isForTokens());
  description_->text(described(*purchase_));
  if (!isForTokens()) TextUtils::restrictTF(*description_);
  if (!isForTokens()) description_->height(description_->textBounds().height + 8);
  showButtons(false);
  present();
}

// The less there is to read, the larger is what is offered.
void ShopBuyPopup::present() {
  const double height = showcase_->height() + content_->spare() - AIR;
  showcase_->resize(std::clamp(isForTokens() ? LEAST : height, LEAST, MOST));
  icon_->scale(std::min(1.0, (showcase_->height() + 10) / ICON));
  showcase_->centre();
  layout();
}

bool ShopBuyPopup::isForTokens() const { return purchase_ && purchase_->bonusType == BonusEnum::BTsosJeton; }

void ShopBuyPopup::layout() {
  ShopFrame::layout();
  const Point middle = buttons_->bounds(_item.get()).centre();
  probe_->busyViewport({middle.x - BUSY / 2, middle.y - BUSY / 2, BUSY, BUSY});
}

void ShopBuyPopup::showButtons(bool withAdvert) {
  probe_->stop();
  if (isForTokens())
    description_->text(withAdvert ? TextsEnum::SOSTOKEN_DESCRIPTION_2 : TextsEnum::SOSTOKEN_DESCRIPTION_1);
  advert_->visible(withAdvert);
  buttons_->visible(true);
  layout();
}

void ShopBuyPopup::appear() {
  // Whether there are adverts is found out once it has come.
  if (isForTokens()) {
    buttons_->visible(false);
    description_->text("");
    probe_->showBusy();
  }
  ShopFrame::appear();
  if (_data.get(IS_IN_GAME))
    Stage::current()->clock()->delayCall({this, [this] { listenToStage(!isHiding()); }}, BEFORE_TOUCHES);
}

void ShopBuyPopup::onAppearCompleteHandler() {
  ShopFrame::onAppearCompleteHandler();
  if (!isForTokens()) return;
  if (!RewardingManager::instance().isSosTokenRewardAvailable()) return showButtons(false);
  probe_->run({this, [this] { showButtons(true); }}, {this, [this] { showButtons(false); }});
}

std::string ShopBuyPopup::tag() const {
  return purchase_ ? ShopStatistics::tag("selection", purchase_->group, purchase_) : "";
}

// ---- buying

void ShopBuyPopup::buy() {
  if (!purchase_ || BuyCommand::inst().inProgress()) return;
  RewardingManager::instance().stop();
  BuyCommand::inst().execute(purchase_);
  StatisticManager::instance().sendShopStag("paiement", purchase_->group, purchase_);
}

void ShopBuyPopup::watchAdvert() {
  if (std::exchange(waitsForAdvert_, true)) return;
  RewardingManager::instance().earn(AdManager::AD_REWARD, RewardEnum::TYPE_SOS_JETON,
                                    {this, &ShopBuyPopup::onAdvertWatched});
}

void ShopBuyPopup::onAdvertWatched(bool watched) {
  waitsForAdvert_ = false;
  if (!watched) return;
  using Pause = PauseGameForTokensPurchaseNote;
  const Value token =
      Value::Map{{"group", BonusEnum::BGbonus}, {"bonusType", BonusEnum::BTsosJeton}, {"count", 1}};
  PurchaseManager::instance().add(PurchaseVO::getFromObject(token));
  sendNotification(Pause(Pause::RESET));
  sendNotification(Pause(Pause::CONTINUE));
  hide();
}

// ---- the question below

void ShopBuyPopup::listenToStage(bool v) {
  const DisplayObject::TouchListener listener{this, &ShopBuyPopup::onStageTouch};
  if (v)
    Stage::current()->addTouchListener(listener);
  else
    Stage::current()->removeTouchListener(listener);
}

void ShopBuyPopup::onStageTouch(const Touch& touch) {
  // While something is being bought the countdown stands, wherever the player touches.
  if (touch.phase != TouchPhase::Ended || touch.isLost) return;
  if (BuyCommand::inst().inProgress() || waitsForAdvert_) return;
  for (const auto& button : {advert_, price_})
    if (buttons_->visible() && button->visible() && button->ownBounds().contains(touch.in(*button))) return;
  listenToStage(false);
  sendNotification(PauseGameForTokensPurchaseNote(PauseGameForTokensPurchaseNote::CONTINUE));
}

// ---- leaving

void ShopBuyPopup::hide() {
  listenToStage(false);
  probe_->stop();
  RewardingManager::instance().stop();
  ShopFrame::hide();
}

}  // namespace quorbel
