# The game as the shared library that a phone's app loads, and its test in a Java machine.
find_package(JNI REQUIRED COMPONENTS JVM)
find_package(Java REQUIRED COMPONENTS Development)

# The app's classes. Those in tests/app/phone/java have the names that stand here.
set(PHONE_ACTIVITY example.food_trucks.ShellActivity CACHE STRING "The app's activity")
set(PHONE_ADS example.food_trucks.AdActivity CACHE STRING "The class that shows advertisements")
set(PHONE_BRIDGE example.food_trucks.AndroidJNI CACHE STRING "The class whose natives answer the game")
set(PHONE_MEDIA example.food_trucks.MediaManager CACHE STRING "The class that knows sounds")
set(PHONE_VIEW example.food_trucks.GameView CACHE STRING "The view, whose natives launch and drive the game")

file(GLOB sources CONFIGURE_DEPENDS src/shell/phone/*.cpp)
add_library(food-trucks-phone SHARED src/app/phone_main.cpp ${sources})
target_link_libraries(food-trucks-phone PRIVATE app JNI::JNI)
target_link_options(food-trucks-phone PRIVATE LINKER:--no-undefined LINKER:--as-needed)
add_dependencies(food-trucks-phone write-packs)
foreach(class PHONE_ACTIVITY PHONE_ADS PHONE_BRIDGE PHONE_MEDIA PHONE_VIEW)
    string(REPLACE "." "/" path ${${class}})
    string(REPLACE "_" "_1" symbol ${${class}})  # as it stands in the name of a native
    string(REPLACE "." "_" symbol ${symbol})
    target_compile_definitions(food-trucks-phone PRIVATE ${class}="${path}" ${class}_SYMBOL=${symbol})
endforeach()

if(NOT BUILD_TESTING)
    return()
endif()

# The test starts the machine itself, so that it can look into the game, and the sanitizers are there first.
set(classes ${CMAKE_BINARY_DIR}/phone-classes)
file(GLOB java CONFIGURE_DEPENDS tests/app/phone/java/*.java)
add_custom_command(
    OUTPUT ${classes}.made
    COMMAND ${Java_JAVAC_EXECUTABLE} --release 11 -encoding UTF-8 -Xlint:all,-auxiliaryclass -Werror -d ${classes} ${java}
    COMMAND ${CMAKE_COMMAND} -E touch ${classes}.made
    DEPENDS ${java}
    COMMENT "Compiling the tests' Java shell")
file(GLOB tests CONFIGURE_DEPENDS tests/app/phone/*.cpp)
add_executable(phone-tests ${tests} ${classes}.made)
target_include_directories(phone-tests PRIVATE src tests)
target_compile_definitions(phone-tests PRIVATE CLASSES="${classes}" LIBRARY="$<TARGET_FILE:food-trucks-phone>")
target_link_libraries(phone-tests food-trucks-phone JNI::JVM GTest::gtest_main)
gtest_discover_tests(phone-tests DISCOVERY_TIMEOUT 60 PROPERTIES TIMEOUT 300)
