#pragma once

#include <any>
#include <memory>

#include "device/EventDispatcher.h"

namespace quorbel {

// Base of each service of the system, as in `class Adverts : public SystemService<Adverts>`. The class itself
// does nothing: it stands in until useSystem(), or a test, calls use() with one that can. All answers come on
// the game's thread, between two frames: a service that has them on another one moves them, with the
// callback, into EventLoop::post().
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

// What an event of a service tells; a blank report when it says nothing.
template <class Report>
Report reportOf(const Event& event) {
  const auto* report = std::any_cast<Report>(&event.data);
  return report ? *report : Report();
}

}  // namespace quorbel
