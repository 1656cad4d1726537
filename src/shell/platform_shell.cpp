// Which shell the game talks to.
#include "shell/platform_shell.h"

namespace game {

static PlatformShell silent;
static PlatformShell* current = &silent;

PlatformShell& shell() { return *current; }

void setShell(PlatformShell* shell) { current = shell ? shell : &silent; }

}  // namespace game
