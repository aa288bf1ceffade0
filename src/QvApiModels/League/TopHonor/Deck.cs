namespace QvApiModels.League.TopHonor;

/// <summary>A team for any top-honor battle, which allows no helper.</summary>
public sealed class Deck
{
    public string? Name { get; set; }

    /// <summary>Inventory slots by place in the team; 0 leaves a place empty.</summary>
    public List<long>? HeroIds { get; set; }
}
