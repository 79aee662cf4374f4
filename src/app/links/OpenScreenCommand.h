#pragma once

#include "core/AbstractModel.h"
#include "core/Params.h"

namespace quorbel {

struct AppActivateDeactivateNote;

// Opens a screen or popup because a link or a news item asks for it: one of a short list, and only from the
// start screen or the map. What comes too early, while the game is away, under an advert or during a login,
// waits; the newest alone. Requests come from outside: only the keys known here are passed on.
//   {"openscreen": {"name": "ShopPopup", "data": {"panel": 1}}}   {"command": {"name": "Feedback"}}
class OpenScreenCommand : public AbstractModel {
 public:
  static constexpr int DONE = 1, NOTHING = 0, REFUSED = -1;
  static OpenScreenCommand& inst();              // hears every note from the first access on
  static bool knows(const std::string& screen);  // else a request for it does nothing

  int execute(const Value& request);
  void push(const Value& request);  // to wait, in place of the one that waits
  int check();                      // runs the waiting request if it can run now

 protected:
  void build() override;

 private:
  int screenHandler(const Value& request);
  int commandHandler(const Value& request);
  bool canExecute() const;
  bool gateIsOpen() const;
  int showPopup(const std::string& name, const Value& data);
  void refreshShopFirst(const Value& data);
  void onActivity(const AppActivateDeactivateNote& note);

  std::string _currentScreen;  // the one asked for: the tutorial may show another
  bool _appDeactivated = false;
  Value waiting_;  // null: none
};

}  // namespace quorbel
