/*
 * Holds the cels and light effects that the prologue's shots share. The static methods build on
 * each other: PaintTown gives a daylight picture, AtNight relights it and adds moon and stars, and
 * InLamplight lays a warm patch of the same picture on top, so it must come after AtNight where
 * both go on one canvas. The instance keeps the small moving things, and Burst builds its effect
 * from two of them.
 */
using ContentBuilder.Art;
using ContentBuilder.Board;
using ContentBuilder.Icons;
using ContentBuilder.Kit;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Films;

/// <summary>What several shots of the prologue show.</summary>
internal sealed class Props
{
    public static readonly SKColor Night = SKColor.Parse("#4C50A4"), Lamplight = SKColor.Parse("#FFE6C4"), Moonlight = SKColor.Parse("#B4B4F0");

    /// <summary>Where the Great Lantern burns in the picture of the town.</summary>
    public static readonly SKPoint TownFlame = new(360, 330);

    public static readonly SKPoint TownSun = new(560, 170);

    /// <summary>
    /// One cel per element, in the order of the enum's values; the shots index it by the number of
    /// the kind.
    /// </summary>
    public Cel[] Glims { get; } = [.. Enum.GetValues<Element>().Select(static element => Cel.Around(110, .8f, c =>
    {
        c.Halo(0, 0, 110, Palette.Of(element).Light, .8f);
        Blocks.Draw(c, element);
    }))];

    public Cel Glow { get; } = Cel.Around(100, 2, static c => c.Halo(0, 0, 100, Palette.Sun));

    public Cel Twinkle { get; } = Cel.Around(50, 1.2f, Sparkles.Twinkle);

    public Cel Wick { get; } = Cel.Around(80, 2.4f, static c =>
    {
        c.Halo(0, 0, 80, Palette.Sun);
        c.Toy(Shape.Limb(0, 18, 5, 2, 40, 5), Palette.Cream, 2.4f);
        c.Toy(Shape.Svg(Marks.Flame), Tone.Of("#FFB03A"), 2.4f, 6);
        c.At(0, 9, .5f, () => c.Flat(Shape.Svg(Marks.Flame), Palette.Yellow.Light));
    });

    /// <summary>The town by day, with its houses.</summary>
    public static Cel PaintTown(bool isLit) => Cel.Backdrop(c =>
    {
        c.At(-80, 0, 1, () => TownGround.Paint(c));
        c.At(360, 700, 1.25f, () => Landmarks.GreatLantern(c, isLit));
        c.At(360, 770, 1, () => Town.Gate(c));
        c.At(120, 905, .85f, () => Shops.Tavern(c));
        c.At(610, 920, .85f, () => Shops.Store(c));
        foreach (var (x, y) in new[] { (205f, 1040f), (530f, 1050f) }) c.At(x, y, 1.1f, () => Town.Lamp(c));
    });

    /// <summary>A scene at night: stars above <paramref name="skyline"/>, and the moon where its sun was.</summary>
    public static void AtNight(SKCanvas c, Cel day, float skyline, SKPoint sun)
    {
        Scenery.Lit(c, Night, () => day.Draw(c));
        c.Halo(sun.X, sun.Y, 120, Moonlight, .55f);
        c.At(sun.X, sun.Y, 1, () => c.Toy(Shape.Svg("M10,-44 A45,45 0 1 0 42,16 A36,36 0 0 1 10,-44Z"), Palette.Cream, 0, 6));
        // The fixed seed puts the stars at the same places on each call, so a dark and a lit
        // picture of one scene match when one fades into the other.
        var chance = new Random(3);
        for (int i = 0; i < 46; i++)
        {
            float height = chance.NextSingle();
            // Stars shrink towards the skyline: the last factor is 1.2 at the top and nears .2 at
            // the bottom.
            c.At(chance.Next(Shot.Width), height * skyline, (.08f + (.2f * chance.NextSingle())) * (1.2f - height), () => Sparkles.Twinkle(c));
        }
    }

    /// <summary>The same scene again, as far as a lamp shines on it.</summary>
    public static void InLamplight(SKCanvas c, Cel day, SKPoint lamp, float reach)
    {
        // The layer keeps DstIn from erasing what is already on the canvas; only the relit scene
        // is cut to the glow.
        c.SaveLayer();
        Scenery.Lit(c, Lamplight, () => day.Draw(c));
        using var fading = Ink.Glow(lamp.X, lamp.Y, reach, SKColors.White, SKColors.White.Fade(.72f), SKColors.White.Fade(.3f), SKColors.White.Fade(0));
        fading.BlendMode = SKBlendMode.DstIn;
        c.DrawPaint(fading);
        c.Restore();
    }

    /// <summary>Sparks that fly out of a point, from <paramref name="part"/> 0 to 1.</summary>
    public void Burst(SKCanvas c, SKPoint at, float reach, float part)
    {
        // Shots can call this for every picture; it shows only while its part is under way.
        if (part is <= 0 or >= 1) return;
        float way = QvEngine.Ease.OutCubic(part) * reach;
        Glow.Draw(c, at, way / 70, 1 - part);
        for (int i = 0; i < 14; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
            // Odd sparks fly .62 as far, which makes two rings of seven.
            float far = i % 2 == 0 ? way : way * .62f;
            Twinkle.Draw(c, at + new SKPoint(cos * far, sin * far), 1.1f * (1 - part));
        }
    }
}
