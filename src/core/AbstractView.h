#pragma once

#include "core/Core.h"
#include "stage/Sprite.h"

namespace quorbel {

// Base of everything that owns a display object: screens, popups, panels. Content is made in
// initializeContent(), once, when the view is made.
class AbstractView : public Core {
 public:
  explicit AbstractView(SpritePtr asset = nullptr) : asset_(std::move(asset)) {}
  const SpritePtr& asset() const { return asset_; }
  const std::string& viewName() const { return viewName_; }

 protected:
  void build() override;
  virtual void initializeContent() {}

 private:
  SpritePtr asset_;
  std::string viewName_;
};

}  // namespace quorbel
