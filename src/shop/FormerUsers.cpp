#include "shop/FormerUsers.h"

#include <algorithm>

#include "server/BonusEnum.h"

namespace quorbel {

namespace {

constexpr const char *KEY = "users", *USER = "user", *STATE = "state", *IS_SUBSTITUTE = "isSubstitute",
                     *HAS_LOST = "hasLost", *FORMER = "former", *TAKEN = "taken", *KEPT = "kept",
                     *CHANGE = "change", *RECORDS = "records";
enum State { KNOWN, LOST, REPLACED, GIVES_WAY };  // the user whose things are counted

bool contains(const Value::List& receipts, const std::string& transaction) {
  return std::ranges::any_of(receipts, [&](const Value& receipt) {
    return BonusReport{true, receipt}.transaction() == transaction;
  });
}

}  // namespace

FormerUsers::FormerUsers(AppBonuses& bonuses, BonusReportQueue& reports)
    : bonuses_(bonuses), reports_(reports) {
  store_.keepCopy(KEY);
}

void FormerUsers::replace() {
  SORepository(SOEnum::PURCHASES_SO_NAME).save(Value::Map{{STATE, REPLACED}}, KEY);
}

void FormerUsers::giveWay() {
  SORepository store(SOEnum::PURCHASES_SO_NAME);
  if (store.load(KEY)[STATE].integer() == KNOWN) store.save(Value::Map{{STATE, GIVES_WAY}}, KEY);
}

void FormerUsers::lose() {
  if (!store_.load(KEY)[USER].text().empty()) store_.save(Value::Map{{STATE, LOST}}, KEY);
}

void FormerUsers::leave() {
  if (!store_.load(KEY)[USER].text().empty()) change("", Takes::UNACKNOWLEDGED);
}

bool FormerUsers::become(const std::string& id) {
  const Value record = store_.load(KEY);
  const std::string user = record[USER].text();
  const auto state = record[STATE].integer();
  if (id.empty() || (id == user && state == KNOWN)) return false;
  if (user.empty() || (id == user && state != REPLACED)) {
    store_.save(Value::Map{{USER, id}, {STATE, KNOWN}}, KEY);
    return false;
  }
  const bool isLost = state == LOST || state == REPLACED || record[IS_SUBSTITUTE].boolean();
  change(id, state == GIVES_WAY ? Takes::NOTHING : isLost ? Takes::ALL : Takes::UNACKNOWLEDGED);
  return true;
}

// A purchase that is on record, but no more than that.
void FormerUsers::takeEffect() {
  auto& bought = bonuses_.remote();
  for (const auto& report : reports_.reports()) {
    const int type = report->bonusType();
    if (!report->isPurchase || !BonusEnum::isCounted(type) || bought.knows(report->transaction())) continue;
    bought.incValueFor(type, report->count());
    bought.remember(report->transaction());
  }
}

void FormerUsers::change(const std::string& to, Takes takes) {
  takeEffect();
  Value record = store_.load(KEY), former = record[FORMER];
  const bool isNew = record[STATE].integer() == REPLACED;  // whatever his number, he has never been here
  const std::string from = record[USER].text();
  const Value back = isNew ? Value() : former[to];
  Value left = reports_.toValue(), taken, kept;
  Value::List receipts = back[BonusReportQueue::RECEIPTS].list(),
              spends = back[BonusReportQueue::SPENDS].list();

  auto &gifts = bonuses_.local(), &bought = bonuses_.remote();
  for (const int type : BonusEnum::SYNC) {
    int unacknowledged = 0, reportedAgain = 0;
    for (const auto& report : reports_.reports()) {
      if (report->bonusType() != type) continue;
      unacknowledged += report->isPurchase ? report->count() : -report->count();
      if (report->isPurchase && takes != Takes::NOTHING && !contains(receipts, report->transaction()))
        reportedAgain += report->count();
    }
    const std::string name = std::to_string(type);
    const int held = bought.getValueFor(type), own = std::clamp(unacknowledged, 0, held);
    const int moved = takes == Takes::ALL ? held : takes == Takes::NOTHING ? 0 : own;
    gifts.incValueFor(type, moved);
    taken.set(name, moved);
    if (takes == Takes::NOTHING) kept.set(name, own);

    const int owed = int(back[TAKEN][name].integer());
    const int returned = std::min(owed, gifts.getValueFor(type));
    gifts.decValueFor(type, returned);
    bought.setValuetFor(type, returned + int(back[KEPT][name].integer()));
    const int spent = reportedAgain + owed - returned;
    if (spent > 0) spends.push_back(BonusReportQueue::newSpend(type, spent));
  }
  // These only the device counts.
  const std::string token = std::to_string(BonusEnum::BTsosJeton);
  const int tokens = bought.getValueFor(BonusEnum::BTsosJeton), stay = takes == Takes::NOTHING ? tokens : 0;
  kept.set(token, stay);
  bought.setValuetFor(BonusEnum::BTsosJeton, tokens - stay + int(back[KEPT][token].integer()));
  if (takes != Takes::NOTHING) {
    for (const auto& receipt : left[BonusReportQueue::RECEIPTS].list())
      if (!contains(receipts, BonusReport{true, receipt}.transaction())) receipts.push_back(receipt);
  }
  reports_.fromValue(Value::Map{{BonusReportQueue::RECEIPTS, receipts}, {BonusReportQueue::SPENDS, spends}});

  left.set(TAKEN, taken);
  left.set(KEPT, kept);
  former.set(from, left);
  former.erase(to);
  hasLost_ |= takes == Takes::ALL;
  // One write decides; the others can be made up for.
  Value records = Value::Map{{SOEnum::BONUS_REP_LOCAL_SO_NAME, gifts.toValue()},
                             {SOEnum::BONUS_REP_REMOTE_SO_NAME, bought.toValue()},
                             {SOEnum::BONUS_SYNC_OPERATION_SO_NAME, reports_.toValue()}};
  store_.save(Value::Map{{USER, to},
                         {STATE, KNOWN},
                         {IS_SUBSTITUTE, isNew},
                         {HAS_LOST, hasLost_},
                         {FORMER, former},
                         {CHANGE, BonusReportQueue::newId()},
                         {RECORDS, records}},
              KEY);
  finish();
}

void FormerUsers::finish() {
  const Value record = store_.load(KEY);
  hasLost_ = record[HAS_LOST].boolean();
  for (auto [key, part] : record[RECORDS].map()) {
    if (store_.load(key)[CHANGE] == record[CHANGE]) continue;
    part.set(CHANGE, record[CHANGE]);
    store_.save(part, key);
  }
}

}  // namespace quorbel
