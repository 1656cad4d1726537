// The names under which things are stored, where more than one file needs them: the owner, the cloud save,
// the tests. A misspelt name would read as 0 without a word, so nobody spells these twice. The odd ones are
// in players' stores and stay as they are.
#pragma once
#include <string>

#include "state/settings.h"

namespace game::keys {

// What the player owns
inline constexpr auto coins = "GameCoin", diamonds = "GameDiamond", energy = "GameTools";
inline std::string boosters(int id) { return key("Power_Counter_%d", id); }
inline std::string boosterOpensAt(int id) { return key("BoosterUnlockat_%d", id); }
inline constexpr auto coinsFromVideos = "WatchAdUPCoin";  // make the next upgrades dearer

// How far he has come
inline constexpr auto openTrucks = "UDHowManyTruckUnlock_";
inline std::string truckOpen(int truck) { return key("TruckLock_%d", truck); }
inline std::string truckConfigured(int truck) { return key("setTruck%dConfigOnce", truck); }
inline std::string reachedLevel(int truck) { return key("setReachLevel_%d", truck); }
inline std::string stars(int truck, int level) { return key("Truck_%d_Level_%d", truck, level); }
inline std::string keyState(int truck, int level) { return key("LevelKeyAnimState%d_%d", truck, level); }
inline std::string keyStatesMended(int truck) { return key("isKeyValueChangeCheck%d", truck); }
inline std::string itemLevel(int truck, int item) { return key("ItemLevel_%d_%d", truck, item); }
inline std::string achievementProgress(int truck, int id) {
    return key("%dAchievement_Progress_%d", id, truck);
}
inline std::string achievementClaimed(int truck, int id) {
    return key("FoodTruck%dAchievement_ %dClaimed", truck, id);
}
inline std::string videosWatched(int truck) { return key("addAchievementWatchAds_%d", truck); }
inline std::string dishesPrepared(int truck) { return key("addAchievementPrepareDish_%d", truck); }
inline std::string customersServed(int truck) { return key("addAchievementServeCustomer_%d", truck); }
inline std::string boosterUses(int truck, int id) { return key("%d_BoosterUsed%d", id, truck); }

// What a level tells the screens after it
inline constexpr auto anyLevelWon = "isAnyLevelCompleted", lossesInARow = "isLevelFailedForGoal";
inline constexpr auto customerLost = "isLooseCustomer", secondChanceByVideo = "isWatchAdEnableInSecondChance";
inline constexpr auto playOn = "isRetryLevel", reopenTruck = "isUnlockEffect", seeksKey = "isFromFindKey";
inline constexpr auto targetDishCount = "ActivityTargetCount";
inline std::string goalAchieved(int slot) { return key("GoalAchievedValue_%d", slot); }

// Lessons that were given
inline constexpr auto dustbinTaught = "isDustbinHintDone", handsTaught = "ChefHandHint";
inline constexpr auto patienceTaught = "NewPatienceHint", recipeCardTaught = "NewTPRecipeHint";
inline constexpr auto targetTaught = "ShowTagetHintOnce", boostersTaught = "isBoosterUpgrade_1";
inline std::string upgradesTaught(int truck) { return key("Truck_%d_Upgrade", truck); }
inline std::string dishTaught(int truck, int dish) {
    return key("IsHintDoneForActivity_%d_Truck_%d", dish, truck);
}
inline std::string guestIntroduced(int customerType) { return key("Customer_Hint_Type_%d", customerType); }
inline std::string storageAnnounced(int truck, int step) {
    return key("FoodTruck_%d_StorageHint", truck) + (step ? std::to_string(step) : "");
}

// The day, and what holds for one run of the game
inline constexpr auto installDay = "InstallDate", freeSpin = "isFreeSpin";
inline std::string challengeTarget(int counter) { return key("setDailyChallengeMaxValue_%d", counter); }
inline constexpr auto offerPaidCoins = "AutoVideoCoinOnce", offerPaidDiamonds = "AutoVideoDiamondOnce";
inline constexpr auto updateOffered = "isUpdatePopupDisplay";
inline constexpr auto loadingHint = "HintTextCount", panelSoundsLoaded = "isLoadTopPanelSound";

// What the player has chosen
inline constexpr auto language = "LanguageID", difficulty = "DifficultyMode";

// Documents in the cloud. The bool of a document's name says that it was read, or that there is none.
inline constexpr auto globalDocument = "GlobalData", allDocumentsRead = "isReadAllOnc";
inline std::string truckDocument(int truck) { return key("TruckDoc_%d", truck); }
inline std::string scoreDocument(int truck) { return key("Truck_%d_ScoreDoc", truck); }

// What the app shell has told
inline constexpr auto videoPlacement = "TempItem", packArrived = "isFileDownloadSuccess";
inline constexpr auto priceChange = "UpgradePriceChange", secondsBetweenAds = "IntertialTime";
inline constexpr auto guestPatience = "RemoteCustPatience";
inline constexpr auto guestStartSpeed = "RemoteCustStartSpeed", guestEndSpeed = "RemoteCustEndSpeed";

// What it reads about its banner
inline constexpr auto bannerScale = "AdScaleRatio", sceneScale = "Scale_Ratio";
inline constexpr auto bannerBelow = "Ad_Gravity_Bottom";

}  // namespace game::keys
