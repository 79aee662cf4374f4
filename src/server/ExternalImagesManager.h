#pragma once

#include <list>
#include <string>
#include <vector>

#include "device/Bitmap.h"
#include "device/Http.h"

namespace quorbel {

// Loads pictures from web addresses and files. Callers that ask for the same address at the same time share
// one load. Each callback gets the picture, or null if there is none.
class ExternalImagesManager : public Object {
 public:
  using Picture = std::shared_ptr<const Bitmap>;
  using OnPicture = Callback<const Picture&>;

  static ExternalImagesManager& getInstance();
  static std::string getFileNameFromURL(const std::string& url);
  // Whether a name from a server may become a file's name: it must not lead out of the folder.
  static bool isFileName(const std::string& name);

  // Accepts only http and https. If another load is under way for this callback alone, that one is cancelled.
  void loadRemoteBitmap(const std::string& remoteURL, OnPicture callback);
  // If there is no such file, the callback gets null at once, and false is returned. A file that is no
  // picture is deleted, so that the picture is loaded from its address again.
  bool loadLocalBitmap(const std::string& file, OnPicture callback);
  // Cancels a load that is under way for this callback alone.
  void clearRemoteLoadingCallback(const OnPicture& callback);

  // Does nothing if there is a file of that name.
  void saveImageToLocal(Picture picture, const std::string& imageName);
  std::string getLocalImageFile(const std::string& fileName) const { return imagesDir() + fileName; }
  std::string imagesDir() const;

 private:
  struct LoaderData {
    std::string url;
    std::vector<OnPicture> callbacks;
    std::shared_ptr<Http> transfer;  // null for files
  };
  using Load = std::shared_ptr<LoaderData>;

  Load find(const std::string& url) const;
  Load add(const std::string& url, OnPicture callback);
  void decode(const Load& load, std::function<std::string()> read);
  void finish(const Load& load, Picture picture);

  std::list<Load> loads_;
};

}  // namespace quorbel
