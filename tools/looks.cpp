// Draws pictures as a sheet with their names:
//   looks sheet.png 29             the raw items, dishes, burnt dishes and machines of a truck
//   looks sheet.png 29 - < names   the names on standard input, one a line, with that truck's looks
//   looks sheet.png < names        the same with the shared looks alone
#include <cstdio>
#include <iostream>

#include "engine/engine.h"
#include "engine/sdl/snapshot.h"
#include "state/truck_table.h"
#include "trucks/truck_looks.h"

using namespace eng;

static constexpr float cell = 112, caption = 18;  // pixels
static constexpr int columns = 14;

static void addPicture(Node& sheet, const std::string& name, Vec2 middle) {
    auto* picture = create<Sprite>(name);
    const Size size = picture->size();
    // Pictures only shrink, never grow, and keep 4 pixels free on each side. One of 208 by 104
    // gets 104 / 208 = .5, the smaller of its two ratios.
    const float fit = std::min({1.f, (cell - 8) / size.w, (cell - 8) / size.h});
    picture->pos = middle;
    picture->scale = {fit, fit};
    sheet.add(picture);
    auto* label = create<Label>(
        name, TextStyle{.size = 12, .colour = {60, 40, 30}, .box = {cell - 4, caption}, .shrink = true});
    // The caption's middle is 65 pixels below the picture's: 56 to the edge of the cell and 9 for
    // half the caption.
    label->pos = middle - Vec2{0, (cell + caption) / 2};
    sheet.add(label);
}

using Names = std::vector<std::string>;

// Each kind begins a line of the sheet.
static Names picturesOf(const game::Truck& truck) {
    // An empty name stands for an empty cell, which is how a line gets filled up.
    Names names;
    const auto add = [&names](const auto& items, auto... pictures) {
        // A picture that several items share is shown once, where it comes first, even if a later
        // kind has it too. Then empty names fill the line: 20 names get 8 more, to make 28. A kind
        // that adds nothing new takes no line.
        for (const auto& item : items)
            for (const std::string_view name : {std::invoke(pictures, item)...})
                if (!name.empty() && std::ranges::count(names, name) == 0) names.emplace_back(name);
        while (names.size() % columns) names.emplace_back();
    };
    add(truck.raws, &game::Raw::picture, &game::Raw::shelfPicture);
    add(truck.dishes, &game::Dish::picture);
    add(truck.dishes, &game::Dish::burntPicture);
    add(truck.machines, &game::MachineItem::picture, [](const auto& machine) { return machine.other.name; });
    add(truck.shownApart, &game::ShownApart::picture);
    return names;
}

static Names linesOfInput() {
    Names names;
    // Empty lines stay in the list and leave a gap on the sheet.
    for (std::string name; std::getline(std::cin, name);) names.push_back(name);
    return names;
}

int main(int count, char** arguments) {
    const game::Truck* truck = count > 2 ? game::truck(std::atoi(arguments[2])) : nullptr;
    // Only the number of arguments tells the uses apart: with two or four the names come from
    // standard input, with three from the truck, which must then exist.
    if (count < 2 || count > 4 || (count > 2 && !truck))
        return std::fputs("looks SHEET.png TRUCK\nlooks SHEET.png [TRUCK -] < NAMES\n", stderr), 2;
    const Names names = count == 3 ? picturesOf(*truck) : linesOfInput();
    // The lines are rounded up: 15 names make (15 + 13) / 14 = 2 lines, 260 pixels high.
    const Size pixels{columns * cell, float((names.size() + columns - 1) / columns) * (cell + caption)};

    Stage stage({.window = pixels});
    if (truck) game::useLooksOf(truck->number);
    auto* scene = create<Scene>();
    auto* sheet = create<Node>();
    // With this scale on the sheet, everything on it can be placed in pixels of the picture,
    // whatever the height of the stage's design.
    const float scale = stage.design().h / pixels.h;
    sheet->scale = {scale, scale};
    scene->add(sheet);
    auto* wall = create<Sprite>("@wall#f0dcbc");
    wall->scale = {pixels.w / 50, pixels.h / 50};
    sheet->add(wall);
    for (size_t i = 0; i < names.size(); ++i)
        if (!names[i].empty())
            addPicture(*sheet, names[i],
                       {(float(i % columns) + .5f) * cell,
                        pixels.h - float(i / columns) * (cell + caption) - cell / 2});
    stage.replace(scene);
    stage.run(.1f);
    return savePicture(arguments[1], pixels) ? 0 : 1;
}
