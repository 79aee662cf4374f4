/*
 * Registers the mission screens and popups under their names, each with a function that makes it.
 * Where a view needs parameters, a sample function supplies invented ones, built from the two
 * helpers below.
 */
#include "duels/missions/registerViews.h"

#include "core/ViewRegistry.h"
#include "duels/missions/GoodAnswerInARowMission.h"
#include "duels/missions/LoseMissionScreen.h"
#include "duels/missions/MissionFirstTimePopup.h"
#include "duels/missions/MissionInfoPopup.h"
#include "duels/missions/MissionSkipPopup.h"
#include "duels/missions/WinMissionScreen.h"

namespace quorbel {

namespace {

// The sentence in `description` is fixed text that mentions 4 answers in a row, so it has to
// change together with amount_good_answers.
std::shared_ptr<MissionVO> mission() {
  auto made = std::make_shared<MissionVO>();
  made->type = MissionVO::ON_THEME;
  made->goal = GoodAnswerInARowMission::TASK;
  made->amount_questions = 6;
  made->amount_good_answers = 4;
  made->theme = "Merveilles de la nature";
  made->description = "Valentin fuit les fausses notes : 4 bonnes réponses de suite !";
  return made;
}

// After a third failure, with all that can be shown then.
MissionProgressPtr progress() {
  auto made = std::make_shared<MissionProgressVO>();
  made->fails = 3;
  // Set by hand, because updateCanSkip() doesn't run on this record.
  made->canSkip = 1;
  return made;
}

}  // namespace

void registerMissionViews() {
  // This screen has no sample, as its constructor fills in title and text itself.
  ViewRegistry::screen({.name = WinMissionScreen::NAME,
                        .make = view<WinMissionScreen>,
                        .pictures = {"labels_results"},
                        .backdrop = Backdrop::WON,
                        .tag = "Jeu::Competition::Mission::Victoire_mission"});
  // The progress is wrapped in DATA here, whereas the popups below take theirs directly.
  ViewRegistry::screen(
      {.name = LoseMissionScreen::NAME,
       .make = view<LoseMissionScreen>,
       .pictures = {"labels_results"},
       .backdrop = Backdrop::LOST,
       .sample = [] { return Params{LoseMissionScreen::DATA({LoseMissionScreen::PROGRESS(progress())})}; }});
  // The sample leaves out the progress, which showFirstTimeMissionPopup() does pass.
  ViewRegistry::popup({.name = MissionFirstTimePopup::NAME,
                       .make = view<MissionFirstTimePopup>,
                       .sample = [] { return Params{MissionFirstTimePopup::MISSION(mission())}; }});
  ViewRegistry::popup(
      {.name = MissionInfoPopup::NAME, .make = view<MissionInfoPopup>, .sample = [] {
         return Params{MissionInfoPopup::MISSION_VO(mission()), MissionInfoPopup::PROGRESS_VO(progress())};
       }});
  ViewRegistry::popup({.name = MissionSkipPopup::NAME, .make = view<MissionSkipPopup>, .sample = [] {
                         return Params{MissionSkipPopup::PROGRESS(progress())};
                       }});
}

}  // namespace quorbel
