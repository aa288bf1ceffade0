using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>The small piece of home on which a hero stands. Its surface lies round (0, 0) and is about 440 wide.</summary>
internal static class Ground
{
    /// <summary>A chunk of a floor, lit from above, with whatever stands on it behind the hero.</summary>
    public static Action<Stage> Chunk(string top, string side, Action<SKCanvas>? props = null) => Floor(top, side, Cobbles, props);

    /// <summary>The same of planks.</summary>
    public static Action<Stage> Deck(string top, string side, Action<SKCanvas>? props = null) => Floor(top, side, Planks, props);

    private static Action<Stage> Floor(string top, string side, Action<SKCanvas, Tone> pattern, Action<SKCanvas>? props) => s => s.Add("ground", "root", c =>
    {
        Tone surface = Tone.Of(top), wall = Tone.Of(side);
        using var body = Shape.Svg("M-226,-4 C-226,16 -196,22 -176,32 C-150,46 -110,38 -84,44 C-40,54 40,54 90,43 C124,36 160,42 184,28 C206,18 228,14 228,-4Z");
        c.Flat(body, Palette.Ink.Fade(.22f), 5);
        c.Cloth(body, wall, 2, .8f);
        c.Inside(body, () =>
        {
            for (int i = 0; i < 13; i++) c.Fold(wall, 2.4f, -206 + (i * 35), 6, -200 + (i * 34), 22 + ((i * 5) % 9), -206 + (i * 35), 44);
        });
        using var floor = Shape.Oval(0, -6, 227, 31);
        c.Cloth(floor, surface, 1.6f, .3f);
        c.Inside(floor, () => pattern(c, surface));
        c.Rim(floor, surface.Light.Fade(.55f), 1.6f);
        props?.Invoke(c);
    });

    /// <summary>Flat stones that grow towards the viewer, no two rows alike.</summary>
    private static void Cobbles(SKCanvas c, Tone t)
    {
        float y = -38;
        for (int row = 0; row < 7; row++)
        {
            float high = 7.5f + (row * 1.5f), wide = 34 + (row * 5);
            float x = -246 + (row % 2 * wide * .5f);
            for (int i = 0; x < 246; i++)
            {
                float own = wide * (.82f + (((i * 7) + (row * 5)) % 5 * .09f));
                using var stone = Shape.Box(x + 1.6f, y + 1.2f, own - 3.2f, high - 2.2f, high * .42f);
                int shade = ((i * 3) + (row * 7)) % 4;
                c.Cloth(stone, shade == 0 ? t with { Base = Ink.Mix(t.Base, t.Light, .55f) } : shade == 1 ? t with { Base = Ink.Mix(t.Base, t.Shade, .35f) } : t, .9f, .2f);
                x += own;
            }

            y += high;
        }
    }

    /// <summary>Boards that run away from the viewer.</summary>
    private static void Planks(SKCanvas c, Tone t)
    {
        for (int i = -7; i < 7; i++)
        {
            using var board = Shape.Round(2, ((i * 31) + 1, -40), ((i * 31) + 30, -40), ((i * 42) + 41, 30), ((i * 42) + 1, 30));
            c.Cloth(board, (i + 7) % 3 == 0 ? t with { Base = Ink.Mix(t.Base, t.Light, .4f) } : t, 1.1f, .2f);
            c.Line(FormattableString.Invariant($"M{(i * 33) + 12},-36 L{(i * 41) + 16},28"), t.Deep.Fade(.4f), 1.3f);
        }
    }

    /// <summary>A piece of meadow with earth below.</summary>
    public static Action<Stage> Turf(Action<SKCanvas>? props = null) => s => s.Add("ground", "root", c =>
    {
        Tone earth = Tone.Of("#B07A4E"), grass = Palette.Green;
        using var body = Shape.Svg("M-224,-4 C-224,18 -190,22 -168,34 C-146,48 -108,36 -84,44 C-40,54 40,52 90,43 C124,34 158,44 182,28 C206,18 226,14 226,-4Z");
        c.Flat(body, Palette.Ink.Fade(.22f), 5);
        c.Cloth(body, earth, 2, .8f);
        c.Inside(body, () =>
        {
            for (int i = 0; i < 15; i++) c.Cloth(Shape.Oval(-200 + (i * 29), 22 + ((i * 7) % 15), 5 + (i % 3 * 2), 3.6f + (i % 2)), Tone.Of(i % 2 == 0 ? "#C89A6E" : "#9A6644"), 1, 0);
        });
        using var lawn = new SKPathBuilder();
        lawn.MoveTo(-228, -6);
        lawn.CubicTo(-220, -44, 220, -44, 230, -6);
        for (int i = 0; i < 24; i++)
        {
            // The grass hangs over the edge.
            float x = 230 - ((i + 1) * 458f / 24), low = 8 + (MathF.Sin((i + .5f) / 24 * MathF.PI) * 16);
            lawn.QuadTo(x + 15, low + 10 + ((i * 5) % 7), x + 7, low + 1);
            lawn.QuadTo(x + 3, low - 2, x, 6 + (MathF.Sin((i + 1f) / 24 * MathF.PI) * 14));
        }

        lawn.Close();
        using var top = lawn.Detach();
        c.Cloth(top, grass, 2, .3f);
        c.Inside(top, () =>
        {
            for (int i = 0; i < 30; i++) c.Flat(Shape.Oval(-210 + ((i * 67) % 420), -26 + ((i * 11) % 30), 12, 2), grass.Light.Fade(.5f), .8f);
        });
        props?.Invoke(c);
    });

    /// <summary>The shadow below the feet, and before them what overlaps the boots.</summary>
    public static Action<Stage> Shadow(float x, float width) => s => s.AddGlow("shadow", "root", c =>
    {
        c.Flat(Shape.Oval(x + 18, -2, width * .62f, 15), Palette.Ink.Fade(.3f), 7);
        c.Flat(Shape.Oval(x, 0, width * .42f, 9), Palette.Ink.Fade(.4f), 3);
    });

    public static void Tuft(SKCanvas c, float x, float y, float size, Tone t) => c.At(x, y, size, () =>
    {
        foreach (var (dx, lean, high) in new[] { (-8f, -9f, 15f), (8f, 9f, 14f), (-3f, -3f, 22f), (4f, 4f, 19f) })
        {
            using var blade = Ribbon.Of(dx, 2, 3.4f, dx + (lean * .4f), -high * .5f, 2.8f, dx + lean, -high, 0);
            c.Cloth(blade, t, 1.3f, .3f);
        }
    });

    public static void Slab(SKCanvas c, Tone t, float x, float y, float width, float high, float deep)
    {
        using var front = Shape.Round(5, (x, y), (x + width, y), (x + width - 3, y + high), (x + 4, y + high));
        c.Cloth(front, t);
        using var top = Shape.Round(6, (x + deep, y - (deep * .55f)), (x + width - deep, y - (deep * .55f)), (x + width + 2, y + 3), (x - 2, y + 3));
        c.Cloth(top, t with { Base = t.Light, Shade = t.Base, Deep = t.Shade }, 1.8f);
    }
}
