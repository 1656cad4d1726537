// Words for goals, and lines of customers, that no screen shows. They are English, to be translated.
#pragma once
#include <string>

namespace game {

std::string getGoalName(int kind);
std::string getGoalMessage(int kind, bool success);

std::string getPoliceCharEntrySentence();
std::string getGeneralCharExitSentence(float happiness);  // percent of patience left

}  // namespace game
