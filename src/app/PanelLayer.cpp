/*
 * Draws the settings panel, cut off at the left edge of the page that slides in over it.
 */
#include "app/PanelLayer.h"

#include <algorithm>

#include "core/Dimension.h"
#include "notes/SettingsNotes.h"
#include "stage/Painter.h"

namespace quorbel {

void PanelLayer::render(Painter& painter) {
  const auto page = page_.lock();
  const bool covered = page && SettingsPanelState::type == SettingsPanelState::CLOSE;
  // With the page at x 200, the panel shows from 0 to 200; a negative x gives width zero.
  if (covered) painter.pushClip({0, 0, std::max(page->x(), 0.0), double(Dimension::stageHeight())});
  Sprite::render(painter);
  if (covered) painter.popClip();
}

}  // namespace quorbel
