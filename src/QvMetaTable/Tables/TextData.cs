namespace QvMetaTable.Tables;

/// <summary>A text in five languages.</summary>
public abstract partial class TextData
{
    public string Id { get; init; } = "";
    public string? Kor { get; init; }
    public string? Eng { get; init; }
    public string? ChTd { get; init; }
    public string? Jpn { get; init; }
    public string? Chn { get; init; }
}
