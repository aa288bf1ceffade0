namespace QvApiModels.League;

/// <summary>The answer to GET /league/ranking/users.</summary>
public sealed class RankingResponse
{
    public List<RankingUser>? RankingUsers { get; set; }
    public LeagueRecord? MyLeagueRecord { get; set; }
}
