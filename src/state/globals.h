// The values that the whole process shares, a few groups by what they belong to. A test resets a group in one
// line: `level = {};`. None of them is stored.
#pragma once
#include <array>
#include <string>
#include <vector>

#include "engine/geometry.h"
#include "state/truck_list.h"

namespace game {

// Why a level ended, and what a sub-level asks for.
enum GoalKind {
    GoalCustomers = 0,
    GoalCoins = 1,
    GoalRecipe = 2,
    GoalNoDustbin = 3,
    GoalNoLostCustomer = 4,
    GoalNoBurntFood = 5,
    GoalLikes = 6,
    GoalDishes = 7,
    GoalTime = 8,
    GoalCombo = 9,
    FailReasonLevelWon = 10,
    FailReasonInspector = 1243,
};

enum BoosterId {
    AutoServe = 5000,
    NoBurning = 5001,
    PatienceRefuel = 5002,
    PatienceBomb = 5003,
    DoubleTips = 5004,
    MoreCustomers = 5005,
    ZeroCookingTime = 5006,
    ExtraTime = 5007,
    ExtraCustomer = 5008,
    ExtraChance = 5009,
};

enum RewardKind { RewardCoins = 8989, RewardDiamonds = 8990, RewardEnergy = 8991 };

// The sub-level that is being played or shown. Its set-up writes most of this anew.
struct LevelGlobals {
    int RunningTruck = TruckSequence.front(), WhichLevel = 1, WhichSubLevel = 1;
    int LevelCoinTarget = 500, LevelTotalCustomer = 0, LevelTotalSeconds = 0, LevelTotalActivity = 0;
    std::array<std::vector<int>, 100> CustActivity;  // each customer's order
    std::array<int, 100> LikeCustomer{};             // 1: gives a like, -1: doesn't
    float FinalTargerPercentage = 65;                // the share that is asked for. Only ever written
    int LevelGoalCoin = 0, LevelGoalCustomer = 0, LevelGoalDish = 0, LevelGoalLike = 0;
    int LevelFailedGoal = FailReasonLevelWon;
    bool isPractise = false;     // a practice run from the recipe book: nothing counts
    bool isSCWithVideo = false;  // the second chance was paid with a video, so it gives less
};
inline LevelGlobals level;

// The lessons of this sub-level.
struct HintGlobals {
    bool isHintAvailable = false;  // one is due, or under way
    int SelectedHintActivity = 0;  // the dish that it teaches, or -1
    bool isDustbinHint = false;    // nobody comes in before the dustbin lesson is over
};
inline HintGlobals hint;

// Who comes to the counter of the open kitchen. Each new top panel starts it afresh.
struct ArrivalGlobals {
    int CustCountGL = 0;                                       // the next order in CustActivity
    int CustomerStartTagGL = 10000, CustomerEndTagGL = 10000;  // the customers' tags; the end is free
    std::array<int, 4> CounterStateGL{};                       // 1: taken
    bool isShopOpenOrCloseGL = false;                          // open: customers still come
    bool isCustReadyGL = false;                                // the next one may come in

    // How patient those at the counter are, and which special ones have come. No level goes by it.
    int ViewCondition = 30001;  // from 30001, patient, to 30003
    bool isSpecialCharAvail = false;
    int SpecialCharDelay = 0;
    std::array<int, 20> SpecialCharCount{};
};
inline ArrivalGlobals arrivals;

// The app and its screen.
struct FrameGlobals {
    float WidthAdjust = 0, HeightAdjust = 0;  // half of what the screen is wider or taller than the design
    float NotchPixel = 0;
    int LanguageID = 0, DifficultyMode = 1;
    bool DefaultConfigurationOnce = false, isLoadAppToMain = false;  // steps done once per process
    bool isMainScreen = true;  // the app's first title: its shell needs no word of it
    bool isPauseScreeenOpen = false;
};
inline FrameGlobals frame;
constexpr float IPAD_WIDTH = 1136, IPAD_HEIGHT = 640;

struct AudioGlobals {
    int music = 1, effects = 1;
    float MusicVolume = .6f, SoundVolume = 1;
};
inline AudioGlobals audio;

// What the app shell has told since the start.
struct OnlineGlobals {
    std::string CurrentVersion;
    bool isCloseBtnHide = false;  // the player must take the newer version
    bool BannerAdDisplay = false;
    bool isDownloadStart = false, isDownloadCancel = false;  // truck packs
    int DW_Percentage = 0;
    std::string UserID;               // without one there is no cloud save
    bool isSignIn = false;            // to the player's cloud account
    bool isSignIn_OutCalled = false;  // just now: the screen that shows it clears it
    // Whether a truck's cloud document was read; by truck number - 1.
    std::array<bool, TotalTruckInGame> getDataForTruckOnce{};

    float StarPercentage = 80;  // of all stars, to open a truck early
    float Time_Difficulty = 3;  // seconds for each dish, where orders are drawn by chance
};
inline OnlineGlobals online;

// What is handed on from one level's end to the next.
struct HubHandOver {
    int LastPlayedLevel = 0;               // no screen in use asks for it
    bool FromCmpltScreen = false;          // a level has ended since the title
    int RateusPopupCounter = 0;            // wins since the player was asked for a rating
    bool InAppReviewCalled = false;        // the app store has asked him in this run
    int IsAdDisplayAfterHowManyLevel = 0;  // results since the last full-screen advertisement
};
inline HubHandOver hubHandOver;

// How a level went, from the referee to the popup that shows it.
struct LevelOutcome {
    bool won = false;
    int coins = 0, tips = 0, customers = 0, dishes = 0;
    int reached = 0, target = 0;  // coins, likes or dishes: what the level asks for
};

}  // namespace game
