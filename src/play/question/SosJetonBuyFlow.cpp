#include "play/question/SosJetonBuyFlow.h"

#include "core/Game.h"
#include "core/NavigationNotes.h"
#include "core/SoundEnum.h"
#include "notes/ShopNotes.h"
#include "play/Model.h"
#include "shop/PurchaseManager.h"
#include "shop/buy/ShopBuyPopup.h"
#include "tutorial/Phase.h"
#include "tutorial/Tutorial.h"
#include "ui/popups/BasePopup.h"

namespace quorbel {

using Clock = PauseGameForTokensPurchaseNote;

namespace {
constexpr const char *STORE = "SosJetonBuyFlow", *POPUP = ShopBuyPopup::NAME;
}  // namespace

SosJetonBuyFlow& SosJetonBuyFlow::inst() {
  static const auto flow = make<SosJetonBuyFlow>();
  return *flow;
}

void SosJetonBuyFlow::build() {
  firstTime_ = store_.load(STORE)["firstTime"].boolean(true);
  listen(&SosJetonBuyFlow::onStatus);
}

void SosJetonBuyFlow::clock(int state) { sendNotification(Clock(state)); }

void SosJetonBuyFlow::execute(Callback<> ended) {
  if (inProgress()) return ended();
  ended_ = std::move(ended);
  bought_ = false;
  if (Tutorial::instance().phase() == Phase::LOST_DUEL) {
    return explain("FTUE-SOSBONUS02-01", [this] {
      state_ = IDLE;
      clock(Clock::CONTINUE);
      end();
    });
  }
  const auto vo = PurchaseManager::instance().getPurchaseByType(BonusEnum::BTsosJeton);
  if (!vo) {
    Game::fxSound().playFx(SoundEnum::CANNOT_DO_IT);
    return end();
  }
  if (std::exchange(firstTime_, false)) {
    store_.save(Value::Map{{"firstTime", false}}, STORE);
    return explain("FTUE-SOSBONUS01-01", [this, vo] { offer(vo); });
  }
  state_ = DEFAULT_FLOW;
  clock(Clock::PAUSE);
  offer(vo);
}

void SosJetonBuyFlow::explain(const char* text, std::function<void()> next) {
  state_ = TUTORIAL_FLOW;
  clock(Clock::PAUSE_FOR_TUTORIAL);
  auto& tutorial = Tutorial::instance();
  tutorial.showPopup({{.id = text}});
  tutorial.pushCallback(this, std::move(next));
}

void SosJetonBuyFlow::offer(const PurchasePtr& vo) {
  offered_ = vo;
  sendNotification(
      ShowPopupNote(POPUP, {ShopBuyPopup::PURCHASE(vo), ShopBuyPopup::IS_IN_GAME(state_ == DEFAULT_FLOW)}));
  const auto popup = getElement<BasePopup>(POPUP);
  if (popup && popup->asset()->stage())
    return popup->asset()->addEventListener(BasePopup::CLOSE, {this, &SosJetonBuyFlow::onClosed});
  state_ = IDLE;  // it can't be shown: the question goes on
  clock(Clock::CONTINUE);
  Model::instance().checkQuestionTimer();
  end();
}

void SosJetonBuyFlow::onStatus(const PurchaseStatusNote& note) {
  if (!inProgress() || !offered_ || !note.isAbout(*offered_)) return;
  bought_ = note.succeeded();
  if (!bought_ && state_ == DEFAULT_FLOW) clock(Clock::CONTINUE_WITHOUT_HOLDING_TIMER);
}

void SosJetonBuyFlow::onClosed() {
  const State ended = std::exchange(state_, IDLE);
  if (ended == IDLE) return;  // the popup was opened by somebody else
  if (bought_) clock(Clock::RESET);
  if (bought_ || ended == TUTORIAL_FLOW) clock(Clock::CONTINUE);
  if (!bought_) Model::instance().checkQuestionTimer();
  end();
}

}  // namespace quorbel
