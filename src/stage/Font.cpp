#include "stage/Font.h"

#include <cairo-ft.h>
#include <hb-ot.h>

#include <algorithm>
#include <map>
#include <unordered_map>

#include "device/DeviceInfo.h"
#include "device/Files.h"
#include "device/Log.h"
#include "device/Utf8.h"

namespace quorbel {

namespace {

struct Family {
  const char* regular;
  const char* medium;
  const char* bold;
  const char* italic;
};

constexpr Family SANS{"Inter-Medium", "Inter-SemiBold", "Inter-Bold", "Inter-Italic"};
constexpr Family HEAVY{"Inter-Bold", "Inter-Bold", "Inter-Bold", "Inter-Bold"};
constexpr Family ROUND{"LeckerliOne-Regular", "LeckerliOne-Regular", "LeckerliOne-Regular",
                       "LeckerliOne-Regular"};

// The game's font names and the families that stand behind them; the last beginning that fits counts.
constexpr std::pair<const char*, const Family*> ALIASES[] = {{"Candice", &ROUND},       {"DIN", &SANS},
                                                             {"DIN Alternate", &HEAVY}, {"Arial", &SANS},
                                                             {"Helvetica", &SANS},      {"Verdana", &SANS}};

std::string fileFor(const std::string& name, bool bold, bool italic) {
  if (name.starts_with("Inter-") && !bold && !italic) return name;  // a face itself
  const Family* family = &SANS;
  for (const auto& [beginning, behind] : ALIASES) {
    if (name.starts_with(beginning)) family = behind;
  }
  if (italic) return family->italic;
  if (bold || name.find("Bold") != std::string::npos) return family->bold;
  if (name.find("Medium") != std::string::npos) return family->medium;
  return family->regular;
}

std::string pathOf(const std::string& file) {
  for (const char* ending : {".otf", ".ttf"}) {
    const std::string path = Files::assets() + "/fonts/" + file + ending;
    if (Files::exists(path)) return path;
  }
  logLine("[Font], missing, " + file);
  return "";
}

// Follow the emoji that they change: joiners, variants, colours of the skin.
bool changesEmoji(char32_t c) { return c == 0x200D || c == 0xFE0F || (c >= 0x1F3FB && c <= 0x1F3FF); }

// Belongs to the letter before it, and both are written as one.
bool isAccent(char32_t c) { return c >= 0x300 && c < 0x370; }

FT_Library library() {
  static FT_Library freetype = [] {
    FT_Library made = nullptr;
    FT_Init_FreeType(&made);
    return made;
  }();
  return freetype;
}

constexpr std::size_t REMEMBERED = 4000;
constexpr unsigned MISSING = 0;  // the glyph for what a font can't write

}  // namespace

struct Font::Data {
  FT_Face face = nullptr;
  hb_font_t* shaper = nullptr;
  cairo_font_face_t* drawn = nullptr;
  double unit = 1;
  std::unordered_map<std::string, std::vector<Glyph>> shaped[2];  // from the left, from the right

  ~Data() {
    if (shaper) hb_font_destroy(shaper);
    if (drawn) cairo_font_face_destroy(drawn);
    if (face) FT_Done_Face(face);
  }
};

const Font& Font::named(const std::string& name, bool bold, bool italic) {
  static std::map<std::string, std::unique_ptr<Font>> fonts;
  const std::string file = fileFor(name, bold, italic);
  auto& font = fonts[file];
  if (!font) font.reset(new Font(pathOf(file)));
  return *font;
}

// Each is read when the ones before it don't have a character. Our own have the letters of more languages
// than the round one.
const Font* Font::ofSystem(char32_t character) {
  constexpr char32_t SIGNS = 0x2000;
  if (const Font& own = named(SANS.bold); character < SIGNS && own.has(character)) return &own;
  static std::map<const char*, std::unique_ptr<Font>> fonts;
  for (const char* path : DeviceInfo::fonts()) {
    auto& font = fonts[path];
    if (!font) font.reset(new Font(Files::exists(path) ? path : ""));
    if (font->has(character)) return font.get();
  }
  return nullptr;
}

Font::Font(const std::string& path) : data_(std::make_shared<Data>()) {
  if (path.empty() || FT_New_Face(library(), path.c_str(), 0, &data_->face) != 0) return;
  ascent_ = double(data_->face->ascender) / data_->face->units_per_EM;
  descent_ = -double(data_->face->descender) / data_->face->units_per_EM;
  // The shaper reads the file itself: Cairo changes the size of its face whenever it draws.
  hb_blob_t* blob = hb_blob_create_from_file(path.c_str());
  hb_face_t* face = hb_face_create(blob, 0);
  data_->unit = 1.0 / hb_face_get_upem(face);
  data_->shaper = hb_font_create(face);
  hb_ot_font_set_funcs(data_->shaper);
  hb_face_destroy(face);
  hb_blob_destroy(blob);
  data_->drawn = cairo_ft_font_face_create_for_ft_face(data_->face, FT_LOAD_NO_HINTING);
}

std::vector<std::pair<const Font*, std::string>> Font::spans(const std::string& text) const {
  const auto isPlain = [](unsigned char c) { return c < 0x80; };
  if (std::ranges::all_of(text, isPlain)) return {{this, text}};
  std::vector<std::pair<const Font*, std::string>> found;
  for (char32_t c : Utf8::decode(text)) {
    const Font* last = found.empty() ? nullptr : found.back().first;
    const bool follows = last && (isAccent(c) || (last != this && changesEmoji(c)));
    const Font* other = follows ? last : has(c) ? nullptr : ofSystem(c);
    const Font* font = other ? other : this;
    if (font != last) found.emplace_back(font, "");
    found.back().second += Utf8::encode(std::u32string(1, c));
  }
  return found;
}

const std::vector<Glyph>& Font::shape(const std::string& text, bool fromRight) const {
  static const std::vector<Glyph> none;
  if (!data_->shaper) return none;
  auto& shaped = data_->shaped[fromRight];
  auto found = shaped.find(text);
  if (found != shaped.end()) return found->second;
  if (shaped.size() >= REMEMBERED) shaped.clear();

  hb_buffer_t* buffer = hb_buffer_create();
  hb_buffer_add_utf8(buffer, text.data(), int(text.size()), 0, int(text.size()));
  hb_buffer_set_direction(buffer, fromRight ? HB_DIRECTION_RTL : HB_DIRECTION_LTR);
  hb_buffer_guess_segment_properties(buffer);
  hb_shape(data_->shaper, buffer, nullptr, 0);
  unsigned count = 0;
  const auto* infos = hb_buffer_get_glyph_infos(buffer, &count);
  const auto* places = hb_buffer_get_glyph_positions(buffer, &count);
  std::vector<Glyph> glyphs;
  for (unsigned i = 0; i < count; ++i) {
    if (infos[i].codepoint == MISSING) continue;
    glyphs.push_back({infos[i].codepoint, places[i].x_advance * data_->unit, places[i].x_offset * data_->unit,
                      -places[i].y_offset * data_->unit});
  }
  hb_buffer_destroy(buffer);
  return shaped[text] = std::move(glyphs);
}

bool Font::has(char32_t character) const {
  return data_->face && FT_Get_Char_Index(data_->face, character) != 0;
}

bool Font::canWrite(char32_t character) const { return has(character) || ofSystem(character); }

cairo_font_face_t* Font::face() const { return data_->drawn; }

}  // namespace quorbel
