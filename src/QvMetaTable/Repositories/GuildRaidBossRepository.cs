using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The phases of the guild raid bosses.</summary>
public sealed class GuildRaidBossRepository : QvDictRepository<GuildRaidBossData, int>
{
    public override string TableFileName => "guild_raid_boss_data";

    protected override int KeySelector(GuildRaidBossData row) => row.Id;
}
