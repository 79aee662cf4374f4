// Everything that the guide tells on the way from the first question to the first super champion beaten.
// Something may send her away in the middle of a lesson: what the player needs to go on therefore also stands
// in `after`.
#include "tutorial/Lesson.h"
#include "tutorial/overlay/FingerPointer.h"

namespace quorbel {

namespace {
// How the finger is turned: by -165 degrees, or so that it hides neither the heading below nor a face.
constexpr double FROM_BELOW = FingerPointer::DEFAULT_ROTATION, FROM_ABOVE = -2.8797932657906435,
                 FROM_ABOVE_LEFT = 3;
}  // namespace

const std::vector<Lesson>& Lesson::all() {
  using P = LessonPlace;
  using T = LessonTarget;
  using A = LessonAct;
  using C = LessonCondition;
  constexpr int SPOT = BasePointer::T_CIRLE, FINGER = BasePointer::T_FINGER, SLIDE = BasePointer::T_SLIDER;
  constexpr bool ON = true;

  // A finger on the champion to choose; only he answers.
  const auto choose = [](const char* hook, int phase, T champion, bool leadsOn, C condition) {
    return Lesson{.place = P::LEVEL,
                  .hook = hook,
                  .first = phase,
                  .last = phase,
                  .steps = {{"", FINGER, champion, {A::ARM_CHAMPIONS}, {}, FROM_ABOVE}},
                  .before = {A::FREE_CHAMPIONS},
                  .leadsOn = leadsOn,
                  .after = {A::ARM_CHAMPIONS},
                  .condition = condition};
  };

  // The countdown waits until the player can answer.
  const auto startClock = [](const char* hook, int phase) {
    return Lesson{.place = P::QUESTION,
                  .hook = hook,
                  .first = phase,
                  .last = phase,
                  .before = {A::START_CLOCK_IF_STOPPED}};
  };

  // A message on the open level, then a finger on the champion or slot to touch next.
  const auto onLevel = [](const char* hook, int phase, bool leadsOn, LessonStep message,
                          std::vector<A> before, T target, double turn = FROM_ABOVE) {
    const bool isSlot = target == T::SLOT_0 || target == T::SLOT_1;
    return Lesson{.place = P::LEVEL,
                  .hook = hook,
                  .first = phase,
                  .last = phase,
                  .steps = {message},
                  .before = std::move(before),
                  .leadsOn = leadsOn,
                  .then = {{"", FINGER, target, {isSlot ? A::ARM_SLOTS : A::ARM_CHAMPIONS}, {}, turn}}};
  };
  // Two phases, since the game may end between them.
  const auto improveTokens = [](int phase, bool leadsOn) {
    return Lesson{.place = P::LEVEL,
                  .hook = "appearQuestionIconsHandler",
                  .first = phase,
                  .last = phase,
                  .steps = {{"FTUE-P1-01", -1, T::NOTHING, {A::FREE_ALL}}, {"FTUE-P1-02"}},
                  .leadsOn = leadsOn,
                  .after = {A::ARM_SLOTS},
                  .then = {{"", FINGER, T::SLOT_0, {}, {}, FROM_ABOVE}}};
  };
  const auto farewell = [](const char* hook) {
    return Lesson{.place = P::MAP,
                  .hook = hook,
                  .first = 25,
                  .last = 25,
                  .steps = {{"FTUE-T1-01"},
                            {"FTUE-T1-02", SLIDE, T::CORRIDOR, {A::SLIDE_TO_NEXT_LEVEL}},
                            {"FTUE-T1-03"}},
                  .before = {A::HOLD_CORRIDOR},
                  .leadsOn = ON,
                  .after = {A::COMPLETE_TUTORIAL},
                  .condition = C::CORRIDOR_SHOWN};
  };

  static const std::vector<Lesson> LESSONS{
      // ---- six questions for the first champion
      {P::QUESTION, "appearCompleteHandler", 0, 0, {{"FTUE-A1-01"}, {"FTUE-A1-02"}}},
      {P::WON_QUESTION, "appearHandler", 0, 0, {{"FTUE-B1-01"}}, {}, ON, {A::NEXT_QUESTION}},
      {P::WON_QUESTION, "appearHandler", 1, 1, {{"FTUE-C1-01"}}, {}, ON, {A::NEXT_QUESTION}},
      {P::QUESTION, "showCashHandler", 2, 2, {{"FTUE-C2-01"}}},
      {P::WON_QUESTION, "appearHandler", 2, 4, {}, {}, ON},
      {P::QUESTION, "afterShowQuestionBarHandler", 3, 3, {{"FTUE-D1-01"}, {"FTUE-D1-02"}}},
      {P::QUESTION, "afterShowQuestionBarHandler", 4, 4, {{"FTUE-E1-01", SPOT, T::COUNTDOWN}}},
      startClock("showUIHandler", 4),
      startClock("showChooseAnswerCompleteHandler", 4),
      {P::WON_QUESTION, "appearHandler", 5, 5, {{"FTUE-F1-01"}}, {}, ON, {A::RETURN_TO_MAP}},

      // ---- the first duel
      {P::MAP,
       "onAppearCompleteHandler",
       6,
       6,
       {{"FTUE-F2-01", FINGER, T::SELECTED_CHAMPION}},
       {A::HOLD_CLOCK}},
      {P::THEMES, "addedToStageHandler", 6, 6, {{"FTUE-G1-01"}}},
      {P::THEMES, "selectPlayer", 6, 6, {{"FTUE-G2-01", -1, T::NOTHING, {}, {"[THEME]"}}}},
      {P::THEMES, "selectChampion", 6, 6, {{"FTUE-G2-02", -1, T::NOTHING, {}, {"[NAME]", "[THEME]"}}}},
      {P::QUESTION, "afterShowTopBarHandler", 6, 6, {{"FTUE-G3-01"}, {"FTUE-G3-02"}}},
      startClock("showUIHandler", 6),
      startClock("showChooseAnswerCompleteHandler", 6),
      {P::LOST_DUEL, "onAppearCompleteHandler", 6, 6, {{"FTUE-H1-01"}}},
      {P::WON_DUEL, "onAppearCompleteHandler", 7, 7, {{"FTUE-I1-01"}}, {}, false, {A::RETURN_TO_MAP}},

      // ---- tokens for the second champion
      onLevel("appearChampionIconsHandler", 7, ON, {"FTUE-I1-02"}, {A::FREE_CHAMPIONS}, T::CHAMPION_1),
      onLevel("appearChampionIconsHandler", 8, false, {"FTUE-I1-02"}, {A::FREE_CHAMPIONS}, T::CHAMPION_1),
      onLevel("appearQuestionIconsHandler", 8, false, {"FTUE-J1-01"}, {A::FREE_SLOTS, A::FREE_CHAMPIONS},
              T::SLOT_0),
      {P::WON_QUESTION,
       "appearHandler",
       9,
       9,
       {{"FTUE-K1-01"}, {"FTUE-K1-02"}},
       {},
       false,
       {A::RETURN_TO_MAP}},
      onLevel("appearQuestionIconsHandler", 9, false, {"FTUE-L1-01", SPOT, T::SLOT_0, {A::DIM_SLOTS}},
              {A::FREE_SLOTS, A::FREE_CHAMPIONS}, T::SLOT_1),

      // ---- a duel with tokens, lost, and won with better ones
      onLevel("appearQuestionIconsHandler", 12, ON, {"FTUE-MN1-01"},
              {A::FREE_SLOTS, A::FREE_CHAMPIONS, A::HOLD_CLOCK}, T::CHAMPION_1, FROM_BELOW),
      onLevel("appearQuestionIconsHandler", 13, false, {"FTUE-MN1-01"}, {A::FREE_SLOTS, A::FREE_CHAMPIONS},
              T::CHAMPION_1, FROM_BELOW),
      {P::QUESTION,
       "afterShowTopBarHandler",
       13,
       13,
       {{"FTUE-O1-01", SPOT, T::TOKENS}, {"FTUE-MN1-02"}, {"FTUE-MN1-03"}, {"FTUE-MN1-04"}, {"FTUE-O2-01"}}},
      startClock("showUIHandler", 13),
      startClock("showChooseAnswerCompleteHandler", 13),
      {P::LOST_DUEL,
       "onAppearCompleteHandler",
       14,
       14,
       {{"FTUE-O3-01", -1, T::NOTHING, {}, {"[NAME]"}}},
       {},
       false,
       {A::RETURN_TO_MAP}},
      improveTokens(14, ON),
      improveTokens(15, false),
      {P::WON_QUESTION, "appearHandler", 15, 15, {}, {}, ON},

      // ---- the third champion: credits, and the choice of themes
      choose("appearChampionIconsHandler", 17, T::CHAMPION_2, ON, C::NO_UNLOCKING),
      choose("openNextChampionHandler", 17, T::CHAMPION_2, ON, C::ALWAYS),
      choose("appearChampionIconsHandler", 18, T::CHAMPION_2, false, C::NO_UNLOCKING),
      {P::LEVEL,
       "appearQuestionIconsHandler",
       18,
       18,
       {{"FTUE-Q2-01", SPOT, T::CREDITS, {A::SHOW_CREDITS, A::DIM_SLOTS}, {"[ENERGY]"}},
        {"FTUE-Q2-02", -1, T::NOTHING, {A::GIVE_CREDITS, A::ARM_SLOTS}, {"[ENERGY]"}}},
       {A::FREE_SLOTS, A::FREE_CHAMPIONS},
       false,
       {A::ARM_SLOTS, A::ARM_CHAMPIONS},
       {},
       C::CHAMPION_2_SELECTED},
      {P::THEMES,
       "selectionThemeCompleteHandler",
       19,
       19,
       {{"FTUE-BONUS01-01"},
        {"FTUE-BONUS01-02", FINGER, T::THEME_CHOICE, {A::ENABLE_BONUSES}, {}, FROM_ABOVE_LEFT}},
       {A::TEACH_THEME_CHOICE},
       false,
       {A::ENABLE_BONUSES}},

      // ---- the fourth: an account, and the honour to be second
      choose("appearChampionIconsHandler", 20, T::CHAMPION_3, ON, C::NO_UNLOCKING),
      choose("openNextChampionHandler", 20, T::CHAMPION_3, ON, C::ALWAYS),
      {P::LEVEL,
       "appearQuestionIconsHandler",
       20,
       20,
       {},
       {A::FREE_SLOTS, A::FREE_CHAMPIONS, A::ARM_SLOTS},
       false,
       {},
       {},
       C::CHAMPION_3_SELECTED},
      startClock("showUIHandler", 20),
      startClock("showChooseAnswerCompleteHandler", 20),
      choose("appearChampionIconsHandler", 21, T::CHAMPION_3, false, C::NO_UNLOCKING),
      {P::LEVEL, "appearQuestionIconsHandler", 21, 21, {}, {A::FREE_SLOTS, A::FREE_CHAMPIONS, A::ARM_SLOTS}},
      {P::LEVEL, "openSigInPopupHandler", 21, 21, {{"FTUE-R1-01"}}},
      choose("appearChampionIconsHandler", 22, T::CHAMPION_3, false, C::CHAMPION_3_IS_NEW),
      {P::LEVEL, "appearChampionIconsHandler", 22, 23, {}, {A::ARM_CHAMPIONS}},
      {P::THEMES, "setupBonusBarHandler", 22, 22, {}, {A::GREY_THEME_CHOICE}},
      {P::THEMES,
       "selectionThemeCompleteHandler",
       22,
       22,
       {{"FTUE-BONUS02-01"}, {"FTUE-BONUS02-02", FINGER, T::HONOUR, {A::ENABLE_HONOUR}, {}, FROM_ABOVE_LEFT}},
       {A::TEACH_HONOUR},
       false,
       {A::ENABLE_HONOUR}},

      // ---- the super champion, and the corridor to all the others
      onLevel("appearChampionIconsHandler", 24, false, {"FTUE-S1-01"}, {A::HOLD_CLOCK}, T::SUPER_CHAMPION,
              FROM_BELOW),
      {.place = P::QUESTION,
       .hook = "showChooseAnswerHandler",
       .first = 24,
       .last = 24,
       .steps = {{"FTUE-S2-01"}},
       .after = {A::START_CLOCK},
       .condition = C::SUPER_DUEL},
      {P::MAP, "onAppearCompleteHandler", 7, 24, {}, {A::ASK_LEVEL}},
      farewell("onAppearCompleteHandler"),
      farewell("closeLevelCompleteHandler"),
  };
  return LESSONS;
}

}  // namespace quorbel
