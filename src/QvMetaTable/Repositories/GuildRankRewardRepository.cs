using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What the guild ranks earn.</summary>
public sealed class GuildRankRewardRepository : QvDictRepository<GuildRankRewardData, int>
{
    public override string TableFileName => "guild_rank_reward_data";

    protected override int KeySelector(GuildRankRewardData row) => row.Id;
}
