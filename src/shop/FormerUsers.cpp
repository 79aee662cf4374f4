#include "shop/FormerUsers.h"

#include <algorithm>
#include <map>
#include <utility>

#include "server/BonusEnum.h"

namespace quorbel {

namespace {

constexpr const char *KEY = "users", *USER = "user", *STATE = "state", *IS_SUBSTITUTE = "isSubstitute",
                     *SUBSTITUTED = "substituted", *PAID_GIFTS = "paidGifts", *HAS_LOST = "hasLost",
                     *FORMER = "former", *TAKEN = "taken", *KEPT = "kept", *CHANGE = "change",
                     *RECORDS = "records";

bool contains(const Value::List& receipts, const std::string& transaction) {
  return std::ranges::any_of(receipts, [&](const Value& receipt) {
    return BonusReport{true, receipt}.transaction() == transaction;
  });
}

// Of one kind: what was bought, without what was spent of it.
int sum(const BonusReports& reports, int type) {
  int count = 0;
  for (const auto& report : reports)
    if (report->bonusType() == type) count += report->isPurchase ? report->count() : -report->count();
  return count;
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
  if (store.load(KEY)[STATE].integer() != REPLACED) store.save(Value::Map{{STATE, GIVES_WAY}}, KEY);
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
  const std::string substituted = record[SUBSTITUTED].text();
  if (state == GIVES_WAY && !substituted.empty() && substituted != user)
    change(substituted, Takes::ALL, GIVES_WAY);  // there he finds it when he is back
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

// What changes hands while one user takes the place of another. Counts are by the bonus's type.
struct FormerUsers::Handover {
  const Takes takes;
  const Value back;       // what the next user left here when he was replaced himself
  const Value paidGifts;  // what counts as gifts until now, though the former one has paid for it
  Value taken;            // from him, by the next one
  Value kept;             // for him, until he is back
  Value paidGiftsLeft;    // the same, of his paid gifts
  Value paidGiftsNow;     // and those that the next one has
  // For the next one to report; also what the former one bought, who may have reported it.
  Value::List receipts = back[BonusReportQueue::RECEIPTS].list(),
              spends = back[BonusReportQueue::SPENDS].list();
  std::map<int, int> reportedAgain = {};

  bool isAnotherPerson() const { return takes == Takes::NOTHING; }

  void reportAgain(const BonusReports& reports) {
    for (const auto& report : reports) {
      if (!report->isPurchase || contains(receipts, report->transaction())) continue;
      receipts.push_back(report->data);
      reportedAgain[report->bonusType()] += report->count();
    }
  }
};

void FormerUsers::change(const std::string& to, Takes takes, State next) {
  takeEffect();
  Value record = store_.load(KEY), former = record[FORMER], left = reports_.toValue();
  const bool isNew = record[STATE].integer() == REPLACED;  // whatever his number, he has never been here
  const std::string from = record[USER].text(), substituted = record[SUBSTITUTED].text(from);
  Handover things{takes, isNew ? Value() : former[to], record[PAID_GIFTS]};
  if (!things.isAnotherPerson()) things.reportAgain(reports_.reports());
  for (const int type : BonusEnum::SYNC) handOver(type, things);
  if (things.isAnotherPerson()) left.set(HAS_LOST, std::exchange(hasLost_, false));
  hasLost_ |= takes == Takes::ALL || things.back[HAS_LOST].boolean();
  handOverOthers(things);
  reports_.fromValue(
      Value::Map{{BonusReportQueue::RECEIPTS, things.receipts}, {BonusReportQueue::SPENDS, things.spends}});
  left.set(TAKEN, things.taken);
  left.set(KEPT, things.kept);
  left.set(PAID_GIFTS, things.paidGiftsLeft);
  former.set(from, left);
  former.erase(to);
  // One write decides; the others can be made up for.
  Value records = Value::Map{{SOEnum::BONUS_REP_LOCAL_SO_NAME, bonuses_.local().toValue()},
                             {SOEnum::BONUS_REP_REMOTE_SO_NAME, bonuses_.remote().toValue()},
                             {SOEnum::BONUS_SYNC_OPERATION_SO_NAME, reports_.toValue()}};
  store_.save(Value::Map{{USER, to},
                         {STATE, next},
                         {IS_SUBSTITUTE, isNew},
                         {SUBSTITUTED, isNew ? Value(substituted) : Value()},
                         {PAID_GIFTS, things.paidGiftsNow},
                         {HAS_LOST, hasLost_},
                         {FORMER, former},
                         {CHANGE, BonusReportQueue::newId()},
                         {RECORDS, records}},
              KEY);
  finish();
}

void FormerUsers::handOver(int type, Handover& things) {
  auto &gifts = bonuses_.local(), &bought = bonuses_.remote();
  const std::string name = std::to_string(type);
  const auto countIn = [&name](const Value& counts) { return int(counts[name].integer()); };

  // What the former user has paid for comes along, as a gift, or it stays for him.
  const int held = bought.getValueFor(type);
  const int paidGifts = std::min(countIn(things.paidGifts), gifts.getValueFor(type));
  int along = 0;
  if (things.takes == Takes::ALL) along = held;
  if (things.takes == Takes::UNACKNOWLEDGED) along = std::clamp(sum(reports_.reports(), type), 0, held);
  const int paidGiftsStay = things.isAnotherPerson() ? paidGifts : 0;
  things.taken.set(name, along);
  things.paidGiftsLeft.set(name, paidGiftsStay);
  if (things.isAnotherPerson()) things.kept.set(name, held);  // the server may take a while to tell

  // What the next one has left here is his again: as bought, if nobody has used it up as a gift since.
  const int paidGiftsBack = countIn(things.back[PAID_GIFTS]), lent = countIn(things.back[TAKEN]);
  const int joined = along - paidGiftsStay + paidGiftsBack;
  gifts.setValuetFor(type, gifts.getValueFor(type) + joined);
  const int returned = std::min(lent, gifts.getValueFor(type));
  gifts.decValueFor(type, returned);
  bought.setValuetFor(type, returned + countIn(things.back[KEPT]));
  things.paidGiftsNow.set(name, std::max(paidGifts + joined - returned, 0));

  const int spent = lent - returned + things.reportedAgain[type];
  if (spent > 0) things.spends.push_back(BonusReportQueue::newSpend(type, spent));
}

// The tokens only the device counts. The server tells of the larger gauge, unless it has lost a user.
void FormerUsers::handOverOthers(Handover& things) {
  auto& bought = bonuses_.remote();
  for (const int type : {BonusEnum::BTsosJeton, BonusEnum::BTpermExtension}) {
    const std::string name = std::to_string(type);
    const int held = bought.getValueFor(type), found = int(things.back[KEPT][name].integer());
    const bool isToken = type == BonusEnum::BTsosJeton;
    const int along = things.isAnotherPerson() || !(isToken || hasLost_) ? 0 : held;
    if (things.isAnotherPerson()) things.kept.set(name, held);
    bought.setValuetFor(type, isToken ? along + found : std::max(along, found));
  }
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
