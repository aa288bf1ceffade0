using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A language that a guild can choose.</summary>
[CsvObject]
public sealed class GuildLanguageData
{
    public int Id { get; init; }
    public GuildLanguageType Language { get; init; }
    [StringKey] public string? StrLanguage { get; init; }
}
