using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The guild raid bosses.</summary>
public sealed class GuildRaidBossListRepository : QvDictRepository<GuildRaidBossListData, int>
{
    public override string TableFileName => "guild_raid_boss_list_data";

    protected override int KeySelector(GuildRaidBossListData row) => row.Id;
}
