namespace QvApiModels.ContentsUnlock;

/// <summary>Whether one feature is open. A feature that is not listed is.</summary>
public sealed class ContentsUnlockInfo
{
    public int Id { get; set; }
    public ContentsType ContentsType { get; set; }
    public UnlockType UnlockType { get; set; }
}
