#include "stage/Painter.h"

#include <algorithm>
#include <cmath>

#include "stage/DisplayObject.h"
#include "stage/FrozenDrawing.h"

namespace quorbel {

void Painter::begin(double pixelsPerPoint) {
  pixelsPerPoint_ = pixelsPerPoint;
  state_ = {};
  calls_ = 0;
}

void Painter::end() {
  flush();
  texture_ = nullptr;
}

void Painter::draw(DisplayObject& object) {
  if (!object.visible() || object.alpha() <= 0 || object.scaleX() == 0 || object.scaleY() == 0) return;
  const State outer = state_;
  state_.matrix = object.matrix().then(outer.matrix);
  state_.alpha *= object.alpha();
  object.render(*this);
  state_ = outer;
}

void Painter::pushClip(const Rectangle& own) {
  outerClips_.push_back(state_.clip);
  const Rectangle mapped = state_.matrix.bounds(own);
  state_.clip = state_.clip ? state_.clip->intersected(mapped) : mapped;
}

void Painter::popClip() {
  state_.clip = outerClips_.back();
  outerClips_.pop_back();
}

void Painter::quad(const TexturePtr& texture, const std::array<Corner, 4>& corners, const Filter& filter) {
  if (!texture || (state_.clip && state_.clip->empty())) return;
  if (!recordings_.empty()) {
    auto placed = corners;
    for (auto& corner : placed) {
      corner.at = state_.matrix.apply(corner.at);
      corner.alpha *= state_.alpha;
    }
    recordings_.back().drawing->pieces.push_back({texture, placed, filter, state_.clip});
    return;
  }
  if (texture->gpu() != texture_ || !(filter == filter_) || clip_ != state_.clip) {
    flush();
    texture_ = texture->gpu();
    filter_ = filter;
    clip_ = state_.clip;
  }
  const Rectangle& uv = texture->uv();
  for (const auto& corner : corners) {
    const Point at = state_.matrix.apply(corner.at);
    const double alpha = std::clamp(corner.alpha * state_.alpha, 0.0, 1.0);
    auto channel = [&](int shift) { return std::uint8_t((corner.color >> shift & 255) * alpha + 0.5); };
    vertices_.push_back({float(at.x), float(at.y), float(uv.x + corner.u * uv.width),
                         float(uv.y + corner.v * uv.height), channel(16), channel(8), channel(0),
                         std::uint8_t(alpha * 255 + 0.5)});
  }
}

void Painter::sharp(const TexturePtr& texture, Point at) {
  if (!texture) return;
  const Matrix& m = state_.matrix;
  if (recordings_.empty() && std::fabs(m.a - 1) < 0.001 && std::fabs(m.d - 1) < 0.001 && m.b == 0 &&
      m.c == 0) {
    auto snap = [&](double offset, double moved) {
      return std::round((offset + moved) * pixelsPerPoint_) / pixelsPerPoint_ - offset;
    };
    at = {snap(m.tx, at.x), snap(m.ty, at.y)};
  }
  const double right = at.x + texture->width(), bottom = at.y + texture->height();
  quad(texture, {{{at, 0, 0}, {{right, at.y}, 1, 0}, {{at.x, bottom}, 0, 1}, {{right, bottom}, 1, 1}}});
}

void Painter::flush() {
  if (vertices_.empty()) return;
  Gpu::clip(clip_ ? &*clip_ : nullptr);
  Gpu::draw(vertices_, *texture_, filter_);
  vertices_.clear();
  ++calls_;
}

void Painter::beginRecording(FrozenDrawing& drawing) {
  recordings_.push_back({&drawing, state_});
  state_ = {};
}

void Painter::endRecording() {
  state_ = recordings_.back().outside;
  recordings_.pop_back();
}

void Painter::replay(const FrozenDrawing& drawing) {
  for (const auto& piece : drawing.pieces) {
    if (piece.clip) pushClip(*piece.clip);
    quad(piece.texture, piece.corners, piece.filter);
    if (piece.clip) popClip();
  }
}

}  // namespace quorbel
