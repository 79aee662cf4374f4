#pragma once

#include <string>
#include <vector>

namespace quorbel {

// Judges what a player typed or dictated as somebody would who has the whole question at hand: the referee
// (AnswerChecker) compares it with one right answer only.
class TypedAnswer {
 public:
  using Texts = std::vector<std::string>;

  // All three must outlive the object.
  TypedAnswer(const std::string& question, const Texts& right, const Texts& wrong)
      : question_(question), right_(right), wrong_(wrong) {}

  // The right answer that the typed text means; null if it means none.
  const std::string* meaning(const std::string& typed) const;

 private:
  bool isWrong(const std::string& typed) const;
  bool hasOtherNumber(const std::string& typed) const;
  bool isNearerToWrong(const std::string& typed) const;
  bool isSameAsRight(const std::string& typed) const;

  const std::string& question_;
  const Texts& right_;
  const Texts& wrong_;
};

}  // namespace quorbel
