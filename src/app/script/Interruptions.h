#pragma once

#include <set>
#include <string>
#include <vector>

namespace quorbel {

// Lets something come between at every moment of the tutorial: when its phase, the screen or what the guide
// does has changed. Each moment is interrupted once, also when the game is killed and started again: the
// moments that have been are kept in a file. Whatever happens, no phase may be left out or come twice.
class Interruptions {
 public:
  explicit Interruptions(std::string file) : file_(std::move(file)) {}

  // Names apart by blanks; they take turns. False when one isn't known.
  bool plan(const std::string& kinds);
  void look();  // each frame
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
  int phase_ = -1, poor_ = 0;  // frames without credits
};

}  // namespace quorbel
