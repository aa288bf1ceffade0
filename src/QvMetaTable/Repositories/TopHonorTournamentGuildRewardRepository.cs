/*
 * Names tophonor_tournament_guild_reward_data as its table; the key and the lookups by GroupId and
 * Round come from TournamentRewardRepository.
 */
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What guilds earn in the tournament.</summary>
public sealed class TopHonorTournamentGuildRewardRepository : TournamentRewardRepository<TopHonorTournamentGuildRewardData>
{
    public override string TableFileName => "tophonor_tournament_guild_reward_data";
}
