using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The combat powers that guilds can ask for.</summary>
public sealed class GuildRestrictPowerRepository : QvDictRepository<GuildRestrictPowerData, int>
{
    public override string TableFileName => "guild_restrict_power_data";

    protected override int KeySelector(GuildRestrictPowerData row) => row.Id;

    /// <summary>The thresholds in the order in which they are offered.</summary>
    public List<GuildRestrictPowerData> GetList() => [.. GetValues().OrderBy(row => row.Id)];
}
