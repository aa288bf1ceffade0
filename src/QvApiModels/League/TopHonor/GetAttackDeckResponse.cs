namespace QvApiModels.League.TopHonor;

/// <summary>The answer to GET /league/top-honor/tournament/deck/attack.</summary>
public sealed class GetAttackDeckResponse
{
    public List<long>? UsedHeroIds { get; set; } = [];
}
