namespace Game.Features.Decks;

/// <summary>A troop in the form that all modes share: by place the hero's slot in the inventory and its unit, 0 for an empty place.</summary>
public sealed class DeckAdapter
{
    public const int Size = 5;

    public string Name { get; init; } = "";

    public List<long> HeroIds { get; init; } = [.. new long[Size]];

    public List<int> HeroMetaIds { get; init; } = [.. new int[Size]];

    /// <summary>0 for nobody.</summary>
    public int HelperId { get; set; }

    public DeckAdapter Copy() => new() { Name = Name, HeroIds = [.. HeroIds], HeroMetaIds = [.. HeroMetaIds], HelperId = HelperId };
}
