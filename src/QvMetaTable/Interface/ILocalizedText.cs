namespace QvMetaTable.Interface;

/// <summary>A row that holds one text in every language.</summary>
public interface ILocalizedText
{
    string? Kor { get; }
    string? Eng { get; }
    string? ChTd { get; }
    string? Jpn { get; }
    string? Chn { get; }
}
