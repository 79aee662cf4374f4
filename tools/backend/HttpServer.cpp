#include "backend/HttpServer.h"

#include <arpa/inet.h>
#include <netinet/in.h>
#include <poll.h>
#include <sys/socket.h>
#include <sys/time.h>
#include <unistd.h>

#include <sstream>
#include <stdexcept>

using namespace std::chrono_literals;

namespace quorbel {

namespace {

std::string decoded(const std::string& text) {
  std::string out;
  for (std::size_t i = 0; i < text.size(); ++i) {
    if (text[i] == '%' && i + 2 < text.size()) {
      out += char(std::stoi(text.substr(i + 1, 2), nullptr, 16));
      i += 2;
    } else {
      out += text[i] == '+' ? ' ' : text[i];
    }
  }
  return out;
}

HttpServer::Request parse(const std::string& head) {
  HttpServer::Request request;
  std::string target;
  std::istringstream(head) >> request.method >> target;
  const auto mark = target.find('?');
  request.path = target.substr(0, mark);
  if (mark == std::string::npos) return request;
  std::istringstream fields(target.substr(mark + 1));
  for (std::string field; std::getline(fields, field, '&');) {
    const auto equals = field.find('=');
    const std::string value = equals == std::string::npos ? "" : field.substr(equals + 1);
    request.query[decoded(field.substr(0, equals))] = decoded(value);
  }
  return request;
}

std::size_t contentLength(std::string head) {
  for (char& c : head) c = char(std::tolower(c));
  const auto at = head.find("content-length:");
  return at == std::string::npos ? 0 : std::strtoul(head.c_str() + at + 15, nullptr, 10);
}

}  // namespace

HttpServer::HttpServer(int port, Handler handler) : handler_(std::move(handler)) {
  socket_ = ::socket(AF_INET, SOCK_STREAM | SOCK_CLOEXEC, 0);
  const int yes = 1;
  ::setsockopt(socket_, SOL_SOCKET, SO_REUSEADDR, &yes, sizeof yes);
  sockaddr_in address{};
  address.sin_family = AF_INET;
  address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
  address.sin_port = htons(std::uint16_t(port));
  socklen_t length = sizeof address;
  if (::bind(socket_, reinterpret_cast<sockaddr*>(&address), length) != 0 || ::listen(socket_, 64) != 0) {
    ::close(socket_);
    throw std::runtime_error("port " + std::to_string(port) + " is taken");
  }
  ::getsockname(socket_, reinterpret_cast<sockaddr*>(&address), &length);
  port_ = ntohs(address.sin_port);
  thread_ = std::thread([this] { listen(); });
}

HttpServer::~HttpServer() {
  ending_ = true;
  thread_.join();
  connections_.clear();  // waits for them
  ::close(socket_);
}

void HttpServer::listen() {
  while (!ending_) {
    pollfd waiting{socket_, POLLIN, 0};
    if (::poll(&waiting, 1, 20) <= 0) continue;
    const int connection = ::accept4(socket_, nullptr, nullptr, SOCK_CLOEXEC);
    if (connection < 0) continue;
    connections_.remove_if(
        [](const auto& served) { return served.wait_for(0s) == std::future_status::ready; });
    connections_.push_back(std::async(std::launch::async, [this, connection] { serve(connection); }));
  }
}

void HttpServer::serve(int connection) {
  const timeval patience{5, 0};  // with a game that says nothing more; the server couldn't end before
  ::setsockopt(connection, SOL_SOCKET, SO_RCVTIMEO, &patience, sizeof patience);
  std::string text;
  char part[4096];
  std::size_t end = std::string::npos, length = 0;
  while (end == std::string::npos || text.size() < end + 4 + length) {
    const auto count = ::recv(connection, part, sizeof part, 0);
    if (count <= 0) break;
    text.append(part, std::size_t(count));
    if (end == std::string::npos && (end = text.find("\r\n\r\n")) != std::string::npos) {
      length = contentLength(text.substr(0, end));
    }
  }
  if (end != std::string::npos) {
    Request request;
    Response response;
    try {
      request = parse(text.substr(0, end));
      request.body = text.substr(end + 4);
      response = handler_(request);
    } catch (const std::exception& failure) {  // nonsense mustn't end the server
      response = {500, failure.what(), "text/plain"};
    }
    const std::string reply =
        "HTTP/1.1 " + std::to_string(response.status) + " -\r\nContent-Type: " + response.type +
        "\r\nConnection: close\r\nContent-Length: " + std::to_string(response.body.size()) + "\r\n\r\n" +
        (request.method == "HEAD" ? "" : response.body);
    if (!response.lost) ::send(connection, reply.data(), reply.size(), MSG_NOSIGNAL);
  }
  ::close(connection);
}

}  // namespace quorbel
