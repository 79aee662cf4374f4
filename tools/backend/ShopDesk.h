#pragma once

#include "backend/Records.h"

namespace quorbel {

// The shop of the stand-in server: its goods, and what each player has bought and spent. A receipt (product
// and date) and a spend (its id) count once, however often they arrive; it remembers how often that was.
class ShopDesk {
 public:
  explicit ShopDesk(Records& records);

  Value goods() const { return goods_; }

  // These return the content of "data", or null when the request makes no sense.
  Value buy(int user, const Value& report);
  Value spend(int user, const Value& report);
  Value updatePurchases(int user, const Value& reports);
  // Gives what one user has paid for to another: the player had both progressions and has chosen the second.
  void join(int from, int to);
  // Returns {receipts: [], spends: []}: each report as it came, with `times`, how often it has come.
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
