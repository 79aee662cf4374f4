#include "server/registerViews.h"

#include "core/ViewRegistry.h"
#include "server/NewVersionPopup.h"
#include "server/Services.h"
#include "server/login/InformationPopup.h"
#include "server/login/ProgressLossPopup.h"

namespace quorbel {

namespace {

Params twoAccounts() {
  const auto account = [](const std::string& user, int credits) {
    return Value::parse(
        R"({"progress":{"l":{"1":[[5,5,5,5,5,5,1],[5,5,5,5,5,5,1],1,1,1,1,1]}},"purchases":{"credits":)" +
        std::to_string(credits) + R"(},"user_id":")" + user + "\"}");
  };
  return {InformationPopup::USER_INFO1(account(Services::getInstance().userID(), 48)),
          InformationPopup::USER_INFO2(account("another", 1250))};
}

Params lostProgress() { return {ProgressLossPopup::LOST(twoAccounts().get(InformationPopup::USER_INFO1))}; }

Params news() {
  return {NewVersionPopup::CHANGELOG(
      "• Deux nouveaux mondes\n• 300 questions sur l’espace\n• Vos défis démarrent plus vite")};
}

}  // namespace

void registerServerViews() {
  ViewRegistry::popup({.name = InformationPopup::NAME,
                       .make = view<InformationPopup>,
                       .pictures = {InformationPopup::TEXTURES},
                       .sample = twoAccounts});
  ViewRegistry::popup({.name = ProgressLossPopup::NAME,
                       .make = view<ProgressLossPopup>,
                       .pictures = {InformationPopup::TEXTURES},
                       .sample = lostProgress});
  ViewRegistry::popup({.name = NewVersionPopup::NAME,
                       .make = view<NewVersionPopup>,
                       .pictures = {NewVersionPopup::TEXTURES},
                       .sample = news});
}

}  // namespace quorbel
