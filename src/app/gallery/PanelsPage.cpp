/*
 * Shows named panels two to a row, each scaled to fit and captioned with its texture name.
 */
#include "app/gallery/GalleryPage.h"

#include <algorithm>

#include "ui/Pictures.h"

namespace quorbel {

void showPanels(GalleryPage& page) {
  const std::vector<std::vector<const char*>> rows{
      {"carre_blue", "carre_green"},        {"carre_lilac", "carre_orange"},
      {"carre_red", "duo_green"},           {"question_panel_lilac", "rect_purpur"},
      {"rect_white", "rect_fiolet"},        {"popup_small", "popup_bg_small"},
      {"button", "button_popup"},           {"rect_link_grey", "rect_fb_blue"},
      {"rect_link_red", "rect_link_green"}, {"rect_link_orange", "button_gold"},
      {"textinput_bg", "partager_border"},  {"rect_purpur2", "schampionNameBg"}};
  for (const auto& names : rows) {
    std::vector<GalleryPage::Sample> samples;
    for (const char* name : names) {
      auto sample = panel(name);
      // The smaller ratio wins, so the panel stays within 250 by 150 and keeps its shape. One of
      // 500 by 200 gets min(0.5, 0.75) = 0.5; one of 125 by 50 is enlarged to min(2, 3) = 2.
      sample->scale(std::min(250 / sample->width(), 150 / sample->height()));
      samples.push_back({sample, name});
    }
    page.row(samples);
  }
}

}  // namespace quorbel
