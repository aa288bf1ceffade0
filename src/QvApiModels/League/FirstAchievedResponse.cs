namespace QvApiModels.League;

/// <summary>The answer to GET /league/first-achieved/win.</summary>
public sealed class FirstAchievedResponse
{
    public List<FirstAchieved>? FirstAchievedList { get; set; }
    public List<int>? RewardedFirstAchievedDataIds { get; set; }
}
