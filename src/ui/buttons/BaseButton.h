#pragma once

#include <string>

#include "ui/motion/Jelly.h"

namespace quorbel {

// The base of buttons. It squashes under the finger and raises "click" when the finger is lifted inside it.
class BaseButton : public Jelly {
 public:
  static constexpr const char* CLICK = "click";
  using Jelly::Jelly;

  bool enabled() const { return enabled_; }
  virtual void enabled(bool v) { enabled_ = v; }
  const std::string& data() const { return data_; }  // any text that the owner keeps with the button
  void data(std::string v) { data_ = std::move(v); }
  DisplayObject* hitNear(Point p) override;
  void dispose() override;

 protected:
  void build() override;
  virtual void addedToStageHandler();
  virtual void removedFromStageHandler();
  virtual void button_touchHandler(const Touch& touch);
  Rectangle touchArea() const;  // what is drawn and the hit area, at least a fingertip wide and high
  bool endsInside(const Touch& touch) const;

 private:
  bool enabled_ = true;
  std::string data_;
};

}  // namespace quorbel
