#include "stage/clips/Clip.h"

#include <cairo.h>

#include <algorithm>

#include "device/contains.h"

namespace quorbel {

namespace {

std::shared_ptr<const ClipSymbol> container() {
  static const auto symbol = std::make_shared<const ClipSymbol>(ClipSymbol{{{}}, {}});
  return symbol;
}

}  // namespace

Clip::Clip() : Clip(container()) {}

Clip::Clip(std::shared_ptr<const ClipSymbol> symbol) : symbol_(std::move(symbol)) { build(); }

void Clip::gotoAndStop(int frame) {
  stop();
  frame = std::clamp(frame, 1, totalFrames());
  if (frame == frame_) return;
  frame_ = frame;
  build();
}

void Clip::gotoAndStop(const std::string& label) {
  stop();
  for (int i = 0; i < totalFrames(); ++i)
    if (symbol_->frames[i].label == label) return gotoAndStop(i + 1);
}

void Clip::build() {
  children_.clear();
  for (const ClipSymbol::Item& item : symbol_->frames[frame_ - 1].items) {
    Child child{&item, nullptr};
    if (item.symbol) {
      child.clip = std::make_unique<Clip>(item.symbol);
      child.clip->name = item.name;
      child.clip->matrix_ = item.matrix;
    }
    children_.push_back(std::move(child));
  }
}

Clip* Clip::getChildAt(int index) const {
  return index >= 0 && index < numChildren() ? children_[index].clip.get() : nullptr;
}

Clip* Clip::getChildByName(const std::string& name) const {
  for (const Child& child : children_)
    if (child.clip && child.clip->name == name) return child.clip.get();
  return nullptr;
}

Clip& Clip::addChildAt(std::unique_ptr<Clip> child, int index) {
  auto at = children_.begin() + std::clamp(index, 0, numChildren());
  return *children_.insert(at, Child{nullptr, std::move(child)})->clip;
}

double Clip::width() const {
  double widest = symbol_->bounds.width;
  if (widest == 0)
    for (const Child& child : children_)
      if (child.clip) widest = std::max(widest, child.clip->width());
  return widest * scaleX * matrix_.xx;
}

void Clip::place(cairo_t* cairo) const {
  cairo_matrix_t matrix;
  cairo_matrix_init(&matrix, matrix_.xx, matrix_.yx, matrix_.xy, matrix_.yy, matrix_.x, matrix_.y);
  cairo_translate(cairo, x, y);
  cairo_transform(cairo, &matrix);
  cairo_scale(cairo, scaleX, scaleY);
}

void Clip::trace(cairo_t* cairo) const {
  cairo_save(cairo);
  place(cairo);
  for (const Child& child : children_) {
    if (child.clip) {
      child.clip->trace(cairo);
    } else {
      for (const ClipShape& shape : *child.item->drawing) shape.trace(cairo);
    }
  }
  cairo_restore(cairo);
}

void Clip::draw(cairo_t* cairo, const ColorTransform& outer) const {
  if (!visible) return;
  const ColorTransform color = colorTransform.inside(outer);
  std::vector<const Clip*> masks;
  for (const Child& child : children_)
    if (child.clip && child.item && !child.item->mask.empty())
      masks.push_back(getChildByName(child.item->mask));

  cairo_save(cairo);
  place(cairo);
  for (const Child& child : children_) {
    if (!child.clip) {
      for (const ClipShape& shape : *child.item->drawing) shape.draw(cairo, color);
      continue;
    }
    if (contains(masks, child.clip.get())) continue;
    cairo_save(cairo);
    const Clip* mask = child.item && !child.item->mask.empty() ? getChildByName(child.item->mask) : nullptr;
    if (mask) {
      cairo_new_path(cairo);
      mask->trace(cairo);
      cairo_clip(cairo);
    }
    child.clip->draw(cairo, color);
    cairo_restore(cairo);
  }
  cairo_restore(cairo);
}

}  // namespace quorbel
