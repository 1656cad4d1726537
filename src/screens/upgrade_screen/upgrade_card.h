// One dish or machine on the upgrade screen.
#pragma once
#include "screens/start_popup/kitchen_upgrades.h"
#include "ui/ms_sprite.h"

namespace game {

// An item of the running truck with the price of its next level beneath it, or a lock. It stands on its
// place.
class UpgradeCard : public Node {
public:
    UpgradeCard(int id, bool isMachine) : id(id), isMachine(isMachine) {}
    bool init() override;
    KitchenItem item() const;
    bool isOpen() const;  // the level that brings it has been passed
    std::vector<Node*> parts() const { return {picture_, price_, advice_}; }
    void celebrate();  // its new level

    const int id;
    const bool isMachine;

private:
    void refresh();
    MSSprite *picture_ = nullptr, *price_ = nullptr, *coin_ = nullptr, *advice_ = nullptr;
    Label* amount_ = nullptr;
};

}  // namespace game
