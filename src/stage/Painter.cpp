#include "stage/Painter.h"

#include <algorithm>
#include <cmath>

#include "stage/DisplayObject.h"
#include "stage/FrozenDrawing.h"

namespace quorbel {

void Painter::begin(double width, double height, double pixelsPerPoint) {
  screen_ = {0, 0, width, height};
  pixelsPerPoint_ = pixelsPerPoint;
  state_ = {};
  sent_ = 0;
}

void Painter::end() { flush(); }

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
  if (vertices_.size() == Gpu::MOST_CORNERS) flush();
  const bool opaque = texture->gpu()->opaque && filter.kind == Filter::Kind::None &&
                      std::all_of(corners.begin(), corners.end(),
                                  [&](const Corner& c) { return c.alpha * state_.alpha >= 1; });
  DrawCall call{texture->gpu(), filter, state_.clip, opaque, vertices_.size()};
  if (calls_.empty() || !call.continues(calls_.back())) calls_.push_back(std::move(call));
  const Rectangle& uv = texture->uv();
  for (const auto& corner : corners) {
    const Point at = state_.matrix.apply(corner.at);
    const double alpha = std::clamp(corner.alpha * state_.alpha, 0.0, 1.0);
    auto channel = [&](int shift) { return std::uint8_t((corner.color >> shift & 255) * alpha + 0.5); };
    vertices_.push_back({float(at.x), float(at.y), float(uv.x + corner.u * uv.width),
                         float(uv.y + corner.v * uv.height), channel(16), channel(8), channel(0),
                         std::uint8_t(alpha * 255 + 0.5)});
  }
  calls_.back().count += 4;
  if (opaque && !state_.clip) hideBelow();
}

// The last quad is opaque. Once it fills the screen, alone or with its neighbours above and below, whatever
// came before them need not be drawn.
void Painter::hideBelow() {
  constexpr float ROUNDING = 0.01f;  // points
  const std::size_t here = vertices_.size() - 4;
  const Vertex *corner = &vertices_[here], &first = corner[0], &last = corner[3];
  const bool turned = first.y != corner[1].y || first.x != corner[2].x;
  if (turned || first.x > ROUNDING || last.x < screen_.width - ROUNDING) return;
  const bool joins = covered_ && first.y <= covered_->to + ROUNDING && last.y >= covered_->from - ROUNDING;
  if (!joins) covered_ = {here, first.y, last.y};
  covered_->from = std::min(covered_->from, first.y);
  covered_->to = std::max(covered_->to, last.y);
  if (covered_->from > ROUNDING || covered_->to < screen_.height - ROUNDING) return;
  for (auto& call : calls_) {
    const std::size_t end = call.first + call.count;
    call.first = std::max(call.first, covered_->corner);
    call.count = end > call.first ? end - call.first : 0;
  }
  std::erase_if(calls_, [](const DrawCall& call) { return call.count == 0; });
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
  Gpu::draw(vertices_, calls_);
  sent_ += int(calls_.size());
  vertices_.clear();
  calls_.clear();
  covered_.reset();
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
