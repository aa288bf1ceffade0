namespace QvApiModels.League;

public sealed class Opponent
{
    public long Id { get; set; }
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
