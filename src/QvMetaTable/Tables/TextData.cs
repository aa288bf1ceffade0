using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A text in five languages.</summary>
public abstract partial class TextData
{
    [Plain] public string Id { get; init; } = "";
    [Plain] public string? Kor { get; init; }
    [Plain] public string? Eng { get; init; }
    [Plain] public string? ChTd { get; init; }
    [Plain] public string? Jpn { get; init; }
    [Plain] public string? Chn { get; init; }
}
