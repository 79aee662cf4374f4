#include "credits/NewsManager.h"

#include "core/SOEnum.h"
#include "notes/NewsNotes.h"

namespace quorbel {

namespace {
constexpr std::size_t MOST = 100;
}

NewsManager& NewsManager::instance() {
  static const auto manager = make<NewsManager>();
  return *manager;
}

NewsManager::NewsManager() : store_(SOEnum::NEWS_SO_NAME), news_(store_.load()["news"].list()) {}

void NewsManager::build() { addListener(AddLocalNewsNote::NAME, {this, &NewsManager::onLocalNews}); }

void NewsManager::onLocalNews(const Notification& note) {
  const auto& added = note.as<AddLocalNewsNote>();
  const int next = news_.empty() ? 0 : int(news_.front()["id"].integer()) + 1;
  news_.insert(news_.begin(), Value::Map{{"id", added.newsID < 0 ? next : added.newsID},
                                         {"type", added.newsType},
                                         {"state", added.newsState},
                                         {"data", added.newsData}});
  if (news_.size() > MOST) news_.resize(MOST);
  store_.save(Value::Map{{"news", news_}});
}

}  // namespace quorbel
