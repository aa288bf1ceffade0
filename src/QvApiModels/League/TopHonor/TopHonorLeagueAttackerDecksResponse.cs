namespace QvApiModels.League.TopHonor;

/// <summary>The answer to GET /league/top-honor/league/deck/attack.</summary>
public sealed class TopHonorLeagueAttackerDecksResponse
{
    public List<long>? UsedHeroes { get; set; }
    public List<int>? BanHeroMetaId { get; set; }
}
