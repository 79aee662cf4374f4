#pragma once

#include "ui/popups/FastPopup.h"

namespace quorbel {

// Tells that something has failed, most often the connection to the server.
class FastFailPopup : public FastPopup {
 public:
  static constexpr const char* NAME = "FastFailPopup";
  FastFailPopup()
      : FastPopup("Impossible de se connecter !\nMerci de vérifier votre connexion Internet.", "icon_cross",
                  Mood::SORRY) {}
  std::string name() const override { return NAME; }
};

}  // namespace quorbel
