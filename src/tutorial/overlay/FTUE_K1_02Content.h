#pragma once

#include <array>

#include "tutorial/overlay/SpeechBubbleContent.h"
#include "ui/tokens/MiniToken.h"

namespace quorbel {

// Three lines, each with its token behind the last word: of one, two and three colours.
class FTUE_K1_02Content : public SpeechBubbleContent {
 public:
  void text(const std::string& v) override;
  void fontSize(int v) override;
  void layout(const Rectangle& viewPort) override;
  double wordsHeight() const override;

 protected:
  void build() override;

 private:
  double row() const;  // its height

  static constexpr std::size_t LINES = 3;
  std::array<TextFieldPtr, LINES> lines_;
  std::array<std::shared_ptr<MiniToken>, LINES> tokens_;
};

}  // namespace quorbel
