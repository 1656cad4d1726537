// A signed-in player's progress is mirrored in cloud documents, which the app shell keeps. What is read from
// there is merged into the settings: each key ends at the larger of its two values. Nothing is written
// before it was read, and nothing happens at all while nobody is signed in.
#pragma once
#include <string>

namespace game {

// Joins the shell's answers about documents to the game. How they went is told in state/account.h.
void hearCloud();

void getGlobalData();
void SaveGlobalData();  // reads instead, as long as the document wasn't read
void getTruckData(int truck);
void SaveTruckData(int truck);
void readAllData();
void writeAllData();

void saveToCloud(int truck);    // its progress, and all that the player owns
bool readTruckOnce(int truck);  // once a run, and as long as no answer ever came. True: the first time

std::string scoreKey(const std::string& user, const std::string& name);  // where another account's is stored

}  // namespace game
