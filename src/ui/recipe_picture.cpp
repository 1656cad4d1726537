/*
 * Both functions try the drawing first and look at its frame to see whether there is one. If not,
 * showDish swaps in the item's picture, while showRecipe lines up child sprites over the empty
 * one.
 */
#include "ui/recipe_picture.h"

#include <algorithm>

#include "state/truck_lookups.h"
#include "ui/effects.h"

namespace game {

static bool isDrawn(const Sprite& picture) { return !picture.frame()->texture.empty(); }

static std::vector<std::string> steps(int dish, int machine) {
    std::vector<std::string> pictures;
    for (int item : getReceipe(dish)) pictures.push_back(getItemImageNamePA1(item, false));
    if (machine) pictures.push_back(getItemImageNameUpgrade(machine, 0));
    // Keeps the list from being empty, so the row has at least one picture.
    if (pictures.empty()) pictures.push_back(getItemImageNamePA1(dish, false));
    return pictures;
}

void showRecipe(Sprite& picture, std::string_view drawing, int dish, int machine) {
    // A sprite may be used again for another dish, and the old row would stay.
    picture.removeAll();
    picture.setPicture(drawing);
    if (isDrawn(picture)) return;
    const Size size = picture.size();
    const auto pictures = steps(dish, machine);
    // At least three places, so that few pictures don't grow huge. In a width of 300, two get 100
    // each and stand at 100 and 200; five get 60 each, from 30 on.
    const float count = float(pictures.size()), width = size.w / std::max(3.f, count);
    float x = (size.w - width * (count - 1)) / 2;
    for (const std::string& step : pictures) {
        AdjustScale1(*createMSSprite(picture, step, {x, size.h / 2}), std::min(width, size.h) + 15);
        x += width;
    }
}

void showDish(Sprite& picture, std::string_view drawing, int dish, float size) {
    picture.setPicture(drawing);
    if (!isDrawn(picture)) picture.setPicture(getItemImageNamePA1(dish, false));
    AdjustScale1(picture, size);
}

}  // namespace game
