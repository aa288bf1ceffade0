using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What players earn for their advent points.</summary>
public sealed class AdventPointRewardRepository : QvDictRepository<AdventPointRewardData, int>
{
    public override string TableFileName => "advent_point_reward_data";

    protected override int KeySelector(AdventPointRewardData row) => row.Id;
}
