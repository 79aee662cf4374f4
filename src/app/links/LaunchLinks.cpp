#include "app/links/LaunchLinks.h"

#include "app/links/OpenScreenCommand.h"
#include "app/links/ParseUtils.h"
#include "core/Logger.h"
#include "device/Clock.h"
#include "social/MultiplayerManager.h"

namespace quorbel {

namespace {
constexpr const char* DUEL = "multiplayer";
constexpr int TOLD_TWICE = 3000;  // ms: later, somebody follows the same link again
}  // namespace

Value LaunchLinks::requestOf(const std::string& address) {
  const Value parts = ParseUtils::urlToObject(address);
  const std::string path = parts["path"].text();
  if (path.empty()) return {};
  const Value& data = parts["data"];
  Value request;
  request.set(path, data.isNull() ? Value() : Value(Value::Map{{"name", data["name"]}, {"data", data}}));
  return request;
}

void LaunchLinks::onLaunch(const InvokeHandler::Arguments& arguments) {
  const auto now = Clock::uptime();
  const bool isRepeated = arguments[0] == last_ && now < told_ + TOLD_TWICE;
  last_ = arguments[0];
  told_ = now;
  const Value request = requestOf(last_);
  // Links of other purposes may hold secrets, and what these hold is nobody's business either.
  const bool opens = request.has("openscreen") || request.has("command"), isDuel = request.has(DUEL);
  Logger::logToFile("[PN]", opens || isDuel ? request.map().begin()->first : "other link",
                    isRepeated ? "again" : "");
  if (isRepeated) return;
  if (opens) OpenScreenCommand::inst().execute(request);
  if (isDuel && request[DUEL]["data"].isMap())
    MultiplayerManager::getInstance().notificationHandler(request[DUEL]["data"]);
}

}  // namespace quorbel
