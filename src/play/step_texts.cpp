/*
 * Puts together the sentence that a lesson shows at a step. The table's stations are searched for
 * the name of what is tapped there, then a sentence is chosen, which depends on whether a name was
 * found. The name fills the gap in it, and translation comes last, because it looks up the English
 * words.
 */
#include "play/step_texts.h"

#include "state/truck_table.h"
#include "ui/text.h"

namespace game {

// One row for each Wording.
static constexpr struct {
    // The table's wording is the index, unchecked, so the rows must keep the order of that enum.
    std::string_view serve, tap, tapNameless;
} sentences[]{
    {"Tap On The Customer To Serve", "Tap On The {name}", ""},
    {"Serve It To The Customer", "Tap On The {name}", "Tap On It"},
    {"Serve It To The Customer!", "Tap On The {name}.", "Tap On It."},
};

namespace {

// What is tapped at a step, if it belongs to this row.
struct NameAt {
    const Truck& truck;
    int step;

    // Each kind of station row needs its own overload for std::visit. An empty name means that the
    // search goes on.
    std::string_view operator()(const CookerRow& row) const { return machine(row.item, among(row.places)); }
    std::string_view operator()(const StandRow& row) const { return machine(row.item, row.place.id == step); }
    std::string_view operator()(const PlatesRow& row) const {
        return among(row.plates) ? "Storage Place" : "";
    }
    std::string_view operator()(const PourerRow& row) const {
        // A step that fits both a glass and the machine is called a glass.
        return among(row.glasses) ? "Glass" : machine(row.item, row.source.id == step);
    }
    std::string_view operator()(const ShelfRow& row) const {
        const auto raw = std::ranges::find(row.raws, step, &RawRow::raw);
        return raw == row.raws.end() ? "" : raw->name;
    }

    bool among(const std::vector<SpotRow>& spots) const {
        return std::ranges::count(spots, step, &SpotRow::id);
    }
    std::string_view machine(int item, bool byStation) const {
        // A step may be the number of a place or of the item itself, and either finds the
        // machine's name.
        const MachineItem* listed = byStation || item == step ? truck.machine(item) : nullptr;
        return listed ? listed->name : "";
    }
};

}  // namespace

static std::string nameAt(const KitchenTable& table, int step) {
    for (const StationRow& row : table.stations)
        if (const auto name = std::visit(NameAt{*truck(table.truck), step}, row); !name.empty())
            return std::string(name);
    return {};
}

static std::string_view sentenceAt(const KitchenTable& table, int step, bool named) {
    const auto own = std::ranges::find(table.stepTexts, step, &StepText::step);
    // The table's own text comes first, even for serving and for the dustbin.
    if (own != table.stepTexts.end()) return own->text;
    const auto& usual = sentences[size_t(table.wording)];
    if (step == ServeStep) return usual.serve;
    if (step == DustbinStep) return "Tap On Dustbin To Remove Item.";
    return named ? usual.tap : usual.tapNameless;
}

static std::string filledIn(std::string sentence, const std::string& name) {
    constexpr std::string_view gap = "{name}";
    // Only the first gap is filled; a sentence without one stays as it is.
    if (const size_t at = sentence.find(gap); at != sentence.npos) sentence.replace(at, gap.size(), name);
    return sentence;
}

// Sentence and name are translated apart, unless a language has its own words for the whole.
std::string stepText(const KitchenTable& table, int step) {
    const std::string name = nameAt(table, step), sentence(sentenceAt(table, step, !name.empty()));
    // Getting the same text back counts as having no translation of the whole. "Tap On The Grill"
    // is then made of "Tap On The {name}" and "Grill", each translated, and the translated
    // sentence needs the gap to show the name.
    const std::string english = filledIn(sentence, name), whole = MultiLanguage(english);
    return whole != english ? whole : filledIn(MultiLanguage(sentence), MultiLanguage(name));
}

}  // namespace game
