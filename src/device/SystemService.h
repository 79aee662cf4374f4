#pragma once

#include <any>
#include <memory>

#include "device/EventDispatcher.h"

namespace quorbel {

// Base class of the interfaces to the system's services, such as Adverts, which derives from
// SystemService<Adverts>. Such a class does nothing itself. It is used until useSystem(), or a test, calls
// use() with a class that does the work. All answers must come on the game's thread, between two frames: a
// service that gets them on another thread passes them, together with the callback, to EventLoop::post().
template <class Service>
class SystemService {
 public:
  static Service& inst() { return *current(); }
  static void use(std::shared_ptr<Service> service) { current() = std::move(service); }
  virtual ~SystemService() = default;

 private:
  static std::shared_ptr<Service>& current() {
    static auto service = std::make_shared<Service>();
    return service;
  }
};

// Returns the report that came with a service's event, or an empty one if there was none.
template <class Report>
Report reportOf(const Event& event) {
  const auto* report = std::any_cast<Report>(&event.data);
  return report ? *report : Report();
}

}  // namespace quorbel
