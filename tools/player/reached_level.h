// For tests and developers' programs: the store of somebody who has played his way up to a level.
#pragma once

namespace game {

// A player who comes to this level for the first time and has bought every upgrade that it offers. He knows
// the lessons of all levels before, and the sub-level is set up, so that its kitchen can be made.
void reachLevel(int truck, int number, int subLevel);

// The same player with his whole way behind him: the trucks before this one, a key for each level, and all
// key boxes open. The game can be started on his store.
void playUpTo(int truck, int number);

}  // namespace game
