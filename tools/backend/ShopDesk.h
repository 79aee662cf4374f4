#pragma once

#include "backend/Records.h"

namespace quorbel {

// The shop of the stand-in server: its goods, and what each player has bought and spent. A receipt (product
// and date) and a spend (its id) count once, however often they arrive; it remembers how often that was.
class ShopDesk {
 public:
  explicit ShopDesk(Records& records);

  Value goods() const { return goods_; }

  // Each answers the content of "data", or null when the request makes no sense.
  Value buy(int user, const Value& report);
  Value spend(int user, const Value& report);
  Value updatePurchases(int user, const Value& reports);
  // A player who was both has chosen to be the second, and keeps what he has paid for.
  void join(int from, int to);
  // {receipts: [], spends: []}: each report as it came, and `times`: how often
  Value seen(int user);

 private:
  bool isFirst(const std::string& table, int user, const std::string& id, const Value& details);
  Value purchases(int user);
  void add(int user, int type, int count);

  Records& records_;
  Value goods_;
  Value::Map products_;  // by id
};

}  // namespace quorbel
