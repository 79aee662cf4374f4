/*
 * Cuts a text into runs in two passes. typeset() first puts in fixed spaces, curly apostrophes and
 * raised endings; TextRun::read() then takes out tags and entities and ends a run wherever the
 * look may change or a line may break. The first pass still sees the tags, and an apostrophe
 * written as an entity appears only after it, so it stays straight.
 */
#include "stage/TextRun.h"

#include <algorithm>
#include <cctype>
#include <cstdint>

namespace quorbel {

namespace {

constexpr std::string_view NARROW_SPACE = "\u202F", NO_SPACE = "\u200B";  // where a long word may break

bool beginsWithAny(std::string_view text, std::initializer_list<std::string_view> beginnings) {
  return std::any_of(beginnings.begin(), beginnings.end(), [&](auto b) { return text.starts_with(b); });
}

// Bytes from 0x80 up belong to longer UTF-8 characters, so "é" passes. The cast is needed because
// std::isalpha() is undefined for negative values.
bool isLetter(char c) { return std::isalpha(std::uint8_t(c)) || std::uint8_t(c) >= 0x80; }

// As in "l'an" and "d'1 kilo", also where a name in bold follows: "d'<b>Alex</b>".
bool isApostrophe(std::string_view text, std::size_t at) {
  if (text[at] != '\'' || at == 0) return false;
  auto next = text.substr(at + 1);
  // Skips one tag. Without a ">" everything is removed and the answer is no.
  if (next.starts_with('<')) next.remove_prefix(std::min(next.find('>'), next.size() - 1) + 1);
  return !next.empty() && isLetter(text[at - 1]) &&
         (isLetter(next[0]) || std::isdigit(std::uint8_t(next[0])));
}

// As in "le 1er mai" and "François Ier", which would be read as "ler" otherwise.
std::string_view raisedEnding(std::string_view text, std::size_t at) {
  constexpr std::pair<std::string_view, std::string_view> ENDINGS[] = {{"er", "ᵉʳ"}, {"re", "ʳᵉ"}};
  if (at == 0 || (at + 2 < text.size() && isLetter(text[at + 2]))) return {};
  const auto before = text.substr(0, at);
  if (before != "1" && !before.ends_with(" 1") && !before.ends_with(" I")) return {};
  for (const auto& [ending, raised] : ENDINGS)
    if (text.substr(at).starts_with(ending)) return raised;
  return {};
}

// The sign alone or with a little word: neither is left behind by what follows, as in « Le Baiser ».
bool hasJustOpened(std::string_view text) {
  constexpr std::string_view SIGN = "«";
  // Seven bytes, two each for the sign and the fixed space: "« Les" just fits, "« Dans" doesn't.
  constexpr std::size_t LITTLE = 3, REACH = SIGN.size() + TextRun::FIXED_SPACE.size() + LITTLE;
  return text.substr(text.size() - std::min(text.size(), REACH)).find(SIGN) != text.npos;
}

// As printers set French. It has a space before these signs and inside guillemets: a line never breaks there,
// nor in "av. J.-C.".
std::string typeset(std::string_view text, bool asTyped) {
  std::string out;
  for (std::size_t i = 0; i < text.size(); ++i) {
    const auto rest = text.substr(i);
    // Looks at `out`, where the space behind the sign is already a fixed one.
    const bool opened = hasJustOpened(out);
    if (rest.starts_with(NARROW_SPACE)) {
      out += TextRun::FIXED_SPACE;
      // The loop adds the last byte itself.
      i += NARROW_SPACE.size() - 1;
    } else if (text[i] == ' ' &&
               (opened || beginsWithAny(rest.substr(1), {"?", "!", ":", ";", "»", "J.-C."}))) {
      out += TextRun::FIXED_SPACE;
    } else if (!asTyped && isApostrophe(text, i)) {
      out += "’";
    } else if (const auto raised = raisedEnding(text, i); !asTyped && !raised.empty()) {
      out += raised;
      ++i;
    } else if (text[i] != '\r') {
      // Carriage returns are dropped, so "\r\n" leaves one line break.
      out += text[i];
    }
  }
  return out;
}

constexpr std::pair<std::string_view, char> ENTITIES[] = {{"&amp;", '&'},  {"&lt;", '<'},    {"&gt;", '>'},
                                                          {"&quot;", '"'}, {"&apos;", '\''}, {"&#39;", '\''}};

}  // namespace

std::vector<TextRun> TextRun::read(const std::string& raw, bool markup, bool bold, bool asTyped) {
  const std::string text = typeset(raw, asTyped);
  std::vector<TextRun> runs;
  TextRun run{.bold = bold};
  std::vector<FontTag> looks{{}};  // the innermost last
  const auto endRun = [&](Next next) {
    // Bold, italic and look carry over to the next run; only the letters are cleared.
    run.look = looks.back();
    run.next = next;
    runs.push_back(run);
    run.text.clear();
  };
  for (std::size_t i = 0; i < text.size(); ++i) {
    const std::string_view rest = std::string_view(text).substr(i);
    if (markup && text[i] == '<') {
      const auto end = rest.find('>');
      // An unclosed tag ends the reading; what came before it is kept.
      if (end == std::string_view::npos) break;
      const auto tag = rest.substr(0, end + 1);
      // Ends the run before the tag takes effect, so the letters so far keep their old look.
      endRun(tag.starts_with("<br") ? Next::OnNewLine : Next::SameWord);
      if (tag == "<b>") run.bold = true;
      // Back to what the caller asked for: a text that is bold as a whole stays so.
      if (tag == "</b>") run.bold = bold;
      if (tag == "<i>") run.italic = true;
      if (tag == "</i>") run.italic = false;
      if (tag.starts_with("<font ")) looks.push_back(FontTag::read(tag, looks.back()));
      // The first look is never removed, so looks.back() is valid even after a stray </font>.
      if (tag == "</font>" && looks.size() > 1) looks.pop_back();
      i += end;
      continue;
    }
    if (markup && text[i] == '&') {
      auto found = std::find_if(std::begin(ENTITIES), std::end(ENTITIES),
                                [&](const auto& entity) { return rest.starts_with(entity.first); });
      // An unknown entity falls through and is drawn as it is written.
      if (found != std::end(ENTITIES)) {
        run.text += found->second;
        i += found->first.size() - 1;
        continue;
      }
    }
    if (text[i] == ' ') {
      endRun(Next::AfterSpace);
    } else if (rest.starts_with(NO_SPACE)) {
      endRun(Next::Word);
      i += NO_SPACE.size() - 1;
    } else if (text[i] == '\n') {
      endRun(Next::OnNewLine);
    } else {
      run.text += text[i];
    }
  }
  // Added even for an empty text, so there is always at least one run.
  endRun(Next::SameWord);
  return runs;
}

}  // namespace quorbel
