/*
 * Loads the guide's texts from an XML file into a table by id, turning their break marks into real
 * line breaks.
 */
#include "tutorial/TutorialTexts.h"

#include <cstring>
#include <pugixml.hpp>

#include "core/Logger.h"
#include "core/TextUtils.h"
#include "device/EventLoop.h"
#include "device/Files.h"

namespace quorbel {

namespace {

constexpr const char* BREAK = "[\\n]";

std::string written(std::string text) {
  for (std::size_t at; (at = text.find(BREAK)) != text.npos;) text.replace(at, std::strlen(BREAK), "\n");
  return TextUtils::convertToFrench(text);
}

}  // namespace

void TutorialParser::load() {
  pugi::xml_document file;
  const auto result = file.load_file((Files::assets() + "/" + file_).c_str());
  if (!result) Logger::logToFile("[TutorialParser]", "error", file_, result.description());
  for (const auto& text : file.document_element().children("txt"))
    strings_[text.attribute("id").as_string()] = written(text.child_value());
  // Posted rather than raised at once, so a listener added right after load() still hears it. It
  // is raised after a failed load too.
  EventLoop::post([ready = Callback<>{this, [this] { dispatchEvent(COMPLETE); }}] { ready(); });
}

}  // namespace quorbel
