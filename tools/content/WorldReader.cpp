/*
 * Reads the files about themes, champions, levels, missions, constants and rewards, and gathers
 * these and the questions into one Content. Each reader cuts its lines into cells or words; lines
 * that it refuses are reported and skipped, while a text that is too long or a level out of turn
 * is reported but kept. readFolder calls them all and returns what was read even after mistakes,
 * so its caller has to look at the count in Mistakes.
 */
#include <algorithm>
#include <map>

#include "Readers.h"
#include "core/gameConstKeys.h"

namespace quorbel::content {

namespace {

// Nobody has to type: CARRÉ brings the most points among proposals, and a duel has six questions.
constexpr int POINTS_WITHOUT_TYPING = 3, DUEL_WITHOUT_TYPING = 6 * POINTS_WITHOUT_TYPING;
// Six answers for 1, 3 or 5 points make every score up to this one, but never the next.
constexpr int HIGHEST_SCORE = 26;

}  // namespace

void readThemes(const std::filesystem::path& file, Content& content, Mistakes& mistakes) {
  constexpr size_t longestName = 30;  // what a button shows at a good size
  for (const Line& line : readLines(file)) {
    size_t space = line.text.find(' ');
    int id = number(line.text.substr(0, space));
    // Without a space the whole line is taken for the number, so "7" alone passes the first test
    // and falls to the second.
    if (id < 1 || space == std::string::npos) {
      mistakes.add(line.place, "a theme is a number and a name");
      continue;
    }
    content.themes.push_back({id, line.text.substr(space + 1), line.place});
    if (length(content.themes.back().label) > longestName)
      mistakes.add(line.place, "theme too long for its button: " + content.themes.back().label);
  }
}

void readChampions(const std::filesystem::path& file, Content& content, Mistakes& mistakes) {
  for (const Line& line : readLines(file)) {
    // The avatar holds a "|" of its own.
    std::vector<std::string> cells = split(line.text, '|');
    if (cells.size() != 8) {
      mistakes.add(line.place, "a champion has seven cells, the last with its own \"|\"");
      continue;
    }
    Champion champion{number(cells[0]),          cells[1],  cells[2] == "F", numbers(words(cells[3])), {}, 0,
                      cells[6] + "|" + cells[7], line.place};
    // "0-5 6-11 12-17" becomes 0, 5, 6, 11, 12, 17: the bounds of low, medium and high in turn.
    // scores[3] is thus the top of the medium range.
    for (const std::string& range : words(cells[4]))
      for (int bound : numbers(split(range, '-'))) champion.scores.push_back(bound);
    if (cells[5] != "-") champion.mission = number(cells[5]);
    const std::vector<int>& scores = champion.scores;
    // A bound that is no number has become -1, which breaks the order or the lower limit, so it
    // needs no test of its own.
    if (scores.size() != 6 || !std::is_sorted(scores.begin(), scores.end()) || scores[0] < 0 ||
        scores[5] > HIGHEST_SCORE) {
      mistakes.add(line.place, "the score ranges must rise from 0 to 26 at most (nobody can reach 27)");
      continue;
    }
    // The range that was beaten last is left out: with one in reach nobody would win twice.
    if (scores[3] >= DUEL_WITHOUT_TYPING) {
      mistakes.add(line.place,
                   "the medium range must stay below 18 (a player who never types must be able to win)");
      continue;
    }
    content.champions.push_back(champion);
  }
}

void readLevels(const std::filesystem::path& file, Content& content, Mistakes& mistakes) {
  int next = 1;  // a level opens behind the one before it
  for (const Line& line : readLines(file)) {
    std::vector<std::string> found = words(line.text);
    std::vector<int> values = numbers(found);
    bool special = found.size() == 13 && found[11] == "special";
    bool themed = special || (found.size() == 13 && found[11] == "themed");
    // The size is tested first: only lines of 11 or 13 words get as far as found[9].
    if ((found.size() != 11 && !themed) || found[0] != "level" || found[2] != "champions" ||
        found[9] != "super") {
      mistakes.add(line.place,
                   "a level is: level N champions (six) super N, then perhaps themed N or special N");
      continue;
    }
    content.levels.push_back({values[1],
                              {values.begin() + 3, values.begin() + 9},
                              values[10],
                              themed ? values[12] : 0,
                              special,
                              line.place});
    // Special levels take no turn in the count. next moves on at each ordinary level, right or
    // wrong: after 1, 2, 4 the message names level 3, and 4 is expected next.
    if (!special && values[1] != next++)
      mistakes.add(line.place, "level " + std::to_string(next - 1) + " belongs here: nobody gets past a gap");
  }
  if (next == 1) mistakes.add({file.string(), 0}, "there is no level");
}

void readMissions(const std::filesystem::path& file, Content& content, Mistakes& mistakes) {
  constexpr size_t longestText = 65;  // what can be read while it is shown
  static const std::map<std::string, int> goals = {{"points", 0}, {"row", 1}, {"right", 2}};
  static const std::map<std::string, int> modes = {{"duo", 1}, {"carre", 2}, {"cash", 3}};
  for (const Line& line : readLines(file)) {
    std::vector<std::string> cells = split(line.text, '|');
    // With any number of cells but six both lists stay empty, so the test below refuses the line
    // before cells[3] to cells[5] are used.
    std::vector<std::string> size = words(cells.size() == 6 ? cells[1] : "");
    std::vector<std::string> aim = words(cells.size() == 6 ? cells[2] : "");
    if (size.size() != 2 || aim.size() != 2 || !goals.count(aim[0])) {
      mistakes.add(line.place, "a mission is: id | questions | aim | seconds | modes | description");
      continue;
    }
    Mission mission{number(cells[0]), size[1] == "theme", goals.at(aim[0]), number(size[0]), number(aim[1])};
    mission.seconds = cells[3] == "-" ? 0 : number(cells[3]);
    mission.description = cells[5];
    mission.place = line.place;
    // The highest target within reach without typing: six questions allow 18 points, or 6 right
    // answers.
    int most = mission.goal == 0 ? mission.questions * POINTS_WITHOUT_TYPING : mission.questions;
    if (cells[4] != "-") {
      // Imposed modes replace the goal named in the aim, and its target then counts points.
      mission.goal = 3;
      most = 0;
      for (const std::string& word : words(cells[4])) {
        mission.modes.push_back(modes.count(word) ? modes.at(word) : 0);
        // DUO is 1 and brings 1 point, CARRÉ is 2 and brings 3; CASH adds nothing because it has
        // to be typed. "duo carre cash" thus allows a target of 4 at most.
        if (word != "cash") most += mission.modes.back() * 2 - 1;
      }
    }
    bool modesFit = mission.modes.empty() || int(mission.modes.size()) == mission.questions;
    if (mission.target < 1 || mission.target > most || !modesFit ||
        (mission.onTheme && mission.questions > 6)) {
      mistakes.add(line.place, "this mission cannot be accomplished as it is written, or only by typing");
      continue;
    }
    if (length(mission.description) > longestText)
      mistakes.add(line.place, "description too long to be read in three seconds");
    content.missions.push_back(mission);
  }
}

void readConstants(const std::filesystem::path& file, Content& content, Mistakes& mistakes) {
  // Begins with all the keys; each line crosses its name off, and what is left at the end is
  // reported.
  std::vector<std::string> missing(std::begin(GAME_CONST_KEYS), std::end(GAME_CONST_KEYS));
  for (const Line& line : readLines(file)) {
    std::vector<std::string> found = words(line.text);
    if (found.size() != 2 || !found[0].starts_with("PARAM_")) {
      mistakes.add(line.place, "a constant is PARAM_... and its value");
      continue;
    }
    const std::string &name = found[0], &value = found[1];
    // Costs and rewards may be 0, the others begin at 1; the -1 of a value that is no number fails
    // both.
    const bool mayBeNone = name.find("_COST_") != name.npos || name.find("_REWARD_") != name.npos;
    // Erasing comes before the value is judged, so a name with a bad value isn't reported as
    // missing as well. A second line finds its name gone and is refused.
    if (std::erase(missing, name) == 0)
      mistakes.add(line.place, name + " means nothing to the game, or stands here twice");
    else if (name != GameConst::PARAM_DEFAULT_OFFER_PRODUCT_ID && number(value) < (mayBeNone ? 0 : 1))
      mistakes.add(line.place, name + " is a whole number" + (mayBeNone ? "" : " from 1 on"));
    else
      content.constants.push_back({name, value});
  }
  for (const std::string& name : missing) mistakes.add({file.string(), 0}, name + " is missing");
}

void readRewards(const std::filesystem::path& file, Content& content, Mistakes& mistakes) {
  for (const Line& line : readLines(file)) {
    std::vector<int> values = numbers(words(line.text));
    if (values.size() != 3 || std::count(values.begin(), values.end(), -1)) {
      mistakes.add(line.place, "an advert reward is three numbers");
      continue;
    }
    content.rewards.push_back({values[0], values[1], values[2]});
  }
}

Content readFolder(const std::filesystem::path& folder, Mistakes& mistakes) {
  Content content;
  readThemes(folder / "themes.txt", content, mistakes);
  readChampions(folder / "champions.txt", content, mistakes);
  readLevels(folder / "levels.txt", content, mistakes);
  readMissions(folder / "missions.txt", content, mistakes);
  readConstants(folder / "constants.txt", content, mistakes);
  readRewards(folder / "rewards.txt", content, mistakes);
  std::vector<std::filesystem::path> files;
  for (const char* name : {"quizzes", "questions"})
    for (const auto& entry : std::filesystem::directory_iterator(folder / name))
      if (entry.path().extension() == ".txt") files.push_back(entry.path());
  // A directory is listed in no fixed order. Sorting makes each run report alike, and settles
  // which row removeRepeated keeps when an id repeats: files of questions come before those of
  // quizzes.
  std::sort(files.begin(), files.end());
  // Each file gets a reader of its own, so theme, special and locations don't carry over to the
  // next one.
  for (const auto& file : files) readQuestions(file, content, mistakes);
  return content;
}

}  // namespace quorbel::content
