#pragma once

#include "play/answer/AnswerCheckerText.h"

// The folded forms in which AnswerChecker compares answers.
namespace quorbel::answers {

// The months without accents, from January.
constexpr View months[] = {u"janvier", u"fevrier", u"mars",      u"avril",   u"mai",      u"juin",
                           u"juillet", u"aout",    u"septembre", u"octobre", u"novembre", u"decembre"};

// Month names, and what resembles them, become "01" to "12".
Text replaceMonth(const Text& text);

enum class Roman { Keep, Convert };

// The key of a text: one run of letters that all spellings of an answer should share.
Text preprocessString(const Text& text, Roman roman = Roman::Convert);

// The words of a text as they are compared one by one. They keep more of its spelling than the key does.
Words preprocessString2(const Text& text);

}  // namespace quorbel::answers
