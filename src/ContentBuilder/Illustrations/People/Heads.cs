using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.People;

/// <summary>The head in its layers. Hats and ears go between or after them.</summary>
internal static class Heads
{
    public static Action<Stage> BackHair() => s => s.Swing("hair_back", "head", s.OnHead(0, -20), s.OnHead(-20, 80), s.OnHead(c => HairPainter.Back(c, s.Hero.Hair)));

    public static Action<Stage> Neck() => s => s.Add("neck", "head", c =>
    {
        var skin = Studio.SkinTone(s.Hero.Face.Skin);
        SKPoint low = s.Body.At(0, 10), high = s.OnHead(-2, 34);
        float wide = 13.5f * MathF.Sqrt(s.Hero.Build.Limbs);
        using var neck = Ribbon.Of(low.X, low.Y, wide * 1.2f, (low.X + high.X) / 2, (low.Y + high.Y) / 2, wide, high.X, high.Y, wide);
        c.Skin(neck, skin, 1.8f);
        c.Inside(neck, () => s.OnHead(x => x.At(3, 11, 1, () => x.Flat(FacePainter.Outline(s.Hero.Face), skin.Deep.Fade(.6f), 1)))(c));
    });

    public static Action<Stage> Face() => s =>
    {
        var f = s.Hero.Face;
        s.Add("face", "head", s.OnHead(c =>
        {
            using var fringe = HairPainter.Fringe(s.Hero.Hair);
            FacePainter.Head(c, f, fringe);
        }));

        // The same looks as the small figures have, so that both play the same expressions.
        foreach (string look in new[] { "mouth", "open", "happy", "hurt", "yawn" }) s.AddFlat("mouth", "head", s.OnHead(c => FacePainter.Lips(c, f, look)), look);
        foreach (string look in new[] { "eyes", "half", "closed", "happy", "hurt", "wink" }) s.AddFlat("eyes", "head", s.OnHead(c => FacePainter.Eyes(c, f, look)), look);
    };

    public static Action<Stage> FrontHair() => s =>
    {
        s.Add("hair", "head", s.OnHead(c => HairPainter.Front(c, s.Hero.Hair)));
        s.AddFlat("brows", "head", s.OnHead(c => FacePainter.Brows(c, s.Hero.Face)));
    };

    /// <summary>A braid, tail or long strand of its own, in head units.</summary>
    public static Action<Stage> Tail(string slot, int locks, params float[] guide) => s =>
    {
        var t = Tone.Of(s.Hero.Hair.Color);
        s.Swing(slot, "head", s.OnHead(guide[0], guide[1]), s.OnHead(guide[^3], guide[^2]), s.OnHead(c => HairPainter.Locks(c, HairPainter.Bundle(locks, guide), t, s.Hero.Hair.Tips, 1.25f, true)));
    };

    /// <summary>A plait from one place of the head to another, with a ribbon at its end.</summary>
    public static Action<Stage> Braid(string slot, float x, float y, float endX, float endY, string ribbon) => s => s.Swing(slot, "head", s.OnHead(x, y), s.OnHead(endX, endY), s.OnHead(c =>
    {
        const int Knots = 7;
        var t = Tone.Of(s.Hero.Hair.Color);
        for (int i = Knots; i >= 0; i--)
        {
            float way = (float)i / Knots, r = 16 - (way * 6);
            float kx = x + ((endX - x) * way) + (MathF.Sin(way * 4) * 9), ky = y + ((endY - y) * way);
            HairPainter.Locks(c, [[kx + (r * .8f), ky - (r * .9f), r * .4f, kx + (r * .5f), ky, r * .75f, kx - (r * .5f), ky + (r * .9f), 0], [kx - (r * .9f), ky - (r * .6f), r * .4f, kx - (r * .5f), ky + (r * .2f), r * .75f, kx + (r * .3f), ky + r, 0]], t, s.Hero.Hair.Tips, 1.25f, false);
        }

        float low = endX + (MathF.Sin(4) * 9);
        using var tuft = Ribbon.Flow(low, endY + 4, 8, low - 2, endY + 20, 9, low - 8, endY + 38, 0);
        c.Cloth(tuft, t, 1.25f);
        c.Cloth(Shape.Svg(FormattableString.Invariant($"M{low},{endY + 6} C{low - 16},{endY - 8} {low - 24},{endY + 4} {low - 20},{endY + 16}Z")), Tone.Of(ribbon), 1.3f);
        c.Cloth(Shape.Svg(FormattableString.Invariant($"M{low},{endY + 6} C{low + 16},{endY - 8} {low + 24},{endY + 4} {low + 20},{endY + 16}Z")), Tone.Of(ribbon), 1.3f);
    }));

    /// <summary>Hats, crowns and ears, in head units.</summary>
    public static Action<Stage> Wears(string slot, Action<SKCanvas> paint) => s => s.Add(slot, "head", s.OnHead(paint));
}
