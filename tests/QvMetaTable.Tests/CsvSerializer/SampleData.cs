using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tests.CsvSerializer;

/// <summary>A row with every kind of column.</summary>
[CsvObject]
public sealed class SampleData
{
    public int Id { get; set; }
    public string? Name { get; set; }
    public float Ratio { get; set; }
    public long Big { get; set; }
    public uint Small { get; set; }
    public bool Open { get; set; }
    public SampleKind Strict { get; set; }
    public SampleFlags Lenient { get; set; }
    public DateTime When { get; set; }
    public DateTime? Maybe { get; set; }
    [CsvListColumn("List", 3, 1)] public int[]? List { get; set; }
    [CsvCompoundListColumn(2, 1)] public SamplePart[]? Parts { get; set; }

    /// <summary>Loses its column to the list of the same name.</summary>
    public int Amount1 { get; set; }
}
