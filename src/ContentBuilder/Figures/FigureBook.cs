using ContentBuilder.Figures.Heroes;

namespace ContentBuilder.Figures;

/// <summary>All figures, under the names by which the game asks for them.</summary>
internal static class FigureBook
{
    public static readonly Figure[] All = [.. Roster.All.Select(Normal)];

    private static Figure Normal(Hero hero)
    {
        string name = $"u{hero.Number:000}_{hero.Name.ToLowerInvariant()}";
        return new Figure($"Unit/{hero.Role.ToString().ToLowerInvariant()}/{name}/sd/normal/{name}_sd_normal_SkeletonData", hero.ToString(), () => HeroRig.Build(hero));
    }
}
