/*
 * Works through its entries one at a time: a reply is counted, handed to its entry's callback, and
 * only then is the next entry sent. When none is left, `done` gets the totals.
 */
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

void RequestsQueue::sendNext() {
  current_ = std::move(entries_.back());
  entries_.pop_back();
  Services::getInstance().api(current_.api, current_.data, current_.method,
                              {this, &RequestsQueue::onComplete});
}

void RequestsQueue::onComplete(const Value& reply) {
  ++(reply.has("error") ? result_.errorCount : result_.successCount);
  current_.callback(reply, current_.extra);
  // Checked after the callback, so an entry pushed there is sent next.
  if (!entries_.empty()) return sendNext();
  inProgress_ = false;
  std::exchange(done_, nullptr)(result_);
}

}  // namespace quorbel
