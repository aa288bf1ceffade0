using ContentBuilder.Art;
using ContentBuilder.Kit;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Posters;

/// <summary>The whole pages of the events: a scene from the tableau book, and the ground before it.</summary>
internal static class EventPages
{
    public const float Width = 712, Height = 1076;

    private const float Floor = 326;

    private static readonly Tone Rose = Tokens.Rose, Wheat = Tone.Of("#FFC445"), Sky = Tone.Of("#5CC4FF"), Mint = Tone.Of("#36B8A0"), Clover = Tone.Of("#63CC4A");

    private static readonly Dictionary<string, Action<SKCanvas>> Before = new()
    {
        ["first_steps"] = Grounds.Lawn(Clover, Palette.Snow, Tone.Of("#FF8FB8"), Palette.Yellow),
        ["partner_bram"] = Grounds.Stage(Palette.Yellow),
        ["partner_fern"] = Grounds.Lawn(Clover, Tone.Of("#FF8FB8"), Palette.Snow),
        ["partner_sela"] = Grounds.Stage(Palette.Blue),
        ["cake"] = Grounds.Table(Rose),
        ["fair"] = Grounds.Lawn(Wheat, Palette.Red, Palette.Snow),
        ["fair_shop"] = Grounds.Table(Wheat),
        ["comet"] = Grounds.Night,
        ["comet_shop"] = Grounds.Table(Palette.Navy),
        ["find_way"] = Grounds.Clouds(Sky),
        ["road"] = Grounds.Lawn(Palette.Purple, Palette.Yellow, Palette.Snow),
        ["busy_week"] = Grounds.Lawn(Mint, Palette.Snow, Palette.Yellow),
        ["league"] = Grounds.Stage(Palette.Red),
        ["clouds"] = Grounds.Clouds(Sky),
        ["forge"] = Grounds.Table(Tone.Of("#FF9A4A")),
        ["lodge"] = Grounds.Rug(Mint),
        ["tea_time"] = Grounds.Table(Palette.Blue),
        ["calendar"] = Grounds.Rug(Palette.Purple),
        ["welcome"] = Grounds.Stage(Palette.Red),
        ["tales"] = Grounds.Rug(Tone.Of("#8C62D8")),
        ["pantry"] = Grounds.Table(Tone.Of("#FF9A4A")),
        ["kites"] = Grounds.Clouds(Sky),
    };

    public static IEnumerable<Picture> All => Before.Select(static page => Page(page.Key, TableauBook.All[page.Key], page.Value))
        .Append(Placard.Of("event_bg_partner", Width, Height, Palette.Blue, Candidates));

    private static Picture Page(string name, Tableau scene, Action<SKCanvas> paintBefore) => Placard.Of($"event_bg_{name}", Width, Height, scene.Tone, c =>
    {
        c.At(-4, Floor - 430, 1, () => scene.Place(c));
        c.At(Width / 2, Floor, 1.06f, () => (name == "cake" ? Cake : scene.Play)(c));
        paintBefore(c);
    });

    /// <summary>Room on both sides: the two who bake it come nearer with every part.</summary>
    private static void Cake(SKCanvas c)
    {
        c.Halo(0, -120, 190, Palette.Sun, .9f);
        c.Standing("birthday_cake", 0, 2.1f);
    }

    /// <summary>Three who would like to be chosen, each on a stage of their own. The keys stand below their feet.</summary>
    private static void Candidates(SKCanvas c)
    {
        const float Stage = 740, Third = Width / 3;
        foreach (var (i, (name, icon, tone)) in new[] { ("Bram", "anvil", Palette.Yellow), ("Fern", "flower", Palette.Green), ("Sela", "shield", Palette.Blue) }.Index())
        {
            float x = (i + .5f) * Third, low = i == 1 ? 26 : 0;
            c.Inside(SKRect.Create(i * Third, 0, Third + 1, Height), () =>
            {
                Wallpaper.Draw(c, tone, new SKRect(0, 0, Width, Height), x, 420);
                c.Halo(x, 520, 230, Palette.Sun, .55f);
                using var beam = Shape.Svg($"M{x - 36},-20 L{x + 36},-20 L{x + 150},{Stage + 30} L{x - 150},{Stage + 30}Z");
                c.Flat(beam, SKColors.White.Fade(.26f), 10);
            });
            c.At(x, 282, 1, () => c.Shining(icon, 0, 0, 1.7f, -8 + (i * 8)));
            c.Ground(x, Stage + 66 + low, 250, .35f);
            c.Toy(Shape.Box(x - 108, Stage - 2 + low, 216, 62, 20), tone with { Light = tone.Base, Base = tone.Shade, Shade = tone.Deep }, 3.4f, 10);
            c.Toy(Shape.Oval(x, Stage + 4 + low, 108, 27), Palette.Cream with { Line = tone.Line }, 3.4f, 9);
        }
        for (int i = 1; i < 3; i++) c.Toy(Shape.Box((i * Third) - 7, -20, 14, Height + 40, 4), Palette.Gold, 2.6f, 6);
        foreach (var (name, i) in new[] { ("Bram", 0), ("Sela", 2), ("Fern", 1) }) c.Figure(name, (i + .5f) * Third, 1.42f, flip: i == 2, y: Stage + 8 + (i == 1 ? 26 : 0));
        Town.Bunting(c, -10, 96, Width / 2, 126, 22);
        Town.Bunting(c, Width / 2, 126, Width + 10, 96, 22);
    }
}
