#pragma once

#include "ui/layout/Message.h"
#include "ui/layout/Parts.h"
#include "ui/popups/CommonPopup.h"
#include "ui/popups/Showcase.h"

namespace quorbel {

// The base of most popups: a frame with a title and a cross. A subclass says in fill() what stands in the
// frame, from top to bottom. Springs share the height that is left, or else it stays free at the bottom. The
// shorter the message, the larger are the text of say() and the picture of show(), so that every popup fills
// its frame.
class FramedPopup : public CommonPopup {
 public:
  explicit FramedPopup(std::string titleTexture, Point size = BasicConstants::POPUP_BIG_SIZE,
                       std::string frameTexture = "popup_bg_large", std::string crossTexture = "cross_fiolet")
      : CommonPopup(std::move(frameTexture), std::move(titleTexture), std::move(crossTexture)), size_(size) {}
  void appear() override;

 protected:
  static constexpr double WIDTH = 474;  // the width of what stands in the frame
  static constexpr TextStyle MESSAGE = styles::TEXT.sized(33);
  static constexpr double STANDS = 0.42;  // how much of a button is above the edge of its floor

  virtual void fill(Column& content) = 0;
  void prepareComponents() override;
  void addChildren() override;
  void layout() override;
  void onAppearCompleteHandler() override;
  std::shared_ptr<Showcase> show(Column& content, const DisplayPtr& thing, double least = Showcase::HEIGHT,
                                 const char* frame = "rect_purpur");
  std::shared_ptr<Message> say(Column& content, const TextStyle& style = MESSAGE);
  // Adds a picture that unrolls from the frame's upper edge, behind the title.
  void hang(const char* pictureName);
  // Adds the button that leads on, at the bottom. The frame gets a floor for it to stand on.
  template <class Part>
  std::shared_ptr<Part> stand(Column& content, const std::shared_ptr<Part>& part, double gap = 0) {
    standing(part);
    return content.add(part, gap);
  }
  // Gives a part that was added already such a floor. `above` is how much of the part is above the floor's
  // edge.
  void standing(const DisplayPtr& part, double above = STANDS) {
    standing_ = part;
    stands_ = above;
  }
  void arrange();  // to be called after parts were hidden, shown or resized

 private:
  Point size_;
  ImagePtr hanging_;  // null when nothing hangs
  std::shared_ptr<Column> content_;
  std::shared_ptr<Message> message_;    // the text of say(), if there is one
  std::shared_ptr<Showcase> showcase_;  // the picture of show(), if there is one
  DisplayPtr standing_;                 // the part that stands on the floor, if there is one
  double stands_ = STANDS;
  double least_ = 0;  // the smallest height of the showcase
};

}  // namespace quorbel
