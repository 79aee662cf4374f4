#pragma once

#include <string>
#include <vector>

#include "player/avatar/AvatarModel.h"
#include "stage/clips/ClipLibrary.h"

namespace quorbel {

// A drawn figure with the features, colours and clothes that an avatar text describes. One figure can show
// many avatars one after the other: initFromString() replaces everything that the last text had set.
class Avatar {
 public:
  // Puts the figure into the container, which must outlive it. Throws when the library has no such figure.
  Avatar(const ClipLibrary& library, Clip& mc_dest, const std::string& mc_name, int depth,
         bool seated = false);

  // Throws and changes nothing when the text describes no drawn avatar.
  void initFromString(const std::string& avatarStr);
  void setScale(double scale);
  // Shows nothing but the named parts of the figure (`alone`), or everything but them, until the next text.
  // In this way a figure is drawn in pieces when its arm has to move.
  void showParts(const std::vector<std::string>& names, bool alone);

  void refreshSex();
  void refreshPerso();

  void setHeadType(std::uint32_t id);
  void setHairType(std::uint32_t id);
  void setHairColor(std::uint32_t id);
  void setEyesType(std::uint32_t id);
  void setMouthType(std::uint32_t id);
  void setBustType(std::uint32_t id);
  void setPantsType(std::uint32_t id);
  void setShoesType(std::uint32_t id);
  void setBeardType(std::uint32_t id);
  void setSkinColor(std::uint32_t id);
  void setChampionItemType(std::uint32_t id, const std::string& itemName);

 private:
  Clip* part(const std::string& path) const;  // at a path like "buste/peau"; null when the figure lacks it
  void show(const std::string& path, int frame) const;
  void tint(const std::string& path, std::uint32_t color) const;
  int search(const std::string& path, std::uint32_t id) const;
  void setJacket(int jacket, int mask);
  void takeItemsOff();

  Clip* _ctn_character_mc;
  Clip* _character_mc;
  AvatarModel _modelAvatar;
};

}  // namespace quorbel
