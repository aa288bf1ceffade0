namespace QvApiModels.League;

/// <summary>The answer to GET /league/v2/lobby.</summary>
public sealed class LeagueLobby
{
    public LeagueUser? LeagueUser { get; set; }
    public int PromotionWinCount { get; set; }
    public int ChampionWinCount { get; set; }
    public int FreeChallengeAmount { get; set; }
    public List<Deck>? Decks { get; set; }
    public Season? Season { get; set; }
    public Reward? SeasonRewards { get; set; }
    public List<Opponent>? Opponents { get; set; }
}
