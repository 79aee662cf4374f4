#pragma once

#include "device/Value.h"

namespace quorbel {

// The two forms in which the server answers.
inline Value error(const char* message) { return Value::Map{{"error", Value::Map{{"message", message}}}}; }
inline Value data(Value content) { return Value::Map{{"data", std::move(content)}}; }

}  // namespace quorbel
