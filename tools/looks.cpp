// Draws the pictures named on standard input, one a line, as a sheet with their names:
//   looks sheet.png < names
#include <iostream>

#include "engine/engine.h"
#include "engine/sdl/snapshot.h"

int main(int count, char** arguments) {
    constexpr float cell = 112, caption = 18;
    constexpr int columns = 14;
    std::vector<std::string> names;
    for (std::string name; std::getline(std::cin, name);) names.push_back(name);
    const eng::Size pixels{columns * cell, float((names.size() + columns - 1) / columns) * (cell + caption)};

    eng::Stage stage({.window = pixels});
    auto* scene = eng::create<eng::Scene>();
    auto* sheet = eng::create<eng::Node>();
    const float scale = stage.design().h / pixels.h;
    sheet->scale = {scale, scale};
    scene->add(sheet);
    auto* wall = eng::create<eng::Sprite>("@wall#f0dcbc");
    wall->scale = {pixels.w / 50, pixels.h / 50};
    sheet->add(wall);
    for (size_t i = 0; i < names.size(); ++i) {
        const eng::Vec2 middle{(float(i % columns) + .5f) * cell,
                               pixels.h - float(i / columns) * (cell + caption) - cell / 2};
        auto* picture = eng::create<eng::Sprite>(names[i]);
        const eng::Size size = picture->size();
        const float fit = std::min({1.f, (cell - 8) / size.w, (cell - 8) / size.h});
        picture->pos = middle;
        picture->scale = {fit, fit};
        sheet->add(picture);
        auto* label = eng::create<eng::Label>(
            names[i],
            eng::TextStyle{.size = 12, .colour = {60, 40, 30}, .box = {cell - 4, caption}, .shrink = true});
        label->pos = middle - eng::Vec2{0, (cell + caption) / 2};
        sheet->add(label);
    }
    stage.replace(scene);
    stage.run(.1f);
    return count > 1 && eng::savePicture(arguments[1], pixels) ? 0 : 1;
}
