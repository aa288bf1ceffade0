using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>A mark that a guild can choose.</summary>
[CsvObject]
public sealed class GuildMarkData
{
    public int Id { get; init; }
    public string? GuildMarkResource { get; init; }
}
