using Game.Data;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using QvApiModels.Common;
using QvEngine.Routines;
using QvMetaTable.Defines;

namespace Game.Features.Rankings;

/// <summary>What one player reaches first, all are paid for.</summary>
public sealed class RankingRewardContent : ContentBase
{
    private RankingRewardPage? _page;

    public RankingCategory Category { get; private set; }

    /// <summary>Goals in their order, and who got there first.</summary>
    public List<RankingRewardData> Goals => DataManager.Ranking.DicRankingRewardData.GetValueOrDefault(Category) ?? [];

    /// <summary>Fetches who was first where, and shows it.</summary>
    public void Open(RankingCategory category) => DataManager.Ranking.RequestRewardInfo(category, () =>
    {
        if (!IsGone) Show(category);
    });

    /// <summary>Opens with what is known.</summary>
    public void Show(RankingCategory category)
    {
        Category = category;
        PageManager.OpenPage(PageId.RankingReward, page =>
        {
            _page = (RankingRewardPage)page;
            _page.OnInitialize(this);
        });
    }

    /// <summary>Fetches the reward for a goal that somebody has reached, once.</summary>
    public void GetReward(RankingRewardData goal)
    {
        if (goal is not { Cleard: true, HasRecieved: false }) return;
        switch (goal.Category)
        {
            case RankingCategory.RankingCampaign:
                NetworkHandler.Campaign.FirstClearRewardAsync(goal.RewardCheckId, answer => OnReward(goal.Category, answer.StageId, answer));
                break;
            case RankingCategory.RankingHeroGrowth:
                NetworkHandler.Hero.FirstHeroGrowthRewardAsync(goal.RewardCheckId, answer => OnReward(goal.Category, answer.GrowthScore, answer));
                break;
            case RankingCategory.RankingLeagueWar:
                NetworkHandler.League.ReceiveFirstAchievedWinRewardAsync(goal.RewardCheckId, answer => _ = Take(
                    goal.Category, answer.FirstAchievedDataId, answer.RewardAcquires, answer.LevelUpAcquires, answer.ApCapacities, ToReward(answer.ExpChanged)));
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(goal), goal.Category, nameof(RankingCategory));
        }
    }

    private static RewardExp? ToReward(QvApiModels.Member.ExpAccess? change) => change is null ? null : new RewardExp
    {
        PrevLevel = change.PrevLevel,
        CurrentLevel = change.CurrentLevel,
        RemainAmount = change.RemainAmount,
        IncreaseAmount = change.CurrentAmount - change.PrevAmount,
    };

    private void OnReward(RankingCategory category, int key, IClearRewards answer) =>
        _ = Take(category, key, answer.ClearAcquires, answer.LevelUpAcquires, answer.LevelUpItemCapacities, answer.ExpReward);

    /// <summary>A new level is celebrated before the reward is shown.</summary>
    private async Task Take(RankingCategory category, int key, List<RewardItem>? gained, List<RewardItem>? levelUp, List<ItemCapacity>? capacities, RewardExp? exp)
    {
        foreach (var goal in DataManager.Ranking.DicRankingRewardData.GetValueOrDefault(category) ?? [])
            if (goal.RewardCheckId == key) goal.HasRecieved = true;
        DataManager.Badge.SetData(BadgeDataManager.Category.Ranking);
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, gained);
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, levelUp);
        if (_page != null && _page.IsOpened) _page.Refresh();
        if (exp != null)
        {
            var levels = GameService.Instance.UserLevelupNotify;
            levels.SetReward(levelUp, capacities, exp);
            _ = levels.StartRoutine(levels.CO_ShowUserLevelup());
            while (!IsGone && !levels.IsViewClose()) await Wait.Frames(1);
        }

        if (!IsGone) PopupManager.OpenRewardPopup(UIUtils.GetRewardList(gained));
    }
}
