#include "services/cloud_save.h"

#include <algorithm>
#include <utility>

#include "services/cloud_documents.h"
#include "shell/platform_shell.h"
#include "shell/shell_events.h"
#include "state/account.h"
#include "state/balances.h"
#include "state/keys.h"
#include "state/shell_answers.h"
#include "state/truck_progress.h"

namespace game {

// ---- Asking ----

static bool hasAccount() { return isAnyLogin() && !online.UserID.empty(); }

struct Question {
    std::string user, document;
    bool operator==(const Question&) const = default;
};
static std::vector<Question> unanswered;
static constexpr auto allDocuments = "";

// A failure names no document, so its question stays here, and without a network every purchase adds one.
// Five are enough.
static void expect(const std::string& document) {
    const Question question{online.UserID, document};
    if (std::ranges::count(unanswered, question) < 5) unanswered.push_back(question);
}

static void strikeOut(const Question& answered) {
    const auto one = std::ranges::find(unanswered, answered);
    if (one != unanswered.end()) unanswered.erase(one);
}

// Some answers name no account. One that somebody still waited for when he signed out may be his: taken for
// the next player's, it would have that one's document overwritten unread. So the next one asks again.
static bool isForSomebodyElse(const std::string& document) {
    const auto his = std::ranges::find_if(unanswered, [&](const Question& one) {
        return one.document == document && one.user != online.UserID;
    });
    if (his == unanswered.end()) return strikeOut({online.UserID, document}), false;
    unanswered.erase(his);
    return true;
}

static void read(const DocumentPlan& plan) {
    if (!hasAccount()) return;
    expect(plan.name);
    shell().readDataFromDocument(online.UserID, plan.name, plan.keyNames());
}

static void write(const DocumentPlan& plan) {
    if (hasAccount()) shell().addDataToDocument(online.UserID, plan.filled());
}

static bool isTruckLoadedOnce(int truck) { return getBool(keys::truckDocument(truck)); }

void getGlobalData() { read(globalPlan()); }
void SaveGlobalData() { cloud.getGlobalDataOnce ? write(globalPlan()) : getGlobalData(); }

void getTruckData(int truck) { read(truckPlan(truck)); }
void SaveTruckData(int truck) {
    if (isTruckLoadedOnce(truck)) write(truckPlan(truck));
}

void readAllData() {
    if (!hasAccount()) return;
    expect(allDocuments);
    expect(keys::globalDocument);
    for (int truck = 1; truck <= TotalTruckInGame; ++truck) expect(keys::truckDocument(truck));
    shell().readDataFromAllDocument(online.UserID);
}
void writeAllData() {
    if (hasAccount()) shell().addDataToDocumentAll(online.UserID);
}

void saveToCloud(int truck) {
    SaveGlobalData();
    SaveTruckData(truck);
}

bool readTruckOnce(int truck) {
    if (!hasAccount()) return false;
    const bool first = !std::exchange(online.getDataForTruckOnce.at(size_t(truck - 1)), true);
    if (first || !isTruckLoadedOnce(truck)) getTruckData(truck);
    return first;
}

// A cloud that kept the balance from before a purchase would give the price back at the next merge. One save
// serves all that a frame has spent.
static bool saveIsDue = false;
static void saveSoon() {
    if (!hasAccount() || std::exchange(saveIsDue, true)) return;
    eng::stage().post([] {
        saveIsDue = false;
        SaveGlobalData();
    });
}

// ---- Merging ----

// Levels that were reached elsewhere may stem from an older key table. It is looked into once.
static void checkKeysAgain(int truck) {
    if (const auto checked = key("isDataCheckforLevel_%d", truck); !getBool(checked)) {
        setBool(checked, true);
        UpdateKeyChangeUserDefault(level.RunningTruck, false);
    }
    if (!getBool(keys::keyStatesMended(truck))) {
        setBool(keys::keyStatesMended(truck), true);
        NEWKeyValueCheckForOneTruck(level.RunningTruck);
    }
}

static void keepLarger(const DocumentPlan& plan, const std::string& name, int told) {
    const auto known = std::ranges::find(plan.keys, name, &CloudKey::name);
    if (known == plan.keys.end()) return;
    const int value = std::clamp(told, known->lowest, known->highest);
    if (value <= getInt(name)) return;
    // From a device that never entered the truck: it says nothing about an item that is locked here.
    if (known->kind == CloudKey::ItemLevel && value == 0) return;
    if (known->kind == CloudKey::ReachedLevel) checkKeysAgain(plan.truck);
    setInt(name, value);
}

static size_t entries(const CloudDocument& document) {
    return std::min(document.keys.size(), document.values.size());
}

// Both names are a stranger's choice. On their own, "TruckLock" and "5" would spell a key of the game.
std::string scoreKey(const std::string& user, const std::string& name) {
    return "ScoreOf/" + user + "_" + name;
}

static void keepScoresOf(const std::string& user, const CloudDocument& document) {
    const auto mentions = [&](const char* word) { return document.name.find(word) != std::string::npos; };
    if (!(mentions("ScoreDoc") || mentions("User_Share_Info")) || !isPrintable(user, 128)) return;
    for (size_t i = 0; i < std::min<size_t>(entries(document), 512); ++i)
        if (const std::string& name = document.keys[i]; isPrintable(name, 96))
            setInt(scoreKey(user, name), document.values[i]);
}

static void getDataResult(const std::string& user, const CloudDocument& document) {
    if (user.empty()) return;
    strikeOut({user, document.name});
    if (user != online.UserID) return keepScoresOf(user, document);
    const auto plan = planNamed(document.name);
    if (!plan) return;

    setBool(plan->name, true);
    for (size_t i = 0; i < entries(document); ++i) keepLarger(*plan, document.keys[i], document.values[i]);
    ++cloud.merges;

    const bool global = plan->name == keys::globalDocument;
    if (global || cloud.isDataReadAllDone) cloud.getGlobalDataOnce = true;
    if (global && !getBool(keys::allDocumentsRead)) {
        cloud.isDataSyncFirstTime = true;
        readAllData();
        setBool(keys::allDocumentsRead, true);
    }
}

// The next write makes it.
static void noSuchDocument(const std::string& document) {
    const auto plan = planNamed(document);
    if (plan && isForSomebodyElse(document)) return read(*plan);
    if (document == keys::globalDocument) cloud.getGlobalDataOnce = true;
    if (plan) setBool(document, true);
    cloud.isDataRecoverFailNoDoc = true;
}

void hearCloud() {
    saveIsDue = false;
    unanswered.clear();
    afterSpending = saveSoon;

    shellEvents.LoadData = [] {
        if (!cloud.getGlobalDataOnce) getGlobalData();
    };
    shellEvents.readDataCallback = [](const std::string& user, const CloudDocument& document) {
        setBool("isLoadedDataFromDocument", true);
        getDataResult(user, document);
    };
    shellEvents.readDataFailNoDocCallback = noSuchDocument;
    shellEvents.readDataFailCallback = [] { cloud.isDataRecoverFail = true; };
    shellEvents.readDataAllDoneCallback = [] {
        if (isForSomebodyElse(allDocuments)) return readAllData();
        cloud.isDataReadAllDone = true;
    };
    shellEvents.writeDataCallbackDone = [] { cloud.isWriteDataDone = true; };
    shellEvents.writeDataCallbackFail = [] { cloud.isWriteDataFail = true; };

    shellEvents.getTotalTrucksNum = [] { return TotalTruckInGame; };
    shellEvents.globalDocument = [] { return globalPlan().filled(); };
    shellEvents.truckDocument = [](int truck) { return truckPlan(truck).filled(); };
    shellEvents.truckScoreDocument = [](int truck) { return scorePlan(truck).filled(); };
    shellEvents.checkTruckLoadedOnce = isTruckLoadedOnce;
}

}  // namespace game
