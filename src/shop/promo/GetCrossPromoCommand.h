#pragma once

#include "core/AbstractCommand.h"
#include "server/ExternalImagesManager.h"
#include "stage/Texture.h"

namespace quorbel {

// Fetches the banner that advertises another game. The server says which one, and its picture is kept on the
// device until there is a newer one. The callback is called once; without a banner the texture is null.
class GetCrossPromoCommand : public AbstractCommand {
 public:
  using Answer = Callback<TexturePtr, const std::string&>;  // the banner, and the address that a tap opens
  void execute(Answer callback);

 private:
  void onReply(const Value& reply);
  void download();
  void show(const ExternalImagesManager::Picture& picture);
  void answer(const TexturePtr& texture);

  Answer callback_;
  std::string link_, version_, image_, file_;  // file_: the picture's name on this device
};

}  // namespace quorbel
