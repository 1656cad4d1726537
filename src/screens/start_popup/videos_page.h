// The third page of the start popup.
#pragma once
#include "screens/start_popup/page.h"

namespace game {

// Coins and diamonds for watching videos.
class VideosPage : public StartPage {
public:
    using StartPage::StartPage;
    bool init() override;
    void update(float) override;

private:
    std::array<MSSprite*, 2> pictures_{};
};

}  // namespace game
