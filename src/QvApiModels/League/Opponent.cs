namespace QvApiModels.League;

/// <summary>Somebody with whom the player has been matched.</summary>
public sealed class Opponent
{
    /// <summary>The match, by which requests name it.</summary>
    public long Id { get; set; }

    /// <summary>The opponent's user id.</summary>
    public long UniqueId { get; set; }

    public bool IsBot { get; set; }
    public string? NickName { get; set; }
    public int ThumbnailMetaId { get; set; }
    public int FrameMetaId { get; set; }
    public long Level { get; set; }
    public string? Guild { get; set; }
    public long ChampionCount { get; set; }
    public MatchResult MatchResult { get; set; }
    public DefenseDeck? Deck { get; set; }
    public long Point { get; set; }
    public int? DeckPower { get; set; }
    public int? DeckPowerStage { get; set; }
}
