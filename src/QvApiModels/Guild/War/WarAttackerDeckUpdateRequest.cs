namespace QvApiModels.Guild.War;

public sealed class WarAttackerDeckUpdateRequest
{
    public long OpponentUserId { get; set; }
    public Deck? Deck { get; set; }
    public List<int>? HeroMetaIds { get; set; }
}
