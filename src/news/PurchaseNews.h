#pragma once

#include "core/TextUtils.h"
#include "news/BaseNews.h"

namespace quorbel {

// News that a purchase has been added to the player's account.
class PurchaseNews : public BaseNews {
 public:
  const char* picture() const override { return "news_pack"; }

 protected:
  void parse(const Value& data) override {
    show(TextUtils::filled("Le pack [BONUS_NAME] a bien été ajouté à votre compte", "[BONUS_NAME]",
                           TextUtils::plain(data["vo"]["name"].text())),
         NewsActionStatus::NO_ACTION);
  }
};

}  // namespace quorbel
