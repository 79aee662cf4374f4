#pragma once

#include <set>
#include <string>
#include <vector>

namespace quorbel {

// Interrupts the tutorial at every moment: whenever its phase, the screen, or what the guide does has
// changed. Each moment is interrupted once. The moments that have been are kept in a file, because an
// interruption may be that the game is killed. Whatever happens, the phases of the tutorial must follow one
// another: problem() tells when they didn't.
class Interruptions {
 public:
  explicit Interruptions(std::string file) : file_(std::move(file)) {}

  // `kinds` names the interruptions that take turns, with blanks between them. Returns
  // false if one isn't known.
  bool plan(const std::string& kinds);
  void look();  // called in each frame
  const std::string& problem() const { return problem_; }

 private:
  static std::string moment();
  void checkPhase();
  void waitForCredits();
  void load();

  using Kind = void (Interruptions::*)(int turn);
  struct Row {
    const char* name;
    Kind kind;
  };
  static const std::vector<Row>& rows();
  void popup(int turn);
  void link(int turn);
  void background(int turn);
  void gauge(int turn);
  void network(int turn);
  void back(int turn);
  void kill(int turn);

  std::string file_, last_, problem_;
  std::vector<Kind> planned_;
  std::set<std::string> been_;
  int phase_ = -1, poor_ = 0;  // poor_: frames without enough credits for a duel
};

}  // namespace quorbel
