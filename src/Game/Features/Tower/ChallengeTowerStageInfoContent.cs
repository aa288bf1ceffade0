using Game.Data;
using Game.Features.Decks;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Rewards;
using QvApiModels.ChallengeTower;
using TowerData = QvMetaTable.Tables.TowerData;

namespace Game.Features.Tower;

/// <summary>What waits on the floor that was chosen, what the player has done there already, and from there the way to the troop.</summary>
public sealed class ChallengeTowerStageInfoContent : ContentBase
{
    private ChallengeTowerStageInfoPopup? _view;

    public List<RewardListItem.RewardListItemData> FirstRewardItemDatas { get; private set; } = [];

    public List<RewardListItem.RewardListItemData> RepeatRewardItemDatas { get; private set; } = [];

    /// <summary>The player's best on this floor; null when it is not won.</summary>
    public Stage? Record { get; private set; }

    public TowerData? TowerData { get; private set; }

    public override void OnStartContent()
    {
        if (DataManager.ChallengeTower.TowerData is not { } floor) return;
        TowerData = floor;
        Record = DataManager.ChallengeTower.GetClearedData(floor.Id);
        FirstRewardItemDatas = UIUtils.GetRewardItemDatas(floor.FirstRewardId);
        RepeatRewardItemDatas = UIUtils.GetRewardItemDatas(floor.RepeatRewardId);
        DataManager.GameMode.SetCurrencyInfo(floor.ApCost);
        PopupManager.OpenPopup(PopupId.ChallengetowerStageInfo, popup => (_view = (ChallengeTowerStageInfoPopup)popup).OnInitialize(this));
    }

    /// <summary>The floor can no longer be entered.</summary>
    public override void OnEndContent()
    {
        if (_view != null && _view.IsOpened) _view.Close();
    }

    /// <summary>The popup's loud key. Who has no energy left is offered some.</summary>
    public void OnChallenge()
    {
        var mode = DataManager.GameMode;
        if (DataManager.Ap.GetApItem(mode.NeedCurrencyId) is { } energy && !energy.IsEnoughAp(mode.NeedCurrencyCost)) energy.OpenApChargingPopup(ChargeApOpenType.NotEnough);
        else _ = OpenTroopAsync();
    }

    /// <summary>To the troop that is to climb. Returns whether the way led there.</summary>
    public async Task<bool> OpenTroopAsync()
    {
        bool isThere = false;
        if (_view != null) await _view.Hold(async () =>
        {
            if (await NetworkHandler.ChallengeTower.DecksAsync() is not { } decks || await NetworkHandler.Helper.GetAllHelperAsync() is not { } helpers || IsGone) return;

            // The season may have ended meanwhile, and the player is elsewhere.
            if (_view == null || !_view.IsOpened) return;
            DataManager.ChallengeTower.UsedDecksResponse = decks;
            DataManager.Helper.SetAllHelperResponse(helpers);
            await OfScene<DeckSetupContent>().OnStartContentAsync();
            if (_view != null && _view.IsOpened) _view.CloseForIngame();
            isThere = true;
        });
        return isThere;
    }
}
