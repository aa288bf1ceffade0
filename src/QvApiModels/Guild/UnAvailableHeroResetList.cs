namespace QvApiModels.Guild;

/// <summary>The answer to GET /guild/deck/unavailable/hero-list.</summary>
public sealed class UnAvailableHeroResetList
{
    public List<long>? AttackHeroIds { get; set; }
    public List<long>? DefenderHeroIds { get; set; }
}
