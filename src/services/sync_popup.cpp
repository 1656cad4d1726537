/*
 * Runs a sync in two halves, first reading and then writing, and shows the outcome before it
 * removes itself. The requests return no result: update polls the shared cloud flags, and
 * CloudWait ends a half that gets no answer.
 */
#include "services/sync_popup.h"

#include "services/cloud_save.h"
#include "services/cloud_wait.h"
#include "ui/effects.h"
#include "ui/tap_layer.h"
#include "ui/text.h"

namespace game {
namespace {

class SyncProgress : public TapLayer {
public:
    bool init() override {
        createBackground(*this, "Complete_PopupBg.png");
        auto* sign = createMSSprite(*this, "STP_SignInBTN.png", {566, 188});
        createMSSprite(*sign, "STP_SignInBTNLogoG.png", {59, 33});
        status_ = addLabel(
            *sign, "Sync In Progress...", {124, 30},
            {.font = Latinotype, .size = 40, .colour = {3, 106, 223}, .box = {200, 50}, .alignX = -1});
        status_->anchor = {0, .5f};

        // Answers of an earlier sync must go before the request. Cleared after it, an answer given
        // during the call would be lost, and the popup would wait in vain.
        forgetAnswers();
        readAllData();
        updates(true);
        return true;
    }

    void update(float dt) override {
        // Only the flags of the half that is running count.
        const bool refused =
            writing_ ? cloud.isWriteDataFail : cloud.isDataRecoverFail || cloud.isDataRecoverFailNoDoc;
        if (refused || wait_.isInVain(dt))
            end("Data Sync Failed. Try Again!");
        else if (!writing_ && cloud.isDataReadAllDone)
            write();
        else if (writing_ && cloud.isWriteDataDone)
            end("Data Sync Success!");
    }

private:
    static void forgetAnswers() {
        cloud.isDataReadAllDone = cloud.isDataRecoverFail = cloud.isDataRecoverFailNoDoc = false;
        cloud.isWriteDataDone = cloud.isWriteDataFail = false;
    }

    void write() {
        writing_ = true;
        // Writing gets a full wait of its own, however long the reading took.
        wait_ = {};
        forgetAnswers();
        writeAllData();
    }

    void end(const char* outcome) {
        // No more polling, so the outcome is settled once and the text stays as it is for the last
        // second.
        updates(false);
        forgetAnswers();
        status_->set(MultiLanguage(outcome));
        once("leave", 1, [this] { remove(); });
    }

    Label* status_ = nullptr;
    bool writing_ = false;
    CloudWait wait_;
};

}  // namespace

void openSyncPopup(Node& over) { over.add(create<SyncProgress>(), 100000); }

}  // namespace game
