using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>A combat power that a guild can ask of new members.</summary>
[CsvObject]
public sealed class GuildRestrictPowerData
{
    public int Id { get; init; }
    public int GuildRestrictPower { get; init; }
}
