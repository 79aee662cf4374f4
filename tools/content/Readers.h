#pragma once

#include "Mistakes.h"
#include "Text.h"

namespace quorbel::content {

// These read the files of assets/content. They add what is complete to the content, and report
// the rest as mistakes.
void readQuestions(const std::filesystem::path& file, Content& content, Mistakes& mistakes);  // also quizzes
void readThemes(const std::filesystem::path& file, Content& content, Mistakes& mistakes);
void readChampions(const std::filesystem::path& file, Content& content, Mistakes& mistakes);
void readLevels(const std::filesystem::path& file, Content& content, Mistakes& mistakes);
void readMissions(const std::filesystem::path& file, Content& content, Mistakes& mistakes);
void readConstants(const std::filesystem::path& file, Content& content, Mistakes& mistakes);
void readRewards(const std::filesystem::path& file, Content& content, Mistakes& mistakes);

Content readFolder(const std::filesystem::path& folder, Mistakes& mistakes);

}  // namespace quorbel::content
