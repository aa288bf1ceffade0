using Game.Data;
using Game.Requests;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using QvApiModels.Campaign;
using QvMetaTable.Defines;
using QvSdk;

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

        var campaign = Game.DataManager.Campaign;
        if (!NetworkUtil.CreateApiValidate(campaign.CurrentDeck?.HeroMetaIds, Game.DataManager.Hero.GetHeroInventoryUnitMetaId))
        {
            OnResStageError();
            return;
        }

        var (request, deck, stageId) = (Game.NetworkHandler.Campaign, campaign.CurrentDeck?.Deck, _campaignData.Data.Id);
        if (isClear) request.ClearStageAsync(deck, stageId, NetworkHandler.TransactionId, answer => _ = OnResClearCampaignStage(answer), OnResStageError);
        else request.FailStageAsync(deck, stageId, NetworkHandler.TransactionId, _ => LeaveForLobby(), OnResStageError);
    }

    protected override void SendContinueNetwork() => Game.NetworkHandler.Campaign.ContinueStageAsync(
        NetworkHandler.TransactionId, _campaignData.Data.Id, OnContinueStageResponse, OnResStageError);

    private void OnContinueStageResponse(ContinueStageResponse answer)
    {
        Game.DataManager.Inventory.UpdateReward(InventoryUpdateType.Consume, answer.Consumes);
        if (this != null) ContinuePlay(answer.ContinueCount);
    }

    private async Task OnResClearCampaignStage(StageClearResponse answer)
    {
        var data = Game.DataManager;
        data.Inventory.UpdateReward(InventoryUpdateType.Acquires, answer.ClearAcquires);
        data.Inventory.UpdateReward(InventoryUpdateType.Acquires, answer.LevelUpAcquires);
        if (answer.CurrentClearedStage is { } cleared)
        {
            data.Campaign.UpdateCampaignStage(cleared);
            data.FleaMarket.UpdateStartedCampaignData(cleared.StageId);
            Game.PlatformService.AppEventClearCampaign(_campaignData.Data.Chapter, _campaignData.Data.Stage);
            data.TriggerReview.CheckCampaignStageClearedForTriggerPopup(cleared.StageId);
            data.Packageshop.NeedReceiveTimeDealPackageCampaignClear(cleared.StageId);
        }

        await Game.PopupManager.OpenRewardDirectedPopup(UIUtils.GetRewardList(answer.ClearAcquires));
        LeaveForLobby();
    }

    private void OnResStageError() =>
        Game.PopupManager.OpenMessagePopup(LocalText.GetString("ECC_INVALID_STAGE_PROCESS"), LeaveForLobby);

    /// <summary>Without a server one stage follows the other.</summary>
    private void PlayOn(bool isClear)
    {
        if (IngameScene == null) return;
        if (isClear) Game.DataManager.Campaign.UpdateCampaignStage(new Stage { StageId = _campaignData.Data.Id, NextStageId = _campaignData.Data.NextStageId });
        Game.SceneController.OpenScene(SceneId.Ingame);
    }

    /// <summary>The scene may have gone while the answer was on its way.</summary>
    private void LeaveForLobby()
    {
        if (this != null && IngameScene != null) IngameScene.ToLobbyContent();
    }
}
