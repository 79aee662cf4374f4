#include "server/login/PersonalRecords.h"

#include "core/SOEnum.h"
#include "device/Store.h"

namespace quorbel {

namespace {

const std::string PHASE = std::string(SOEnum::TUTORIAL_SO_NAME) + SOEnum::PAHSE_SO_NAME;
const std::string RECORDS[] = {SOEnum::PROGRESS_SO_NAME,        SOEnum::MISSIONS_SO_NAME,
                               SOEnum::ACHIEVEMENT_SO_NAME,     SOEnum::USER_INFO_NAME_SO_NAME,
                               SOEnum::USER_INFO_SENT,          SOEnum::MULTIPLAYER_DD_CREATE,
                               SOEnum::MULTIPLAYER_DA_COMPLETE, SOEnum::MULTIPLAYER_REVENGE_REJECT,
                               SOEnum::MULTIPLAYER_RESULT,      PHASE};

// AWAY: the records of whoever doesn't play now, by user. COMING: those that take the place of what is here.
constexpr const char *AWAY = "away", *COMING = "coming", *USER = "user", *HIS = "records";

std::shared_ptr<Store> store() {
  const auto store = Store::open("persons");
  store->keepCopy();
  return store;
}

}  // namespace

bool PersonalRecords::hasKept(const std::string& user) { return store()->get(AWAY).has(user); }

void PersonalRecords::change(const std::string& from, const std::string& to) {
  const auto kept = store();
  Value away = kept->get(AWAY), left = Value::Map{};
  const Value his = away[to];
  for (const auto& name : RECORDS) left.set(name, Store::open(name)->load());
  if (!away.isMap()) away = Value::Map{};
  away.erase(to);
  away.set(from, left);
  kept->save(Value::Map{{AWAY, away}, {COMING, Value::Map{{USER, to}, {HIS, his}}}});
}

void PersonalRecords::finish(const std::string& user) {
  if (user.empty()) return;  // the key to his identity may come with the next start
  const auto kept = store();
  const Value coming = kept->get(COMING);
  if (!coming.isMap()) return;
  Value away = kept->get(AWAY);
  if (coming[USER].text() == user) {
    for (const auto& name : RECORDS) {
      Store::open(name)->clear();
      Store::open(name)->save(coming[HIS][name]);
    }
  } else {  // he never came
    away.erase(user);
    if (coming[HIS].isMap()) away.set(coming[USER].text(), coming[HIS]);
  }
  kept->save(Value::Map{{AWAY, away}, {COMING, nullptr}});
}

}  // namespace quorbel
