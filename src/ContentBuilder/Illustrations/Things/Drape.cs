using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>Pieces that a hero brings as outlines: capes, skirts, plates, buckles.</summary>
internal static class Drape
{
    /// <summary>A piece in the picture's own units that swings.</summary>
    /// <param name="slot">Its name.</param>
    /// <param name="joint">What it hangs on.</param>
    /// <param name="color">Its cloth.</param>
    /// <param name="from">Where it is fixed.</param>
    /// <param name="to">Its free end.</param>
    /// <param name="outline">Its outline.</param>
    /// <param name="folds">Its folds: each a row of places.</param>
    /// <param name="hem">The colour of a border along the edge.</param>
    public static Action<Stage> Hanging(string slot, string joint, string color, SKPoint from, SKPoint to, string outline, float[][] folds, string? hem = null) =>
        s => s.Swing(slot, joint, from, to, c => Paint(c, Tone.Of(color), Shape.Svg(outline), folds, hem));

    /// <summary>A scarf, sash or ribbon that flies along a row of places, each with half its width.</summary>
    public static Action<Stage> Flying(string slot, string joint, string color, params float[] xyw) =>
        s => s.Swing(slot, joint, new(xyw[0], xyw[1]), new(xyw[^3], xyw[^2]), c =>
        {
            var t = Tone.Of(color);
            using var whole = Ribbon.Flow(xyw);
            using var band = Notch(whole, xyw);
            c.Cloth(band, t);
            c.Inside(band, () =>
            {
                foreach (var (side, wide, tint) in new[] { (-.35f, .1f, t.Light.Fade(.7f)), (.1f, .12f, t.Deep.Fade(.5f)), (.55f, .08f, t.Deep.Fade(.4f)) })
                {
                    using var fold = Ribbon.Flow(HairPainter.Beside(xyw, side, wide, .92f));
                    c.Flat(fold, tint);
                }
            });
        });

    /// <summary>Cuts a swallow's tail into the end of a ribbon.</summary>
    private static SKPath Notch(SKPath ribbon, float[] xyw)
    {
        SKPoint end = new(xyw[^3], xyw[^2]), before = new(xyw[^6], xyw[^5]);
        float length = MathF.Max(1, SKPoint.Distance(end, before)), dx = (end.X - before.X) / length, dy = (end.Y - before.Y) / length, wide = xyw[^4] * 1.5f, deep = xyw[^4] * 1.4f;
        using var cut = Shape.Round(1, (end.X - (dx * deep), end.Y - (dy * deep)), (end.X + (dx * wide) - (dy * wide), end.Y + (dy * wide) + (dx * wide)), (end.X + (dx * wide) + (dy * wide), end.Y + (dy * wide) - (dx * wide)));
        return ribbon.Op(cut, SKPathOp.Difference) ?? new SKPath(ribbon);
    }

    /// <summary>Fur round a neck or boot: a band along a row of places, each with half its width, with tufts along its edge.</summary>
    public static void Fur(SKCanvas c, Tone t, params float[] xyw)
    {
        var line = Ribbon.Along(xyw);
        var tufts = new List<SKPath>();
        for (int i = 0; i < line.Count; i += 3)
            foreach (int side in new[] { -1, 1 })
            {
                var (a, b) = (line[Math.Max(0, i - 1)], line[Math.Min(line.Count - 1, i + 1)]);
                float dx = b.X - a.X, dy = b.Y - a.Y, length = MathF.Max(.01f, MathF.Sqrt((dx * dx) + (dy * dy))), w = line[i].W * (1 + (((i / 3 * 5) + side) % 3 * .08f));
                float nx = -dy / length * side, ny = dx / length * side;
                tufts.Add(Ribbon.Flow(line[i].X, line[i].Y, w * .62f, line[i].X + (nx * w * .7f), line[i].Y + (ny * w * .7f), w * .42f, line[i].X + (nx * w * 1.25f) + (dx / length * w * .4f), line[i].Y + (ny * w * 1.25f) + (w * .25f), 0));
            }

        var fur = Ribbon.Of(xyw);
        foreach (var tuft in tufts) fur = fur.Op(tuft, SKPathOp.Union) ?? fur;
        c.Cloth(fur, t, 1.8f);
        c.Inside(fur, () =>
        {
            for (int i = 2; i < line.Count; i += 4) c.Fold(t, 1.4f, line[i].X - 3, line[i].Y - (line[i].W * .5f), line[i].X, line[i].Y, line[i].X - 1, line[i].Y + (line[i].W * .6f));
        });
    }

