// The drawings' names: the oldest trucks have words in them, the others count.
#include "flow/recipe_drawings.h"

#include <algorithm>
#include <array>
#include <vector>

#include "engine/format.h"
#include "state/globals.h"
#include "state/truck_table.h"

namespace game {

using Names = std::vector<std::string_view>;

// By the dish's number; the first one stands in for dishes without a drawing.
// clang-format off
static const std::array<Names, 4> named{{
    {"PA1_Hint_Omlet.png",
     "PA1R_OmletNew1Hint.png", "PA1R_TeaNew1Hint.png", "PA1R_SamosaNew1Hint.png", "PA1R_RiceNew1Hint.png",
     "PA1R_CoffeeNew1Hint.png", "PA1R_OrangeJuiceNew1Hint.png", "PA1_Hint_BananaJuice.png",
     "PA1R_FishNew1Hint.png", "PA1R_MasalaRiceNew1Hint.png", "PA1_Hint_PotatoFish.png",
     "PA1R_MeatNew1Hint.png", "PA1R_PizzaDoneNew1Hint.png", "PA1R_HamPizzaDoneNew1Hint.png",
     "PA1R_Sandwich_GrillNew1Hint.png", "PA1_Hint_MeatWithoutCabbage.png", "PA1R_PotatoChipsNew1Hint.png"},
    {"PA2R_APPLE_BREAD_HINT.png",
     "PA2R_BANANA_CHOCO_HINT.png", "PA2R_STROBERRY_CHOCO_HINT.png", "PA2R_BOIL_EGG_HINT.png",
     "PA2R_COFFEE_HINT.png", "PA2R_TOMATO_SOUP_HINT.png", "PA2R_VEG_SALAD_HINT.png",
     "PA2R_BREAD_HONEY_HINT.png", "T2_NewHint_PA2R_SPANISH_OMLETTE.png", "",
     "T2_NewHint_PA2R_FRENCH_OMETTE.png", "", "T2_NewHint_PA2R_BANANA_PAN_CAKE.png", "",
     "PA2R_SOUP_HINT.png", "PA2R_GRAVY_EGG_HINT.png", "", "T2_NewHint_PA2R_PASTA.png", "",
     "T2_NewHint_PA2R_ROTI_SALAD.png", "T2_NewHint_PA2R_SANDWICH_WITH_OMLETTE.png",
     "T2_NewHint_PA2R_PASTA_SOUP.png"},
    {"FT3BookHintImg_Dhosa.png",
     "FT3BookHintImg_Dhosa.png", "FT3BookHintImg_Tea.png", "FT3BookHintImg_Sambhar.png",
     "FT3BookHintImg_Gathiya.png", "FT3BookHintImg_Jalebi.png", "T3Hint_PA3R_VadaPaav.png",
     "FT3BookHintImg_Rice.png", "FT3BookHintImg_PotatoChips.png", "FT3BookHintImg_Rajma.png",
     "FT3BookHintImg_Fafda.png", "FT3BookHintImg_Idli.png", "T3Hint_PA3R_PavBhaji.png",
     "T3Hint_PA3R_GajarHalvo.png", "FT3BookHintImg_TanduriRoti.png", "FT3BookHintImg_CHilliChicken.png",
     "T3Hint_PA3R_ChichenCurry.png", "FT3BookHintImg_Roti.png", "FT3BookHintImg_GrillChicken.png",
     "T3Hint_PA3R_FriedVadu.png", "FT3BookHintImg_IdliSambhar.png", "FT3BookHintImg_DhosaSambhar.png",
     "FT3BookHintImg_RajmaChaval.png"},
    {"FT4BookHintImg_Tea.png",
     "FT4BookHintImg_Tea.png", "FT4BookHintImg_mango.png", "FT4BookHintImg_Soup.png",
     "FT4BookHintImg_Momos.png", "FT4BookHintImg_FriedChicken.png", "FT4BookHintImg_Crab.png",
     "FT4BookHintImg_Sausage.png", "FT4BookHintImg_Prank.png", "FT4BookHintImg_Rice.png",
     "FT4BookHintImg_Potatonest.png", "FT4BookHintImg_SausageOmlet.png", "FT4BookHintImg_breadomlet.png",
     "FT4BookHintImg_Wing.png", "FT4BookHintImg_Hakkanoodles.png", "FT4BookHintImg_Fuijan.png",
     "T4Hint_PA4R_OnionPanCake.png", "T4Hint_PA4R_KungPaoChicken.png"},
}};
// clang-format on

static std::string_view nameOf(const Names& names, int dish) {
    // Dish numbers start at 1, so 0 and below count as not drawn, and so do numbers past the table
    // and empty entries. The range has to be tested first because the last test already indexes
    // with the number. The size is cast to int so that a negative dish compares as negative.
    const bool drawn = dish > 0 && dish < int(names.size()) && !names[size_t(dish)].empty();
    // The first truck has 17 entries, 0 to 16: its dish 16 gets the potato chips, while dish 17
    // falls back to entry 0, the omelette.
    return names[drawn ? size_t(dish) : 0];
}

static const char* edition(int truck) {
    // These exceptions must be asked for first, since 16, 26 and 27 would also pass the test below
    // and get the shorter prefix. So 16 gives NEW2_, 17 gives NEW, 34 gives nothing and 35 gives
    // NEW again.
    if (std::ranges::count(std::array{16, 26, 27, 31, 32, 33}, truck)) return "NEW2_";
    return truck <= 30 || truck == 35 ? "NEW" : "";
}

std::string getHintImage(int recipe) {
    // Taking off the truck's base turns the recipe into the dish's number within that truck, which
    // is what the names go by. The running truck must be one that the truck table knows.
    const int number = level.RunningTruck, dish = recipe - truck(number)->dishBase;
    // Trucks count from 1, the table from 0.
    if (size_t(number) <= named.size()) return std::string(nameOf(named[size_t(number) - 1], dish));
    // Dish 15 uses picture 15, dishes 16 and 17 move up by one to pictures 17 and 18, and from 18
    // on picture 1 stands in.
    if (number == 5)  // the sixteenth was never drawn
        return eng::format("FT5BookHintImg_%d.png", dish > 17 ? 1 : dish > 15 ? dish + 1 : dish);
    return eng::format("%sFT%d_Recipe_Hint_%d%s.png", edition(number), number, dish,
                       number == 36 && dish == 3 ? "_New" : "");
}

}  // namespace game
