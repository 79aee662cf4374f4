#include "stage/Painter.h"

#include <algorithm>
#include <cmath>

#include "stage/DisplayObject.h"
#include "stage/FrozenDrawing.h"
#include "stage/mix.h"

namespace quorbel {

namespace {

Rectangle around(const std::array<Vertex, 4>& quad) {
  const auto [left, right] = std::minmax({quad[0].x, quad[1].x, quad[2].x, quad[3].x});
  const auto [top, bottom] = std::minmax({quad[0].y, quad[1].y, quad[2].y, quad[3].y});
  return {left, top, right - left, bottom - top};
}

Painter::Corner between(const Painter::Corner& a, const Painter::Corner& b, double part) {
  const auto on = [part](double from, double to) { return from + (to - from) * part; };
  return {{on(a.at.x, b.at.x), on(a.at.y, b.at.y)},
          on(a.u, b.u),
          on(a.v, b.v),
          mix(a.color, b.color, part),
          on(a.alpha, b.alpha)};
}

}  // namespace

void Painter::begin(double width, double height, double pixelsPerPoint) {
  width_ = width;
  height_ = height;
  pixelsPerPoint_ = pixelsPerPoint;
  state_ = {};
  sent_ = 0;
  // An error may have ended the last frame in the middle.
  outerClips_.clear();
  recordings_.clear();
  dropCalls();
}

bool Painter::end() {
  if (sent_ > 0 || shown_ != calls_) {
    flush();
    return true;
  }
  for (const auto& call : calls_) call.texture->drawn = Gpu::frame();  // it is still seen
  sent_ = int(calls_.size());
  dropCalls();
  return false;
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
  const Rectangle mapped = state_.matrix.bounds(own), stage{0, 0, width_, height_};
  if (recordings_.empty() && mapped.intersected(stage) == stage) return;  // it cuts nothing off
  state_.clip = state_.clip ? state_.clip->intersected(mapped) : mapped;
}

void Painter::popClip() {
  state_.clip = outerClips_.back();
  outerClips_.pop_back();
}

bool Painter::sees(const Rectangle& own) const {
  if (!recordings_.empty()) return true;  // the drawing may be shown anywhere later
  const Rectangle stage{0, 0, width_, height_};
  return !state_.matrix.bounds(own).intersected(state_.clip.value_or(stage)).intersected(stage).empty();
}

void Painter::fade(const FadingEnds& own) {
  const auto onStage = [this](double y) { return state_.matrix.apply({0, y}).y; };
  const double from = onStage(own.from);
  state_.ends = {from, onStage(own.to), onStage(own.from + own.length) - from};
}

// Opacity is told at corners: what fades is drawn in strips, each of which does so evenly. Half-way a quarter
// is left, not half: a bright spot would shine on alone, long after what it lies on.
void Painter::quad(const TexturePtr& texture, const std::array<Corner, 4>& corners, const Filter& filter) {
  if (!texture || (state_.clip && state_.clip->empty())) return;
  if (!state_.ends) return add(texture, corners, filter);
  const auto& [from, to, length] = *state_.ends;
  const auto heightOf = [this](const Corner& corner) { return state_.matrix.apply(corner.at).y; };
  const double top = heightOf(corners[0]), height = heightOf(corners[2]) - top;
  const double half = length / 2;
  std::array<double, 8> cuts{0, 1, from - length, from - half, from, to, to + half, to + length};
  for (std::size_t i = 2; i < cuts.size(); ++i)
    cuts[i] = height == 0 ? 0 : std::clamp((cuts[i] - top) / height, 0.0, 1.0);
  std::ranges::sort(cuts);
  for (std::size_t i = 1; i < cuts.size(); ++i) {
    if (cuts[i - 1] == cuts[i]) continue;
    std::array<Corner, 4> strip;
    for (std::size_t corner = 0; corner < 4; ++corner) {
      const std::size_t side = corner % 2;
      strip[corner] = between(corners[side], corners[side + 2], cuts[corner < 2 ? i - 1 : i]);
      const double strength = state_.ends->strength(heightOf(strip[corner]));
      strip[corner].alpha *= strength * strength;
    }
    add(texture, strip, filter);
  }
}

void Painter::add(const TexturePtr& texture, const std::array<Corner, 4>& corners, const Filter& filter) {
  if (!recordings_.empty()) {
    auto placed = corners;
    for (auto& corner : placed) {
      corner.at = state_.matrix.apply(corner.at);
      corner.alpha *= state_.alpha;
    }
    recordings_.back().drawing->pieces.push_back({texture, placed, filter, state_.clip});
    return;
  }
  const auto& whole = texture->gpu();
  if (!whole) return onMissing(texture->sheet());
  const bool opaque = whole->opaque && filter.kind == Filter::Kind::None &&
                      std::all_of(corners.begin(), corners.end(),
                                  [&](const Corner& c) { return c.alpha * state_.alpha >= 1; });
  const Rectangle& uv = texture->uv();
  std::array<Vertex, 4> placed;
  std::transform(corners.begin(), corners.end(), placed.begin(), [&](const Corner& corner) -> Vertex {
    const Point at = state_.matrix.apply(corner.at);
    const double alpha = std::clamp(corner.alpha * state_.alpha, 0.0, 1.0);
    auto channel = [&](int shift) { return std::uint8_t((corner.color >> shift & 255) * alpha + 0.5); };
    return {float(at.x),
            float(at.y),
            float(uv.x + corner.u * uv.width),
            float(uv.y + corner.v * uv.height),
            channel(16),
            channel(8),
            channel(0),
            std::uint8_t(alpha * 255 + 0.5)};
  });
  const Rectangle area = around(placed);
  if (area.intersected({0, 0, width_, height_}).empty()) return;  // out of sight
  const bool small = !whole->shape && isSmall(placed, *whole);
  if (corners_ == Gpu::MOST_CORNERS) flush();
  corners_ += 4;
  const std::size_t call = callFor({whole, filter, state_.clip, opaque, small}, area);
  calls_[call].corners.insert(calls_[call].corners.end(), placed.begin(), placed.end());
  if (opaque && !state_.clip) hideBelow(placed, call);
}

// Less than one pixel of the screen for two of the texture.
bool Painter::isSmall(const std::array<Vertex, 4>& quad, const GpuTexture& texture) const {
  const Vertex &first = quad[0], &last = quad[3];
  const double shown = std::hypot(last.x - first.x, last.y - first.y) * pixelsPerPoint_;
  return std::hypot((last.u - first.u) * texture.width, (last.v - first.v) * texture.height) > 2 * shown;
}

// A quad joins an earlier call of its kind when nothing drawn since then lies below it.
std::size_t Painter::callFor(DrawCall kind, const Rectangle& area) {
  for (std::size_t i = calls_.size(); i-- > 0;) {
    auto& call = calls_[i];
    if (call.texture == kind.texture && call.opaque == kind.opaque && call.small == kind.small &&
        call.clip == kind.clip && call.filter == kind.filter) {
      call.area = call.area.united(area);
      return i;
    }
    if (!call.area.intersected(area).empty()) break;
  }
  kind.area = area;
  calls_.push_back(std::move(kind));
  return calls_.size() - 1;
}

// Once opaque quads fill the screen, alone or one above the other, whatever came before them need not be
// drawn.
void Painter::hideBelow(const std::array<Vertex, 4>& quad, std::size_t call) {
  constexpr float ROUNDING = 0.01f;  // points
  const Vertex &first = quad[0], &last = quad[3];
  const bool turned = first.y != quad[1].y || first.x != quad[2].x;
  if (turned || first.x > ROUNDING || last.x < width_ - ROUNDING) return;
  const bool joins = covered_ && first.y <= covered_->to + ROUNDING && last.y >= covered_->from - ROUNDING;
  const std::size_t corner = calls_[call].corners.size() - quad.size();
  if (!joins) covered_ = {call, corner, first.y, last.y};
  if (call < covered_->call) {
    covered_->call = call;
    covered_->corner = corner;
  }
  covered_->from = std::min(covered_->from, first.y);
  covered_->to = std::max(covered_->to, last.y);
  if (covered_->from > ROUNDING || covered_->to < height_ - ROUNDING) return;
  calls_.erase(calls_.begin(), calls_.begin() + std::ptrdiff_t(covered_->call));
  auto& corners = calls_.front().corners;
  corners.erase(corners.begin(), corners.begin() + std::ptrdiff_t(covered_->corner));
  covered_.reset();  // what comes next may hide this too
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
  if (sent_ == 0) Gpu::clear();
  Gpu::draw(calls_);
  const bool atOnce = sent_ == 0;
  sent_ += int(calls_.size());
  shown_.reset();
  if (atOnce) shown_ = std::move(calls_);
  dropCalls();
}

void Painter::dropCalls() {
  calls_.clear();
  corners_ = 0;
  covered_.reset();
}

std::set<std::string> Painter::sheetsOf(DisplayObject& object) {
  Painter painter;
  FrozenDrawing drawing;
  painter.beginRecording(drawing);
  object.render(painter);
  painter.endRecording();
  std::set<std::string> sheets;
  for (const auto& piece : drawing.pieces) {
    if (!piece.texture->sheet().empty()) sheets.insert(piece.texture->sheet());
  }
  return sheets;
}

void Painter::beginRecording(FrozenDrawing& drawing) {
  drawing.pieces.clear();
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
