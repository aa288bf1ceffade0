namespace QvApiModels.Member.Private;

/// <summary>The member service's answer to another service.</summary>
public sealed class ExpectExpIncreaseResponse
{
    public List<int>? RewardIds { get; set; }
    public int CurrentLevel { get; set; }
    public int ExpectedLevel { get; set; }
    public int MaxAddCampaignAp { get; set; }
}
