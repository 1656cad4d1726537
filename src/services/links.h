// Where the game's buttons lead outside of it. Whoever publishes the game puts his own addresses here.
#pragma once

namespace game::links {

inline constexpr const char* storePage = "https://store.example/store/apps/details?id=example.foodtrucks";
inline constexpr const char* moreApps = "https://store.example/store/apps/developer?id=example";
// Followed by the package of a game in more_games.cpp
inline constexpr const char* otherGame = "https://store.example/store/apps/details?id=";
inline constexpr const char* chatGroup = "https://chat.example/foodtrucks";
inline constexpr const char* facebook = "https://foodtrucks.example/facebook";
inline constexpr const char* twitter = "https://foodtrucks.example/twitter";
inline constexpr const char* youtube = "https://foodtrucks.example/youtube";
inline constexpr const char* privacy = "https://foodtrucks.example/privacy";
inline constexpr const char* terms = "https://foodtrucks.example/terms";

}  // namespace game::links
