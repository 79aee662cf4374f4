#include "levels/background/PatternPool.h"

#include <algorithm>
#include <cmath>

#include "core/Dimension.h"
#include "device/EventLoop.h"
#include "device/Worker.h"
#include "levels/MapGeometry.h"

namespace quorbel {

namespace {

constexpr std::size_t SMALL_LIMIT = 4;
constexpr double WINDOW_WIDTH = 440, WINDOW_TOP = 160, WINDOW_HEIGHT = 545;  // units of the corridor

Rectangle pixels(const Rectangle& points) {
  const double scale = Dimension::stageScale();
  return {points.x * scale, points.y * scale, points.width * scale, points.height * scale};
}

Rectangle screen() { return {0, 0, double(Dimension::screenWidth()), double(Dimension::screenHeight())}; }

TexturePtr upload(const BackgroundPattern& pattern, const Shape& shape) {
  return Texture::fromShape(shape, Dimension::stageScale(), pattern.style() == BackgroundPattern::TRIANGLES);
}

// Hands the finished drawing to the game's thread.
void drawAside(const BackgroundPattern& pattern, const Rectangle& part,
               std::function<void(const Shape&)> done) {
  Worker::run([pattern, part, done = std::move(done)] {
    const auto shape = std::make_shared<Shape>(pattern.draw(part));
    EventLoop::post([shape, done] { done(*shape); });
  });
}

}  // namespace

PatternPool& PatternPool::inst() {
  static const auto pool = make<PatternPool>();
  return *pool;
}

Rectangle PatternPool::window() {
  const double unit = mapBackgroundScale(), width = std::round(WINDOW_WIDTH * unit);
  return {std::round((Dimension::stageWidth() - width) / 2), std::round(mapTop() + WINDOW_TOP * unit), width,
          std::round(WINDOW_HEIGHT * unit)};
}

PatternPool::Entry* PatternPool::find(int key) {
  const auto found =
      std::find_if(small_.begin(), small_.end(), [key](const Entry& entry) { return entry.key == key; });
  return found == small_.end() ? nullptr : &*found;
}

void PatternPool::keep(Entry entry) {
  std::erase_if(small_, [&](const Entry& known) { return known.key == entry.key; });
  if (small_.size() >= SMALL_LIMIT) small_.erase(small_.begin());
  small_.push_back(std::move(entry));
}

TexturePtr PatternPool::small(const BackgroundPattern& pattern) {
  const Entry* known = find(pattern.key());
  keep({pattern.key(),
        known && known->texture ? known->texture : upload(pattern, pattern.draw(pixels(window())))});
  return small_.back().texture;
}

void PatternPool::prepareSmall(const BackgroundPattern& pattern) {
  if (find(pattern.key())) return;
  keep({pattern.key(), nullptr});
  drawAside(pattern, pixels(window()), [this, pattern](const Shape& shape) {
    Entry* awaited = find(pattern.key());
    if (awaited && !awaited->texture) awaited->texture = upload(pattern, shape);
  });
}

TexturePtr PatternPool::big(const BackgroundPattern& pattern) {
  if (big_.key != pattern.key() || !big_.texture) {
    bigReady_ = nullptr;
    big_ = {};  // first, so that there is never a second one
    big_ = {pattern.key(), upload(pattern, pattern.draw(screen()))};
  }
  return big_.texture;
}

void PatternPool::prepareBig(const BackgroundPattern& pattern, OnTexture ready) {
  bigReady_ = std::move(ready);
  if (big_.key == pattern.key()) {
    if (big_.texture) std::exchange(bigReady_, nullptr)(big_.texture);
    return;
  }
  big_ = {pattern.key(), nullptr};
  drawAside(pattern, screen(), [this, pattern](const Shape& shape) {
    if (big_.key != pattern.key() || big_.texture) return;
    big_.texture = upload(pattern, shape);
    std::exchange(bigReady_, nullptr)(big_.texture);
  });
}

}  // namespace quorbel
