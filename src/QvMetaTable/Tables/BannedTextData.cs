using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A word that players must not use, in up to nine languages.</summary>
public abstract class BannedTextData
{
    public int Id { get; init; }
    [Plain] public string? Kr { get; init; }
    [Plain] public string? En { get; init; }
    [Plain] public string? Jp { get; init; }
    [Plain] public string? Tw { get; init; }
    [Plain] public string? Ch { get; init; }
    [Plain] public string? De { get; init; }
    [Plain] public string? Pt { get; init; }
    [Plain] public string? Fr { get; init; }
    [Plain] public string? Es { get; init; }
}
