#include "profile/OpenPageCommand.h"

#include "core/NavigationNotes.h"
#include "device/OpenAddress.h"
#include "ui/popups/FastPurchaseFailPopup.h"

namespace quorbel {

void OpenPageCommand::execute(std::any address) {
  const auto page = std::any_cast<std::string>(address);
  if (!page.empty() && openAddress(page)) return;
  sendNotification(
      ShowPopupNote(FastPurchaseFailPopup::NAME,
                    {{"text", std::string("Cette page n’est pas\ndisponible pour le moment.")}}));
}

}  // namespace quorbel
