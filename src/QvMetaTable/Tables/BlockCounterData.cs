using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>A colour with the colours that it beats and fears.</summary>
[CsvObject]
public sealed class BlockCounterData
{
    public ColorType ColorTypeId { get; init; }
    public ColorType ColorTypeStrong { get; init; }
    public ColorType ColorTypeWeak { get; init; }
}
