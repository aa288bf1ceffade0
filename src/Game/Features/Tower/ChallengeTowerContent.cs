using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvApiModels.ChallengeTower;
using QvApiModels.ErrorCodes;
using QvMetaTable.Defines;

namespace Game.Features.Tower;

/// <summary>The tower: how high the player has climbed in this season, which floor comes next, and what seasons bring.</summary>
public sealed partial class ChallengeTowerContent : ContentBase
{
    private ChallengeTowerPage? _view;

    /// <summary>The next floor, or the top one when all are won.</summary>
    public int CurrentStageId { get; private set; }

    private static ChallengeTowerStageInfoContent StageInfo => OfScene<ChallengeTowerStageInfoContent>();

    public override Task OnStartContentAsync() => Enter();

    /// <summary>Back from a battle: shows the tower around its floor.</summary>
    public async Task OnStartContentTargetAsync(int targetStageId)
    {
        if (await Enter() && IsCleared(targetStageId)) _view!.MoveCell(targetStageId);
    }

    /// <summary>Back from a battle: opens this floor again, or the next one when it is not won in this season.</summary>
    public async Task OnStartContentWithInfoAsync(int targetStageId)
    {
        if (!await Enter()) return;
        ChooseCleared(targetStageId);
        StageInfo.OnStartContent();
    }

    /// <summary>Goes on with battles in a row. Returns whether the floor is on its way to the troop's page; a new season has no such floor any more.</summary>
    public async Task<bool> StartChallengeTowerRepeatMode(int targetStageId)
    {
        if (!await Enter()) return false;
        if (!ChooseCleared(targetStageId))
        {
            _ = ReceiveRewards();
            return false;
        }

        StageInfo.OnStartContent();
        return await StageInfo.OpenTroopAsync();
    }

    public override void OnEndContent() => DataManager.GameMode.ResetCampaignMode();

    /// <summary>No floor of the old season can be chosen any more.</summary>
    public void OnSeasonEnd()
    {
        if (_view == null || !_view.IsOpened) return;
        StageInfo.OnEndContent();
        _view.Close();
        ToastManager.ShowSystemMsgStringId("Tower_Season_Over");
    }

    /// <summary>The floor that comes next.</summary>
    public void OnStartBattle()
    {
        DataManager.ChallengeTower.SetTowerDataToPlay(CurrentStageId);
        StageInfo.OnStartContent();
    }

    /// <summary>Only floors that are won, and the one above them, can be entered.</summary>
    public void OnSelectFloor(int towerId)
    {
        if (!ChallengeTowerDatas.TryGetValue(towerId, out var floor)) return;
        if (!floor.IsOn)
        {
            ToastManager.ShowSystemMsgStringId(nameof(QvErrorCode.ECC_CHALLENGE_TOWER_STAGE_CORRESPOND_FAIL));
            return;
        }

        DataManager.ChallengeTower.SetTowerDataToPlay(towerId);
        StageInfo.OnStartContent();
    }

    public static void OnOpenGuide() => PopupManager.OpenGuidePopup(new GuidePopup.GuideData(
        LocalText.GetString("Tower_Desc_Title_Main"),
        [LocalText.GetString("Tower_Desc_Title_01"), LocalText.GetString("Tower_Desc_Title_02"), LocalText.GetString("Tower_Desc_Title_03")],
        [LocalText.GetString("Tower_Desc_Body_01"), LocalText.GetString("Tower_Desc_Body_02"), LocalText.GetString("Tower_Desc_Body_03")]));

    public static void OnOpenRanking() => _ = OfScene<TowerRankingContent>().OnStartContentAsync();

    public static void OnOpenMainRewards() => PopupManager.OpenPopup(PopupId.ChallengetowerMainrewardInfo);

    /// <summary>Shows the tower as the server knows it.</summary>
    public void Open(LobbyResponse lobby)
    {
        var tower = DataManager.ChallengeTower;
        tower.OnLobbyResponse(lobby);
        CurrentStageId = MetaTableManager.TowerRepository.Get(tower.NextStageId)?.Id ?? MetaTableManager.TowerRepository.GetLastData()?.Id ?? 0;
        tower.SetTowerDataToPlay(CurrentStageId);
        PerformListItemData();
        DataManager.GameMode.SetGameMode(GameMode.Challenge_Tower);
        DataManager.GameMode.SetCurrencyInfo(tower.TowerData?.ApCost ?? 0);

        // Asking for the page that is open already would not fill it anew.
        if (_view != null && _view.IsOpened && PageManager.CurrentPage == _view) _view.OnInitialize(this);
        PageManager.OpenPage(PageId.ChallengeTower, page => (_view = (ChallengeTowerPage)page).OnInitialize(this));
        tower.SetLastEnter();
    }

    private static bool IsCleared(int stageId) => DataManager.ChallengeTower.GetClearedData(stageId) is not null;

    /// <summary>Returns whether the player is in the tower; who is not has been told why.</summary>
    private async Task<bool> Enter()
    {
        var answer = await NetworkHandler.ChallengeTower.GetLobbyAsync(lobby =>
        {
            // Also when the player had to ask twice.
            if (IsGone) return;
            Open(lobby);

            // Between two battles in a row nobody could read what they are for. They wait for the way back.
            if (!GameService.Instance.RepeatBattleService.IsRepeatRunning) _ = ReceiveRewards();
        });
        return answer is not null && !IsGone && _view != null;
    }

    private bool ChooseCleared(int stageId)
    {
        if (!IsCleared(stageId)) return false;
        DataManager.ChallengeTower.SetTowerDataToPlay(stageId);
        _view!.MoveCell(stageId);
        return true;
    }
}
