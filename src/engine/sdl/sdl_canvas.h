// Draws through an SDL renderer, the screen's or the software one.
#pragma once
#include <SDL.h>

#include <map>
#include <memory>
#include <optional>
#include <string>
#include <tuple>
#include <unordered_map>
#include <vector>

#include "engine/canvas.h"
#include "engine/sdl/pixels.h"

namespace eng {

struct FreeTexture {
    void operator()(SDL_Texture* texture) const { SDL_DestroyTexture(texture); }
};
using Texture = std::unique_ptr<SDL_Texture, FreeTexture>;

// Quads are collected for as long as their pictures share a texture, and handed over together. Stand-ins are
// packed onto large pages for that.
class SdlCanvas : public Canvas {
public:
    explicit SdlCanvas(SDL_Renderer*);  // not owned, and must outlive the canvas
    SdlCanvas(SDL_Renderer* renderer, bool software) : renderer_(renderer), software_(software) {}
    bool software() const { return software_; }
    SDL_Rect fit(Size design);  // into the renderer's output, with black around it; gives that whole output
    void begin(const SDL_Rect& part);  // all other pixels stay as they are
    void begin(Size design) { begin(fit(design)); }
    void end();             // hands over what is left
    void forgetPictures();  // the renderer lost them, or they are wanted in another size
    Vec2 toWorld(Vec2 pixel) const { return {(pixel.x - left_) / scale_, (bottom_ - pixel.y) / scale_}; }
    SDL_Rect pixelsAround(const Rect& world) const;  // with some to spare, but within the design

    // What would be drawn, and where. Two that look different never have the same id.
    struct Cover {
        int id;
        Rect box;
    };
    int idOf(const Frame& whole) { return pictureOf(whole).id; }
    Cover coverOf(const Frame&, const Affine& world, const Paint&);
    Cover coverOf(const std::string&, const TextStyle&, const Affine& world, Vec2 hold);

    void picture(const Frame&, const Affine& world, const Paint&) override;
    void triangles(const Frame*, std::span<const Corner>, const Paint&) override;
    void text(const std::string&, const TextStyle&, const Affine& world, Vec2 hold, const Paint&) override;
    void beginClip(const Rect& world) override;
    void beginClip(const Frame&, const Affine& world, float threshold) override;
    void endClip() override;

private:
    // Where a frame's pixels are: a box within the frame, and a parallelogram within a texture.
    struct Picture {
        bool known = false;
        SDL_Texture* texture = nullptr;  // null: nothing to see
        Rect box;                        // in the game's units
        Vec2 corner, right, up;          // from 0 to 1
        int id = 0, lastUse = 0;
        std::optional<Rect> only;  // this part of the frame was drawn
        Rect in(const Affine& world) const {
            return (world * Affine{.x = box.x, .y = box.y}).box({box.w, box.h});
        }
    };
    struct Page {
        Texture texture;
        int x = 0, y = 0, rowHeight = 0;
    };
    struct Text {
        std::string text;
        TextStyle style;
        float density;
        bool operator==(const Text&) const = default;
    };
    struct TextHash {
        size_t operator()(const Text& t) const { return std::hash<std::string>()(t.text); }
    };
    struct Writing {
        Texture texture{};
        Size letters{};
        Picture picture{};
        int lastUse = 0;
        Affine heldAt(Vec2 hold, const Affine& world) const {
            return world * Affine{.x = -hold.x * letters.w, .y = -hold.y * letters.h};
        }
    };
    struct Cut {
        SDL_Rect box;
        SDL_Texture* target;             // what is drawn on inside
        const Frame* stencil = nullptr;  // null: cut to the box alone
        Affine world{};
        float threshold = 1;
    };

    const Picture& pictureInSight(const Frame&, const Affine& world, const Paint&);
    const Picture& pictureOf(const Frame&, const std::optional<Rect>& needed = {});
    void forget(Picture&);
    void makeRoomForScenery();
    Picture load(const Frame&, const std::optional<Rect>& needed);
    Picture packed(const SDL_Surface&, Size);
    SDL_Texture* sheet(const std::string& file);
    Texture textureOf(const SDL_Surface&) const;
    Writing& writing(Text);
    const Writing& writing(const std::string&, const TextStyle&, const Affine& world);
    void quad(const Picture&, const Affine& world, const Paint&);
    void copy(const Picture&, const Affine& world, const Paint&);
    SDL_Texture* stretched(const Picture&, const SDL_Rect& from, int w, int h);
    void draw(SDL_Texture*, std::vector<SDL_Vertex>);  // three corners for each triangle
    SDL_FPoint toPixels(Vec2 world) const { return {left_ + world.x * scale_, bottom_ - world.y * scale_}; }
    void grow();
    void flush();
    void drawInto(const Cut&);
    void wipe(const SDL_Rect&);
    SDL_Texture* layer(size_t index);
    void multiply(SDL_Texture* content, SDL_Texture* mask, const SDL_Rect&);

    SDL_Renderer* renderer_;
    bool software_;
    float scale_ = 1, left_ = 0, bottom_ = 0;
    float density_ = 0;  // pixels for each unit, of the pictures drawn so far
    Size designSize_;
    SDL_Rect design_{};  // in pixels
    int frame_ = 0, lastId_ = 0;
    std::vector<SDL_Vertex> corners_;  // room for quads, four for each
    size_t used_ = 0;                  // corners of quads collected
    std::vector<int> order_;           // of the corners in each quad's two triangles
    SDL_Texture* texture_ = nullptr;   // of the quads collected
    std::vector<Picture> pictures_;    // by Frame::slot
    std::vector<Page> pages_;
    std::vector<Texture> single_, layers_;
    std::unordered_map<std::string, Texture> sheets_;
    std::unordered_map<Text, Writing, TextHash> writings_;
    std::map<std::tuple<int, int, int>, Texture> stretched_;  // by id, width and height
    int smallPixels_ = 0, stretchedPixels_ = 0;               // kept so far
    std::vector<Cut> cuts_;                                   // the first is all that is being drawn
};

}  // namespace eng
