// A truck's stand-in looks lie in its folder: a looks.tsv, and the drawings that it names.
#pragma once

namespace game {

void useLooksOf(int truck);  // for all pictures from now on, in the place of another truck's

}  // namespace game
