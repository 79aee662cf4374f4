#pragma once

#include <vector>

#include "input/AndroidSpeechStrategy.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"
#include "ui/motion/PopIn.h"

namespace quorbel {

// One question of a form: its caption and, below, the fields to answer in. Beside the caption a good answer
// has its tick. When it is wrong the caption says why, in red, until the player comes back to it.
class FormEntry : public Sprite {
 public:
  using Field = std::shared_ptr<TextInput>;

  virtual std::string text() const = 0;  // empty: no answer
  virtual void text(const std::string& v) = 0;
  bool check();                                               // the answer will do
  void forgive();                                             // nothing is said to be wrong
  void approve();                                             // with the tick, if the answer will do
  void refuse(const std::string& why, unsigned which = ~0U);  // of the fields: 1, 2, 4

  static constexpr const char* WRITING = "writing";    // raised with every letter
  static constexpr const char* ANSWERED = "answered";  // raised when the player has written something
  static double fieldHeight();                         // of the fields: larger where there is room
  static constexpr double SMALL_LETTERS = 28;          // of narrow fields

  const std::vector<Field>& fields() const { return fields_; }
  const SpritePtr& answer() const { return answer_; }  // the fields and all that belongs to them
  Rectangle ownBounds() const override { return {0, 0, width_, CAPTION + fieldHeight_}; }

 protected:
  // `align` is that of the answer, "left" or "center"; captions stand at the left.
  FormEntry(std::string caption, double width, std::string align)
      : word_(std::move(caption)), width_(width), align_(std::move(align)) {}
  void build() override;
  struct Fault {
    std::string why;  // empty: there is no fault
    unsigned which = ~0U;
  };
  virtual Fault fault() = 0;  // may tidy the answer up
  Field addField(const std::string& placeholder, double left, double width, Value style);
  bool isCentred() const { return align_ == "center"; }
  static void write(TextInput& field, const std::string& text);  // nothing: the placeholder
  const std::shared_ptr<PopIn> joy_ = make<PopIn>();             // what leaps when an answer has come

 private:
  static constexpr double CAPTION = 36;
  void say(const std::string& word, std::uint32_t color);

  void onFocusOut();

  std::string word_, before_;  // the caption; what was written when the player came
  double width_, fieldHeight_ = fieldHeight();
  std::string align_;
  TextFieldPtr caption_;
  ImagePtr tick_;  // comes with the fields
  SpritePtr answer_;
  std::vector<Field> fields_;
  std::vector<NineImagePtr> lights_;  // around the fields: golden in use, red when wrong
  std::vector<std::shared_ptr<AndroidSpeechStrategy>> dictations_;  // of the fields
};

using EntryPtr = std::shared_ptr<FormEntry>;

}  // namespace quorbel
