using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>Things of peace to hold. The grip is at (0, 0).</summary>
internal static class Props
{
    /// <summary>Hangs from the hand.</summary>
    public static void Lantern(SKCanvas c)
    {
        c.Halo(0, 52, 90, Palette.Yellow.Base, .6f);
        using (var ring = new SKPathBuilder())
        {
            ring.AddOval(SKRect.Create(-12, -4, 24, 24));
            using var handle = ring.Detach();
            c.Rim(handle, Palette.Gold.Line, 7);
            c.Rim(handle, Palette.Gold.Base, 3.6f);
        }

        using var glass = Shape.Svg("M-19,32 L19,32 L24,76 L-24,76Z");
        c.Glow(glass, Palette.Yellow, 10);
        Magic.Flame(c, 0, 74, .42f, Tone.Of("#FF8A2E"));
        foreach (string bar in new[] { "M-21,30 L-17,30 L-22,78 L-27,78Z", "M17,30 L21,30 L27,78 L22,78Z" }) c.Metal(Shape.Svg(bar), Palette.Gold, 1.5f);
        c.Metal(Shape.Svg("M-26,34 C-22,22 -8,16 0,14 C8,16 22,22 26,34Z"), Palette.Gold);
        c.Metal(Shape.Box(-30, 74, 60, 11, 5), Palette.Gold);
    }

    /// <summary>Held by its upper handle, the spout to the right.</summary>
    public static void WateringCan(SKCanvas c)
    {
        var tin = Palette.Green;
        using (var handle = Ribbon.Flow(-40, 40, 4, -34, 6, 4.6f, 0, -2, 5, 30, 8, 4.6f, 36, 30, 4)) c.Metal(handle, Palette.Gold);
        using (var spout = Ribbon.Flow(30, 66, 10, 62, 48, 7, 88, 18, 5.4f, 96, 10, 5)) c.Metal(spout, tin);
        c.At(100, 4, 1, () => c.Metal(Shape.Svg("M-12,-4 C-6,-14 12,-14 18,-4 L8,12 L-4,12Z"), Palette.Gold, 1.8f), 40);
        using var can = Shape.Svg("M-44,34 C-30,26 24,26 38,34 L42,92 C24,102 -32,102 -48,92Z");
        c.Metal(can, tin);
        using var rim = Shape.Svg("M-46,36 C-30,28 26,28 40,36 L40,46 C24,38 -30,38 -46,46Z");
        c.Metal(rim, Palette.Gold, 1.5f);
        c.Flower(-4, 70, 15, Tone.Of("#FFF4EE"));
    }

    /// <summary>Full to the brim, and hanging from the hand.</summary>
    public static void FireBucket(SKCanvas c)
    {
        using (var handle = Ribbon.Flow(-56, 58, 4, -46, 20, 4.4f, 0, 0, 5, 46, 20, 4.4f, 56, 58, 4)) c.Metal(handle, Palette.Steel, 2);
        using var bucket = Shape.Svg("M-62,60 L62,60 L48,158 C32,170 -32,170 -48,158Z");
        c.Cloth(bucket, Palette.Red, 2.6f);
        c.Inside(bucket, () =>
        {
            c.Line("M-66,84 C-30,98 30,98 66,84 M-58,146 C-30,158 30,158 58,146", Palette.Cream.Line, 12);
            c.Line("M-66,84 C-30,98 30,98 66,84 M-58,146 C-30,158 30,158 58,146", Palette.Cream.Base, 8);
            c.Flat(Shape.Svg("M0,102 C4,112 15,118 15,129 C15,138 8,142 0,142 C-8,142 -15,138 -15,129 C-15,118 -4,112 0,102Z"), SKColors.White);
        });
        c.Metal(Shape.Oval(0, 60, 64, 15), Palette.Steel, 2.2f);
        c.Cloth(Shape.Oval(0, 60, 54, 10), Palette.Blue, 1.4f);
        c.Line("M-34,58 C-22,54 -10,54 2,57", SKColors.White.Fade(.9f), 2.4f);
    }

    /// <summary>A cup on its saucer, held from below, with steam.</summary>
    public static void Teacup(SKCanvas c)
    {
        var china = Palette.Snow with { Line = Palette.Blue.Line };
        foreach (var (x, lean) in new[] { (-8f, -6f), (8f, 5f) })
        {
            using var steam = Ribbon.Flow(x, -44, 2, x + lean, -62, 5, x - lean, -82, 6, x + lean, -104, 0);
            c.Flat(steam, SKColors.White.Fade(.7f), 2);
        }

        using (var ear = new SKPathBuilder())
        {
            ear.AddOval(SKRect.Create(18, -34, 20, 20));
            using var handle = ear.Detach();
            c.Rim(handle, china.Line, 8);
            c.Rim(handle, china.Base, 4.4f);
        }

        c.Cloth(Shape.Oval(0, -4, 38, 8), china);
        using var cup = Shape.Svg("M-27,-42 C-27,-18 -16,-5 0,-5 C16,-5 27,-18 27,-42Z");
        c.Cloth(cup, china);
        c.Inside(cup, () => c.Flat(Shape.Box(-30, -30, 60, 7, 0), Palette.Blue.Base));
        c.Cloth(Shape.Oval(0, -42, 27, 7), china, 1.8f);
        c.Cloth(Shape.Oval(0, -41.4f, 22, 5), Tone.Of("#C8783A"), 1);
    }

