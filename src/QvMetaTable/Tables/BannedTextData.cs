namespace QvMetaTable.Tables;

/// <summary>A word that players must not use, in up to nine languages.</summary>
public abstract class BannedTextData
{
    public int Id { get; init; }
    public string? Kr { get; init; }
    public string? En { get; init; }
    public string? Jp { get; init; }
    public string? Tw { get; init; }
    public string? Ch { get; init; }
    public string? De { get; init; }
    public string? Pt { get; init; }
    public string? Fr { get; init; }
    public string? Es { get; init; }
}
