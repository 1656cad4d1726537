#include "minigame/gift_box.h"

#include "ui/effects.h"
#include "ui/text.h"

namespace game {

namespace {

void addBox(Node& show) {
    Node* part = nullptr;
    for (int number : {0, 1, 2}) {  // back, front, lid: the items rise between the first two
        part = createMSSprite(show, format("New_DC_BigGiftBOX%d.png", number), {568, 195}, number ? 5 : 1);
        part->anchor = {.5f, 0};
        part->run(seq(times(3, seq(scaleTo(.2f, 1.2f, .9f), scaleTo(.2f, .9f, 1.2f))), scaleTo(.2f, 1)));
    }
    part->run(seq(wait(1), both(jumpBy(.5f, {300, 300}, 100, 1), turnBy(.3f, 50)), hide()));
}

void addSparkles(Node& show) {
    for (int number : {1, 2, 3, 4}) {
        auto* sparkles = AddParticle(show, format("GiftOpenPart%d.plist", number), {568, 380}, 4);
        if (number > 1) continue;
        sparkles->scale = {.1f, .1f};
        sparkles->run(both(scaleTo(.3f, 1), moveTo(.3f, {571, 394})));
    }
}

std::string amountOf(const GiftItem& item) {
    if (item.kind == GiftItem::Coins) return std::to_string(item.amount);
    return item.kind == GiftItem::FreeMinutes ? format("%dMin", item.amount) : format("X%d", item.amount);
}

void addItem(Node& show, const GiftItem& item) {
    auto* picture = createMSSprite(show, item.picture, {571, 377}, 2);
    picture->scale = {0, 0};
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
    addBox(*show);
    show->once("opens", 1, [show, &gift] {
        addSparkles(*show);
        for (const GiftItem& item : gift.items) addItem(*show, item);
        stage().audio().effect("level completed_final.mp3");
    });
    show->run(seq(wait(giftBoxSeconds), removeSelf()));
}

}  // namespace game