    /// <summary>An open umbrella that rests on the shoulder: its canopy is seen from inside, as a wheel.</summary>
    public static void Umbrella(SKCanvas c, Tone one, Tone two)
    {
        c.At(0, -150, 1, () =>
        {
            for (int i = 0; i < 10; i++)
            {
                float a = (i * 36) * MathF.PI / 180, b = ((i + 1) * 36) * MathF.PI / 180, m = (a + b) / 2;
                using var panel = Shape.Svg(FormattableString.Invariant($"M0,0 L{MathF.Cos(a) * 158},{MathF.Sin(a) * 150} Q{MathF.Cos(m) * 138},{MathF.Sin(m) * 132} {MathF.Cos(b) * 158},{MathF.Sin(b) * 150}Z"));
                c.Cloth(panel, i % 2 == 0 ? one : two, 2);
            }

            for (int i = 0; i < 10; i++) c.At(0, 0, 1, () => c.Metal(Shape.Box(-1.6f, 4, 3.2f, 148, 1), Palette.Steel, .9f), i * 36);
            c.Metal(Shape.Oval(0, 0, 9, 9), Palette.Gold);
        });
        using var pole = Ribbon.Of(0, 56, 4.4f, 0, -150, 3.6f);
        c.Cloth(pole, Palette.Wood);
    }

    /// <summary>A fan of fortune cards; the grip is where they meet.</summary>
    public static void Cards(SKCanvas c)
    {
        foreach (var (turn, color, kind) in new[] { (-44f, "#B45CF5", 0), (-15f, "#FF5A5C", 1), (15f, "#2FB0FF", 2), (44f, "#5FCB3A", 3) })
            c.At(0, 0, 1, () => c.At(0, -55, 1, () => Card(c, Tone.Of(color), kind)), turn);
    }

    /// <summary>One of them, round (0, 0).</summary>
    /// <param name="c">Where to.</param>
    /// <param name="t">Its colour.</param>
    /// <param name="kind">0 a spark, 1 a star, 2 a moon, 3 a clover.</param>
    public static void Card(SKCanvas c, Tone t, int kind)
    {
        c.Cloth(Shape.Box(-27, -41, 54, 82, 7), Palette.Cream, 2);
        c.Cloth(Shape.Box(-21, -35, 42, 70, 5), t, 1.4f);
        using var sign = kind switch { 0 => Shape.Star(0, 0, 14, 7, 4, 1), 1 => Shape.Star(0, 0, 15, 7.5f, 5, 2), 2 => Shape.Oval(0, 0, 11, 11), _ => Shape.Balls(-7, -5, 7.5f, 7, -5, 7.5f, -7, 7, 7.5f, 7, 7, 7.5f) };
        c.Metal(sign, Palette.Gold, 1.4f);
    }

    /// <summary>A tray with a cake on it, carried on the open hand.</summary>
    public static void Cake(SKCanvas c)
    {
        c.Metal(Shape.Oval(0, -4, 70, 12), Palette.Steel, 2.2f);
        using var low = Shape.Svg("M-46,-10 L-46,-40 C-20,-30 20,-30 46,-40 L46,-10 C20,2 -20,2 -46,-10Z");
        c.Cloth(low, Tone.Of("#F2C07E"));
        using var icing = Shape.Svg("M-49,-42 C-20,-58 20,-58 49,-42 C50,-30 46,-22 40,-24 C34,-26 34,-16 28,-14 C20,-12 20,-24 12,-24 C4,-24 4,-10 -4,-10 C-12,-10 -12,-24 -20,-24 C-28,-24 -28,-16 -34,-18 C-42,-20 -50,-28 -49,-42Z");
        c.Cloth(icing, Tone.Of("#FFB8CC"));
        foreach (var (x, y) in new[] { (-28f, -52f), (0f, -58f), (28f, -52f) })
        {
            c.Cloth(Shape.Svg(FormattableString.Invariant($"M{x},{y + 14} C{x - 14},{y + 4} {x - 12},{y - 10} {x},{y - 9} C{x + 12},{y - 10} {x + 14},{y + 4} {x},{y + 14}Z")), Palette.Red, 1.7f);
            c.Cloth(Shape.Svg(FormattableString.Invariant($"M{x - 8},{y - 9} L{x},{y - 15} L{x + 8},{y - 9} L{x},{y - 5}Z")), Palette.Green, 1.2f);
        }
    }

    /// <summary>A closed book, hugged.</summary>
    public static void Book(SKCanvas c, Tone t)
    {
        c.Cloth(Shape.Box(-34, -46, 68, 90, 6), t, 2.2f);
        c.Cloth(Shape.Box(28, -42, 8, 82, 3), Palette.Cream, 1.5f);
        c.Cloth(Shape.Box(-34, -46, 11, 90, 5), t with { Base = t.Shade, Light = t.Base }, 1.6f);
        Magic.Heart(c, 4, 0, .7f, Palette.Gold);
    }

