#include "device/GameService.h"

namespace quorbel {

namespace {
std::shared_ptr<GameService> service;
}

GameService& GameService::inst() {
  if (!service) service = make<GameService>();
  return *service;
}

void GameService::use(std::shared_ptr<GameService> other) { service = std::move(other); }

}  // namespace quorbel
