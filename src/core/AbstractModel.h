#pragma once

#include "core/Core.h"

namespace quorbel {

// Base class of models, managers and services.
class AbstractModel : public Core {};

}  // namespace quorbel
