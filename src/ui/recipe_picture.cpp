#include "ui/recipe_picture.h"

#include <algorithm>

#include "state/truck_lookups.h"
#include "ui/effects.h"

namespace game {

static bool isDrawn(const Sprite& picture) { return !picture.frame()->texture.empty(); }

void showRecipe(Sprite& picture, std::string_view drawing, int dish) {
    picture.removeAll();
    picture.setPicture(drawing);
    if (isDrawn(picture)) return;
    const Size size = picture.size();
    auto recipe = getReceipe(dish);
    if (recipe.empty()) recipe = {dish};
    const float count = float(recipe.size()), width = size.w / std::max(3.f, count);
    float x = (size.w - width * (count - 1)) / 2;
    for (int item : recipe) {
        auto* ingredient = createMSSprite(picture, getItemImageNamePA1(item, false), {x, size.h / 2});
        AdjustScale1(*ingredient, std::min(width, size.h) + 15);
        x += width;
    }
}

void showDish(Sprite& picture, std::string_view drawing, int dish, float size) {
    picture.setPicture(drawing);
    if (!isDrawn(picture)) picture.setPicture(getItemImageNamePA1(dish, false));
    AdjustScale1(picture, size);
}

}  // namespace game
