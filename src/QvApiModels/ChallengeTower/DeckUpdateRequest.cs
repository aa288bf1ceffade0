namespace QvApiModels.ChallengeTower;

/// <summary>The body of POST /challenge-tower/deck/.</summary>
public sealed class DeckUpdateRequest
{
    public Deck? Deck { get; set; }
    public List<int>? HeroMetaIds { get; set; }
}
