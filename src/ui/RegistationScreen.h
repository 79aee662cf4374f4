#pragma once

#include "core/BaseScreen.h"
#include "ui/buttons/BackButton.h"
#include "ui/layout/DesignPage.h"

namespace quorbel {

// The base of screens that have a title, a back button and one large sheet, like the player's account and his
// list of friends. A subclass says in fill() what stands on the sheet, from top to bottom. `data_` holds the
// parameters that the screen was opened with.
class RegistationScreen : public BaseScreen {
 protected:
  static constexpr double WIDTH = 546;  // the width of what stands on the sheet
  explicit RegistationScreen(std::string titleTexture) : titleTexture_(std::move(titleTexture)) {}

  void build() override;
  void initializeContent() override;
  void onAppearCompleteHandler() override;
  virtual void fill(Column& content) = 0;
  virtual void onBackClick();

  // Goes to the next step if everything is in order. The subclass calls it from its own button.
  void onValidir() {
    if (validate()) gotoNextStep();
  }
  virtual bool validate() { return true; }
  virtual void gotoNextStep() {}

  // Gives the sheet a floor, as popups have it, on which the button that leads on stands.
  void layFloor(const DisplayPtr& standing);
  // Lays a picture on the sheet, from `top` to its lower edge, over those laid before.
  void layGround(const char* picture, double top);

  // Fills these places on the page with pale shapes until the screen has slid in. They stand for parts that
  // come only then, as the sheet would be empty without them.
  void holdPlaces(const std::vector<Rectangle>& places);
  Rectangle placeOf(const DisplayPtr& part) const { return part->bounds(page_.get()); }

  const PagePtr& page() const { return page_; }
  Params data_;

 private:
  std::string titleTexture_;
  PagePtr page_;
  SpritePtr places_;
};

}  // namespace quorbel
