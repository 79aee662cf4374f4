/*
 * Turns UTF-8 into UTF-16 and offers the small steps from which comparison keys are built. Each
 * step returns a new text and keeps no state, so callers choose the order, and it matters: a step
 * that rewrites accents, symbols or apostrophes hides them from a later one. Word-wise steps rest
 * on split, which cuts at each single space and keeps empty words.
 */
#include "play/answer/AnswerCheckerText.h"

#include <algorithm>
#include <bit>
#include <iterator>

#include "device/contains.h"
#include "device/smallLetter.h"

namespace quorbel::answers {

namespace {

struct Rule {
  View what, with;
};

constexpr View punctuation = u",.\\/!?#%^*';-_():|[]";

constexpr View smallWords[] = {u"le",    u"la",    u"les",  u"un",   u"une",  u"des",  u"l",     u"en",
                               u"de",    u"du",    u"au",   u"aux",  u"avec", u"pour", u"the",   u"je",
                               u"tu",    u"il",    u"elle", u"nous", u"vous", u"ils",  u"elles", u"mon",
                               u"ton",   u"son",   u"ma",   u"ta",   u"sa",   u"mes",  u"tes",   u"ses",
                               u"notre", u"votre", u"leur", u"nos",  u"vos",  u"et"};

constexpr Rule symbols[] = {{u"&", u"et"}, {u"$", u"dollar"}, {u"@", u"at"},
                            {u"œ", u"oe"}, {u"€", u"euro"},   {u"£", u"livre"}};

constexpr View elisions[] = {u"l'", u"l’", u"d'", u"d’"};

// Applied from top to bottom, each rule to the result of the one before: "ayn" becomes "ain"
// through "y", then "in" through the last rule.
constexpr Rule sounds[] = {{u"qu", u"k"}, {u"c", u"k"}, {u"au", u"o"},  {u"g", u"j"},
                           {u"ph", u"f"}, {u"y", u"i"}, {u"en", u"an"}, {u"ain", u"in"}};

// Each letter has its plain form at the same index in the next table. The assert checks the
// lengths only, so a new letter must go to the same place in both.
constexpr View accented = u"èéêëÈÉÊËàáâäãÀÁÂÃÄñÑçÇýÿÝìíîïÌÍÎÏùúûüÙÚÛÜôòóöõÒÓÔÕÖ";
constexpr View plain = u"eeeeEEEEaaaaaAAAAAnNcCyyYiiiiIIIIuuuuUUUUoooooOOOOO";
static_assert(accented.size() == plain.size());

constexpr View digitKeys = u"à&é\"'(-è_ç";  // from 0 to 9

}  // namespace

Text fromUtf8(std::string_view bytes) {
  Text text;
  for (size_t i = 0; i < bytes.size();) {
    const unsigned char first = bytes[i++];
    const int ones = std::countl_one(first);  // none: one byte; two to four: so many bytes
    const int more = ones >= 2 && ones <= 4 ? ones - 1 : 0;
    // The mask keeps the payload bits of the first byte. "é" is C3 A9: C3 & 1F is 3, and 3 << 6 |
    // 29 gives E9. A stray continuation byte becomes the replacement character.
    char32_t code = ones == 0 ? first : more > 0 ? first & (0x3F >> more) : 0xFFFD;
    for (int k = 0; k < more; k++) {
      // The byte that breaks the sequence isn't consumed; the outer loop reads it as a new start.
      if (i == bytes.size() || (bytes[i] & 0xC0) != 0x80) {
        code = 0xFFFD;
        break;
      }
      code = code << 6 | (bytes[i++] & 0x3F);
    }
    if (code > 0x10FFFF) code = 0xFFFD;
    if (code < 0x10000) {
      text += static_cast<char16_t>(code);
    } else {
      // D7C0 is D800 less 10000 >> 10, so the subtraction of 10000 is built in. 1F600 gives D83D
      // and DE00.
      text += static_cast<char16_t>(0xD7C0 + (code >> 10));
      text += static_cast<char16_t>(0xDC00 + (code & 0x3FF));
    }
  }
  return text;
}

// Never returns an empty list: an empty text is one empty word.
Words split(const Text& text) {
  Words words;
  size_t start = 0;
  for (size_t end; (end = text.find(u' ', start)) != Text::npos; start = end + 1)
    words.push_back(text.substr(start, end - start));
  words.push_back(text.substr(start));
  return words;
}

// Inserted text isn't searched again in the same pass. An empty what would keep start in place and
// never end.
Text replaceAll(const Text& text, View what, View with) {
  size_t found = text.find(what);
  if (found == Text::npos) return text;
  Text result;
  size_t start = 0;
  for (; found != Text::npos; found = text.find(what, start)) {
    result.append(text, start, found - start).append(with);
    start = found + what.size();
  }
  return result.append(text, start);
}

Text replaceOnce(Text text, View what, View with) {
  const size_t found = text.find(what);
  if (found != Text::npos) text.replace(found, what.size(), with);
  return text;
}

Text changeWords(const Text& text, const std::function<Text(const Text&)>& change) {
  Text result;
  bool first = true;
  for (const Text& word : split(text)) {
    if (!first) result += u' ';
    first = false;
    result += change(word);
  }
  return result;
}

// Text of spaces only gives npos, which min turns into the length, so the result is empty.
Text trimStart(const Text& text) { return text.substr(std::min(text.find_first_not_of(u' '), text.size())); }

Text trim(const Text& text) {
  const Text rest = trimStart(text);
  // If nothing is left, npos + 1 wraps to 0 and gives an empty text.
  return rest.substr(0, rest.find_last_not_of(u' ') + 1);
}

Text removeUppercase(Text text) {
  std::ranges::transform(text, text.begin(), smallLetter);
  return replaceAll(text, u"\u0130", u"i\u0307");  // the one capital whose small letter takes two units
}

Text removeAccent(Text text) {
  for (char16_t& c : text) {
    if (c < 0xC0) continue;
    const size_t found = accented.find(c);
    if (found != View::npos) c = plain[found];
  }
  return text;
}

Text removeDoubleSpaces(const Text& text) { return replaceAll(text, u"  ", u" "); }

Text removeSpecialChar(Text text) {
  // One unit for one, so "14-18" becomes two words, and a stroke at the end leaves an empty word
  // for split.
  for (char16_t& c : text)
    if (punctuation.find(c) != View::npos) c = u' ';
  return text;
}

Text removePrefix(const Text& text) {
  Text result;
  for (const Text& word : split(text)) {
    // Capitals are ignored for the test but kept in the result. Dropping empty words also reduces
    // runs of spaces to one.
    if (word.empty() || contains(smallWords, View(removeUppercase(word)))) continue;
    if (!result.empty()) result += u' ';
    result += word;
  }
  return result;
}

Text replaceWords(const Text& text) {
  Text result = text;
  // No space is added around the word: "5€" becomes "5euro".
  for (const Rule& symbol : symbols) result = replaceAll(result, symbol.what, symbol.with);
  return result;
}

Text replaceSpecialPrefix(const Text& text) {
  Text result = text;
  for (View elision : elisions) result = replaceAll(result, elision, u"");
  return result;
}

Text replacePhonetic(const Text& text) {
  Text result = text;
  // Repeats because a replacement can form the same pattern anew: "aain" becomes "ain", then "in".
  // It ends only as long as no rule's with contains its what.
  for (const Rule& sound : sounds)
    while (result.find(sound.what) != Text::npos) result = replaceAll(result, sound.what, sound.with);
  return result;
}

// Must see the text before accents and symbols are folded, or "é" and "&" are no longer there to
// become 2 and 1. Only the first of each key changes: "&&" becomes "1&".
Text replaceCaracNumber(Text text) {
  for (size_t digit = 0; digit < digitKeys.size(); digit++) {
    const size_t found = text.find(digitKeys[digit]);
    if (found != Text::npos) text[found] = static_cast<char16_t>(u'0' + digit);
  }
  return text;
}

// Takes one letter, plural or not: "Paris" becomes "Pari", so both sides of a comparison need it.
Text removeLastS(Text text) {
  if (text.ends_with(u's') || text.ends_with(u'S')) text.pop_back();
  return text;
}

}  // namespace quorbel::answers
