#include "news/NewsText.h"

#include <algorithm>
#include <cctype>
#include <utility>

#include "core/TextUtils.h"
#include "device/contains.h"

namespace quorbel {

namespace {

void replaceAll(std::string& text, std::string_view from, std::string_view to) {
  for (auto at = text.find(from); at != text.npos; at = text.find(from, at + to.size()))
    text.replace(at, from.size(), to);
}

bool isHex(char c) { return std::isxdigit(static_cast<unsigned char>(c)); }

// "#abc" becomes "#aabbcc".
void widenColours(std::string& text) {
  constexpr std::size_t LENGTH = 6;  // with both quotes
  for (std::size_t at = 0; at + LENGTH <= text.size(); ++at) {
    const char quote = text[at], end = text[at + 5];
    if ((quote != '"' && quote != '\'') || text[at + 1] != '#' || (end != '"' && end != '\'')) continue;
    const std::string digits = text.substr(at + 2, 3);
    if (!isHex(digits[0]) || !isHex(digits[1]) || !isHex(digits[2])) continue;
    std::string wide{quote, '#'};
    for (char digit : digits) wide.append(2, digit);
    text.replace(at, LENGTH, wide + quote);
  }
}

// <font style="font-size:18px;"> becomes <font size="18">; any other style stays.
std::string sizedFont(const std::string& tag) {
  std::string packed;
  for (char c : tag)
    if (c != ' ') packed += c == '\'' ? '"' : c;
  const std::string begin = "<fontstyle=\"font-size:";
  std::size_t end = begin.size();
  if (!packed.starts_with(begin)) return tag;
  while (end < packed.size() && std::isdigit(static_cast<unsigned char>(packed[end]))) ++end;
  const std::string size = packed.substr(begin.size(), end - begin.size());
  while (end < packed.size() && std::isalpha(static_cast<unsigned char>(packed[end]))) ++end;
  return size.empty() || packed.substr(end) != ";\">" ? tag : "<font size=\"" + size + "\">";
}

void sizeFonts(std::string& text) {
  for (auto at = text.find('<'); at != text.npos; at = text.find('<', at + 1)) {
    const auto end = text.find('>', at);
    if (end == text.npos) return;
    text.replace(at, end - at + 1, sizedFont(text.substr(at, end - at + 1)));
  }
}

// What such an editor writes for letters and signs that French needs.
constexpr std::pair<const char*, const char*> LETTERS[] = {
    {"&nbsp;", "\u00A0"}, {"&eacute;", "é"}, {"&egrave;", "è"}, {"&ecirc;", "ê"},  {"&euml;", "ë"},
    {"&agrave;", "à"},    {"&acirc;", "â"},  {"&ccedil;", "ç"}, {"&icirc;", "î"},  {"&iuml;", "ï"},
    {"&ocirc;", "ô"},     {"&oelig;", "œ"},  {"&ugrave;", "ù"}, {"&ucirc;", "û"},  {"&Eacute;", "É"},
    {"&Egrave;", "È"},    {"&Ecirc;", "Ê"},  {"&Agrave;", "À"}, {"&Ccedil;", "Ç"}, {"&laquo;", "«"},
    {"&raquo;", "»"},     {"&rsquo;", "’"},  {"&ldquo;", "“"},  {"&rdquo;", "”"},  {"&ndash;", "–"},
    {"&mdash;", "—"},     {"&hellip;", "…"}, {"&euro;", "€"},   {"&Acirc;", "Â"},  {"&Icirc;", "Î"},
    {"&Ocirc;", "Ô"},     {"&OElig;", "Œ"},  {"&Ucirc;", "Û"},  {"&uuml;", "ü"},   {"&lsquo;", "‘"},
    {"&deg;", "°"},       {"&bull;", "•"},   {"&quot;", "\""},  {"&#39;", "'"}};

// Where the letter ends that begins there. It may have several bytes, or be written as "&amp;".
std::size_t letterEnd(std::string_view text, std::size_t at) {
  constexpr std::size_t LONGEST = 8;
  const auto written = text.substr(at, LONGEST);
  const auto last = written[0] == '&' ? written.find(';') : written.npos;
  if (last != written.npos) return at + last + 1;
  do ++at;
  while (at < text.size() && (text[at] & 0xC0) == 0x80);
  return at;
}

}  // namespace

std::string cleanServerText(std::string text) {
  replaceAll(text, "<p>", "");
  replaceAll(text, "</p>", "");
  replaceAll(text, "\r\n\t", "");
  replaceAll(text, "\r\n", "\n");
  for (const auto& [written, letter] : LETTERS) replaceAll(text, written, letter);
  widenColours(text);
  sizeFonts(text);
  return text;
}

std::string shortened(const std::string& text) {
  constexpr int LONGEST = 120, LONGEST_WORD = 16;
  constexpr std::string_view TAGS[] = {"b", "i", "font", "br", "a"};
  const auto lastEnd = text.rfind('>');
  std::string out;
  int length = 0, word = 0;
  bool isOver = false;
  for (std::size_t at = 0, end = 0; at < text.size(); at = end) {
    if (text[at] == '<' && lastEnd != text.npos && at < lastEnd) {
      end = text.find('>', at) + 1;
      const std::string tag = text.substr(at, end - at);
      const std::string name = tag.substr(std::min(tag.find_first_not_of("</ "), tag.size()));
      if (contains(TAGS, name.substr(0, name.find_first_of(" />"))) && (!isOver || name[0] == 'a'))
        out += tag;
      continue;
    }
    end = letterEnd(text, at);
    if (isOver) continue;
    const std::string letter = text.substr(at, end - at);
    const bool isSpace = letter == " " || letter == "\n";
    ++length;
    word = isSpace ? 0 : word + 1;
    isOver = length > LONGEST + LONGEST_WORD || (length > LONGEST && isSpace);
    if (isOver) out.erase(out.find_last_not_of(". ") + 1);
    if (word > 1 && word % LONGEST_WORD == 1) out += "\u200B";
    out += isOver ? "…" : letter;
  }
  return out;
}

std::string linkIn(const std::string& text) {
  for (auto at = text.find("<a "); at != text.npos; at = text.find("<a ", at + 1)) {
    const std::string mark = "href=\"";
    std::string tag = text.substr(at, text.find('>', at) - at);
    replaceAll(tag, "&amp;", "&");
    const auto begin = tag.find(mark);
    if (begin == tag.npos) continue;
    const auto from = begin + mark.size(), to = tag.find('"', from);
    if (to != tag.npos) return tag.substr(from, to - from);
  }
  return "";
}

std::string boldName(const std::string& name, int limit) {
  return "<b>" + TextUtils::wholeName(TextUtils::plain(name, limit)) + "</b>";
}

std::string withFriend(const std::string& text, const Value& data) {
  constexpr int LONGEST = 20;  // with it the text still fits into three lines
  const std::string name = data["opponent_name"].text();
  const bool isBlank = name.find_first_not_of(' ') == name.npos;
  return TextUtils::filled(text, "%NAME%", isBlank ? "On" : boldName(name, LONGEST));
}

}  // namespace quorbel
