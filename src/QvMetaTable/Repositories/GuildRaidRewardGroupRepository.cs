using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What the levels of guild raids earn.</summary>
public sealed class GuildRaidRewardGroupRepository : QvDictRepository<GuildRaidRewardGroupData, int>
{
    public override string TableFileName => "guild_raid_reward_group_data";

    protected override int KeySelector(GuildRaidRewardGroupData row) => row.Id;
}
