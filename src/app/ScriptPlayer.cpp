/*
 * Plays a script against the running loop by injecting window events and stepping the clock.
 * play() reads the lines and run() carries out one command; the first that fails ends the script
 * with a report of the visible texts and a picture. Touches, typed characters and keys are each
 * followed by a frame, so the loop handles one before the next arrives. currentScreen and openLink
 * must be set before play(), as they are called without a check.
 */
#include "app/ScriptPlayer.h"

#include <algorithm>
#include <cstdio>
#include <sstream>

#include "app/StageSearch.h"
#include "device/Files.h"

namespace quorbel {

namespace {

constexpr double FRAME = 1.0 / 60;

// Anything that isn't a number empties the whole list, so "12 x" looks the same to a caller as no
// numbers at all. Callers test the size to tell the two kinds of input apart.
std::vector<double> numbers(const std::string& text) {
  std::istringstream in(text);
  std::vector<double> found;
  for (double number; in >> number;) found.push_back(number);
  if (!in.eof()) found.clear();
  return found;
}

}  // namespace

bool ScriptPlayer::play(const std::string& file) {
  const auto text = Files::read(file);
  if (!text) {
    std::fprintf(stderr, "script: %s can't be read\n", file.c_str());
    return false;
  }
  // Made before the first command, because a failing line saves a picture too.
  Files::makeFolder(pictures_);
  std::istringstream lines(*text);
  std::string line;
  // Blank lines and comments count as well, so the number matches the line in the file. A closed
  // window ends the script without counting as a failure.
  for (int number = 1; std::getline(lines, line) && !loop_.closed(); ++number) {
    if (line.empty() || line[0] == '#') continue;
    const auto blank = line.find(' ');
    // Without a blank, find() gives npos and substr() takes the whole line as the command.
    const std::string command = line.substr(0, blank);
    const std::string rest = blank == std::string::npos ? "" : line.substr(blank + 1);
    std::string problem;
    if (run(command, rest, problem)) continue;
    std::fprintf(stderr, "%s:%d: %s: %s\non the screen %s:\n", file.c_str(), number, line.c_str(),
                 problem.c_str(), currentScreen().c_str());
    for (const auto& seen : visibleTexts(*Stage::current())) std::fprintf(stderr, "  %s\n", seen.c_str());
    picture("failed-line-" + std::to_string(number));
    return false;
  }
  return true;
}

bool ScriptPlayer::run(const std::string& command, const std::string& rest, std::string& problem) {
  using Kind = WindowEvent::Kind;
  auto event = [&](Kind kind) {
    Window::inject({kind});
    wait(FRAME);
  };
  if (command == "wait") {
    const auto seconds = numbers(rest);
    // The comma sets the problem first and then returns false; the other refusals below work the
    // same way.
    if (seconds.size() != 1) return problem = "how long?", false;
    wait(seconds[0]);
  } else if (command == "tap") {
    const auto place = numbers(rest);
    // Exactly two numbers are a place, and everything else is looked up as a name.
    const auto point = place.size() == 2 ? Point{place[0], place[1]} : touchPointOf(*Stage::current(), rest);
    if (!point) return problem = "nothing to touch by that name", false;
    tap(*point);
  } else if (command == "drag") {
    // drag() reads five numbers by index without checking, so the count is tested here.
    if (numbers(rest).size() != 5) return problem = "needs X1 Y1 X2 Y2 S", false;
    drag(rest);
  } else if (command == "type") {
    type(rest);
  } else if (command == "key") {
    press(rest);
  } else if (command == "background") {
    event(Kind::Deactivate);
  } else if (command == "foreground") {
    event(Kind::Activate);
  } else if (command == "link") {
    openLink(rest);
    wait(FRAME);
  } else if (command == "picture") {
    picture(rest);
  } else if (command == "screen") {
    if (currentScreen() != rest) return problem = "another screen is shown", false;
  } else if (command == "expect") {
    if (!seesText(*Stage::current(), rest)) return problem = "not to be seen", false;
  } else if (command == "waitfor") {
    if (!waitFor(rest)) return problem = "did not come", false;
  } else {
    return problem = "unknown command", false;
  }
  return true;
}

void ScriptPlayer::wait(double seconds) {
  // The small margin swallows rounding left over from the subtractions: 0.05 seconds is three
  // frames, not a fourth for a tiny remainder.
  for (double left = seconds; left > 0.001 && !loop_.closed(); left -= FRAME) {
    // Whole milliseconds that add up: 17, 17, 16.
    static int phase = 0;
    // The phase lives on between calls, so that many waits of a single frame add up too. At 17 ms
    // each, 60 frames would take 1020 ms instead of 1000.
    phase = (phase + 1) % 3;
    loop_.step(phase == 0 ? 0.016 : 0.017);
  }
}

void ScriptPlayer::touch(WindowEvent::Kind kind, Point at) {
  const auto* stage = Stage::current();
  WindowEvent event{kind};
  event.id = 1;
  // From points of the stage to the window's measure: on a stage 320 wide in a window 640 wide, x
  // 100 becomes 200.
  event.x = at.x / stage->stageWidth() * Window::width();
  event.y = at.y / stage->stageHeight() * Window::height();
  Window::inject(event);
  wait(FRAME);
}

void ScriptPlayer::tap(Point at) {
  touch(WindowEvent::Kind::TouchBegan, at);
  // With the frame that touch() plays itself, the finger rests for four frames.
  wait(0.05);
  touch(WindowEvent::Kind::TouchEnded, at);
}

void ScriptPlayer::drag(const std::string& rest) {
  const auto n = numbers(rest);
  // Half a second makes 30 moves. A time of zero still makes one, and the last move always reaches
  // the target before the finger lifts.
  const int steps = std::max(1, int(n[4] / FRAME));
  touch(WindowEvent::Kind::TouchBegan, {n[0], n[1]});
  for (int i = 1; i <= steps; ++i) {
    const double part = double(i) / steps;
    touch(WindowEvent::Kind::TouchMoved, {n[0] + (n[2] - n[0]) * part, n[1] + (n[3] - n[1]) * part});
  }
  touch(WindowEvent::Kind::TouchEnded, {n[2], n[3]});
}

void ScriptPlayer::type(const std::string& text) {
  for (std::size_t at = 0; at < text.size();) {
    // Bytes of the form 10xxxxxx continue a UTF-8 character, so "é", which has two bytes, arrives
    // as one event.
    std::size_t next = at + 1;
    while (next < text.size() && (text[next] & 0xC0) == 0x80) ++next;
    WindowEvent event{WindowEvent::Kind::Text};
    event.text = text.substr(at, next - at);
    Window::inject(event);
    wait(FRAME);
    at = next;
  }
}

void ScriptPlayer::press(const std::string& key) {
  for (auto kind : {WindowEvent::Kind::KeyDown, WindowEvent::Kind::KeyUp}) {
    WindowEvent event{kind};
    event.text = key;
    Window::inject(event);
    wait(FRAME);
  }
}

void ScriptPlayer::picture(const std::string& name) {
  auto* stage = Stage::current();
  // Drawn here because the loop's steps leave drawing out when its drawing flag is off.
  stage->draw();
  Files::write(pictures_ + "/" + name + ".png", stage->picture().png());
}

bool ScriptPlayer::waitFor(const std::string& rest) {
  const auto blank = rest.find_last_of(' ');
  const std::string text = rest.substr(0, blank);
  const auto seconds = blank == std::string::npos ? std::vector<double>{} : numbers(rest.substr(blank + 1));
  // A single word without a time is waited for up to ten seconds.
  double left = seconds.empty() ? 10 : seconds[0];
  // The text is looked for before each frame, so one that is already there costs no time. In a
  // closed window wait() returns at once, but the count still runs down and ends the loop.
  for (; left > 0 && !seesText(*Stage::current(), text); left -= FRAME) wait(FRAME);
  return left > 0;
}

}  // namespace quorbel
