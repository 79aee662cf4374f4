#include "core/Core.h"

#include "core/Controller.h"

namespace quorbel {

void Core::sendNotification(const Notification& note) { Controller::getInstance().deliver(note); }

void Core::registerWithName(const std::string& name) {
  Controller::getInstance().coreElements[name] = std::static_pointer_cast<Core>(shared_from_this());
}

void Core::unregisterWithName(const std::string& name) { Controller::getInstance().coreElements.erase(name); }

std::shared_ptr<Core> Core::getElement(const std::string& name) {
  const auto& elements = Controller::getInstance().coreElements;
  auto found = elements.find(name);
  return found == elements.end() ? nullptr : found->second.lock();
}

void Core::addListener(std::type_index note, const NoteListener& listener) {
  Controller::getInstance().add(note, listener);
}

void Core::removeListener(std::type_index note, const NoteListener& listener) {
  Controller::getInstance().remove(note, listener);
}

}  // namespace quorbel
