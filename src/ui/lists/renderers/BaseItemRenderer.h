#pragma once

#include <any>

#include "stage/Sprite.h"

namespace quorbel::renderers {

// The base of views that show one item. Their parts are made once, but added and placed anew each time that
// the view comes onto the stage.
class BaseItemRenderer : public Sprite {
 public:
  virtual void data(std::any value) { _data = std::move(value); }
  const std::any& data() const { return _data; }

 protected:
  void build() override {
    prepareComponents();
    addChildren();
    addEventListener(ADDED_TO_STAGE, {this, [this] { onAdded(); }});
    addEventListener(REMOVED_FROM_STAGE, {this, [this] { onRemoved(); }});
  }
  virtual void prepareComponents() {}
  virtual void addChildren() {}
  virtual void layout() {}
  virtual void onAdded() {
    addChildren();
    layout();
  }
  virtual void onRemoved() {}

  std::any _data;
};

}  // namespace quorbel::renderers
