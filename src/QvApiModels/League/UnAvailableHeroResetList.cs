namespace QvApiModels.League;

/// <summary>The answer to GET /league/deck/unavailable/hero-list.</summary>
public sealed class UnAvailableHeroResetList
{
    public List<long>? DefenderHeroIds { get; set; }
}
