#include "app/gallery/FramedSamples.h"
#include "app/gallery/GalleryPage.h"
#include "core/ViewRegistry.h"
#include "stage/Stage.h"
#include "ui/buttons/Button.h"

namespace quorbel {

namespace {

Params sampleFor(const std::string& popup) {
  if (popup == "FastPopup") return {{"text", "Votre demande est partie."}};
  if (popup == "BottomPopup") return {{"text", "Vous avez gagné un badge !"}, {"delay", 2100}};
  if (popup == "ActivatePopup")
    return {{"iconTextureName", "logo_mini"}, {"labelTextureName", "label_champion"}, {"delay", 3000}};
  if (popup == "InformationPopup") {
    const auto account = [](int credits) {
      return Value::parse(
          R"({"progress":{"l":{"1":[[5,5,5,5,5,5,1],[5,5,5,5,5,5,1],1,1,1,1,1]}},"purchases":{"credits":)" +
          std::to_string(credits) + "}}");
    };
    return {{"userinfo1", account(48)}, {"userinfo2", account(1250)}};
  }
  if (popup == "NewVersionPopup") {
    return {{"changelog",
             std::string(
                 "• Deux nouveaux mondes\n• 300 questions sur l’espace\n• Vos défis démarrent plus vite")}};
  }
  return {};
}

void toggle(BasePopup& popup, const std::string& name) {
  if (popup.asset()->parent()) return popup.hide();
  popup.data(sampleFor(name));
  Stage::current()->addChild(popup.asset());
}

std::shared_ptr<Button> opener(const std::shared_ptr<BasePopup>& popup, const std::string& name) {
  auto button = make<Button>();
  button->labelSetup(Value::Map{{"width", 184}, {"height", 76}, {"autoSize", "none"}});
  button->fontSize(22);
  button->text(name.substr(0, name.find("Popup")));
  button->name(name);
  button->addEventListener(BaseButton::CLICK, {button.get(), [popup, name] { toggle(*popup, name); }});
  button->addEventListener(DisplayObject::REMOVED_FROM_STAGE,
                           {button.get(), [popup] { popup->asset()->removeFromParent(); }});
  return button;
}

}  // namespace

void showPopups(GalleryPage& page) {
  page.row({{opener(make<MainSample>(), "Message cadré"), ""},
            {opener(make<AdvancedSample>(), "Cadre libre"), ""},
            {opener(make<PagesSample>(), "Cadre à pages"), ""}});
  std::vector<GalleryPage::Sample> row;
  for (const auto& name : ViewRegistry::popups()) {
    row.push_back({opener(ViewRegistry::makePopup(name), name), ""});
    if (row.size() < 3) continue;
    page.row(row);
    row.clear();
  }
  if (!row.empty()) page.row(row);
}

}  // namespace quorbel
