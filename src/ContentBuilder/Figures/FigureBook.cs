using ContentBuilder.Art;
using ContentBuilder.Figures.Helpers;
using ContentBuilder.Figures.Heroes;
using ContentBuilder.Figures.Market;
using ContentBuilder.Figures.Monsters;
using ContentBuilder.Figures.Town;
using ContentBuilder.Kit;

namespace ContentBuilder.Figures;

/// <summary>All figures, under the names by which the game asks for them.</summary>
internal static class FigureBook
{
    public const int FirstMonster = 100;

    public static readonly Figure[] All =
    [
        .. Roster.All.Concat(Roster.Foes).Select(static hero => Dressed(hero, "normal")),
        .. Awakening.All.Select(static hero => Dressed(hero, "awaken") with { Title = $"{hero.Name} ★" }),
        .. Bestiary.All.Select(static monster => new Figure(Unit(monster.Role, FirstMonster + monster.Number, monster.Name, "normal"), monster.ToString(), monster.ToPuppet) { Title = monster.Name, Color = (Element)(monster.Number % 5) }),
        .. Menagerie.All.Select(static helper => helper.Figure),
        .. Townsfolk.Figures,
        .. Customers.Figures,
        .. StallRig.Figures,
        .. Guises.Figures,
    ];

    /// <summary>Screens that show a hero large ask for an illustration, which is the battle's figure again.</summary>
    private static Figure Dressed(Hero hero, string costume) => new(Unit(hero.Role, hero.Number, hero.Name, costume), hero.ToString(), () => HeroRig.Build(hero))
    {
        OtherPaths = [Unit(hero.Role, hero.Number, hero.Name, costume, "illust")],
        Title = hero.Name,
        Color = hero.Element,
    };

    private static string Unit(Role role, int number, string name, string costume, string style = "sd")
    {
        string id = $"u{number:000}_{name.Replace(" ", "", StringComparison.Ordinal).ToLowerInvariant()}";
        return $"Unit/{role.ToString().ToLowerInvariant()}/{id}/{style}/{costume}/{id}_{style}_{costume}_SkeletonData";
    }
}
