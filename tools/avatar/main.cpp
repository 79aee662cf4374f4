/*
 * Reads all drawings before it compiles, since one may use symbols of another. The output is
 * opened only after compiling has succeeded, so a faulty drawing leaves an existing library as it
 * was.
 */
#include <exception>
#include <fstream>
#include <iostream>

#include "Compiler.h"

// avatar OUT.clips FILE.svg...
int main(int argc, char** argv) {
  if (argc < 3) {
    std::cerr << "avatar OUT.clips FILE.svg...   compiles drawings into a clip library\n";
    return 2;
  }
  try {
    quorbel::avatar::Compiler compiler;
    for (int i = 2; i < argc; ++i) compiler.read(argv[i]);
    const std::string library = compiler.compile();
    std::ofstream out(argv[1], std::ios::binary);
    if (!(out << library) || !out.flush()) throw std::runtime_error(std::string("cannot write ") + argv[1]);
  } catch (const std::exception& error) {
    std::cerr << "avatar: " << error.what() << '\n';
    return 1;
  }
}
