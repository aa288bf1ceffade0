namespace QvApiModels.ChallengeTower;

/// <summary>The answer to POST /challenge-tower/deck/.</summary>
public sealed class DeckResponse
{
    public Deck? Deck { get; set; }
}
