/*
 * Sets the C library to hold on to freed memory, and hands SDL a malloc that writes into the pages
 * of a large block before SDL gets it.
 */
#include "engine/sdl/picture_memory.h"

#include <SDL.h>
#include <malloc.h>

#include <cstdlib>

#include "engine/sdl/cores.h"

namespace eng {

static void* touched(size_t bytes) {
    constexpr size_t page = 4096, piece = 64 * page, large = 8 * piece;
    auto* block = static_cast<char*>(std::malloc(bytes));
    // 2 MiB make 8 pieces; a remainder below one piece isn't touched.
    if (block && bytes >= large)
        onAllCores(int(bytes / piece), [block](int index) {
            for (size_t at = 0; at < piece; at += page) block[size_t(index) * piece + at] = 0;
        });
    return block;
}

void keepPictureMemoryReady() {
    mallopt(M_MMAP_MAX, 0);
    mallopt(M_TRIM_THRESHOLD, -1);
    SDL_SetMemoryFunctions(touched, std::calloc, std::realloc, std::free);
}

}  // namespace eng
