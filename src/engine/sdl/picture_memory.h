// Memory that comes fresh from the system can take longer to touch than a picture takes to draw.
#pragma once

namespace eng {

// From now on freed memory isn't given back, so that it serves for the next picture, and SDL's large blocks
// are first touched by all cores at once.
void keepPictureMemoryReady();

}  // namespace eng
