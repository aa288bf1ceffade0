namespace QvApiModels.ChallengeTower.Private;

/// <summary>Sent to the challenge tower service by another service.</summary>
public sealed class ClearTimeRequest
{
    public long UserId { get; set; }
    public long Time { get; set; }
}
