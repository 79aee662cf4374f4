#include "shop/FormerUsers.h"

#include <algorithm>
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

struct FormerUsers::Handover {
  const Takes takes;
  const Value back;       // what the next user once left here
  const Value paidGifts;  // what counts as gifts, though the former one has paid for it
  Value taken, kept;      // by the next one, and for the former one
  Value paidGiftsLeft, paidGiftsNow;
  Value::List receipts = back[BonusReportQueue::RECEIPTS].list(),
              spends = back[BonusReportQueue::SPENDS].list();  // for the next one to report
};

void FormerUsers::change(const std::string& to, Takes takes, State next) {
  takeEffect();
  Value record = store_.load(KEY), former = record[FORMER], left = reports_.toValue();
  const bool isNew = record[STATE].integer() == REPLACED;  // whatever his number, he has never been here
  const std::string from = record[USER].text(), substituted = record[SUBSTITUTED].text(from);
  Handover things{takes, isNew ? Value() : former[to], record[PAID_GIFTS]};
  for (const int type : BonusEnum::SYNC) handOver(type, things);
  if (takes == Takes::NOTHING) left.set(HAS_LOST, std::exchange(hasLost_, false));
  hasLost_ |= takes == Takes::ALL || things.back[HAS_LOST].boolean();
  handOverOthers(things);
  if (takes != Takes::NOTHING) {
    for (const auto& receipt : left[BonusReportQueue::RECEIPTS].list())
      if (!contains(things.receipts, BonusReport{true, receipt}.transaction()))
        things.receipts.push_back(receipt);
  }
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
  const int paid = std::min(int(things.paidGifts[name].integer()), gifts.getValueFor(type));
  const int stay = things.takes == Takes::NOTHING ? paid : 0;
  const int found = int(things.back[PAID_GIFTS][name].integer());
  gifts.setValuetFor(type, gifts.getValueFor(type) + moved - stay + found);
  things.taken.set(name, moved);
  things.paidGiftsLeft.set(name, stay);
  if (things.takes == Takes::NOTHING) things.kept.set(name, held);  // the server may take a while to tell

  const int owed = int(things.back[TAKEN][name].integer());
  const int returned = std::min(owed, gifts.getValueFor(type));
  gifts.decValueFor(type, returned);
  things.paidGiftsNow.set(name, std::max(paid + moved - stay + found - returned, 0));
  bought.setValuetFor(type, returned + int(things.back[KEPT][name].integer()));
  const int spent = reportedAgain + owed - returned;
  if (spent > 0) things.spends.push_back(BonusReportQueue::newSpend(type, spent));
}

// The tokens only the device counts. The server tells of the larger gauge, unless it has lost a user.
void FormerUsers::handOverOthers(Handover& things) {
  auto& bought = bonuses_.remote();
  for (const int type : {BonusEnum::BTsosJeton, BonusEnum::BTpermExtension}) {
    const std::string name = std::to_string(type);
    const int held = bought.getValueFor(type), found = int(things.back[KEPT][name].integer());
    const bool isToken = type == BonusEnum::BTsosJeton;
    const int along = things.takes == Takes::NOTHING || !(isToken || hasLost_) ? 0 : held;
    if (things.takes == Takes::NOTHING) things.kept.set(name, held);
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
