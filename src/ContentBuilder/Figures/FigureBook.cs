using ContentBuilder.Art;
using ContentBuilder.Figures.Helpers;
using ContentBuilder.Figures.Heroes;
using ContentBuilder.Figures.Market;
using ContentBuilder.Figures.Monsters;
using ContentBuilder.Figures.Puppets;
using ContentBuilder.Figures.Town;
using ContentBuilder.Illustrations;
using ContentBuilder.Kit;

namespace ContentBuilder.Figures;

/// <summary>All figures, under the names by which the game asks for them.</summary>
internal static class FigureBook
{
    public const int FirstMonster = 100;

    /// <summary>In the game's order: the first costume of a monster is its red one.</summary>
    public static readonly Element[] Elements = [Element.Red, Element.Yellow, Element.Green, Element.Blue, Element.Purple];

    public static readonly Figure[] All =
    [
        .. Roster.All.Select(static hero => Dressed(hero, "normal")),
        .. Roster.Foes.Select(static foe => Dressed(foe, "normal") with
        {
            Dresses = Dresses(foe.Role, foe.Number, foe.Name, element => () => Dyed(foe, element)),
        }),
        .. Awakening.All.Select(static hero => Dressed(hero, "awaken") with { Title = $"{hero.Name} ★" }),
        .. Outfits.Costumes.Select(static outfit => Dressed(outfit.Hero, outfit.Costume)),
        .. IllustrationBook.Figures,
        .. Bestiary.All.Select(static monster => new Figure(Unit(monster.Role, FirstMonster + monster.Number, monster.Name, "normal"), monster.ToString(), monster.ToPuppet)
        {
            Title = monster.Name,
            Color = (Element)(monster.Number % 5),
            Dresses = Dresses(monster.Role, FirstMonster + monster.Number, monster.Name, element => monster.Of(element).ToPuppet),
        }),
        .. Menagerie.All.Select(static helper => helper.Figure),
        .. Townsfolk.Figures,
        .. Customers.Figures,
        .. StallRig.Figures,
        .. Guises.Figures,
    ];

    public static Puppet Dyed(Hero foe, Element element) => HeroRig.Build(foe with { Cloth = Dye.Of(element, foe.Cloth), HatColor = Dye.Of(element, foe.HatColor) });

    /// <summary>Screens that show a hero large ask for an illustration. Until that form is painted, it is the battle's figure again.</summary>
    private static Figure Dressed(Hero hero, string costume) => new(Unit(hero.Role, hero.Number, hero.Name, costume), hero.ToString(), () => HeroRig.Build(hero))
    {
        OtherPaths = IllustrationBook.Has(hero, costume) ? [] : [Unit(hero.Role, hero.Number, hero.Name, costume, "illust")],
        Title = hero.Name,
        Color = hero.Element,
        Stars = hero.Stars,
    };

    private static (string Path, Func<Puppet> Build)[] Dresses(Role role, int number, string name, Func<Element, Func<Puppet>> build) =>
        [.. Elements.Select((element, i) => (Unit(role, number, name, $"costume_{i + 1:00}"), build(element)))];

    public static string Unit(Role role, int number, string name, string costume, string style = "sd")
    {
        string id = $"u{number:000}_{name.Replace(" ", "", StringComparison.Ordinal).ToLowerInvariant()}";
        return $"Unit/{role.ToString().ToLowerInvariant()}/{id}/{style}/{costume}/{id}_{style}_{costume}_SkeletonData";
    }
}
