#include "app/links/LaunchLinks.h"

#include "app/links/OpenScreenCommand.h"
#include "app/links/ParseUtils.h"

namespace quorbel {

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
  if (arguments[0] == last_) return;
  last_ = arguments[0];
  if (const Value request = requestOf(last_); !request.isNull()) OpenScreenCommand::inst().execute(request);
}

}  // namespace quorbel
