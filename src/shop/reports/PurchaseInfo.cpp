#include "shop/reports/PurchaseInfo.h"

#include "core/Config.h"
#include "core/Platform.h"

namespace quorbel {

Value PurchaseInfo::convertToBE(const Value& record) {
  const std::int64_t date = record["purchaseInfo"]["original-purchase-date-ms"].integer();
  return Value::Map{{Config::IAPSyncField(), record["receipt"]},
                    {"os", Platform::isWin() ? Platform::OS_ANDROID : Platform::os()},
                    {"transactionDate", std::to_string((date + 500) / 1000)}};
}

}  // namespace quorbel
