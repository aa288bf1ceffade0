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

        // The captain of the bay.
        ("costume_01", Of("Pip") with
        {
            Hat = Hat.Plume, HatColor = "#2F5FB8", Suit = Suit.Coat, Cloth = "#2F5FB8", Trim = "#FFD24A", Legs = "#FFF4E0", Boots = "#43306E", Cape = null,
            Hand = Gear.Cutlass,
        }),

        // Out in pyjamas.
        ("costume_01", Of("Drip") with { Hat = Hat.Nightcap, HatColor = "#8E7BE8", Suit = Suit.Gown, Cloth = "#C9E4FF", Trim = "#FFFFFF", Legs = "#8E7BE8", Hand = Gear.Candle }),

        // The champion of roses.
        ("costume_01", Of("Leo") with
        {
            Hat = Hat.Wreath, Suit = Suit.Uniform, Cloth = "#FFFFFF", Trim = "#E8434A", Legs = "#5A3FA8", Boots = "#B8862E", Cape = "#E8434A",
        }),

        // The head chef.
        ("costume_01", Of("Pepper") with { Hat = Hat.Toque, HatColor = "#FFFFFF", Suit = Suit.Uniform, Cloth = "#FFFFFF", Trim = "#E8434A", Legs = "#43306E", Hand = Gear.Ladle }),
    ];

    /// <summary>What heroes wear on special days, on their portraits only.</summary>
    public static readonly (string Day, Hero Hero)[] Festive =
    [
        // In the Long Night everybody may wear what Old Hush wears all year.
        .. new[] { "Nyx", "Moss", "Pepper", "Drip", "Bolt" }.Select(Of).Select(static hero => ("longnight", hero with { Hat = Hat.Nightcap, HatColor = hero.Cloth, Under = (hero.Hat, hero.HatColor) })),

        // Flowers for the first kites, straw against the sun, and a party hat for the Great Lantern's birthday.
        .. new[] { "Toby", "Rosa", "Hazel", "Clover", "Viola" }.Select(Of).Select(static hero => ("kitespring", hero with { Hat = Hat.Wreath })),
        .. new[] { "Pip", "Marla", "Otto", "Sela", "Luna" }.Select(Of).Select(static hero => ("seaside", hero with { Hat = Hat.Straw, HatColor = hero.Cloth })),
        .. new[] { "Bram", "Finn", "Gus", "Juno", "Mina" }.Select(Of).Select(static hero => ("lanternday", hero with { Hat = Hat.Wizard, HatColor = hero.Trim })),
    ];

    private static Hero Of(string name) => Roster.All.SingleOrDefault(hero => hero.Name == name)
        ?? throw new InvalidOperationException($"Outfits.cs dresses '{name}', and All in Roster.cs has no hero of that name");
}
