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
    /// <summary>A monster comes in every colour, so its ground has none of them.</summary>
    private static readonly Tone Twilight = Tone.Of("#9C9EE6");

    public static IEnumerable<Sitter> Heroes => Roster.All.Select(static hero => new Sitter($"u{hero.Number:000}", Palette.Of(hero.Element), () => HeroRig.Build(hero)));

    public static IEnumerable<Sitter> Foes =>
    [
        .. Bestiary.All.Select(static monster => new Sitter($"u{FigureBook.FirstMonster + monster.Number}", Twilight, monster.ToPuppet)),
        .. Roster.Foes.Select(static foe => new Sitter($"u{foe.Number}", Twilight, () => HeroRig.Build(foe))),
    ];

    public static IEnumerable<Sitter> Guises => Monsters.Guises.All.Select(static guise => new Sitter($"c{guise.Number:000}", Twilight, guise.ToPuppet));
}
