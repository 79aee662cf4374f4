#pragma once

#include <functional>
#include <optional>
#include <string>

#include "device/Value.h"
#include "stage/Sprite.h"
#include "stage/Texture.h"

namespace quorbel {

// A text input as forms and popups see it. The folder `input/`, which makes the inputs, fills in `provider`
// and `dictation` at start-up.
class ITextInput : public Sprite {
 public:
  static constexpr const char* DICTATION = "dic";  // the player wants to speak instead of typing

  using Provider = std::function<std::shared_ptr<ITextInput>(const NineTexture& background)>;
  using Heard = Callback<const std::optional<std::string>&>;  // nothing when the player gives up
  static inline Provider provider;
  static inline std::function<void(Heard)> dictation;

  virtual void editable(bool v) = 0;
  virtual void setup(const Value& settings) = 0;          // font, colour, paddings and the like by name
  virtual void setInitText(const std::string& text) = 0;  // shown while the field is empty
  virtual const std::string& text() const = 0;
  virtual void text(const std::string& v) = 0;
  virtual void resetFocus(bool hideKeyboard = true) = 0;
  virtual void setInputAreaVisible(bool visible) = 0;
};

using TextInputPtr = std::shared_ptr<ITextInput>;

}  // namespace quorbel
