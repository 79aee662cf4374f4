#include "core/TextUtils.h"

#include <algorithm>
#include <map>
#include <regex>
#include <set>

#include "device/Split.h"
#include "device/Utf8.h"

namespace quorbel {

namespace {

constexpr const char* MAY_BREAK = "\u200B";  // a line, inside a word

const std::map<char32_t, const char*>& latinLetters() {
  static const std::map<char32_t, const char*> letters{
      {U'а', "a"},  {U'б', "b"},    {U'в', "v"},  {U'г', "g"},  {U'д', "d"},  {U'е', "e"},  {U'ё', "e"},
      {U'з', "z"},  {U'и', "i"},    {U'й', "y"},  {U'к', "k"},  {U'л', "l"},  {U'м', "m"},  {U'н', "n"},
      {U'о', "o"},  {U'п', "p"},    {U'р', "r"},  {U'с', "s"},  {U'т', "t"},  {U'у', "u"},  {U'ф', "f"},
      {U'х', "h"},  {U'ъ', "'"},    {U'ы', "i"},  {U'э', "e"},  {U'ж', "zh"}, {U'ц', "ts"}, {U'ч', "ch"},
      {U'ш', "sh"}, {U'щ', "shch"}, {U'ю', "yu"}, {U'я', "ya"}, {U'ь', ""},   {U'ї', "i"},  {U'є', "ie"},
      {U'А', "A"},  {U'Б', "B"},    {U'В', "V"},  {U'Г', "G"},  {U'Д', "D"},  {U'Е', "E"},  {U'Ё', "E"},
      {U'З', "Z"},  {U'И', "I"},    {U'Й', "Y"},  {U'К', "K"},  {U'Л', "L"},  {U'М', "M"},  {U'Н', "N"},
      {U'О', "O"},  {U'П', "P"},    {U'Р', "R"},  {U'С', "S"},  {U'Т', "T"},  {U'У', "U"},  {U'Ф', "F"},
      {U'Х', "H"},  {U'Ъ', "'"},    {U'Ы', "I"},  {U'Э', "E"},  {U'Ж', "ZH"}, {U'Ц', "TS"}, {U'Ч', "CH"},
      {U'Ш', "SH"}, {U'Щ', "SHCH"}, {U'Ю', "YU"}, {U'Я', "YA"}, {U'Ь', ""},   {U'Ї', "Yi"}, {U'Є', "Ye"}};
  return letters;
}

// A "h" counts as mute, as it is in most French names; "d’Yves", but "de Yann".
bool wantsElision(const std::string& name) {
  const std::u32string letters = Utf8::decode(Utf8::lower(name.substr(name.starts_with("<b>") ? 3 : 0)));
  constexpr std::u32string_view VOWELS = U"aeiouàâäæéèêëîïôöœùûü";
  const auto isVowel = [&](std::size_t at) {
    return at < letters.size() && VOWELS.find(letters[at]) != VOWELS.npos;
  };
  return isVowel(0) || letters.starts_with(U'h') ||
         (letters.starts_with(U'y') && letters.size() > 1 && !isVowel(1));
}

}  // namespace

std::string TextUtils::replace(const std::string& text) {
  std::string latin;
  for (const char32_t c : Utf8::decode(text)) {
    const auto found = latinLetters().find(c);
    latin += found == latinLetters().end() ? Utf8::encode({&c, 1}) : found->second;
  }
  return latin;
}

std::string TextUtils::convertToFrench(const std::string& text) {
  static const std::regex spaced(" +([?!:|])");
  return std::regex_replace(text, spaced, "\u00A0$1");
}

std::optional<std::string> TextUtils::getCurrency(const std::string& locale) {
  if (locale.empty()) return "";
  const auto pieces = split(locale, "=");
  return pieces.size() < 2 ? std::nullopt : std::optional(pieces[1]);
}

void TextUtils::chooseFontSize(TextField& field, const std::string& text, const std::vector<int>& sizes) {
  const int length = Utf8::length(text);
  if (length < 1 || length > int(sizes.size())) return;
  field.fontSize(sizes[std::size_t(length - 1)]);
  field.text(text);
}

void TextUtils::autoScaleTF(TextField& field, const std::string& text, int fontSize) {
  std::vector<std::string> words;
  for (const auto& word : split(text, " "))
    for (auto& part : split(word, MAY_BREAK)) words.push_back(std::move(part));
  const auto longest = std::max_element(words.begin(), words.end(), [](const auto& a, const auto& b) {
    return Utf8::length(a) < Utf8::length(b);
  });
  field.fontSize(fontSize);
  field.autoScale(false);
  field.text(*longest);
  while ((field.numLines() > 1 || field.textBounds().width > field.boxWidth()) && field.fontSize() > 4)
    field.fontSize(field.fontSize() - 1);
  field.autoScale(true);
  field.text(text);
}

void TextUtils::restrictTF(TextField& field) {
  std::u32string text = Utf8::decode(field.text());
  bool cut = false;
  while (!field.fits() && text.size() > 3) {
    text.resize(text.size() - (cut ? 4 : 1));
    text += U"...";
    cut = true;
    field.text(Utf8::encode(text));
  }
}

void TextUtils::readjustTF(TextField& field, const std::string& adjust, double paddingTopBottom,
                           double paddingLeftRight) {
  const bool both = adjust == "bothDirections";
  auto tooLarge = [&] {
    const Rectangle text = field.textBounds();
    return ((both || adjust == "horizontal") && text.width >= field.boxWidth() - paddingLeftRight) ||
           ((both || adjust == "vertical") && text.height >= field.boxHeight() - paddingTopBottom);
  };
  while (field.fontSize() > 5 && tooLarge()) field.fontSize(field.fontSize() - 1);
}

std::string TextUtils::filled(std::string text, const std::string& mark, const std::string& value) {
  auto place = text.find(mark);
  if (place == text.npos) return text;
  const std::string before = text.substr(0, place);
  if ((before.ends_with(" de ") || before.ends_with(" de\n")) && wantsElision(value)) {
    const std::string elided = before.back() + std::string(text.find('\'') == text.npos ? "d’" : "d'");
    text.replace(place - 4, 4, elided);
    place += elided.size() - 4;
  }
  // Its own full stops count for those behind the mark.
  const std::string_view shown(value.data(), value.size() - (value.ends_with("</b>") ? 4 : 0));
  std::size_t twice = 0;
  const auto end = place + mark.size();
  while (twice < shown.size() && shown[shown.size() - 1 - twice] == '.' && text[end + twice] == '.') ++twice;
  return text.replace(place, mark.size() + twice, value);
}

std::string TextUtils::inOneLine(std::string text) {
  for (auto at = text.find(' '); at != text.npos; at = text.find(' ', at)) text.replace(at, 1, "\u00A0");
  return text;
}

std::string TextUtils::wholeName(const std::string& name) {
  constexpr int LONGEST = 19;
  return Utf8::length(name) > LONGEST ? name : inOneLine(name);
}

std::string TextUtils::withLittleWords(const std::string& text) {
  static const std::set<std::string> LITTLE{"à",  "au", "aux", "de",  "des", "du", "en",
                                            "et", "la", "le",  "les", "un",  "une"};
  std::string bound, gap;
  for (const auto& word : split(text, " ")) {
    bound += gap + word;
    gap = LITTLE.contains(Utf8::lower(word)) ? "\u00A0" : " ";
  }
  return bound;
}

std::string TextUtils::breakable(const std::string& text) {
  static const std::regex hyphen("([^ .0-9])-(?=[^ .0-9-])");
  return std::regex_replace(text, hyphen, std::string("$1-") + MAY_BREAK);
}

std::string TextUtils::restrictString(const std::string& text, const std::string& suffix, int limit) {
  const std::u32string characters = Utf8::decode(text);
  if (int(characters.size()) <= limit) return text;
  return Utf8::encode(characters.substr(0, std::size_t(std::max(limit - 3, 0)))) + "..." + suffix;
}

std::string TextUtils::readable(const std::string& text, int limit) {
  constexpr int LONGEST = 16;
  constexpr char32_t ZERO_WIDTH_SPACE = 0x200B;
  std::u32string out;
  int length = 0;
  for (char32_t c : Utf8::decode(restrictString(text, "", limit))) {
    if (c < ' ') c = ' ';
    length = c == ' ' ? 0 : length + 1;
    if (length > 1 && length % LONGEST == 1) out += ZERO_WIDTH_SPACE;
    out += c;
  }
  return Utf8::encode(out);
}

std::string TextUtils::plain(const std::string& text, int limit) {
  std::string out;
  for (const char c : readable(text, limit))
    out += c == '&' ? "&amp;" : c == '<' ? "&lt;" : c == '>' ? "&gt;" : std::string(1, c);
  return out;
}

std::uint32_t TextUtils::versionCodeToInt(const std::string& version) {
  if (version.size() > 11) return 0;
  const auto parts = split(version, ".");
  if (parts.size() < 3 || parts[1].size() > 3 || parts[2].size() > 3) return 0;
  const auto part = [&](std::size_t i) { return std::uint32_t(Value(parts[i]).integer()); };
  return part(0) * 1000000 + part(1) * 1000 + part(2);
}

bool TextUtils::isValidEmail(const std::string& text) {
  static const std::regex address("[a-z0-9._-]+@[a-z0-9.-]+\\.[a-z]{2,4}");
  return std::regex_search(text, address);
}

std::string TextUtils::removeWhitepaces(const std::string& text) {
  std::u32string characters = Utf8::decode(text);
  std::erase_if(characters, [](char32_t c) {
    return c == ' ' || (c >= 9 && c <= 13) || c == 0xA0 || (c >= 0x2000 && c <= 0x200A) || c == 0x2028 ||
           c == 0x2029 || c == 0x202F || c == 0x205F || c == 0x3000 || c == 0xFEFF;
  });
  return Utf8::encode(characters);
}

std::string TextUtils::trimmed(std::string text) {
  text.erase(0, text.find_first_not_of(' '));
  text.erase(text.find_last_not_of(' ') + 1);
  return text;
}

std::string TextUtils::grouped(std::int64_t number) {
  std::string digits = std::to_string(number);
  const int first = number < 0;
  for (int at = int(digits.size()) - 3; at > first; at -= 3) digits.insert(std::size_t(at), "\u00A0");
  return digits;
}

std::string TextUtils::without(std::string text, const std::string& part) {
  const auto at = text.find(part);
  return at == text.npos ? text : text.erase(at, part.size());
}

}  // namespace quorbel
