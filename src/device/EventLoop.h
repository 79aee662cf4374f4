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
  static bool idle();  // nothing posted and no background work pending: scripts step their clock only then

  static void beginWork();  // a worker thread or request is busy with something that will be posted
  static void endWork();

  // Whatever an event throws is reported here, and the game goes on.
  static void onError(std::function<void(const std::string& message)> report);
  static void guarded(const std::function<void()>& event);
};

}  // namespace quorbel
