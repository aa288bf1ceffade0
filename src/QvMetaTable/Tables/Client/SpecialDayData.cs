using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables.Client;

/// <summary>A time in which heroes have other icons.</summary>
[CsvObject]
public sealed class SpecialDayData
{
    public int Id { get; init; }
    public DateTime StartDate { get; init; }
    public DateTime EndDate { get; init; }

    /// <summary>Ends the name of an icon while the time lasts.</summary>
    [NamePart] public string? ChangeResourceName { get; init; }
}
