#include "app/start/RunningGame.h"

#include <sstream>

#include "app/links/InvokeHandler.h"
#include "device/Mailbox.h"
#include "device/Window.h"

namespace quorbel {

namespace {

void readMail(const std::string& text) {
  std::istringstream lines(text);
  InvokeHandler::Arguments arguments;
  for (std::string line; std::getline(lines, line);) arguments.push_back(line);
  Window::raise();
  InvokeHandler::inst().invoke(arguments);
}

}  // namespace

bool RunningGame::takesOver(const std::string& dataFolder, const std::vector<std::string>& arguments) {
  std::string text;
  for (const auto& argument : arguments) text += argument + "\n";
  return Mailbox::inst().deliver(dataFolder, text, readMail);
}

void RunningGame::end() { Mailbox::inst().close(); }

}  // namespace quorbel
