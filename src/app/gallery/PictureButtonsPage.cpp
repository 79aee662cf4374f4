/*
 * Shows the buttons that are made from pictures, a row for each kind or pair of states, captioned
 * mostly with the class name. Samples go straight to the page, except the back button, which
 * onViolet() first sets on a coloured card.
 */
#include "app/gallery/GalleryPage.h"
#include "ui/buttons/BackButton.h"
#include "ui/buttons/IconButton.h"
#include "ui/buttons/LabelButton.h"
#include "ui/buttons/LabelTextureButton.h"
#include "ui/buttons/Scale9Button.h"
#include "ui/buttons/ToggleButton.h"

namespace quorbel {

namespace {

DisplayPtr onViolet(const DisplayPtr& white) {
  auto card = make<Sprite>();
  card->addChild(panel("rect_fiolet", 140, 90));
  // Centred across the 140, but against 84 of the 90 in height, so it sits 3 above the middle. A
  // button of 40 by 44 goes to (50, 20).
  white->place((140 - white->width()) / 2, (84 - white->height()) / 2);
  card->addChild(white);
  return card;
}

}  // namespace

void showPictureButtons(GalleryPage& page) {
  page.row({{make<CustomButton>("cross_fiolet"), "CustomButton"},
            {onViolet(make<BackButton>()), "BackButton"},
            {make<ToggleButton>("switch_unactive_big", "switch_active_big"), "ToggleButton"}});
  page.row({{make<TextureButton>(textureNamed("logo_mini")), "TextureButton"},
            {make<TextureButton>(textureNamed("logo_mini"), true), "qui respire"}});
  page.row({{make<LabelTextureButton>(textureNamed("carre_blue"), "Paris", "DINAlternate-Bold", 44),
             "LabelTextureButton"}});
  page.row({{make<LabelButton>("+", "small_button"), "LabelButton"}});
  // Both samples come from the same steps, so the enabled state is the one difference to be seen
  // between them.
  auto icon = [](bool enabled) {
    auto button = make<IconButton>(textureNamed("carre_icon"), textureNamed("news_gift"));
    button->setIconScale(1);
    button->enabled(enabled);
    return button;
  };
  page.row({{icon(true), "IconButton"}, {icon(false), "inactif"}});
  page.row({{make<Scale9Button>("rect_link_grey"), "Scale9Button"}});
}

}  // namespace quorbel
