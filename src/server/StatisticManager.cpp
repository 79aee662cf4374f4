/*
 * Reports pages and clicks as GET requests whose replies are ignored. sendTag(), called directly
 * or through a PageTagNote, and sendClick() collect their own fields; send() adds those for site,
 * device and user. It drops everything in debug mode, without a configured domain, or until init()
 * has given a subdomain.
 */
#include "server/StatisticManager.h"

#include <regex>

#include "core/Config.h"
#include "core/NavigationNotes.h"
#include "core/Platform.h"
#include "device/Http.h"
#include "device/Random.h"
#include "server/ApiEnum.h"
#include "server/Services.h"

namespace quorbel {

namespace {

// Takes the number out of a price text: "4.99 €" gives "4.99", and a text without digits gives
// "0".
std::string firstNumber(const std::string& text) {
  static const std::regex number("[0-9]+(\\.[0-9]+)?");
  std::smatch found;
  return std::regex_search(text, found, number) ? found.str() : "0";
}

bool isGamePage(const std::string& page) {
  // The whole name has to match, in either case: "jeu" and "Jeu::duel" do, "jeux" doesn't.
  static const std::regex chapter("jeu(::.*)?", std::regex::icase);
  return std::regex_match(page, chapter);
}

}  // namespace

StatisticManager& StatisticManager::instance() {
  static const auto manager = make<StatisticManager>();
  return *manager;
}

void StatisticManager::build() {
  listen([this](const PageTagNote& note) { sendTag(note.tag); });
  const std::string site = Config::setting("audience.pixel");
  // The request below doesn't pass through send(), so it needs only this setting and not init().
  if (site.empty()) return;
  HttpRequest request;
  request.address = site + "/" + ApiEnum::with(ApiEnum::MEDIAMETRIE, Platform::os());
  request.contentType = "text/xml";
  Http::send(request, nullptr);
}

void StatisticManager::init(std::string subdomain, std::string siteId, std::string deviceId, bool isDebug) {
  subdomain_ = std::move(subdomain);
  siteId_ = std::move(siteId);
  deviceId_ = std::move(deviceId);
  isDebug_ = isDebug;
}

void StatisticManager::sendTag(const std::string& page, const std::string& totalPrice,
                               const std::string& orderNumber) {
  // Status 0 sends x1=2 and no x2; status 2 sends x1=1 and x2=2.
  Value::Map fields{{"x1", profileStatus == 0 ? "2" : "1"}};
  if (profileStatus != 0) fields["x2"] = profileStatus;
  if (!totalPrice.empty()) fields["roimt"] = firstNumber(totalPrice);
  if (!orderNumber.empty()) fields["cmd"] = orderNumber;
  // A count of -1 leaves the field out, while 0 is sent.
  if (challengedChampionsCount != -1 && isGamePage(page)) fields["x3"] = challengedChampionsCount;
  send(page, std::move(fields));
}

void StatisticManager::sendClick(const std::string& click, const std::string& type) {
  send(click, {{"clic", type}});
}

void StatisticManager::send(const std::string& name, Value::Map fields) const {
  const std::string domain = Config::setting("audience.domain");
  if (isDebug_ || subdomain_.empty() || domain.empty()) return;
  fields["s"] = siteId_;
  fields["s2"] = deviceId_;
  fields["p"] = name;
  fields["na"] = Random::below(100000);
  // Asks exists() first, since getInstance() would create the Services merely to report a user.
  fields["idclient"] = Services::exists() ? Services::getInstance().userIntID() : 0;
  Http::send({"GET", "http://" + subdomain_ + "." + domain + "/hit.xiti" + Http::query(fields)}, nullptr);
}

}  // namespace quorbel
