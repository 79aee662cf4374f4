#pragma once

#include "news/BaseNews.h"

namespace quorbel {

// What a record looks like in the list; none for a type that is never shown.
struct NewsKinds {
  static NewsPtr getNews(const NewsVO& record);
};

}  // namespace quorbel
