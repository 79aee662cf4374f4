#include "profile/SendMailToCommand.h"

#include "core/Config.h"
#include "device/Http.h"
#include "device/OpenAddress.h"

namespace quorbel {

void SendMailToCommand::execute(std::any /*data*/) {
  const std::string address = Config::setting("support.mail");
  if (address.empty()) return;
  openAddress("mailto:" + address +
              "?subject=QUORBEL&body=" + Http::encode("\n\n" + Config::getInfoAsString()));
}

}  // namespace quorbel
