#pragma once

#include "core/TextUtils.h"
#include "news/BaseNews.h"

namespace quorbel {

// Something was bought, and is there.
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
