using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using QvMetaTable.Utils;

namespace QvMetaTable.Repositories;

/// <summary>The tiers of the advent seasons.</summary>
public sealed class AdventTierRewardRepository : QvDictRepository<AdventTierRewardData, int>
{
    /// <summary>The ranks that have bands of their own. The players behind them are rewarded by percentile.</summary>
    private const int ChallengerCount = 100;

    public override string TableFileName => "advent_tier_reward_data";

    protected override int KeySelector(AdventTierRewardData row) => row.Id;

    /// <summary>The bands of a season, in the order of their ids.</summary>
    public List<AdventTierRewardData> GetDatas(int groupNum) =>
        [.. GetValues().Where(band => band.GroupNum == groupNum).OrderBy(band => band.Id)];

    /// <summary>The tier of a rank among all ranked players, or null when no band holds it.</summary>
    public AdventTierRewardData? GetData(int groupNum, long order, long totalUser)
    {
        if (order <= 0 || totalUser <= 0)
            return null;
        if (order <= ChallengerCount)
        {
            return GetDatas(groupNum).Find(band => band.ValueConfigType == ValueConfigType.Constant
                && band.MinRankingConstant < order && order <= band.MaxRankingConstant);
        }

        long? percentile = RankPercentile.Of(order, totalUser, ChallengerCount);
        return GetDatas(groupNum).Find(band => band.ValueConfigType == ValueConfigType.Percentage
            && band.MinRankingPercentage < percentile && percentile <= band.MaxRankingPercentage);
    }

    /// <summary>The last rank that has a band of its own: at least 1, or 0 for a season without bands.</summary>
    public int GetMaxRankingConstant(int groupNum)
    {
        List<AdventTierRewardData> bands = GetDatas(groupNum);
        return bands.Count == 0
            ? 0
            : bands.Where(band => band.ValueConfigType == ValueConfigType.Constant).Select(band => band.MaxRankingConstant).Append(1).Max();
    }
}
