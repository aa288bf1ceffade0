namespace QvApiModels.League;

/// <summary>The answer to POST /league/battle/result.</summary>
public sealed class ChallengeResultResponse
{
    public string? TransactionId { get; set; }
    public Reward? PromotionReward { get; set; }
    public Reward? WinnerReward { get; set; }
    public Reward? ChampionReward { get; set; }
    public LeagueType LeagueType { get; set; }
    public bool HasPromotion { get; set; }
    public bool IsChampion { get; set; }
}
