// A new player who has signed in as "ann", on a screen with nothing on it.
#pragma once
#include "services/cloud_save.h"
#include "shell/test_shell.h"
#include "state/account.h"
#include "state/keys.h"
#include "state/new_player.h"
#include "state/shell_answers.h"

namespace game {

struct SignedIn : NewPlayer {
    using Calls = std::vector<std::string>;
    TestShell shell;

    SignedIn() {
        hearShell();
        hearCloud();
        stage.replace(create<Scene>());
        signInAs("ann");
    }
    void signInAs(const std::string& user) {
        shell.signInAs(user);
        stage.step(0);
    }
    void arrives(const CloudDocument& document, const std::string& user = "ann") {
        shellEvents.readDataCallback(user, document);
        stage.step(0);
    }
    Calls asked() { return std::exchange(shell.calls, {}); }  // since the last look
};

}  // namespace game
