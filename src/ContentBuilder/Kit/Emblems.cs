using ContentBuilder.Art;
using ContentBuilder.Board;
using ContentBuilder.Icons;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>Leagues, difficulties, guild marks and results. Numbers and words are left to the game, which knows the language.</summary>
internal static class Emblems
{
    public static readonly (string Name, Tone Tone)[] Leagues =
    [
        ("bronze", Frames.Bronze), ("silver", Palette.Steel), ("gold", Palette.Gold), ("dia", Palette.Blue), ("master", Palette.Purple), ("champion", Palette.Red),
    ];

    /// <summary>Crest of a league: the higher, the more it wears (leaves, wings, crown).</summary>
    public static void League(SKCanvas c, Tone t, int step)
    {
        if (step >= 2)
            foreach (float s in new[] { 1f, -1f })
                c.At(0, 0, 1, () =>
                {
                    var feathers = step >= 4 ? Palette.Gold : Palette.Snow;
                    c.Toy(Shape.Svg("M20,-4 C26,-22 38,-34 50,-36 C48,-28 50,-22 48,-16 C46,-12 46,-8 44,-2 C42,2 40,8 34,12 C30,16 26,18 20,18Z"), feathers, 3.4f, 6);
                    c.Line("M47,-17 C42,-15 38,-12 35,-8 M43,-2 C39,-1 36,1 33,4", feathers.Deep.Fade(.7f), 2);
                }, 0, s < 0);
        if (step >= 1)
            foreach (float s in new[] { 1f, -1f })
                c.At(0, 4, 1, () =>
                {
                    for (int i = 0; i < 4; i++)
                    {
                        float a = (78 - (i * 21)) * MathF.PI / 180;
                        c.At(MathF.Cos(a) * 39, MathF.Sin(a) * 39, .78f, () => c.Toy(Shape.Svg("M0,11 C-8,4 -7,-9 2,-14 C10,-6 8,5 0,11Z"), Palette.Green, 3, 4), 70 - (i * 21));
                    }
                }, 0, s < 0);
        using (var shield = Shape.Svg("M0,-34 C12,-28 24,-26 33,-27 C36,10 22,32 0,44 C-22,32 -36,10 -33,-27 C-24,-26 -12,-28 0,-34Z"))
        {
            c.Toy(shield, t, 4, 9, .4f);
            using var field = Shape.Move(shield, 0, 3, .72f, .72f);
            c.Toy(field, t with { Light = t.Shade, Base = Ink.Mix(t.Shade, t.Deep, .6f), Shade = t.Deep }, 2.2f, 6);
            c.Inside(field, () =>
            {
                for (int i = 0; i < 10; i++) c.At(0, 5, 1, () => c.Flat(Shape.Round(1, (0, 0), (-7, -50), (7, -50)), t.Light.Fade(.3f)), i * 36);
                Brush.Edge(c, field, t.Line.Fade(.5f), 0, 3, 5);
            });
            foreach (var (x, y) in new[] { (-27.5f, -21f), (27.5f, -21f), (0f, 36.5f) }) c.Toy(Shape.Oval(x, y, 2.6f, 2.6f), Palette.Cream, 1.2f);
        }
        using (var star = Shape.Star(0, 5, 18, 9, 5, 3.4f))
        {
            c.Drop(star, 2.4f, .4f);
            c.Toy(star, Palette.Yellow, 2.6f, 3, .4f);
        }
        if (step < 3) return;
        using var crown = Shape.Move(Shape.Svg(Icons.Marks.Crown), 0, 0, .9f, .78f, 0, -34);
        c.Toy(crown, Palette.Gold, 3.2f, 4, .3f);
        if (step < 4) return;
        foreach (var (x, tone) in new[] { (-9f, Palette.Blue), (0f, Palette.Red), (9f, Palette.Blue) }) c.Toy(Shape.Oval(x, -28, 2.5f, 2.5f), tone, 1.2f);
    }

