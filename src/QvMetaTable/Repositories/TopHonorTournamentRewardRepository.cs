using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What players earn in the tournament.</summary>
public sealed class TopHonorTournamentRewardRepository : TournamentRewardRepository<TopHonorTournamentRewardData>
{
    public override string TableFileName => "tophonor_tournament_reward_data";
}
