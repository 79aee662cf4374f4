/*
 * Cuts the content files into lines, cells, words and numbers, and brings text into the forms in
 * which it is compared, measured or stored. readLines gives the lines that the readers then take
 * apart with split, words and number. Text is taken as UTF-8: length and withoutAccents look at
 * its bytes.
 */
#include "Text.h"

#include <algorithm>
#include <cctype>
#include <charconv>
#include <fstream>
#include <sstream>

namespace quorbel::content {

namespace {
std::string trim(const std::string& text) {
  const char* spaces = " \t\r";
  size_t begin = text.find_first_not_of(spaces);
  return begin == std::string::npos ? "" : text.substr(begin, text.find_last_not_of(spaces) - begin + 1);
}
}  // namespace

std::vector<Line> readLines(const std::filesystem::path& file) {
  std::vector<Line> lines;
  std::ifstream in(file);
  std::string text;
  // Skipped lines are counted too, so that a mistake names the line as an editor shows it.
  for (int number = 1; std::getline(in, text); ++number) {
    text = trim(text);
    if (!text.empty() && text[0] != '#') lines.push_back({text, {file.string(), number}});
  }
  return lines;
}

std::vector<std::string> split(const std::string& text, char separator) {
  std::vector<std::string> pieces;
  // The added separator keeps an empty last piece: "a|" gives "a" and "". An empty text still
  // gives one piece, so the first one always exists.
  std::istringstream in(text + separator);
  for (std::string piece; std::getline(in, piece, separator);) pieces.push_back(trim(piece));
  return pieces;
}

std::vector<std::string> words(const std::string& text) {
  std::istringstream in(text);
  std::vector<std::string> found;
  for (std::string word; in >> word;) found.push_back(word);
  return found;
}

int number(const std::string& text) {
  int value = -1;
  auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
  // The whole text must be used up: "12a", an empty text and a value too large for int give -1. A
  // minus sign is read, so "-5" gives -5.
  return error == std::errc() && end == text.data() + text.size() ? value : -1;
}

std::vector<int> numbers(const std::vector<std::string>& texts) {
  std::vector<int> values;
  for (const std::string& text : texts) values.push_back(number(text));
  return values;
}

std::string join(const std::vector<std::string>& texts, const std::string& separator) {
  std::string joined;
  // Comparing addresses finds the first text even when a later one has the same content.
  for (const std::string& text : texts) joined += (&text == &texts.front() ? "" : separator) + text;
  return joined;
}

std::string join(const std::vector<int>& numbers, const std::string& separator) {
  std::vector<std::string> texts;
  for (int value : numbers) texts.push_back(std::to_string(value));
  return join(texts, separator);
}

std::string printed(const std::string& text) {
  std::string out;
  for (char c : text) {
    if (c == '\'')
      out += "’";
    else
      out += c;
  }
  return out;
}

size_t length(const std::string& text) {
  // Bytes of the form 10xxxxxx only continue a character, so "é" with its two bytes counts once.
  return std::count_if(text.begin(), text.end(), [](char c) { return (c & 0xC0) != 0x80; });
}

std::string withoutAccents(const std::string& text) {
  // The plain letters of the characters U+00C0 to U+00FF ("-" keeps the character).
  static const std::string plain = "aaaaaa-ceeeeiiii-nooooo--uuuuy--aaaaaa-ceeeeiiii-nooooo--uuuuy-y";
  std::string result;
  for (size_t i = 0; i < text.size(); ++i) {
    unsigned char c = text[i];
    if (c == 0xC3 && i + 1 < text.size()) {
      // The low six bits of the second byte are the position in the table: "é" is C3 A9, A9 gives
      // 41, and there stands "e".
      char letter = plain[text[i + 1] & 0x3F];
      result += letter == '-' ? text.substr(i, 2) : std::string(1, letter);
      ++i;
    } else if (c == 0xC5 && i + 1 < text.size() && (text[i + 1] & 0xFE) == 0x92) {
      result += "oe";
      ++i;
    } else {
      result += c >= 'A' && c <= 'Z' ? c + ('a' - 'A') : c;
    }
  }
  return result;
}

std::string lettersOnly(const std::string& text) {
  std::string letters;
  for (char c : withoutAccents(text))
    if (std::isalnum(static_cast<unsigned char>(c))) letters += c;
  return letters;
}

}  // namespace quorbel::content