    /// <summary>A tower of books that leans more the higher it gets.</summary>
    public static void Books(SKCanvas c, int count)
    {
        string[] colors = ["#E8584A", "#3F8CF0", "#5FB944", "#B45CF5", "#F2A52A", "#2FB8B0"];
        for (int i = 0; i < count; i++)
        {
            float wide = 92 - ((i * 17) % 26), x = MathF.Sin(i * 1.3f) * 7 + (i * i * .8f);
            c.At(x, -8 - (i * 20), 1, () =>
            {
                var t = Tone.Of(colors[i % colors.Length]);
                c.Cloth(Shape.Box(-wide / 2, -12, wide, 20, 5), t, 2);
                c.Cloth(Shape.Box((-wide / 2) + 8, -8.4f, wide - 4, 13, 2), Palette.Cream, 1.3f);
            }, MathF.Sin(i * 2.1f) * 4 + (i * 1.1f));
        }
    }

    public static void Quill(SKCanvas c)
    {
        using var feather = Shape.Svg("M-2,30 C-10,0 -22,-40 -8,-92 C0,-110 14,-122 26,-126 C30,-96 26,-50 4,0 L2,32Z");
        c.Cloth(feather, Palette.Snow, 1.8f);
        c.Line("M0,38 C0,0 4,-60 22,-118", Palette.Snow.Line, 1.8f);
        c.Fold(Palette.Snow, 1.6f, 0, -10, -8, -24, -14, -44);
    }

    /// <summary>A round bomb with a cheerful fuse, carried from below.</summary>
    public static void Bomb(SKCanvas c)
    {
        c.Toy(Shape.Oval(0, -46, 48, 48), Palette.Navy, 2.6f, 16, .6f);
        c.Metal(Shape.Svg("M-17,-90 L17,-92 L19,-104 L-15,-104Z"), Palette.Steel);
        using (var fuse = Ribbon.Flow(2, -102, 3.4f, 4, -120, 3.4f, 22, -128, 3.4f, 34, -120, 3)) c.Cloth(fuse, Palette.Wood, 1.6f);
        c.Halo(38, -120, 46, SKColor.Parse("#FFB03A"), .95f);
        c.Glow(Shape.Star(38, -120, 20, 8, 7, 1.5f), Palette.Yellow, 7);
        c.Metal(Shape.Star(0, -44, 21, 10.5f, 5, 3), Palette.Red, 1.8f);
    }

    public static void Wrench(SKCanvas c)
    {
        using var wrench = Shape.Svg("M-7,40 C-12,36 -12,28 -6,26 L-6,-46 C-22,-54 -26,-74 -16,-90 L-8,-70 L8,-70 L16,-90 C26,-74 22,-54 6,-46 L6,26 C12,28 12,36 7,40Z");
        c.Metal(wrench, Palette.Steel);
    }

    /// <summary>Played across the body: its belly round (0, 0), its neck upwards.</summary>
    public static void Lute(SKCanvas c)
    {
        using (var neck = Ribbon.Of(0, -40, 8, 0, -168, 6.4f)) c.Cloth(neck, Palette.Wood);
        c.Cloth(Shape.Round(4, (-10, -164), (12, -166), (20, -206), (-6, -204)), Palette.Wood);
        foreach (var (x, y) in new[] { (-13f, -176f), (-11f, -192f), (21f, -176f), (24f, -192f) }) c.Metal(Shape.Oval(x, y, 5, 4), Palette.Gold, 1.4f);
        using var belly = Shape.Svg("M0,-66 C34,-56 58,-14 50,26 C42,58 -42,58 -50,26 C-58,-14 -34,-56 0,-66Z");
        c.Cloth(belly, Tone.Of("#F2A44E"), 2.4f);
        c.Inside(belly, () =>
        {
            Studio.Catch(c, belly, Tone.Of("#F2A44E").Light, 4);
            c.Flat(Shape.Oval(0, 0, 17, 17), Palette.Wood.Line);
            c.Rim(Shape.Oval(0, 0, 19, 19), Palette.Gold.Light, 3.4f);
        });
        c.Cloth(Shape.Box(-19, 30, 38, 8, 3), Palette.Wood, 1.6f);
        foreach (float x in new[] { -4.5f, -1.5f, 1.5f, 4.5f }) c.Line(FormattableString.Invariant($"M{x},-180 L{x * 1.5f},32"), SKColors.White.Fade(.9f), 1.1f);
    }

    public static void Note(SKCanvas c, float x, float y, float size, Tone t) => c.At(x, y, size, () =>
    {
        using var note = Shape.Join(Shape.Oval(-9, 14, 10, 8), Shape.Box(-3, -26, 5, 42, 2), Shape.Svg("M-3,-28 C8,-24 20,-20 18,-4 C14,-12 6,-14 0,-14Z"));
        c.Cloth(note, t, 2.2f);
    }, 8);
}
