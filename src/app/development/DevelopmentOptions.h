#pragma once

#include "app/Options.h"

namespace quorbel {

// The options that only the development build understands.
struct DevelopmentOptions : Options {
  // --script FILE: plays this script, see ScriptPlayer
  std::string pictures = ".";  // --pictures DIR: where the script's pictures go
  // --tutorial PHASE: 0 to 26 begins there, with what the player would have won by then; 27: complete
  // --sale HOW: how the first purchase goes, see DevelopmentStore
  // --adverts HOW: what becomes of adverts, see DevelopmentAdverts
  // --network HOW: how the social network is, see DevelopmentNetwork
  // --account NAME: who logs in at the social network
  // --say WORDS: what dictation understands, see ScriptedSpeech
  bool gallery = false;  // --gallery
  bool services = true;  // --services none: only those that the published game has on this system

  static bool read(int count, char** arguments, DevelopmentOptions& options);
};

}  // namespace quorbel
