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
    private const int FirstMonster = 100;

    public static readonly Figure[] All =
    [
        .. Roster.All.Concat(Roster.Foes).Select(static hero => new Figure(Unit(hero.Role, hero.Number, hero.Name, "normal"), hero.ToString(), () => HeroRig.Build(hero)) { Title = hero.Name, Color = hero.Element }),
        .. Bestiary.All.Select(static monster => new Figure(Unit(monster.Role, FirstMonster + monster.Number, monster.Name, "normal"), monster.ToString(), monster.ToPuppet) { Title = monster.Name, Color = (Element)(monster.Number % 5) }),
        .. Menagerie.All.Select(static helper => helper.Figure),
        .. Townsfolk.Figures,
        .. Customers.Figures,
        .. StallRig.Figures,
    ];

    private static string Unit(Role role, int number, string name, string costume)
    {
        string id = $"u{number:000}_{name.Replace(" ", "", StringComparison.Ordinal).ToLowerInvariant()}";
        return $"Unit/{role.ToString().ToLowerInvariant()}/{id}/sd/{costume}/{id}_sd_{costume}_SkeletonData";
    }
}
