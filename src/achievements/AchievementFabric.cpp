#include "achievements/AchievementFabric.h"

#include <algorithm>
#include <pugixml.hpp>

#include "achievements/kinds/Directkill.h"
#include "achievements/kinds/Gap.h"
#include "achievements/kinds/Headhanter.h"
#include "achievements/kinds/Itwasjust.h"
#include "achievements/kinds/Leastone.h"
#include "achievements/kinds/Meticulous.h"
#include "achievements/kinds/Perfecto.h"
#include "achievements/kinds/SpecificChampion.h"
#include "achievements/kinds/Sprinter.h"
#include "achievements/kinds/Time.h"
#include "core/Config.h"
#include "core/Logger.h"
#include "core/Platform.h"
#include "core/TextUtils.h"
#include "device/Files.h"
#include "device/Properties.h"

namespace quorbel {

namespace {

using Node = pugi::xml_node;
using Definition = AchievementDefinition;

constexpr const char* NEW_LINE = "[N]";

std::string text(const Node& badge, const char* field, const char* otherwise = "") {
  return badge.child(field).attribute("value").as_string(otherwise);
}
int number(const Node& badge, const char* field) { return badge.child(field).attribute("value").as_int(); }

template <class Kind>
AchievementPtr plain(const Node&, Definition definition) {
  return std::make_shared<Kind>(std::move(definition));
}

constexpr struct {
  const char* type;
  AchievementPtr (*make)(const Node&, Definition);
} KINDS[] = {
    {"Achievement", plain<Achievement>},
    {"Perfecto", plain<Perfecto>},
    {"Headhunter", plain<Headhanter>},
    {"Directkill", plain<Directkill>},
    {"Gap", plain<Gap>},
    {"Meticulous", plain<Meticulous>},
    {"Bursar", plain<Bursar>},
    {"Itwasjust", plain<Itwasjust>},
    {"Sprinter",
     [](const Node& badge, Definition definition) -> AchievementPtr {
       return std::make_shared<Sprinter>(std::move(definition), number(badge, "timePeriod"));
     }},
    {"Leastone",
     [](const Node& badge, Definition definition) -> AchievementPtr {
       return std::make_shared<Leastone>(std::move(definition), number(badge, "countPoints"),
                                         number(badge, "countQuestion"));
     }},
    {"Time",
     [](const Node& badge, Definition definition) -> AchievementPtr {
       return std::make_shared<Time>(std::move(definition), text(badge, "startTime"), text(badge, "endTime"));
     }},
    {"SpecificChampion",
     [](const Node& badge, Definition definition) -> AchievementPtr {
       const Node who = badge.child("championID");
       return std::make_shared<SpecificChampion>(
           std::move(definition), who.attribute("levelID").as_int(),
           who.attribute("championID").as_int(SpecificChampion::SUPER_CHAMPION));
     }},
};

Definition read(const Node& badge, const Properties& accountIDs) {
  Definition made{.id = badge.attribute("id").as_string(),
                  .name = text(badge, "name"),
                  .description = text(badge, "description"),
                  .quip = text(badge, "quip"),
                  .texture = text(badge, "texture", "empty"),
                  .order = badge.attribute("num").as_int(),
                  .reportOnComplete = number(badge, "reportOnComplete") != 0};
  while (made.name.find(NEW_LINE) != std::string::npos)
    made.name = TextUtils::filled(made.name, NEW_LINE, "\n");
  for (const auto& category : badge.children("category"))
    made.isOneTime |= category.attribute("value").as_string() == std::string("ONETIME");
  for (const auto& node : badge.children("target")) {
    AchievementTarget target{node.attribute("value").as_int(), node.attribute("color").as_uint()};
    target.serviceID = made.id + "_" + std::to_string(target.threshold);
    const auto known = accountIDs.find(target.serviceID);
    if (known != accountIDs.end()) target.serviceID = known->second;
    made.targets.push_back(std::move(target));
  }
  return made;
}

}  // namespace

std::vector<AchievementPtr> AchievementFabric::all() {
  pugi::xml_document file;
  if (!file.load_file((Files::assets() + "/badges.xml").c_str())) Logger::logToFile("[Ach]", "no badges");
  Properties accountIDs;
  if (Platform::isAndroid())
    accountIDs = readProperties(
        Files::read(Files::assets() + "/" + Config::achievement() + ".properties").value_or(""));
  std::vector<AchievementPtr> badges;
  for (const auto& node : file.child("achievements").children("achievement")) {
    const std::string type = text(node, "type", "Achievement");
    const auto kind = std::ranges::find_if(KINDS, [&](const auto& known) { return known.type == type; });
    if (kind == std::end(KINDS))
      Logger::logToFile("[Ach]", "fabric does not exist for type", type);
    else if (!node.child("target"))
      Logger::logToFile("[Ach]", "nothing to reach", node.attribute("id").as_string());
    else
      badges.push_back(kind->make(node, read(node, accountIDs)));
  }
  return badges;
}

}  // namespace quorbel
