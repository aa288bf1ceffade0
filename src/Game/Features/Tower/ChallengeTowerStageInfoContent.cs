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
    private DeckSetupContent _deckSetup = null!;

    /// <summary>While the troop's page is read, a second tap must not begin it anew.</summary>
    private bool _isOpening;

    public List<RewardListItem.RewardListItemData> FirstRewardItemDatas { get; private set; } = [];

    public List<RewardListItem.RewardListItemData> RepeatRewardItemDatas { get; private set; } = [];

    /// <summary>The player's best on this floor; null when it is not won.</summary>
    public Stage? Record { get; private set; }

    public TowerData? TowerData { get; private set; }

    public override void OnInitialize()
    {
        _deckSetup = GameObject.GetOrAdd<DeckSetupContent>();
        _deckSetup.OnInitialize();
    }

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
        if (_isOpening) return false;
        _isOpening = true;
        if (_view != null) _view.IsWaitEscape = true;
        try
        {
            if (await NetworkHandler.ChallengeTower.DecksAsync() is not { } decks || await NetworkHandler.Helper.GetAllHelperAsync() is not { } helpers || IsGone) return false;

            // The season may have ended meanwhile, and the player is elsewhere.
            if (_view == null || !_view.IsOpened) return false;
            DataManager.ChallengeTower.UsedDecksResponse = decks;
            DataManager.Helper.SetAllHelperResponse(helpers);
            await _deckSetup.OnStartContentAsync();
            if (_view != null && _view.IsOpened) _view.CloseForIngame();
            return true;
        }
        finally
        {
            _isOpening = false;
            if (_view != null) _view.IsWaitEscape = false;
        }
    }
}
