/*
 * Turns the note that starts a game into the state of the question screen. A handler for each kind
 * of note calls setUp(), which sets what all games share in the course, the footer, the top bar,
 * the rival's seat and the question panel. What is special to one game is mostly set after that
 * call, since setUp() resets several of the same values.
 */
#include "play/question/GameSetup.h"

#include "core/Constants.h"
#include "core/GameTypeEnum.h"
#include "core/Music.h"
#include "core/SoundEnum.h"
#include "device/Log.h"
#include "notes/GameNotes.h"

namespace quorbel {

namespace {
constexpr int DUEL_QUESTIONS = Constants::QUESTIONS_COUNT_IN_SET;
}

void GameSetup::build() {
  listen(&GameSetup::forToken);
  listen(&GameSetup::againstChampion);
  listen(&GameSetup::againstSuperChampion);
  listen(&GameSetup::againstPlayer);
  listen(&GameSetup::forMission);
}

void GameSetup::setUp(int gameType, const std::vector<int>& tokens, const std::shared_ptr<PlayerInfo>& player,
                      const std::shared_ptr<PlayerInfo>& opponent, int questions) {
  course_.gameType(gameType);
  // The listener already finds the new game type in the course, but the number of questions and
  // the answer modes are still those of the last game.
  onBegin(tokens);
  course_.questionNumTotal = questions;
  // A mission may have left its modes here.
  course_.answerModes.clear();
  layout_.footer->playerInfo(player);
  layout_.footer->gameType(gameType);
  auto& bar = *layout_.topBar;
  bar.color(GameTypeEnum::isDuel(gameType) ? Constants::COLOR_DARKBLUE : Constants::COLOR_LILAC);
  bar.setModeAndTokens(gameType, tokens);
  bar.setPlayer1(player);
  bar.setPlayer2(opponent);
  // Each game starts with this off; only a mission with a timer turns it on again.
  bar.isGlobalTimer(false);
  layout_.rival->expect(opponent ? opponent->avatarStr() : "");
  layout_.seatRival(gameType == GameTypeEnum::QUESTION);
  layout_.questionPanelThematic->isMission(gameType == GameTypeEnum::MISSION);
  layout_.questionPanelThematic->questionNumTotal = questions;
  layout_.questionPanelThematic->questionNumber(0);
}

void GameSetup::forToken(const InitQuestionGameNote& game) {
  setUp(GameTypeEnum::QUESTION, game.tokens, game.player, nullptr, 1);
  layout_.topBar->currentQuestion(game.questionindex);
  // Must follow setUp(), which sets the rival from the opponent. There is none in this game, so
  // the champion named in the note is put in afterwards.
  layout_.rival->expect(game.champion);
}

void GameSetup::againstChampion(const InitChampionGameNote& game) {
  setUp(GameTypeEnum::CHAMPION, game.tokens, game.player, game.champion, DUEL_QUESTIONS);
  Music::play(SoundEnum::CHOOSE_THEME);
}

void GameSetup::againstSuperChampion(const InitSuperChampionGameNote& game) {
  // No tokens are passed in this game, so onBegin gets an empty list.
  setUp(GameTypeEnum::SUPER_CHAMPION, {}, game.player, game.champion, DUEL_QUESTIONS);
  Music::play(SoundEnum::CHOOSE_THEME);
}

void GameSetup::againstPlayer(const InitFriendGameNote& game) {
  logLine("[QuestionGameScreen] initFriendGameHandler");
  layout_.topBar->locked(false);
  setUp(game.gameType, {}, game.player, game.opponent,
        Constants::gameNumber(GameConst::PARAM_MULTIPLAYER_NB_QUESTIONS));
  // Who sets a score holds the seat himself.
  if (game.gameType == GameTypeEnum::DEFI_DEFENSE) layout_.rival->expect(game.player->avatarStr(), true);
  Music::play("");
}

void GameSetup::forMission(const InitMissionGameNote& game) {
  layout_.footer->mission = game.mission;
  setUp(GameTypeEnum::MISSION, {}, game.player, nullptr, game.mission->amount_questions);
  // Only after setUp(), which clears the modes.
  course_.answerModes = game.mission->answer_modes;
  layout_.topBar->theme(game.mission->theme);
  // A mission timer above 0 means one countdown for all questions; with 0 the setting from setUp()
  // stays.
  layout_.topBar->isGlobalTimer(game.mission->timer > 0);
  Music::play(SoundEnum::MISSION_BACKGROUND);
}

}  // namespace quorbel
