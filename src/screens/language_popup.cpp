/*
 * Lists the languages in two columns of a scrolling field, each with a name button and a round one
 * that do the same. A tap on another language stores it, moves the tick and soon after replaces
 * the whole stage with the title. The chosen number lives in frame.LanguageID, and markChoice()
 * draws from it.
 */
#include "screens/language_popup.h"

#include "engine/controls.h"
#include "state/keys.h"
#include "ui/doors.h"
#include "ui/popup.h"

namespace game {

namespace {

// Rounded up for an odd number: 31 languages need 16 rows, the last with one entry.
constexpr int languages = 31, rows = (languages + 1) / 2;
constexpr float rowHeight = 96;

class MultiLanguageScreen : public Popup {
public:
    bool init() override;

private:
    struct Entry {
        Button* name;
        Node* tick;
    };
    void addLanguage(ScrollView& list, int language);
    void ButtonPressed(int language, Node& tapped);
    void markChoice();
    std::vector<Entry> entries_;
};

bool MultiLanguageScreen::init() {
    auto* box = createMSSprite(*panel, "RecipePopup.png", {568, 348});
    addHeading("LANGUAGE", {.at = {568, 534}});
    closeButton({888, 508});
    closesBeside(*box);

    auto* back = createMSSprite(*panel, "MultiLangPopupBack.png", {568, 336});
    auto* list = create<ScrollView>(back->size());
    list->pos = {10, 0};
    list->bar = true;
    list->setInner({back->size().w, rows * rowHeight + 30});
    back->add(list);
    // The order has to stay, because markChoice() takes the place in entries_ for the language
    // number.
    for (int language = 0; language < languages; ++language) addLanguage(*list, language);
    markChoice();
    list->scrollTo(100);  // it rolls by, so that the player knows how long it is
    once("roll", .5f, [list] { list->scrollTo(0, 1.5f); });
    return true;
}

void MultiLanguageScreen::addLanguage(ScrollView& list, int language) {
    // Height counts from the bottom, so the first row gets the largest value. Language 0 stands at
    // 170, 1500 and language 30 at 170, 60, inside an inner height of 1566.
    const Vec2 at{language % 2 ? 470.f : 170.f, float(rows - 1 - language / 2) * rowHeight + 60};
    const auto addButton = [&](const char* picture, Vec2 place) {
        auto* one = create<Button>(picture);
        one->pos = place;
        // Language is held by value, since the handler outlives this call.
        one->on = [this, language](Button& tapped, Button::Event event) {
            if (event == Button::Event::Ended) ButtonPressed(language, tapped);
        };
        list.addInner(one);
        return one;
    };
    auto* name = addButton("MultiLangButton.png", at);
    createMSSprite(*name, format("LanguageName_%d.png", language), name->size().middle());
    auto* circle = addButton("MultiLangButtonRound.png", at - Vec2{135, 0});
    entries_.push_back(
        {name, createMSSprite(*circle, "MultiLangButtonRoundTick.png", circle->size().middle())});
}

void MultiLanguageScreen::ButtonPressed(int language, Node& tapped) {
    // The present language does nothing, so a tap on it does not throw the player back to the
    // title.
    if (ignoresTaps() || language == frame.LanguageID) return;
    ButtonSound();
    TapEffect(tapped);
    frame.LanguageID = language;
    setInt(keys::language, language);
    // The new tick can be seen for the .1 seconds before the title comes.
    markChoice();
    later(.1f, [] { stage().replace(doors.title()); });
}

void MultiLanguageScreen::markChoice() {
    for (int language = 0; const auto& [name, tick] : entries_) {
        tick->visible = language++ == frame.LanguageID;
        name->setPictures(tick->visible ? "MultiLangButtonSelected.png" : "MultiLangButton.png");
    }
}

}  // namespace

void openLanguagePopup(Node& over) { openOver<MultiLanguageScreen>(over)->setZ(9900); }

}  // namespace game
