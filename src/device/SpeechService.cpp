#include "device/SpeechService.h"

namespace quorbel {

namespace {
std::unique_ptr<SpeechService> service = std::make_unique<SpeechService>();
}

SpeechService& SpeechService::inst() { return *service; }
void SpeechService::use(std::unique_ptr<SpeechService> other) { service = std::move(other); }

}  // namespace quorbel
