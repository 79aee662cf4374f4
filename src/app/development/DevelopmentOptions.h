#pragma once

#include "app/Options.h"

namespace quorbel {

// What the game for its makers understands besides.
struct DevelopmentOptions : Options {
  // --script FILE: it is played, see ScriptPlayer
  std::string pictures = ".";  // --pictures DIR: those that the script takes
  // --tutorial PHASE: 0 to 26 with what was won by then, 27: complete
  // --sale HOW: how the first purchase goes, see DevelopmentStore
  // --adverts HOW: what becomes of adverts, see DevelopmentAdverts
  // --network HOW: how the social network is, see DevelopmentNetwork
  // --account NAME: who logs in there
  // --say WORDS: what dictation understands, see ScriptedSpeech
  bool gallery = false;  // --gallery
  bool services = true;  // --services none: only those that the published game has here

  static bool read(int count, char** arguments, DevelopmentOptions& options);
};

}  // namespace quorbel
