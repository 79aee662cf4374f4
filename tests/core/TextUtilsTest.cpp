#include "core/TextUtils.h"

#include "core/TextsEnum.h"
#include "support/DeviceTest.h"

using namespace quorbel;

namespace {

TEST(TextUtilsTest, SingleTexts) {
  const std::string name31 = "Éléonore-Françoise de La Tour é", name30 = "Éléonore-Françoise de La Tour ";
  const std::pair<std::string, std::string> cases[] = {
      {TextUtils::replace("щука, Ььян"), "shchuka, yan"},
      {TextUtils::convertToFrench("Qui ? Toi? Oui  ! a : b"), "Qui\u00A0? Toi? Oui\u00A0! a\u00A0: b"},
      {TextUtils::getCurrency("fr_FR@currency=EUR").value(), "EUR"},
      {TextUtils::getCurrency("fr_FR").value_or("none"), "none"},
      {TextUtils::inOneLine("La Tour Eiffel"), "La\u00A0Tour\u00A0Eiffel"},
      {TextUtils::withLittleWords("Le savon de la mer  Noire"), "Le\u00A0savon de\u00A0la\u00A0mer  Noire"},
      {TextUtils::breakable("Fort-de-France, 14-18 av. J.-C."),
       "Fort-\u200Bde-\u200BFrance, 14-18 av. J.-C."},
      {TextUtils::restrictString(name31), "Éléonore-Françoise de La To..."},
      {TextUtils::restrictString(name30, "\n"), name30},
      {TextUtils::removeWhitepaces(" a\t@b .fr\u00A0\n"), "a@b.fr"},
      {TextUtils::filled("C'est celui de [NAME]", "[NAME]", "Hélène"), "C'est celui d'Hélène"},
      {TextUtils::filled("la place de\n[NAME]!", "[NAME]", "<b>Élo</b>"), "la place\nd’<b>Élo</b>!"},
      {TextUtils::filled("la place de [NAME]", "[NAME]", "Yann"), "la place de Yann"},
      {TextsEnum::getChampionText("Champion, Champion", 2), "Super Champion, Champion"},
      {TextsEnum::getChampionText("Champion", 1), "Champion"},
  };
  for (const auto& [given, expected] : cases) EXPECT_EQ(given, expected);
}

TEST(TextUtilsTest, Versions) {
  const std::pair<const char*, std::uint32_t> cases[] = {
      {"1.3.12", 1003012}, {"1.3", 0},          {"1.1000.0", 0}, {"1.2.3.4", 1002003}, {"", 0},
      {"1.x.3", 1000003},  {"1.2.3.456789", 0}, {"1.2.3000", 0}};
  for (const auto& [text, number] : cases) EXPECT_EQ(TextUtils::versionCodeToInt(text), number) << text;
}

TEST(TextUtilsTest, Emails) {
  for (const char* good : {"a.b-c_1@quiz.example.fr", "mon adresse est a@quiz.fr, merci"})
    EXPECT_TRUE(TextUtils::isValidEmail(good)) << good;
  for (const char* bad : {"", "a@quiz", "@quiz.fr", "a@QUIZ.FR", "a quiz.fr"})
    EXPECT_FALSE(TextUtils::isValidEmail(bad)) << bad;
}

class TextFieldsTest : public DeviceTest {
 protected:
  std::shared_ptr<TextField> field_ = make<TextField>(120, 80, "", "DINPro-Regular", 30);
};

TEST_F(TextFieldsTest, FontSizeByLength) {
  TextUtils::chooseFontSize(*field_, "12345", {60, 35, 25, 20});
  EXPECT_EQ(field_->text(), "");
  TextUtils::chooseFontSize(*field_, "été", {60, 35, 25, 20});
  EXPECT_EQ(field_->fontSize(), 25);
  EXPECT_EQ(field_->text(), "été");
}

TEST(TextUtils, GroupsTheDigitsOfLargeNumbers) {
  EXPECT_EQ(TextUtils::grouped(999), "999");
  EXPECT_EQ(TextUtils::grouped(-100), "-100");
  EXPECT_EQ(TextUtils::grouped(1000023), "1\u00A0000\u00A0023");
}

TEST_F(TextFieldsTest, LongestWordStaysWhole) {
  TextUtils::autoScaleTF(*field_, "Un anticonstitutionnellement", 30);
  field_->autoScale(false);
  EXPECT_EQ(field_->numLines(), 2);
  EXPECT_LE(field_->textBounds().width, 120);
  EXPECT_GT(field_->fontSize(), 4);
}

TEST_F(TextFieldsTest, CutsWithDotsUntilItFits) {
  const std::string text = "Une très longue description que personne ne lira jamais jusqu’à la fin";
  field_->text(text);
  TextUtils::restrictTF(*field_);
  EXPECT_TRUE(field_->fits());
  const std::string kept = field_->text().substr(0, field_->text().size() - 3);
  EXPECT_EQ(kept + "...", field_->text());
  EXPECT_TRUE(text.starts_with(kept));
  EXPECT_GT(kept.size(), 10u);
  field_->text("court");
  TextUtils::restrictTF(*field_);
  EXPECT_EQ(field_->text(), "court");
}

}  // namespace
