/*
 * Lays out a page with a heading, the purpose of the request, the number of recipients and two
 * buttons. Either button goes through close(), which takes the page off the stage before it hands
 * the answer to the caller.
 */
#include "social/network/NetworkDialog.h"

#include "core/Dimension.h"
#include "device/Split.h"
#include "social/dialogs/FBDialogController.h"
#include "stage/Quad.h"
#include "ui/layout/DesignPage.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {

constexpr std::uint32_t UPPER = 0x3D6FC0, LOWER = 0x24448A;
constexpr TextStyle TEXT{"Inter-SemiBold", 32, 0xFFFFFF};
constexpr double WIDTH = 520;

// An invitation has a fixed text. A feed post is described by its "name" parameter, any other
// method by "message".
std::string purpose(const std::string& method, const Value& params) {
  if (method == FBDialogEnum::APP_INVITE) return "Inviter des amis à jouer à QUORBEL";
  return params[method == FBDialogEnum::FEED ? "name" : "message"].text();
}

// The ids come as one string: "camille,hugo" becomes a list of two, shown as "À 2 amis". Without
// "to" the list is empty and that line is left out.
Value::List recipients(const Value& params) {
  Value::List ids;
  if (params.has("to"))
    for (const auto& id : split(params["to"].text(), ",")) ids.push_back(id);
  return ids;
}

}  // namespace

void NetworkDialog::build() {
  auto paper = make<Quad>(Dimension::stageWidth(), Dimension::stageHeight(), UPPER);
  for (const auto corner : {Quad::BottomLeft, Quad::BottomRight}) paper->corner(corner, LOWER);
  const auto page = make<DesignPage>();
  const auto content = page->column(60, 80);
  const Value::List to = recipients(params_);
  content->add(words("Réseau social d'essai", TEXT.sized(26), WIDTH, 40));
  content->spring();
  content->add(picture("icon_fb_large", 0.7));
  content->add(paragraph(purpose(method_, params_), TEXT, WIDTH), 40);
  if (!to.empty()) {
    const std::string friends = std::to_string(to.size()) + (to.size() > 1 ? " amis" : " ami");
    content->add(words("À " + friends, TEXT, WIDTH, 50), 20);
  }
  content->spring();
  // The form of the answer follows the recipients, not the method: a post id if there are none,
  // otherwise a request id with the list.
  const Value sent =
      to.empty() ? Value(Value::Map{{"post_id", "1"}}) : Value(Value::Map{{"request", "1"}, {"to", to}});
  content->add(button("Publier", 300, {this, [this, sent] { close({sent, {}}); }}));
  content->add(button("Annuler", 300, {this, [this] { close({{}, "Dialog cancelled"}); }}), 20);
  content->arrange();
  addChildren(paper, page);
}

void NetworkDialog::close(const SocialNetwork::Answer& answer) {
  const auto done = std::exchange(done_, {});
  // Leaving the parent may drop the last other reference to this dialog, so `kept` holds it until
  // the callback has returned.
  const auto kept = shared_from_this();
  removeFromParent(true);
  done(answer);
}

}  // namespace quorbel
