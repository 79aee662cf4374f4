#include "news/ServerNews.h"

#include "device/OpenAddress.h"
#include "news/NewsLinks.h"
#include "news/NewsText.h"

namespace quorbel {

void ServerNews::parse(const Value& data) {
  const std::string text = data["text"].text();
  link_ = linkIn(text);
  const bool leads = leadsIntoGame(data) || !link_.empty();
  show(text, leads ? NewsActionStatus::HAS_ACTION : NewsActionStatus::NO_ACTION);
}

void ServerNews::doAction() {
  const std::string link = link_;  // the list may be closed by what opens first
  if (leadsIntoGame(record().data)) NewsLinks::inst().openScreen(record().data);
  if (!link.empty()) openAddress(link);
}

}  // namespace quorbel
