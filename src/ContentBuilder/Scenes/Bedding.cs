using ContentBuilder.Art;
using ContentBuilder.Atlases;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>What a worn-out troop sleeps in: a pillow for each head, and one blanket of stars over them all.</summary>
internal static class Bedding
{
    private const float Width = 720, Height = 300;
    private static readonly Tone Night = Tone.Of("#4A4FC8") with { Light = SKColor.Parse("#7C86F4"), Deep = SKColor.Parse("#2E2C8E"), Line = SKColor.Parse("#241E6E") };

    /// <summary>Five sleepers lie under it, 124 units from each other; its hem is 50 units below the upper edge.</summary>
    public static Picture Blanket => new("result_blanket", Width, Height, PaintBlanket) { IsCutOut = true };

    /// <summary>White, so that the layout gives it a colour.</summary>
    public static Sprite Pillow => new("result_pillow", 176, 130, static c =>
    {
        using var pillow = Shape.Svg("M20,16 C50,26 126,26 156,16 C170,14 170,30 164,40 C170,62 170,78 164,92 C172,108 168,118 154,114 C126,106 50,106 22,114 C8,118 4,108 12,92 C6,78 6,62 12,40 C6,30 8,14 20,16Z");
        c.Toy(pillow, Palette.Snow with { Line = Palette.Ink }, 3.4f, 14);
        c.Inside(pillow, () =>
        {
            c.Flat(Shape.Oval(88, 66, 52, 30), Palette.Snow.Deep.Fade(.55f), 9);
            c.Line("M26,26 Q40,34 46,46 M150,26 Q136,34 130,46 M24,104 Q38,98 46,88 M152,104 Q138,98 130,88", Palette.Snow.Deep, 3.2f);
        });
    });

    private static void PaintBlanket(SKCanvas c)
    {
        // Each sleeper is a hill with a valley beside it.
        var (top, hem) = (new System.Text.StringBuilder("M34,72"), new System.Text.StringBuilder("M38,66"));
        for (int i = 0; i < 5; i++)
        {
            float x = 50 + (i * 124);
            top.Append(FormattableString.Invariant($" C{x + 16},{26} {x + 108},{26} {x + 124},60"));
            hem.Append(FormattableString.Invariant($" C{x + 16},{30} {x + 108},{30} {x + 124},64"));
        }

        using var cloth = Shape.Svg(top + " C708,120 726,210 680,300 L40,300 C-6,210 12,120 34,72Z");
        c.Toy(cloth, Night, 4, 22);
        c.Inside(cloth, () =>
        {
            using (var sky = Ink.Down(new SKRect(0, 40, 0, 300), SKColor.Parse("#3A3CB0"), SKColor.Parse("#5A4FCC"), SKColor.Parse("#9A5CD0"))) c.DrawRect(0, 0, Width, Height, sky);
            for (int i = 0; i < 5; i++)
            {
                float x = 112 + (i * 124), apart = (x - 360) * .12f;
                c.Flat(Shape.Oval(x - 12 + apart, 190, 26, 150), Night.Light.Fade(.42f), 16);
                if (i < 4) c.Line(FormattableString.Invariant($"M{x + 62},58 Q{x + 62 + apart},170 {x + 62 + (apart * 2)},310"), Night.Line.Fade(.5f), 13, 9);
            }

            Stars(c);
        });
        Hem(c, hem.ToString());
    }

    private static void Stars(SKCanvas c)
    {
        var random = new Random(8);
        for (int i = 0; i < 46; i++) c.Flat(Shape.Oval(random.Next(720), 90 + random.Next(210), 2.2f, 2.2f), SKColors.White.Fade(.8f));
        foreach (var (x, y, r) in new[] { (66f, 150f, 15f), (128f, 214f, 20f), (206f, 138f, 17f), (262f, 226f, 13f), (330f, 160f, 21f), (452f, 206f, 17f), (500f, 134f, 14f), (590f, 172f, 21f), (664f, 232f, 15f), (400f, 262f, 16f), (560f, 262f, 13f), (190f, 270f, 14f), (50f, 252f, 14f) })
        {
            c.Halo(x, y, r * 2.2f, Palette.Sun, .5f);
            using var star = Shape.Star(x, y, r, r * .52f, 5, 3, -90 + random.Next(-18, 18));
            c.Toy(star, Palette.Gold, 2.4f, 4);
        }

        c.At(410, 118, 1, () =>
        {
            c.Halo(0, 10, 44, Palette.Sun, .5f);
            c.Toy(Shape.Svg("M6,-14 C-10,-10 -18,6 -12,20 C-6,34 12,38 24,28 C10,28 0,14 6,-14Z"), Palette.Gold, 2.4f, 4);
        });
    }

    /// <summary>The edge is turned over, and shows the lining.</summary>
    private static void Hem(SKCanvas c, string line)
    {
        c.At(0, 22, 1, () => c.Line(line, Night.Line.Fade(.5f), 26, 5));
        c.At(0, 8, 1, () => c.Line(line, Palette.Cream.Line, 37));
        c.At(0, 8, 1, () => c.Line(line, Palette.Cream.Shade, 30));
        c.At(0, 5, 1, () => c.Line(line, Palette.Cream.Base, 24));
        c.At(0, 0, 1, () => c.Line(line, Palette.Cream.Light, 9));
        c.At(0, 17, 1, () => c.Line(line, Palette.Red.Base.Fade(.75f), 3.4f));
    }
}
