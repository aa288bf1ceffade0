namespace QvApiModels.ContentsUnlock;

public sealed class ContentsUnlockInfo
{
    public int Id { get; set; }
    public ContentsType ContentsType { get; set; }
    public UnlockType UnlockType { get; set; }
}
