/*
 * Tests how the game comes by its content: the packaged database is copied to a working one, which
 * the backend then upgrades or replaces. Damaged files, failing writes, a full disk and useless
 * replies must leave something that can be played. The fixture labels theme 1 'packaged', and
 * theme() reads that label from the working copy, which tells whether the copy is fresh or has
 * been changed. A call of openContent() stands for a start of the game, so whatever is to be
 * packaged or published has to be set up before it.
 */
#include <sys/resource.h>

#include <csignal>

#include "device/Journal.h"
#include "server/ServerTest.h"
#include "server/content/ContentFiles.h"

namespace quorbel {

class ContentTest : public ServerTest {
 protected:
  ContentTest() : packaged_(emptyContent()) { packaged_->ask("INSERT INTO Theme VALUES (1, 'packaged')"); }
  std::string theme() { return working("SELECT label FROM Theme WHERE id = 1")["label"].text(); }
  std::unique_ptr<Records> packaged_;
};

TEST_F(ContentTest, ThePackagedContentReplacesOnlyOlderContent) {
  // The number in the store decides, provided that the working copy exists. A packaged 5 replaces
  // 4 but leaves 7 alone. Where the file is gone, a stored 7 counts for nothing and the packaged 5
  // is taken.
  const struct {
    bool exists;
    int stored, packaged;
    const char* theme;
    int version;
  } cases[] = {{false, 0, 5, "packaged", 5},
               {true, 4, 5, "packaged", 5},
               {true, 7, 5, "kept", 7},
               {false, 7, 5, "packaged", 5}};
  for (const auto& [exists, stored, version, label, reached] : cases) {
    package(version);
    openContent();
    // The label marks the working copy, so a replacement shows by its return to 'packaged'. This
    // and the stored number come after openContent(), which creates the file and writes a number
    // itself.
    Records(data_ + "/game/assets/database").ask("UPDATE Theme SET label = 'kept'");
    Store::open("synchroSO_v1.4")->save(Value::Map{{"v", stored}});
    if (!exists) Files::remove(data_ + "/game/assets/database");
    EXPECT_EQ(openContent()->dbVersion(), reached);
    EXPECT_EQ(theme(), label);
    EXPECT_EQ(Store::open("synchroSO_v1.4")->get("v").integer(), reached);
  }
}

TEST_F(ContentTest, ADamagedWorkingCopyIsReplaced) {
  openContent();
  const std::string file = data_ + "/game/assets/database", sound = *Files::read(file);
  const std::string beginning = sound.substr(0, 4096);
  // Besides rubbish and an empty file there is one whose first 4096 bytes are sound. Looking at
  // the beginning of the file isn't enough to notice that one.
  for (const std::string& damaged : {std::string(5000, 'x'), std::string(),
                                     beginning + std::string(sound.size() - beginning.size(), 'x')}) {
    Files::write(file, damaged);
    openContent();
    EXPECT_EQ(theme(), "packaged");
  }
}

// The new one has given question 1 the number 3, corrected question 2 and left out question 4.
TEST_F(ContentTest, WhatWasShownStaysShownInNewerContent) {
  const auto questions = [this](const char* rows) {
    packaged_->ask("DELETE FROM Question");
    packaged_->ask(std::string("INSERT INTO Question (id, text) VALUES ") + rows);
  };
  questions("(1, 'a'), (2, 'bb'), (3, 'c'), (4, 'd'), (5, 'e')");
  openContent();
  // Questions 1, 2 and 4 were shown. Text 'a' moves from 1 to 3, so the mark follows it there, and
  // the new text under 1 counts as unseen. Question 2 keeps its mark by its number although its
  // text has changed, and 4 keeps its mark although it is gone. This makes 2, 3 and 4.
  Records(data_ + "/game/assets/database").ask("INSERT INTO ShownQuestions VALUES (1), (2), (4)");
  Records(data_ + "/game/assets/database").ask("INSERT INTO ShownQuizzes VALUES (7)");
  questions("(1, 'new'), (2, 'b'), (3, 'a'), (5, 'e')");
  const auto shown = [this] {
    return working(
               "SELECT (SELECT group_concat(id) FROM (SELECT id FROM ShownQuestions ORDER BY id)) || '/' ||"
               " (SELECT group_concat(id) FROM ShownQuizzes) AS x")["x"]
        .text();
  };
  package(2);
  // Lets the first write fail, then the second, and so on, and 0 ends the failing. Wherever it
  // happens, the marks must be wholly the old ones or wholly the new ones, and no mixture.
  for (int write = 1; write <= 6; ++write) {
    Files::failWrite(write);
    openContent();
    Files::failWrite(0);
    EXPECT_TRUE(shown() == "1,2,4/7" || shown() == "2,3,4/7") << write << ": " << shown();
  }
  EXPECT_EQ(openContent()->dbVersion(), 2);
  EXPECT_EQ(shown(), "2,3,4/7");
  // The same rule holds for an upgrade from the backend: text 'a' goes on from 3 to 6 and takes
  // its mark along, while 3 becomes unseen again.
  backend_.publish(
      2, 3, Value::parse(R"({"updated_questions": [{"id": 3, "text": "c"}, {"id": 6, "text": "a"}]})"));
  openContent();
  EXPECT_EQ(shown(), "2,4,6/7");
}

// Wherever writing ends while the copy is replaced, the older content doesn't keep the newer one's number.
TEST_F(ContentTest, AReplacementCutShortIsMadeUpForAtTheNextStart) {
  package(5);
  // A round first makes the content whole again, then pretends that it was version 7 and damages
  // it. If the 7 outlived the replacement, the next start would take the packaged 5 for newer
  // content than it is.
  for (int write = 1; write <= 12; ++write) {
    openContent();
    Store::open("synchroSO_v1.4")->save(Value::Map{{"v", 7}});
    Files::write(data_ + "/game/assets/database", "damaged");
    Files::failWrite(write);
    openContent();
    Files::failWrite(0);
    EXPECT_EQ(openContent()->dbVersion(), 5) << write;
    EXPECT_EQ(theme(), "packaged") << write;
  }
}

// A power cut forgets what still waits for its place.
TEST_F(ContentTest, TheNewerNumberHasGoneFromTheDiskBeforeTheOlderContentComes) {
  Journal::begin();
  ContentFiles::version(7);
  Journal::finish();
  // This makes a folder, with something in it, out of the path where the working copy belongs, so
  // the copying has to fail.
  Files::makeFolder(ContentFiles::working() + "/in the way");
  EXPECT_FALSE(ContentFiles::copyPackaged());
  // The disk is read while the journal is still open. The 0 must already be there although the
  // copy failed, because lowering the number first is what keeps a 7 from standing beside older
  // content.
  EXPECT_EQ(Files::read(data_ + "/game/stores/synchroSO_v1.4.json"), R"({"v":0})");
  Journal::end();
}

TEST_F(ContentTest, WithoutRoomForACopyThePackagedContentIsPlayed) {
  // A plain file stands where a folder would be needed, so nothing can be created below it.
  Files::write(data_ + "/full", "");
  EXPECT_FALSE(Files::init(assets_, data_ + "/full/game"));  // no file can be made there
  const auto content = openContent();
  std::string theme;
  // The content itself is asked because theme() reads the working copy, and there can be none
  // here.
  content->getThemesByIds({1}, {listener_.get(), [&](const Database::Rows& rows) {
                                  theme = rows.empty() ? "none" : rows[0]["label"].text();
                                }});
  ASSERT_TRUE(waitFor([&] { return !theme.empty(); }));
  EXPECT_EQ(theme, "packaged");
  EXPECT_EQ(content->dbVersion(), 1);
}

TEST_F(ContentTest, AnUpgradeKeepsWhatItCanAndDeletesLast) {
  // Theme 1 exists already and takes the new label, the row with an unusable id is dropped, and
  // the line break leaves its label. Theme 5 is updated and then deleted, so deletions must come
  // last. The sent id 77 isn't kept: "12" is id 1 with theme 2. The empty entry among the
  // deletions must not remove that row.
  backend_.publish(1, 9, Value::parse(R"({
    "created_themes": [{"id": 1, "label": "twin"}, {"id": "wrong", "label": "lost"}, {"id": 2, "label": "L'é\nté"}],
    "champions_themes_created": [{"id": 77, "theme_id": 2, "champion_id": 3}, {"theme_id": 1, "champion_id": 3}],
    "updated_themes": [{"id": 5, "label": "short life"}, {"id": 6}],
    "deleted_themes_ids": [5],
    "champions_themes_deleted": [{"theme_id": 1, "champion_id": 3}, {}]})"));
  EXPECT_EQ(openContent()->dbVersion(), 9);
  EXPECT_EQ(working("SELECT group_concat(id || label) AS x FROM Theme")["x"].text(), "1twin,2L'été,6");
  EXPECT_EQ(working("SELECT group_concat(id || theme_id) AS x FROM ChampionTheme")["x"].text(), "12");
}

TEST_F(ContentTest, LongListsGoInWhole) {
  Value::List themes;
  // Theme 1 exists already and is relabelled, so it counts among the 403. A smaller number would
  // mean that part of the list was lost.
  for (int i = 1; i <= 403; ++i) themes.push_back(Value::Map{{"id", i}, {"label", "x"}});
  backend_.publish(1, 2, Value::Map{{"updated_themes", themes}});
  openContent();
  EXPECT_EQ(working("SELECT count(*) AS n FROM Theme WHERE label = 'x'")["n"].integer(), 403);
}

TEST_F(ContentTest, NoReplyCanEmptyTheContent) {
  // Several of these replies name version 9 but bring nothing usable. The number may not rise on
  // its own, or the game would believe that it has changes which never arrived.
  for (const char* reply : {R"({"data":{"to_version":9}})", R"({"data":{"to_version":9,"changes":{}}})",
                            R"({"data":{"to_version":9,"changes":{"created_themes":[{"id":3}]}}})",
                            R"({"data":{"from_version":1,"to_version":9,"changes":{"game_constants":
                               [{"name":"PARAM_QUESTION_TIMER","value":null}]}}})",
                            "", "<html>", R"({"error":{"message":"no"}})"}) {
    backend_.say("updates/1/upgrade", reply);
    EXPECT_EQ(openContent()->dbVersion(), 1) << reply;
    EXPECT_EQ(theme(), "packaged") << reply;
  }
}

