// What customers say. Each function picks one of its lines by chance; they are English, to be translated.
#pragma once
#include <string>

namespace game {

std::string getGeneralCharEntrySentence();
std::string getRedCharEntrySentence();
std::string getFunnyCharEntrySentence();
std::string getVIPCharEntrySentence();
std::string getMusicianAndSingerCharEntrySentence();
std::string getSlowMeterCharEntrySentence();
std::string getSleepCharEntrySentence();
std::string getUnsatisfiedCharExitSentence();

}  // namespace game
