using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using QvMetaTable.Utils;

namespace QvMetaTable.Repositories;

/// <summary>What the ranks of the top honor league earn.</summary>
public sealed class TopHonorLeagueRewardRepository : QvDictRepository<TopHonorLeagueRewardData, int>
{
    private readonly RowGroups<TopHonorLeagueRewardData, int> _groups = new(band => band.GroupId);

    public override string TableFileName => "tophonor_league_reward_data";

    protected override int KeySelector(TopHonorLeagueRewardData row) => row.Id;

    /// <summary>The bands of a season, in the order of their ids.</summary>
    public List<TopHonorLeagueRewardData> GetGroupDatas(int groupId) => [.. _groups.Get(groupId) ?? []];

    /// <summary>The last rank that has a band of its own, 0 when there is none.</summary>
    public int GetConstantMaxRank(int groupId) =>
        GetGroupDatas(groupId).Where(band => band.ValueConfigType == ValueConfigType.Constant).Select(band => band.MaxRankingValue).Append(0).Max();

    /// <summary>The band of a rank among all participants, or null when none holds it.</summary>
    public TopHonorLeagueRewardData? GetData(int groupId, long order, long totalUser)
    {
        if (order < 1 || totalUser < 1)
            return null;
        int constantMaxRank = GetConstantMaxRank(groupId);
        bool hasOwnBand = order <= constantMaxRank;
        ValueConfigType type = hasOwnBand ? ValueConfigType.Constant : ValueConfigType.Percentage;
        long? value = hasOwnBand ? order : RankPercentile.Of(order, totalUser, constantMaxRank);
        return GetGroupDatas(groupId).Find(band => band.ValueConfigType == type && band.MinRankingValue < value && value <= band.MaxRankingValue);
    }

    protected override void Postprocess(IReadOnlyList<TopHonorLeagueRewardData> loaded)
    {
        base.Postprocess(loaded);
        _groups.Replace(Rows.OrderBy(band => band.Id));
    }
}
