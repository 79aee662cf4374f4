#include "tutorial/Tutorial.h"

#include "device/EventLoop.h"

namespace quorbel {

Tutorial& Tutorial::instance() {
  static const auto tutorial = make<Tutorial>();
  return *tutorial;
}

const TutorialConditions& Tutorial::conditions() {
  static const TutorialConditions conditions;
  return conditions;
}

void Tutorial::init(const std::shared_ptr<PlayerInfo>& /*player*/) {
  const Callback<> ready{this, [this] {
                           inited_ = true;
                           dispatchEvent(FTUE_EVENT, SUBTYPE_COMPLETE);
                         }};
  EventLoop::post([ready] { ready(); });  // whoever starts it may listen after the call
}

std::optional<std::string> Tutorial::checkNextScreen(const std::string&, const std::string&) {
  return std::nullopt;
}

}  // namespace quorbel
