#pragma once

#include "core/Core.h"

namespace quorbel {

// Base of models, managers and services.
class AbstractModel : public Core {};

}  // namespace quorbel
