using System.Numerics;
using Game.Features.Decks;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Rewards;
using Game.Ui.Tooltips;
using QvApiModels.Common;
using QvMetaTable.Tables;

namespace Game.Features.Campaign;

/// <summary>What waits at the next stage and what it brings, and from there the way to the troop.</summary>
public sealed class CampaignStageInfoContent : ContentBase
{
    private CampaignStageInfoPopup? _view;

    public List<RewardListItem.RewardListItemData> RewardItemDatas { get; } = [];

    public List<MonsterListItem.MonsterListItemData> MonsterItemDatas { get; } = [];

    public override void OnStartContent()
    {
        PerformData();
        PopupManager.OpenPopup(PopupId.CampaignStageInfo, Show);
    }

    public override Task OnStartContentAsync()
    {
        PerformData();
        return PopupManager.OpenPopupAsync(PopupId.CampaignStageInfo, Show);
    }

    public void OnChallenge() => _ = OpenTroopAsync();

    /// <param name="position">On the screen, below the monster's picture.</param>
    public static void OnMonsterInfo(MonsterData data, Vector2 position)
    {
        TooltipManager.ShowMonster(data, TooltipPivotType.Up);
        TooltipManager.SetPosition(position);
    }

    private void Show(Popup popup)
    {
        _view = (CampaignStageInfoPopup)popup;
        _view.OnInitialize(this);
    }

    /// <summary>Fetches the troops that fought before and who could help, and leads to the troop's page.</summary>
    private async Task OpenTroopAsync()
    {
        if (_view != null) await _view.Hold(async () =>
        {
            if (await NetworkHandler.Campaign.DecksAsync() is not { } decks || await NetworkHandler.Helper.GetAllHelperAsync() is not { } helpers) return;
            if (IsGone || _view == null || !_view.IsOpened) return;
            DataManager.Campaign.UsedDecksResponse = decks;
            DataManager.Helper.SetAllHelperResponse(helpers);
            await OfScene<DeckSetupContent>().OnStartContentAsync();
            if (_view != null && _view.IsOpened) _view.Close();
        });
    }

    private void PerformData()
    {
        RewardItemDatas.Clear();
        MonsterItemDatas.Clear();
        if (DataManager.Campaign.CampaignData is not { } stage) return;
        RewardItemDatas.AddRange(GetRewards(stage.ClearRewardId));
        int boss = MetaTableManager.CampaignRepository.GetBossUnitId(stage);
        int[] others =
        [
            stage.Unit1, stage.Unit2, stage.Unit3, stage.SpecialUnit,
            stage.WBM1Unit, stage.WBM2Unit, stage.WBM3Unit, stage.WBM4Unit, stage.WBM5Unit,
        ];
        MonsterItemDatas.Add(new(MetaTableManager.MonsterRepository.Get(boss), true));
        foreach (int id in others.Distinct())
            if (id != 0 && id != boss) MonsterItemDatas.Add(new(MetaTableManager.MonsterRepository.Get(id), false));
    }

    /// <summary>Money first, experience last. What one wears or carries as a mark is a surprise.</summary>
    private static IEnumerable<RewardListItem.RewardListItemData> GetRewards(int rewardId)
    {
        var rewards = MetaTableManager.RewardCustomRepository;
        return
        [
            .. Rows(RewardListItem.RewardType.Currency, rewards.GetCurrencies(rewardId)),
            .. Rows(RewardListItem.RewardType.Item, rewards.GetItems(rewardId)),
            .. Rows(RewardListItem.RewardType.Hero, rewards.GetUnits(rewardId)),
            .. Rows(RewardListItem.RewardType.HelperPortrait, rewards.GetHelpers(rewardId)),
            .. Rows(RewardListItem.RewardType.Currency, rewards.GetUserExps(rewardId)),
        ];

        static IEnumerable<RewardListItem.RewardListItemData> Rows(RewardListItem.RewardType kind, List<(int Id, int Amount)> things) =>
            things.Select(thing => UIUtils.GetRewardData(kind, thing.Id, thing.Amount, 0, TransactionItemType.None, 0)).OfType<RewardListItem.RewardListItemData>();
    }
}
