#include "duels/results/WinChampionScreen.h"

#include "core/Config.h"
#include "core/Constants.h"
#include "core/Game.h"
#include "core/GameTypeEnum.h"
#include "core/MapParams.h"
#include "core/TextsEnum.h"
#include "duels/DuelParams.h"
#include "ui/ScreenModelEvent.h"

namespace quorbel {

namespace {
constexpr double SEAT = 0.7, RETURN = 230, PAIR = 1.08, DIGIT = 64;
constexpr double COUNTS = 1.2;  // seconds
constexpr std::uint32_t UNAVAILABLE = 0x32086A;
}  // namespace

void WinChampionScreen::build() {
  OutcomeScreen::build();
  _viewModel->addEventListener(ScreenModelEvent::STATE_MODEL_CHANGE,
                               {this, &WinChampionScreen::onStateChange});
  param(DATA, [this](const Params& duel) {
    _viewModel->data(duel.get(DuelParams::GAME_TYPE), duel.get(DuelParams::PLAYER),
                     duel.get(DuelParams::PLAYER2));
  });
}

void WinChampionScreen::fill(Column& content) {
  seat_ = addSeat(content, SEAT);
  _creditsTF = paragraph("", STORY, STORY_WIDTH);
  _creditsTF->markup(true);
  content.add(_creditsTF, 34);

  auto reward = make<Row>();
  _countText = reward->add(
      make<AnimatedCounterTextField>(DIGIT, 130, "0", styles::NUMBER.font, 104, Constants::COLOR_WHITE));
  _countText->hAlign(Align::Right);
  _countText->autoScale(true);
  _countText->transition = "linear";  // so few steps would seem to stick where they slow down
  _countText->duration = COUNTS;
  _countText->shadow(LETTER_SHADOW);
  reward->add(words("×", styles::BUTTON.white().sized(60), 50, 90), 4);
  reward->add(picture("card", 1.3), -8);
  content.spring(0.5);
  reward_ = content.add(make<PrizeStrip>(reward), 20);
  content.spring(0.5);
}

void WinChampionScreen::addButtons(Column& below) {
  auto row = make<Row>();
  _returnBtn = row->add(mainButton(TextsEnum::RETURN, RETURN, {this, &WinChampionScreen::returnHandler}));
  const auto watch = [this] {
    if (press()) _viewModel->adTouchHandler();
  };
  _adButton = row->add(button(TextsEnum::GAINSx2, RETURN, {this, watch}), 60);
  _adIcon = picture("ui_icon_tvWithCross");
  _adIcon->touchable(false);
  row->addChild(_adIcon);
  below.add(row, 20);
}

void WinChampionScreen::onStateChange() {
  using Model = WinChampionScreenModel;
  const auto& look = _viewModel->look();
  seat_->show(_viewModel->player1(), look.chairState, Mood::Triumphant);
  title(look.title);
  tell(*_creditsTF, "Vous avez détrôné <b>" + _viewModel->defiTypeText() +
                        "</b>\net gagnez par la même occasion\n<b>" + _viewModel->creditsText() + "</b>");
  const int count = _viewModel->rewardCount();
  _countText->width(DIGIT * double(std::to_string(count).size()));
  _countText->newCount(count);
  reward_->centre();
  if (asset()->touchable()) _countText->start();  // an advert has earned more
  const bool available = _viewModel->state() == Model::S_MODEL_AD_AVAILABLE;
  _adButton->visible(_viewModel->state() != Model::S_MODEL_AD_SHOWN);
  // Solid, for a pale one can't be read on the dark floor.
  _adButton->BaseButton::enabled(available);
  _adButton->dimmed(!available);
  _adButton->labelSetup(Value::Map{{"color", int(available ? Constants::COLOR_LILAC : UNAVAILABLE)}});
  _adButton->touchable(available);
  _adIcon->visible(_adButton->visible());
  _adIcon->texture(textureNamed(available ? "ui_icon_tvWithPlay" : "ui_icon_tvWithCross"));
  arrangeWays();
  if (available || !asset()->touchable()) return;
  addListeners();  // the advert is over
}

void WinChampionScreen::arrangeWays() {
  const bool alone = !_adButton->visible();
  leadAlone(*_returnBtn, alone, RETURN, alone ? roomy() : 1);
  if (!alone) _returnBtn->look("button_gold", styles::LEADING.color);
  _returnBtn->parent()->scale(alone ? 1 : PAIR);
  arrange();
  _adIcon->place(_adButton->x() + _adButton->width() - 62, -34);
}

void WinChampionScreen::appear() {
  _viewModel->appearHandler();
  _countText->stop();
  _countText->currentCount(0);
  OutcomeScreen::appear();
}

void WinChampionScreen::onAppearCompleteHandler() {
  OutcomeScreen::onAppearCompleteHandler();
  seat_->greet(*clock());
  reward_->present(true, COUNTS);
  _countText->start();
}

void WinChampionScreen::returnHandler() {
  const int gameType = _viewModel->look().gameType;
  choose([this, gameType] {
    returnToMap({MapParams::OPEN_NEXT_LEVEL(gameType == GameTypeEnum::SUPER_CHAMPION),
                 MapParams::OPEN_NEXT_CHAMPION(gameType == GameTypeEnum::CHAMPION)});
  });
}

void WinChampionScreen::onHideCompleteHandler() {
  OutcomeScreen::onHideCompleteHandler();
  seat_->forget();
  _viewModel->hideCompleteHandler();
}

}  // namespace quorbel
