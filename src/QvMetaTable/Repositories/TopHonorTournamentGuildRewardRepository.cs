using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What guilds earn in the tournament.</summary>
public sealed class TopHonorTournamentGuildRewardRepository : QvDictRepository<TopHonorTournamentGuildRewardData, int>
{
    public override string TableFileName => "tophonor_tournament_guild_reward_data";

    protected override int KeySelector(TopHonorTournamentGuildRewardData row) => row.Id;
}
