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

// Names are the whole literals given to a call such as getTexture("..."); in a table of names, a comment
// "// pictures" at the end of the line that opens it makes every literal up to the closing "};" one.
std::set<std::string> asked(const std::string& code) {
  static const std::regex call(R"re([gG]et9?Texture\w*\(\s*"([^"]+)"\s*[,)])re");
  static const std::regex table(R"re(// pictures\n([^;]*)\};)re");
  static const std::regex literal(R"re("([^"]+)")re");
  std::set<std::string> names;
  for (std::sregex_iterator it(code.begin(), code.end(), call), end; it != end; ++it) names.insert((*it)[1]);
  for (std::sregex_iterator it(code.begin(), code.end(), table), end; it != end; ++it) {
    std::string body = (*it)[1];
    for (std::sregex_iterator name(body.begin(), body.end(), literal); name != end; ++name)
      names.insert((*name)[1]);
  }
  return names;
}

}  // namespace

int check(const std::filesystem::path& sources, const std::filesystem::path& textures) {
  std::set<std::string> known = provided(textures);
  std::map<std::string, std::string> missing;
  for (const auto& file : std::filesystem::recursive_directory_iterator(sources)) {
    if (file.path().extension() != ".cpp" && file.path().extension() != ".h") continue;
    std::ostringstream code;
    code << std::ifstream(file.path()).rdbuf();
    for (const std::string& name : asked(code.str()))
      if (!known.count(name)) missing.emplace(name, std::filesystem::relative(file.path(), sources));
  }
  for (const auto& [name, file] : missing) std::cout << "missing picture: " << name << " (" << file << ")\n";
  return static_cast<int>(missing.size());
}

}  // namespace quorbel::atlas
