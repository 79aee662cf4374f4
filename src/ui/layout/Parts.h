#pragma once

#include "stage/TextField.h"
#include "ui/Pictures.h"
#include "ui/buttons/ButtonBig.h"
#include "ui/layout/Stack.h"
#include "ui/layout/TextStyle.h"

namespace quorbel {

// The parts that most screens and popups are made of.

inline constexpr TextGlow LETTER_SHADOW{0x123A66, 0.7, 4, 1, 0, 2};  // of white letters

// A text in a box; where it doesn't fit its letters get smaller.
TextFieldPtr words(const std::string& text, const TextStyle& style, double width, double height);
// As high as its text.
TextFieldPtr paragraph(const std::string& text, const TextStyle& style, double width);
std::shared_ptr<Button> button(const std::string& label, double width,
                               EventDispatcher::Listener onClick = nullptr, double height = 90);
// In gold: the one button of a view that leads on. All others are white.
std::shared_ptr<Button> mainButton(const std::string& label, double width,
                                   EventDispatcher::Listener onClick = nullptr, double height = 104);
// The same on a screen, larger; it takes two lines.
std::shared_ptr<ButtonBig> bigButton(const std::string& label, EventDispatcher::Listener onClick = nullptr,
                                     double size = 1);
// A white button of that width looks like the big one while it is the only one that a view shows.
void leadAlone(Button& button, bool alone, double width, double size = 1);
// A part in the middle of a coloured box.
SpritePtr boxed(const DisplayPtr& part, double width, double height, const char* box = "carre_lilac");

}  // namespace quorbel
