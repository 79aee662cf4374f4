#include "news/Messages.h"

#include "core/Logger.h"
#include "server/ApiEnum.h"

namespace quorbel {

Messages& Messages::instance() {
  static const auto messages = make<Messages>();
  return *messages;
}

void Messages::confirmMessages(const Value::List& ids, Services::Reply callback) {
  if (std::exchange(isPending_, true)) return;
  callback_ = std::move(callback);
  Services::getInstance().api(ApiEnum::CREDITS_CONFIRM_MULTIPLE, Value::Map{{"ids", ids}}, "PUT",
                              {this, &Messages::onReply}, TIMEOUT);
}

void Messages::onReply(const Value& reply) {
  isPending_ = false;
  if (reply.has("error")) Logger::logToFile("[Messages]", reply["error"].json());
  std::exchange(callback_, nullptr)(reply);
}

}  // namespace quorbel
