namespace QvApiModels.Advent;

/// <summary>The answer to GET /advent/deck/field/{0}.</summary>
public sealed class AdventFieldDeckResponse
{
    public List<Deck>? Decks { get; set; }
}
