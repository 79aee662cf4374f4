#pragma once

#include "core/AbstractCommand.h"
#include "core/Params.h"
#include "stage/Texture.h"

namespace quorbel {

// Finds the banner for another game. Its Params hold a `callback` of type Answer; without a server there is
// no banner, and the texture is null.
class GetCrossPromoCommand : public AbstractCommand {
 public:
  using Answer = Callback<TexturePtr, const std::string&>;  // and where a tap on it leads
  void execute(std::any data) override { Params::read<Params>(data).get<Answer>("callback")(nullptr, ""); }
};

}  // namespace quorbel
