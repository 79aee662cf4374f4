#include "credits/MoreQuestionsButtonsPopup.h"

#include "core/Constants.h"
#include "core/NavigationNotes.h"
#include "credits/EnergyManager.h"
#include "server/Services.h"
#include "shop/AdManager.h"
#include "shop/PurchaseManager.h"
#include "shop/RewardingManager.h"
#include "stage/Stage.h"
#include "ui/popups/FastLoadingPopup.h"
#include "ui/popups/FastPurchaseFailPopup.h"

namespace quorbel {

namespace {

constexpr double WIDTH = 450, HEIGHT = 90, STEP = 1.2 * HEIGHT, BELOW = 1.4 * HEIGHT, LABEL = 27;
constexpr double BEFORE_FRIENDS = 0.25;
constexpr const char* PLACE = "ad_reward";
constexpr int ONE_MORE_QUESTION = 0;  // what the advert earns

}  // namespace

void MoreQuestionsButtonsPopup::prepareComponents() {
  MoreQuestionsPopup::prepareComponents();
  advert_ = make<AnswerButton>(AnswerButton::TYPE_DUO, AnswerStatesEnum::SELECTED);
  advert_->fontSize(LABEL);
  friends_ = make<IconAndTextButton>("icon_fb", "rect_fb_blue", "Demander a des amis", LABEL, 1);
  purchase_ = make<IconAndTextButton>("icon_plus_in_circle", "duo_green", "Plus de questions", LABEL, 1);
  for (const std::shared_ptr<BaseButton>& button :
       std::initializer_list<std::shared_ptr<BaseButton>>{advert_, friends_, purchase_}) {
    button->width(WIDTH);
    button->height(HEIGHT);
  }
  advert_->text("Visionner une publicité");
  advert_->addEventListener(BaseButton::CLICK, {this, &MoreQuestionsButtonsPopup::onAdvert});
  friends_->addEventListener(BaseButton::CLICK, {this, &MoreQuestionsButtonsPopup::askFriends});
  purchase_->addEventListener(BaseButton::CLICK, {this, [this] {
                                                    wantsToBuy_ = true;
                                                    hide();
                                                  }});
  probe_ = make<InternetConectionCheckFlow>(_item, Constants::REWARD_CHECK_URL());
}

void MoreQuestionsButtonsPopup::layout() {
  MoreQuestionsPopup::layout();
  for (DisplayObject* button :
       std::initializer_list<DisplayObject*>{advert_.get(), friends_.get(), purchase_.get()})
    centreOnFrame(*button);
  probe_->busyViewport({_bg->width() / 2 - 50, (roomTop() + roomBottom()) / 2 - 50, 100, 100});
}

void MoreQuestionsButtonsPopup::onAppearCompleteHandler() {
  MoreQuestionsPopup::onAppearCompleteHandler();
  if (!RewardingManager::instance().isQuestionRewardAvailable()) return showButtons(false);
  probe_->run({this, [this] { showButtons(true); }}, {this, [this] { showButtons(false); }});
}

// Two buttons stand in the middle of the room for three.
void MoreQuestionsButtonsPopup::showButtons(bool withAdvert) {
  const double lowest = roomBottom() - BELOW, up = withAdvert ? 0 : STEP / 2;
  purchase_->y(lowest - up);
  friends_->y(purchase_->y() - STEP);
  advert_->y(friends_->y() - STEP);
  if (withAdvert) _item->addChild(advert_);
  _item->addChild(friends_);
  _item->addChild(purchase_);
}

void MoreQuestionsButtonsPopup::onAdvert() {
  auto& adverts = AdManager::instance();
  waitsForAdvert_ = true;
  if (adverts.hasFetchedAd()) return onAdvertLoaded(true);
  sendNotification(ShowPopupNote(FastLoadingPopup::NAME, {{"text", "Votre Défi va démarrer..."}}));
  const Callback<bool> loaded{this, &MoreQuestionsButtonsPopup::onAdvertLoaded};
  adverts.isFetchInProgress() ? adverts.setFetchCallback(loaded) : adverts.fetchAd(PLACE, loaded);
}

void MoreQuestionsButtonsPopup::onAdvertLoaded(bool loaded) {
  if (!std::exchange(waitsForAdvert_, false)) return;  // the popup has closed meanwhile
  sendNotification(HidePopupNote(FastLoadingPopup::NAME));
  if (!loaded) return sendNotification(ShowPopupNote(FastPurchaseFailPopup::NAME, {{"text", "Échec"}}));
  RewardingManager::instance().showAd(PLACE, ONE_MORE_QUESTION,
                                      {this, &MoreQuestionsButtonsPopup::onAdvertWatched});
}

void MoreQuestionsButtonsPopup::onAdvertWatched(bool watched) {
  if (!watched) return;
  EnergyManager::instance().addFreeEnergy(1);
  hide();
}

void MoreQuestionsButtonsPopup::askFriends() {
  hide();
  const auto ask = [this] {
    const auto& services = Services::getInstance();
    const bool connected = services.isFBInit() && services.isBackendInit();
    sendNotification(ShowPopupNote(connected ? "RequestSendPopup" : "InviteFriendPopup"));
  };
  Stage::current()->clock()->delayCall({this, ask}, BEFORE_FRIENDS);
}

void MoreQuestionsButtonsPopup::hide() {
  probe_->stop();
  if (std::exchange(waitsForAdvert_, false)) sendNotification(HidePopupNote(FastLoadingPopup::NAME));
  RewardingManager::instance().stop();
  MoreQuestionsPopup::hide();
}

void MoreQuestionsButtonsPopup::onHideCompleteHandler() {
  for (const DisplayPtr& button : std::initializer_list<DisplayPtr>{advert_, friends_, purchase_})
    button->removeFromParent();
  MoreQuestionsPopup::onHideCompleteHandler();
  if (std::exchange(wantsToBuy_, false)) offerCredits();
}

void MoreQuestionsButtonsPopup::offerCredits() {
  const auto& shop = PurchaseManager::instance();
  const int needed = data().get<int>("needCredits");
  auto offer = needed > 0 ? shop.getCreditsByValue(needed) : shop.getDefaultOfferVo();
  if (!offer && needed == 0) offer = shop.getCreditsWithMinCount();
  if (offer) return sendNotification(ShowPopupNote("ShopBuyPopup", {{"purchase", offer}}));
  sendNotification(ShowPopupNote(FastPurchaseFailPopup::NAME, {{"text", "Échec"}}));
}

}  // namespace quorbel
