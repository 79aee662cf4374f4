#pragma once

#include <filesystem>

#include "backend/Backend.h"
#include "core/Config.h"
#include "server/content/ContentSchema.h"
#include "server/content/DatabaseManager.h"
#include "support/DeviceTest.h"
#include "waitFor.h"

namespace quorbel {

// Base of tests of a game with a server beside it, and with packaged content that the test writes.
class ServerTest : public DeviceTest {
 protected:
  ServerTest() : assets_(data_ + "/packaged"), backend_(data_ + "/backend.db") {
    std::filesystem::create_directories(assets_);
    Files::init(assets_, data_ + "/game");
    package(1);
  }

  void package(int version) {
    Files::write(assets_ + "/versions.properties", "APP.DB.VERSION.PROD=" + std::to_string(version));
    Config::init({backend_.address(), 0});
  }
  // Packaged content with the real tables and none of their rows.
  std::unique_ptr<Records> emptyContent() {
    std::filesystem::copy_file("build/assets/database", assets_ + "/database",
                               std::filesystem::copy_options::overwrite_existing);
    auto content = std::make_unique<Records>(assets_ + "/database");
    for (const auto& table : contentTables()) content->ask(std::string("DELETE FROM ") + table.name);
    return content;
  }
  std::shared_ptr<DatabaseManager> openContent() {
    Store::forgetAll();
    auto manager = make<DatabaseManager>();
    EXPECT_TRUE(waitFor([&] { return manager->isOpen(); }));
    return manager;
  }
  Value working(const std::string& sql) { return Records(data_ + "/game/assets/database").one(sql); }

  std::string assets_;
  Backend backend_;
  std::shared_ptr<Listener> listener_ = make<Listener>();
};

}  // namespace quorbel
