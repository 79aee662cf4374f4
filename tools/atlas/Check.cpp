/*
 * Compares the picture names in source code with those in a folder of built textures. First the
 * provided names are gathered, then the beginnings they share, which decide what string literals
 * outside texture calls count as picture names. Names that nothing provides are printed in sorted
 * order, and their number is the result, 0 if none is missing.
 */
#include "Check.h"

#include <fstream>
#include <iostream>
#include <map>
#include <regex>
#include <set>
#include <sstream>

#include "Built.h"

namespace quorbel::atlas {

namespace {

std::set<std::string> provided(const std::filesystem::path& textures) {
  std::set<std::string> names;
  for (const auto& file : std::filesystem::directory_iterator(textures)) {
    names.insert(file.path().stem());
    if (file.path().extension() == ".atlas")
      for (const Entry& entry : readDescription(file.path())) names.insert(entry.name);
  }
  return names;
}

// "icon_tick" gives "icon_". Without an underscore find() returns npos, which plus 1 wraps to 0,
// so the family is empty.
std::string family(const std::string& name) { return name.substr(0, name.find('_') + 1); }

// "label_", "icon_" and the like: beginnings that several pictures share.
std::set<std::string> families(const std::set<std::string>& names) {
  std::map<std::string, int> count;
  for (const std::string& name : names) ++count[family(name)];
  std::set<std::string> shared;
  // It takes four names to make a family. Names without an underscore share the empty one, which
  // is left out.
  for (const auto& [start, number] : count)
    if (number >= 4 && !start.empty()) shared.insert(start);
  return shared;
}

// Literals given to a call such as getTexture("..."), and all others that are named like our pictures.
// One that is continued ("news_marker" + number) is the beginning of several names and says nothing.
std::set<std::string> asked(const std::string& code, const std::set<std::string>& families) {
  static const std::regex call(R"re([gG]et9?Texture\w*\(\s*"(\w+)"\s*[,)])re");
  static const std::regex literal(R"re("([a-z]\w*_\w+)"(?!\s*\+))re");
  std::set<std::string> names;
  for (std::sregex_iterator it(code.begin(), code.end(), call), end; it != end; ++it) names.insert((*it)[1]);
  for (std::sregex_iterator it(code.begin(), code.end(), literal), end; it != end; ++it)
    if (families.count(family((*it)[1]))) names.insert((*it)[1]);
  return names;
}

}  // namespace

int check(const std::filesystem::path& sources, const std::filesystem::path& textures) {
  std::set<std::string> known = provided(textures);
  std::set<std::string> starts = families(known);
  std::map<std::string, std::string> missing;
  for (const auto& file : std::filesystem::recursive_directory_iterator(sources)) {
    if (file.path().extension() != ".cpp" && file.path().extension() != ".h") continue;
    std::ostringstream code;
    // Read in one piece, because a call and its literal may stand on different lines.
    code << std::ifstream(file.path()).rdbuf();
    // emplace() keeps the file first found for a name, so a picture missing in several files is
    // counted once.
    for (const std::string& name : asked(code.str(), starts))
      if (!known.count(name)) missing.emplace(name, std::filesystem::relative(file.path(), sources));
  }
  for (const auto& [name, file] : missing) std::cout << "missing picture: " << name << " (" << file << ")\n";
  return static_cast<int>(missing.size());
}

}  // namespace quorbel::atlas
