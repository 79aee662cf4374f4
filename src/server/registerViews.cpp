#include "server/registerViews.h"

#include "core/ViewRegistry.h"
#include "server/NewVersionPopup.h"
#include "server/login/InformationPopup.h"

namespace quorbel {

void registerServerViews() {
  ViewRegistry::popup(InformationPopup::NAME, [] { return make<InformationPopup>(); });
  ViewRegistry::popup(NewVersionPopup::NAME, [] { return make<NewVersionPopup>(); });
}

}  // namespace quorbel
