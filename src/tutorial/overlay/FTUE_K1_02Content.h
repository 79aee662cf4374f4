#pragma once

#include <array>

#include "tutorial/overlay/SpeechBubbleContent.h"
#include "ui/tokens/MiniToken.h"

namespace quorbel {

// What the speech bubble holds for the message "FTUE-K1-02": three lines, each with a token behind its last
// word. The tokens have one, two and three colours.
class FTUE_K1_02Content : public SpeechBubbleContent {
 public:
  void text(const std::string& v) override;
  void fontSize(int v) override;
  void layout(const Rectangle& viewPort) override;
  double wordsHeight() const override;

 protected:
  void build() override;

 private:
  double row() const;  // the height of a line

  static constexpr std::size_t LINES = 3;
  std::array<TextFieldPtr, LINES> lines_;
  std::array<std::shared_ptr<MiniToken>, LINES> tokens_;
};

}  // namespace quorbel
