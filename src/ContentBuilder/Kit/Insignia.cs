using ContentBuilder.Art;
using ContentBuilder.Icons;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>What players wear in their profile: a frame round the portrait, a flag, and a plate behind the title. All are painted round (0, 0).</summary>
internal static class Insignia
{
    /// <summary>176 x 176, with a window that a portrait of 128 x 128 fills.</summary>
    /// <param name="c">The canvas.</param>
    /// <param name="tone">Of the frame itself.</param>
    /// <param name="stud">Sits on the lower corners; in the icons' box.</param>
    /// <param name="crest">Sits on top, if the frame is one of the rarer; in the icons' box.</param>
    public static void Frame(SKCanvas c, Tone tone, Action<SKCanvas> stud, Action<SKCanvas>? crest)
    {
        Frames.Hero(c, new SKRect(-73, -73, 73, 73), tone with { Base = tone.Light }, tone, 26);
        foreach (int side in new[] { -1, 1 })
        {
            c.At(side * 63, 62, .4f, () => stud(c), side * 12);
            if (crest == null) c.At(side * 63, -63, .3f, () => stud(c), side * -12);
        }

        if (crest != null) c.At(0, -64, .46f, () => crest(c));
    }

    /// <summary>110 x 150. Its device is painted in the icons' box.</summary>
    public static void Flag(SKCanvas c, Tone tone, Action device)
    {
        using var cloth = Shape.Round(6, (-42, -60), (42, -60), (42, 68), (0, 46), (-42, 68));
        c.Drop(cloth, 3, .35f);
        c.Toy(cloth, tone, 3.2f, 12);
        c.Line("M-33,-52 L-33,53 L0,36 L33,53 L33,-52", Palette.Gold.Light, 3);
        c.Halo(0, -8, 40, SKColors.White, .6f);
        c.At(0, -8, .56f, device);
        c.Toy(Shape.Limb(-46, -62, 5, 46, -62, 5), Palette.Gold, 2.8f);
        foreach (float x in new[] { -45f, 45f }) c.Toy(Shape.Oval(x, -62, 7, 7), Palette.Gold, 2.6f, 0, .6f);
    }

    /// <summary>56 high, and 46 wider than its field. The higher its rank, from 0 to 3, the more it wears; the field stays light enough for brown letters.</summary>
    public static void Plate(SKCanvas c, Tone rim, int rank, float width)
    {
        float half = width / 2;
        foreach (bool left in new[] { true, false })
            if (rank >= 2) c.At(left ? -half : half, -6, .8f, () => c.Toy(Shape.Svg(Marks.Wing), rank == 2 ? Palette.Snow : Palette.Gold, 3.4f, 6), flip: left);
        Panels.Card(c, new SKRect(-half, -22, half, 20), rim, 18, 2.6f);
        c.Toy(Shape.Box(7 - half, -16, width - 14, 30, 13), Palette.Cream with { Line = rim.Deep }, 1.4f, 4);
        foreach (float x in new[] { -half, half })
            if (rank >= 1) c.Toy(Shape.Regular(x, -1, 11, 4, 3), rank switch { 1 => Palette.Blue, 2 => Palette.Red, _ => Palette.Yellow }, 2.2f, 0, .8f);
    }
}
