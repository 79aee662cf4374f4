#include "device/Redact.h"

#include <gtest/gtest.h>

using namespace quorbel;

namespace {

TEST(RedactTest, NothingSecretStays) {
  const char* texts[] = {"GET https://quiz.example/api/v1.3/user?token=S3CRET&id=4 failed",
                         "https://quiz.example/a#S3CRET",
                         "token=S3CRET",
                         "{\"token\":\"S3CRET\",\"id\":4}",
                         R"({"token":"ab\/S3CRET"})",
                         "Token: S3CRET",
                         "access_token=S3CRET;x",
                         R"({"email":"s, S3CRET@quiz.example","name":"Zoe"})",
                         R"({"birthdate":"S3CRET"})",
                         "see HTTPS://quiz.example/?S3CRET"};
  for (const char* text : texts) EXPECT_EQ(redact(text).find("S3CRET"), std::string::npos) << redact(text);
}

TEST(RedactTest, TheRestStaysReadable) {
  EXPECT_EQ(redact("Prêt ? Oui, 3 jetons (https://quiz.example/faq)"),
            "Prêt ? Oui, 3 jetons (https://quiz.example/faq)");
  EXPECT_EQ(redact(R"({"email":"","id":4})"), R"({"email":"***","id":4})");
  EXPECT_NE(redact("GET https://quiz.example/api?token=x failed").find("failed"), std::string::npos);
}

}  // namespace
