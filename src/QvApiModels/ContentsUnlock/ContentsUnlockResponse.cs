namespace QvApiModels.ContentsUnlock;

/// <summary>The answer to GET /contents-unlock/ContentsInfo.</summary>
public sealed class ContentsUnlockResponse
{
    public List<ContentsUnlockInfo>? contentsUnlockInfos { get; set; }
}
