#include "app/gallery/GalleryPage.h"
#include "core/TextsEnum.h"
#include "ui/buttons/ButtonBig.h"
#include "ui/buttons/IconAndTextButton.h"
#include "ui/buttons/LabelScale9Button.h"
#include "ui/buttons/RateFiveStarsButton.h"

namespace quorbel {

namespace {

template <class Kind>
std::shared_ptr<Kind> labelled(const char* text, double width, double height = 90) {
  auto button = make<Kind>();
  button->labelSetup(Value::Map{
      {"fontName", "DINAlternate-Bold"}, {"width", width}, {"height", height}, {"autoSize", "none"}});
  button->text(text);
  return button;
}

}  // namespace

void showButtons(GalleryPage& page) {
  auto down = labelled<Button>("Appuyé", 170);
  down->setStateToDown();
  auto off = labelled<Button>("Inactif", 170);
  off->enabled(false);
  page.row({{labelled<Button>("Jouer", 170), "Button"}, {down, "enfoncé"}, {off, "inactif"}});
  page.row({{make<Button>("Suit son texte"), "Button sans boîte"},
            {labelled<Button>("Un texte bien trop long pour ce petit bouton", 210), "texte trop long"}});
  page.row(
      {{labelled<ButtonBig>("Valider", 300), "ButtonBig 300"}, {labelled<ButtonBig>("Non", 200), "200"}});
  page.row({{make<RateFiveStarsButton>(), "RateFiveStarsButton"}});
  page.row({{make<IconAndTextButton>("icon_fb", "rect_fb_blue", "CONNEXION"), "IconAndTextButton"}});
  page.row(
      {{make<IconAndTextButton>("icon_plus_in_circle", "rect_fb_blue", "Plus de questions pour jouer encore"),
        "IconAndTextButton, texte long"}});
  auto wide = make<LabelScale9Button>(TextsEnum::REPLAY, "button_popup");
  wide->width(300);
  wide->height(100);
  page.row({{make<LabelScale9Button>("OK", "button_popup"), "LabelScale9Button"}, {wide, "élargi"}});
}

}  // namespace quorbel
