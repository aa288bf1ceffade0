using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tests.CsvSerializer;

[CsvCompoundObject]
public sealed class SamplePart
{
    [CsvColumn("Type")] public SampleKind Kind { get; set; }
    [CsvColumn("Amount")] public int Amount { get; set; }
}
