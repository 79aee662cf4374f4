/*
 * Tests the account form on a stage of 480 by 800: which profiles check() accepts, what it says
 * about the others, and whether show() and writeTo() carry the input through unchanged. A second
 * part moves through the fields by keyboard while half of the stage counts as covered. The date
 * test needs no form and calls the validation directly.
 */
#include "profile/form/AccountForm.h"

#include "player/UserInfo.h"

#include "profile/form/DateInputControl.h"
#include "profile/form/DateMaskController.h"
#include "profile/form/FormKeys.h"
#include "profile/form/Questions.h"
#include "ui/UiTest.h"

namespace quorbel {

namespace {

// On a small phone.
struct AccountFormTest : UiTest {
  // A row ties a member of LocalPlayerInfo to its control, which is how show() and writeTo() can
  // pass a whole profile. The form starts at 300 of 800, close to the half that the key test
  // treats as covered by a keyboard.
  AccountFormTest() : UiTest(480, 800) {
    form_->row({{&LocalPlayerInfo::name, make<TextEntry>(questions::name(), 400)}});
    form_->row({{&LocalPlayerInfo::birthdate, make<DateInputControl>("ANNIVERSAIRE", 400)}});
    form_->row({{&LocalPlayerInfo::email, make<TextEntry>(questions::email(), 400)}});
    form_->optIns();
    form_->arrange();
    form_->y(300);
    page_->addChild(form_);
    stage_->addChild(page_);
  }
  static LocalPlayerInfo profile(const std::string& name, const std::string& birthdate = "",
                                 const std::string& email = "") {
    LocalPlayerInfo made;
    made.name = name, made.birthdate = birthdate, made.email = email;
    return made;
  }
  // A press is a down event and an up event. The half second of frames afterwards gives the page
  // time to move before positions are measured.
  void key(const std::string& name, bool shift = false) {
    for (const auto kind : {Kind::KeyDown, Kind::KeyUp}) {
      WindowEvent event{kind};
      event.text = name, event.shift = shift && kind == Kind::KeyDown;  // released first
      stage_->handle(event);
    }
    frames(0.5);
  }

