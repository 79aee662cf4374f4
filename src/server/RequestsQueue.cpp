#include "server/RequestsQueue.h"

#include "server/Services.h"

namespace quorbel {

void RequestsQueue::start(OnDone done) {
  if (inProgress_) return;
  result_ = {};
  if (entries_.empty()) return done(result_);
  done_ = std::move(done);
  inProgress_ = true;
  sendNext();
}

void RequestsQueue::clear() {
  entries_.clear();
  extras_.clear();
}

void RequestsQueue::sendNext() {
  const Entry entry = std::move(entries_.back());
  entries_.pop_back();
  extra_.reset();
  if (!extras_.empty()) {
    extra_ = std::move(extras_.back());
    extras_.pop_back();
  }
  callback_ = entry.callback;
  Services::getInstance().api(entry.api, entry.data, entry.method, {this, &RequestsQueue::onComplete});
}

void RequestsQueue::onComplete(const Value& reply) {
  ++(reply.has("error") ? result_.errorCount : result_.successCount);
  callback_(reply, extra_);
  if (!entries_.empty()) return sendNext();
  inProgress_ = false;
  std::exchange(done_, nullptr)(result_);
}

}  // namespace quorbel
