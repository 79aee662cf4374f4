/*
 * Shows the one champion the player has to face now, with the question slots around him and a
 * button for the duel. refresh() is the path for each change: findPlace() picks level and champion
 * from the saved progress, then the texts, the avatar and showSlots() follow from that choice.
 * Clicks read the same position_ and champion_ and send a note that starts a game or explains why
 * not. Playable's answers are used as plain numbers: 1 for now, 0 for not yet, -1 for done.
 */
#include "levels/MapScreen.h"

#include <algorithm>
#include <cmath>

#include "core/Config.h"
#include "core/Constants.h"
#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "notes/EnergyNotes.h"
#include "notes/GameNotes.h"
#include "notes/GameTypeEnum.h"
#include "notes/LevelNotes.h"
#include "player/UpdatePlayerInfoCommand.h"
#include "player/UserInfo.h"

namespace quorbel {

namespace {

// Comes right after the champions 0 to 5, so champion_ can hold either kind. It is no index into
// the level's champions.
constexpr int SUPER_CHAMPION = 6;
constexpr double AVATAR = 230, RADIUS = 205, SLOT_SCALE = 0.62;

TextFieldPtr whiteText(double width, double height, double size, const char* font = "DINAlternate-Bold") {
  auto field = make<TextField>(width, height, "", font, size, 0xFFFFFF);
  field->autoScale(true);
  field->shadow({0x123A66, 0.7, 4, 1, 0, 2});
  return field;
}

std::shared_ptr<Button> button(const char* label, double width) {
  auto made = make<Button>();
  made->labelSetup(
      Value::Map{{"fontName", "DINAlternate-Bold"}, {"width", width}, {"height", 90}, {"autoSize", "none"}});
  made->text(label);
  return made;
}

}  // namespace

void MapScreen::build() {
  BaseScreen::build();
  param("openActualScreen", openActualScreen_);
  param("openNextLevel", openNextLevel_);
  param("openMultiplayerGame", openMultiplayerGame_);
  param("leveIndexWithAnimation", leveIndexWithAnimation_);
  param("setupforTutorial", setupforTutorial_);
  addListener(PushPopupToShowOnScreen::NAME, {this, &MapScreen::onMessage});
  addListener(ReinitMapNote::NAME, {this, &MapScreen::refresh});
  addListener(SyncStatusNote::NAME, {this, &MapScreen::refresh});
}

// The server has missed it as long as there was no network.
void MapScreen::tellProfile() {
  // Sent only for a player with both an ID and a name, and only while wasSent() denies it.
  const auto& player = UserInfo::instance();
  if (!player->userID().empty() && !player->name().empty() && !UpdatePlayerInfoCommand::wasSent())
    runCommand<UpdatePlayerInfoCommand>();
}

void MapScreen::initializeContent() {
  tellProfile();
  page_ = make<DesignPage>();
  asset()->addChild(page_);
  // What a longer page has to spare is shared out: with 100 units to spare the middle lies at 460
  // and the board at 730.
  const double height = page_->pageHeight(), spare = height - DesignPage::LOWEST;
  middle_ = 425 + spare * 0.35;
  level_ = whiteText(245, 80, 52, "Candice");
  name_ = whiteText(560, 60, 40);
  hint_ = whiteText(520, 84, 28);
  auto board = panel("carre_lilac", 560, 104);
  avatar_ = make<UserAvatarIcon>();
  // Scales the icon so that its border is AVATAR wide, whatever size it was drawn in.
  avatar_->scale(AVATAR / UserAvatarIcon::BORDER_WIDTH);
  avatar_->place(DesignPage::WIDTH / 2, middle_);
  level_->place(382, 10);  // beside the credits
  page_->centre(*name_, middle_ - 318);
  page_->centre(*board, middle_ + 255 + spare * 0.15);
  page_->centre(*hint_, board->y() + 8);
  // The order is the order of drawing: the board must come before the hint, or it would cover the
  // text.
  for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{level_, name_, board, hint_, avatar_})
    page_->addChild(part);
  addSlots();

  duel_ = button("", 330);
  duel_->addEventListener(BaseButton::CLICK, {this, &MapScreen::onDuel});
  // Only the height is set here; showSlots() places both buttons sideways, as that depends on
  // whether the duel is offered.
  duel_->y(height - 175);
  page_->addChild(duel_);
  back_ = button(TextsEnum::RETURN, 200);
  back_->addEventListener(BaseButton::CLICK,
                          {this, [this] { sendNotification(ShowScreenNote("StartScreen")); }});
  back_->y(duel_->y());
  page_->addChild(back_);
  // Leaves early in an ordinary game, so whatever every player should see has to be added above
  // this line.
  if (!Config::hasTestFeature() || !testButtons) return;
  // The function is handed over instead of the values, so the buttons get the level and champion
  // shown when they ask.
  auto tests = testButtons([this] { return std::pair(position_, champion_); });
  page_->centre(*tests, height - 70);
  page_->addChild(tests);
}

