#include "app/script/Thumbs.h"

#include <optional>

#include "app/script/StageSearch.h"
#include "device/Random.h"
#include "device/SpeechService.h"
#include "device/Utf8.h"
#include "input/keyboard/VirtualKeyBoard.h"

namespace quorbel {

namespace {

using T = KeyBoardTypes;

constexpr double OVERLAP = 0.03, PAUSE = 0.07, HOLD = 0.3;  // seconds
constexpr double BESIDE = 0.47, DRIFT = 0.3;  // of a key, away from its middle; until it is lifted

double upTo(double most) { return (Random::real() * 2 - 1) * most; }

std::optional<T::Key> keyFor(const std::string& character, const std::string& type) {
  for (const auto& key : T::arranged(type, SpeechService::inst().isSupported())) {
    if (key.id == character || key.accents.find(character) != std::string::npos) return key;
  }
  return std::nullopt;
}

// The layout keys to press before a character can be typed.
std::vector<std::string> wayTo(const std::string& character, const std::string& type) {
  const bool digits = type == T::NUMERIC;
  const std::string letters = digits ? T::ALPHABETS_LOWER : type;
  const std::string otherCase = T::after(T::SHIFT, letters);
  if (keyFor(character, type)) return {};
  if (!digits && keyFor(character, T::NUMERIC)) return {T::DIGITS};
  if (digits && keyFor(character, letters)) return {T::LETTERS};
  if (!keyFor(character, otherCase)) return {};
  return digits ? std::vector<std::string>{T::LETTERS, T::SHIFT} : std::vector<std::string>{T::SHIFT};
}

}  // namespace

void Thumbs::type(const std::string& text) {
  const auto& keyboard = VirtualKeyBoard::getInstance();
  for (const char32_t one : Utf8::decode(text)) {
    const std::string character = one == U' ' ? T::SPACE : Utf8::encode(std::u32string(1, one));
    for (const auto& turn : wayTo(character, keyboard.type())) press(*keyFor(turn, keyboard.type()));
    const auto key = keyFor(character, keyboard.type());
    if (!key) continue;
    press(*key);
    if (key->id != character) slideTo(character);
  }
  lift();
}

void Thumbs::press(const T::Key& key) {
  const Rectangle& area = key.place;
  const double top = VirtualKeyBoard::getInstance().y();
  const Point at{area.centre().x + upTo(BESIDE) * area.width,
                 top + area.centre().y + upTo(BESIDE) * area.height};
  const int next = 1 - thumb_;
  move_(TouchPhase::Began, next, at);
  wait_(OVERLAP);
  lift();
  thumb_ = next;
  isDown_ = true;
  down_ = {at.x + upTo(DRIFT) * area.height, at.y};
  wait_(PAUSE);
}

void Thumbs::lift() {
  if (isDown_) move_(TouchPhase::Ended, thumb_, down_);
  isDown_ = false;
}

void Thumbs::slideTo(const std::string& accent) {
  wait_(HOLD);
  if (const auto place = touchPointOf(*Stage::current(), accent)) down_ = *place;
  move_(TouchPhase::Moved, thumb_, down_);
  wait_(PAUSE);
  lift();
}

}  // namespace quorbel
