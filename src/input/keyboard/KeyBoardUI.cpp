/*
 * Turns touches into typed ids. begin() adds a Press for a finger that lands on a key, follow()
 * keeps its place and light up to date, and end() types and removes it, while onFrame() watches a
 * lone held finger for repeated deleting or accents. Apart from that deleting, typing goes through
 * typeUpTo(), which marks each press so that none is sent twice. Listeners run inside
 * dispatchEvent() and may call letGo(), so no reference into presses_ may be used after it.
 */
#include "input/keyboard/KeyBoardUI.h"

#include <algorithm>
#include <cmath>
#include <span>

#include "core/Dimension.h"
#include "device/Clock.h"
#include "device/SpeechService.h"

namespace quorbel {

namespace {

using T = KeyBoardTypes;

constexpr double KBD_TIMEOUT = 0.2;                          // seconds until a held letter offers its accents
constexpr double DELETE_TIMEOUT = 0.45, DELETE_STEP = 0.07;  // until a held "delete" goes on, and how fast

// How far from its key a finger may be lifted and still type it.
double releaseReach() { return 78 * std::max(Dimension::realScale(), 1.0) / Dimension::stageScale(); }

double now() { return double(Clock::uptime()) / 1000; }

}  // namespace

void KeyBoardUI::build() {
  type(T::ALPHABETS_LOWER);
  addFrameListener({this, &KeyBoardUI::onFrame});
}

void KeyBoardUI::type(const std::string& v) {
  const bool dictation = SpeechService::inst().isSupported();
  auto& rows = layouts_[v];
  // Arrangements are kept, but made anew when dictation has come or gone since.
  if (!rows || rows->hasDictation() != dictation) rows = make<KeyRows>(v, dictation);
  if (rows == rows_) return;
  if (rows_) rows_->removeFromParent();
  rows_ = rows;
  addChildAt(rows_, 0);
}

std::vector<KeyBoardUI::Press>::iterator KeyBoardUI::pressOf(int finger) {
  return std::ranges::find(presses_, finger, &Press::finger);
}

bool KeyBoardUI::onTouch(const Touch& touch) {
  if (touch.phase == TouchPhase::Began) return begin(touch);
  const auto press = pressOf(touch.finger);
  if (press == presses_.end()) return false;
  follow(*press, touch.in(*this));
  if (touch.phase == TouchPhase::Ended) end(touch.finger);
  return true;
}

bool KeyBoardUI::begin(const Touch& touch) {
  const Point at = touch.in(*this);
  KeyPtr key = rows_->keyAt(at);
  if (!key) return false;
  if (accents_) typeHeld();  // the other hand goes on: what was chosen counts
  const std::string next = T::after(key->kid(), type());
  if (!next.empty()) {
    type(next);
    // The arrangement has changed under the finger, so the key there is another one.
    key = rows_->keyAt(at);
  }
  if (const auto old = pressOf(touch.finger); old != presses_.end()) end(touch.finger);
  // The space key is wide: measured from its centre, a finger that slid off near one end could be
  // too far away.
  const Point meant = key->kid() == T::SPACE ? at : key->area().centre();
  presses_.push_back({touch.finger, key, meant, at, touch.time, !next.empty()});
  key->down(true);
  return true;
}

void KeyBoardUI::follow(Press& press, Point at) {
  press.at = at;
  if (accents_) return accents_->point(at);
  press.key->down(wouldType(press));
}

bool KeyBoardUI::wouldType(const Press& press) const {
  return press.key->area().contains(press.at) ||
         std::hypot(press.at.x - press.meant.x, press.at.y - press.meant.y) < releaseReach();
}

void KeyBoardUI::end(int finger) {
  const auto ended = pressOf(finger);
  const auto key = ended->key;
  // Also types earlier fingers that still rest: with "a" pressed before "b", lifting "b" first
  // sends "a" and "b", and lifting "a" later sends nothing.
  typeUpTo(std::size_t(ended - presses_.begin()) + 1);
  // Searched anew by finger, since a listener may have cleared the presses.
  std::erase_if(presses_, [finger](const Press& press) { return press.finger == finger; });
  key->down(false);
}

void KeyBoardUI::typeUpTo(std::size_t count) {
  std::vector<std::string> typed;  // whoever hears it may send the keyboard away
  for (Press& press : std::span(presses_).first(count)) {
    const Key* accent = accents_ ? accents_->chosen() : nullptr;
    if (press.isTyped || !(accent || wouldType(press))) continue;
    press.isTyped = true;
    typed.push_back(accent ? accent->kid() : press.key->kid());
  }
  // Not before the loop, as the chosen accent belongs to the bar.
  closeAccents();
  for (const auto& id : typed) dispatchEvent(UPDATE, id);
}

void KeyBoardUI::typeHeld() { typeUpTo(presses_.size()); }

void KeyBoardUI::onFrame() {
  if (presses_.size() != 1) return;
  Press& press = presses_[0];
  const double held = now() - press.time;
  if (press.key->kid() == T::DELETE && held > DELETE_TIMEOUT && now() - deleted_ > DELETE_STEP) {
    // Lifting the finger then doesn't delete once more.
    press.isTyped = true;
    deleted_ = now();
    return dispatchEvent(UPDATE, press.key->kid());
  }
  if (accents_ || press.isTyped || press.key->additional().empty() || held <= KBD_TIMEOUT) return;
  if (wouldType(press)) offerAccents(*press.key);
}

void KeyBoardUI::offerAccents(Key& key) {
  key.lower();
  accents_ = make<AccentBar>(key);
  addChild(accents_);
}

void KeyBoardUI::closeAccents() {
  if (accents_) accents_->removeFromParent(true);
  accents_ = nullptr;
}

void KeyBoardUI::letGo() {
  closeAccents();
  for (const Press& press : presses_) press.key->down(false);
  presses_.clear();
}

}  // namespace quorbel