    /// <summary>Wax seal with one flame for each step of difficulty.</summary>
    public static void Difficulty(SKCanvas c, int step)
    {
        var t = step switch { 1 => Palette.Green, 2 => Palette.Blue, 3 => Palette.Yellow, 4 => Palette.Red, _ => Palette.Purple };
        using (var seal = Shape.Star(0, 0, 46, 41, 11, 8)) c.Toy(seal, t, 4.4f, 9);
        c.Rim(Shape.Oval(0, 0, 32, 32), t.Deep.Fade(.7f), 3);
        float size = step < 3 ? .72f : .55f;
        for (int i = 0; i < step; i++)
        {
            // Up to three stand in a row; more form two rows.
            int row = step > 3 && i >= (step + 1) / 2 ? 1 : 0, first = row == 0 ? 0 : (step + 1) / 2, count = step <= 3 ? step : row == 0 ? (step + 1) / 2 : step - (step + 1) / 2;
            float x = (i - first - (count - 1) / 2f) * 30 * size * 1.18f, y = step <= 3 ? 0 : row * 26 - 13;
            using var flame = Shape.Svg(Icons.Marks.Flame);
            c.At(x, y, size, () => Icons.Marks.Emboss(c, flame, t, SKColors.White));
        }
    }

    /// <summary>Golden frame round a guild's mark.</summary>
    public static void GuildFrame(SKCanvas c)
    {
        using var outer = Shape.Regular(0, 0, 49, 8, 10, 22.5f);
        c.Toy(outer, Palette.Gold, 4, 7, .2f);
        c.Toy(Shape.Regular(0, 0, 39, 8, 8, 22.5f), Palette.Cream, 2.6f, 6);
    }

    /// <summary>Guilds choose from simple devices on coloured shields.</summary>
    public static void GuildMark(SKCanvas c, Tone t, Action<SKCanvas> device)
    {
        using var shield = Shape.Svg("M0,-40 C13,-33 27,-31 37,-32 C40,8 25,32 0,44 C-25,32 -40,8 -37,-32 C-27,-31 -13,-33 0,-40Z");
        c.Toy(shield, t, 4.2f, 10);
        device(c);
    }

    /// <summary>Laurel with a device for the end of a battle: trophy for a win, a nightcap moon for a defeat.</summary>
    public static void Result(SKCanvas c, bool won, int stars)
    {
        var leaf = won ? Palette.Green : Palette.Stone;
        c.Halo(0, 0, 50, won ? Palette.Sun : Palette.Stone.Light, .8f);
        foreach (float s in new[] { 1f, -1f })
            c.At(0, 2, 1, () =>
            {
                for (int i = 0; i < 6; i++)
                {
                    float turn = 74 - i * 24, a = turn * MathF.PI / 180;
                    c.At(MathF.Cos(a) * 40, MathF.Sin(a) * 38, .86f, () => c.Toy(Shape.Svg("M0,10 C-7,4 -6,-8 2,-13 C9,-6 7,4 0,10Z"), leaf, 2.4f, 4), turn - 8);
                }
            }, 0, s < 0);
        if (won) c.At(0, 0, .56f, () => PlaceIcons.Trophy(c));
        else c.At(-3, 0, .62f, () => SocialIcons.Sleep(c));
        for (int i = 0; i < stars; i++) c.At((i - (stars - 1) / 2f) * 17, 42 - MathF.Abs(i - (stars - 1) / 2f) * 3, .17f, () => Stars.Star(c, Palette.Yellow));
    }

    /// <summary>Which colour beats which: an arrow runs from the stronger to the weaker.</summary>
    public static void Wheel(SKCanvas c, Element[] order)
    {
        for (int i = 0; i < order.Length; i++)
        {
            float step = 360f / order.Length, at = -90 + i * step;
            string arc = $"M{Polar(at + step * .26f, 32)} A32,32 0 0 1 {Polar(at + step * .68f, 32)}";
            c.Line(arc, Palette.Cream.Line, 8);
            c.Line(arc, Palette.Yellow.Base, 4);
            c.At(MathF.Cos((at + step * .7f) * MathF.PI / 180) * 32, MathF.Sin((at + step * .7f) * MathF.PI / 180) * 32, 1, () => c.Toy(Shape.Round(2, (-6, -9), (9, 0), (-6, 9)), Palette.Yellow with { Line = Palette.Cream.Line }, 2, 3), at + step * .7f + 90);
        }
        for (int i = 0; i < order.Length; i++)
        {
            float a = (-90 + i * 360f / order.Length) * MathF.PI / 180;
            var e = order[i];
            c.At(MathF.Cos(a) * 32, MathF.Sin(a) * 32, .31f, () => Blocks.Draw(c, e));
        }
    }

    private static string Polar(float angle, float r) => $"{MathF.Cos(angle * MathF.PI / 180) * r},{MathF.Sin(angle * MathF.PI / 180) * r}";
}
