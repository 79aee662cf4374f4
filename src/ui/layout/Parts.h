#pragma once

#include "stage/TextField.h"
#include "ui/Pictures.h"
#include "ui/buttons/ButtonBig.h"
#include "ui/layout/Stack.h"
#include "ui/layout/TextStyle.h"

namespace quorbel {

// The parts that most screens and popups are made of.

inline constexpr TextGlow LETTER_SHADOW{0x123A66, 0.7, 4, 1, 0, 2};  // for white letters

// Makes a text in a box. If it doesn't fit, its letters get smaller.
TextFieldPtr words(const std::string& text, const TextStyle& style, double width, double height);
// Makes a text that is as high as its lines.
TextFieldPtr paragraph(const std::string& text, const TextStyle& style, double width);
std::shared_ptr<Button> button(const std::string& label, double width,
                               EventDispatcher::Listener onClick = nullptr, double height = 90);
// Makes the golden button, the one in a view that leads on. All others are white.
std::shared_ptr<Button> mainButton(const std::string& label, double width,
                                   EventDispatcher::Listener onClick = nullptr, double height = 104);
// Makes the button that leads on from a screen. It is larger and has room for two lines.
std::shared_ptr<ButtonBig> bigButton(const std::string& label, EventDispatcher::Listener onClick = nullptr,
                                     double size = 1);
// Makes a white button look like the big one as long as it is alone in its view. Otherwise it is white and
// `width` wide.
void leadAlone(Button& button, bool alone, double width, double size = 1);
// Puts a part in the middle of a coloured box.
SpritePtr boxed(const DisplayPtr& part, double width, double height, const char* box = "carre_lilac");

}  // namespace quorbel
