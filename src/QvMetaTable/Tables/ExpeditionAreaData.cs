using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>A region to which expeditions go.</summary>
[CsvObject]
public sealed class ExpeditionAreaData
{
    public int Id { get; init; }
    public string? Area { get; init; }
    public string? IconResource { get; init; }
}
