using System.Collections;
using Game.Battle.Results;
using Game.Requests;
using Game.Services.Sounds;
using Game.Shell;
using Game.Stories;
using QvApiModels.Campaign;
using QvEngine.Routines;
using QvMetaTable.Defines;

namespace Game.Battle.Modes;

/// <content>What the server hears of the stage, and what it gives for it.</content>
public sealed partial class CampaignStageManager
{
    private const float VictorySeconds = 1.2f;

    protected override void SendResult(bool isClear)
    {
        if (Mode == GameMode.Prologue)
        {
            if (IngameScene != null) StartRoutine(GoOnWithStory(isClear));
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

    /// <summary>A lost battle of the first story is fought again: nobody can fail in it. A won one is enjoyed for a moment.</summary>
    private IEnumerator GoOnWithStory(bool isClear)
    {
        if (isClear) SoundManager.Play_SoundClip("Sounds/Ingame/", "Ingame_Result_Win");
        yield return Wait.Seconds(VictorySeconds);
        yield return Wait.Until(() => !Game.TutorialManager.IsPlaying(TutorialType.Prologue));
        Game.SceneController.OpenScene(isClear ? SceneId.FirstUserStory : SceneId.Ingame);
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
