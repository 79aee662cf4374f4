#include "social/dialogs/ShowNativeFBDialogCommand.h"

#include "server/ErrorMessagesEnum.h"
#include "server/Services.h"

namespace quorbel {

void ShowNativeFBDialogCommand::execute(std::any data) {
  const auto bag = std::any_cast<Bag>(std::move(data));
  auto& services = Services::getInstance();
  if (!services.isFBInit()) return bag.callback(ErrorMessagesEnum::WRONG_FB);
  const SocialNetwork::OnAnswer answered{
      this, [self = sharedOf(this), bag](const SocialNetwork::Answer& answer) { finish(bag, answer); }};
  auto& network = SocialNetwork::inst();
  if (network.isNative())
    network.dialog(bag.method, bag.parameters, answered);
  else
    services.fbDialog(bag.method, bag.parameters, answered);
}

// A web page that was closed without a word counts as one that asked for a login.
void ShowNativeFBDialogCommand::finish(const Bag& bag, const SocialNetwork::Answer& answer) {
  if (!answer.login.isNull()) return bag.callback(answer.login);
  if (!answer.failure.isNull()) return bag.callback(answer.failure);
  bag.callback(SocialNetwork::inst().isNative() ? Value() : Value(ErrorMessagesEnum::WRONG_FB));
}

bool ShowNativeFBDialogCommand::needsLogin(const Value& result) {
  return result.json().find(ErrorMessagesEnum::WRONG_FB) != std::string::npos;
}

}  // namespace quorbel
