#include "shop/reports/BonusReportQueue.h"

#include <algorithm>
#include <random>

#include "device/contains.h"

namespace quorbel {

namespace {

constexpr const char *KEY = SOEnum::BONUS_SYNC_OPERATION_SO_NAME, *WAS_SENT = "wasSent", *LAST = "last";

}  // namespace

// The server tells spends apart by it, over all devices and restarts: chance that no script repeats.
std::string BonusReportQueue::newId() {
  std::random_device chance;
  return std::to_string(chance()) + "-" + std::to_string(chance());
}

Value BonusReportQueue::newSpend(int type, int quantity) {
  return Value::Map{{"type", type}, {"quantity", quantity}, {"id", newId()}};
}

void BonusReportQueue::load() {
  store_.keepCopy(KEY);
  fromValue(store_.load(KEY));
}

bool BonusReportQueue::save() { return store_.save(toValue(), KEY); }

void BonusReportQueue::fromValue(const Value& stored) {
  lastSpend_ = stored[LAST];
  reports_.clear();
  for (const auto& record : stored[RECEIPTS].list())
    reports_.push_back(std::make_shared<BonusReport>(BonusReport{true, record, true}));
  for (Value spend : stored[SPENDS].list()) {
    const bool wasSent = spend[WAS_SENT].boolean();
    spend.erase(WAS_SENT);
    if (!spend.has("id")) spend.set("id", newId());
    reports_.push_back(std::make_shared<BonusReport>(BonusReport{false, spend, wasSent}));
  }
}

Value BonusReportQueue::toValue() const {
  Value::List receipts, spends;
  for (const auto& report : reports_) {
    Value entry = report->data;
    if (!report->isPurchase && report->wasSent) entry.set(WAS_SENT, true);
    (report->isPurchase ? receipts : spends).push_back(std::move(entry));
  }
  return Value::Map{{RECEIPTS, receipts}, {SPENDS, spends}, {LAST, lastSpend_}};
}

BonusReportPtr BonusReportQueue::addPurchase(const Value& record) {
  const auto added = std::make_shared<BonusReport>(BonusReport{true, record});
  reports_.push_back(added);
  if (save()) return added;
  reports_.pop_back();
  return nullptr;
}

BonusReportPtr BonusReportQueue::addSpend(int type, int quantity) {
  lastSpend_ = newSpend(type, quantity);
  reports_.push_back(std::make_shared<BonusReport>(BonusReport{false, lastSpend_, true}));
  save();
  return reports_.back();
}

void BonusReportQueue::keepSpend(int type, int quantity) {
  const auto waiting = std::ranges::find_if(reports_, [type](const BonusReportPtr& report) {
    return !report->isPurchase && !report->wasSent && report->bonusType() == type;
  });
  lastSpend_ = newSpend(type, quantity);
  if (waiting == reports_.end()) {
    reports_.push_back(std::make_shared<BonusReport>(BonusReport{false, lastSpend_}));
  } else {
    Value& spend = (*waiting)->data;
    spend.set("quantity", spend["quantity"].integer() + quantity);
  }
  save();
}

void BonusReportQueue::remove(const BonusReports& reports) {
  std::erase_if(reports_, [&](const BonusReportPtr& report) { return contains(reports, report); });
  save();
}

bool BonusReportQueue::hasPurchase(const std::string& transaction) const {
  return std::ranges::any_of(reports_, [&](const BonusReportPtr& report) {
    return report->isPurchase && report->transaction() == transaction;
  });
}

bool BonusReportQueue::hasPurchaseOf(int type) const {
  return std::ranges::any_of(reports_, [type](const BonusReportPtr& report) {
    return report->isPurchase && report->bonusType() == type;
  });
}

}  // namespace quorbel