  SpritePtr page_ = make<Sprite>();
  std::shared_ptr<AccountForm> form_ = make<AccountForm>(440);
};

}  // namespace

TEST_F(AccountFormTest, SaysWhatIsWrongAndKeepsWhatWasWritten) {
  auto wantsMail = profile("Zoé");
  wantsMail.subsTips = true;
  // An empty message means that check() must accept the profile. Dates are written day-month-year,
  // so "--1990" has a year but neither day nor month. A name of plain and no-break spaces counts
  // as no name.
  const struct {
    LocalPlayerInfo written;
    const char* said;  // nothing: it will do
  } cases[] = {
      {profile("Zoé"), ""},
      {profile("Zoé", "5-3-1990", "moi@exemple.fr"), ""},
      {profile(""), "Écrivez d’abord votre pseudo"},
      {profile(" \u00A0 "), "Écrivez d’abord votre pseudo"},
      {profile(std::string(200, 'w')), "Trop long : 30 caractères au plus"},
      {profile("Zoé", "31-2-1990"), "Cette date n’existe pas"},
      {profile("Zoé", "--1990"), "La date est incomplète"},
      {profile("Zoé", "", "moi.exemple.fr"), "Adresse à vérifier : nom@exemple.fr"},
      {wantsMail, "Il nous faut une adresse où vous écrire"},
  };
  for (const auto& [written, said] : cases) {
    form_->show(written);
    EXPECT_EQ(form_->check(), !*said) << written.name << written.birthdate << written.email;
    EXPECT_TRUE(seesText(*stage_, said)) << said;
    // The input is written into a blank profile even after a refusal. Wrong dates and addresses
    // must come back as they were typed, so that the player can correct them instead of starting
    // over.
    LocalPlayerInfo kept;
    form_->writeTo(kept);
    EXPECT_EQ(kept.birthdate, written.birthdate);
    EXPECT_EQ(kept.email, written.email);
    EXPECT_EQ(kept.subsTips, written.subsTips);
    // Showing a profile again must take the old message away. Accepted cases have no message to
    // look for, so the search is skipped for them.
    form_->show(kept);
    EXPECT_TRUE(!*said || !seesText(*stage_, said));
  }
  // The limit is 30 characters, but the name that the player already has may be longer. With 31
  // letters stored, the same 31 pass and 32 are refused.
  auto& kept = UserInfo::instance()->local().name;  // the social network's
  kept = std::string(31, 'w');
  form_->show(profile(kept));
  EXPECT_TRUE(form_->check());
  form_->show(profile(kept + "w"));
  EXPECT_FALSE(form_->check());
  // kept refers to the shared player's own name, so the long one has to be cleared or it would
  // stay in the profile after this part.
  kept.clear();
  auto untidy = profile("  Zoé ", "", " moi @exemple.fr ");
  form_->show(untidy);
  EXPECT_TRUE(form_->check());
  form_->writeTo(untidy);
  // Both results are joined into one comparison: the name loses its outer spaces, the address also
  // the one before its @ sign.
  EXPECT_EQ(untidy.name + untidy.email, "Zoémoi@exemple.fr");
}

TEST_F(AccountFormTest, KeysLeadThroughTheFieldsAndTheOneInUseIsSeenAboveAKeyboard) {
  const auto fields = form_->fields();
  const auto keys = make<FormKeys>(
      page_, fields, Callback<>{listener_.get(), [&] { listener_->log.push_back("confirmed"); }});
  // Set by hand to pretend that a keyboard is shown. The fields must then lie between 0 and 400,
  // the upper half of the stage.
  keys->onScreen = true;
  keys->active(true);
  for (const auto& field : fields) {
    // The first key enters the first field and the following ones lead on by one. Down is used for
    // the second field to show that it works like Tab.
    key(field == fields[1] ? "Down" : "Tab");
    EXPECT_TRUE(field->isActive());
    const Rectangle seen = field->bounds(nullptr);
    EXPECT_GE(seen.y, 0);
    EXPECT_LE(seen.bottom(), 400);
  }
  // The loop ends in the last field, so going back by one reaches index 3 if the form has five
  // fields.
  key("Tab", true);
  EXPECT_TRUE(fields[3]->isActive());
  // Return first leaves the field and lets the page go back to 0. Pressed again with no field in
  // use, it confirms. Once the keys are inactive, it does nothing.
  key("Return");
  EXPECT_FALSE(fields[3]->isActive());
  EXPECT_EQ(page_->y(), 0);
  EXPECT_EQ(heard(), Words{});
  key("Return");
  EXPECT_EQ(heard(), Words{"confirmed"});
  keys->active(false);
  key("Return");
  EXPECT_EQ(heard(), Words{});
}

TEST(DateMaskControllerTest, NamesEveryWrongPartOfADate) {
  // The result adds 1 for a wrong day, 2 for the month and 4 for the year, so 32-13-2000 gives 3.
  // The day is measured against its month: 31-6 gives 1, 31-7 gives 0, and February takes 29 even
  // in 2023. A year needs four digits and no leading zero.
  const struct {
    int day, month;
    const char* year;
    int wrong;
  } cases[] = {{29, 2, "2023", 0},  {31, 7, "2000", 0},  {31, 6, "2000", 1}, {0, 1, "2000", 1},
               {12, 13, "2000", 2}, {32, 13, "2000", 3}, {5, 3, "0199", 4},  {5, 3, "199", 4},
               {5, 3, "9999", 0},   {0, 0, "1990", 3}};
  for (const auto& [day, month, year, wrong] : cases)
    EXPECT_EQ(DateMaskController::validateDate2(day, month, year), wrong)
        << day << "-" << month << "-" << year;
}

}  // namespace quorbel
