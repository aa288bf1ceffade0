/*
 * Carries one CSV row for a region, which ExpeditionData.ExpeditionArea and diary entries of type
 * Area name by Id.
 */
using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A region to which expeditions go.</summary>
[CsvObject]
public sealed class ExpeditionAreaData
{
    public int Id { get; init; }
    [Plain] public string? Area { get; init; }
    [SpriteName] public string? IconResource { get; init; }
}
