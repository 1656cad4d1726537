// The lesson that shows a player his first reward to claim, and then the way out.
#pragma once
#include "play/walk_through_hint.h"

namespace game {

class ClaimLesson {
public:
    explicit ClaimLesson(const char* doneKey) : doneKey_(doneKey) {}
    bool isDue(int fromLevel) const;  // of the running truck
    void begin(Node& popup);          // no tap gets through until it points at something
    void pointAtClaim(const Node& button);
    void pointAtClose(const Node& button);
    void lookAway();  // until it points again; no tap gets through meanwhile
    void end();       // for good, even if it never began

private:
    const char* doneKey_;
    Ref<WalkThroughHint> hint_;
    bool waitsForClaim_ = false;
};

}  // namespace game
