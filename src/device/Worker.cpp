#include "device/Worker.h"

#include <algorithm>
#include <chrono>
#include <condition_variable>
#include <deque>
#include <exception>
#include <memory>
#include <mutex>
#include <new>
#include <thread>
#include <vector>

#include "device/EventLoop.h"

namespace quorbel {

namespace {

// Somebody waits for each job, and memory comes back as others end.
constexpr int ATTEMPTS = 50;
constexpr std::chrono::milliseconds PAUSE{100};

std::exception_ptr attempt(const std::function<void()>& job) {
  for (int left = ATTEMPTS;; std::this_thread::sleep_for(PAUSE)) {
    try {
      job();
      return nullptr;
    } catch (const std::bad_alloc&) {
      if (--left == 0) return std::current_exception();
    } catch (...) {
      return std::current_exception();
    }
  }
}

class Pool {
 public:
  Pool() {
    // At least two, also on one core: a key ring may keep one of them waiting for good.
    const unsigned count = std::clamp(std::thread::hardware_concurrency(), 2u, 4u);
    for (unsigned i = 0; i < count; ++i) threads_.emplace_back([this] { work(); });
  }

  ~Pool() {
    {
      std::lock_guard lock(guard_);
      ending_ = true;
    }
    wake_.notify_all();
    for (auto& thread : threads_) thread.join();
    for (std::size_t i = 0; i < jobs_.size(); ++i) EventLoop::endWork();
  }

  void add(std::function<void()> job) {
    {
      std::lock_guard lock(guard_);
      jobs_.push_back(std::move(job));
    }
    wake_.notify_one();
  }

 private:
  void work() {
    std::unique_lock lock(guard_);
    while (true) {
      wake_.wait(lock, [this] { return ending_ || !jobs_.empty(); });
      if (ending_) return;
      auto job = std::move(jobs_.front());
      jobs_.pop_front();
      lock.unlock();
      const std::exception_ptr thrown = attempt(job);
      // On the game's thread that is reported, and what the job held is let go.
      EventLoop::post([job = std::move(job), thrown] {
        if (thrown) std::rethrow_exception(thrown);
      });
      EventLoop::endWork();
      lock.lock();
    }
  }

  std::mutex guard_;
  std::condition_variable wake_;
  std::deque<std::function<void()>> jobs_;
  std::vector<std::thread> threads_;
  bool ending_ = false;
};

std::unique_ptr<Pool>& pool() {
  static std::unique_ptr<Pool> threads;
  return threads;
}

}  // namespace

void Worker::run(std::function<void()> job) {
  if (!pool()) pool() = std::make_unique<Pool>();
  EventLoop::beginWork();
  pool()->add(std::move(job));
}

void Worker::end() { pool() = nullptr; }

}  // namespace quorbel
