using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Icons;

/// <summary>Skills: a mark that says what happens on the colour of the hero who does it. Every mark exists in every colour.</summary>
internal static class SkillIcons
{
    private static readonly (string Name, string Outline)[] Signs =
    [
        ("sword", Marks.Sword), ("shield", Marks.Shield), ("puzzle", Marks.Puzzle), ("cross", Marks.Cross), ("star", Marks.StarOutline), ("crown", Marks.Crown),
        ("paw", Marks.Paw), ("moon", Marks.Moon), ("heart", Marks.Heart), ("bolt", Marks.Bolt), ("eye", Marks.Eye), ("leaf", Marks.Leaf), ("drop", Marks.Drop),
        ("flame", Marks.Flame), ("wing", Marks.Wing), ("up", Marks.Up), ("cup", Marks.Cup), ("flag", Marks.Flag),
    ];

    public static IEnumerable<Icon> All =>
        from sign in Signs
        from element in Enum.GetValues<Element>()
        select new Icon($"skill_{sign.Name}_{element.ToString().ToLowerInvariant()}", c => Draw(c, Palette.Of(element), sign.Outline));

    private static void Draw(SKCanvas c, Tone t, string outline)
    {
        using var rim = Shape.Box(-45, -45, 90, 90, 24);
        c.Toy(rim, Palette.Gold, 4, 6);
        using var plate = Shape.Box(-37, -37, 74, 74, 18);
        c.Rim(plate, Palette.Gold.Line, 3);
        using (var light = Ink.Glow(-8, -12, 62, t.Light, t.Base, t.Shade, t.Deep)) c.DrawPath(plate, light);
        c.Inside(plate, () =>
        {
            for (int i = 0; i < 8; i++) c.At(0, 0, 1, () => c.Flat(Shape.Round(1, (0, 0), (-9, -70), (9, -70)), SKColors.White.Fade(.16f)), i * 45 + 12);
            Brush.Edge(c, plate, t.Line.Fade(.5f), -2, -4, 5);
        });
        using var sign = Shape.Svg(outline);
        c.At(0, 1, 1.28f, () => Marks.Emboss(c, sign, t, SKColors.White));
        c.Gloss(plate, .4f);
    }
}
