#pragma once

#include <list>
#include <memory>
#include <optional>

#include "backend/ChallengeDesk.h"
#include "backend/ContentDesk.h"
#include "backend/Crowd.h"
#include "backend/FriendDesk.h"
#include "backend/HttpServer.h"
#include "backend/NewsDesk.h"
#include "backend/PlayerDesk.h"
#include "backend/RankingDesk.h"
#include "backend/Records.h"
#include "backend/ShopDesk.h"
#include "server/content/ContentFiles.h"

namespace quorbel {

// A stand-in for the game's server: speaks its protocol over real HTTP and keeps its data in a file. It does
// only what the game asks for, and misbehaves when told to. The token "fb-NAME" of the social network belongs
// to the account NAME.
class Backend {
 public:
  enum class Mood {
    Slow,     // answers after `milliseconds`
    Lost,     // does the work, then the connection breaks
    Error,    // answers {"error": {"message": "Something went wrong"}}
    Expired,  // refuses the user's token
  };

  // `content` is the game's database, from which made-up players draw their themes.
  explicit Backend(const std::string& file, int port = 0,
                   const std::string& content = ContentFiles::packaged());
  std::string address() const { return "http://127.0.0.1:" + std::to_string(server_->port()); }

  // Sets how the next `times` requests for a path are answered. The path is the part behind
  // /api/v1.3/; "" means any.
  void mood(const std::string& path, Mood mood, int times = 1, int milliseconds = 0);
  // Answers them with exactly this text.
  void say(const std::string& path, const std::string& text, int times = 1);
  void behave();  // forgets all these moods
  static const std::map<std::string, Mood>& moods();

  void announce(const std::string& version, const std::string& changelog);
  // The changes of the content from one version to another.
  void publish(int from, int to, const Value& changes);
  void publishWhole(const std::string& database, int version);  // the whole content, for games that have none
  void setUser(int id, const Value& fields);                    // progress, purchases ...
  Value user(int id);
  void promote(const std::string& link);  // shows a banner with this link on the title from now on
  // The user's receipts and spends, each with the `times` it has arrived.
  Value seen(int id);
  // What can happen on the server's side while it runs, by name. A POST to /tell/NAME with a JSON object as
  // body does the same; its answer also tells what is wrong with that object.
  //   publish {type, data, user}   an event as NewsDesk numbers them; without a user it is for everybody
  //   ask {user, friend}           a player asks his friend for a credit
  //   befriend {user, friend}      a player makes another his friend
  //   crowd {patience}             made-up players live here, and act after so many seconds
  //   days {pass}                  so many days pass, for the daily gift, the ranking and reserved duels
  //   mood {path, mood, times, milliseconds}   slow, lost, error or expired; times: 1
  Value tell(const std::string& what, const Value& how);
  std::vector<HttpServer::Request> requests(const std::string& path = "");  // those received so far

 private:
  using Request = HttpServer::Request;
  using Response = HttpServer::Response;
  struct Planned {
    std::string path;
    Mood mood;
    int times, milliseconds;
    std::optional<std::string> text;
  };

  Response answer(const Request& request);
  std::list<Planned> moodFor(const std::string& path);
  Value handle(const std::string& path, const Request& request);
  Value hear(const std::string& what, const std::string& how);

  Value challenge(const std::string& what, const std::string& method, int user, const Value& body);

  std::mutex guard_;
  Records records_;
  PlayerDesk players_;
  ContentDesk content_;
  ShopDesk shop_;
  NewsDesk news_;
  std::string promoted_;
  RankingDesk ranking_;
  ChallengeDesk challenges_;
  FriendDesk friends_;
  Crowd crowd_;
  std::list<Planned> moods_;
  std::vector<Request> requests_;
  std::unique_ptr<HttpServer> server_;  // last: it calls this object until it ends
};

}  // namespace quorbel
