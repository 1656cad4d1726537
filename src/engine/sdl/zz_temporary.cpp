// Throw-away until the window lands.
