using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>Battlefield below ground: daylight falls through a hole in the roof onto crystals.</summary>
internal static class CaveField
{
    private static readonly SKRect Area = new(0, 0, 720, 640);

    public static void Paint(SKCanvas c)
    {
        using (var depth = Ink.Glow(300, 190, 560, SKColor.Parse("#8FD0F0"), SKColor.Parse("#5C7CD0"), SKColor.Parse("#4A4CA8"), SKColor.Parse("#3A3080"))) c.DrawRect(Area, depth);
        Layer(c, SKColor.Parse("#6E8CDC"), "M-20,-20 L740,-20 L740,120 C690,150 660,100 620,130 C590,190 570,120 530,112 C480,108 470,160 440,118 C400,90 330,96 290,110 C260,170 240,110 200,116 C160,190 130,130 90,126 C60,190 20,160 -20,170Z");
        Layer(c, SKColor.Parse("#6E8CDC"), "M-20,300 C40,260 90,290 130,250 C150,200 180,240 200,280 C260,300 330,280 420,286 C470,250 500,210 520,262 C570,300 620,240 660,262 C700,230 720,250 740,240 L740,420 L-20,420Z");
        Shafts(c);
        foreach (var (x, y, s, color, turn) in new[] { (150f, 326f, .8f, "#6CE0F0", -8f), (206f, 330f, .5f, "#B88CFF", 10f), (566f, 326f, .9f, "#B88CFF", 8f), (506f, 330f, .52f, "#FF8FC8", -10f), (352f, 322f, .44f, "#6CE0F0", 0f) }) Crystal(c, x, y, s, color, turn);
        Stalagmites(c);
        Floor(c);
        Roof(c);
        foreach (var (x, y, s, color, turn) in new[] { (26f, 452f, 1.25f, "#FF8FC8", 14f), (698f, 456f, 1.35f, "#6CE0F0", -14f), (84f, 618f, .8f, "#6CE0F0", 6f), (640f, 620f, .84f, "#FFC85A", -6f), (360f, 622f, .52f, "#B88CFF", 0f) }) Crystal(c, x, y, s, color, turn);
        var random = new Random(8);
        for (int i = 0; i < 22; i++)
        {
            float x = 100 + random.Next(440), y = 60 + random.Next(470), r = 1.2f + 1.8f * (float)random.NextDouble();
            c.Halo(x, y, r * 5, SKColor.Parse("#DFF6FF"), .5f);
            c.Flat(Shape.Oval(x, y, r * .7f, r * .7f), SKColors.White);
        }
    }

    private static void Layer(SKCanvas c, SKColor color, string outline)
    {
        using var rock = Shape.Svg(outline);
        c.Toy(rock, Tone.Of("#5A68C0") with { Light = color }, 0, 16);
    }

