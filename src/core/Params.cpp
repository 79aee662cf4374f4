#include "core/Params.h"

#include "device/Log.h"

namespace quorbel {

const std::map<std::string, std::any>& Params::all() const {
  static const std::map<std::string, std::any> none;
  return values_ ? *values_ : none;
}

void Params::reportType(const std::any& value, const std::type_info& wanted) {
  const bool isNothing =
      !value.has_value() || value.type() == typeid(nullptr) || value.type() == typeid(Value);
  if (!isNothing)
    logLine(std::string("no parameter of type ") + wanted.name() + ", but " + value.type().name());
}

Value Params::simple(const std::any& value) {
  if (auto v = std::any_cast<Value>(&value)) return *v;
  if (auto v = std::any_cast<bool>(&value)) return *v;
  if (auto v = std::any_cast<int>(&value)) return *v;
  if (auto v = std::any_cast<std::int64_t>(&value)) return Value(static_cast<long long>(*v));
  if (auto v = std::any_cast<double>(&value)) return *v;
  if (auto v = std::any_cast<std::string>(&value)) return *v;
  if (auto v = std::any_cast<const char*>(&value)) return *v;
  return {};
}

}  // namespace quorbel
