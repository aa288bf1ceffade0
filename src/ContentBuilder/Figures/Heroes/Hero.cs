using ContentBuilder.Art;
using ContentBuilder.Kit;

namespace ContentBuilder.Figures.Heroes;

/// <summary>A hero is data: the rig turns these lines into a figure that moves, and into portraits.</summary>
/// <param name="Stars">At birth: the ground of the portrait. That of four stars suits everybody.</param>
internal sealed record Hero(int Number, string Name, Element Element, Role Role, int Stars = Hero.PlainStars)
{
    public const int PlainStars = 4;

    /// <summary>How much larger than other heroes this one is shown.</summary>
    public float Grow { get; init; } = 1;

    public Frame Frame { get; init; } = Frame.Regular;
    public Stance Stance { get; init; } = Stance.Ready;

    public string Skin { get; init; } = "#FFD3AE";
    public Skull Skull { get; init; }
    public EyeKind Eye { get; init; }
    public string Eyes { get; init; } = "#3C8BE8";
    public Mood Mood { get; init; }
    public bool Lashes { get; init; }
    public bool Elf { get; init; }
    public bool Freckles { get; init; }
    public Eyewear Eyewear { get; init; }

    public string Hair { get; init; } = "#8A4B2A";
    public Cut Cut { get; init; }
    public Tail Tail { get; init; }
    public Beard Beard { get; init; }
    public Hat Hat { get; init; }
    public string HatColor { get; init; } = "#FFCB3C";

    /// <summary>What grows or stands on the head anyway, and sticks out of the hat.</summary>
    public (Hat Hat, string Color) Under { get; init; } = (Hat.None, "#FFCB3C");

    public Suit Suit { get; init; }
    public string Cloth { get; init; } = "#FF6A5A";
    public string Trim { get; init; } = "#FFE9B8";
    public Sleeve Sleeve { get; init; }
    public string? SleeveColor { get; init; }
    public string? Gloves { get; init; }
    public string? Legs { get; init; } = "#4E6FB5";
    public string? Socks { get; init; }
    public Shoe Shoe { get; init; }
    public string Boots { get; init; } = "#8A5636";
    public string? Cape { get; init; }
    public Glory Glory { get; init; }
    public Regalia? Regalia { get; init; }

    public Gear Hand { get; init; }
    public Gear Off { get; init; }

    /// <summary>How fast and how far the hero moves, compared with others.</summary>
    public float Pace { get; init; } = 1;
    public float Vigour { get; init; } = 1;
    public string Idle { get; init; } = "idle";
    public string Attack { get; init; } = "slash";
    public string Skill { get; init; } = "slash_big";
    public string Win { get; init; } = "win";
}
