namespace QvApiModels.League;

/// <summary>A team for the league, which allows no helper.</summary>
public sealed class Deck
{
    public string? Name { get; set; }

    /// <summary>Inventory slots by place in the team; 0 leaves a place empty.</summary>
    public List<long>? HeroIds { get; set; }
}
