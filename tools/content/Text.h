#pragma once

#include <filesystem>

#include "Content.h"

namespace quorbel::content {

struct Line {
  std::string text;
  Place place;
};

// The lines of a file without comments, empty lines and outer spaces.
std::vector<Line> readLines(const std::filesystem::path& file);

std::vector<std::string> split(const std::string& text, char separator);  // pieces without outer spaces
std::vector<std::string> words(const std::string& text);
int number(const std::string& text);  // -1 when it is none
std::vector<int> numbers(const std::vector<std::string>& texts);
std::string join(const std::vector<std::string>& texts, const std::string& separator);
std::string join(const std::vector<int>& numbers, const std::string& separator);

std::string printed(const std::string& text);         // typed apostrophes become curved ones
size_t length(const std::string& text);               // in characters
std::string withoutAccents(const std::string& text);  // lower-case, as people type in a hurry
std::string lettersOnly(const std::string& text);     // and digits; the same for all spellings of a text

}  // namespace quorbel::content
