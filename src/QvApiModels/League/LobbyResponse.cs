/*
 * Pairs the season's times with the player's league and counters; Season may be null, while a
 * count left unassigned reads as 0.
 */
namespace QvApiModels.League;

/// <summary>The answer to GET /league/lobby/info.</summary>
public sealed class LobbyResponse
{
    public Season? Season { get; set; }
    public LeagueType LeagueType { get; set; }
    public int WinCount { get; set; }
    public int RemainChallengeCount { get; set; }
    public int PromotionWinCount { get; set; }
    public int ChampionWinCount { get; set; }
    public int FreeChallengeAmount { get; set; }
}
