using ContentBuilder.Art;
using ContentBuilder.Figures;
using ContentBuilder.Icons;
using ContentBuilder.Kit;
using ContentBuilder.Posters;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Atlases;

/// <summary>The small pictures of the events' screens.</summary>
internal static class EventSprites
{
    private static readonly SKColor Unlit = SKColor.Parse("#8C8CD0");

    private static readonly string[] Guides = ["Bram", "Fern", "Sela"];

    public static IEnumerable<Sprite> All() =>
    [
        Sprite.Icon("event_kitepass", 96, KitePass),
        Sprite.Icon("event_mission_kite_point", 72, StepBadge),
        Sprite.Icon("event_find_way_prize", 128, static c => Prize(c, "Nyx")),
        new("event_find_way_rule", 600, 280, FindWayRule),
        .. States("event_part", "lantern"),
        .. States("event_prize", "chest_gold"),
        .. Guides.Select(static guide => Sprite.Icon($"event_guide_{guide.ToLowerInvariant()}", 180, c => Cast.Face(c, guide))),
    ];

    private static void KitePass(SKCanvas c) => c.At(0, 0, 1, () =>
    {
        c.Toy(Shape.Box(-36, -45, 72, 90, 12), Palette.Gold, 4, 5);
        c.Toy(Shape.Box(-29, -38, 58, 76, 8), Palette.Blue with { Base = Palette.Blue.Light, Shade = Palette.Blue.Base }, 2, 8);
        c.Thing("kite", -2, 1, .66f);
    }, -8);

    private static void StepBadge(SKCanvas c)
    {
        c.Toy(Shape.Star(0, 0, 50, 43, 12, 6), Palette.Gold, 4, 6);
        c.Toy(Shape.Oval(0, 0, 35, 35), Palette.Blue, 3, 8);
    }

    /// <summary>Whoever is in front goes where their like stands.</summary>
    private static void FindWayRule(SKCanvas c)
    {
        c.Toy(Shape.Box(6, 5, 588, 266, 24), Palette.Blue, 3, 6);
        c.Inside(Shape.Box(12, 11, 576, 250, 17), () =>
        {
            c.At(-60, -764, 1, () => Crossroads.Paint(c));
            c.Figure("granny", 118, .82f, y: 214);
            c.Figure("granny", 300, 1, flip: true, y: 240);
            c.Figure("postie", 482, .82f, flip: true, y: 214);
            c.At(204, 140, 1, () => c.Toy(Shape.Round(5, (30, -13), (0, -13), (0, -32), (-34, 0), (0, 32), (0, 13), (30, 13)), Palette.Red, 3.4f, 6));
        });
    }

    private static void Prize(SKCanvas c, string hero)
    {
        c.Toy(Shape.Star(0, 0, 52, 46, 14, 4), Palette.Gold, 2.6f, 5);
        c.At(0, 0, .8f, () => Likeness.Face(c, Troupe.Awakened(hero)));
        foreach (int place in new[] { -2, 2, -1, 1, 0 }) c.At(place * 16, 41 - (place * place * 1.8f), .2f, () => Stars.Star(c, Palette.Purple));
    }

    private static IEnumerable<Sprite> States(string name, string icon) =>
    [
        Sprite.Icon($"{name}_open", 110, c =>
        {
            c.Halo(0, 0, 56, Palette.Yellow.Base);
            c.Thing(icon, 0, 0, .88f);
        }),
        Sprite.Icon($"{name}_locked", 110, c =>
        {
            Scenery.Lit(c, Unlit, () => c.Thing(icon, 0, 0, .88f));
            c.At(26, 26, .48f, () => SocialIcons.Lock(c));
        }),
        Sprite.Icon($"{name}_closed", 110, c =>
        {
            Scenery.Tinted(c, Palette.Cream.Shade, .35f, () => c.Thing(icon, 0, 0, .88f));
            c.At(22, 26, 1, () => c.Toy(Shape.Svg(Signs.Tick), Palette.Green, 3.6f, 4));
        }),
    ];
}
