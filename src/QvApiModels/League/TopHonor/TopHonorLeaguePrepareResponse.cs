namespace QvApiModels.League.TopHonor;

/// <summary>The answer to GET /league/top-honor/prepare/deck and POST /league/top-honor/prepare.</summary>
public sealed class TopHonorLeaguePrepareResponse
{
    public long Season { get; set; }
    public Deck? DefDeck { get; set; }
    public bool Participate { get; set; }
}
