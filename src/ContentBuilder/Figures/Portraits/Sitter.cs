using ContentBuilder.Art;
using ContentBuilder.Figures.Heroes;
using ContentBuilder.Figures.Monsters;
using ContentBuilder.Figures.Puppets;

namespace ContentBuilder.Figures.Portraits;

/// <summary>Somebody whose portraits are painted.</summary>
/// <param name="Id">What their names begin with.</param>
/// <param name="Ground">The colour behind the figure.</param>
/// <param name="Build">Puts the figure together.</param>
internal sealed record Sitter(string Id, Tone Ground, Func<Puppet> Build)
{
    /// <summary>A monster comes in every colour, so the ground of the plain one has none of them.</summary>
    private static readonly Tone Twilight = Tone.Of("#9C9EE6");

    /// <summary>What their names end with: a costume, which also gives a foe its colour, or a special day.</summary>
    public string Dress { get; init; } = "";

    /// <summary>The grade whose ground lies behind the figure. That of four stars suits everybody.</summary>
    public int Stars { get; init; } = Hero.PlainStars;

    public static IEnumerable<Sitter> Heroes => Roster.All.Select(static hero => Of(hero, ""));

    public static IEnumerable<Sitter> Costumed => Outfits.Costumes.Select(static outfit => Of(outfit.Hero, "_" + outfit.Costume));

    public static IEnumerable<Sitter> Festive => Outfits.Festive.Select(static outfit => Of(outfit.Hero, "_" + outfit.Day));

    public static IEnumerable<Sitter> Foes =>
    [
        .. Bestiary.All.Select(static monster => new Sitter($"u{FigureBook.FirstMonster + monster.Number}", Twilight, monster.ToPuppet)),
        .. Roster.Foes.Select(static foe => new Sitter($"u{foe.Number}", Twilight, () => HeroRig.Build(foe))),
    ];

    /// <summary>Each foe in the five colours that it fights in.</summary>
    public static IEnumerable<Sitter> ColoredFoes => FigureBook.Elements.SelectMany(static (element, i) => (Sitter[])
    [
        .. Bestiary.All.Select(monster => new Sitter($"u{FigureBook.FirstMonster + monster.Number}", Palette.Of(element), monster.Of(element).ToPuppet) { Dress = $"_costume_{i + 1:00}" }),
        .. Roster.Foes.Select(foe => new Sitter($"u{foe.Number}", Palette.Of(element), () => FigureBook.Dyed(foe, element)) { Dress = $"_costume_{i + 1:00}" }),
    ]);

    public static IEnumerable<Sitter> Guises => Monsters.Guises.All.Select(static guise => new Sitter($"c{guise.Number:000}", Twilight, guise.ToPuppet));

    private static Sitter Of(Hero hero, string dress) => new($"u{hero.Number:000}", Palette.Of(hero.Element), () => HeroRig.Build(hero)) { Dress = dress, Stars = hero.Stars };
}
