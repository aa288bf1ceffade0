namespace QvApiModels.League;

/// <summary>The body of POST /league/deck/.</summary>
public sealed class DeckUpdateRequest
{
    public Deck? Deck { get; set; }
    public List<int>? HeroMetaIds { get; set; }
}
