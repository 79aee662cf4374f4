#pragma once

#include "core/BaseScreen.h"
#include "ui/buttons/BackButton.h"
#include "ui/layout/DesignPage.h"

namespace quorbel {

// The frame of the screens about people: a title, the way back and a large sheet, on which a screen says in
// fill() what stands there from top to bottom. `data` are the parameters it is opened with.
class RegistationScreen : public BaseScreen {
 protected:
  static constexpr double WIDTH = 546;  // of what stands on the sheet
  explicit RegistationScreen(std::string titleTexture) : titleTexture_(std::move(titleTexture)) {}

  void build() override;
  void initializeContent() override;
  void onAppearCompleteHandler() override;
  virtual void fill(Column& content) = 0;
  virtual void onBackClick();

  // What a screen's own "go on" does: goes there when everything is in order.
  void onValidir() {
    if (validate()) gotoNextStep();
  }
  virtual bool validate() { return true; }
  virtual void gotoNextStep() {}

  void layFloor(const DisplayPtr& standing);        // as in popups, what leads on stands on the sheet's floor
  void layGround(const char* picture, double top);  // from there to the sheet's foot, over earlier ones

  // What comes only after the screen has pale shapes in its places on the page meanwhile, so that the sheet
  // isn't empty.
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
