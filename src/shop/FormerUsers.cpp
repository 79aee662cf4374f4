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

struct FormerUsers::Handover {
  const Takes takes;
  const Value back;   // what the next user once left here
  Value taken, kept;  // by the next one, and for the former one
  Value::List receipts = back[BonusReportQueue::RECEIPTS].list(),
              spends = back[BonusReportQueue::SPENDS].list();  // for the next one to report
};

void FormerUsers::change(const std::string& to, Takes takes) {
  takeEffect();
  Value record = store_.load(KEY), former = record[FORMER], left = reports_.toValue();
  const bool isNew = record[STATE].integer() == REPLACED;  // whatever his number, he has never been here
  Handover things{takes, isNew ? Value() : former[to]};
  for (const int type : BonusEnum::SYNC) handOver(type, things);
  handOverTokens(things);
  if (takes != Takes::NOTHING) {
    for (const auto& receipt : left[BonusReportQueue::RECEIPTS].list())
      if (!contains(things.receipts, BonusReport{true, receipt}.transaction()))
        things.receipts.push_back(receipt);
  }
  reports_.fromValue(
      Value::Map{{BonusReportQueue::RECEIPTS, things.receipts}, {BonusReportQueue::SPENDS, things.spends}});

  left.set(TAKEN, things.taken);
  left.set(KEPT, things.kept);
  former.set(record[USER].text(), left);
  former.erase(to);
  hasLost_ |= takes == Takes::ALL;
  // One write decides; the others can be made up for.
  Value records = Value::Map{{SOEnum::BONUS_REP_LOCAL_SO_NAME, bonuses_.local().toValue()},
                             {SOEnum::BONUS_REP_REMOTE_SO_NAME, bonuses_.remote().toValue()},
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

void FormerUsers::handOver(int type, Handover& things) {
  auto &gifts = bonuses_.local(), &bought = bonuses_.remote();
  int unacknowledged = 0, reportedAgain = 0;
  for (const auto& report : reports_.reports()) {
    if (report->bonusType() != type) continue;
    unacknowledged += report->isPurchase ? report->count() : -report->count();
    if (report->isPurchase && things.takes != Takes::NOTHING &&
        !contains(things.receipts, report->transaction()))
      reportedAgain += report->count();
  }
  const std::string name = std::to_string(type);
  const int held = bought.getValueFor(type), own = std::clamp(unacknowledged, 0, held);
  const int moved = things.takes == Takes::ALL ? held : things.takes == Takes::NOTHING ? 0 : own;
  gifts.incValueFor(type, moved);
  things.taken.set(name, moved);
  if (things.takes == Takes::NOTHING) things.kept.set(name, own);

  const int owed = int(things.back[TAKEN][name].integer());
  const int returned = std::min(owed, gifts.getValueFor(type));
  gifts.decValueFor(type, returned);
  bought.setValuetFor(type, returned + int(things.back[KEPT][name].integer()));
  const int spent = reportedAgain + owed - returned;
  if (spent > 0) things.spends.push_back(BonusReportQueue::newSpend(type, spent));
}

// Which only the device counts.
void FormerUsers::handOverTokens(Handover& things) {
  constexpr int TYPE = BonusEnum::BTsosJeton;
  auto& bought = bonuses_.remote();
  const std::string name = std::to_string(TYPE);
  const int held = bought.getValueFor(TYPE), stay = things.takes == Takes::NOTHING ? held : 0;
  things.kept.set(name, stay);
  bought.setValuetFor(TYPE, held - stay + int(things.back[KEPT][name].integer()));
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
