#include "device/Redact.h"

#include <array>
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

// The value behind a key that names a secret or something personal: token=..., "accessToken":"...", token:
// ...
std::string maskValues(std::string_view text) {
  constexpr std::array<std::string_view, 7> keys{"token", "password",  "secret",  "authorization",
                                                 "email", "birthdate", "birthday"};
  std::string out;
  for (std::size_t i = 0; i < text.size();) {
    std::size_t length = 0;
    for (auto key : keys) {
      if (sameLetters(text, i, key)) length = key.size();
    }
    if (length == 0) {
      out += text[i++];
      continue;
    }
    std::size_t at = i + length;
    while (at < text.size() && (text[at] == '"' || text[at] == '\\')) ++at;
    while (at < text.size() && text[at] == ' ') ++at;
    if (at >= text.size() || (text[at] != '=' && text[at] != ':')) {
      out.append(text.substr(i, length));
      i += length;
      continue;
    }
    ++at;
    while (at < text.size() && (text[at] == ' ' || text[at] == '\\')) ++at;
    if (at < text.size() && text[at] == '"') ++at;
    out.append(text.substr(i, at - i)).append(MASK);
    const bool quoted = text[at - 1] == '"';  // then it may hold anything else
    while (at < text.size() && text[at] != '"' &&
           (quoted || (!endsWord(text[at]) && text[at] != '&' && text[at] != ',' && text[at] != '}'))) {
      ++at;
    }
    i = at;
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
