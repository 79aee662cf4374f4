#pragma once

#include "core/AbstractCommand.h"
#include "server/ExternalImagesManager.h"
#include "stage/Texture.h"

namespace quorbel {

// Finds the banner for another game: the server says which, and its picture is kept until there is a newer
// one. The callback is called once; without a banner the texture is null.
class GetCrossPromoCommand : public AbstractCommand {
 public:
  using Answer = Callback<TexturePtr, const std::string&>;  // and where a tap on it leads
  void execute(Answer callback);

 private:
  void onReply(const Value& reply);
  void download();
  void show(const ExternalImagesManager::Picture& picture);
  void answer(const TexturePtr& texture);

  Answer callback_;
  std::string link_, version_, image_, file_;  // file_: its name on this device
};

}  // namespace quorbel
