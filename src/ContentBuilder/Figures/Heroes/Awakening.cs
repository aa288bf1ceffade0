namespace ContentBuilder.Figures.Heroes;

/// <summary>What changes when a hero awakens, beside the gold that all of them get: a glory, richer cloth, a cape, perhaps the hat's colour.</summary>
internal sealed record Awakening(string Name, Glory Glory, string Cloth, string? Cape, string? HatColor = null)
{
    private const string Gold = "#FFD24A";

    private static readonly Awakening[] Changes =
    [
        new("Pip", Glory.Wings, "#E0263F", "#FFF4E0"),
        new("Marla", Glory.Stars, "#2F48C8", "#FF8FC0", "#2F48C8"),
        new("Bram", Glory.Sun, "#D8402F", "#C82A48", "#FFE08A"),
        new("Fern", Glory.Petals, "#1FA870", "#FF9CC4"),
        new("Nyx", Glory.Stars, "#43288E", "#F0509A"),
        new("Otto", Glory.Wings, "#C82A48", "#2F8FE8"),
        new("Sela", Glory.Wings, "#2450D0", "#2F6FE8", "#FFFFFF"),
        new("Toby", Glory.Petals, "#178F5E", "#E8434A", "#178F5E"),
        new("Rosa", Glory.Petals, "#E82F62", "#B02458"),
        new("Leo", Glory.Sun, "#FFF6E4", "#7A2FD0"),
        new("Luna", Glory.Stars, "#4A2FB8", "#E7C8FF"),
        new("Finn", Glory.Wings, "#FFFFFF", "#D82A48", "#2446B8"),
        new("Hazel", Glory.Stars, "#B82A58", "#3A48B8", "#B82A58"),
        new("Viola", Glory.Wings, "#7A24C8", "#F0509A", "#7A24C8"),
        new("Juno", Glory.Sun, "#B81840", "#FF9A2E", Gold),
        new("Clover", Glory.Petals, "#0F8060", "#7A2FD0", "#FFF6E4"),
        new("Bolt", Glory.Sun, "#2F6FE8", "#E8434A", "#2FB0FF"),
        new("Mina", Glory.Wings, "#FFF4FA", "#7A24C8", "#FFF4FA"),
        new("Coral", Glory.Sun, "#3F6FF0", "#FF8FC0"),
        new("Barley", Glory.Petals, "#E8434A", "#1F9A58"),
        new("Wick", Glory.Wings, "#9A5CF0", null),
    ];

    /// <summary>All heroes who can awaken, as they look then.</summary>
    public static IEnumerable<Hero> All => Changes.Select(static change => change.Dress(Roster.All.Single(hero => hero.Name == change.Name)));

    private Hero Dress(Hero hero) => hero with
    {
        Glory = Glory,
        Cloth = Cloth,
        Trim = hero.Suit is Suit.Sailor or Suit.Dungarees or Suit.Tub ? hero.Trim : Gold,
        Cape = Cape,
        HatColor = HatColor ?? hero.HatColor,
        Boots = Gold,
    };
}
