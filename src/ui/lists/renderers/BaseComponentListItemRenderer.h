#pragma once

#include "stage/ListView.h"

namespace quorbel {

// The base of rows and tiles of a ListView. It is built in three steps: prepareComponents(), addChildren()
// and layout(). The list gets the size that it has then, unless a subclass sets another.
class BaseComponentListItemRenderer : public ItemView {
 public:
  void data(std::any value) override { _data = std::move(value); }
  const std::any& data() const override { return _data; }
  void isSelected(bool v) override { _isSelected = v; }
  void isEnabled(bool v) override { _isEnabled = v; }
  double width() const override { return _width; }
  double height() const override { return _height; }
  using ItemView::height;
  using ItemView::width;
  void validate() override {
    if (_needValidate) update();
  }
  virtual void destroy() {
    _data.reset();
    owner = nullptr;
    _isSelected = _isEnabled = _needValidate = false;
  }

 protected:
  void build() override {
    prepareComponents();
    addChildren();
    layout();
    _width = ItemView::width();
    _height = ItemView::height();
    addEventListener(ADDED_TO_STAGE, {this, [this] { onAdded(); }});
    addEventListener(REMOVED_FROM_STAGE, {this, [this] { onRemoved(); }});
  }
  virtual void prepareComponents() {}
  virtual void addChildren() {}
  virtual void layout() {}
  virtual void onAdded() {}
  virtual void onRemoved() {}
  virtual void update() {}  // redraws the row when _needValidate is set

  std::any _data;
  double _width = 0, _height = 0;
  bool _isSelected = false, _isEnabled = true, _needValidate = false;
};

}  // namespace quorbel
