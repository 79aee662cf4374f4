#include "play/result/WinQuestionScreen.h"

#include <algorithm>

#include "core/Constants.h"
#include "play/Party.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {

constexpr double TOKEN_DELAY = 0.9, STARS_DELAY = 0.25;  // seconds; the latter while it leaps

bool allSixAre(const std::vector<int>& tokens, int atLeast) {
  return tokens.size() == Constants::QUESTIONS_COUNT_IN_SET &&
         std::all_of(tokens.begin(), tokens.end(), [atLeast](int points) { return points >= atLeast; });
}

int at(const std::vector<int>& tokens, int index) {
  return index >= 0 && index < int(tokens.size()) ? tokens[std::size_t(index)] : 0;
}

}  // namespace

void WinQuestionScreen::initializeContent() {
  _layout = make<WinQuestionLayout>();
  for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{
           _layout->steps, _layout->podium, _layout->mcLabel, _layout->token, _layout->tick, _layout->descTF,
           _layout->descTFforBold, _layout->nextQuestionBtn, _layout->returnBtn})
    asset()->addChild(part);
  seatCrowd(true);
  announce(_layout->mcLabel);
  popIn_->addHero(_layout->token);
  popIn_->addHero(_layout->tick);
  follow(_layout->descTF);
  follow(_layout->descTFforBold);
  follow(_layout->nextQuestionBtn);
  follow(_layout->returnBtn);
  initButtons(_layout->nextQuestionBtn, _layout->returnBtn);
  param(TOKEN_OBJ, [this](const TokenResult& result) {
    points_ = result.answerPoints;
    tokenObj(result);
  });
}

void WinQuestionScreen::updateVisibility() { _layout->mcLabel->texture(textureNamed("label_bravo")); }

void WinQuestionScreen::onAppearCompleteHandler() {
  const Party& party = Party::worth(points_);
  cheer_ = party.lights;
  QuestionResultScreen::onAppearCompleteHandler();
  const DisplayPtr won = _layout->token->visible() ? DisplayPtr(_layout->token) : _layout->tick;
  hold(*won, won == _layout->tick ? ProudOwner::LEFT : ProudOwner::RIGHT);
  glorify(*won, party.rays);
  clock()->delayCall({this, [won, &party] { celebrate(*won, party.stars); }}, STARS_DELAY);
  if (party.rain > 0) rain(party.rain);
}

void WinQuestionScreen::tokenObj(const TokenResult& result) {
  showToken(result, TOKEN_DELAY);
  state(stateOf(result));
}

void WinQuestionScreen::showToken(const TokenResult& result, double delay) {
  _layout->token->setPoints(at(result.tokensPrev, result.index), 0, false);
  _layout->token->setPoints(at(result.tokens, result.index), delay, true);
}

int WinQuestionScreen::stateOf(const TokenResult& result) {
  using L = WinQuestionLayout;
  constexpr int FULL = Constants::TOKEN_POINTS;
  const bool held = at(result.tokensPrev, result.index) > 0,
             isBeaten = result.championStatus == Playable::DONE, allFull = allSixAre(result.tokens, FULL);
  // The slots may be played in any order: what counts is that none is empty any more.
  if (!held && allSixAre(result.tokens, 1))
    return allFull && !isBeaten ? L::BRAVO_FULL_WITH_ALL_MAX : L::BRAVO_FULL;
  if (!held) return L::BRAVO_NEW_JETON;
  if (at(result.tokens, result.index) < FULL) return L::BRAVO_IMPROVING;
  if (isBeaten) return L::BRAVO_CHAMPION_WAS_BEATEN;
  if (allFull) return L::BRAVO_ALL_MAXIMUM;
  return allSixAre(result.tokens, 1) ? L::BRAVO_GOT_MAXIMUM_HAS_ALL : L::BRAVO_GOT_MAXIMUM_WITHOUT_ALL;
}

void WinQuestionScreen::state(int v) {
  using L = WinQuestionLayout;
  _state = v;
  _layout->arrange(v);
  _nextButtonCallback = nullptr;
  if (v == L::BRAVO_NEW_JETON) _nextButtonCallback = [this] { showNextQuestion(); };
  if (v == L::BRAVO_IMPROVING) _nextButtonCallback = [this] { improveQuestionResult(); };
  if (v == L::BRAVO_ALL_MAXIMUM || v == L::BRAVO_FULL_WITH_ALL_MAX)
    _nextButtonCallback = [this] { startDefi(); };
}

}  // namespace quorbel
