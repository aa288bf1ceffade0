using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What players earn for their advent points.</summary>
public sealed class AdventPointRewardRepository : QvDictRepository<AdventPointRewardData, int>
{
    public override string TableFileName => "advent_point_reward_data";

    protected override int KeySelector(AdventPointRewardData row) => row.Id;

    /// <summary>The rewards of a season, in the order of their ids.</summary>
    public List<AdventPointRewardData> GetDatas(int groupNum) =>
        [.. GetValues().Where(reward => reward.GroupNum == groupNum).OrderBy(reward => reward.Id)];

    public List<AdventPointRewardData> GetDatasOrderByDescending(int groupNum) =>
        [.. GetValues().Where(reward => reward.GroupNum == groupNum).OrderByDescending(reward => reward.Id)];
}
