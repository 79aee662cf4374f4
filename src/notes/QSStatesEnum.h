#pragma once

namespace quorbel {

// The steps of the question screen. The states "SHOW_QUESTION_BAR_AND_..." bring in the question together
// with the buttons or the field to answer it.
struct QSStatesEnum {
  static constexpr const char *APEARING = "APEARING", *APPEAR_COMPLETE = "APEAR_COMPLETE",
                              *SHOW_TOPBAR = "SHOW_TOPBAR", *SHOW_QUESTION_BAR = "SHOW_QUESTION_BAR",
                              *SHOW_CHOOSE_ANSWER = "SHOW_CHOOSE_ANSWER", *SHOW_DUO = "SHOW_DUO",
                              *SHOW_CARE = "SHOW_CARE", *SHOW_CASH = "SHOW_CASH",
                              *CHECK_USER_ANSWER = "CHECK_USER_ANSWER",
                              *QUESTION_COMPLETE = "QUESTION_COMPLETE", *HIDE_UI = "HIDE_UI",
                              *COMPLETE = "COMPLETE",
                              *SHOW_QUESTION_BAR_AND_CHOOSE = "SHOW_QUESTION_BAR_AND_CHOOSE",
                              *SHOW_QUESTION_BAR_AND_DUO = "SHOW_QUESTION_BAR_AND_DUO",
                              *SHOW_QUESTION_BAR_AND_CARE = "SHOW_QUESTION_BAR_AND_CARE",
                              *SHOW_QUESTION_BAR_AND_CASH = "SHOW_QUESTION_BAR_AND_CASH";
};

}  // namespace quorbel
