#include "shop/CatalogueUpdate.h"

#include "server/ApiEnum.h"
#include "server/Services.h"

namespace quorbel {

void CatalogueUpdate::start(OnDone done) {
  if (!done) done = std::move(done_);  // who only wants it fresh sends nobody away
  cancel();
  done_ = std::move(done);
  request_ = Services::getInstance().apiWithoutToken(ApiEnum::SHOP_GOODS, {}, "GET",
                                                     {this, &CatalogueUpdate::onReply});
}

void CatalogueUpdate::onReply(const Value& reply) {
  request_ = -1;
  isFresh_ = !reply.has("error");
  answered_(reply);
  if (!isFresh_) end(false);
}

void CatalogueUpdate::cancel() {
  if (request_ >= 0) Services::getInstance().removeRequest(std::exchange(request_, -1));
  done_ = nullptr;
}

void CatalogueUpdate::end(bool succeeded) { std::exchange(done_, nullptr)(succeeded && isFresh_); }

}  // namespace quorbel
