#pragma once

#include "news/BaseNews.h"

namespace quorbel {

// An announcement from the server to all players. It may lead to a place in the game, a web page, or both.
class ServerNews : public BaseNews {
 public:
  void doAction() override;

 protected:
  void parse(const Value& data) override;

 private:
  static bool leadsIntoGame(const Value& data) { return data.has("openscreen") || data.has("command"); }
  std::string link_;
};

}  // namespace quorbel
