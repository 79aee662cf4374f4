#include "ui/tokens/Token.h"

#include <gmock/gmock.h>

#include <cmath>

#include "core/AnswerTypeEnum.h"
#include "play/question/DuelTokens.h"
#include "ui/UiTest.h"
#include "ui/tokens/GradientUtil.h"

using namespace quorbel;
using testing::ElementsAre;

namespace {

class TokenTest : public UiTest {
 protected:
  TokenTest() : UiTest(640, 1136, {"header_ingame"}) {}

  // Where the visible points stand, in degrees from twelve o'clock.
  static std::vector<int> points(const Token& token) {
    std::vector<int> degrees;
    for (int i = 0; i < token.numChildren(); ++i) {
      const auto part = std::dynamic_pointer_cast<Image>(token.childAt(i));
      if (part && part->visible() && part->texture() == GradientUtil::getTokenPointTexture(105))
        degrees.push_back(int(std::lround(part->rotation() * 180 / M_PI)));
    }
    return degrees;
  }

  // Left edges of what a row shows, in whole points.
  static std::vector<int> places(const TokenRow& row) {
    std::vector<int> left;
    for (int i = 0; i < row.numChildren(); ++i) {
      const auto part = row.childAt(i);
      if (part->visible() && part->scaleX() > 0.01) left.push_back(int(std::lround(part->bounds(&row).x)));
    }
    return left;
  }
};

TEST_F(TokenTest, NewPointsFanOutAfterTheDelayAndOldOnesStand) {
  const auto token = make<Token>();
  stage_->addChild(token);
  token->setPoints(3, 0, false);
  token->setPoints(5, 0.9, true);
  EXPECT_THAT(points(*token), ElementsAre(0, 72, 144));
  frames(0.85);
  EXPECT_THAT(points(*token), ElementsAre(0, 72, 144));
  frames(0.25);  // they set out a tenth of a second after the delay
  const auto moving = points(*token);
  ASSERT_EQ(moving.size(), 5u);
  EXPECT_GT(moving[3], moving[4]);
  frames(0.3);
  EXPECT_THAT(points(*token), ElementsAre(0, 72, 144, 216, 288));

  token->setPoints(2);
  EXPECT_THAT(points(*token), ElementsAre(0, 72));
}

TEST_F(TokenTest, ARowGroupsTokensByColoursAndClosesUpWhenOneIsUsed) {
  const auto row = make<TokenRow>();
  stage_->addChild(row);
  DuelTokens tokens;
  tokens.deal({1, 2, 3, 4, 5, 5});
  EXPECT_EQ(tokens.counts(), (TokenRow::Counts{2, 2, 2}));
  row->showGroups(tokens.counts());
  EXPECT_EQ(places(*row).size(), 6u + 2u);

  const auto spend = [&](int answerType) {
    const auto group = tokens.use(answerType);
    ASSERT_TRUE(group);
    row->use(*group, answerType);
    frames(1.1);
  };
  spend(AnswerTypeEnum::CARRE);
  spend(AnswerTypeEnum::CARRE);  // the last of its colours: its line goes with it
  const auto left = places(*row);
  ASSERT_EQ(left.size(), 4u + 1u);
  for (std::size_t i = 1; i < 4; ++i) EXPECT_GE(left[i] - left[i - 1], 45) << "tokens overlap";

  spend(AnswerTypeEnum::CARRE);  // takes a dearer one
  EXPECT_EQ(tokens.counts(), (TokenRow::Counts{2, 0, 1}));
  spend(AnswerTypeEnum::CASH);
  EXPECT_FALSE(tokens.allows(AnswerTypeEnum::CARRE));
  EXPECT_TRUE(tokens.allows(AnswerTypeEnum::DUO));

  tokens.improve(6);
  EXPECT_EQ(tokens.counts(), (TokenRow::Counts{0, 0, 2}));
  row->showGroups(tokens.counts());
  EXPECT_EQ(places(*row).size(), 2u);
}

}  // namespace
