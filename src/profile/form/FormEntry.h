#pragma once

#include <vector>

#include "input/AndroidSpeechStrategy.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"
#include "ui/motion/PopIn.h"

namespace quorbel {

// One question of a form: a caption and, below it, the fields for the answer. A right answer gets a tick
// beside the caption. After a wrong one the caption says in red what is wrong, until the player comes back.
class FormEntry : public Sprite {
 public:
  using Field = std::shared_ptr<TextInput>;

  virtual std::string text() const = 0;  // empty: no answer
  virtual void text(const std::string& v) = 0;
  bool check();    // returns whether the answer is right, and shows the tick or what is wrong
  void forgive();  // shows the usual caption instead of what is wrong
  void approve();  // shows the tick if the answer is right
  // Shows what is wrong. `which` adds up the wrong fields: 1 is the first, 2 the second, 4 the third.
  void refuse(const std::string& why, unsigned which = ~0U);

  static constexpr const char* WRITING = "writing";    // raised with every letter
  static constexpr const char* ANSWERED = "answered";  // raised when the player has finished a new answer
  static double fieldHeight();                         // the higher the stage, the higher the fields
  static constexpr double SMALL_LETTERS = 28;          // font size in narrow fields

  const std::vector<Field>& fields() const { return fields_; }
  const SpritePtr& answer() const { return answer_; }  // the fields and all that belongs to them
  Rectangle ownBounds() const override { return {0, 0, width_, CAPTION + fieldHeight_}; }

 protected:
  // `align` is for the answer, "left" or "center". The caption is always on the left.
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
  static void write(TextInput& field, const std::string& text);  // an empty text brings the placeholder back
  const std::shared_ptr<PopIn> joy_ = make<PopIn>();  // parts that leap when the player has answered

 private:
  static constexpr double CAPTION = 36;
  void say(const std::string& word, std::uint32_t color);

  void onFocusOut();

  std::string word_, before_;  // the caption; the answer before the player has changed it
  double width_, fieldHeight_ = fieldHeight();
  std::string align_;
  TextFieldPtr caption_;
  ImagePtr tick_;  // a child of answer_, so that both appear together
  SpritePtr answer_;
  std::vector<Field> fields_;
  std::vector<NineImagePtr> lights_;  // around the fields: golden in use, red when wrong
  std::vector<std::shared_ptr<AndroidSpeechStrategy>> dictations_;  // one for each field
};

using EntryPtr = std::shared_ptr<FormEntry>;

}  // namespace quorbel
