#pragma once

#include <any>
#include <initializer_list>
#include <map>
#include <memory>
#include <string>
#include <type_traits>

#include "device/Value.h"

namespace quorbel {

// A parameter with its value. Only a Param can make it, as a name that is typed anew each time may be
// misspelt.
struct NamedValue {
  explicit NamedValue(const char* name, std::any value) : name(name), value(std::move(value)) {}
  std::string name;
  std::any value;
};

// The name and type of a parameter, declared once for those who give it and those who read it:
// {MapParams::LEVEL(3)} gives the value 3, and params.get(MapParams::LEVEL) reads it.
template <class T>
struct Param {
  const char* name;
  NamedValue operator()(T value) const { return NamedValue(name, std::move(value)); }
};

// Values of any type, each with a name, that are handed to a screen, a popup or a command. All copies share
// the same values: what the receiver removes is gone for the sender, too. Numbers and texts are converted;
// any other wrong type is logged and gives the fallback.
class Params {
 public:
  Params() = default;
  Params(std::nullptr_t) {}
  Params(std::initializer_list<NamedValue> values) {
    for (const auto& value : values) set(value);
  }

  explicit operator bool() const { return values_ != nullptr; }
  bool has(const std::string& key) const { return values_ && values_->count(key); }
  void set(NamedValue given) {
    if (!values_) values_ = std::make_shared<std::map<std::string, std::any>>();
    (*values_)[given.name] = std::move(given.value);
  }
  void erase(const std::string& key) {
    if (values_) values_->erase(key);
  }
  const std::map<std::string, std::any>& all() const;

  template <class T>
  T get(const Param<T>& key, std::type_identity_t<T> fallback = {}) const {
    return has(key.name) ? read<T>(values_->at(key.name), std::move(fallback)) : fallback;
  }

  template <class T>
  static T read(const std::any& value, T fallback = {}) {
    if (auto exact = std::any_cast<T>(&value)) return *exact;
    const Value plain = simple(value);
    const bool converts = std::is_arithmetic_v<T> || std::is_same_v<T, std::string>;
    if (!converts || plain.isNull()) reportType(value, typeid(T));
    if constexpr (std::is_same_v<T, bool>) return plain.truthy();
    if constexpr (std::is_integral_v<T>) return T(plain.integer(fallback));
    if constexpr (std::is_floating_point_v<T>) return T(plain.number(fallback));
    if constexpr (std::is_same_v<T, std::string>) return plain.text(fallback);
    return fallback;
  }

 private:
  static void reportType(const std::any& value, const std::type_info& wanted);
  static Value simple(const std::any& value);  // null unless it is a bool, a number, a text or a Value
  std::shared_ptr<std::map<std::string, std::any>> values_;
};

}  // namespace quorbel
