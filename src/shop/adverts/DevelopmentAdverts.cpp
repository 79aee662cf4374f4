/*
 * Plays the part of the advert service with the outcome that plan() has chosen. load() answers
 * after a delay, and show() uses up the advert and puts up an AdvertPage that reports its closing.
 */
#include "shop/adverts/DevelopmentAdverts.h"

#include "device/contains.h"
#include "shop/adverts/AdvertPage.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double LOADING = 1000;  // milliseconds
constexpr const char* WORDS[] = {"play", "fail", "silent", "none"};
std::string planned;
}  // namespace

bool DevelopmentAdverts::plan(const std::string& word) {
  if (!contains(WORDS, word)) return false;
  // Switching among "play", "fail" and "silent" keeps the installed object, together with an
  // advert it has loaded. A new one is made only for the first plan or after "none".
  const bool hadAny = !planned.empty() && planned != "none";
  planned = word;
  if (word == "none") {
    Adverts::use(std::make_unique<Adverts>());
  } else if (!hadAny) {
    Adverts::use(std::make_unique<DevelopmentAdverts>());
  }
  return true;
}

void DevelopmentAdverts::playUnlessPlanned() {
  if (planned.empty()) plan("play");
}

void DevelopmentAdverts::load(const std::string&, Callback<bool> done) {
  // Here `done` is never called, so AdManager's time limit has to end the wait.
  if (planned == "silent") return;
  loading_ = make<DelayCall>(LOADING);
  // The plan is read when the delay ends, so a word that changed meanwhile decides the answer.
  const auto answer = [this, done] {
    ready_ = planned == "play";
    done(ready_);
  };
  loading_->delayClouser = {loading_.get(), answer};
  loading_->start();
}

void DevelopmentAdverts::show(Callback<> closed) {
  ready_ = false;
  Stage::current()->addChild(make<AdvertPage>(std::move(closed)));
}

}  // namespace quorbel
