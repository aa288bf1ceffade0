using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The tiers of the advent seasons.</summary>
public sealed class AdventTierRewardRepository : QvDictRepository<AdventTierRewardData, int>
{
    public override string TableFileName => "advent_tier_reward_data";

    protected override int KeySelector(AdventTierRewardData row) => row.Id;
}
