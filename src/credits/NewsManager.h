#pragma once

#include "core/AbstractModel.h"
#include "core/SORepository.h"

namespace quorbel {

// The news feed: keeps what happened in the game, the newest first, until somebody shows it.
class NewsManager : public AbstractModel {
 public:
  static constexpr const char* CLEAR = "clear";
  static NewsManager& instance();
  NewsManager();

  const Value::List& news() const { return news_; }  // each {id, type, state, data}
  void reset() { dispatchEvent(CLEAR); }
  void resetRemoteNews() {}  // there are none

 protected:
  void build() override;

 private:
  void onLocalNews(const Notification& note);

  SORepository store_;
  Value::List news_;
};

}  // namespace quorbel
