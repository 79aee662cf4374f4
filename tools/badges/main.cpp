// badges: when players get their badges.
//   badges [--players COUNT]
// Prints for each step of each badge how many of a thousand players reach it within half a year, and when:
// the middle one of them. Fails when the pace is wrong. The first badge falls within ten minutes, most
// sittings of the first month bring a new one, and after three months there is still something to reach.
#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <filesystem>
#include <map>

#include "Content.h"
#include "Life.h"
#include "device/Clock.h"
#include "device/Utf8.h"

using namespace quorbel;

namespace {

constexpr double FIRST = 10, MOST = 0.5;  // minutes, part of the sittings
constexpr int MONTH = 30, SEASON = 90;    // days

template <class T>
T middle(std::vector<T> values) {
  std::ranges::sort(values);
  return values.empty() ? T() : values[values.size() / 2];
}

class Pace {
 public:
  void add(const Life& life) {
    ++players_;
    std::vector<int> fruitful;
    for (const auto& step : life.steps()) {
      reached_[{step.badge, step.target}].push_back(step.when);
      if (step.when.day < MONTH && (fruitful.empty() || fruitful.back() != step.when.sitting))
        fruitful.push_back(step.when.sitting);
    }
    const auto sittings = std::ranges::count_if(life.sittings(), [](int day) { return day < MONTH; });
    atOnce_.push_back(
        int(std::ranges::count_if(life.steps(), [](const auto& step) { return step.when.sitting == 1; })));
    first_.push_back(life.steps().front().when.minutes);
    fruitful_.push_back(double(fruitful.size()) / double(sittings));
    last_.push_back(life.steps().back().when.day);
  }

  void print() const {
    std::printf("badge                         step  players  sitting   day  minutes\n");
    const AchievementSet badges;
    for (const auto& badge : badges.all()) {
      const std::string name = AchVO{.name = badge->definition().name}.title();
      for (const auto& target : badge->definition().targets) {
        const auto found = reached_.find({badge->id(), target.threshold});
        const auto moments = found == reached_.end() ? std::vector<Life::Moment>() : found->second;
        const auto typical = middle(moments);
        std::printf("%s%*d   %3.0f %%   %6d %5d %8.0f\n", name.c_str(), int(35 - Utf8::decode(name).size()),
                    target.threshold, 100.0 * double(moments.size()) / players_, typical.sitting,
                    typical.day + 1, typical.minutes);
      }
    }
  }

  bool isGood() const {
    const double first = middle(first_), fruitful = middle(fruitful_);
    const int last = middle(last_);
    std::printf(
        "\nfirst badge after %.0f minutes, %d in the first sitting; a new one in %.0f %% of the first "
        "month's "
        "sittings; the latest on day %d\n",
        first, middle(atOnce_), fruitful * 100, last + 1);
    return first <= FIRST && fruitful >= MOST && last >= SEASON;
  }

 private:
  int players_ = 0;
  std::map<std::pair<std::string, int>, std::vector<Life::Moment>> reached_;
  std::vector<double> first_, fruitful_;
  std::vector<int> atOnce_, last_;
};

}  // namespace

int main(int count, char** arguments) {
  int players = 1000;
  if (count > 2 && !std::strcmp(arguments[1], "--players")) players = std::max(std::atoi(arguments[2]), 1);
  // Every duel is kept on disk: that is quicker where the disk is memory.
  const std::filesystem::path memory = "/dev/shm";
  const auto folder = std::filesystem::exists(memory) ? memory : std::filesystem::temp_directory_path();
  std::string scratch = (folder / "quorbel-badges-XXXXXX").string();
  const std::string data = mkdtemp(scratch.data());
  bool isGood = false;
  if (openGame(data)) {
    Clock::manual(Clock::wall());
    Random::seed(1);
    Pace pace;
    for (int i = 0; i < players; ++i) {
      Life life;
      life.live();
      pace.add(life);
    }
    pace.print();
    isGood = pace.isGood();
  } else {
    std::fprintf(stderr, "badges: the levels can't be read\n");
  }
  std::filesystem::remove_all(data);
  return isGood ? 0 : 1;
}
