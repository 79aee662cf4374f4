#include "stage/TextField.h"

#include <algorithm>

#include "device/Utf8.h"
#include "stage/Font.h"
#include "stage/TextRun.h"
#include "support/StageTest.h"

using namespace quorbel;

namespace {

using TextFieldTest = StageTest;

const char* const SENTENCE = "Quel roi de France fut surnommé « le Roi-Soleil » ? Répondez vite !";

TEST_F(TextFieldTest, ShrinksUntilTheWrappedTextFits) {
  for (const double width : {60.0, 150.0, 400.0}) {
    auto field = make<TextField>(width, 90, SENTENCE, "DINPro-Regular", 40);
    EXPECT_FALSE(field->fits());
    field->autoScale(true);
    EXPECT_LT(field->usedSize(), 40);
    EXPECT_TRUE(field->fits() || field->usedSize() == 4) << width;
  }
}

TEST_F(TextFieldTest, BoxFollowsTheTextWhenAsked) {
  auto field = make<TextField>(200, 10, SENTENCE, "DINPro-Regular", 24);
  const int lines = field->numLines();
  EXPECT_GT(lines, 1);
  field->autoSize(AutoSize::Vertical);
  EXPECT_EQ(field->ownBounds().width, 200);
  EXPECT_GE(field->ownBounds().height, field->textBounds().height);
  field->autoSize(AutoSize::Both);
  EXPECT_EQ(field->numLines(), 1);
  EXPECT_GT(field->ownBounds().width, 200);
}

// French signs with a space before them never begin a line, and no quotation leaves its little first word
// behind.
TEST_F(TextFieldTest, NeverPartsWhatBelongsTogether) {
  const struct {
    const char *start, *whole;
  } cases[] = {{"Partez-vous", "Partez-vous ?"}, {"« Le", "« Le Baiser »"}};
  for (const auto& c : cases) {
    auto field = make<TextField>(1000, 100, c.whole, "DINPro-Regular", 24);
    const double whole = field->textBounds().width;
    field->text(c.start);
    const double start = field->textBounds().width;
    field->text(c.whole);
    field->width((whole + start) / 2);
    EXPECT_EQ(field->numLines(), 1) << c.whole;
  }
}

// It rather takes another line, unless that is too narrow for both.
TEST_F(TextFieldTest, KeepsANumberWithWhatItCounts) {
  const auto widthOf = [](const std::string& text) {
    return make<TextField>(1000, 100, text, "DINPro-Regular", 24)->textBounds().width;
  };
  auto field = make<TextField>(1000, 200, "Ajoutez 20 crédits", "DINPro-Regular", 24);
  for (const Align align : {Align::Left, Align::Center}) {
    field->hAlign(align);
    field->width(widthOf("Ajoutez 20") + 2);
    EXPECT_NEAR(field->textBounds().width, widthOf("20 crédits"), 0.01);
    field->width(widthOf("Ajoutez") + 2);
    EXPECT_EQ(field->numLines(), 3);
  }
}

// The text itself stays, for those who look for it.
TEST_F(TextFieldTest, DrawsApostrophesAndOrdinalsAsPrintersDo) {
  const auto widthOf = [](const std::string& text, bool asTyped = false) {
    auto field = make<TextField>(1000, 100, text, "DINPro-Regular", 90);
    field->asTyped(asTyped);
    EXPECT_EQ(field->text(), text);
    return field->textBounds().width;
  };
  const struct {
    const char *straight, *drawn;
  } cases[] = {{"l'été d'1 an", "l’été d’1 an"},
               {"qu'où", "qu’où"},
               {"d'<b>Alex</b>", "d’<b>Alex</b>"},
               {"1er mai : Charles Ier", "1ᵉʳ mai : Charles Iᵉʳ"},
               {"Élisabeth Ire, hier", "Élisabeth Iʳᵉ, hier"}};
  for (const auto& c : cases) {
    EXPECT_EQ(widthOf(c.straight), widthOf(c.drawn)) << c.straight;
    EXPECT_NE(widthOf(c.straight, true), widthOf(c.drawn)) << c.straight;
  }
  EXPECT_NE(widthOf("'mot' 5'30"), widthOf("’mot’ 5’30"));
}

TEST_F(TextFieldTest, BreaksWhereASentencePauses) {
  const char* const cases[] = {
      "Quel pays est surnommé\n« le pays du Soleil-Levant » ?",
      "En 1973, Martin Cooper\npasse dans la rue le premier\nappel d’un portable.\nQui nargue-t-il ainsi ?",
      "Quel Dalton,\nle plus grand de tous,\nne pense qu’à manger ?",
      "Quel port belge\nest un grand centre\ndu commerce du diamant ?",
      "Quel est le plus grave\ndes cuivres de l’orchestre ?",
      "Léo l’emporte…\nDe plus beaux jetons,\net ce sera votre tour !",
      "Et de deux !\nPlace au CASH : à vous\nd’écrire la réponse.",
      "Vous affronterez\nMaximilien-Alexa\u200Bndre Montfaucon !",
  };
  for (std::string text : cases) {
    auto field = make<TextField>(1000, 400, text, "DINPro-Bold", 38);
    const double widest = field->textBounds().width;
    const int lines = field->numLines();
    std::replace(text.begin(), text.end(), '\n', ' ');
    field->text(text);
    field->width(widest * 1.03);
    EXPECT_EQ(field->numLines(), lines) << text;
    EXPECT_NEAR(field->textBounds().width, widest, 0.01) << text;
  }
}

// Lines broken on purpose stay whole as long as that takes only a little smaller letters.
TEST_F(TextFieldTest, KeepsTheLinesOfATextThatHasItsOwn) {
  auto field = make<TextField>(1000, 400, "Une ligne plutôt longue\net la suivante", "DINPro-Regular", 40);
  field->autoScale(true);
  const double needed = field->textBounds().width;
  const struct {
    double share;
    int lines;
  } cases[] = {{1.01, 2}, {0.9, 2}, {0.6, 3}};
  for (const auto& c : cases) {
    field->width(c.share * needed);
    EXPECT_EQ(field->numLines(), c.lines) << c.share;
  }
}

TEST_F(TextFieldTest, ReadsALongTextAtOnce) {
  const double before = Clock::workTime();
  EXPECT_EQ(TextRun::read(std::string(400'000, 'a'), true, false, false).size(), 1u);
  EXPECT_LT(Clock::workTime() - before, 3);
}

TEST_F(TextFieldTest, LeavesOutWhatNoFontCanWrite) {
  auto field = make<TextField>(1000, 100, "Léa \uE123", "DINPro-Regular", 24);
  const double width = field->textBounds().width;
  field->text("Léa ");
  EXPECT_NEAR(field->textBounds().width, width, 1);
}

TEST_F(TextFieldTest, WritesTheNamesOfAllPlayersInTheRoundFont) {
  for (const std::string name : {"Zoé", "Łukasz", "Ольга", "Ελένη", "Şule Çağrı"}) {
    std::size_t glyphs = 0;
    for (const auto& [font, part] : Font::named("Candice").spans(name)) glyphs += font->shape(part).size();
    EXPECT_EQ(int(glyphs), Utf8::length(name)) << name;
  }
}

// As if the same parts stood from left to right, which a sign that nobody sees (U+200E) makes them do.
TEST_F(TextFieldTest, PutsArabicAndHebrewInTheirOrder) {
  const auto field = make<TextField>(640, 100, "", "DINPro-Bold", 40, 0xFFFFFF);
  stage_->addChild(field);
  const auto drawn = [&](const char* text) {
    field->text(text);
    stage_->draw();
    const Bitmap picture = stage_->picture();
    return std::vector(picture.pixels(), picture.pixels() + picture.width() * 100);
  };
  const struct {
    const char *text, *fromLeft;
  } cases[] = {{"محمد علي", "علي\u200E محمد"},
               {"(אבי) 12 כהן", "כהן\u200E 12\u200E (אבי)"},
               {"Contre محمد علي 12 à 3", "Contre علي\u200E محمد\u200E 12 à 3"},
               {"Bravo (محمد علي) 2 fois", "Bravo (علي\u200E محمد) 2 fois"},
               {"محمد ع...", "\u200E...ع\u200E محمد"},
               {"La place de \u202ELéa !", "La place de Léa !"},
               {"\u2067Léa\u202E et אבי !", "Léa et אבי !"}};
  for (const auto& [text, fromLeft] : cases) EXPECT_TRUE(drawn(text) == drawn(fromLeft)) << text;
}

TEST_F(TextFieldTest, DrawsWhereAlignmentSays) {
  auto field = make<TextField>(300, 100, "Oui", "DINPro-Bold", 40, 0xFFFFFF);
  stage_->addChild(field);
  field->hAlign(Align::Right), field->vAlign(Align::Bottom);
  stage_->draw();
  const Bitmap picture = stage_->picture();
  const auto brightIn = [&](int left, int top, int right, int bottom) {
    int bright = 0;
    for (int y = top; y < bottom; ++y)
      for (int x = left; x < right; ++x) bright += (picture.pixels()[y * picture.width() + x] & 255) > 200;
    return bright;
  };
  EXPECT_GT(brightIn(200, 50, 300, 100), 100);
  EXPECT_EQ(brightIn(0, 0, 200, 100) + brightIn(200, 0, 300, 50) + brightIn(300, 0, 640, 200), 0);
}

// A popup has pages that nobody turns to: their texts cost neither time nor memory.
TEST_F(TextFieldTest, IsDrawnOnceItIsSeen) {
  const auto page = make<Sprite>(), other = make<Sprite>();
  const auto text = make<TextField>(200, 50, "Page 2");
  text->x(300);
  other->addChild(text);
  page->addChild(other);
  stage_->addChild(page);
  const struct {
    const char* what;
    std::function<void()> change;
    bool drawn;
  } cases[] = {{"clipped",
                [&] {
                  page->clipRect(Rectangle{0, 0, 200, 200});
                },
                false},
               {"beside the stage", [&] { page->clipRect(std::nullopt), page->x(700); }, false},
               {"at the edge", [&] { page->x(280); }, true},
               {"changed out of sight", [&] { page->x(700), text->text("Page 3"); }, false},
               {"recorded", [&] { other->flatten(); }, true}};
  for (const auto& [what, change, drawn] : cases) {
    text->color(text->color() + 1);  // what was drawn is gone
    const auto before = Gpu::textureBytes();
    change();
    stage_->draw();
    EXPECT_EQ(Gpu::textureBytes() > before, drawn) << what;
  }
}

}  // namespace
