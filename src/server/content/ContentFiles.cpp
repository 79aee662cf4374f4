#include "server/content/ContentFiles.h"

#include "core/Config.h"
#include "core/Logger.h"
#include "core/SOEnum.h"
#include "core/SORepository.h"
#include "device/Backup.h"
#include "device/Files.h"
#include "device/Journal.h"

namespace quorbel {

namespace {
// Unfinished changes that the database engine keeps beside a file. They belong to that file and no other.
std::string journalOf(const std::string& file) { return file + "-journal"; }
}  // namespace

std::string ContentFiles::packaged() { return Files::assets() + "/database"; }
std::string ContentFiles::working() { return Files::data() + "/assets/database"; }
std::string ContentFiles::temporary() { return Files::data() + "/assets/database_temp"; }

int ContentFiles::version() { return int(SORepository(SOEnum::SYNCHRO_SO_NAME).load()["v"].integer()); }
void ContentFiles::version(int v) { SORepository(SOEnum::SYNCHRO_SO_NAME).save(Value::Map{{"v", v}}); }

bool ContentFiles::copyPackaged() { return copyPackagedToTemporary() && usePackaged(); }

bool ContentFiles::copyPackagedToTemporary() {
  Files::makeFolder(Files::data() + "/assets");
  discardTemporary();
  const bool isCopied = Files::copy(packaged(), temporary());
  if (!isCopied) Logger::logToFile("[DBM]", "the packaged content could not be copied");
  return isCopied;
}

bool ContentFiles::usePackaged() {
  version(0);  // a sudden end must not leave this content with the number of a newer one
  Journal::finish();
  if (!useTemporary()) return false;
  version(Config::dbVersion());
  return true;
}

bool ContentFiles::copyToTemporary() {
  discardTemporary();
  if (!Files::copy(working(), temporary())) return false;
  Backup::inst().exclude(temporary());
  return true;
}

bool ContentFiles::useTemporary() {
  Files::remove(journalOf(working()));  // left by a damaged copy: the new one must not take it for its own
  if (!Files::move(temporary(), working())) return false;
  Backup::inst().exclude(working());
  return true;
}

void ContentFiles::discardTemporary() {
  Files::remove(temporary());
  Files::remove(journalOf(temporary()));
}

}  // namespace quorbel