TEST_F(ContentTest, AWholeContentThatLacksAnythingToPlayIsRefused) {
  package(0);
  for (const char* table :
       {"Champion", "ChampionTheme", "Level", "Question", "Theme", "Quizz", "Mission", "Constants"}) {
    // The complete database is copied anew in each round, so exactly one table is empty and the
    // refusal can be put down to that table.
    const std::string partial = data_ + "/partial";
    Files::copy("build/assets/database", partial);
    Records(partial).ask(std::string("DELETE FROM ") + table);
    backend_.publishWhole(partial, 9);
    EXPECT_EQ(openContent()->dbVersion(), 0) << table;
    EXPECT_EQ(theme(), "packaged") << table;
  }
}

TEST_F(ContentTest, AnUpdateThatLocksPlayersOutIsRefused) {
  // Lets go of the small database before the complete one is copied over its file. The cases below
  // delete and change rows that the small one lacks.
  packaged_ = nullptr;
  std::filesystem::copy_file("build/assets/database", assets_ + "/database",
                             std::filesystem::copy_options::overwrite_existing);
  // The number is the version reached: 1 where the update must be refused as a whole, 9 where it
  // is taken.
  const std::pair<const char*, int> cases[] = {
      {R"({"deleted_levels_ids": [1]})", 1},
      {R"({"deleted_levels_ids": [4]})", 1},
      {R"({"updated_levels": [{"id": 1, "level": "un"}]})", 1},
      {R"({"deleted_champions_ids": [23]})", 1},
      {R"({"updated_themes": [{"id": 21, "label": ""}], "deleted_themes_ids": [29]})",
       1},  // all of champion 11
      {R"({"updated_levels": [{"id": 1, "level": 1, "target_version": "99.0.0"}]})", 1},
      {R"({"game_constants": [{"name": "PARAM_COST_QUESTION", "value": "100"}]})", 1},
      {R"({"game_constants": [{"name": "PARAM_MAX_GAUGE", "value": 2}]})", 1},
      {R"({"game_constants": [{"name": "PARAM_TIME_GAUGE", "value": -300}]})", 1},
      {R"({"updated_mission": [{"id": 1, "amount_questions": 0}]})", 1},
      {R"({"deleted_questions_ids": [111]})", 1},  // the quiz would be shorter than a duel
      {R"({"updated_themes": [{"id": 1, "label": "Histoire"}], "deleted_levels_ids": [10]})", 9},
  };
  // The acceptable update stands last because it changes the working copy. The refused ones leave
  // it at 1, which is where the next update starts from.
  for (const auto& [changes, reached] : cases) {
    backend_.publish(1, 9, Value::parse(changes));
    EXPECT_EQ(openContent()->dbVersion(), reached) << changes;
  }
}

