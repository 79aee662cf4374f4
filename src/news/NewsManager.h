#pragma once

#include <vector>

#include "core/AbstractModel.h"
#include "news/BaseNews.h"
#include "news/NewsRecords.h"

namespace quorbel {

struct AddLocalNewsNote;
struct RemoveMultiplayerNewsNote;

// The news feed: what the server tells, page by page, together with what happened on this device. It keeps
// all of it. While the player looks at the list it also tells the list which rows come and go.
class NewsManager : public AbstractModel {
 public:
  struct Added {
    NewsPtr news;
    int index;  // in the list
  };
  static constexpr const char* ADD_NEWS = "addNews";             // its data: what was Added
  static constexpr const char* CLEAR = "clear";                  // the list begins anew
  static constexpr const char* REMOVE_NEWS = "RemoveNewsEvent";  // a NewsPtr
  static NewsManager& instance();

  int filterType() const { return filterType_; }  // NewsCategoriesEnum
  void filterType(int type) { reset(type); }
  void reset(int filterType = NewsCategoriesEnum::ALL);  // shows what is kept, and asks for what is new
  void getAfter();                                       // asks for newer ones; not while there is a filter
  void getBefore();                                      // ... older ones
  void removeItem(const NewsPtr& item, bool dispatchToView = true, bool removedByUser = false);
  void resetRemoteNews();  // the player begins anew: nobody asks him for credits any more

 protected:
  void build() override;

 private:
  void onLocalNews(const AddLocalNewsNote& note);
  void onDuelsGone(const RemoveMultiplayerNewsNote& note);
  void onNewer(const Value& reply);
  void onOlder(const Value& reply);
  void nameThePlayer();  // whose news are asked for
  void ask(const Value& known, void (NewsManager::*reply)(const Value&));
  void show(const NewsVO& record, bool first);
  NewsRecords& records();

  int filterType_ = NewsCategoriesEnum::ALL;
  int request_ = -1;  // for a page
  bool isLoaded_ = false;
  NewsRecords records_;
  std::vector<NewsPtr> shown_;
};

}  // namespace quorbel
