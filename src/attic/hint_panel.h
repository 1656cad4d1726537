// A strip with hints, at the foot of a kitchen.
#pragma once
#include "ui/ms_sprite.h"

namespace game {

class HintPanel : public MSSprite {
public:
    HintPanel() : MSSprite("PAHintPanel.png") {}
    bool init() override;
    void slideHintPanel();  // in from the left edge and out again; the arrow shows where it would go

private:
    Node* arrow_ = nullptr;
};

}  // namespace game
