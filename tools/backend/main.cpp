// backend: the stand-in server, run by hand:
//   backend [--port 8080] [--data FILE] [--content DATABASE VERSION] [--announce VERSION TEXT]
//           [--crowd PATIENCE] [--promote LINK] [--slow MS] [--lost PATH] [--error PATH] [--text PATH]
//           [--expired PATH]
// Without a file it forgets everybody when it ends.
// The game reaches it with --server http://127.0.0.1:8080. A PATH like user/update misbehaves until the end.
// While it runs it can be told what happens (Backend::tell):
//   curl http://127.0.0.1:8080/tell/publish -d '{"type": 17, "data": {"text": "Bonjour !"}}'
#include <csignal>
#include <cstdio>
#include <deque>
#include <filesystem>

#include "backend/Backend.h"

int main(int count, char** arguments) {
  using quorbel::Backend;
  using Mood = Backend::Mood;
  constexpr int ALWAYS = 1 << 30;
  std::deque<std::string> words(arguments + 1, arguments + count);
  const auto next = [&words] {
    if (words.empty()) throw std::runtime_error("a value is missing");
    std::string word = words.front();
    words.pop_front();
    return word;
  };
  try {
    int port = 8080;
    std::string file = ":memory:";
    std::deque<std::string> rest;
    while (!words.empty()) {
      const std::string word = next();
      if (word == "--port") {
        port = std::stoi(next());
      } else if (word == "--data") {
        file = next();
      } else {
        rest.push_back(word);
      }
    }
    sigset_t ending;
    sigemptyset(&ending);
    sigaddset(&ending, SIGINT);
    sigaddset(&ending, SIGTERM);
    pthread_sigmask(SIG_BLOCK, &ending, nullptr);  // for its threads too
    const char* assets = std::getenv("QUORBEL_ASSETS");
    const auto program = std::filesystem::canonical("/proc/self/exe").parent_path();
    Backend backend(file, port, (assets ? std::filesystem::path(assets) : program / "assets") / "database");
    for (words = rest; !words.empty();) {
      const std::string word = next();
      if (word == "--content") {
        const std::string database = next();
        backend.publishWhole(database, std::stoi(next()));
      } else if (word == "--announce") {
        const std::string version = next();
        backend.announce(version, next());
      } else if (word == "--crowd") {
        backend.tell("crowd", quorbel::Value::Map{{"patience", std::stoi(next())}});
      } else if (word == "--promote") {
        backend.promote(next());
      } else if (word == "--slow") {
        backend.mood("", Mood::Slow, ALWAYS, std::stoi(next()));
      } else if (word == "--text") {
        backend.say(next(), "<html>Maintenance</html>", ALWAYS);
      } else if (word.starts_with("--") && Backend::moods().count(word.substr(2))) {
        backend.mood(next(), Backend::moods().at(word.substr(2)), ALWAYS);
      } else {
        throw std::runtime_error("unknown option " + word);
      }
    }
    std::printf("%s\n", backend.address().c_str());
    std::fflush(stdout);
    int signal = 0;
    sigwait(&ending, &signal);
  } catch (const std::exception& error) {
    std::fprintf(stderr, "backend: %s\n", error.what());
    return 1;
  }
}
