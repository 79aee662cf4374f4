#include "input/TextEngineFabric.h"

#include "core/Config.h"
#include "input/FlowText.h"
#include "input/NativeText.h"

namespace quorbel {

EngineTextFieldPtr TextEngineFabric::create() {
  if (Config::textEngine() == Config::E_FLOWTEXT) return make<FlowText>();
  return make<NativeText>();
}

}  // namespace quorbel
