#pragma once

#include <list>
#include <string>
#include <vector>

#include "device/Bitmap.h"
#include "device/Http.h"

namespace quorbel {

// Pictures from web addresses and files. Callers that ask for one address while it is under way share one
// load. Every callback gets the picture, or nothing.
class ExternalImagesManager : public Object {
 public:
  using Picture = std::shared_ptr<const Bitmap>;
  using OnPicture = Callback<const Picture&>;

  static ExternalImagesManager& getInstance();
  static std::string getFileNameFromURL(const std::string& url);
  // Names come from servers: they may not lead out of the folder.
  static bool isFileName(const std::string& name);

  // Replaces the request that this callback alone is still waiting for. Only http and https.
  void loadRemoteBitmap(const std::string& remoteURL, OnPicture callback);
  // False: there is no such file, and the callback has got nothing. A file that is no picture is deleted, so
  // that the address counts again.
  bool loadLocalBitmap(const std::string& file, OnPicture callback);
  void clearRemoteLoadingCallback(const OnPicture& callback);

  void saveImageToLocal(Picture picture, const std::string& imageName);  // unless there is one of that name
  std::string getLocalImageFile(const std::string& fileName) const { return imagesDir() + fileName; }
  std::string imagesDir() const;

 private:
  struct LoaderData {
    std::string url;
    std::vector<OnPicture> callbacks;
    std::shared_ptr<Http> transfer;  // of an address
  };
  using Load = std::shared_ptr<LoaderData>;

  Load find(const std::string& url) const;
  Load add(const std::string& url, OnPicture callback);
  void decode(const Load& load, std::function<std::string()> read);
  void finish(const Load& load, Picture picture);

  std::list<Load> loads_;
};

}  // namespace quorbel
