#pragma once

#include <optional>
#include <string>
#include <vector>

#include "tutorial/overlay/BasePointer.h"

namespace quorbel {

// Where a lesson takes place: on one of the screens, or on the open level of the map.
enum class LessonPlace { QUESTION, WON_QUESTION, MAP, LEVEL, THEMES, WON_DUEL, LOST_DUEL };

// What the guide points at.
enum class LessonTarget {
  NOTHING,
  TOKENS,  // in the top bar of the question screen
  COUNTDOWN,
  SELECTED_CHAMPION,
  CHAMPION_1,
  CHAMPION_2,
  CHAMPION_3,
  SUPER_CHAMPION,
  SLOT_0,
  SLOT_1,
  CREDITS,
  CORRIDOR,
  THEME_CHOICE,  // the duel bonus that lets the player choose the themes
  HONOUR         // the duel bonus that lets the champion play first
};

// What a screen does for a lesson. Each controller knows the acts of its own screen only.
enum class LessonAct {
  START_CLOCK,  // the question's countdown
  START_CLOCK_IF_STOPPED,
  HOLD_CLOCK,  // in the next duel the countdown waits until the guide has spoken
  NEXT_QUESTION,
  RETURN_TO_MAP,
  COMPLETE_TUTORIAL,
  ASK_LEVEL,      // the open level begins a lesson of its own, if it has one
  HOLD_CORRIDOR,  // the player can't slide to another level
  SLIDE_TO_NEXT_LEVEL,
  FREE_CHAMPIONS,  // taps on the champions do nothing any more
  FREE_SLOTS,      // in most phases, taps on the slots do nothing any more
  FREE_ALL,        // the same as FREE_CHAMPIONS, in every phase
  DIM_SLOTS,       // until ARM_SLOTS the empty slots don't shine, so that the guide's subject stands out
  ARM_CHAMPIONS,   // taps on the champions do what the phase wants
  ARM_SLOTS,       // taps on the slots do what the phase wants
  SHOW_CREDITS,
  GIVE_CREDITS,
  TEACH_THEME_CHOICE,  // the duel bonus appears, and the player gets some
  TEACH_HONOUR,
  ENABLE_BONUSES,
  ENABLE_HONOUR,
  GREY_THEME_CHOICE
};

// What must be true for a lesson besides its phase.
enum class LessonCondition {
  ALWAYS,
  SUPER_DUEL,
  CORRIDOR_SHOWN,
  NO_UNLOCKING,       // no champion is being unlocked
  CHAMPION_3_IS_NEW,  // the player hasn't won any of his slots, and the guide hasn't pointed at him
  CHAMPION_2_SELECTED,
  CHAMPION_3_SELECTED
};

// One step of the guide: a message, something to point at, or both.
struct LessonStep {
  const char* id = "";
  int pointer = -1;  // how the guide points: a BasePointer::T_..., if she does
  LessonTarget target = LessonTarget::NOTHING;
  std::vector<LessonAct> acts = {};    // done when the step is shown
  std::vector<const char*> tags = {};  // placeholders in the message
  std::optional<double> turn = {};     // of the finger, in radians
};

// A row of the table in Lessons.cpp, which holds everything that the tutorial teaches. It says what happens
// at one moment of a screen in some of the phases.
struct Lesson {
  LessonPlace place;
  const char* hook;  // the moment, see BaseTutorialViewController
  int first, last;   // phases
  std::vector<LessonStep> steps = {};
  std::vector<LessonAct> before = {};  // done at once
  bool leadsOn = false;                // whether the next phase begins
  std::vector<LessonAct> after = {};   // done when the guide has gone
  std::vector<LessonStep> then = {};   // what she says and shows on a second visit, after that
  LessonCondition condition = LessonCondition::ALWAYS;

  bool comes() const { return !steps.empty(); }  // whether the guide comes, so that the screen must wait
  // The whole table. When several rows fit, the first one counts.
  static const std::vector<Lesson>& all();
};

}  // namespace quorbel
