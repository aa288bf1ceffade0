using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What players earn in the tournament.</summary>
public sealed class TopHonorTournamentRewardRepository : QvDictRepository<TopHonorTournamentRewardData, int>
{
    public override string TableFileName => "tophonor_tournament_reward_data";

    protected override int KeySelector(TopHonorTournamentRewardData row) => row.Id;
}
