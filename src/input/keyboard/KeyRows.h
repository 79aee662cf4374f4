#pragma once

#include "input/keyboard/Key.h"

namespace quorbel {

// The keys of one arrangement.
class KeyRows : public Sprite {
 public:
  KeyRows(std::string type, bool dictation) : type_(std::move(type)), dictation_(dictation) {}
  const std::string& type() const { return type_; }
  bool hasDictation() const { return dictation_; }
  // Returns the nearest key, as fast fingers don't hit exactly. Outside the keyboard it is null, except just
  // above the upper row.
  KeyPtr keyAt(Point p) const;
  Rectangle ownBounds() const override { return {0, 0, width_, height_}; }

 protected:
  void build() override;

 private:
  const std::string type_;
  const bool dictation_;
  std::vector<KeyPtr> keys_;
  double width_ = 0, height_ = 0;
};

}  // namespace quorbel
