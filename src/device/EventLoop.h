#pragma once

#include <functional>
#include <string>

namespace quorbel {

// Work between two frames: due timers, replies and finished loads, all on the game's one thread.
class EventLoop {
 public:
  static void post(std::function<void()> job);  // from any thread; runs on the game's thread in a later turn
  static void onTurn(const void* owner, std::function<void()> poll);  // called in every turn until removed
  static void removeTurn(const void* owner);
  static void turn();

  // Work of other threads and of servers that will end in a post.
  enum class Work { Local, Network };
  static void beginWork(Work kind = Work::Local);
  static void endWork(Work kind = Work::Local);
  // With a stepped clock: lets that work arrive before time goes on, so that every run is the same. Servers
  // get a moment only, or a silent one would stop the clock.
  static constexpr double MOMENT = 0.02;  // seconds
  static void settle(double forServers = MOMENT);

  // Whatever an event throws is reported here, and the game goes on.
  static void onError(std::function<void(const std::string& message)> report);
  static void guarded(const std::function<void()>& event);
};

}  // namespace quorbel
