#include "input/TextEngineFabric.h"

#include "input/NativeText.h"

namespace quorbel {

EngineTextFieldPtr TextEngineFabric::create() { return make<NativeText>(); }

}  // namespace quorbel
