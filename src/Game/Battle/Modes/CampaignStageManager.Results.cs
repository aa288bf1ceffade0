using Game.Battle.Results;
using Game.Requests;
using Game.Shell;
using QvApiModels.Campaign;
using QvMetaTable.Defines;

namespace Game.Battle.Modes;

/// <content>What the server hears of the stage, and what it gives for it.</content>
public sealed partial class CampaignStageManager
{
    protected override void SendResult(bool isClear)
    {
        if (Mode == GameMode.Prologue)
        {
            // A lost battle of the first story is fought again: nobody can fail in it.
            if (IngameScene != null) Game.SceneController.OpenScene(isClear ? SceneId.FirstUserStory : SceneId.Ingame);
            return;
        }

        if (Setting.IsOffline)
        {
            PlayOn(isClear);
            return;
        }

        var campaign = Data.Campaign;
        if (!Owns(campaign.CurrentDeck?.HeroMetaIds))
        {
            LeaveAsInvalid();
            return;
        }

        ReportStatistics(isClear);
        var (request, deck, stageId) = (Game.NetworkHandler.Campaign, campaign.CurrentDeck?.Deck, _campaignData.Data.Id);
        if (isClear) request.ClearStageAsync(deck, stageId, NetworkHandler.TransactionId, OnResClearCampaignStage, LeaveAsInvalid);
        else request.FailStageAsync(deck, stageId, NetworkHandler.TransactionId, _ => Leave(), LeaveAsInvalid);
    }

    protected override void SendContinueNetwork() => Game.NetworkHandler.Campaign.ContinueStageAsync(
        NetworkHandler.TransactionId, _campaignData.Data.Id, answer => OnContinued(answer.ContinueCount, answer.Consumes), LeaveAsInvalid);

    private void OnResClearCampaignStage(StageClearResponse answer)
    {
        float before = TakeRewards(answer);
        if (answer.CurrentClearedStage is { } cleared)
        {
            Data.Campaign.UpdateCampaignStage(cleared);
            Data.FleaMarket.UpdateStartedCampaignData(cleared.StageId);
            Game.PlatformService.AppEventClearCampaign(_campaignData.Data.Chapter, _campaignData.Data.Stage);
            Data.TriggerReview.CheckCampaignStageClearedForTriggerPopup(cleared.StageId);
            Data.Packageshop.NeedReceiveTimeDealPackageCampaignClear(cleared.StageId);
        }

        ShowResult(new BattleResult.Stage(answer, before, _campaignData.Data.Id, _campaignData.Data.NextStageId));
    }

    /// <summary>Without a server one stage follows the other.</summary>
    private void PlayOn(bool isClear)
    {
        if (IngameScene == null) return;
        if (isClear) Data.Campaign.UpdateCampaignStage(new Stage { StageId = _campaignData.Data.Id, NextStageId = _campaignData.Data.NextStageId });
        Game.SceneController.OpenScene(SceneId.Ingame);
    }
}
