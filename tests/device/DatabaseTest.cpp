#include "device/Database.h"

#include <sqlite3.h>

#include "support/DeviceTest.h"

using namespace quorbel;

namespace {

using Words = std::vector<std::string>;

class DatabaseTest : public DeviceTest {
 protected:
  DatabaseTest() {
    sqlite3* file = nullptr;
    sqlite3_open((data_ + "/content").c_str(), &file);
    sqlite3_exec(file, "CREATE TABLE T(name TEXT, n)", nullptr, nullptr, nullptr);
    sqlite3_close(file);
  }
  Database::OnRows rows() {
    return {listener_.get(), [this](const Database::Rows& rows) {
              std::string line = "rows";
              for (const auto& row : rows) line += " " + row.json();
              listener_->log.push_back(line);
            }};
  }
  std::shared_ptr<Listener> listener_ = make<Listener>();
  std::shared_ptr<Database> database_ = make<Database>();
};

TEST_F(DatabaseTest, AnswersInTheOrderAskedAndOnce) {
  const auto failed = listener_->notes<const SqlError&>("failed");
  database_->open(data_ + "/content", listener_->notes("opened"), failed);
  database_->execute("INSERT INTO T VALUES(?, ?)", {"l'été", 4}, rows(), failed);
  database_->execute("SELECT nothing FROM T", {}, rows(), failed);
  database_->execute("SELECT * FROM T", {}, rows(), failed);
  auto gone = make<Listener>();
  database_->execute("SELECT 1", {}, {gone.get(), [] { FAIL(); }});
  gone = nullptr;
  database_->close(listener_->notes("closed"));
  EXPECT_TRUE(listener_->log.empty());  // never inside the call
  EventLoop::settle();
  database_->execute("SELECT 1", {}, rows(), failed);
  EventLoop::settle();
  EXPECT_EQ(listener_->log,
            (Words{"opened", "rows", "failed", R"(rows {"n":4,"name":"l'été"})", "closed", "failed"}));
}

TEST_F(DatabaseTest, ReportsWhatIsNoDatabase) {
  Files::write(data_ + "/text", std::string(4096, 'x'));
  for (const char* name : {"/text", "/missing"}) {
    listener_->log.clear();
    database_->open(data_ + name, listener_->notes("opened"), listener_->notes<const SqlError&>("failed"));
    EventLoop::settle();
    EXPECT_EQ(listener_->log, Words{"failed"}) << name;
    EXPECT_FALSE(database_->isOpen());
  }
  EXPECT_FALSE(Files::exists(data_ + "/missing"));
}

}  // namespace
