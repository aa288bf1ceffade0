namespace QvApiModels.ChallengeTower.Private;

/// <summary>Sent to the challenge tower service by another service.</summary>
public sealed class ClearStageRequest
{
    public long UserId { get; set; }
    public int MetaVersion { get; set; }
    public int StageId { get; set; }
}
