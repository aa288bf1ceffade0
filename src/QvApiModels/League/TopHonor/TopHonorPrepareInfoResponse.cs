namespace QvApiModels.League.TopHonor;

/// <summary>The answer to GET /league/top-honor/prepare/info.</summary>
public sealed class TopHonorPrepareInfoResponse
{
    public long Season { get; set; }
    public bool Participate { get; set; }

    /// <summary>The units that may not play this season.</summary>
    public List<int>? BanHeroMetaId { get; set; }

    public Deck? DefDeck { get; set; }
}
