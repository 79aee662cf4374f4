#pragma once

#include "core/AbstractView.h"
#include "stage/Texture.h"

namespace quorbel {

// The banner for another game, in the lower right corner. A tap opens its page.
class PromoLogo : public AbstractView {
 public:
  PromoLogo(TexturePtr texture, std::string link) : texture_(std::move(texture)), link_(std::move(link)) {}
  void destroy() override { asset()->removeFromParent(true); }

 protected:
  void initializeContent() override;

 private:
  TexturePtr texture_;
  std::string link_;
};

}  // namespace quorbel
