namespace QvApiModels.League.TopHonor;

/// <summary>The answer to GET /league/top-honor/tournament/deck/attack.</summary>
public sealed class GetAttackDeckResponse
{
    /// <summary>Inventory slots of the heroes that have had their attack at this level.</summary>
    public List<long>? UsedHeroIds { get; set; } = [];
}
