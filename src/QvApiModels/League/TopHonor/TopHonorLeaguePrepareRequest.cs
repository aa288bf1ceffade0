namespace QvApiModels.League.TopHonor;

/// <summary>The body of POST /league/top-honor/prepare.</summary>
public sealed class TopHonorLeaguePrepareRequest
{
    public Deck? DefenceDeck { get; set; }
    public List<int>? HeroMetaIds { get; set; }
}
