using ContentBuilder.Art;
using ContentBuilder.Figures.Puppets;
using SkiaSharp;

namespace ContentBuilder.Figures.Moves;

/// <summary>
/// What the eye sees of things that are too quick for it, and what they kick up. A movement shows these pictures for some frames: slot "smear" with
/// the looks "arc" (a blow) and "lance" (a thrust), slot "dust" at the feet, and slot "fury" round a boss who has had enough.
/// </summary>
internal static class Flourish
{
    private const float Blur = .4f;

    /// <summary>A puff on joint "dust". It stays where it was made while the figure goes on.</summary>
    public static void AddDust(Puppet puppet, float width)
    {
        float size = width / 110;
        puppet.Joint("dust", "root", 0, 0);
        puppet.Add(new Part("dust", "dust", puppet["dust"], c => c.At(0, -7 * size, size, () => Dust(c))) { IsHidden = true, Sharpness = .6f });
    }

    /// <summary>Light on joint "smear", which lies at the shoulder. Turned by 0 the way of a blade ends where the figure looks.</summary>
    /// <param name="puppet">The figure.</param>
    /// <param name="x">The shoulder.</param>
    /// <param name="y">The shoulder.</param>
    /// <param name="reach">From there to the point of the weapon.</param>
    /// <param name="tone">The colour of the light's edge.</param>
    public static void AddSmear(Puppet puppet, float x, float y, float reach, Tone tone)
    {
        puppet.Joint("smear", "lift", x, y);
        puppet.Add(new Part("smear", "arc", puppet["smear"], c => c.At(x, y, reach / 100, () => Arc(c, tone))) { IsHidden = true, Sharpness = Blur });
        puppet.Add(new Part("smear", "lance", puppet["smear"], c => c.At(x, y, reach / 100, () => Lance(c, tone))) { IsHidden = true, Sharpness = Blur });
    }

    /// <summary>The glow behind a boss in the second half of a fight. It must be added before the body.</summary>
    public static void AddFury(Puppet puppet, float width, float height)
    {
        puppet.Joint("fury", "lift", 0, 0);
        puppet.Add(new Part("fury", "fury", puppet["fury"], c => c.At(0, -height * .5f, 1, () => Flames(c, width, height))) { IsHidden = true, Sharpness = .25f });
    }

    private static void Dust(SKCanvas c)
    {
        var sand = Tone.Of("#F7E4BE") with { Line = SKColor.Parse("#C99B6A") };
        foreach (int side in new[] { -1, 1 })
        {
            c.Toy(Shape.Balls(side * 72, 0, 10, side * 57, -6, 13, side * 42, 0, 9), sand, 2.2f, 5);
            c.Toy(Shape.Oval(side * 90, -3, 5.4f, 4.6f), sand, 2, 2);
        }
    }

    /// <summary>Tongues of fire in a half circle, the tallest above the head.</summary>
    private static void Flames(SKCanvas c, float width, float height)
    {
        var tongues = new List<SKPath> { Shape.Oval(0, height * .03f, width * .52f, height * .46f) };
        for (int i = 0; i <= 10; i++)
        {
            float turn = (i - 5) * 21, size = height * (i % 2 == 0 ? .0068f : .0052f);
            using var flame = Shape.Svg("M-15,4 C-18,-16 -5,-24 2,-46 C7,-28 19,-16 15,4Z");
            flame.Transform(SKMatrix.CreateRotationDegrees(turn * .7f).PreConcat(SKMatrix.CreateScale(size, size)));
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            flame.Transform(SKMatrix.CreateTranslation(sin * width * .5f, (height * .03f) - (cos * height * .43f)));
            tongues.Add(new SKPath(flame));
        }

        using var fire = Shape.Join([.. tongues]);
        using var heart = Shape.Move(fire, 0, 0, .88f, .87f, 0, height * .02f);
        c.Flat(fire, SKColor.Parse("#FF3B3E").Fade(.9f), 2.4f);
        c.Flat(heart, SKColor.Parse("#FFB52E").Fade(.95f), 3);
    }

    /// <summary>From behind the head over the top to the front: thick and white where the blade is, thin and coloured where it was.</summary>
    private static void Arc(SKCanvas c, Tone tone)
    {
        using var blade = Shape.Svg("M100,4 C100,-58 56,-102 0,-102 C-46,-102 -78,-80 -94,-44 C-72,-74 -40,-87 -6,-84 C40,-80 70,-44 70,4Z");
        using var core = Shape.Svg("M62,4 C62,-40 36,-72 -4,-74 C-30,-75 -52,-66 -66,-48 C-48,-62 -28,-66 -6,-64 C28,-60 50,-34 50,4Z");
        using var sickle = Shape.Join(blade, core);
        using var sweep = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateSweepGradient(default, [tone.Light.Fade(0), tone.Light.Fade(.7f), SKColors.White.Fade(.95f), SKColors.White], [.56f, .72f, .88f, 1], SKShaderTileMode.Clamp, 0, 360),
        };
        using var glow = new SKPaint
        {
            IsAntialias = true,
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3),
            Shader = SKShader.CreateSweepGradient(default, [tone.Base.Fade(0), tone.Base.Fade(.6f), tone.Base.Fade(.9f)], [.56f, .78f, 1], SKShaderTileMode.Clamp, 0, 360),
        };
        c.ClipRect(new SKRect(-130, -130, 130, 3));
        c.DrawPath(sickle, glow);
        c.DrawPath(sickle, sweep);
    }

    private static void Lance(SKCanvas c, Tone tone)
    {
        using var beam = Shape.Svg("M-40,2 C10,-13 70,-12 116,2 C70,14 10,15 -40,2Z");
        using var melt = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(-40, 0), new(70, 0), [tone.Light.Fade(0), SKColors.White], SKShaderTileMode.Clamp) };
        using var glow = new SKPaint { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3), Shader = SKShader.CreateLinearGradient(new(-40, 0), new(70, 0), [tone.Base.Fade(0), tone.Base], SKShaderTileMode.Clamp) };
        c.DrawPath(beam, glow);
        c.DrawPath(beam, melt);
    }
}
