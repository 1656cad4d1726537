// Draws the pictures named on standard input, one a line, as a sheet with their names:
//   looks sheet.png < names
#include <cstdio>
#include <iostream>

#include "engine/engine.h"
#include "engine/sdl/snapshot.h"

using namespace eng;

static constexpr float cell = 112, caption = 18;  // pixels
static constexpr int columns = 14;

static void addPicture(Node& sheet, const std::string& name, Vec2 middle) {
    auto* picture = create<Sprite>(name);
    const Size size = picture->size();
    const float fit = std::min({1.f, (cell - 8) / size.w, (cell - 8) / size.h});
    picture->pos = middle;
    picture->scale = {fit, fit};
    sheet.add(picture);
    auto* label = create<Label>(
        name, TextStyle{.size = 12, .colour = {60, 40, 30}, .box = {cell - 4, caption}, .shrink = true});
    label->pos = middle - Vec2{0, (cell + caption) / 2};
    sheet.add(label);
}

int main(int count, char** arguments) {
    if (count != 2) return std::fputs("looks SHEET.png < NAMES\n", stderr), 2;
    std::vector<std::string> names;
    for (std::string name; std::getline(std::cin, name);) names.push_back(name);
    const Size pixels{columns * cell, float((names.size() + columns - 1) / columns) * (cell + caption)};

    Stage stage({.window = pixels});
    auto* scene = create<Scene>();
    auto* sheet = create<Node>();
    const float scale = stage.design().h / pixels.h;
    sheet->scale = {scale, scale};
    scene->add(sheet);
    auto* wall = create<Sprite>("@wall#f0dcbc");
    wall->scale = {pixels.w / 50, pixels.h / 50};
    sheet->add(wall);
    for (size_t i = 0; i < names.size(); ++i)
        addPicture(
            *sheet, names[i],
            {(float(i % columns) + .5f) * cell, pixels.h - float(i / columns) * (cell + caption) - cell / 2});
    stage.replace(scene);
    stage.run(.1f);
    return savePicture(arguments[1], pixels) ? 0 : 1;
}
