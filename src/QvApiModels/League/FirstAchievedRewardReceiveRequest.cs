namespace QvApiModels.League;

/// <summary>The body of POST /league/first-achieved/win/reward/receive.</summary>
public sealed class FirstAchievedRewardReceiveRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public int FirstAchievedDataId { get; set; }
}
