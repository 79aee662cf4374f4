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
  // Which news are shown: 0 all, 1 challenges, 2 the game's own, 3 credits, 4 the system's.
  int filterType() const { return filterType_; }
  void filterType(int type) {
    filterType_ = type;
    dispatchEvent(CLEAR);
  }
  void reset() { filterType(0); }
  void resetRemoteNews() {}  // there are none

 protected:
  void build() override;

 private:
  void onLocalNews(const Notification& note);

  int filterType_ = 0;
  SORepository store_;
  Value::List news_;
};

}  // namespace quorbel
