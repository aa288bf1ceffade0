namespace QvApiModels.Campaign.Private;

/// <summary>The campaign service's answer to another service.</summary>
public sealed class GetStageInfoResponse
{
    public Stage? Stage { get; set; }
    public int AutoRewardId { get; set; }
}
