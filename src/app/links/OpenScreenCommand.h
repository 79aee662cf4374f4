#pragma once

#include "core/AbstractModel.h"
#include "core/Params.h"

namespace quorbel {

struct AppActivateDeactivateNote;

// Opens a screen or popup when a link or a news item asks for it. Only those of a short list can be opened,
// and only from the title screen or the map. A request waits while the game is starting, in the background,
// under an advert or during a login; only the newest one does. Requests come from outside: only the keys
// known here are passed on.
//   {"openscreen": {"name": "ShopPopup", "data": {"panel": 1}}}   {"command": {"name": "Feedback"}}
class OpenScreenCommand : public AbstractModel {
 public:
  static constexpr int DONE = 1, NOTHING = 0, REFUSED = -1;
  static OpenScreenCommand& inst();              // listens to notes from the first call on
  static bool knows(const std::string& screen);  // whether a request can open it

  int execute(const Value& request);
  void push(const Value& request);  // lets it wait, in place of the one that waits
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

  std::string _currentScreen;  // the last one asked for; the tutorial may have shown another
  bool _appDeactivated = false;
  Value waiting_;  // null: none
};

}  // namespace quorbel
