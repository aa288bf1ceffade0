namespace QvApiModels.ChallengeTower;

/// <summary>The answer to GET /challenge-tower/deck/decks.</summary>
public sealed class DecksResponse
{
    public List<Deck>? Decks { get; set; }
}
