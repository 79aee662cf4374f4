#include "device/Journal.h"

#include <sodium.h>
#include <unistd.h>

#include <atomic>
#include <thread>

#include "support/DeviceTest.h"

using namespace quorbel;

namespace {

struct JournalTest : DeviceTest {
  ~JournalTest() override { Journal::end(); }
  void restart() {
    Journal::end();
    Store::forgetAll();
    Journal::begin();
  }
  static void save(const char* store, int value) { Store::open(store)->save(Value::Map{{"v", value}}); }
  static int saved(const char* store) { return int(Store::open(store)->get("v").integer()); }
  // As each record stood for itself before moments were kept.
  static std::string entry(const std::string& name) {
    const std::string body = name + "\n\nkept";
    const std::uint64_t length = body.size();
    std::string sum(crypto_generichash_BYTES, '\0');
    crypto_generichash(reinterpret_cast<unsigned char*>(sum.data()), sum.size(),
                       reinterpret_cast<const unsigned char*>(body.data()), body.size(), nullptr, 0);
    return sum + std::string(reinterpret_cast<const char*>(&length), sizeof length) + body;
  }
};

// Wherever the journal breaks off, the stores are as they were between two moments, and none is ahead of the
// others.
TEST_F(JournalTest, ASuddenEndKeepsWholeMoments) {
  const std::vector<std::pair<int, int>> moments{{0, 0}, {1, 1}, {2, 1}, {3, 3}};
  Journal::begin();
  for (const auto& [credits, progress] : moments) {
    save("credits", credits);
    save("progress", progress);
    Journal::keep();
  }
  const std::string journal = data_ + "/journal", all = Files::read(journal).value();
  std::size_t moment = 0;
  constexpr std::size_t STEP = 7;  // bytes; each restart writes to the disk
  for (std::size_t length = all.size() % STEP; length <= all.size(); length += STEP) {
    Journal::end();
    std::filesystem::remove_all(data_ + "/stores");
    Files::makeFolder(data_ + "/stores");
    Files::write(journal, all.substr(0, length));
    restart();
    const std::pair now{saved("credits"), saved("progress")};
    if (now != moments[moment]) ++moment;
    ASSERT_EQ(now, moments[moment]) << length;
  }
  EXPECT_EQ(moment, moments.size() - 1);
  EXPECT_EQ(Files::read(journal), "");
}

TEST_F(JournalTest, WhatFindsNoRoomWaitsForItsPlace) {
  Journal::begin();
  save("progress", 1);
  Files::failWrite(1);
  restart();
  EXPECT_EQ(saved("progress"), 1);
  const std::string file = data_ + "/stores/progress.json";
  Files::failWrite(1);
  save("progress", 2);
  Journal::finish();
  EXPECT_NE(Files::read(file), Journal::read(file));
  pass(0);
  Journal::finish();
  EXPECT_EQ(Files::read(file), Journal::read(file));
}

TEST_F(JournalTest, TheLastRoomOnTheDiskIsForTheRecords) {
  Journal::begin();
  save("progress", 1);
  Files::seemNearlyFull(true);
  save("progress", 2);
  EXPECT_EQ(Files::read(data_ + "/journal"), "");
  EXPECT_EQ(Files::read(data_ + "/stores/progress.json"), R"({"v":2})");
}

TEST_F(JournalTest, AFolderFromSomebodyElseWritesNothingBesideItself) {
  const std::string folder = data_ + "/theirs", outside = data_ + "/outside", link = folder + "/stores";
  Files::makeFolder(link);
  Files::makeFolder(outside);
  std::filesystem::create_symlink(outside, folder + "/link");
  Files::init(Files::assets(), folder);
  std::string journal;
  for (const char* name : {"../outside/1", "stores/../../outside/2", "link/3", "stores/..", "stores/record"})
    journal += entry(name);
  Files::write(folder + "/journal", journal);
  Journal::begin();
  EXPECT_EQ(Files::read(link + "/record"), "kept");
  Journal::end();
  std::filesystem::remove_all(link);
  std::filesystem::create_symlink(outside, link);
  Files::write(folder + "/journal", journal);
  Journal::begin();
  EXPECT_TRUE(std::filesystem::is_empty(outside));
}

TEST_F(JournalTest, WhatIsOnItsWayToItsPlaceCanBeRead) {
  Journal::begin();
  save("progress", 1);
  const std::string file = data_ + "/stores/progress.json";
  Files::makeFolder(file + "/in the way");
  std::atomic<bool> isPlacing = true;
  std::thread worker([&] {
    for (int i = 0; i < 20; ++i) Journal::finish();
    isPlacing = false;
  });
  int missing = 0;
  while (isPlacing) missing += !Journal::read(file);
  worker.join();
  EXPECT_EQ(missing, 0);
}

TEST_F(JournalTest, WhatAnotherUserOwnsIsNamed) {
  namespace fs = std::filesystem;
  Journal::begin();
  for (const char* store : {"credits", "progress"}) save(store, 1);
  Journal::end();
  EXPECT_EQ(Journal::withheld(), "");
  const auto lookAsPlayer = [](const std::string& expected) {
    if (::getuid() == 0 && ::setuid(65534) != 0) ::_exit(2);  // nothing is withheld from root
    ::_exit(Journal::withheld() == expected ? 0 : 1);
  };
  const std::string stores = data_ + "/stores", record = stores + "/progress.json",
                    journal = data_ + "/journal";
  for (const auto& path : {data_, stores, stores + "/credits.json", journal})
    fs::permissions(path, fs::perms::all);
  for (const auto& path : {record, stores, journal}) {
    fs::permissions(path, fs::perms::none);
    EXPECT_EXIT(lookAsPlayer(path), testing::ExitedWithCode(0), "") << path;
  }
  fs::permissions(stores, fs::perms::owner_all);
}

}  // namespace
