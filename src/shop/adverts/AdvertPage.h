#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// The advert of DevelopmentAdverts, over the whole stage until its cross is touched.
class AdvertPage : public Sprite {
 public:
  explicit AdvertPage(Callback<> closed) : closed_(std::move(closed)) {}

 protected:
  void build() override;

 private:
  void close();

  Callback<> closed_;
};

}  // namespace quorbel