    /// <summary>A skirt that falls in waves from the waist, with its lining in the dips.</summary>
    /// <param name="slot">Its name.</param>
    /// <param name="color">Its cloth.</param>
    /// <param name="lining">What is seen inside.</param>
    /// <param name="waist">Left and right end of the waist.</param>
    /// <param name="hem">Left and right end of the hem.</param>
    /// <param name="waves">How many.</param>
    /// <param name="border">The colour of its border.</param>
    /// <param name="stars">The colour of stars that are sewn on near the hem.</param>
    public static Action<Stage> Skirt(string slot, string color, string lining, (SKPoint Left, SKPoint Right) waist, (SKPoint Left, SKPoint Right) hem, int waves, string? border = null, string? stars = null) => s =>
        s.Swing(slot, "body", Middle(waist), Middle(hem), c =>
        {
            float width = hem.Right.X - hem.Left.X, high = width / waves * .2f, sag = width * .075f;
            using (var inside = Outline(-1)) c.Cloth(inside, Tone.Of(lining), 2);
            using var skirt = Outline(1);
            var folds = Enumerable.Range(0, waves).Select(i =>
            {
                float way = (i + .5f) / waves;
                SKPoint low = Hem(way, 1), top = new(waist.Left.X + ((waist.Right.X - waist.Left.X) * way), waist.Left.Y + ((waist.Right.Y - waist.Left.Y) * way) + 14);
                return new[] { low.X, low.Y, (low.X * .55f) + (top.X * .45f), (low.Y * .55f) + (top.Y * .45f) + (width * .02f), top.X, top.Y };
            }).ToArray();
            Paint(c, Tone.Of(color), skirt, folds, border);
            if (stars is not null)
                for (int i = 0; i < (waves * 2) - 1; i++)
                {
                    SKPoint low = Hem((i + .5f) / (waves * 2), 1);
                    float up = 30 + (i % 2 * 26), r = i % 2 == 0 ? 8.5f : 5.5f;
                    c.Flat(Shape.Star(low.X - (up * .12f), low.Y - up, r, r * .48f, 5, 1), Tone.Of(stars).Base);
                    c.Flat(Shape.Star(low.X - (up * .12f) - .8f, low.Y - up - .8f, r * .7f, r * .34f, 5, 1), Tone.Of(stars).Light);
                }

            SKPath Outline(int side)
            {
                using var p = new SKPathBuilder();
                p.MoveTo(waist.Left);
                p.CubicTo(waist.Left.X - 10, waist.Left.Y + ((hem.Left.Y - waist.Left.Y) * .3f), (waist.Left.X * .35f) + (hem.Left.X * .65f), (waist.Left.Y * .35f) + (hem.Left.Y * .65f), hem.Left.X, hem.Left.Y);
                for (int i = 1; i <= waves * 8; i++) p.LineTo(Hem(i / (waves * 8f), side));
                p.CubicTo((waist.Right.X * .35f) + (hem.Right.X * .65f), (waist.Right.Y * .35f) + (hem.Right.Y * .65f), waist.Right.X + 10, waist.Right.Y + ((hem.Right.Y - waist.Right.Y) * .3f), waist.Right.X, waist.Right.Y);
                p.Close();
                return p.Detach();
            }

            SKPoint Hem(float way, int side) => new(
                hem.Left.X + (width * way) + (MathF.Sin(way * waves * 2 * MathF.PI) * high * .5f),
                hem.Left.Y + ((hem.Right.Y - hem.Left.Y) * way) + (MathF.Sin(way * MathF.PI) * sag * (side > 0 ? 1 : .2f)) - (side * (1 - MathF.Cos(way * waves * 2 * MathF.PI)) * high * .5f) + (side < 0 ? 0 : high * .2f));
        });

    /// <summary>A piece of clothing drawn for the upright body.</summary>
    public static Action<Stage> Worn(string slot, Stuff stuff, string color, string outline, float[][]? folds = null, string? hem = null) =>
        s => s.Bend(slot, "body", s.Body.At(0, 150), "chest", s.Body.At(0, 60), c => OnBody(c, s.Body, stuff, stuff == Stuff.Skin ? Studio.SkinTone(color) : Tone.Of(color), outline, folds, hem));

    public static void OnBody(SKCanvas c, Body body, Stuff stuff, Tone t, string outline, float[][]? folds = null, string? hem = null)
    {
        using var piece = body.Bend(outline);
        var bent = folds?.Select(fold => BendFold(body, fold)).ToArray() ?? [];
        if (stuff == Stuff.Cloth) Paint(c, t, piece, bent, hem);
        else Of(c, stuff, piece, t);
    }

    public static void Of(SKCanvas c, Stuff stuff, SKPath piece, Tone t, float line = 2)
    {
        switch (stuff)
        {
            case Stuff.Metal: c.Metal(piece, t, line); break;
            case Stuff.Skin: c.Skin(piece, t, line); break;
            case Stuff.Glow: c.Glow(piece, t); break;
            default: c.Cloth(piece, t, line); break;
        }
    }

    public static void Paint(SKCanvas c, Tone t, SKPath piece, float[][] folds, string? hem)
    {
        c.Cloth(piece, t);
        c.Inside(piece, () =>
        {
            foreach (float[] fold in folds)
            {
                // A soft valley, a crisp line in it, a lit ridge beside it.
                using (var valley = Ribbon.Flow([.. Enumerable.Range(0, fold.Length / 2).SelectMany(i => new[] { fold[i * 2] + 4, fold[(i * 2) + 1] + 2, i == 0 ? 2 : 10f })])) c.Flat(valley, t.Deep.Fade(.3f), 4);
                c.Fold(t, 3, fold);
                var lit = new float[fold.Length];
                for (int i = 0; i < fold.Length; i++) lit[i] = fold[i] - (i % 2 == 0 ? 5 : 0);
                using var ridge = Ribbon.Of([.. Enumerable.Range(0, lit.Length / 2).SelectMany(i => new[] { lit[i * 2], lit[(i * 2) + 1], i == 0 || i == (lit.Length / 2) - 1 ? 0 : 2.2f })]);
                c.Flat(ridge, t.Light.Fade(.5f), .5f);
            }

            if (hem is null) return;
            var border = Tone.Of(hem);
            c.Rim(piece, border.Line, 15);
            c.Rim(piece, border.Base, 12.4f);
            c.Rim(piece, border.Light, 4);
        });
    }

    private static SKPoint Middle((SKPoint Left, SKPoint Right) edge) => new((edge.Left.X + edge.Right.X) / 2, (edge.Left.Y + edge.Right.Y) / 2);

    private static float[] BendFold(Body body, float[] fold)
    {
        var result = new float[fold.Length];
        for (int i = 0; i < fold.Length; i += 2)
        {
            var at = body.At(fold[i], fold[i + 1]);
            (result[i], result[i + 1]) = (at.X, at.Y);
        }

        return result;
    }
}
