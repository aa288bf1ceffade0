using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Icons;

/// <summary>
/// What works by itself, and the skills of monsters: a white mark on a hexagon in the holder's colour. Every mark exists in every colour.
/// A hero's own skill is a <see cref="Skills.SkillScene"/>.
/// </summary>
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
        using var rim = Shape.Regular(0, 0, 52, 6, 13);
        c.Toy(rim, Palette.Steel, 4, 5);
        using var plate = Shape.Regular(0, 0, 44, 6, 10);
        c.Rim(plate, t.Line, 2.6f);
        using (var light = Ink.Glow(-8, -14, 62, t.Light, t.Base, t.Shade, t.Deep)) c.DrawPath(plate, light);
        c.Inside(plate, () => Brush.Edge(c, plate, t.Line.Fade(.5f), -2, -4, 5));
        using var sign = Shape.Svg(outline);
        c.At(0, 1, 1.3f, () => Marks.Emboss(c, sign, t, SKColors.White));
    }
}
