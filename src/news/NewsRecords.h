#pragma once

#include <deque>

#include "core/SOEnum.h"
#include "core/SORepository.h"
#include "news/NewsVO.h"

namespace quorbel {

// The news kept on this device, the newest first, and how far the server's are known: the newest and oldest
// of those for everybody, and of those for this player.
class NewsRecords {
 public:
  static constexpr std::int64_t NONE = -1;
  struct Known {
    std::int64_t after = NONE, before = NONE;  // the largest and the smallest id
    void add(std::int64_t id);
  };

  void load();
  void save();
  const std::deque<NewsVO>& all() const { return news_; }
  const Known& common() const { return common_; }
  const Known& personal() const { return personal_; }
  void player(const std::string& id);  // who asks now: each account has its own; none: whoever comes next
  void lose();  // his account is gone: a new one goes on with his news, and he finds them should he return

  bool has(const NewsVO& news) const;

  const NewsVO& addLocal(NewsVO news);  // in place of those that it makes out of date
  // What the game doesn't show isn't kept, but known from now on: the next pages lie beyond it. Nor is a
  // challenge that the player has answered, here or on another device.
  void addNewer(const NewsVO& news);
  void addOlder(const NewsVO& news);
  void remove(const NewsVO& news);  // by id and type
  void removeType(int type);

 private:
  void setAside();
  void replace(const NewsVO& news);
  void know(const NewsVO& news);

  SORepository store_{SOEnum::NEWS_SO_NAME};
  std::deque<NewsVO> news_;
  Known common_, personal_;
  std::string player_;        // whose the personal ones are
  Value others_;              // of the accounts that were in use before, by id
  std::int64_t localID_ = 0;  // of the next piece that this device posts
};

}  // namespace quorbel
