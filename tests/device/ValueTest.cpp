#include "device/Value.h"

#include <gtest/gtest.h>

using namespace quorbel;

namespace {

TEST(ValueTest, ReadsTolerantly) {
  const Value value = Value::parse(
      R"({"n":"12","r":"1.5","w":"12px","b":"false","big":1e30,"blanks":" +2.5 ",
      "hex":"0x10","huge":"1e999","null":null,"l":[1]})");
  struct {
    const char* key;
    std::int64_t integer;
    double number;
    bool boolean;
    std::string text;
  } const cases[] = {{"n", 12, 12, true, "12"},        {"r", 1, 1.5, true, "1.5"},
                     {"w", -1, -1, true, "12px"},      {"b", -1, -1, false, "false"},
                     {"big", -1, 1e30, true, "1e+30"}, {"blanks", 2, 2.5, true, " +2.5 "},
                     {"hex", -1, -1, true, "0x10"},    {"huge", -1, -1, true, "1e999"},
                     {"null", -1, -1, false, "none"},  {"missing", -1, -1, false, "none"}};
  for (const auto& c : cases) {
    const Value& v = value[c.key];
    EXPECT_EQ(v.integer(-1), c.integer) << c.key;
    EXPECT_EQ(v.number(-1), c.number) << c.key;
    EXPECT_EQ(v.boolean(), c.boolean) << c.key;
    EXPECT_EQ(v.text("none"), c.text) << c.key;
  }
  EXPECT_TRUE(value["l"]["x"].at(7)["y"].isNull());
}

TEST(ValueTest, JsonComesBackAsItWas) {
  const std::string json = R"({"big":1767225600000,"list":[1,null,true,"é\n\"",{}],"real":0.5})";
  EXPECT_EQ(Value::parse(json).json(), json);
}

TEST(ValueTest, RefusesWhatIsNoJson) {
  for (const std::string& text :
       {std::string(), std::string("{"), std::string("<html>"), std::string(100000, '[')}) {
    std::string error;
    EXPECT_TRUE(Value::parse(text, &error).isNull());
    EXPECT_NE(error, "");
  }
}

}  // namespace
