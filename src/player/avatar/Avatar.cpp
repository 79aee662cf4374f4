/*
 * Shows an avatar text on a tree of clips, by moving clips to the frames that its numbers ask for
 * and by tinting some of them. initFromString() fills _modelAvatar, refreshSex() picks the figure
 * and refreshPerso() dresses it from that record. Paths start at _character_mc, so the figure has
 * to be found before a setter can reach its parts; a part that it lacks is skipped. Features come
 * first, items over them and the skin colour after both, because a new frame can bring in untinted
 * clips.
 */
#include "player/avatar/Avatar.h"

#include <algorithm>
#include <functional>
#include <stdexcept>

#include "device/contains.h"
#include "player/avatar/ColorUtils.h"
#include "player/avatar/ColorWarehouse.h"
#include "player/avatar/Mood.h"

namespace quorbel {

namespace {

constexpr const char* FIRST_AVATAR = "v3:1/1/7/7/6/9/7/1/2/13/5|";

constexpr const char* SKIN_PARTS[] = {"tete/visage",       "bras1/main",        "bras2/main",
                                      "pieds/pied1/molet", "pieds/pied2/molet", "pied1/pied1/molet",
                                      "pied2/pied1/molet", "buste/peau"};
constexpr const char* HAIR_PARTS[] = {"cheveux/couleur", "cheveuxb/couleur", "barbe/couleur",
                                      "moustache/couleur"};
// takeItemsOff() puts these back to frame 1. The jacket isn't among them, since setBustType()
// resets it.
constexpr const char* ITEM_PARTS[] = {"collier", "accessoire", "accessoire2", "verre",  "cape1",
                                      "cape2",   "objet",      "surf",        MOOD_ITEM};
constexpr const char* JACKETS[] = {"buste/veste_champion_torse", "bras1/veste_champion_bras",
                                   "bras2/veste_champion_bras"};

// Items that only replace a number of the appearance.
struct Replacement {
  const char* item;
  std::uint32_t AvatarModel::*field;
  void (Avatar::*apply)(std::uint32_t);
};
// The number goes into the field of the record, so the next refreshPerso() draws it without an
// entry in the list of items.
constexpr Replacement REPLACEMENTS[] = {{"pieds", &AvatarModel::shoesType_id, &Avatar::setShoesType},
                                        {"cheveux", &AvatarModel::hairType_id, &Avatar::setHairType},
                                        {"tete", &AvatarModel::headType_id, &Avatar::setHeadType},
                                        {"yeux", &AvatarModel::eyesType_id, &Avatar::setEyesType}};

// The cap keeps the result positive as an int: 4294967295, which is how "-1" is read, becomes
// 1048576.
int toFrame(std::uint32_t id) { return static_cast<int>(std::min<std::uint32_t>(id, 1 << 20)); }

// Tries `first`, then the frames below it down to 1, then those above; stays on the last when none fits.
int findFrame(int first, int count, const std::function<bool(int)>& fits) {
  // With 5 asked for out of 8 frames, the order is 5, 4, 3, 2, 1, 6, 7, 8. A request for 0 starts
  // at 1. `count` must be at least 1, or the clamp has no valid range.
  first = std::clamp(first, 1, count);
  for (int frame = first; frame >= 1; --frame)
    if (fits(frame)) return frame;
  for (int frame = first + 1; frame <= count; ++frame)
    if (fits(frame)) return frame;
  return count;
}

}  // namespace

Avatar::Avatar(const ClipLibrary& library, Clip& mc_dest, const std::string& mc_name, int depth,
               bool seated) {
  auto character = library.create(seated ? "abw_avatar_assis" : "abw_avatar");
  if (!character) throw std::runtime_error("The avatar library has no figures");
  character->name = mc_name;
  _ctn_character_mc = &mc_dest.addChildAt(std::move(character), depth);
  _character_mc = _ctn_character_mc->getChildByName("mc");
  if (Clip* bubble = _ctn_character_mc->getChildByName("bulle")) bubble->visible = false;
  // Only the record is filled here. The clips follow it at the first setScale() or
  // initFromString().
  _modelAvatar.initFromString(FIRST_AVATAR);
}

void Avatar::initFromString(const std::string& avatarStr) {
  if (avatarStr.empty()) return;
  // When this throws, refreshSex() isn't reached and the figure keeps its look.
  _modelAvatar.initFromString(avatarStr);
  refreshSex();
}

void Avatar::setScale(double scale) {
  _ctn_character_mc->scaleX = _ctn_character_mc->scaleY = scale;
  refreshSex();
}

// A direct child is visible when "it is named" equals `alone`. With no names and `alone` false,
// both sides are false for each child, so the whole figure shows; refreshPerso() relies on this.
void Avatar::showParts(const std::vector<std::string>& names, bool alone) {
  for (int i = 0; i < _character_mc->numChildren(); ++i)
    if (Clip* child = _character_mc->getChildAt(i)) child->visible = contains(names, child->name) == alone;
}

void Avatar::refreshSex() {
  const std::uint32_t sex = _modelAvatar.sex_id;
  // A sex of 3 or more takes frame 2. The children are looked up only after the move, since they
  // depend on the frame.
  _ctn_character_mc->gotoAndStop(sex >= 3 ? 2 : static_cast<int>(sex));
  if (Clip* bubble = _ctn_character_mc->getChildByName("bulle")) bubble->visible = false;
  Clip* pose = _ctn_character_mc->getChildByName("mc_anim");
  if (!pose) return;
  pose->gotoAndStop("wait");
  if (Clip* figure = pose->getChildByName("avatar")) figure->gotoAndStop(1);
  refreshPerso();
}

void Avatar::refreshPerso() {
  Clip* pose = _ctn_character_mc->getChildByName("mc_anim");
  Clip* figure = pose ? pose->getChildByName("avatar") : nullptr;
  if (!figure) return;
  // From here on part() searches this figure. Setters called before this line would still work on
  // the former one.
  _character_mc = figure;
  showParts({}, false);  // all of it
  takeItemsOff();
  setHeadType(_modelAvatar.headType_id);
  setHairType(_modelAvatar.hairType_id);
  setHairColor(_modelAvatar.hairColor_id);
  setEyesType(_modelAvatar.eyesType_id);
  setMouthType(_modelAvatar.mouthType_id);
  setBustType(_modelAvatar.bustType_id);
  setPantsType(_modelAvatar.pantsType_id);
  setShoesType(_modelAvatar.shoesType_id);
  setBeardType(_modelAvatar.beardType_id);
  const auto items = _modelAvatar.championItemType_id;  // applying one may take it out of the record
  for (const auto& [name, value] : items) setChampionItemType(value, name);
  setSkinColor(_modelAvatar.skinColor_id);
  // A mood brings eyes and a mouth of its own, so the usual ones are hidden. Only blinking keeps the mouth.
  const Clip* mood = part(MOOD_ITEM);
  // This has to wait until the items are on, because the mood is one of them and its clip is empty
  // or filled depending on its frame.
  const bool isUsual = !mood || mood->numChildren() == 0;
  if (Clip* eyes = part("yeux/regard")) eyes->visible = isUsual;
  if (Clip* mouth = part("bouche")) mouth->visible = isUsual || mood->currentFrame() == int(Mood::Blinking);
}

void Avatar::takeItemsOff() {
  for (const char* item : ITEM_PARTS) show(item, 1);
}

// "buste/peau" is walked as "buste" (0 to 5), then "peau" (6 to 10); `at` becomes 11, past the
// size of 10, and the loop ends. A missing step ends it early with null.
Clip* Avatar::part(const std::string& path) const {
  Clip* clip = _character_mc;
  for (std::size_t at = 0; clip && at <= path.size();) {
    const std::size_t end = std::min(path.find('/', at), path.size());
    clip = clip->getChildByName(path.substr(at, end - at));
    at = end + 1;
  }
  return clip;
}

void Avatar::show(const std::string& path, int frame) const {
  if (Clip* clip = part(path)) clip->gotoAndStop(frame);
}

void Avatar::tint(const std::string& path, std::uint32_t color) const {
  if (Clip* clip = part(path)) ColorUtils::updateColor(*clip, color);
}

// Shows the drawn frame nearest to the value, lower ones first. The last frame is never asked for.
int Avatar::search(const std::string& path, std::uint32_t id) const {
  Clip* clip = part(path);
  // The number is still passed back, so setHairType() can place the back hair when the front clip
  // is missing.
  if (!clip) return toFrame(id);
  const int count = clip->totalFrames();
  // Number 20 on a clip of 10 frames starts at 9. The test itself moves the clip, so the accepted
  // frame is already showing when the search ends.
  return findFrame(std::min(toFrame(id), count - 1), count, [&](int frame) {
    clip->gotoAndStop(frame);
    return clip->numChildren() > 0;
  });
}

// Like the setters for hair, eyes, mouth, bust, legs and shoes, this moves clips without writing
// the record: the next refreshPerso() returns to the recorded number.
void Avatar::setHeadType(std::uint32_t id) { search("tete", id); }

// The back hair takes the frame that was found for the front, not the number asked for, so both
// stay on the same style.
void Avatar::setHairType(std::uint32_t id) { show("cheveuxb", search("cheveux", id)); }

void Avatar::setEyesType(std::uint32_t id) { search("yeux", id); }

void Avatar::setMouthType(std::uint32_t id) { search("bouche", id); }

void Avatar::setPantsType(std::uint32_t id) {
  for (const char* legs : {"jambes", "jambe1", "jambe2"}) search(legs, id);
}

void Avatar::setShoesType(std::uint32_t id) {
  for (const char* feet : {"pieds", "pied1", "pied2"}) search(feet, id);
}

// The bust and both arms move together to the same frame, and the bust alone decides whether it
// fits: it has no "peau", or at least three children. If one of the three clips is missing,
// nothing moves, not even the jacket.
void Avatar::setBustType(std::uint32_t id) {
  Clip* bust = part("buste");
  if (!bust || !part("bras1") || !part("bras2")) return;
  findFrame(toFrame(id), bust->totalFrames(), [&](int frame) {
    for (const char* clip : {"buste", "bras2", "bras1"}) show(clip, frame);
    return !bust->getChildByName("peau") || bust->numChildren() >= 3;
  });
  setJacket(1, 1);
}

// Both arguments are frames: 1 and 1 take the jacket off, a higher jacket frame with mask 2 puts
// it on.
void Avatar::setJacket(int jacket, int mask) {
  for (const std::string clip : JACKETS) {
    show(clip + "_mask", mask);
    show(clip, jacket);
  }
}

// There is no search for a filled frame here: number 12 on a clip of 8 frames goes to 7. The tint
// is renewed because the coloured clips lie inside the beard and the moustache.
void Avatar::setBeardType(std::uint32_t id) {
  _modelAvatar.beardType_id = id;
  for (const char* name : {"barbe", "moustache"})
    if (Clip* beard = part(name)) beard->gotoAndStop(std::min(toFrame(id), beard->totalFrames() - 1));
  setHairColor(_modelAvatar.hairColor_id);
}

void Avatar::setHairColor(std::uint32_t id) {
  _modelAvatar.hairColor_id = id;
  // Colour numbers count from 1 and the warehouse is asked from 0: colour 6 asks for 5.
  for (const char* path : HAIR_PARTS) tint(path, ColorWarehouse::instance().getColorHair(id - 1));
}

void Avatar::setSkinColor(std::uint32_t id) {
  _modelAvatar.skinColor_id = id;
  for (const char* path : SKIN_PARTS) tint(path, ColorWarehouse::instance().getColorSkin(id - 1));
}

void Avatar::setChampionItemType(std::uint32_t id, const std::string& itemName) {
  auto& items = _modelAvatar.championItemType_id;
  if (id > 1)
    items[itemName] = id;
  else
    items.erase(itemName);

  const int frame = toFrame(id);
  const auto replacement = std::find_if(std::begin(REPLACEMENTS), std::end(REPLACEMENTS),
                                        [&](const Replacement& r) { return itemName == r.item; });
  if (replacement != std::end(REPLACEMENTS)) {
    // Left in the list, the item would be applied again at each refresh, over the field that now
    // holds its number.
    items.erase(itemName);
    _modelAvatar.*replacement->field = id;
    (this->*replacement->apply)(id);
    setHairColor(_modelAvatar.hairColor_id);  // a new hair style comes untinted
  } else if (itemName == "veste") {
    // Taking the jacket off goes through the bust, which restores its own frame and ends with
    // setJacket(1, 1).
    if (id > 1)
      setJacket(frame, 2);
    else
      setBustType(_modelAvatar.bustType_id);
  } else {
    show(itemName, frame);
    // These two items are drawn in two clips, which have to show the same frame.
    if (itemName == "accessoire" || itemName == "cape1")
      show(itemName == "cape1" ? "cape2" : "accessoire2", frame);
  }
  setSkinColor(_modelAvatar.skinColor_id);
}

}  // namespace quorbel
