#pragma once

#include "ui/layout/Message.h"
#include "ui/layout/Parts.h"
#include "ui/popups/CommonPopup.h"
#include "ui/popups/Showcase.h"

namespace quorbel {

// The frame with a title and a cross, for popups that say what stands in it from top to bottom. What fill()
// leaves out of the frame's height is shared by its springs, or stays free below. The less there is to read
// the larger are the text of say() and the picture of show(), so that all popups breathe alike.
class FramedPopup : public CommonPopup {
 public:
  explicit FramedPopup(std::string titleTexture, Point size = BasicConstants::POPUP_BIG_SIZE,
                       std::string frameTexture = "popup_bg_large", std::string crossTexture = "cross_fiolet")
      : CommonPopup(std::move(frameTexture), std::move(titleTexture), std::move(crossTexture)), size_(size) {}
  void appear() override;

 protected:
  static constexpr double WIDTH = 474;  // of what stands in the frame
  static constexpr TextStyle MESSAGE = styles::TEXT.sized(33);
  static constexpr double STANDS = 0.42;  // of a button

  virtual void fill(Column& content) = 0;
  void prepareComponents() override;
  void addChildren() override;
  void layout() override;
  void onAppearCompleteHandler() override;
  std::shared_ptr<Showcase> show(Column& content, const DisplayPtr& thing, double least = Showcase::HEIGHT,
                                 const char* frame = "rect_purpur");
  std::shared_ptr<Message> say(Column& content, const TextStyle& style = MESSAGE);
  void hang(const char* pictureName);  // from the frame's upper edge, behind the title; it unrolls
  // The part that leads on, at the bottom: it stands on a floor of its own.
  template <class Part>
  std::shared_ptr<Part> stand(Column& content, const std::shared_ptr<Part>& part, double gap = 0) {
    standing(part);
    return content.add(part, gap);
  }
  // The same for one that has its place; so much of it is above the floor's edge.
  void standing(const DisplayPtr& part, double above = STANDS) {
    standing_ = part;
    stands_ = above;
  }
  void arrange();  // after parts were hidden, shown or have another size

 private:
  Point size_;
  ImagePtr hanging_;  // if something does
  std::shared_ptr<Column> content_;
  std::shared_ptr<Message> message_;    // if it has one that grows
  std::shared_ptr<Showcase> showcase_;  // if it has one that grows
  DisplayPtr standing_;                 // if something stands at the bottom
  double stands_ = STANDS;
  double least_ = 0;  // of the showcase's height
};

}  // namespace quorbel
