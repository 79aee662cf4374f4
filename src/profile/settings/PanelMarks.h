#pragma once

namespace quorbel {

// Which "!" the panel shows. What is new is remembered while its tab is hidden.
struct PanelMarks {
  bool badge = false, news = false;  // something new there
  bool visible = false;              // the tab is shown, and the tutorial allows marks

  bool onBadges() const { return badge && visible; }
  bool onNews() const { return news && visible; }
  bool onTab() const { return onBadges() || onNews(); }
};

}  // namespace quorbel
