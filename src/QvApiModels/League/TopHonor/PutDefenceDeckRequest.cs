namespace QvApiModels.League.TopHonor;

/// <summary>The body of PUT /league/top-honor/tournament/deck/defence.</summary>
public sealed class PutDefenceDeckRequest
{
    public int Slot { get; set; }
    public Deck? DefenceDeck { get; set; }
}
