#include "social/DuelResultScreens.h"

#include "notes/GameTypeEnum.h"

namespace quorbel {

void DefiDefenseResultScreen::build() {
  OutcomeScreen::build();
  param<PlayerPtr>("player", [this](PlayerPtr player) {
    if (player)
      text("Votre défense : " + std::to_string(player->score()) + " points.\n\nC’est le score à battre !");
  });
  param("opponent", opponent_);
  param("playerThemeID", playerThemeID_);
  param("opponentThemeID", opponentThemeID_);
  param("themeIDS", themeIDS_);
  param("defiType", defiType_);
}

void DefiAttackResultScreen::build() {
  CompareScoresScreen::build();
  param<Params>("data", [this](Params duel) {
    const auto player = duel.get<PlayerPtr>("player"), opponent = duel.get<PlayerPtr>("opponent");
    gameType(GameTypeEnum::DEFI_ATTACK);
    player1(player);
    player2(opponent);
    const bool won = player && opponent && player->score() > opponent->score();
    nextScreenName_ = won ? "defiAttackWinScreen" : "defiAttackLoseScreen";
  });
}

}  // namespace quorbel
