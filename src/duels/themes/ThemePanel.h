#pragma once

#include <vector>

#include "duels/themes/ThemeButton.h"
#include "stage/TextField.h"

namespace quorbel {

// The board with the four themes. It is hidden below the lower edge of the stage until enter().
class ThemePanel : public Sprite {
 public:
  static constexpr double HEIGHT = 570;  // on the design's page

  const std::vector<std::shared_ptr<ThemeButton>>& buttons() const { return buttons_; }
  void themes(const std::vector<std::string>& labels);  // makes them free; fewer than four have fewer buttons
  void header(const std::string& text) { header_->text(text); }
  double top() const;  // the height of its upper edge on the stage, after enter()
  void leave();        // hides it at once
  void enter(AnimationClock& clock, Callback<> there);
  void hesitate(AnimationClock& clock);  // the free themes hop in turn, as if the game were choosing one
  void settle(AnimationClock& clock);    // stresses the themes that were given out; the others step back
  void makeWay(AnimationClock& clock, bool guideComes);  // hides the lower two while the guide covers them

 protected:
  void build() override;

 private:
  std::vector<std::shared_ptr<ThemeButton>> buttons_;
  SpritePtr lowerRow_;
  TextFieldPtr header_;
};

}  // namespace quorbel
