// levels: prints the corridor of the map with the status of every level, and plays results into it.
//   levels [--data FOLDER] [--server URL] [LINE...]      levels "2 0 3 +5" "2 0 6 +1" sync
// Lines come from the command line, else from the input; Results.h explains them. "sync" compares with the
// server, "show" prints the corridor in between. Without --data it is a new player's, and forgotten
// afterwards; the game keeps its own in ~/.local/share/quorbel.
#include <unistd.h>

#include <cstdio>
#include <filesystem>
#include <iostream>

#include "Content.h"
#include "Corridor.h"
#include "Results.h"
#include "levels/LevelSystem.h"
#include "server/ApiEnum.h"
#include "server/Services.h"

using namespace quorbel;

namespace {

// Whether neither side has anything that the other lacks.
bool isInStep(const Value& document) {
  auto defaults = ProgressManager::instance().getDefaultLevels();
  const auto difference = defaults.sync(document["l"]);
  return !difference.needSave && !difference.wasBetterResults &&
         document["sl"] == ProgressManager::instance().getSpecialLevels().toRemoteObject();
}

bool sync() {
  ProgressManager::instance().syncronize();
  bool isDone = false;
  while (!isDone) {
    static Value reply;  // it may come too late
    reply = {};
    Services::getInstance().apiWithTokenRequest(
        ApiEnum::USER_PREOGRESS, {}, "GET",
        {&ProgressManager::instance(), [](const Value& answer) { reply = answer; }});
    if (!waitFor([] { return !reply.isNull(); }) || reply.has("error")) break;
    isDone = isInStep(reply["data"]);
  }
  std::printf(isDone ? "in step with the server\n" : "the server doesn't answer\n");
  return isDone;
}

bool run(const std::string& line) {
  if (line.empty()) return true;
  if (line == "sync") return sync();
  if (line == "show") {
    printCorridor();
    return true;
  }
  return play(line);
}

}  // namespace

int main(int count, char** arguments) {
  std::string data, server;
  std::vector<std::string> lines;
  for (int i = 1; i < count; ++i) {
    const std::string word = arguments[i];
    if ((word == "--data" || word == "--server") && i + 1 < count) {
      (word == "--data" ? data : server) = arguments[++i];
    } else {
      lines.push_back(word);
    }
  }
  std::string scratch = (std::filesystem::temp_directory_path() / "quorbel-levels-XXXXXX").string();
  if (data.empty()) data = mkdtemp(scratch.data());
  int failures = openGame(data, server) ? 0 : 1;
  if (failures) std::fprintf(stderr, "levels: the levels can't be read\n");
  const auto take = [&failures](const std::string& line) { failures += !run(line); };
  if (!failures) {
    if (lines.empty() && !isatty(STDIN_FILENO)) {
      for (std::string line; std::getline(std::cin, line);) take(line);
    }
    for (const std::string& line : lines) take(line);
    printCorridor();
  }
  if (data == scratch) std::filesystem::remove_all(data);
  return failures ? 1 : 0;
}