    /// <summary>Daylight from the upper left, as everywhere.</summary>
    public static void Shafts(SKCanvas c)
    {
        foreach (var (x, width, alpha) in new[] { (150f, 70f, .5f), (236f, 110f, .62f), (356f, 60f, .4f) })
        {
            using var shaft = Shape.Round(2, (x, -10), (x + width, -10), (x + width * 1.9f + 130, 470), (x + 130 - width * .2f, 470));
            using var light = Ink.Down(new SKRect(0, 0, 720, 470), SKColor.Parse("#FFF6C8").Fade(alpha), SKColor.Parse("#C8F0FF").Fade(alpha * .3f), SKColors.White.Fade(0));
            light.BlendMode = SKBlendMode.Screen;
            light.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5);
            c.DrawPath(shaft, light);
        }
    }

    private static void Stalagmites(SKCanvas c)
    {
        foreach (var (x, width, height) in new[] { (34f, 46f, 96f), (92f, 34f, 60f), (264f, 26f, 44f), (440f, 30f, 52f), (632f, 36f, 66f), (690f, 50f, 104f) })
        {
            using var cone = Shape.Svg($"M{x - width},356 C{x - width * .5f},{356 - height * .3f} {x - width * .3f},{356 - height} {x},{350 - height} C{x + width * .3f},{356 - height} {x + width * .5f},{356 - height * .3f} {x + width},356Z");
            c.Toy(cone, Tone.Of("#6A68C4") with { Light = SKColor.Parse("#A8BCF8") }, 1.6f, 10);
        }
    }

    private static void Floor(SKCanvas c)
    {
        Scenery.Hill(c, "M-20,348 C120,316 260,330 380,324 C520,312 640,326 760,344 L760,700 L-20,700Z", Tone.Of("#7A78C8") with { Light = SKColor.Parse("#B8C4F4") });
        MeadowField.Arena(c, SKColor.Parse("#DCE2FA"), SKColor.Parse("#A8A8E0"), SKColor.Parse("#4C4698"), SKColor.Parse("#7C78C0"));
        using var pool = Ink.Glow(350, 440, 330, SKColor.Parse("#FFF8D8").Fade(.6f), SKColor.Parse("#FFF8D8").Fade(0));
        pool.BlendMode = SKBlendMode.SoftLight;
        c.DrawRect(Area, pool);
        foreach (var (x, y, r) in new[] { (60f, 590f, 24f), (190f, 612f, 16f), (270f, 596f, 10f), (470f, 604f, 18f), (560f, 588f, 12f), (690f, 594f, 22f) })
        {
            c.Ground(x, y + r * .5f, r * 2.4f, .3f);
            c.Toy(Shape.Round(r * .4f, (x - r, y - r * .2f), (x - r * .3f, y - r * .8f), (x + r * .7f, y - r * .6f), (x + r, y + r * .3f), (x + r * .4f, y + r * .7f), (x - r * .7f, y + r * .6f)), Tone.Of("#8E8CD8"), 2, r * .4f);
        }
    }

    /// <summary>Dark near rim with dripstones, so that the eye looks out of it into the light.</summary>
    private static void Roof(SKCanvas c)
    {
        using var roof = Shape.Svg("M-20,-20 L740,-20 L740,330 C716,300 708,250 704,190 C696,214 680,214 676,178 C672,130 660,110 640,96 C636,150 616,160 606,112 C600,84 588,70 566,60 C560,92 544,96 536,64 C528,44 508,36 484,32 C478,74 458,80 448,40 C440,26 400,16 340,14 C332,34 318,36 310,16 C290,16 262,20 250,28 C244,84 220,90 212,40 C190,38 172,46 160,56 C154,84 138,86 132,68 C116,76 104,90 100,104 C96,164 70,168 62,120 C50,136 42,160 40,180 C36,214 20,216 12,196 C8,250 4,300 -20,330Z");
        c.Drop(roof, 10, .4f);
        c.Toy(roof, Tone.Of("#4A48A0") with { Light = SKColor.Parse("#8C98E8") }, 2.4f, 14);
    }

    public static void Crystal(SKCanvas c, float x, float y, float s, string color, float turn) => c.At(x, y, s, () =>
    {
        var t = Tone.Of(color);
        c.Halo(0, -40, 84, t.Light, .55f);
        foreach (var (dx, height, lean) in new[] { (-20f, 52f, -20f), (20f, 46f, 22f), (0f, 84f, 0f) })
            c.At(dx, 0, 1, () =>
            {
                using var shard = Shape.Round(4, (0, -height), (14, -height + 20), (12, 6), (-12, 6), (-14, -height + 20));
                c.Toy(shard, t, 2.6f, 7);
                c.Flat(Shape.Round(1.5f, (-1, -height + 5), (-2, 2), (-9, 2), (-11, -height + 21)), t.Light.Fade(.9f));
                c.Line($"M5,{-height + 20} L5,{-height * .4f}", SKColors.White.Fade(.6f), 2.4f);
            }, lean);
    }, turn);
}
