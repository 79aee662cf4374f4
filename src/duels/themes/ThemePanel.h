#pragma once

#include <vector>

#include "duels/themes/ThemeButton.h"
#include "stage/TextField.h"

namespace quorbel {

// The board with the four themes. It waits below the lower edge of the stage until it is called.
class ThemePanel : public Sprite {
 public:
  static constexpr double HEIGHT = 570;  // on the design's page

  const std::vector<std::shared_ptr<ThemeButton>>& buttons() const { return buttons_; }
  void themes(const std::vector<std::string>& labels);  // free again; what is missing has no button
  void header(const std::string& text) { header_->text(text); }
  double top() const;  // where it stands once it is there
  void leave();        // out of sight
  void enter(AnimationClock& clock, Callback<> there);
  void hesitate(AnimationClock& clock);                  // a look at each free theme before one is given out
  void settle(AnimationClock& clock);                    // all are given out: the others step back
  void makeWay(AnimationClock& clock, bool guideComes);  // she stands before the lower two

 protected:
  void build() override;

 private:
  std::vector<std::shared_ptr<ThemeButton>> buttons_;
  SpritePtr lowerRow_;
  TextFieldPtr header_;
};

}  // namespace quorbel
