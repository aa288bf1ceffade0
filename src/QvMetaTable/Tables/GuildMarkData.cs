using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A mark that a guild can choose.</summary>
[CsvObject]
public sealed class GuildMarkData
{
    public int Id { get; init; }
    [SpriteName] public string? GuildMarkResource { get; init; }
}
