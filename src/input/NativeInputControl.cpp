#include "input/NativeInputControl.h"

#include "core/Constants.h"
#include "core/Dimension.h"
#include "core/Platform.h"
#include "core/ScaleAssets.h"
#include "input/AndroidSpeechStrategy.h"
#include "stage/Stage.h"
#include "stage/Tween.h"

namespace quorbel {

namespace {
constexpr const char* COLOURS[] = {"carre_lilac", "carre_blue", "carre_orange", "carre_green", "carre_red"};
constexpr double DESIGN_HEIGHT = 104;
constexpr std::uint32_t DEEPER = 0xB08CC8;  // behind the placeholder, which is pale
}  // namespace

NativeInputControl::NativeInputControl(int state)
    : TextInput(ScaleAssets::get9Texture(COLOURS[0])),
      state_(state),
      hotspot_(picture("hotspot")),
      speech_(Platform::isIOS() ? make<BaseSpeechStrategy>() : make<AndroidSpeechStrategy>()) {}

void NativeInputControl::build() {
  TextInput::build();
  background().corners(Dimension::relativeScale());
  addChildAt(hotspot_, 1);
  setup(Value::Map{{"fontFamily", "DINPro-Medium"},
                   {"textAlign", "center"},
                   {"fontSize", 44},
                   {"color", 0xFFFFFF},
                   {"leftPadding", 26},
                   {"rightPadding", 26},
                   {"maxChars", LONGEST_ANSWER}});
  speech_->init(sharedOf(this));
  speech_->setFirstChangeCallback({this, &NativeInputControl::updateAfterFirstChange});
  speech_->setCompleteSpeechCallback({this, [this] { dispatchEvent(RETURN); }});
  state(state_);
}

void NativeInputControl::state(int v) {
  state_ = v;
  if (!isOpen()) speech_->stopWaitingForDictionary();
  if (v >= 0 && v < int(std::size(COLOURS))) background().texture(ScaleAssets::get9Texture(COLOURS[v]));
  background().color(isOpen() ? DEEPER : 0xFFFFFF);
  setInputAreaVisible(isOpen());
  resetFocus();
}

void NativeInputControl::setInitText(const std::string& v, bool setToTF) {
  autoScale(true);
  TextInput::setInitText(v, setToTF);
}

void NativeInputControl::fadeTextIn() {
  constexpr double SECONDS = 0.25;
  field().alpha(0);
  Stage::current()->clock()->tween(&field(), SECONDS)->alpha(1);
}

void NativeInputControl::waitToChange() {
  field().pinCaret();
  speech_->startWaitingForFirstChange();
  field().enterTypedAhead();
}

// Tells of the change a second time: the first time the text still had the placeholder in it.
void NativeInputControl::updateAfterFirstChange(const std::string& entered) {
  text(entered);
  dispatchEvent(IEngineTextField::CHANGE);
}

void NativeInputControl::layout() {
  TextInput::layout();
  const double scale = background().height() / DESIGN_HEIGHT;
  hotspot_->scale(1.2 * scale);
  hotspot_->place(background().width() - 22 * scale - hotspot_->width(), 14 * scale);
  // It goes out when the answer reaches below it.
  const double end = (background().width() + field().textWidth(field().fontSize())) / 2;
  hotspot_->alpha(!isEmpty() && end > hotspot_->x() ? 0 : Constants::HOTSPOT_ALPHA);
}

void NativeInputControl::hideTextField() {
  TextInput::hideTextField();
  field().dropTypedAhead();
  speech_->stopWaitingForFirstChange();
  speech_->stopWaitingForDictionary();
}

void NativeInputControl::hideKeyboard() {
  TextInput::hideKeyboard();
  field().dropTypedAhead();
  speech_->stopWaitingForFirstChange();
  speech_->stopWaitingForDictionary();
}

void NativeInputControl::onFocusOut() {
  speech_->stopWaitingForFirstChange();
  TextInput::onFocusOut();
}

}  // namespace quorbel
