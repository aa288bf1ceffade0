using Game.Shell;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Rankings;

/// <summary>One of the rankings.</summary>
/// <param name="Data">What it is about.</param>
/// <param name="Ranks">In the order of their places.</param>
/// <param name="Mine">The player, also without a place.</param>
public sealed record RankingBoard(RankingCategoryData Data, IReadOnlyList<RankUIData> Ranks, RankUIData Mine)
{
    public RankingCategory Category => Data.RankingCategory;

    public RankUIData? First => Ranks.FirstOrDefault(static player => player.Order == 1);

    /// <summary>Whether a reward of this board waits for the player.</summary>
    public bool CanReward => GameService.Instance.DataManager.Ranking.DicRankingRewardData.GetValueOrDefault(Category)
        ?.Exists(static goal => goal is { Cleard: true, HasRecieved: false }) == true;
}
