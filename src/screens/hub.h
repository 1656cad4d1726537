// The hub between the title and the kitchens: a street with all trucks, two to a page.
#pragma once
#include <vector>

#include "ui/ms_sprite.h"
#include "ui/top_bar.h"

namespace game {

class HubDownloads;
class TruckCard;

// Here the player chooses where to cook next. Whoever comes back from a level finds his truck open again.
// Popups stand over the hub and take money through its bar.
class TruckSelectionScreen : public TapLayer, public TopBarHost {
public:
    bool init() override;
    void update(float dt) override;
    TopPanel* topBar() const override;

    // The one way into a truck, whoever asks: its start popup. False: the player can't go there.
    bool enterTruck(int truck);
    void FindKeys();  // into a truck where one is still to be earned, else into the running one

private:
    void openTrucks();
    void welcome();
    void addTrucks();
    void addBars();
    void addMiniGame();
    void addDownloads();
    void showTrucks();  // as the store has them now
    void addYears();
    void addButtons();
    void tapTruck(TruckCard&);
    void MovePage(int by);
    void showPage(int page);
    void showYear();
    int page() const;
    void goHome();

    Layer* street_ = nullptr;  // holds the cards, and moves sideways
    std::vector<TruckCard*> cards_;
    MSSprite *next_ = nullptr, *previous_ = nullptr;
    Node* yearGlows_[2]{};
    TopPanel *bar_ = nullptr, *flights_ = nullptr;
    Label* keyCount_ = nullptr;
    HubDownloads* downloads_ = nullptr;
    bool startPopupOpen_ = false;  // in the last frame
    int merges_ = 0;               // from the cloud, up to the last frame
};

}  // namespace game
