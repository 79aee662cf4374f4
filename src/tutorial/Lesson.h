#pragma once

#include <optional>
#include <string>
#include <vector>

#include "tutorial/overlay/BasePointer.h"

namespace quorbel {

// Who is asked: the screens and the open level on the map.
enum class LessonPlace { QUESTION, WON_QUESTION, MAP, LEVEL, THEMES, WON_DUEL, LOST_DUEL };

// What the guide points at.
enum class LessonTarget {
  NOTHING,
  TOKENS,  // of the question screen's top bar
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
  THEME_CHOICE,  // bonuses before a duel
  HONOUR
};

// What a screen does for a lesson; each knows its own.
enum class LessonAct {
  START_CLOCK,  // of the question
  START_CLOCK_IF_STOPPED,
  HOLD_CLOCK,  // the next duel waits for its messages
  NEXT_QUESTION,
  RETURN_TO_MAP,
  COMPLETE_TUTORIAL,
  ASK_LEVEL,      // whether it has something to say
  HOLD_CORRIDOR,  // nobody pulls it
  SLIDE_TO_NEXT_LEVEL,
  FREE_CHAMPIONS,  // of what a tap on them does
  FREE_SLOTS,
  FREE_ALL,
  DIM_SLOTS,      // the empty ones, until they are armed: what she speaks of shines alone
  ARM_CHAMPIONS,  // as the phase has it
  ARM_SLOTS,
  SHOW_CREDITS,
  GIVE_CREDITS,
  TEACH_THEME_CHOICE,  // the bonus comes in, and the player gets some
  TEACH_HONOUR,
  ENABLE_BONUSES,
  ENABLE_HONOUR,
  GREY_THEME_CHOICE
};

// What must hold besides the phase.
enum class LessonCondition {
  ALWAYS,
  SUPER_DUEL,
  CORRIDOR_SHOWN,
  NO_UNLOCKING,       // no champion is being unlocked
  CHAMPION_3_IS_NEW,  // and wasn't pointed at
  CHAMPION_2_SELECTED,
  CHAMPION_3_SELECTED
};

// One step of the guide: a message, something to point at, or both.
struct LessonStep {
  const char* id = "";
  int pointer = -1;  // a BasePointer kind
  LessonTarget target = LessonTarget::NOTHING;
  std::vector<LessonAct> acts = {};    // when it is shown
  std::vector<const char*> tags = {};  // placeholders of the message
  std::optional<double> turn = {};     // of the finger, in radians
};

// What happens at one moment of a screen in some phases. Whoever changes what the tutorial teaches changes
// these rows.
struct Lesson {
  LessonPlace place;
  const char* hook;  // the moment
  int first, last;   // phases
  std::vector<LessonStep> steps = {};
  std::vector<LessonAct> before = {};  // at once
  bool leadsOn = false;                // to the next phase
  std::vector<LessonAct> after = {};   // when the guide has gone
  std::vector<LessonStep> then = {};   // a second visit of hers, after the first
  LessonCondition condition = LessonCondition::ALWAYS;

  bool comes() const { return !steps.empty(); }  // the guide, and the screen waits for her
  // The first row that fits; none: there is nothing to teach.
  static const std::vector<Lesson>& all();
};

}  // namespace quorbel
