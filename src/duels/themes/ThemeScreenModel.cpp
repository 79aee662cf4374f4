#include "duels/themes/ThemeScreenModel.h"

#include "core/GameTypeEnum.h"
#include "core/NavigationNotes.h"
#include "core/TextUtils.h"
#include "core/TextsEnum.h"
#include "duels/DuelParams.h"
#include "duels/scores/ChampionScoreScreen.h"
#include "duels/themes/SelectThemeStrategy.h"
#include "duels/themes/ThemeButton.h"
#include "notes/DuelNotes.h"
#include "notes/ShopNotes.h"
#include "server/BonusEnum.h"
#include "server/content/QuestionEnum.h"
#include "shop/PurchaseManager.h"
#include "shop/bonus/BonusBar.h"
#include "ui/ScreenModelEvent.h"
#include "ui/popups/BottomPopup.h"

namespace quorbel {

namespace {
constexpr double BEFORE_LESSON = 1;  // seconds
}  // namespace

ThemeScreenModel::ThemeScreenModel(std::vector<std::shared_ptr<ThemeButton>> buttons,
                                   std::shared_ptr<BonusBar> bar)
    : themeButtons(std::move(buttons)), bar_(std::move(bar)) {}

void ThemeScreenModel::build() {
  tutorial_ = make<TutorialChampionSelectThemeScreenController>();
  tutorial_->bringBonus = [this](int type) {
    if (!bar_->getItemBounds(type)) bar_->setup(bonusTypes());  // it wasn't on sale, but is held now
    bar_->appear(BEFORE_LESSON);
  };
  tutorial_->enableBonus = [this](int type, bool usable) {
    // It comes late: the player may have used the bonus already.
    const bool isUsed = type == BonusEnum::BTthemeChoose ? mode_ == M_MANUAL_SELECT : honour_;
    bar_->setEnable(usable && !isUsed, type);
  };
  tutorial_->themesTop = bar_->y() + BonusBar::HEIGHT * bar_->scaleY();
  tutorial_->bonusPlace = [this](int type) { return bar_->getItemBounds(type); };
  const auto onPurchase = [this] {
    if (state_ != IDLE) bar_->update();
  };
  listen<SyncBonusNote>(onPurchase);
  PurchaseManager::instance().addEventListener(PurchaseManager::APPLY_PURCHASE, {this, onPurchase});
  listen(&ThemeScreenModel::onBonus);
}

// ---- the duel

void ThemeScreenModel::gameType(int v) {
  gameType_ = v;
  mode(v == GameTypeEnum::DEFI_DEFENSE ? M_MANUAL_SELECT : M_AUTO_SELECT);
}

void ThemeScreenModel::mode(int v) {
  if (v == mode_) return;
  mode_ = v;
  if (strategy_) strategy_->dispose();
  if (v == M_MANUAL_SELECT)
    strategy_ = make<ManualSelectThemeStrategy>(*this);
  else
    strategy_ = make<AutoSelectThemeStrategy>(*this);
  strategy_->buttonsSetup();
  dispatchEvent(ScreenModelEvent::MODE_MODEL_CHANGE);
}

void ThemeScreenModel::reset() {
  if (strategy_) strategy_->dispose();
  strategy_ = nullptr;
  next->forget();
  player = playerAI = friendInfo = nullptr;
  mode_ = state_ = IDLE;
  honour_ = false;
}

bool ThemeScreenModel::canAppearBonusBar() const {
  return tutorial_->canAppearBonusBar() && location != QuestionEnum::LOCATION_SPECIAL_GAME &&
         gameType_ != GameTypeEnum::DEFI_DEFENSE;
}

std::string ThemeScreenModel::labelOf(int index) const {
  return index >= 0 && index < int(themes.size()) ? themes[std::size_t(index)].label : "";
}

std::string ThemeScreenModel::getTextMsg() const {
  const auto& other = opponent();
  std::string text = TextsEnum::BONUS_THEME_SELECTION;
  if (mode_ == M_AUTO_SELECT)
    text = !other || gameType_ == GameTypeEnum::DEFI_ATTACK  // nobody knows another player's gender
               ? TextsEnum::CHAMPION_THEME_SELECTION_ANY
               : TextsEnum::getThemeSelectionText(other->gender());
  else if (gameType_ == GameTypeEnum::DEFI_ATTACK)
    text = TextsEnum::BONUS_THEME_SELECTION_DEFI_ATTACK;
  else if (!other || (gameType_ == GameTypeEnum::DEFI_DEFENSE && other->userID().empty()))
    text = TextsEnum::BONUS_THEME_SELECTION_DEFI_RANDOM;
  const std::string name = other ? TextUtils::readable(other->name()) : "";
  const bool isNameless = TextUtils::removeWhitepaces(name).empty();
  return TextUtils::filled(text, "[NAME]", isNameless ? TextsEnum::yourOpponentIn(text) : name);
}

void ThemeScreenModel::selectPlayer() {
  if (playerSelectedIndex >= 0) themeButtons[std::size_t(playerSelectedIndex)]->setPlayer(player, true);
}

void ThemeScreenModel::selectChampion() {
  if (opponentSelectedIndex >= 0)
    themeButtons[std::size_t(opponentSelectedIndex)]->setPlayer(opponent(), true);
}

void ThemeScreenModel::changeQuizzTo() { sendNotification(ChangeQuizzNote(playerSelectedIndex)); }

// ---- states

void ThemeScreenModel::state(int v) {
  if (v == state_) return;
  state_ = v;
  dispatchEvent(ScreenModelEvent::STATE_MODEL_CHANGE);
  if (state_ == v && strategy_) takeStep();
}

// Goes on at once, or when the tutorial's message has gone.
void ThemeScreenModel::unlessTold(const char* hook, const Value::Map& data, std::function<void()> next) {
  const auto goOn = [this, strategy = std::weak_ptr(strategy_), next] {
    if (strategy.lock()) next();  // the choice may be over
  };
  if (tutorial_->hasPopupForMethod(hook, data))
    tutorial_->pushCallback(goOn);
  else
    goOn();
}

void ThemeScreenModel::takeStep() {
  switch (state_) {
    case S_CHAMION_DISPLAY:
      tutorial_->hasPopupForMethod("setupBonusBarHandler");
      return unlessTold("addedToStageHandler", {}, [this] { strategy_->showChampion(); });
    case S_WAIT_TO_USER_ACTION:
      if (mode_ == M_AUTO_SELECT) strategy_->waitToUserAction();
      return;
    case S_CHOOSE_PLAYER_THEME:
      selectPlayer();
      return unlessTold("selectPlayer", {{"theme", labelOf(playerSelectedIndex)}},
                        [this] { strategy_->choosePlayerTheme(); });
    case S_CHOOSE_CHAMPION_THEME:
      selectChampion();
      return unlessTold(
          "selectChampion",
          {{"name", opponent() ? opponent()->name() : ""}, {"theme", labelOf(opponentSelectedIndex)}},
          [this] { strategy_->chooseRivalTheme(); });
    case S_COMPLETE_SELECTION:
      // After the tutorial's lesson the bonus that it teaches goes on.
      if (!tutorial_->hasPopupForMethod("selectionThemeCompleteHandler", {}, true) ||
          !tutorial_->waitsForBonus())
        strategy_->completeSelection();
  }
}

void ThemeScreenModel::complete() {
  next->after(ThemeScreenTimings::COMPLETE_SELECTION_PART2, [this] {
    const bool isKnown = opponent() && (playerAI || !opponent()->userID().empty());
    if (canAppearBonusBar()) bar_->hide();
    const bool isTold =
        opponentSelectedIndex >= 0 &&
        tutorial_->canShowNPCPopup(isKnown ? opponent()->name() : "", labelOf(opponentSelectedIndex),
                                   labelOf(playerSelectedIndex), mode_ == M_MANUAL_SELECT, gameType_);
    isTold ? tutorial_->pushCallback([this] { finish(); }) : finish();
  });
}

void ThemeScreenModel::finish() {
  if (state_ != S_COMPLETE_SELECTION) return;  // the player has left meanwhile
  using Next = ChampionScoreScreen;
  if (!honour_)
    return sendNotification(SelectionThemesCompleteNote(playerSelectedIndex, opponentSelectedIndex));
  sendNotification(ShowScreenNote(
      Next::NAME,
      {Next::DATA({DuelParams::OPPONENT(opponent()), DuelParams::PLAYER_SELECTED_INDEX(playerSelectedIndex),
                   Next::CHAMPION_SELECTED_INDEX(opponentSelectedIndex),
                   DuelParams::GAME_TYPE(gameType_)})}));
}

// ---- bonuses

void ThemeScreenModel::onBonus(const ApplyDefiBonusStatusNote& bonus) {
  using Status = ApplyDefiBonusStatusNote;
  if (state_ < S_WAIT_TO_USER_ACTION) return;
  if (bonus.status == Status::BUY_COMPLETE) return next->resume(ThemeScreenTimings::BUY_COMPLETE);
  next->hold();
  if (bonus.status != Status::ACTIVATE_COMPLETE || !bonus.vo) return;
  bar_->update();
  if (bonus.vo->bonusType == BonusEnum::BTthemeChoose) chooseThemes();
  if (bonus.vo->bonusType == BonusEnum::BTplayAfterChampion) takeHonour();
}

void ThemeScreenModel::chooseThemes() {
  bar_->setEnable(false, BonusEnum::BTthemeChoose);
  next->forget();
  mode_ = IDLE;
  state_ = S_CHOOSE_PLAYER_THEME;
  playerSelectedIndex = -1;
  if (gameType_ == GameTypeEnum::DEFI_ATTACK)
    selectChampion();
  else
    opponentSelectedIndex = -1;
  mode(M_MANUAL_SELECT);
  sendNotification(
      ShowPopupNote(BottomPopup::NAME, {BottomPopup::TEXT(getTextMsg()), BottomPopup::STAYS(3000)}));
}

void ThemeScreenModel::takeHonour() {
  honour_ = true;
  bar_->setEnable(false, BonusEnum::BTplayAfterChampion);
  if (state_ == S_COMPLETE_SELECTION) return strategy_->completeSelection();
  next->resume();
}

}  // namespace quorbel
