using Game.Data;
using Game.Ui;
using Game.Ui.Popups;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Tower;

/// <summary>Who has climbed best in this season, and what the places bring.</summary>
public sealed class TowerRankingContent : ContentBase
{
    public List<TowerRankingListItem.RankingListItemData> RankingDatas { get; private set; } = [];

    /// <summary>The player's own row, also for who is not among the best.</summary>
    public TowerRankingListItem.RankingListItemData? MyRankingData { get; private set; }

    public List<TowerRankingRewardListItem.TowerRewardListItemData> RewardDatas { get; private set; } = [];

    public TowerRankingRewardListItem.TowerRewardListItemData? MyRankingRewardData { get; private set; }

    private static ChallengeTowerDataManager Tower => DataManager.ChallengeTower;

    /// <summary>What a place brings: its own row counts before the one for its share of all players. Null for somebody without a place.</summary>
    public static TowerRankingRewardData? GetTowerRankingRewardData(int rankOrder, float rankPercent) => rankOrder < 1 && rankPercent <= 0
        ? null
        : MetaTableManager.TowerRankingRewardRepository.GetDatas().FirstOrDefault(tier =>
        {
            float value = tier.ValueConfigType switch
            {
                ValueConfigType.Constant => rankOrder,
                ValueConfigType.Percentage => rankPercent,
                _ => throw new ArgumentOutOfRangeException(nameof(tier), tier.ValueConfigType, null),
            };
            return value > tier.MinRankingValue && value <= tier.MaxRankingValue;
        });

    public override async Task OnStartContentAsync()
    {
        if (await NetworkHandler.ChallengeTower.GetRankAsync() is not { } answer || IsGone) return;
        Tower.OnRankResponse(answer);
        OnStartContent();
    }

    /// <summary>Shows the ranking that was fetched last.</summary>
    public override void OnStartContent()
    {
        PerformRankingDatas();
        PerformRewardDatas();
        PopupManager.OpenPopup(PopupId.ChallengetowerRankingInfo, popup => popup.OnInitialize(this));
    }

    /// <summary>Says that the top is still dark. Who lit it stands on the board itself.</summary>
    public static void ShowConquerRewardPopup()
    {
        if (!Tower.HaveConquer()) ToastManager.ShowSystemMsgStringId("Tower_First_Conquest_Body_02");
    }

    private void PerformRankingDatas()
    {
        RankingDatas = [.. Tower.Ranks.Select(static (rank, index) => new TowerRankingListItem.RankingListItemData(rank, rank.UserId == DataManager.User.UserId, index))];
        MyRankingData = RankingDatas.Find(static row => row.IsMine)
            ?? new TowerRankingListItem.RankingListItemData(Tower.MyRankOrder, GetTowerRankingRewardData(Tower.MyRankOrder, Tower.MyRankPercent)?.RankStr, Tower.ClearedStages);
    }

    private void PerformRewardDatas()
    {
        RewardDatas = [.. MetaTableManager.TowerRankingRewardRepository.GetDatas()
            .Select(static (tier, index) => new TowerRankingRewardListItem.TowerRewardListItemData(tier, false, index))];
        MyRankingRewardData = new(GetTowerRankingRewardData(Tower.MyRankOrder, Tower.MyRankPercent), true, 0);
    }
}
