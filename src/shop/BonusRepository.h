#pragma once

#include <set>
#include <string>

#include "core/SORepository.h"

namespace quorbel {

// How much the player holds of each kind of bonus, and since when: one part of the inventory.
class BonusRepository {
 public:
  BonusRepository(SORepository& store, std::string key) : store_(store), key_(std::move(key)) {}

  void load();  // plain numbers, as older versions kept them, are taken over
  bool save();  // false: there is no room
  Value toValue() const;
  void reinit();

  int getValueFor(int type) const;
  const Value& getObjectFor(int type) const { return held_[std::to_string(type)]; }  // {value, date}
  void setValuetFor(int type, int value);
  void incValueFor(int type, int value) { set(type, getValueFor(type) + value); }
  int decValueFor(int type, int value);  // what was missing

  // The server counts nothing and knows of no purchase, though something was bought.
  bool isForgottenIn(const Value& purchases) const;
  // Takes over the server's counts, but for these types.
  void sync(const Value& purchases, const std::set<int>& kept);

  // Remembers that the last spend that was reported, {type, quantity, id}, is taken off here. False: it was
  // already.
  bool countSpend(const Value& spend);

  // Purchases that have taken effect, kept in one record with what they gave: each counts once.
  bool knows(const std::string& purchase) const;
  void remember(const std::string& purchase);

 private:
  void set(int type, int value);

  SORepository& store_;
  std::string key_;
  Value held_;           // by type; and the last spend
  Value::List granted_;  // the oldest first
  bool isKept_ = true;   // what was last saved
};

}  // namespace quorbel
