/*
 * Builds a page that exercises the display framework: a gradient backdrop, filtered and clipped
 * pictures, text boxes, a list and a looped sound. build() lays these out from back to front. From
 * then on callbacks drive the scene: touches on the panel reach onDrag(), which moves panel and
 * title together and sets off burst() when the touch ends, while breathe() is called again by each
 * tween it completes. These three share panel_, so addPictures() has to create it before it calls
 * breathe().
 */
#include "app/gallery/DemoScene.h"

#include "core/Game.h"
#include "stage/ParticleBurst.h"
#include "stage/Quad.h"
#include "stage/Stage.h"
#include "stage/Tween.h"
#include "ui/GrayscaleFilter.h"

namespace quorbel {

namespace {

class DemoRow : public ItemView {
 public:
  void data(std::any value) override {
    data_ = std::move(value);
    // The value must hold exactly an int, as addList() supplies; std::any_cast throws
    // std::bad_any_cast for another type.
    label_->text("Ligne " + std::to_string(std::any_cast<int>(data_)));
  }
  const std::any& data() const override { return data_; }
  void isSelected(bool selected) override { back_->color(selected ? 0xFAAF42 : 0xE9D5FF); }

 protected:
  void build() override {
    back_ = make<Quad>(250, 44, 0xE9D5FF);
    label_ = make<TextField>(250, 44, "", "DINPro-Medium", 20, 0xAA28FF);
    addChild(back_);
    addChild(label_);
  }

 private:
  std::any data_;
  std::shared_ptr<Quad> back_;
  TextFieldPtr label_;
};

}  // namespace

void DemoScene::build() {
  auto sky = make<Quad>(4000, 4000, 0x6A1FB0);
  // The two bottom corners get a second colour, so the quad shades from violet at the top to teal
  // at the bottom.
  sky->corner(Quad::BottomLeft, 0x01A2B6);
  sky->corner(Quad::BottomRight, 0x01A2B6);
  addChild(sky);
  addPictures();
  addTexts();
  addList();
  loop_.playLoop("LOOP MAP", 0.15, 80, true);
}

void DemoScene::addPictures() {
  panel_ = make<NineImage>(NineTexture{Game::assets().getTexture("carre_lilac"), {40, 40, 216, 70}});
  panel_->width(360);
  panel_->height(160);
  // With the pivot in the middle, place() sets the panel's centre and breathe() scales it about
  // that point instead of its top left corner.
  panel_->centrePivot();
  panel_->place(320, 130);
  panel_->name("panneau");
  panel_->addTouchListener({this, &DemoScene::onDrag});
  addChild(panel_);
  title_ = make<TextField>(340, 60, "Glissez-moi !", "Candice", 40, 0xFFFFFF);
  title_->shadow({0x4A0B7A, 0.6, 4, 1, 2, 3});
  title_->centrePivot();
  title_->place(320, 130);
  addChild(title_);

  auto grey = make<Image>(Game::assets().getTexture("carre_orange"));
  grey->filter(GrayscaleFilter());
  grey->scale(0.5);
  grey->place(20, 230);
  auto shape = make<Image>(Game::assets().getTexture("carre_orange"));
  shape->filter(Filter::fill(0x404042));
  shape->scale(0.5);
  shape->place(180, 230);
  auto clipped = make<Sprite>();
  // The clip belongs to the wrapping sprite, so the picture inside can be scaled on its own while
  // a 100 by 75 window stays in view.
  clipped->clipRect(Rectangle{0, 0, 100, 75});
  auto inside = make<Image>(Game::assets().getTexture("carre_green"));
  inside->scale(0.5);
  clipped->addChild(inside);
  clipped->place(340, 230);
  for (DisplayPtr object : std::initializer_list<DisplayPtr>{grey, shape, clipped}) addChild(object);
  breathe();
}

void DemoScene::addTexts() {
  struct Sample {
    const char* text;
    Align across, down;
    bool shrinks;
  };
  const Sample samples[] = {
      {"À gauche, en haut", Align::Left, Align::Top, false},
      {"Au centre : « Où ça ? »", Align::Center, Align::Center, false},
      {"À droite, en bas", Align::Right, Align::Bottom, false},
      {"Ce texte-ci est bien trop long pour sa boîte, alors il rapetisse jusqu’à y tenir", Align::Center,
       Align::Center, true},
      {"éèêëàâäçùûüîïôöÿœæ ÉÈÊÀÇÔŒ €…’ 0123456789", Align::Center, Align::Center, true}};
  double y = 330;
  for (const auto& sample : samples) {
    auto box = make<Quad>(300, 70, 0xFFFFFF);
    box->alpha(0.9);
    box->place(20, y);
    auto text = make<TextField>(300, 70, sample.text, "DINAlternate-Bold", 22, 0x6A1FB0);
    text->hAlign(sample.across);
    text->vAlign(sample.down);
    text->autoScale(sample.shrinks);
    text->place(20, y);
    addChild(box);
    addChild(text);
    // Boxes are 70 high and 84 apart, which leaves 14 between them: the five start at 330, 414,
    // 498, 582 and 666, and the last ends at 736.
    y += 84;
  }
}

void DemoScene::addList() {
  ListView::Look look;
  look.gap = 6;
  look.selection = ListView::Selection::Single;
  auto list = make<ListView>(270, 410, look, [] { return make<DemoRow>(); });
  std::vector<std::any> rows;
  for (int i = 1; i <= 100; ++i) rows.push_back(i);
  list->items(rows);
  list->place(345, 330);
  list->addEventListener(ListView::CHANGE, {this, [this] { fx_.playFx("shortpop"); }});
  addChild(list);
}

void DemoScene::onDrag(const Touch& touch) {
  if (touch.phase == TouchPhase::Ended) burst();
  // Adds the distance travelled since the previous touch event, so the panel keeps its offset from
  // the finger and doesn't jump to centre itself under it.
  panel_->place(panel_->x() + touch.global.x - touch.previousGlobal.x,
                panel_->y() + touch.global.y - touch.previousGlobal.y);
  // Both pivots are centred, so the same coordinates keep the title in the middle of the panel.
  title_->place(panel_->x(), panel_->y());
}

void DemoScene::breathe() {
  // large_ starts false, so the first call grows the panel to 1.04, the next shrinks it to 0.98,
  // and so on in turn.
  large_ = !large_;
  auto tween = Stage::current()->clock()->tween(panel_.get(), 0.8, "easeInOut");
  tween->scale(large_ ? 1.04 : 0.98);
  tween->onComplete = {this, &DemoScene::breathe};
}

void DemoScene::burst() {
  auto stars = make<ParticleBurst>(Emitter{}, Game::assets().getTexture("star"));
  stars->place(panel_->x(), panel_->y());
  // The listener captures a raw pointer because a shared one, stored in the burst's own listener,
  // would make the burst keep itself alive. On completion it has to leave both the clock and the
  // parent, the two places burst() puts it.
  stars->addEventListener(ParticleBurst::COMPLETE, {stars.get(), [stars = stars.get()] {
                                                      Stage::current()->clock()->remove(stars);
                                                      stars->removeFromParent(true);
                                                    }});
  addChild(stars);
  Stage::current()->clock()->add(stars);
  stars->start(0.6);
  fx_.playFx("BRAVO", 0.6);
}

}  // namespace quorbel
