/*
 * Sets up a text input for at most 50 characters and ties a speech strategy to it, whose completed
 * speech raises a CHANGE event on the field. Whoever hears the event reads the text through
 * wanted(), which returns it trimmed.
 */
#include "social/gifts/SearchField.h"

#include "core/Config.h"
#include "core/ScaleAssets.h"
#include "core/TextUtils.h"

namespace quorbel {

SearchField::SearchField() : TextInput(ScaleAssets::get9Texture("textinput_bg")) {}

void SearchField::build() {
  TextInput::build();
  setup(Value::Map{{"fontFamily", Config::fontFamily()},
                   {"fontSize", 30},
                   {"leftPadding", 23},
                   {"rightPadding", 23},
                   {"maxChars", 50},
                   {"softKeyboardType", Config::textSoftKeyboardType()}});
  dictation_ = make<AndroidSpeechStrategy>();
  dictation_->init(sharedOf(this));
  dictation_->setCompleteSpeechCallback({this, [this] { dispatchEvent(IEngineTextField::CHANGE); }});
  addEventListener(NativeTextHost::RETURN, {this, [this] { resetFocus(); }});  // the keyboard covers friends
  // The setup ends with the prompt in place, the same state to which a later clear() returns.
  clear();
}

// Keyboards on a screen write a blank behind each word that they complete.
std::string SearchField::wanted() const { return isEmpty() ? "" : TextUtils::trimmed(text()); }

void SearchField::clear() { setInitText("Chercher un ami...", true); }

}  // namespace quorbel
