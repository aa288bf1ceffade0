namespace ContentBuilder.Figures.Heroes;

/// <summary>Heroes in other clothes. Names are those by which the tables ask.</summary>
internal static class Outfits
{
    /// <summary>Costumes that a player can own, by the hero's costume of that number.</summary>
    public static readonly (string Costume, Hero Hero)[] Costumes =
    [
        // The midnight magician.
        ("costume_01", Of("Nyx") with
        {
            Hat = Hat.TopHat, HatColor = "#2B2F6B", Suit = Suit.Uniform, Cloth = "#2B2F6B", Trim = "#FFD24A", Gloves = "#FFFFFF", Legs = "#FFF4E0",
            Boots = "#43306E", Cape = "#E8434A", Hand = Gear.Cards,
        }),
    ];

    /// <summary>What heroes wear on special days, on their portraits only.</summary>
    public static readonly (string Day, Hero Hero)[] Festive =
    [
        // In the Long Night everybody may wear what Old Hush wears all year.
        .. new[] { "Nyx", "Moss", "Pepper", "Drip", "Bolt" }.Select(Of).Select(static hero => ("longnight", hero with { Hat = Hat.Nightcap, HatColor = hero.Cloth })),
    ];

    private static Hero Of(string name) => Roster.All.Single(hero => hero.Name == name);
}
