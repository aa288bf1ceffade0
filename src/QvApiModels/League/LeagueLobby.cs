namespace QvApiModels.League;

/// <summary>All that the league's page shows.</summary>
public sealed class LeagueLobby
{
    public LeagueUser? LeagueUser { get; set; }
    public int PromotionWinCount { get; set; }
    public int ChampionWinCount { get; set; }
    public int FreeChallengeAmount { get; set; }
    public List<Deck>? Decks { get; set; }
    public Season? Season { get; set; }

    /// <summary>Set, with the type SEASON, in the first answer after a season's end.</summary>
    public Reward? SeasonRewards { get; set; }

    /// <summary>In order; the first who has not been fought is next.</summary>
    public List<Opponent>? Opponents { get; set; }
}
