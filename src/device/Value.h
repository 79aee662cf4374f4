#pragma once

#include <cstdint>
#include <map>
#include <string>
#include <string_view>
#include <variant>
#include <vector>

namespace quorbel {

// A value of any JSON type. Data from outside comes in it: from stores, the server, the content and links.
// Reading never throws: a missing key reads as null, the text "12" also as a number, and anything that
// doesn't fit as the fallback.
class Value {
 public:
  using List = std::vector<Value>;
  using Map = std::map<std::string, Value, std::less<>>;

  Value() = default;
  Value(std::nullptr_t) {}
  Value(bool value) : data_(value) {}
  Value(int value) : data_(std::int64_t(value)) {}
  Value(long value) : data_(std::int64_t(value)) {}
  Value(long long value) : data_(std::int64_t(value)) {}
  Value(double value) : data_(value) {}
  Value(const char* value) : data_(std::string(value)) {}
  Value(std::string value) : data_(std::move(value)) {}
  Value(std::string_view value) : data_(std::string(value)) {}
  Value(List value) : data_(std::move(value)) {}
  Value(Map value) : data_(std::move(value)) {}

  // Returns null and sets `error` if the text is not JSON.
  static Value parse(std::string_view json, std::string* error = nullptr);
  std::string json() const;  // integers without decimals

  bool isNull() const { return std::holds_alternative<std::monostate>(data_); }
  bool isBool() const { return std::holds_alternative<bool>(data_); }
  bool isNumber() const {
    return std::holds_alternative<std::int64_t>(data_) || std::holds_alternative<double>(data_);
  }
  bool isReal() const { return std::holds_alternative<double>(data_); }
  bool isText() const { return std::holds_alternative<std::string>(data_); }
  bool isList() const { return std::holds_alternative<List>(data_); }
  bool isMap() const { return std::holds_alternative<Map>(data_); }

  bool truthy() const;  // not null, false, 0 or ""
  bool boolean(bool fallback = false) const;
  std::int64_t integer(std::int64_t fallback = 0) const;
  double number(double fallback = 0) const;
  // Numbers are written out; lists and maps give the fallback.
  std::string text(std::string_view fallback = "") const;
  const List& list() const;  // empty if this is not a list
  const Map& map() const;

  bool has(std::string_view key) const;
  const Value& operator[](std::string_view key) const;  // null when missing
  const Value& at(std::size_t index) const;             // null when missing
  std::size_t size() const;
  Value& set(std::string_view key, Value value);  // turns anything but a map into a map
  void erase(std::string_view key);
  void push(Value value);  // turns anything but a list into a list

  friend bool operator==(const Value& a, const Value& b) { return a.data_ == b.data_; }

 private:
  std::variant<std::monostate, bool, std::int64_t, double, std::string, List, Map> data_;
};

}  // namespace quorbel
