#pragma once

#include <string>
#include <vector>

namespace quorbel {

// What the command line asks for.
struct Options {
  int width = 640, height = 1136;  // --screen WxH, upright, from 480x800 on
  int dpi = 0;                     // --dpi N; 0: the one that fits the screen
  std::string data;                // --data DIR
  std::string server;              // --server URL; without, or with "none", he plays alone
  int textEngine = 0;              // --text-engine 1|2; 0: the system's
  std::string script;              // --script FILE
  std::string pictures = ".";      // --pictures DIR
  int tutorial = -1;               // --tutorial PHASE: 0 to 26 with what was won by then, 27: complete
  bool report = false;             // --report
  bool log = false;                // --log: what happens, on the error output; it may hold personal data
  // --sale HOW: how the first purchase goes, see DevelopmentStore
  // --adverts HOW: what becomes of adverts, see DevelopmentAdverts
  // --network HOW: how the social network is, see DevelopmentNetwork
  // --account NAME: who logs in there
  // --say WORDS: what dictation understands, see ScriptedSpeech
  bool gallery = false;            // --gallery
  std::vector<std::string> links;  // anything with "://": launch addresses

  // False, with a line on the error output, when something isn't understood.
  static bool read(int count, char** arguments, Options& options);
};

}  // namespace quorbel
