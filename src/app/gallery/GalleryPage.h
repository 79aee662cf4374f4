#pragma once

#include <string>
#include <vector>

#include "stage/Sprite.h"

namespace quorbel {

// One page of the gallery, 640 wide: rows of samples, each with its name beneath.
class GalleryPage : public Sprite {
 public:
  static constexpr double WIDTH = 640, MARGIN = 44;
  struct Sample {
    DisplayPtr object;
    std::string caption;
  };

  void row(const std::vector<Sample>& samples);
  double nextTop() const { return top_; }

 private:
  double top_ = 0;
};

// Each of these fills a page of the gallery.
void showButtons(GalleryPage& page);
void showPictureButtons(GalleryPage& page);
void showSwitches(GalleryPage& page);
void showControls(GalleryPage& page);
void showCredits(GalleryPage& page);
void showInputs(GalleryPage& page);
void showPanels(GalleryPage& page);
void showProducts(GalleryPage& page);
void showAvatars(GalleryPage& page);
void showPlayers(GalleryPage& page);
void showPopups(GalleryPage& page);
void showPlay(GalleryPage& page);
void showAnimations(GalleryPage& page);
void showEasings(GalleryPage& page);
void showList(GalleryPage& page);
void showBackgrounds(GalleryPage& page);
void showFramework(GalleryPage& page);

}  // namespace quorbel
