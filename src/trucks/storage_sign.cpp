/*
 * Builds the kitchen's scene first, then puts a tilted green label on its storage place.
 */
#include "trucks/storage_sign.h"

#include "play/food_truck_base.h"
#include "ui/text.h"

namespace game {

Scene* sceneWithStorageSign(const KitchenTable& table, Vec2 at) {
    Scene* scene = sceneWith<FoodTruckBase>(table);
    // The scenery must have a piece called "storage", as the result is dereferenced at once.
    Node& storagePlace = *(*scene->find<FoodTruckBase>()->scenery())["storage"];
    const TextStyle style{
        .font = RoundedArial, .size = 80, .colour = {0, 255, 0}, .box = {60, 30}, .shrink = true};
    addLabel(storagePlace, "Storage", at, style)->rotation = 10;
    return scene;
}

}  // namespace game