TEST_F(ContentTest, AFullDiskLeavesTheContentAsItWas) {
  packaged_->ask("VACUUM");  // else the room of the deleted questions would take the update
  Value::List themes;
  for (int i = 1; i <= 400; ++i) themes.push_back(Value::Map{{"id", i}, {"label", std::string(1000, 'x')}});
  backend_.publish(1, 9, Value::Map{{"updated_themes", themes}});
  rlimit unlimited{}, full{};
  getrlimit(RLIMIT_FSIZE, &unlimited);
  full = unlimited;
  // The update brings about 400,000 bytes of labels, but files may grow just 20,000 beyond the
  // packaged size, so it has to fail on the way.
  full.rlim_cur = std::filesystem::file_size(assets_ + "/database") + 20000;
  // Writing beyond the limit raises this signal, which would end the process. When it is ignored,
  // the write returns an error, as on a full disk.
  std::signal(SIGXFSZ, SIG_IGN);
  setrlimit(RLIMIT_FSIZE, &full);
  EXPECT_EQ(openContent()->dbVersion(), 1);
  setrlimit(RLIMIT_FSIZE, &unlimited);
  // Checked before the next start, which has room again and gives theme 1 its new label. The
  // failed attempt must not prevent that second one.
  EXPECT_EQ(theme(), "packaged");
  EXPECT_EQ(openContent()->dbVersion(), 9);
}

// While the clock stands nothing opens that waits for a network.
TEST_F(ContentTest, WithoutANetworkTheContentOpensAtOnce) {
  // One case has no server at all, the other one that can't be reached. If opening waited for
  // either, openContent() wouldn't come back.
  for (const char* server : {"", "http://127.0.0.1:1"}) {
    Config::init({server, 0});
    openContent();
  }
}

TEST_F(ContentTest, AGameWithoutContentGetsAllOfIt) {
  package(0);
  packaged_->ask("DELETE FROM Theme");
  backend_.publishWhole("build/assets/database", 12);
  EXPECT_EQ(openContent()->dbVersion(), 12);
  // The sizes of two tables are added up so that one comparison with the published file covers
  // both.
  const char* count = "SELECT (SELECT count(*) FROM Question) + (SELECT count(*) FROM ChampionTheme) AS n";
  EXPECT_EQ(working(count), Records("build/assets/database").one(count));
}

}  // namespace quorbel
