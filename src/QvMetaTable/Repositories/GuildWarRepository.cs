using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>How guild wars look and sound.</summary>
public sealed class GuildWarRepository : QvDictRepository<GuildWarData, int>
{
    public override string TableFileName => "guild_war_data";

    protected override int KeySelector(GuildWarData row) => row.Id;

    /// <summary>The scene by day or by night.</summary>
    public GuildWarData? GetDateByType(GuildWarBgType type) => GetValues().FirstOrDefault(row => row.BgType == type);
}
