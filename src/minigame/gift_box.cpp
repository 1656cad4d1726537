/*
 * Plays the opening of a gift on a layer of its own, which removes itself at the end. The box
 * comes first; after a second the sparkles, the sound and the gift's items follow, each flying to
 * the place its row names.
 */
#include "minigame/gift_box.h"

#include "ui/effects.h"
#include "ui/gift_parts.h"
#include "ui/text.h"

namespace game {

namespace {

std::string amountOf(const GiftItem& item) {
    // So 500 coins read 500, 15 free minutes read 15Min and 3 boosters read X3.
    if (item.kind == GiftItem::Coins) return std::to_string(item.amount);
    return item.kind == GiftItem::FreeMinutes ? format("%dMin", item.amount) : format("X%d", item.amount);
}

void addItem(Node& show, const GiftItem& item) {
    auto* picture = createMSSprite(show, item.picture, {571, 377}, 2);
    picture->scale = {0, 0};
    // An item is gone 5.3 seconds after the start: 1 until the box opens, .3 of flight and 4 of
    // standing. That just fits into giftBoxSeconds.
    picture->run(seq(both(scaleTo(.3f, item.scale), moveTo(.3f, item.at)), wait(4), hide()));

    const bool money = item.kind == GiftItem::Coins || item.kind == GiftItem::Diamonds;
    const auto [width, height] = picture->size();
    auto* label = addPlainLabel(*picture, amountOf(item), {money ? width - 10 : width + 10, height / 2},
                                {.font = Bernhardt,
                                 .size = money ? 50.f : 42.f,
                                 .colour = {255, 255, 0},
                                 .box = {money ? 100.f : 60.f, 42},
                                 .outline = {255, 127, 0},
                                 .outlineWidth = 2});
    label->scale = {item.labelScale, item.labelScale};
}

}  // namespace

void openGiftBox(Node& over, const Gift& gift) {
    auto* show = create<Layer>();
    over.add(show, 2);
    createBackground(*show, "Complete_PopupBg.png")->opacity = 200;
    addGiftBox(*show, 0, 1);
    // The gift is held by reference and read a second later, so it must not be a temporary.
    show->once("opens", 1, [show, &gift] {
        addGiftSparkles(*show, .3f);
        for (const GiftItem& item : gift.items) addItem(*show, item);
        stage().audio().effect("level completed_final.mp3");
    });
    show->run(seq(wait(giftBoxSeconds), removeSelf()));
}

}  // namespace game
