namespace QvApiModels.Guild.Raid;

/// <summary>The body of POST /guild/deck/.</summary>
public sealed class DeckUpdateRequest
{
    public Deck? Deck { get; set; }
    public List<int>? HeroMetaIds { get; set; }
}
