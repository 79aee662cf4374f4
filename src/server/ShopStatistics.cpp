/*
 * Turns a step of the shop and a group of products into a page tag, which sendFor() hands to
 * StatisticManager. An empty tag means that the step or group has no page; it is logged and
 * nothing is sent.
 */
#include "server/ShopStatistics.h"

#include <cctype>

#include "core/Logger.h"
#include "server/BonusEnum.h"
#include "server/StatisticManager.h"

namespace quorbel {

namespace {

std::string kindOf(int group, int bonusType) {
  // Tested before the group, so such an item counts as "jetons" even among the promotions.
  if (bonusType == BonusEnum::BTsosJeton) return "jetons";
  switch (group) {
    case BonusEnum::BGpromo:
      return "bons_plans";
    case BonusEnum::BGcredits:
      return "questions";
    case BonusEnum::BGbonus:
      return "bonus";
    default:
      return "";
  }
}

}  // namespace

std::string ShopStatistics::tag(const std::string& method, int bonusGroup, const PurchasePtr& item) {
  for (const std::string step : {"Accueil", "Selection", "Paiement", "Validation", "Echec"}) {
    // Only the lower-case first letter differs from the step: "selection" with BGcredits gives
    // "Boutique::Achat_questions::Selection_achat_questions". The empty check comes first because
    // substr(1) throws on an empty string.
    if (method.empty() || method.substr(1) != step.substr(1) || method[0] != std::tolower(step[0])) continue;
    const std::string kind = kindOf(item ? item->group : bonusGroup, item ? item->bonusType : -1);
    return kind.empty() ? "" : "Boutique::Achat_" + kind + "::" + step + "_achat_" + kind;
  }
  return "";
}

void ShopStatistics::sendFor(const std::string& method, int bonusGroup, const PurchasePtr& item,
                             const std::string& orderNumber) {
  const std::string page = tag(method, bonusGroup, item);
  if (page.empty()) {
    return Logger::log("[ShopStatistics]", "Error, has not tag to send", method, bonusGroup,
                       item ? item->bonusType : -1);
  }
  const bool isOrder = item && !orderNumber.empty();
  StatisticManager::instance().sendTag(page, isOrder ? item->price : "", isOrder ? orderNumber : "");
}

}  // namespace quorbel
