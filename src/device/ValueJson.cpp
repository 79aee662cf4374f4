// The JSON library is slow to compile, so it is included here only.
#include <nlohmann/json.hpp>

#include <cmath>

#include "device/Value.h"

namespace quorbel {

namespace {

using Json = nlohmann::json;

Value fromJson(const Json& json) {
  switch (json.type()) {
    case Json::value_t::boolean:
      return json.get<bool>();
    case Json::value_t::number_integer:
      return static_cast<long long>(json.get<std::int64_t>());
    case Json::value_t::number_unsigned: {
      const auto number = json.get<std::uint64_t>();
      if (number > std::uint64_t(INT64_MAX)) return double(number);
      return static_cast<long long>(number);
    }
    case Json::value_t::number_float:
      return json.get<double>();
    case Json::value_t::string:
      return json.get<std::string>();
    case Json::value_t::array: {
      Value::List list;
      for (const auto& item : json) list.push_back(fromJson(item));
      return list;
    }
    case Json::value_t::object: {
      Value::Map map;
      for (const auto& [key, item] : json.items()) map.emplace(key, fromJson(item));
      return map;
    }
    default:
      return {};
  }
}

Json toJson(const Value& value) {
  if (value.isNull()) return nullptr;
  if (value.isBool()) return value.boolean();
  if (value.isReal()) {
    const double number = value.number();
    const auto whole = static_cast<std::int64_t>(std::abs(number) < 9e15 ? number : 0);
    if (double(whole) == number) return whole;
    return number;
  }
  if (value.isNumber()) return value.integer();
  if (value.isText()) return value.text();
  if (value.isList()) {
    Json list = Json::array();
    for (const auto& item : value.list()) list.push_back(toJson(item));
    return list;
  }
  Json map = Json::object();
  for (const auto& [key, item] : value.map()) map[key] = toJson(item);
  return map;
}

// Deeply nested text would exhaust the stack.
bool tooDeep(std::string_view json) {
  int depth = 0;
  bool inText = false;
  for (std::size_t i = 0; i < json.size(); ++i) {
    const char c = json[i];
    if (inText) {
      if (c == '\\') ++i;
      if (c == '"') inText = false;
    } else if (c == '"') {
      inText = true;
    } else if (c == '[' || c == '{') {
      if (++depth > 200) return true;
    } else if (c == ']' || c == '}') {
      --depth;
    }
  }
  return false;
}

}  // namespace

Value Value::parse(std::string_view json, std::string* error) {
  if (error) error->clear();
  if (!tooDeep(json)) {
    Json parsed = Json::parse(json, nullptr, false);
    if (!parsed.is_discarded()) return fromJson(parsed);
  }
  if (error) *error = "not JSON";
  return {};
}

std::string Value::json() const { return toJson(*this).dump(-1, ' ', false, Json::error_handler_t::replace); }

}  // namespace quorbel
