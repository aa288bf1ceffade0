/*
 * Applies the lookups by GroupId and Round of TournamentRewardRepository to the rows of
 * tophonor_tournament_cheer_reward_data.
 */
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What cheering earns in the tournament.</summary>
public sealed class TopHonorTournamentCheerRewardRepository : TournamentRewardRepository<TopHonorTournamentCheerRewardData>
{
    public override string TableFileName => "tophonor_tournament_cheer_reward_data";
}
