#pragma once

#include <functional>
#include <map>
#include <string>
#include <vector>

namespace quorbel {

// What the command line asks for.
struct Options {
  int width = 640, height = 1136;  // --screen WxH, upright, from 480x800 on
  int dpi = 0;                     // --dpi N; 0: the one that fits the screen
  std::string data;                // --data DIR
  std::string server;              // --server URL; without it, or with "none", the player plays alone
  int textEngine = 0;              // --text-engine 1|2; 0: the system's
  bool report = false;             // --report
  bool log = false;                // --log: what happens, on the error output; it may hold personal data
  std::vector<std::string> links;  // anything with "://": launch addresses
  // Only the development build understands these, see DevelopmentOptions.
  std::string script;
  int tutorial = -1;

  // Options that are followed by a value, with a function that returns false to refuse it; and
  // options that stand alone.
  struct Words {
    std::map<std::string, std::function<bool(const std::string&)>> valued;
    std::map<std::string, bool*> switches;
  };
  // Returns false, with a line on the error output, when something isn't understood.
  static bool read(int count, char** arguments, Options& options, Words words = {});
};

}  // namespace quorbel
