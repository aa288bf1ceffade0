using QvMetaTable.CsvSerializer;
using QvMetaTable.Interface;

namespace QvMetaTable.Tables;

/// <summary>A text of the game.</summary>
[CsvObject]
public sealed partial class StringData : ILocalizedText
{
    public string Id { get; init; } = "";
    public string? Kor { get; init; }
    public string? Eng { get; init; }
    public string? ChTd { get; init; }
    public string? Jpn { get; init; }
    public string? Chn { get; init; }
}
