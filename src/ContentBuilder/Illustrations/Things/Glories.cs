using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>What shines behind an awakened hero. Small figures have the same, so that both are known by it.</summary>
internal static class Glories
{
    /// <summary>Two wings of feathers that beat slowly.</summary>
    public static Action<Stage> Wings(string color) => s =>
    {
        var t = Tone.Of(color);
        SKPoint back = s.Body.At(0, 44);
        s.AddGlow("aura", "float", c => c.Halo(back.X, back.Y - 40, 300, t.Light, .8f));
        foreach (int side in new[] { -1, 1 })
            s.Swing(side < 0 ? "wing_left" : "wing_right", "chest", back, new(back.X + (side * 190), back.Y - 150), c => c.At(back.X, back.Y, 1, () => Wing(c, t), 0, side < 0));
    };

    /// <summary>A disc with long and short rays behind the head.</summary>
    public static Action<Stage> Sun(string color) => s =>
    {
        var t = Tone.Of(color);
        SKPoint head = s.Hero.Pose.Head;
        s.AddGlow("aura", "float", c => c.Halo(head.X, head.Y + 60, 330, t.Light, .85f));
        s.AddLight("sun", "float", c => c.At(head.X, head.Y + 70, 1, () =>
        {
            for (int i = 0; i < 24; i++)
            {
                float reach = i % 2 == 0 ? 262 : 218;
                c.At(0, 0, 1, () => c.Metal(Shape.Svg(FormattableString.Invariant($"M-11,-176 C-8,-196 -7,-212 0,{-reach} C7,-212 8,-196 11,-176Z")), t, 2), i * 15);
            }

            using var ring = Shape.Oval(0, 0, 170, 170);
            c.Rim(ring, t.Line, 17);
            c.Rim(ring, t.Base, 12.6f);
            c.Rim(Shape.Oval(-1, -1, 172, 172), t.Light, 4);
            for (int i = 0; i < 12; i++) c.Metal(Shape.Oval(MathF.Sin(i * .5236f) * 170, MathF.Cos(i * .5236f) * 170, 9, 9), i % 3 == 0 ? Palette.Red : Tone.Of("#FFF3C0"), 1.8f);
        }));
    };

    /// <summary>A ring of stars, tied into signs, with a piece of night in it.</summary>
    public static Action<Stage> Stars(string color, string sky) => s =>
    {
        var t = Tone.Of(color);
        SKPoint head = s.Hero.Pose.Head;
        s.AddGlow("aura", "float", c => c.Halo(head.X, head.Y + 110, 330, Tone.Of(sky).Light, .8f));
        s.AddLight("stars", "float", c => c.At(head.X + 10, head.Y + 110, 1, () =>
        {
            using var ring = Shape.Oval(0, 0, 238, 238);
            c.Rim(ring, SKColors.White.Fade(.9f), 9, 3);
            c.Rim(ring, t.Base, 4.4f);
            c.Rim(Shape.Oval(0, 0, 214, 214), t.Light.Fade(.8f), 2);
            var places = Enumerable.Range(0, 12).Select(static i => (X: MathF.Sin(i * .5236f) * (i % 2 == 0 ? 238 : 200), Y: -MathF.Cos(i * .5236f) * (i % 2 == 0 ? 238 : 200), Size: i % 3 == 0 ? 27f : 16f)).ToArray();
            for (int i = 0; i < places.Length; i++)
            {
                var (from, to) = (places[i], places[(i + 1) % places.Length]);
                c.Line(FormattableString.Invariant($"M{from.X},{from.Y} L{to.X},{to.Y}"), SKColors.White.Fade(.85f), 2);
            }

            foreach (var (x, y, size) in places)
            {
                c.Halo(x, y, size * 2, t.Light, .8f);
                c.Metal(Shape.Star(x, y, size, size * .5f, 5, size * .14f), t, 2.2f);
            }
        }));
    };

    /// <summary>A wreath of petals that the wind carries round the hero.</summary>
    public static Action<Stage> Petals(string color, string leaf) => s =>
    {
        var t = Tone.Of(color);
        SKPoint head = s.Hero.Pose.Head;
        s.AddGlow("aura", "float", c => c.Halo(head.X, head.Y + 120, 330, t.Light, .8f));
        s.AddLight("petals", "float", c => c.At(head.X + 10, head.Y + 120, 1, () =>
        {
            for (int i = 0; i < 46; i++)
            {
                float angle = i * .41f, reach = 196 + ((i * 37) % 64), size = .56f + ((i * 29) % 7 * .1f);
                var tone = i % 4 == 3 ? Tone.Of(leaf) : i % 3 == 0 ? Tone.Of("#FFF4FA") : t;
                c.At(MathF.Cos(angle) * reach, MathF.Sin(angle) * reach, size, () =>
                {
                    using var petal = Shape.Svg("M0,-18 C6,-25 15,-21 15,-8 C15,6 6,16 -2,24 C-9,14 -15,4 -14,-9 C-13,-21 -6,-25 0,-18Z");
                    c.Cloth(petal, tone, 1.3f);
                    c.Fold(tone, 1.2f, 1, -14, -1, 0, 0, 12);
                }, (angle * 57.3f) + (i * 23 % 40));
            }

            foreach (var (x, y, r) in new[] { (-206f, -90f, 34f), (212f, -70f, 30f), (-176f, 150f, 26f), (190f, 140f, 30f), (-20f, -236f, 30f) }) Magic.Bloom(c, x, y, r / 46, t);
        }));
    };

    /// <summary>The right wing, with its root at (0, 0).</summary>
    private static void Wing(SKCanvas c, Tone t)
    {
        foreach (var (turn, reach, wide, isDark) in new[]
        {
            (30f, 176f, 18f, true), (11f, 222f, 20f, true), (-8f, 258f, 21f, true), (-26f, 268f, 21f, true), (-43f, 272f, 20f, true), (-58f, 262f, 18f, true),
            (16f, 128f, 17f, false), (-4f, 152f, 18f, false), (-25f, 164f, 18f, false), (-45f, 168f, 16f, false),
        })
            c.At(0, 0, 1, () =>
            {
                using var feather = Ribbon.Flow(0, 0, wide * .4f, reach * .4f, -14, wide, reach * .78f, -16, wide * .92f, reach, 6, 0);
                c.Cloth(feather, isDark ? t : Tone.Of("#FFF8E2"), 2);
                c.Fold(isDark ? t : Tone.Of("#FFF0C8"), 1.4f, reach * .3f, -10, reach * .6f, -14, reach * .9f, -4);
            }, turn);
    }
}
