/*
 * Puts a DemoScene on the page, clipped to 640 by 760 and scaled to 0.86.
 */
#include "app/gallery/DemoScene.h"
#include "app/gallery/GalleryPage.h"

namespace quorbel {

void showFramework(GalleryPage& page) {
  auto scene = make<DemoScene>();
  scene->clipRect(Rectangle{0, 0, GalleryPage::WIDTH, 760});
  scene->scale(0.86);
  page.row({{scene, "touchez, glissez"}});
}

}  // namespace quorbel
