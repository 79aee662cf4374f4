/*
 * Answers login, friend and dialog requests from fixed tables of people instead of a server. The
 * plan and the next account are kept at file level, so they outlive the network object that plan()
 * replaces, while the id of whoever is logged in lies in the device's store. Answers to init(),
 * login() and graph() are posted to the event loop, so callers must be ready to get them after the
 * call has returned.
 */
#include "social/network/DevelopmentNetwork.h"

#include <algorithm>
#include <span>

#include "core/Constants.h"
#include "core/Logger.h"
#include "device/EventLoop.h"
#include "device/Store.h"
#include "device/contains.h"
#include "social/network/NetworkDialog.h"
#include "social/network/NetworkPeople.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {

constexpr const char* WORDS[] = {"friends", "strange", "alone", "fails", "none"};
constexpr const char* STORE = "developmentNetwork";
// An empty `planned` means that plan() has accepted no word yet; requests are then answered as for
// "friends".
std::string planned, account = "alex";

// Each entry tries a different trouble: no name at all, markup, placeholders, emoji, one very long
// word, a line break, and text that runs from right to left.
constexpr NetworkPerson STRANGE[] = {
    {"s1", "", "", Constants::AVATARS[1]},
    {"s2", "<b>Gras</b> & Cie", "<i>", Constants::AVATARS[2]},
    {"s3", "$1 [NAME] %s", "$1", Constants::AVATARS[3]},
    {"s4", "😀🎉", "👍", Constants::AVATARS[4]},
    {"s5", "Wwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwww",
     "W", Constants::AVATARS[5]},
    {"s6", "Marie-Antoinette Josèphe Jeanne\nde la Tour du Pin", "Œ", Constants::AVATARS[6]},
    {"s7", "محمد علي", "(12) م", Constants::AVATARS[7]},
};

// The blank depends on the last name: "Alex" and "Martin" give "Alex Martin", while two empty
// names give an empty string and not a lone blank.
Value described(const NetworkPerson& person) {
  const std::string first = person.first, last = person.last;
  return Value::Map{{"id", person.id},
                    {"name", first + (last.empty() ? "" : " ") + last},
                    {"first_name", first},
                    {"last_name", last}};
}

// The result points into a constant table, so it stays valid for the whole run. It is null for an
// unknown id, and also for the empty one, since no entry has that.
const NetworkPerson* personOf(const std::string& id) {
  for (const auto& people :
       {std::span<const NetworkPerson>(NETWORK_PEOPLE), std::span<const NetworkPerson>(STRANGE)})
    for (const auto& person : people)
      if (person.id == id) return &person;
  return nullptr;
}

const Value FAILURE = Value::Map{{"message", "out of reach"}};

}  // namespace

bool DevelopmentNetwork::plan(const std::string& word) {
  if (!contains(WORDS, word)) return false;
  planned = word;
  // "none" installs the plain base class. It still counts as a plan, so a later unlessPlanned()
  // changes nothing.
  use(word == "none" ? std::make_unique<SocialNetwork>() : std::make_unique<DevelopmentNetwork>());
  return true;
}

// Only notes the account for the next login(); whoever is logged in now stays so.
bool DevelopmentNetwork::logInAs(const std::string& id) {
  if (!personOf(id)) return false;
  account = id;
  return true;
}

void DevelopmentNetwork::unlessPlanned(const std::string& word) {
  if (planned.empty()) plan(word);
}

void DevelopmentNetwork::init(const std::string&, OnAnswer done) {
  EventLoop::post([done, login = currentLogin()] { done({login, {}}); });
}

// The store may hold "" after logout(), or an id that is no longer in the tables. Both give an
// empty value, which means that nobody is logged in.
Value DevelopmentNetwork::currentLogin() const {
  const std::string id = Store::open(STORE)->get("account").text();
  const auto* person = personOf(id);
  if (!person) return {};
  return Value::Map{{"uid", id}, {"accessToken", "fb-" + id}, {"user", described(*person)}};
}

void DevelopmentNetwork::login(const std::vector<std::string>&, OnAnswer done) {
  const bool fails = planned == "fails";
  // Saving comes before currentLogin() is read for the answer, so the answer already describes the
  // new account. A failed login leaves the stored one as it was.
  if (!fails) Store::open(STORE)->save(Value::Map{{"account", account}});
  EventLoop::post([=, login = currentLogin()] { done(fails ? Answer{{}, FAILURE} : Answer{login, {}}); });
}

void DevelopmentNetwork::logout() { Store::open(STORE)->save(Value::Map{{"account", ""}}); }

void DevelopmentNetwork::dialog(const std::string& method, const Value& params, OnAnswer done) {
  if (planned == "fails") return EventLoop::post([done] { done({{}, FAILURE}); });
  Stage::current()->addChild(make<NetworkDialog>(method, params, std::move(done)));
}

// The path and the parameters are ignored: every request is taken as one for the friends.
void DevelopmentNetwork::graph(const std::string&, const Value&, OnReply done) {
  Value::List friends;
  const auto add = [&friends, self = currentLogin()["uid"].text()](const NetworkPerson& person) {
    if (person.id != self) friends.push_back(described(person));
  };
  // These two tests aren't alternatives. With "alex" logged in, "strange" yields the 7 odd people
  // and then 17 of the 18 ordinary ones, as add() leaves out the player himself.
  if (planned == "strange") std::ranges::for_each(STRANGE, add);
  if (planned != "alone") std::ranges::for_each(NETWORK_PEOPLE, add);
  Value answer = planned == "fails" ? Value::Map{{"error", FAILURE}} : Value::Map{{"data", friends}};
  EventLoop::post([done, answer] { done(answer); });
}

void DevelopmentNetwork::sendEvent(const std::string& name, const Value& params, double sum) {
  Logger::log("[DevelopmentNetwork]", name, params.json(), sum);
}

std::string DevelopmentNetwork::pictureOf(const std::string& userID, const std::string&) const {
  const auto* person = personOf(userID);
  return person ? person->avatar : "";
}

}  // namespace quorbel
