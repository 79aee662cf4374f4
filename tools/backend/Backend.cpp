/*
 * Answers the game's HTTP requests with desks that share one set of records. answer() sorts a
 * request by its prefix: pages, banner pictures and /tell/ commands are served directly, and the
 * rest passes the planned moods on its way to handle(), which finds the user by token and gives
 * the work to a desk. The owner of the object can change the same state from another thread, so
 * guard_ covers the desks, the moods and the list of requests. It isn't recursive: handle(),
 * challenge() and moodFor() expect it to be held already and must not lock it.
 */
#include "backend/Backend.h"

#include <chrono>

#include "backend/Banner.h"
#include "backend/reply.h"
#include "device/Files.h"

namespace quorbel {

namespace {

const std::string BASE = "/api/v1.3/", TELL = "/tell/";

// The pages that the game opens in a browser.
HttpServer::Response page(const std::string& path) {
  // The request only chooses among three fixed names and never becomes part of a file path. The
  // style sheet is tested first, so /faq/credits.css still gives style.css; whatever fits neither
  // case gets the faq.
  const bool style = path.ends_with(".css");
  const char* file = style                                       ? "style.css"
                     : path.find("credits") != std::string::npos ? "credits.html"
                                                                 : "faq.html";
  // A file that can't be read gives an empty body, still with status 200.
  HttpServer::Response response{200, Files::read(std::string(WEB_PAGES) + "/" + file).value_or("")};
  response.type = style ? "text/css" : "text/html; charset=utf-8";
  return response;
}

}  // namespace

Backend::Backend(const std::string& file, int port, const std::string& content)
    : records_(file),
      players_(records_),
      content_(records_),
      shop_(records_),
      news_(records_),
      ranking_(records_),
      challenges_(records_, news_, ranking_),
      friends_(records_, news_, challenges_),
      crowd_(records_, news_, challenges_, content) {
  // The server is made after all the desks, since a request may arrive as soon as it exists and
  // answer() needs them.
  server_ = std::make_unique<HttpServer>(port, [this](const Request& request) { return answer(request); });
}

void Backend::mood(const std::string& path, Mood mood, int times, int milliseconds) {
  std::lock_guard lock(guard_);
  moods_.push_back({path, mood, times, milliseconds, std::nullopt});
}

void Backend::say(const std::string& path, const std::string& text, int times) {
  std::lock_guard lock(guard_);
  // Slow without a delay is the neutral mood: it adds no time and leads to no error, so only the
  // text counts.
  moods_.push_back({path, Mood::Slow, times, 0, text});
}

const std::map<std::string, Backend::Mood>& Backend::moods() {
  static const std::map<std::string, Mood> names{
      {"slow", Mood::Slow}, {"lost", Mood::Lost}, {"error", Mood::Error}, {"expired", Mood::Expired}};
  return names;
}

Value Backend::tell(const std::string& what, const Value& how) {
  if (what == "mood") {
    // Checked first because at() throws for a name that isn't in the map.
    if (!moods().count(how["mood"].text())) return error("Unknown mood");
    // This command stands before the lock because mood() takes guard_ itself, and one thread must
    // not lock it twice.
    mood(how["path"].text(), moods().at(how["mood"].text()), int(how["times"].integer(1)),
         int(how["milliseconds"].integer()));
    return data(true);
  }
  std::lock_guard lock(guard_);
  if (what == "publish")
    return data(news_.publish(int(how["type"].integer()), how["data"], int(how["user"].integer())));
  if (what == "ask")
    return data(news_.askForCredit(int(how["user"].integer()), int(how["friend"].integer())));
  if (what == "befriend")
    return data(friends_.add(int(how["user"].integer()), Value::Map{{"friend_id", how["friend"]}}));
  if (what == "days") {
    // The desks have to move on together, or a duel and the ranking would disagree about the day.
    // The duels count in seconds, so a pass of 2 becomes 172800.
    news_.daysPass(int(how["pass"].integer()));
    ranking_.daysPass(int(how["pass"].integer()));
    challenges_.secondsPass(int(how["pass"].integer()) * 24 * 3600);
    return data(true);
  }
  if (what == "crowd") {
    crowd_.settle();
    crowd_.patience(int(how["patience"].integer()));
    return data(true);
  }
  return error("Nobody understands this");
}

// Whoever writes by hand is told what he has got wrong.
Value Backend::hear(const std::string& what, const std::string& how) {
  std::string mistake;
  // An empty body counts as a null value and not as broken JSON, so a command may come without
  // one.
  const Value told = how.empty() ? Value() : Value::parse(how, &mistake);
  if (mistake.empty() && what == "publish") {
    // This lock ends with the block, before tell() takes the same mutex.
    std::lock_guard lock(guard_);
    mistake = news_.mistakeIn(told);
  }
  return mistake.empty() ? tell(what, told) : error(mistake.c_str());
}

void Backend::behave() {
  std::lock_guard lock(guard_);
  moods_.clear();
}

std::list<Backend::Planned> Backend::moodFor(const std::string& path) {
  std::list<Planned> now;
  for (auto& planned : moods_) {
    // An empty planned path fits each request. All plans that fit are used up together: two plans
    // for one path, each with times 1, both act on the next request and not one after the other.
    // Plans with no times left stay in the list but are passed over.
    if (planned.times > 0 && (planned.path.empty() || planned.path == path)) {
      now.push_back(planned);
      --planned.times;
    }
  }
  return now;
}

Backend::Response Backend::answer(const Request& request) {
  // The prefixes from here to BASE are tested first, so such requests use up no mood and don't
  // appear in requests().
  if (request.path.starts_with("/faq/")) return page(request.path);
  if (request.path.starts_with(TELL))
    return {200, hear(request.path.substr(TELL.size()), request.body).json()};
  if (request.path.starts_with(std::string("/api") + Banner::FOLDER))
    return {200, Banner::picture(request.path), "image/png"};
  if (!request.path.starts_with(BASE)) return {200, "QUORBEL"};
  const std::string path = request.path.substr(BASE.size());
  Response response;
  int delay = 0;
  {
    std::lock_guard lock(guard_);
    requests_.push_back(request);
    // Kept without BASE, the form in which moods and requests() name a path.
    requests_.back().path = path;
    const auto moods = moodFor(path);
    const auto has = [&](Mood mood) {
      for (const auto& planned : moods) {
        if (planned.mood == mood) return true;
      }
      return false;
    };
    // Points into the local list `moods`, so it is valid only within this block. If several plans
    // carry a text, the last one wins, while the delays add up: 200 and 300 milliseconds make 500.
    const std::string* text = nullptr;
    for (const auto& planned : moods) {
      delay += planned.milliseconds;
      if (planned.text) text = &*planned.text;
    }
    // A given text comes before an error, and an error before an expired token. Each of them
    // replaces handle(), so the records stay as they are; a request that is merely slow or lost
    // still does its work.
    if (text) {
      response.body = *text;
    } else if (has(Mood::Error)) {
      response.body = error("Something went wrong").json();
    } else if (has(Mood::Expired)) {
      response.body = error("Invalid access token").json();
    } else {
      response.body = handle(path, request).json();
    }
    response.lost = has(Mood::Lost);
  }
  // The lock is released by now, so a slow answer doesn't hold up other threads that need guard_.
  std::this_thread::sleep_for(std::chrono::milliseconds(delay));
  return response;
}

Value Backend::handle(const std::string& path, const Request& request) {
  const Value body = Value::parse(request.body);
  if (path == "user/getfreeuserid") {
    const Value user = players_.newUser();
    return data(Value::Map{{"id", user["id"].text()}, {"token", user["token"]}});
  }
  if (path == "user/fblogin") {
    crowd_.giveWay(PlayerDesk::accountOf(body));
    return players_.socialLogin(body);
  }
  // The version starts behind the 8 characters of "updates/"; atoi makes 0 of anything that isn't
  // a number.
  if (path.starts_with("updates/")) return data(content_.upgrade(std::atoi(path.c_str() + 8)));
  if (path == "changelog/getlast") return data(content_.lastVersion());

  if (path == "shop/goods") return data(shop_.goods());
  if (path == "crosspromo") {
    const auto hd = request.query.find("hd");
    const bool isHd = hd != request.query.end() && hd->second == "1";
    return data(promoted_.empty() ? Value() : Banner::describe(promoted_, isHd));
  }

  const auto token = request.query.find("token");
  const Value user = token == request.query.end() ? Value() : players_.withToken(token->second);
  // Without a token the events are asked for user 0. A token that was sent but belongs to nobody
  // goes on to the refusal below.
  if (path == "events" && token == request.query.end()) return data(news_.events(0, request.query));
  if (user.isNull()) return error("Invalid access token");
  const int id = int(user["id"].integer());
  if (path == "events") {
    // The visit comes first, so whatever the crowd publishes during it can already be in this
    // answer.
    crowd_.visit(id);
    return data(news_.events(id, request.query));
  }
  if (path.starts_with("events/")) return data(news_.viewed(id, std::atoi(path.c_str() + 7)));
  if (path == "credits/confirmMultiple") return data(news_.confirm(id, body["ids"]));
  if (path == "user/statusDailyReward") return Value::Map{{"status", news_.dailyStatus(id)}};
  if (path == "user/selectProgress") {
    // Both ids come from the body, so the shop joins them only after isBoth() has accepted them
    // for this user. selectProgress() gives the answer in either case.
    if (players_.isBoth(id, body))
      shop_.join(int(body["rejected_user_id"].integer()), int(body["selected_user_id"].integer()));
    return players_.selectProgress(id, body);
  }
  if (path == "user") return players_.updateProfile(id, {});
  if (path == "user/update") return players_.updateProfile(id, body);
  if (path == "user/progress") {
    if (request.method == "PUT") {
      players_.write(id, Value::Map{{"progress", body}});
      ranking_.count(id, body);
    }
    // PUT and GET both answer with what is stored now. The field is kept as text and has to be
    // parsed, or the game would get a string in place of an object.
    return data(Value::parse(players_.find(id)["progress"].text()));
  }
  if (path.starts_with("multiplayer/challenge/")) return challenge(path.substr(22), request.method, id, body);
  if (path == "user/getFriends") return data(friends_.list(id, body.has("access_token")));
  if (path == "user/addFriend") return data(friends_.add(id, body));
  if (path == "user/removeFriend") return data(friends_.remove(id, body));
  if (path == "gift/create") return data(friends_.give(id, body));
  if (path == "credits/createMultiple") return data(friends_.ask(id, body));
  if (path == "multiplayer/ranking") return data(ranking_.table(id, request.query));
  if (path == "shop/seen") return data(shop_.seen(id));
  // The three methods share one signature, so one loop can call them and turn a null result into
  // the same error.
  for (const auto& [name, answer] :
       {std::pair("shop/buy", &ShopDesk::buy), std::pair("user/spend", &ShopDesk::spend),
        std::pair("shop/updatePurchases", &ShopDesk::updatePurchases)}) {
    if (path != name) continue;
    const Value content = (shop_.*answer)(id, body);
    return content.isNull() ? error("Not for sale") : data(content);
  }
  return error("Unknown path");
}

Value Backend::challenge(const std::string& what, const std::string& method, int user, const Value& body) {
  // Only the method tells the two starts apart: GET asks for any duel, and the other form names
  // one by challenge_id.
  if (what == "start" && method == "GET") return data(challenges_.startRandom(user));
  if (what == "start") {
    const Value begun = challenges_.start(user, int(body["challenge_id"].integer()));
    return begun.isNull() ? error("This challenge is over") : data(begun);
  }
  const Value& list = body["challenges"];
  if (what == "defense") return data(challenges_.defend(user, list));
  if (what == "complete") return data(challenges_.complete(user, list));
  if (what == "result") return data(challenges_.result(user, list));
  if (what == "reject") return data(challenges_.reject(user, list));
  return error("Unknown path");
}

void Backend::setUser(int id, const Value& fields) {
  std::lock_guard lock(guard_);
  players_.write(id, fields);
}

void Backend::promote(const std::string& link) {
  std::lock_guard lock(guard_);
  promoted_ = link;
}

Value Backend::seen(int id) {
  std::lock_guard lock(guard_);
  return shop_.seen(id);
}

Value Backend::user(int id) {
  std::lock_guard lock(guard_);
  return players_.find(id);
}

std::vector<HttpServer::Request> Backend::requests(const std::string& path) {
  std::lock_guard lock(guard_);
  // Copied under the lock and then filtered, so the caller can read the result while new requests
  // arrive.
  auto found = requests_;
  std::erase_if(found, [&](const Request& request) { return !path.empty() && request.path != path; });
  return found;
}

void Backend::announce(const std::string& version, const std::string& changelog) {
  std::lock_guard lock(guard_);
  content_.announce(version, changelog);
}

void Backend::publish(int from, int to, const Value& changes) {
  std::lock_guard lock(guard_);
  content_.publish(from, to, changes);
}

void Backend::publishWhole(const std::string& database, int version) {
  std::lock_guard lock(guard_);
  content_.publishWhole(database, version);
}

}  // namespace quorbel
