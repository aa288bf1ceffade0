using ContentBuilder.Art;
using ContentBuilder.Figures.Heroes;
using ContentBuilder.Kit;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Figures.Portraits;

/// <summary>The picture that turns in over a hero's card when the skill is used: the hero in full swing, bursting out of a leaning panel.</summary>
internal static class CutIn
{
    private const float Width = 280, Height = 304, Margin = 13;

    /// <summary>The panel's lower edge hides the legs.</summary>
    private const float Sill = 284;

    public static IEnumerable<Picture> All() => Roster.All.Select(static hero =>
        new Picture($"Textures/Unit/Skill/u{hero.Number:000}_skill_illust", Width, Height, c => Paint(c, hero)) { IsCutOut = true, Code = ["ContentBuilder/Figures"] });

    private static void Paint(SKCanvas c, Hero hero)
    {
        var tone = Palette.Of(hero.Element);
        using var panel = Shape.Round(22, (34, 84), (262, 52), (246, Sill), (18, Sill));
        c.Rim(panel, tone.Light, 16, 4);
        c.Inside(panel, () => Blaze(c, tone));
        Frame(c, panel);
        c.Inside(new SKRect(0, 0, Width, Sill), () => Figure(c, hero));
        c.Inside(new SKRect(0, Sill - 7, Width, Height), () => Frame(c, panel));
        foreach (var (x, y, size) in new[] { (34f, 86f, .36f), (249f, 250f, .38f) }) c.At(x, y, size, () => Lights.Glint(c));

        // A candle's glow reaches further than the picture, and must not end in a straight line.
        using var edge = Ink.Stroke(SKColors.White, 8, 3);
        edge.BlendMode = SKBlendMode.DstOut;
        c.DrawRect(0, 0, Width, Height, edge);
    }

    private static void Frame(SKCanvas c, SKPath panel)
    {
        c.Rim(panel, Palette.Gold.Line, 12);
        c.Rim(panel, Palette.Gold.Base, 7);
        c.Rim(panel, Palette.Gold.Light, 2);
    }

    private static void Blaze(SKCanvas c, Tone tone)
    {
        const float X = 140, Y = 160;
        using (var light = Ink.Glow(X, Y, 170, SKColors.White, tone.Light, tone.Base, tone.Deep)) c.DrawPaint(light);
        for (int i = 0; i < 20; i++)
        {
            float spread = i % 2 == 0 ? 15 : 6;
            c.At(X, Y, 1, () => c.Flat(Shape.Round(1, (0, -30), (-spread, -220), (spread, -220)), SKColors.White.Fade(.4f)), i * 18);
        }
    }

    private static void Figure(SKCanvas c, Hero hero)
    {
        bool isGentle = hero.Skill == "charm_big";
        using var sitting = new Sitting(HeroRig.Build(hero with { Stance = Swing(hero) }), ("mouth", isGentle ? "happy" : "open"), ("eyes", isGentle ? "wink" : "eyes"));
        float waist = -34 * hero.Frame.High;
        var shown = sitting.Measure(static slot => slot != "shadow", new SKRect(-190, -330, 190, waist));
        float scale = MathF.Min(1.4f, MathF.Min((Width - (2 * Margin)) / shown.Width, (Sill - Margin) / shown.Height));

        // The body stays over the panel as far as weapon and cape allow.
        float x = MathF.Min(MathF.Max(132, Margin - (shown.Left * scale)), Width - Margin - (shown.Right * scale));
        c.At(x, Sill - (waist * scale), scale, () => sitting.DrawLit(c, 5));
    }

    private static Stance Swing(Hero hero)
    {
        var stance = hero.Stance with { Tilt = -5, Lean = 5 };
        if (hero.Off == Gear.None && hero.Hand is not (Gear.Bow or Gear.Lute)) stance = stance with { Arm2 = -92, Fore2 = -34 };
        return hero.Skill switch
        {
            "slash_big" or "smash_big" => stance with { Arm = 104, Fore = 16, Gear = 20 },
            "thrust_big" => stance with { Arm = 78, Fore = 14, Gear = 32 },
            "cast_big" or "throw_big" => stance with { Arm = 100, Fore = 14, Gear = 12 },
            _ => stance,
        };
    }
}
