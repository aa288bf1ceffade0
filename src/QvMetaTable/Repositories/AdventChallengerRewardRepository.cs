using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What the top ranks of the advent seasons earn.</summary>
public sealed class AdventChallengerRewardRepository : QvDictRepository<AdventChallengerRewardData, int>
{
    public override string TableFileName => "advent_challenger_reward_data";

    protected override int KeySelector(AdventChallengerRewardData row) => row.Id;
}