void MapScreen::addSlots() {
  for (int i = 0; i < int(slots_.size()); ++i) {
    auto& slot = slots_[std::size_t(i)];
    slot = make<MapQuestionIcon>();
    slot->index(i);
    slot->name("Question " + std::to_string(i + 1));
    slot->scale(SLOT_SCALE);
    // Slot 0 stands 60 degrees above the right-hand side, slot 1 directly to the right, and the
    // others follow clockwise in steps of 60. None is straight above the avatar.
    const double angle = (i - 1) * M_PI / 3;  // beside the champion, so that the name stays free
    slot->place(DesignPage::WIDTH / 2 + RADIUS * std::cos(angle), middle_ + RADIUS * std::sin(angle));
    slot->addEventListener(BaseButton::CLICK, {this, [this, i] { onSlot(i); }});
    page_->addChild(slot);
  }
}

// Stops at the first open level whose super champion isn't beaten. If all open ones are won, the
// last of them stays; if none is open, level 1 does.
void MapScreen::findPlace() {
  const auto& levels = LevelSystem::inst();
  position_ = 1;
  for (int position = 1; position <= levels.levelsCount(); ++position) {
    if (!levels.levelIsOpen(position)) continue;
    position_ = position;
    if (levels.canPlayWithSuperChampion(position) != -1) break;
  }
  const int next = levels.getLastOpenedChampionIndex(position_);
  // -1 means the sixth champion is beaten, which leaves the super champion, also after he has been
  // beaten himself.
  champion_ = next < 0 ? SUPER_CHAMPION : next;
}

// Runs again on each sync or reinit note, so it must be repeatable: it only sets values on parts
// that initializeContent() has made. Without a level the screen keeps what it showed.
void MapScreen::refresh() {
  findPlace();
  const auto level = LevelSystem::inst().getLevel(position_);
  if (!level) return;
  const bool isSuper = champion_ == SUPER_CHAMPION;
  // The test for the super champion protects the list: index 6 lies behind its last champion.
  const ChampionVO& champion = isSuper ? *level->superChampion : *level->champions[std::size_t(champion_)];
  level_->text("Niveau " + std::to_string(position_));
  name_->text(champion.name);
  avatar_->setAvatarStr(champion.avatar);
  avatar_->type(isSuper ? AvatarBorderEnum::SUPER_CHAMPION : AvatarBorderEnum::CHAMPION);
  showSlots();
}

void MapScreen::showSlots() {
  const auto& levels = LevelSystem::inst();
  const bool isSuper = champion_ == SUPER_CHAMPION;
  // For the super champion this list is empty, as 6 is outside the champions' table, so the hidden
  // slots are emptied too.
  const auto tokens = levels.getProgressForChampion(position_, champion_);
  for (std::size_t i = 0; i < slots_.size(); ++i) {
    slots_[i]->visible(!isSuper);
    // The list ends at the last slot played, so the slots behind it get 0. There is no animation,
    // because this shows a state and not a new gain.
    slots_[i]->setPoints(i < tokens.size() ? tokens[i] : 0, 0, false);
  }
  const int status =
      isSuper ? levels.canPlayWithSuperChampion(position_) : levels.canPlayWithChampion(position_, champion_);
  duel_->visible(status == 1);
  // Alone, the way back stands in the middle; beside the duel it moves to the left edge.
  back_->x(status == 1 ? 40 : (DesignPage::WIDTH - back_->width()) / 2);
  duel_->x(DesignPage::WIDTH - duel_->width() - 40);
  duel_->text(isSuper ? "Défier le Super" : "Défier le Champion");
  hint_->text(status == -1  ? "Vous avez battu tous les Champions !"
              : status == 0 ? "Gagnez un jeton à chaque question\npour pouvoir défier le Champion."
              : isSuper     ? "Les six Champions sont battus : à vous de jouer !"
                            : "Vos jetons sont prêts. Améliorez-les ou lancez le défi !");
}

void MapScreen::onSlot(int slot) {
  // Asked again at the click, so the answer comes from the progress as it is now and not from what
  // was drawn.
  const int answer = LevelSystem::inst().canPlayToQuestion(position_, champion_, slot);
  if (answer == 1) return sendNotification(StartGameNote(GameTypeEnum::QUESTION, position_, champion_, slot));
  const char* text =
      answer == -1 ? Constants::ALREADY_ALL_FULL_TOKEN_TEXT : Constants::ALREADY_FULL_TOKEN_TEXT;
  sendNotification(ShowPopupNote("BottomPopup", {{"text", text}}));
}

void MapScreen::onDuel() {
  // The kind of game tells the two duels apart; for the super champion, champion_ is sent as 6.
  const bool isSuper = champion_ == SUPER_CHAMPION;
  sendNotification(
      StartGameNote(isSuper ? GameTypeEnum::SUPER_CHAMPION : GameTypeEnum::CHAMPION, position_, champion_));
}

void MapScreen::onMessage(const Notification& note) {
  const auto& message = note.as<PushPopupToShowOnScreen>();
  // Messages for other screens are ignored. One for this screen waits until it has fully appeared,
  // and a newer one replaces it.
  if (message.screenName == NAME) message_ = message.params;
}

void MapScreen::onAppearCompleteHandler() {
  BaseScreen::onAppearCompleteHandler();
  sendNotification(EnergyPanelShowHideNote(EnergyPanelShowHideNote::S_SHOW));
  // exchange() empties message_ while handing it over, so the popup doesn't come again the next
  // time the screen appears.
  if (message_) sendNotification(ShowPopupNote("BottomPopup", std::exchange(message_, {})));
}

void MapScreen::hide() {
  sendNotification(EnergyPanelShowHideNote(EnergyPanelShowHideNote::S_HIDE));
  BaseScreen::hide();
}

}  // namespace quorbel
