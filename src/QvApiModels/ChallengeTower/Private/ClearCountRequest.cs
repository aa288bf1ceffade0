namespace QvApiModels.ChallengeTower.Private;

/// <summary>Sent to the challenge tower service by another service.</summary>
public sealed class ClearCountRequest
{
    public long UserId { get; set; }
    public int Count { get; set; }
}
