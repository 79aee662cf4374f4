#include "device/EventLoop.h"

#include <algorithm>
#include <atomic>
#include <chrono>
#include <exception>
#include <mutex>
#include <thread>
#include <vector>

#include "device/Clock.h"
#include "device/Journal.h"
#include "device/Log.h"
#include "device/Timer.h"

namespace quorbel {

namespace {

std::mutex guard;
std::vector<std::function<void()>> posted;
std::vector<std::pair<const void*, std::function<void()>>> polls;  // the game's thread only
std::atomic<int> working[2];
std::function<void(const std::string&)> reportError;

}  // namespace

void EventLoop::post(std::function<void()> job) {
  std::lock_guard lock(guard);
  posted.push_back(std::move(job));
}

void EventLoop::onTurn(const void* owner, std::function<void()> poll) {
  removeTurn(owner);
  polls.emplace_back(owner, std::move(poll));
}

void EventLoop::removeTurn(const void* owner) {
  std::erase_if(polls, [&](const auto& entry) { return entry.first == owner; });
}

void EventLoop::turn() {
  Timer::fireDue();
  Journal::keep();  // before servers hear of it
  const auto called = polls;
  for (const auto& [owner, poll] : called) guarded(poll);
  std::vector<std::function<void()>> jobs;
  {
    std::lock_guard lock(guard);
    jobs.swap(posted);
  }
  for (const auto& job : jobs) guarded(job);
}

void EventLoop::beginWork(Work kind) { ++working[int(kind)]; }
void EventLoop::endWork(Work kind) { --working[int(kind)]; }

void EventLoop::settle(double forServers) {
  const double until = Clock::stopwatch() + forServers;
  auto pending = [&] {
    std::lock_guard lock(guard);
    return !posted.empty() || working[int(Work::Local)] > 0 ||
           (working[int(Work::Network)] > 0 && Clock::stopwatch() < until);
  };
  while (pending()) {
    turn();
    std::this_thread::sleep_for(std::chrono::microseconds(200));
  }
}

void EventLoop::onError(std::function<void(const std::string&)> report) { reportError = std::move(report); }

void EventLoop::guarded(const std::function<void()>& event) {
  std::string message;
  try {
    event();
    return;
  } catch (const std::exception& error) {
    message = error.what();
  } catch (const std::string& text) {
    message = text;
  } catch (const char* text) {
    message = text;
  } catch (...) {
    message = "unknown error";
  }
  if (reportError) {
    reportError(message);
  } else {
    logLine("[EventLoop], uncaught error, " + message);
  }
}

}  // namespace quorbel
