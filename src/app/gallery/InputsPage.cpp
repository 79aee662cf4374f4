/*
 * Shows answer inputs in states 0 to 4 and two form fields. answer() and formField() each create
 * an input, size it, style it and give it a hint, and showInputs() arranges them in rows. The
 * first input also takes the focus once it is on the stage.
 */
#include "app/gallery/GalleryPage.h"
#include "core/Config.h"
#include "core/ScaleAssets.h"
#include "input/NativeInputControl.h"

namespace quorbel {

namespace {

std::shared_ptr<NativeInputControl> answer(int state, const char* text, const char* name = "") {
  auto input = make<NativeInputControl>(state);
  input->width(474);
  input->height(104);
  // The hint has its own size and colour, apart from those of typed text; state 1 gets a different
  // hint colour from the others.
  input->setup(Value::Map{
      {"fontFamily", Config::fontFamily()},
      {"color", 0xFFFFFF},
      {"fontSize", 42},
      {"initTextData", Value::Map{{"fontSize", 40}, {"color", state == 1 ? 0xB2D5E9 : 0xE7B4FF}}}});
  input->setInitText("Saisissez votre réponse", true);
  // An empty string means that no text is set, so the input is left with its hint.
  if (*text) input->text(text);
  if (*name) input->name(name);
  return input;
}

std::shared_ptr<TextInput> formField(const char* name, const char* hint, Value style = {}) {
  auto input = make<TextInput>(ScaleAssets::get9Texture("textinput_bg"));
  input->width(250);
  input->height(64);
  input->name(name);
  // The font size is added to whatever style the caller passed, so a field names just what is
  // special to it, such as a character restriction or password display.
  style.set("fontSize", 28);
  input->setup(style);
  input->setInitText(hint, true);
  return input;
}

}  // namespace

void showInputs(GalleryPage& page) {
  const auto typed = answer(0, "", "Réponse");
  // Focus has to wait for this event because the page is filled before the gallery adds it to the
  // stage. The listener holds a raw pointer, so the input doesn't own itself through its own
  // listener.
  typed->addEventListener(DisplayObject::ADDED_TO_STAGE, {typed.get(), [input = typed.get()] {
                                                            input->assigneFocus();
                                                            input->setInitText("Saisissez votre réponse",
                                                                               true);
                                                            input->waitToChange();
                                                          }});
  page.row({{typed, "à remplir"}});
  page.row({{answer(1, ""), "dans un duel"}});
  page.row({{answer(2, "La bataille de Marignan"), "donnée"}});
  page.row({{answer(3, "L’Organisation des Nations unies pour l’éducation, la science et la culture"),
             "juste, très longue"}});
  page.row({{answer(4, "Éléonore"), "fausse"}});
  page.row({{formField("E-mail", "e-mail", Value::Map{{"restrict", "A-Z a-z 0-9 . @"}}), "formulaire"},
            {formField("Mot de passe", "Password", Value::Map{{"displayAsPassword", true}}), "caché"}});
}

}  // namespace quorbel
