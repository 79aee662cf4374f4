/*
 * Draws a full-stage test advert with a heading, a picture and a slogan, and reports once when its
 * cross is touched.
 */
#include "shop/adverts/AdvertPage.h"

#include "core/Dimension.h"
#include "stage/Quad.h"
#include "ui/buttons/TextureButton.h"
#include "ui/layout/DesignPage.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr std::uint32_t UPPER = 0xFFE3B0, LOWER = 0xF2A65A;
constexpr TextStyle INK{"Inter-SemiBold", 34, 0x6B2F0B};
constexpr double WIDTH = 540, CHAIR = 360;
}  // namespace

void AdvertPage::build() {
  auto paper = make<Quad>(Dimension::stageWidth(), Dimension::stageHeight(), UPPER);
  // Only the lower corners change colour, so the sheet blends from UPPER at the top to LOWER at
  // the bottom.
  for (const auto corner : {Quad::BottomLeft, Quad::BottomRight}) paper->corner(corner, LOWER);
  const auto page = make<DesignPage>();
  const auto content = page->column(60, 60);
  content->add(words("Publicité d'essai", INK.sized(26), WIDTH, 40));
  content->spring();
  content->add(words("Fauteuils Grandsiège", {"Candice", 60, INK.color}, WIDTH, 90));
  const auto chair = picture("advert_chair");
  // Makes the chair CHAIR high whatever size the picture has: a height of 720 gives a scale of
  // 0.5.
  chair->scale(CHAIR / chair->height());
  content->add(chair, 40);
  content->add(paragraph("Les champions s'y installent.\nÀ vous de les en déloger.", INK, WIDTH), 40);
  content->spring();
  content->arrange();
  const auto cross = make<TextureButton>(textureNamed("cross_fiolet"));
  cross->name("Fermer la publicité");
  cross->place(DesignPage::WIDTH - cross->width() - 24, 24);
  cross->addEventListener(BaseButton::CLICK, {this, &AdvertPage::close});
  page->addChild(cross);
  addChildren(paper, page);
}

void AdvertPage::close() {
  // The callback is moved out first, so a second touch finds none left to call.
  const auto closed = std::exchange(closed_, {});
  // Leaving the parent may drop the last reference to the page, so this one keeps it alive until
  // the method ends.
  const auto kept = shared_from_this();
  removeFromParent(true);
  closed();
}

}  // namespace quorbel
