// Pictures in memory, before a renderer takes them.
#pragma once
#include <SDL.h>

#include <memory>

#include "engine/geometry.h"

namespace eng {

struct FreeSurface {
    void operator()(SDL_Surface* surface) const { SDL_FreeSurface(surface); }
};
using Pixels = std::unique_ptr<SDL_Surface, FreeSurface>;  // always 32 bits with opacity

Pixels blank(int w, int h);
Pixels plain(Pixels);                        // any format turned into ours; null stays null
Pixels loadPixels(const std::string& file);  // null, with a line in the log, when damaged or absurdly large
Pixels resized(const SDL_Surface&, int w, int h);
SDL_Rect seenPart(const SDL_Surface&);                   // the box around all that isn't see-through
Pixels partOf(const SDL_Surface&, const SDL_Rect& box);  // shares the pixels of the whole
Pixels halved(const SDL_Surface&);                       // for pictures without see-through places
void paste(SDL_Surface& onto, const SDL_Surface& piece, int x, int y);  // in place of what is there
void over(SDL_Surface& below, const SDL_Surface& above, int x, int y, uint8_t opacity = 255);
void recolour(SDL_Surface&, Rgb towards, float part);  // opacity stays
// Keeps what the mask covers. The colours of the first come already times their opacity, and leave without.
void cutTo(SDL_Surface&, const SDL_Surface& mask);
// Gives see-through pixels their neighbours' colour, so that smooth scaling shows no rim.
void bleedEdges(SDL_Surface&);

}  // namespace eng
