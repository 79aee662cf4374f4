/*
 * Turns the command line into an Options record. read() adds its own words to those the caller
 * passes in, then walks the arguments once from left to right. The functions stored for the words
 * write straight into the record and refuse a value by returning false, which ends the reading.
 * The data folder is settled last, because it depends on whether the arguments set a folder or a
 * tutorial phase.
 */
#include "app/Options.h"

#include <cstdio>
#include <cstdlib>

#include "device/DeviceInfo.h"

namespace quorbel {

namespace {

// What the design has room for: from the smallest phone to the longest one and to a square.
bool readScreen(const std::string& text, Options& options) {
  const int read = std::sscanf(text.c_str(), "%dx%d", &options.width, &options.height);
  const int width = options.width, height = options.height;
  // Whole-number products compare the ratio without rounding: the height may be at most 25/9 of
  // the width, so 480 wide allows 1333 high but not 1334.
  if (read == 2 && width >= 480 && height >= 800 && height <= 4096 && width <= height &&
      height * 9 <= width * 25)
    return true;
  std::fprintf(stderr, "quorbel: the game needs an upright screen, 480x800 or more, not %s\n", text.c_str());
  return false;
}

}  // namespace

bool Options::read(int count, char** arguments, Options& options, Words words) {
  // merge() leaves words that are already in the map alone, so a caller's own meaning for a word
  // wins over the one given here.
  words.valued.merge(decltype(words.valued){
      {"--screen", [&](const std::string& v) { return readScreen(v, options); }},
      {"--dpi", [&](const std::string& v) { return (options.dpi = std::atoi(v.c_str())) > 0; }},
      {"--data", [&](const std::string& v) { return !(options.data = v).empty(); }},
      {"--server",
       [&](const std::string& v) {
         options.server = v == "none" ? "" : v;
         return !v.empty();
       }},
      {"--text-engine", [&](const std::string& v) {
         options.textEngine = std::atoi(v.c_str());
         return v == "1" || v == "2";
       }}});
  words.switches.merge(decltype(words.switches){{"--report", &options.report}, {"--log", &options.log}});

  for (int i = 1; i < count; ++i) {
    const std::string argument = arguments[i];
    if (auto found = words.switches.find(argument); found != words.switches.end()) {
      *found->second = true;
    } else if (argument.find("://") != std::string::npos) {
      // An address after --server doesn't land here, because the branch below has already stepped
      // past it as a value.
      options.links.push_back(argument);
    } else if (auto taker = words.valued.find(argument);
               taker == words.valued.end() || ++i >= count || !taker->second(arguments[i])) {
      // Reached by an unknown word, by a last word without its value and by a refused value.
      std::fprintf(stderr, "quorbel: %s is not understood\n", argument.c_str());
      return false;
    }
  }
  // A phase of the tutorial is tried in a folder of its own: the player's progress stays as it is.
  const char* program = options.tutorial >= 0 ? "quorbel-tutorial" : "quorbel";
  if (options.data.empty()) options.data = DeviceInfo::dataFolder(program);
  return true;
}

}  // namespace quorbel
