namespace QvApiModels.Campaign.Private;

/// <summary>Sent to the campaign service by another service.</summary>
public sealed class StageClearFleaMarketRequest
{
    public int StageId { get; set; }
    public int AutoRewardId { get; set; }
}
