/*
 * Puts tweens, particle bursts and delayed calls on the stage's clock, moves time on in chosen
 * steps and checks where things stand. The tests read the quad's position, the listener's log or
 * what the clock still contains. slide() lets its tween note "done" with the goal when it
 * completes, so an empty log proves that a tween never got to its end.
 */
#include "stage/Tween.h"

#include "stage/ParticleBurst.h"
#include "stage/Quad.h"
#include "support/StageTest.h"

using namespace quorbel;

namespace {

using Words = std::vector<std::string>;

class TweenTest : public StageTest {
 protected:
  TweenTest() { stage_->addChild(quad_); }
  TweenPtr slide(double to, double seconds = 1) {
    auto tween = make<Tween>(quad_.get(), seconds);
    tween->x(to);
    tween->onComplete = listener_->notes("done " + std::to_string(int(to)));
    stage_->clock()->add(tween);
    return tween;
  }
  std::shared_ptr<Listener> listener_ = make<Listener>();
  std::shared_ptr<Quad> quad_ = make<Quad>(10, 10);
};

TEST_F(TweenTest, StartsWhereTheTargetIsAndEndsExactly) {
  // The first half second is the delay. The tween then starts from 50, set after it was added, and
  // is halfway to 100 at 75.
  slide(100)->delay(0.5);
  quad_->x(50);
  frame(0.5);
  frame(0.5);
  EXPECT_DOUBLE_EQ(quad_->x(), 75);
  frame(3);
  EXPECT_EQ(quad_->x(), 100);
  EXPECT_EQ(listener_->log, Words{"done 100"});
}

TEST_F(TweenTest, StoppedOnesStayWhereTheyAreWithoutACall) {
  const auto cancelled = slide(100);
  frame(0.5);
  cancelled->cancel();
  frame(1);
  // The cancelled tween has left the quad at 50, so half of the way to 200 ends at 125.
  slide(200);
  frame(0.5);
  stage_->clock()->removeTweens(quad_.get());
  frame(1);
  EXPECT_DOUBLE_EQ(quad_->x(), 125);
  EXPECT_TRUE(listener_->log.empty());
}

TEST_F(TweenTest, DieWithTheirTarget) {
  slide(100);
  quad_->removeFromParent();
  quad_ = nullptr;
  // Twice the length of the tween, so its call would have come by now.
  frame(2);
  EXPECT_TRUE(listener_->log.empty());
}

TEST_F(TweenTest, ParticlesEndThoughTheirPartyWasCutShort) {
  const auto burst = make<ParticleBurst>(Emitter{}, nullptr);
  stage_->addChild(burst);
  stage_->clock()->add(burst);
  burst->start(0.1);
  frame(0.2);
  EXPECT_TRUE(stage_->clock()->contains(burst.get()));
  burst->removeFromParent(true);
  for (int i = 0; i < 4; ++i) frame(1);
  EXPECT_FALSE(stage_->clock()->contains(burst.get()));
}

TEST_F(TweenTest, DelayedCallsRepeatAndStopWithTheirOwner) {
  auto gone = make<Listener>();
  stage_->clock()->delayCall(listener_->notes("twice"), 0.5, 2);
  stage_->clock()->delayCall(gone->notes("gone"), 0.5)->cancel();
  for (int i = 0; i < 5; ++i) frame(0.5);
  EXPECT_EQ(listener_->log, (Words{"twice", "twice"}));
  EXPECT_TRUE(gone->log.empty());
}

}  // namespace
