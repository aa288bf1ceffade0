using ContentBuilder.Art;

namespace ContentBuilder.Figures;

/// <summary>A hero is data: the rig turns these lines into a portrait and a full figure.</summary>
internal sealed record Hero(string Name, Element Element, Role Role, int Stars, int Level)
{
    public string Skin { get; init; } = "#FFD3AE";
    public string Hair { get; init; } = "#8A4B2A";
    public string Eyes { get; init; } = "#3C8BE8";
    public Cut Cut { get; init; } = Cut.Tousled;
    public Tail Tail { get; init; } = Tail.Short;
    public Mood Mood { get; init; } = Mood.Happy;
    public Hat Hat { get; init; }
    public string HatColor { get; init; } = "#FFCB3C";
    public Frame Frame { get; init; }
    public Suit Suit { get; init; } = Suit.Tunic;
    public string Cloth { get; init; } = "#FF6A5A";
    public string Trim { get; init; } = "#FFE9B8";
    public string Legs { get; init; } = "#4E6FB5";
    public string Boots { get; init; } = "#8A5636";
    public string? Cape { get; init; }
    public Gear Hand { get; init; } = Gear.Sword;
    public Gear Off { get; init; } = Gear.None;
    public bool Beard { get; init; }
    public bool Elf { get; init; }
    public bool Freckles { get; init; }
    public bool Glasses { get; init; }
}
