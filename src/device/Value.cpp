#include "device/Value.h"

#include <charconv>
#include <cmath>
#include <cstdlib>

namespace quorbel {

namespace {

// Blanks may stand around it. The libraries of phones can't read it with from_chars yet.
bool toNumber(const std::string& text, double& number) {
  if (text.find_first_not_of("+-.0123456789eE ") != std::string::npos) return false;  // hexadecimal, infinite
  char* stop = nullptr;
  number = std::strtod(text.c_str(), &stop);
  const auto read = std::size_t(stop - text.c_str());
  return read > 0 && text.find_first_not_of(' ', read) == std::string::npos && std::isfinite(number);
}

std::int64_t toInteger(double number, std::int64_t fallback) {
  return std::isfinite(number) && std::fabs(number) < 9e18 ? std::int64_t(number) : fallback;
}

}  // namespace

bool Value::truthy() const {
  if (isNull()) return false;
  if (auto v = std::get_if<bool>(&data_)) return *v;
  if (auto v = std::get_if<std::int64_t>(&data_)) return *v != 0;
  if (auto v = std::get_if<double>(&data_)) return *v != 0 && !std::isnan(*v);
  if (auto v = std::get_if<std::string>(&data_)) return !v->empty();
  return true;
}

bool Value::boolean(bool fallback) const {
  if (isNull() || isList() || isMap()) return fallback;
  if (auto v = std::get_if<std::string>(&data_)) return *v != "" && *v != "0" && *v != "false";
  return truthy();
}

std::int64_t Value::integer(std::int64_t fallback) const {
  if (auto v = std::get_if<std::int64_t>(&data_)) return *v;
  if (auto v = std::get_if<bool>(&data_)) return *v;
  if (auto v = std::get_if<double>(&data_)) return toInteger(*v, fallback);
  if (auto v = std::get_if<std::string>(&data_)) {
    std::int64_t whole = 0;
    auto [stop, error] = std::from_chars(v->data(), v->data() + v->size(), whole);
    if (error == std::errc() && stop == v->data() + v->size() && !v->empty()) return whole;
    double number = 0;
    if (toNumber(*v, number)) return toInteger(number, fallback);
  }
  return fallback;
}

double Value::number(double fallback) const {
  if (auto v = std::get_if<double>(&data_)) return *v;
  if (auto v = std::get_if<std::int64_t>(&data_)) return double(*v);
  if (auto v = std::get_if<bool>(&data_)) return *v;
  double number = 0;
  if (auto v = std::get_if<std::string>(&data_); v && toNumber(*v, number)) return number;
  return fallback;
}

std::string Value::text(std::string_view fallback) const {
  if (auto v = std::get_if<std::string>(&data_)) return *v;
  if (auto v = std::get_if<bool>(&data_)) return *v ? "true" : "false";
  if (auto v = std::get_if<std::int64_t>(&data_)) return std::to_string(*v);
  if (auto v = std::get_if<double>(&data_)) {
    char buffer[32];
    auto [end, error] = std::to_chars(buffer, buffer + sizeof buffer, *v);
    return error == std::errc() ? std::string(buffer, end) : std::string(fallback);
  }
  return std::string(fallback);
}

const Value::List& Value::list() const {
  static const List none;
  auto v = std::get_if<List>(&data_);
  return v ? *v : none;
}

const Value::Map& Value::map() const {
  static const Map none;
  auto v = std::get_if<Map>(&data_);
  return v ? *v : none;
}

bool Value::has(std::string_view key) const { return map().find(key) != map().end(); }

const Value& Value::operator[](std::string_view key) const {
  static const Value none;
  auto found = map().find(key);
  return found == map().end() ? none : found->second;
}

const Value& Value::at(std::size_t index) const {
  static const Value none;
  return index < list().size() ? list()[index] : none;
}

std::size_t Value::size() const { return isMap() ? map().size() : list().size(); }

Value& Value::set(std::string_view key, Value value) {
  if (!isMap()) data_ = Map{};
  return std::get<Map>(data_).insert_or_assign(std::string(key), std::move(value)).first->second;
}

void Value::erase(std::string_view key) {
  if (auto v = std::get_if<Map>(&data_)) {
    if (auto found = v->find(key); found != v->end()) v->erase(found);
  }
}

void Value::push(Value value) {
  if (!isList()) data_ = List{};
  std::get<List>(data_).push_back(std::move(value));
}

}  // namespace quorbel
