using QvMetaTable.CsvSerializer;
using QvMetaTable.Interface;

namespace QvMetaTable.Tables;

/// <summary>A longer text: a story, a diary page, a speech.</summary>
[CsvObject]
public sealed partial class ScriptData : ILocalizedText
{
    public string Id { get; init; } = "";
    public string? Kor { get; init; }
    public string? Eng { get; init; }
    public string? ChTd { get; init; }
    public string? Jpn { get; init; }
    public string? Chn { get; init; }
}
