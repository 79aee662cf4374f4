#pragma once

namespace quorbel {

// Says where the settings panel shows a "!" because something is new, and remembers it while the panel's tab
// is hidden.
struct PanelMarks {
  bool badge = false, news = false;  // there is a new badge, or news
  bool visible = false;              // the tab is shown, and the tutorial allows marks

  bool onBadges() const { return badge && visible; }
  bool onNews() const { return news && visible; }
  bool onTab() const { return onBadges() || onNews(); }
};

}  // namespace quorbel
