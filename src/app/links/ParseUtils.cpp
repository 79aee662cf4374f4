#include "app/links/ParseUtils.h"

#include "device/Split.h"

namespace quorbel {

namespace {

// The second piece, or nothing.
std::string second(const std::vector<std::string>& pieces) { return pieces.size() > 1 ? pieces[1] : ""; }

}  // namespace

Value ParseUtils::urlToObject(const std::string& url) {
  Value result = Value::Map{{"url", url}, {"scheme", nullptr}, {"path", nullptr}, {"data", nullptr}};
  const auto address = split(url, "://");
  result.set("scheme", address[0]);
  if (second(address).empty()) return result;
  const auto target = split(address[1], "?");
  result.set("path", target[0]);
  if (second(target).empty()) return result;
  Value data = Value::Map{};
  for (const auto& pair : split(target[1], "&")) {
    const auto parts = split(pair, "=");
    data.set(parts[0], second(parts));
  }
  result.set("data", data);
  return result;
}

}  // namespace quorbel
