#include "play/question/ModeTokens.h"

#include "core/AnswerTypeEnum.h"
#include "core/GameTypeEnum.h"
#include "shop/PurchaseManager.h"

namespace quorbel {

bool ModeTokens::isChampionGame() const { return course_.gameType() == GameTypeEnum::CHAMPION; }

bool ModeTokens::limitModes() const { return isChampionGame() && course_.usingTokensTypeForChooseAnswer(); }

void ModeTokens::showLocks() {
  for (int type = AnswerTypeEnum::DUO; type <= AnswerTypeEnum::CASH; ++type)
    layout_.answerTypes[std::size_t(type - 1)]->locked(!allows(type));
}

void ModeTokens::pay(int answerType) {
  if (limitModes()) use(answerType);
}

void ModeTokens::forfeit() {
  if (isChampionGame()) use(AnswerTypeEnum::NONE);
}

void ModeTokens::use(int answerType) {
  if (const auto group = tokens_.use(answerType)) layout_.topBar->useToken(*group, answerType);
}

void ModeTokens::improve(int bought) {
  if (!isChampionGame() || bought <= 0 || !tokens_.canImprove()) return;
  PurchaseManager::instance().spendSosJetons();
  tokens_.improve(bought);
  layout_.topBar->updateTokens(tokens_.counts());
  showLocks();
}

}  // namespace quorbel
