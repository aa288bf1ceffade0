using Game.Data;
using Game.Shell;
using Game.Tests.Views;
using QvEngine.Storage;

namespace Game.Tests.Data;

public sealed class TriggerReviewTests : FreshEngine
{
    private readonly TriggerReviewDataManager _review = new();

    [Fact]
    public async Task The_player_is_asked_once_after_each_victory_at_the_chosen_stage()
    {
        PlayerFiles.Use(null);
        GameService.Instance.DataManager.OnInitilize();
        await GameService.Instance.MetaTableManager.LoadAsyncForOnlyInGame();
        int stage = GameService.Instance.MetaTableManager.ConstantRepository.GetInt("Review_Popup_1");
        _review.CheckCampaignStageClearedForTriggerPopup(stage - 1);
        Assert.False(_review.IsNeedToShowTriggeredPopup());
        for (int round = 0; round < 2; round++)
        {
            _review.CheckCampaignStageClearedForTriggerPopup(stage);
            _review.CheckCampaignStageClearedForTriggerPopup(stage);
            Assert.True(_review.IsNeedToShowTriggeredPopup());
            _review.CheckUserSeenTriggeredPopup();
            Assert.False(_review.IsNeedToShowTriggeredPopup());
        }

        Preferences.SetString("TriggerReview_0", "[{");
        Assert.False(_review.IsNeedToShowTriggeredPopup());
    }
}
