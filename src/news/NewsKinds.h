#pragma once

#include "news/BaseNews.h"

namespace quorbel {

// Makes the object that shows a record in the list, or returns null for a type that is never shown.
struct NewsKinds {
  static NewsPtr getNews(const NewsVO& record);
};

}  // namespace quorbel
