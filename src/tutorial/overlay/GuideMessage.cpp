/*
 * Looks up how the guide delivers a message by its id. The rows are constants, searched one after
 * the other, and an id without a row gets a shared row of defaults, so there is an answer for
 * whatever id comes. It is a reference to static data: it stays valid as long as the program runs.
 */
#include "tutorial/overlay/GuideMessage.h"

#include <algorithm>
#include <iterator>

namespace quorbel {

namespace {

// Values go by position, and what a row leaves out at its end keeps the struct's default. A row
// that differs only in its place must still spell out mood, size and tag, as FTUE-J1-01 does.
constexpr GuideMessage MESSAGES[] = {
    {"FTUE-A1-01", Guide::GLAD, 30, "Didacticiel::Accueil_didactitiel"},
    {"FTUE-A1-02", Guide::SMILE, 30, "Didacticiel::Explication_mode_reponse"},
    {"FTUE-B1-01", Guide::GLAD},
    {"FTUE-C1-01", Guide::GLAD},
    {"FTUE-C2-01", Guide::WINK},
    {"FTUE-D1-02", Guide::WINK},
    {"FTUE-E1-01", Guide::SMILE, 29},
    {"FTUE-F1-01", Guide::GLAD},
    {"FTUE-F2-01", Guide::SMILE, 30, "Didacticiel::Explication_defi"},
    {"FTUE-G2-01", Guide::SMILE, 30, "", GuideMessage::BEHIND_EDGE},
    {"FTUE-G2-02", Guide::SMILE, 30, "", GuideMessage::BEHIND_EDGE},
    {"FTUE-G3-02", Guide::WINK},
    {"FTUE-H1-01", Guide::SORRY},
    {"FTUE-I1-01", Guide::GLAD},
    {"FTUE-I1-02", Guide::SMILE, 30, "Didacticiel::Explication_victoires_necessaires_progression"},
    {"FTUE-J1-01", Guide::SMILE, 30, "", GuideMessage::ABOVE},
    {"FTUE-MN1-01", Guide::GLAD},
    {"FTUE-MN1-03", Guide::SMILE, 28},
    {"FTUE-MN1-04", Guide::GLAD},
    {"FTUE-O3-01", Guide::SORRY},
    {"FTUE-P1-02", Guide::WINK},
    {"FTUE-Q2-02", Guide::GLAD},
    {"FTUE-S1-01", Guide::GLAD, 30, "Didacticiel::Explication_pour_defier_super_champion"},
    {"FTUE-SOSBONUS01-01", Guide::SORRY},
    {"FTUE-SOSBONUS02-01", Guide::SORRY},
    {"FTUE-BONUS01-01", Guide::GLAD},
    {"FTUE-T1-01", Guide::GLAD},
    {"FTUE-T1-03", Guide::WINK},
    {"NPC_THEME_SELECTION01-01", Guide::SMILE, 28, "", GuideMessage::BEHIND_EDGE},
    {"NPC_THEME_SELECTION01-02", Guide::SMILE, 28, "", GuideMessage::BEHIND_EDGE},
    {"NPC_THEME_SELECTION01-03", Guide::SMILE, 28, "", GuideMessage::BEHIND_EDGE},
    {"NPC_THEME_SELECTION01-04", Guide::SMILE, 28, "", GuideMessage::BEHIND_EDGE},
};
// FTUE-K1-02, for one, has no row and so gets SMILE, 30 and BELOW.
constexpr GuideMessage OTHERS{""};

}  // namespace

const GuideMessage& GuideMessage::of(const std::string& id) {
  // This compares the characters, not the pointers. The first match wins, so a second row with the
  // same id would have no effect.
  const auto* found =
      std::find_if(std::begin(MESSAGES), std::end(MESSAGES), [&](auto& row) { return id == row.id; });
  return found == std::end(MESSAGES) ? OTHERS : *found;
}

}  // namespace quorbel
