#include "profile/form/AccountForm.h"

#include "core/TextsEnum.h"

namespace quorbel {

namespace {
constexpr double BETWEEN = 12, ABOVE_OPT_INS = 34, LETTERS = 21;  // the last one of the opt-ins
}  // namespace

void AccountForm::row(const std::vector<Asked>& questions) {
  auto line = make<Row>();
  for (const auto& question : questions) {
    line->add(question.entry, BETWEEN);
    asked_.push_back(question);
    for (const char* event : {FormEntry::WRITING, FormEntry::ANSWERED})
      question.entry->addEventListener(event, {this, [this, event] { dispatchEvent(event); }});
  }
  add(line, BETWEEN + air_);
}

void AccountForm::optIns() {
  for (auto* made : {&news_, &tips_}) {
    *made =
        make<CheckBoxButton>(made == &news_ ? TextsEnum::CHECK_BOX_NEWS : TextsEnum::CHECK_BOX_TIPS, LETTERS);
    (*made)->width(width_);
    const auto onTicked = [this, box = made->get()] {
      if (box->selected()) dispatchEvent(FormEntry::ANSWERED);
    };
    (*made)->addEventListener(BaseButton::CLICK, {this, onTicked});
    add(*made, (made == &news_ ? ABOVE_OPT_INS : BETWEEN) + air_);
  }
}

void AccountForm::show(const LocalPlayerInfo& profile) {
  for (const auto& [about, entry] : asked_) {
    entry->text(profile.*about);
    entry->forgive();
    entry->approve();
  }
  news_->selected(profile.subsNews);
  tips_->selected(profile.subsTips);
}

void AccountForm::writeTo(LocalPlayerInfo& profile) const {
  for (const auto& [about, entry] : asked_) profile.*about = entry->text();
  profile.subsNews = news_->selected();
  profile.subsTips = tips_->selected();
}

bool AccountForm::check() {
  bool right = true;
  for (const auto& [about, entry] : asked_) {
    right = entry->check() && right;
    if (about != &LocalPlayerInfo::email || !entry->text().empty()) continue;
    if (!news_->selected() && !tips_->selected()) continue;
    entry->refuse("Il nous faut une adresse où vous écrire");
    right = false;
  }
  return right;
}

std::vector<std::shared_ptr<TextInput>> AccountForm::fields() const {
  std::vector<std::shared_ptr<TextInput>> all;
  for (const auto& [about, entry] : asked_)
    all.insert(all.end(), entry->fields().begin(), entry->fields().end());
  return all;
}

std::vector<DisplayPtr> AccountForm::parts() const {
  std::vector<DisplayPtr> all;
  for (const auto& question : asked_) all.push_back(question.entry->answer());
  all.push_back(news_);
  all.push_back(tips_);
  return all;
}

}  // namespace quorbel
