namespace QvApiModels.League.Admin;

/// <summary>The league service's answer to an administration tool.</summary>
public sealed class TopHonorRewardsResponse
{
    public List<AdminTopHonorReward>? Rewards { get; set; }
}
