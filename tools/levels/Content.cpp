/*
 * Starts the parts of the game in the order in which they build on each other: files and settings,
 * then the content, the constants and the levels, and last the level sequences. Either wait can
 * end the start early.
 */
#include "Content.h"

#include <filesystem>

#include "core/Config.h"
#include "core/Constants.h"
#include "core/Dimension.h"
#include "core/Logger.h"
#include "device/Files.h"
#include "device/Journal.h"
#include "levels/CreateLevelSequencesCommand.h"
#include "levels/LevelSystem.h"
#include "server/content/DatabaseManager.h"

namespace quorbel {

bool openGame(const std::string& data, const std::string& server) {
  // QUORBEL_ASSETS, when set, takes the place of the assets folder beside the program.
  const char* assets = std::getenv("QUORBEL_ASSETS");
  const auto program = std::filesystem::canonical("/proc/self/exe").parent_path();
  Files::init(assets ? assets : (program / "assets").string(), data);
  Journal::begin();  // what the game left when it ended suddenly
  Journal::end();
  Dimension::init(640, 1136, 0);
  Config::init({server, 0});
  Logger::interestedIn = {"levels"};  // what the game tells its makers would stand between the lines

  if (!waitFor([] { return DatabaseManager::instance().isOpen(); })) return false;
  Constants::gameConst().init();
  // LevelSystem is set up only once at least one level has arrived.
  if (!waitFor([] { return LevelManager::instance().levelsCount() > 0; })) return false;
  LevelSystem::inst().init();
  Core::runCommand<CreateLevelSequencesCommand>();
  return true;
}

}  // namespace quorbel
