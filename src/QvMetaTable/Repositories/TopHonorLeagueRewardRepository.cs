using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What the ranks of the top honor league earn.</summary>
public sealed class TopHonorLeagueRewardRepository : QvDictRepository<TopHonorLeagueRewardData, int>
{
    public override string TableFileName => "tophonor_league_reward_data";

    protected override int KeySelector(TopHonorLeagueRewardData row) => row.Id;
}
