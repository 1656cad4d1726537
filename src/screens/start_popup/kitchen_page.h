// The second page of the start popup.
#pragma once
#include "screens/start_popup/button_grid.h"
#include "screens/start_popup/kitchen_upgrades.h"
#include "screens/start_popup/page.h"

namespace game {

// The truck's dishes and machines, and what the next upgrade of the chosen one brings and costs. Missing
// coins can be paid in diamonds.
class KitchenPage : public StartPage {
public:
    using StartPage::StartPage;
    bool init() override;
    void refresh();  // levels and money may have changed

private:
    void showItem(int index);
    void UpgradeThumbPressed(int index);
    void ChangeUpgradeBenefits();
    void addGains(const KitchenItem&);
    void addPrice(int price);
    void placeBanner();

    void UpgradeBTNAction();
    void offerMoney();

    std::vector<KitchenItem> items_;
    int selected_ = 0;
    ButtonGrid* list_ = nullptr;
    MSSprite *banner_ = nullptr, *upgrade_ = nullptr;
    Layer* detail_ = nullptr;           // of the chosen item, built anew each time
    std::vector<Particles*> sparkles_;  // on both sides of the item
};

}  // namespace game
