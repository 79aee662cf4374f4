#pragma once

#include <deque>

#include "core/SOEnum.h"
#include "core/SORepository.h"
#include "news/NewsVO.h"

namespace quorbel {

// The news kept on this device, the newest first. It also remembers the range of ids that was loaded from the
// server: one for news to everybody (common), one for news to this player (personal).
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
  // Tells which account plays now. Its personal news replaces that of the last account; after an empty id the
  // next account takes over what is there.
  void player(const std::string& id);
  // Call this when the device gives up the account and asks for a new one. The new account takes over the
  // personal news; should the old one return, it finds its news again.
  void lose();

  bool has(const NewsVO& news) const;

  const NewsVO& addLocal(NewsVO news);  // adds news from this device and removes what it makes out of date
  // These add news from the server. What the game doesn't show isn't kept, but its id counts as loaded. The
  // same goes for a challenge that the player has answered, here or on another device.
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
  std::string player_;        // the account to which the personal news belongs
  Value others_;              // the personal news of accounts that have played before, by account
  std::int64_t localID_ = 0;  // the id of the next news from this device
};

}  // namespace quorbel
