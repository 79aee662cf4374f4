#include "device/Redact.h"

#include <algorithm>
#include <cctype>

namespace quorbel {

namespace {

constexpr std::string_view MASK = "***";

bool endsWord(char c) {
  return std::isspace(static_cast<unsigned char>(c)) || c == '"' || c == '\'' || c == '<' || c == '>';
}

bool sameLetters(std::string_view text, std::size_t at, std::string_view word) {
  if (text.size() - at < word.size()) return false;
  for (std::size_t i = 0; i < word.size(); ++i) {
    if (std::tolower(static_cast<unsigned char>(text[at + i])) != word[i]) return false;
  }
  return true;
}

// How long the word here is if it names a secret or something personal; else 0.
std::size_t keyLength(std::string_view text, std::size_t at) {
  constexpr std::string_view KEYS[] = {"token", "password",  "secret",  "authorization",
                                       "email", "birthdate", "birthday"};
  const auto key = std::ranges::find_if(KEYS, [&](auto word) { return sameLetters(text, at, word); });
  return key == std::end(KEYS) ? 0 : key->size();
}

std::size_t skip(std::string_view text, std::size_t at, std::string_view characters) {
  return std::min(text.find_first_not_of(characters, at), text.size());
}

// Where the value begins of the key that ends here, as in token=..., "accessToken":"..." or token: ...; npos:
// the word has none.
std::size_t valueAfter(std::string_view text, std::size_t at) {
  at = skip(text, skip(text, at, "\"\\"), " ");
  if (at == text.size() || (text[at] != '=' && text[at] != ':')) return text.npos;
  at = skip(text, at + 1, " \\");
  return at < text.size() && text[at] == '"' ? at + 1 : at;
}

std::size_t valueEnd(std::string_view text, std::size_t at) {
  const bool isQuoted = text[at - 1] == '"';  // then it may hold anything else
  if (isQuoted) return std::min(text.find('"', at), text.size());
  while (at < text.size() && !endsWord(text[at]) && std::string_view("&,}").find(text[at]) == text.npos) ++at;
  return at;
}

std::string maskValues(std::string_view text) {
  std::string out;
  for (std::size_t at = 0; at < text.size();) {
    const std::size_t key = keyLength(text, at), value = key > 0 ? valueAfter(text, at + key) : text.npos;
    const std::size_t shown = value == text.npos ? at + std::max<std::size_t>(key, 1) : value;
    out.append(text.substr(at, shown - at));
    at = shown;
    if (value == text.npos) continue;
    out.append(MASK);
    at = valueEnd(text, value);
  }
  return out;
}

}  // namespace

std::string redact(std::string_view text) {
  std::string out;
  for (std::size_t at = 0; at < text.size();) {
    const auto address = text.find("://", at);
    if (address == std::string_view::npos) {
      out.append(text.substr(at));
      break;
    }
    auto end = address;
    while (end < text.size() && !endsWord(text[end])) ++end;
    const auto query = text.find_first_of("?#", address);
    const auto shown = query < end ? query : end;
    out.append(text.substr(at, shown - at));
    if (shown < end) out.append("?").append(MASK);
    at = end;
  }
  return maskValues(out);
}

}  // namespace quorbel
