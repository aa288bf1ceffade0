using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>A lighthouse in parts: the lamp is worn on the head, the lens is held. Both looks of its keeper are painted with it.</summary>
internal static class Beacons
{
    private static readonly Tone Glass = Tone.Of("#FFF0A0");

    /// <summary>A lamp room with its light on, in head units.</summary>
    public static void Lamp(SKCanvas c) => Lamp(c, Palette.Red, Palette.Steel);

    /// <summary>The Great Lantern's little sister: gold, with wings to carry the light further.</summary>
    public static void GrandLamp(SKCanvas c)
    {
        foreach (bool isLeft in new[] { true, false })
            c.At(4, -66, 1, () =>
            {
                foreach (var (turn, reach) in new[] { (-46f, 62f), (-24f, 72f), (-2f, 66f) })
                    c.At(26, 6, 1, () =>
                    {
                        using var feather = Ribbon.Flow(0, 0, 4, reach * .4f, -4, 10, reach * .8f, -5, 9, reach, 3, 0);
                        c.Cloth(feather, Palette.Snow with { Line = Palette.Gold.Line }, 1.8f);
                    }, turn);
            }, 0, isLeft);
        Lamp(c, Palette.Gold, Palette.Gold);
    }

    private static void Lamp(SKCanvas c, Tone roof, Tone frame)
    {
        using var glass = Shape.Svg("M-31,-42 L-28,-86 L36,-86 L39,-42Z");
        c.Toy(glass, Glass, 2, 6, .5f);
        c.Inside(glass, () => c.Halo(4, -64, 34, SKColors.White));
        foreach (string bar in new[] { "M-10,-42 L-8,-86", "M18,-42 L16,-86" })
        {
            c.Line(bar, frame.Line, 6);
            c.Line(bar, frame.Base, 3.2f);
        }

        using var cone = Shape.Svg("M-38,-82 C-24,-98 -10,-104 4,-110 C18,-104 32,-98 46,-82 C26,-75 -18,-75 -38,-82Z");
        c.Cloth(cone, roof, 2);
        c.Metal(Shape.Oval(4, -110, 6, 6), Palette.Gold, 1.8f);
        using var gallery = Shape.Svg("M-51,-24 C-52,-38 -48,-46 -42,-50 C-20,-41 28,-41 50,-50 C56,-46 60,-38 59,-24 C34,-40 -26,-40 -51,-24Z");
        c.Cloth(gallery, roof, 2);
        c.Line("M-42,-42 C-20,-33 28,-33 50,-42", SKColors.White.Fade(.9f), 3.4f);
    }

    /// <summary>A round glass with a handle that makes a beam out of any light, upright with the grip at (0, 0).</summary>
    public static void Lens(SKCanvas c) => Lens(c, Palette.Steel, Palette.Gold);

    /// <summary>The same from the dome of an observatory.</summary>
    public static void GrandLens(SKCanvas c)
    {
        for (int i = 0; i < 12; i++) c.At(0, -112, 1, () => c.Metal(Shape.Svg("M-9,-62 L0,-88 L9,-62Z"), Palette.Gold, 2), i * 30);
        Lens(c, Palette.Gold, Palette.Red);
    }

    private static void Lens(SKCanvas c, Tone frame, Tone grip)
    {
        using (var handle = Ribbon.Of(0, 52, 8.4f, 0, -50, 7)) c.Metal(handle, grip, 2.2f);
        c.Halo(0, -112, 104, Palette.Sun, .85f);
        c.Metal(Shape.Oval(0, -112, 66, 66), frame, 2.6f);
        using var glass = Shape.Oval(0, -112, 53, 53);
        c.Toy(glass, Glass, 2, 12, .6f);
        c.Inside(glass, () =>
        {
            foreach (float r in new[] { 40f, 27f, 14f })
            {
                c.Rim(Shape.Oval(0, -112, r, r), Glass.Deep.Fade(.6f), 3.4f);
                c.Rim(Shape.Oval(-1, -113, r, r), SKColors.White.Fade(.9f), 1.8f);
            }

            c.Halo(0, -112, 30, SKColors.White);
        });
    }

    /// <summary>A beam that opens from (0, 0) to the right.</summary>
    public static void Beam(SKCanvas c, float length, float wide)
    {
        using var beam = Shape.Svg(FormattableString.Invariant($"M0,-16 L{length},{-wide} L{length},{wide} L0,16Z"));
        using var light = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateLinearGradient(new(0, 0), new(length, 0), [Palette.Sun.Fade(.9f), Palette.Yellow.Light.Fade(.55f), Palette.Yellow.Light.Fade(0)], SKShaderTileMode.Clamp),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 2),
        };
        c.DrawPath(beam, light);
    }
}
