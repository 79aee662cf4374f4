#include "server/Services.h"

#include "server/RequestsQueue.h"
#include "server/ServerTest.h"
#include "support/ScriptedKeyRing.h"

namespace quorbel {

class ServicesTest : public ServerTest {
 protected:
  Services::Reply into(std::vector<std::string>& replies, const std::string& name = "") {
    return {listener_.get(),
            [&replies, name](const Value& reply) { replies.push_back(name + reply.json()); }};
  }
  void logIn() {
    services_.initUserID();
    ASSERT_TRUE(waitFor([&] { return services_.hasAuthToken(); }));
  }
  Services& services_ = Services::getInstance();
  std::vector<std::string> replies_;
};

TEST_F(ServicesTest, EveryKindOfReplyReachesTheCallbackAsAnObject) {
  const std::string endless(3 << 20, '[');
  const struct {
    const char *text, *reply;
  } cases[] = {
      {R"({"data":1,"error":2})", R"({"data":1,"error":2})"},
      {"", R"({"error":{"message":"ERROR_OCCURED","notJson":true}})"},
      {"abc", R"({"error":{"message":"abc","notJson":true}})"},
      {"12", R"({"error":{"message":"12","notJson":true}})"},
      {endless.c_str(), R"({"error":"WRONG_CONNECTION"})"},
  };
  for (const auto& [text, reply] : cases) {
    backend_.say("news", text);
    services_.apiWithoutToken("news", {}, "GET", into(replies_));
    ASSERT_TRUE(waitFor([&] { return !replies_.empty(); }));
    EXPECT_EQ(std::exchange(replies_, {}), std::vector<std::string>{reply});
  }
  backend_.mood("news", Backend::Mood::Lost);
  services_.apiWithoutToken("news", {}, "GET", into(replies_));
  ASSERT_TRUE(waitFor([&] { return !replies_.empty(); }));
  EXPECT_EQ(replies_.front(), R"({"error":"WRONG_CONNECTION"})");
}

TEST_F(ServicesTest, WithoutATokenACallIsRefusedAfterAMoment) {
  EXPECT_EQ(services_.api("user", {}, "GET", into(replies_)), -1);
  pass(99);
  EXPECT_TRUE(replies_.empty());
  pass(1);
  EXPECT_EQ(replies_, std::vector<std::string>{R"({"error":"WRONG_FB"})"});
  EXPECT_TRUE(backend_.requests().empty());
}

TEST_F(ServicesTest, CallsThatWaitForATokenShareOneRequest) {
  for (const char* path : {"a", "b", "c"}) services_.apiWithTokenRequest(path, {}, "GET", into(replies_));
  ASSERT_TRUE(waitFor([&] { return replies_.size() == 3; }));
  EXPECT_EQ(backend_.requests().front().path, "user/getfreeuserid");
  EXPECT_EQ(backend_.requests().size(), 4u);
}

TEST_F(ServicesTest, ARefusedTokenGivesOneNewUserHoweverManyCallsItFailed) {
  logIn();
  pass(60'000);
  const std::string old = services_.userID();
  backend_.mood("user", Backend::Mood::Expired, 2);
  services_.api("user", {}, "GET", into(replies_));
  services_.api("user", {}, "GET", into(replies_));
  ASSERT_TRUE(waitFor([&] { return replies_.size() == 2 && services_.hasAuthToken(); }));
  EXPECT_NE(services_.userID(), old);
  EXPECT_EQ(backend_.requests("user/getfreeuserid").size(), 2u);
}

// Or it would be asked for new users without end.
TEST_F(ServicesTest, AServerThatRefusesEveryTokenIsGivenTime) {
  logIn();
  backend_.mood("user", Backend::Mood::Expired, 1000);
  std::size_t answers = 0;
  for (int second = 0; second < 600; ++second) {
    services_.apiWithTokenRequest("user", {}, "GET", into(replies_));
    ASSERT_TRUE(waitFor([&] { return replies_.size() > answers; }));
    answers = replies_.size();
    pass(1000);
  }
  const auto users = backend_.requests("user/getfreeuserid").size();
  EXPECT_GT(users, 3u);
  EXPECT_LT(users, 10u);
}

// The key ring holds the key to his record, and has slept through the start.
TEST_F(ServicesTest, NobodyTakesThePlaceOfAPlayerWhoseKeyComesLate) {
  const auto ring = ScriptedKeyRing::install();
  const auto user = [] { return Services::getInstance().userID(); };
  ring->start();
  logIn();
  const std::string former = user();
  Services::forget();
  Store::forgetAll();

  ring->sleeps = ring->asks = true;
  EXPECT_EQ(ring->start(), 10'000) << "he looks for his password";
  ring->asks = false;
  ring->sleeps = false;
  ASSERT_TRUE(waitFor([] { return !Secrets::isAwaited(); }));

  ring->sleeps = true;
  EXPECT_LE(ring->start(), 3000);
  Services::getInstance().initUserID();
  Services::getInstance().apiWithTokenRequest("user", {}, "GET", into(replies_));
  for (int i = 0; i < 10; ++i) Clock::advance(100), EventLoop::turn();
  EXPECT_EQ(replies_, std::vector<std::string>{R"({"error":"WRONG_FB"})"});
  EXPECT_EQ(user(), "");
  ring->sleeps = false;
  ASSERT_TRUE(waitFor([&] { return !user().empty(); }));
  EXPECT_EQ(user(), former);
  EXPECT_EQ(backend_.requests("user/getfreeuserid").size(), 1u);
}

TEST_F(ServicesTest, ARefusalOfAnotherTokenLeavesThePlayerAlone) {
  logIn();
  const std::string user = services_.userID();
  backend_.mood("news", Backend::Mood::Expired);
  services_.apiWithoutToken("news", {}, "GET", into(replies_));
  ASSERT_TRUE(waitFor([&] { return !replies_.empty(); }));
  for (int i = 0; i < 5; ++i) pass(100);
  EXPECT_EQ(services_.userID(), user);
  EXPECT_EQ(backend_.requests("user/getfreeuserid").size(), 1u);
}

TEST_F(ServicesTest, ARemovedRequestNeverAnswers) {
  const int id = services_.apiWithoutToken("changelog/getlast", {}, "GET", into(replies_));
  services_.removeRequest(id);
  services_.removeRequest(-1);
  services_.apiWithoutToken("changelog/getlast", {}, "GET", into(replies_, "second"));
  ASSERT_TRUE(waitFor([&] { return !replies_.empty(); }));
  EXPECT_TRUE(replies_.front().starts_with("second"));
}

TEST_F(ServicesTest, AQueueSendsTheLastFirstAndCountsFailures) {
  logIn();
  const auto queue = make<RequestsQueue>();
  std::vector<int> extras;
  for (int i = 0; i < 3; ++i) {
    RequestsQueue::OnReply keep{listener_.get(), [&](const Value&, const std::any& extra) {
                                  extras.push_back(extra.has_value() ? std::any_cast<int>(extra) : -1);
                                }};
    queue->push({i == 1 ? "nowhere" : "user", {}, "GET", keep});
    if (i != 1) queue->pushRespons(i);
  }
  RequestsQueue::Result result;
  queue->start({listener_.get(), [&](const RequestsQueue::Result& counted) { result = counted; }});
  ASSERT_TRUE(waitFor([&] { return !queue->inProgress(); }));
  EXPECT_EQ(extras, (std::vector{2, -1, 0}));
  EXPECT_EQ(result.errorCount, 1);
  EXPECT_EQ(result.successCount, 2);
}

}  // namespace quorbel
