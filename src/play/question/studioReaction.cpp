#include "play/question/studioReaction.h"

#include "core/AnswerTypeEnum.h"
#include "core/Game.h"
#include "core/SoundEnum.h"
#include "core/StudioNote.h"
#include "device/Random.h"
#include "play/Party.h"
#include "play/question/ovation.h"

namespace quorbel {

void studioReaction(Sprite& screen, const QuestionGameLayout& layout, int answerType, bool isRight) {
  static constexpr const char* APPLAUSE[] = {SoundEnum::GOOD_ANSWER, SoundEnum::GOOD_ANSWER_2,
                                             SoundEnum::GOOD_ANSWER_4, SoundEnum::GOOD_ANSWER_5,
                                             SoundEnum::GOOD_ANSWER_6};
  Game::fxSound().playFx(isRight ? APPLAUSE[Random::below(int(std::size(APPLAUSE)))] : SoundEnum::BAD_ANSWER);
  const double joy = Party::worth(Jeton::getPoints(answerType)).lights;
  Core::sendNotification(isRight ? StudioNote(StudioNote::CHEER, joy) : StudioNote(StudioNote::GASP));
  if (isRight) ovation(screen, layout.footer->horizon(), joy);
  screen.addChild(layout.topBar->asset());  // nothing stands before whoever comes forward
  layout.topBar->react(isRight ? answerType : AnswerTypeEnum::NONE);
  layout.rival->react(isRight);
}

}  // namespace quorbel
