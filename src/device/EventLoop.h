#pragma once

#include <functional>
#include <string>

namespace quorbel {

// Runs everything that happens between two frames, on the game's thread: due timers, replies from servers,
// results of other threads.
class EventLoop {
 public:
  // May be called from any thread: runs the job on the game's thread, in a later turn.
  static void post(std::function<void()> job);
  // Calls `poll` in every turn, until removeTurn() is called for the same owner.
  static void onTurn(const void* owner, std::function<void()> poll);
  static void removeTurn(const void* owner);
  static void turn();

  // Between beginWork() and endWork() another thread or a server is at work for the game.
  enum class Work { Local, Network };
  static void beginWork(Work kind = Work::Local);
  static void endWork(Work kind = Work::Local);
  static constexpr double MOMENT = 0.02;  // seconds
  // For scripts and tests, which control the clock: runs turns until all such work is done, so that the game
  // goes the same way each time. Servers get only `forServers` seconds, as a silent one would stop the game.
  static void settle(double forServers = MOMENT);

  // Sets who is told when an event throws. The game goes on.
  static void onError(std::function<void(const std::string& message)> report);
  static void guarded(const std::function<void()>& event);  // runs the event, and reports what it throws
};

}  // namespace quorbel
