#pragma once

#include <functional>

#include "stage/ListView.h"
#include "ui/motion/AnimationPool.h"

namespace quorbel {

// Makes the tiles of a list and lets them pop in one after another, in the order in which they came to the
// stage.
class TilePool : public AnimationPool {
 public:
  using Maker = std::function<std::shared_ptr<ItemView>()>;
  TilePool(Maker maker, std::string names, double scale = 1)
      : maker_(std::move(maker)), names_(std::move(names)) {
    startScale = 0.01;
    endScale = scale;
  }

  std::shared_ptr<ItemView> getItem();
  void startApear(double delay = 0.06, Callback<> callback = nullptr);
  void releaseAll();  // disposes the tiles

 private:
  void hide(const std::shared_ptr<ItemView>& item);  // until its turn comes to pop in
  void onAppeared();

  Maker maker_;
  std::string names_;  // each tile is called this and a number
  std::vector<std::shared_ptr<ItemView>> items_;
  Callback<> callback_;
};

}  // namespace quorbel
