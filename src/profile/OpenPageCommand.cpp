#include "profile/OpenPageCommand.h"

#include "core/NavigationNotes.h"
#include "device/OpenAddress.h"
#include "ui/popups/FastPurchaseFailPopup.h"

namespace quorbel {

void OpenPageCommand::execute(const std::string& address) {
  if (!address.empty() && openAddress(address)) return;
  sendNotification(ShowPopupNote(FastPurchaseFailPopup::NAME,
                                 {FastPopup::TEXT("Cette page n’est pas\ndisponible pour le moment.")}));
}

}  // namespace quorbel
