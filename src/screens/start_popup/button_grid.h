// The list on the left side of the start popup's pages.
#pragma once
#include "engine/controls.h"
#include "ui/effects.h"

namespace game {

// Buttons, three in a row, that scroll behind a window. One of them glows.
class ButtonGrid : public Layer {
public:
    explicit ButtonGrid(std::string_view glow) : glowPicture_(glow) {}
    bool init() override;
    void clear(int count);  // and makes room for so many
    Button* addButton(std::string_view picture, std::function<void()> tapped);
    Button* at(int index) const { return buttons_[size_t(index)]; }
    int count() const { return int(buttons_.size()); }

    void glowAt(int index);
    void show(int index, float seconds);  // scrolls it into the middle, as far as the list goes
    void put(Node* child, int z) { list_->addInner(child, z); }  // in the buttons' space
    MSSprite* glow = nullptr;

private:
    Vec2 place(int index) const;
    std::string glowPicture_;
    ScrollView* list_ = nullptr;
    std::vector<Button*> buttons_;
};

}  // namespace game
