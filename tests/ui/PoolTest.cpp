/*
 * Steps a clock and checks what three pools have done by then: one brings display objects into a
 * box while they grow, one runs creation jobs, one lends text fields. Events are noted in the
 * listener's log, and heard() empties it, so an expectation covers just what came since the last
 * look.
 */
#include "UiTest.h"
#include "ui/TextInputPool.h"
#include "ui/motion/AnimationPool.h"
#include "ui/motion/CreationPool.h"

using namespace quorbel;

namespace {

class PoolTest : public UiTest {
 protected:
  PoolTest() {
    pool_->startScale = 0.01;
    pool_->addEventListener(AnimationPool::COMPLETE, listener_->notes<const Event&>("complete"));
  }
  DisplayPtr part(const std::string& name) {
    auto made = make<Quad>(100, 100);
    made->name(name);
    return made;
  }
  std::string shown() const {  // in the order they came
    std::string names;
    for (int i = 0; i < box_->numChildren(); ++i) names += box_->childAt(i)->name();
    return names;
  }

  // Must stay above pool_, which is built from it: members are initialised in the order of their
  // declaration.
  SpritePtr box_ = make<Sprite>();
  std::shared_ptr<AnimationPool> pool_ = make<AnimationPool>(box_);
};

TEST_F(PoolTest, ObjectsComeOneByOneTheLastQueuedFirst) {
  for (const char* name : {"A", "B", "C"}) pool_->push(part(name));
  // The queue now reads D A B C and is emptied from its back, which gives C, B, A, D.
  pool_->unshift(part("D"));
  pool_->start();
  EXPECT_EQ(shown(), "C");
  frame(0.04);
  EXPECT_EQ(shown(), "C");
  frame(0.02);
  EXPECT_EQ(shown(), "CB");
  frames(0.15);
  EXPECT_EQ(shown(), "CBAD");
  frames(0.7);
  EXPECT_FALSE(pool_->complete());
  frames(0.15);
  EXPECT_TRUE(pool_->complete());
  EXPECT_EQ(heard(), Words{"complete"});
  EXPECT_EQ(box_->childAt(0)->scaleX(), 1);
}

TEST_F(PoolTest, EachObjectEndsAtItsOwnScale) {
  const auto small = part("A"), other = part("B");
  pool_->push(other);
  pool_->push(small);
  // Pairs with the object pushed last; the other, without a scale of its own, ends at 1.
  pool_->pushEndScale(0.5);
  pool_->start();
  frames(1);
  EXPECT_EQ(small->scaleX(), 0.5);
  EXPECT_EQ(other->scaleX(), 1);
}

TEST_F(PoolTest, ARunMayBeCutShort) {
  const auto first = part("A");
  first->place(30, 40);
  // clear() stops without an event, forceComplete() sends it. Both leave A, which had already
  // come, at full scale and in its own place, and B stays away.
  for (bool told : {false, true}) {
    pool_->push(part("B"));
    pool_->push(first);
    pool_->start();
    frame();
    if (told)
      pool_->forceComplete();
    else
      pool_->clear();
    EXPECT_TRUE(pool_->complete());
    EXPECT_EQ(heard(), told ? Words{"complete"} : Words{});
    frames(0.3);
    EXPECT_EQ(shown(), "A");
    EXPECT_EQ(first->x(), 30);
    EXPECT_EQ(first->scaleX(), 1);
  }
}

TEST_F(PoolTest, JobsRunOneAStepAndAgainInTheSameOrder) {
  auto pool = make<CreationPool>();
  pool->addEventListener(CreationPool::COMPLETE, listener_->notes<const Event&>("complete"));
  for (const char* name : {"A", "B", "C"})
    pool->push({[this, name] { return part(name); },
                [this](const DisplayPtr& made) { listener_->log.push_back(made->name()); }});
  for (int showing = 0; showing < 2; ++showing) {
    pool->start();
    EXPECT_EQ(heard(), Words{"C"});
    frames(0.3);
    EXPECT_EQ(heard(), (Words{"B", "A", "complete"}));
    // Brings the jobs back without a new push, so the second showing gives C, B, A again.
    pool->reset();
  }
}

struct Field : ITextInput {
  std::string words;
  void editable(bool) override {}
  void setup(const Value&) override {}
  void setInitText(const std::string&) override {}
  const std::string& text() const override { return words; }
  void text(const std::string& v) override { words = v; }
  void resetFocus(bool) override {}
  void setInputAreaVisible(bool) override {}
};

TEST_F(PoolTest, FieldsComeBackToTheirPlacesAndTakeDictation) {
  ITextInput::provider = [](const NineTexture&) { return make<Field>(); };
  ITextInput::Heard heardWords;
  // Keeps the callback instead of answering, so the test chooses when the words arrive.
  ITextInput::dictation = [&](ITextInput::Heard heard) { heardWords = heard; };
  auto pool = make<TextInputPool>();
  std::vector<TextInputPtr> first, second;
  for (auto* fields : {&first, &second}) {
    for (const char* name : {"a", "b", "c"}) fields->push_back(pool->getItem({name, "textinput_bg"}));
    if (fields == &first) pool->releaseAll();
  }
  // Compares pointers: after releaseAll() the same names get the same fields.
  EXPECT_EQ(first, second);

  const auto asks = [&](const std::optional<std::string>& answer) {
    first[1]->dispatchEvent(ITextInput::DICTATION);
    heardWords(answer);
  };
  asks("Zoé");
  // The words are written between 0.4 and 0.6 seconds after the answer. An empty answer leaves the
  // text alone, and releaseAll() within the wait drops the words.
  frames(0.4);
  EXPECT_EQ(first[1]->text(), "");
  frames(0.2);
  EXPECT_EQ(first[1]->text(), "Zoé");
  asks(std::nullopt);
  frames(0.6);
  EXPECT_EQ(first[1]->text(), "Zoé");
  asks("trop tard");
  pool->releaseAll();
  frames(0.6);
  EXPECT_EQ(first[1]->text(), "Zoé");
}

}  // namespace
