using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>How the castles of the guild war look.</summary>
public sealed class GuildWarCastleRepository : QvDictRepository<GuildWarCastleData, int>
{
    public override string TableFileName => "guild_war_castle_data";

    protected override int KeySelector(GuildWarCastleData row) => row.Id;
}
