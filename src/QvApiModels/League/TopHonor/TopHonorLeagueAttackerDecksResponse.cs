namespace QvApiModels.League.TopHonor;

/// <summary>The answer to GET /league/top-honor/league/deck/attack.</summary>
public sealed class TopHonorLeagueAttackerDecksResponse
{
    /// <summary>Inventory slots of the heroes that have had their attack.</summary>
    public List<long>? UsedHeroes { get; set; }

    /// <summary>The units that may not play this season.</summary>
    public List<int>? BanHeroMetaId { get; set; }
}
