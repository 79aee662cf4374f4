#include "core/ScaleAssets.h"

#include <cairo.h>

#include <map>

#include "core/Dimension.h"
#include "core/Game.h"

namespace quorbel {

namespace {

// The part of each picture that is stretched, in points.
const std::pair<const char*, Rectangle> CENTRES[] = {
    {"button", {92, 70, 1, 1}},
    {"button_popup", {60, 42, 1, 1}},
    {"button_gold", {60, 42, 1, 1}},
    {"carre_blue", {40, 40, 216, 70}},
    {"carre_green", {40, 40, 216, 70}},
    {"carre_lilac", {40, 40, 216, 70}},
    {"carre_orange", {40, 40, 216, 70}},
    {"carre_red", {40, 40, 216, 70}},
    {"golden_light", {89, 89, 2, 2}},
    {"question_panel_lilac", {60, 60, 488, 194}},
    {"button_grey", {40, 40, 187, 12}},
    {"bar_gold", {11, 11, 2, 2}},
    {"bar_track", {11, 11, 2, 2}},
    {"textinput_bg", {20, 22, 4, 2}},
    {"textinput_focus", {36, 38, 4, 2}},
    {"rect_purpur", {68, 62, 12, 12}},
    {"rect_blue_medium", {68, 62, 12, 12}},
    {"goldRect", {68, 62, 12, 12}},
    {"rect_purpur2", {32, 42, 479, 24}},
    {"popup_bg_small", {50, 40, 430, 20}},
    {"popup_bg_large", {50, 65, 412, 378}},
    {"rect_fb_blue", {50, 40, 330, 27}},
    {"partager_border", {8, 8, 9, 9}},
    {"popup_small", {36, 35, 414, 4}},
    {"rect_link_red", {90, 40, 290, 27}},
    {"rect_link_blue", {90, 40, 290, 27}},
    {"rect_link_green", {90, 40, 290, 27}},
    {"rect_link_grey", {90, 40, 290, 27}},
    {"rect_link_orange", {90, 40, 290, 27}},
    {"rect_link_violet", {90, 40, 290, 27}},
    {"panel_board", {40, 40, 40, 40}},
    {"news_stub", {26, 26, 22, 85}},
    {"news_drape", {1, 10, 68, 20}},
    {"rect_white", {26, 26, 195, 85}},
    {"rect_fiolet", {26, 26, 195, 85}},
    {"popup_floor", {40, 30, 80, 20}},
    {"sheet_foot", {40, 30, 80, 20}},
    {"shop_redCircle", {54.5, 51.5, 1, 1}},
    {"shop_button_default", {60, 36, 400, 16}},
    {"shop_button_purpur", {60, 36, 400, 16}},
    {"shop_button_gray", {60, 36, 400, 16}},
    {"shop_button_promo", {60, 60, 400, 86}},
    {"shop_room", {32, 32, 40, 176}},
    {"shop_button_treasure", {60, 46, 408, 6}},
    {"shop_button_promo_pink", {60, 60, 400, 86}},
    {"shop_rect_pink", {68, 62, 12, 12}},
    {"duo_green", {40, 40, 390, 50}},
    {"schampionNameBg", {23, 16, 186, 48}},
    {"spot_ring", {63.5, 63.5, 1, 1}},
    {"speechbubble", {96, 42, 340, 52}},
};

std::map<std::string, NineTexture>& table() {
  static std::map<std::string, NineTexture> textures;
  return textures;
}

// A disc 16 points wide: stretched, a white panel with round corners.
NineTexture disc(double alpha) {
  const double scale = Dimension::stageScale();
  const int size = int(16 * scale);
  Bitmap bitmap(size, size);
  bitmap.draw([&](cairo_t* cairo) {
    cairo_set_source_rgba(cairo, 1, 1, 1, alpha);
    cairo_arc(cairo, size / 2.0, size / 2.0, size / 2.0, 0, 6.2832);
    cairo_fill(cairo);
  });
  return {Texture::fromBitmap(bitmap, scale), {7, 7, 2, 2}};
}

}  // namespace

void ScaleAssets::build() {
  table().clear();
  for (const auto& [name, centre] : CENTRES) table()[name] = {Game::assets().picture(name), centre};
  table()["roundRect_white_alpha05"] = disc(0.5);
  table()["roundRect_white"] = disc(1);
}

NineTexture ScaleAssets::get9Texture(const std::string& name) {
  const auto found = table().find(name);
  return found == table().end() ? NineTexture{} : found->second;
}

}  // namespace quorbel
