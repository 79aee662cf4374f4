#include "server/Services.h"

#include "server/RequestsQueue.h"
#include "server/ServerTest.h"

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
  const struct {
    const char *text, *reply;
  } cases[] = {
      {R"({"data":1,"error":2})", R"({"data":1,"error":2})"},
      {"", R"({"error":{"message":"ERROR_OCCURED","notJson":true}})"},
      {"abc", R"({"error":{"message":"abc","notJson":true}})"},
      {"12", R"({"error":{"message":"12","notJson":true}})"},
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
  const std::string old = services_.userID();
  backend_.mood("user", Backend::Mood::Expired, 2);
  services_.api("user", {}, "GET", into(replies_));
  services_.api("user", {}, "GET", into(replies_));
  ASSERT_TRUE(waitFor([&] { return replies_.size() == 2 && services_.hasAuthToken(); }));
  EXPECT_NE(services_.userID(), old);
  EXPECT_EQ(backend_.requests("user/getfreeuserid").size(), 2u);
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
