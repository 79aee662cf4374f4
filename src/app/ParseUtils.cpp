#include "app/ParseUtils.h"

#include <vector>

namespace quorbel {

namespace {

// The result has at least one piece, even for an empty text, so callers may read [0] unchecked.
// The separator must not be empty, or the loop would never move on.
std::vector<std::string> split(const std::string& text, const std::string& at) {
  std::vector<std::string> pieces;
  std::size_t from = 0;
  for (std::size_t found; (found = text.find(at, from)) != std::string::npos; from = found + at.size())
    pieces.push_back(text.substr(from, found - from));
  pieces.push_back(text.substr(from));
  return pieces;
}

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
