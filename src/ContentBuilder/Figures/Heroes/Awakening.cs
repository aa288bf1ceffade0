namespace ContentBuilder.Figures.Heroes;

/// <summary>Awakened heroes wear ivory trimmed with their old colour, a golden cape and golden boots. Face, hat and gear stay, so that one knows them.</summary>
internal static class Awakening
{
    private const string Ivory = "#FFF4DC", Gold = "#FFC83C";

    /// <summary>Those born with one or two stars.</summary>
    private static readonly int[] NeverAwakened = [14, 16, 18, 19];

    public static readonly Hero[] All = [.. Roster.All.Where(static hero => !NeverAwakened.Contains(hero.Number)).Select(Dress)];

    private static Hero Dress(Hero hero) => hero with { Cloth = Ivory, Trim = hero.Cloth, SleeveColor = hero.Cloth, Cape = Gold, Boots = Gold };
}
