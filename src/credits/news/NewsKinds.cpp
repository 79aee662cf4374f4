#include "credits/news/NewsKinds.h"

#include "credits/news/AskCreditsNews.h"
#include "credits/news/BadgeNews.h"
#include "credits/news/ChallengeNews.h"
#include "credits/news/NewLevelNews.h"
#include "credits/news/NoticeNews.h"
#include "credits/news/NoveltyNews.h"
#include "credits/news/PurchaseNews.h"
#include "credits/news/ReceiveCreditsNews.h"
#include "credits/news/ServerNews.h"
#include "credits/news/SuperChampionNews.h"

namespace quorbel {

namespace {

template <class Kind>
NewsPtr made() {
  return make<Kind>();
}

constexpr NewsPtr (*KINDS[])() = {made<ChallengeNews>,  made<BadgeNews>,   made<SuperChampionNews>,
                                  made<NewLevelNews>,   made<NoveltyNews>, made<ReceiveCreditsNews>,
                                  made<AskCreditsNews>, made<NoticeNews>,  made<NoticeNews>,
                                  made<ServerNews>,     made<PurchaseNews>};  // by type

}  // namespace

NewsPtr NewsKinds::getNews(const NewsVO& record) {
  if (record.type < 0 || record.type >= int(std::size(KINDS))) return nullptr;
  auto news = KINDS[record.type]();
  news->setInfo(record);
  return news;
}

}  // namespace quorbel
