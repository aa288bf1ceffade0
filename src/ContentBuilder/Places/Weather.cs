using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Places;

/// <summary>Sun, moon and stars behind a place; rays, falling and flying things and the last touch of light over it.</summary>
internal static class Weather
{
    public static void Behind(Easel e, Phrase light)
    {
        var c = e.Canvas;
        float x = light.Number(0, 150), y = light.Number(1, 90);
        if (light.Has("stars"))
            for (int i = 0; i < e.Area.Width * .14f; i++)
            {
                float high = e.Luck(0, 1) * e.Luck(.4f, 1) * 330, r = e.Luck(.8f, 2.2f);
                c.Flat(Shape.Oval(e.Luck(0, e.Area.Width), high, r, r), SKColors.White.Fade(.95f - high / 420));
                if (i % 14 == 0) c.Flat(Shape.Star(e.Luck(0, e.Area.Width), high * .7f, 8, 1.6f, 4, .5f), SKColors.White.Fade(.9f));
            }
        if (light.Has("indoors")) return;
        // The glow reaches over both edges alike, so that two fields meet without a step.
        foreach (float shift in new[] { -e.Area.Width, 0, e.Area.Width })
            foreach (var (radius, alpha) in new[] { (430f, .55f), (190f, .7f) })
            {
                using var glow = Ink.Glow(x + shift, y, radius, e.Light.Sun.Fade(alpha), e.Light.Sun.Fade(alpha * .3f), e.Light.Sun.Fade(0));
                glow.BlendMode = SKBlendMode.Screen;
                c.DrawCircle(x + shift, y, radius, glow);
            }
        if (light.Has("moon")) Moon(c, x, y, light.Number(3, 42));
        else if (!light.Has("hidden")) c.Fade(Shape.Oval(x, y, 34, 34), SKColors.White, Ink.Mix(e.Light.Sun, SKColors.White, .5f));
    }

    /// <summary>A large one stands behind a hero's head.</summary>
    private static void Moon(SKCanvas c, float x, float y, float r)
    {
        c.Halo(x, y, r * 1.9f, SKColor.Parse("#C8C0FF"), .5f);
        using var moon = Shape.Oval(x, y, r, r);
        c.Fade(moon, SKColor.Parse("#FFFBE4"), SKColor.Parse("#FFEBB8"), SKColor.Parse("#F6CC94"));
        c.Inside(moon, () => { foreach (var (dx, dy, size) in new[] { (-.4f, -.3f, .2f), (.3f, -.5f, .13f), (.42f, .1f, .24f), (-.2f, .34f, .16f), (.06f, -.08f, .1f), (-.62f, .16f, .1f), (.2f, .62f, .18f) }) c.Flat(Shape.Oval(x + dx * r, y + dy * r, size * r, size * r * .92f), SKColor.Parse("#E6BC84").Fade(.5f), r * .02f); });
    }

    public static void Over(Easel e, Phrase light)
    {
        var c = e.Canvas;
        var r = e.Area;
        var wide = new SKRect(r.Left - 40, r.Top, r.Right + 40, r.Bottom);
        if (light.Has("rays")) e.Around(light.Number(0, 150), 640, x => Rays(e, x, light.Number(1, 90)));
        // Warm ground, cool corners: soft light keeps colours full where plain paint would grey them.
        using (var warm = Ink.Down(r, e.Light.Sun.Fade(0), e.Light.Sun.Fade(.10f), e.Light.Sun.Fade(.34f), e.Light.Sun.Fade(.1f)))
        {
            warm.BlendMode = SKBlendMode.SoftLight;
            c.DrawRect(wide, warm);
        }
        using (var cool = new SKPaint())
        {
            float reach = MathF.Max(r.Width, r.Height) * .72f;
            // What goes on at the other edge can have no dark sides.
            cool.Shader = e.IsEndless
                ? SKShader.CreateLinearGradient(new(0, r.MidY), new(0, r.Bottom), [e.Light.Shade.Fade(0), e.Light.Shade.Fade(.4f)], SKShaderTileMode.Clamp)
                : SKShader.CreateRadialGradient(new(r.MidX, r.MidY * .96f), reach, [e.Light.Shade.Fade(0), e.Light.Shade.Fade(0), e.Light.Shade.Fade(.55f)], [0, .55f, 1], SKShaderTileMode.Clamp);
            cool.BlendMode = SKBlendMode.SoftLight;
            c.DrawRect(wide, cool);
        }
    }

    /// <summary>What falls or flies through the air.</summary>
    public static void Fall(Easel e, Phrase light)
    {
        var (c, r) = (e.Canvas, e.Area);
        if (light.Has("snowfall")) Drift(e, 90, 1.4f, 4.4f, SKColors.White, .9f, 0);
        if (light.Has("rain")) for (int i = 0; i < 130; i++) c.Line($"M{e.Luck(0, r.Width)},{e.Luck(0, r.Height)} l-7,26", SKColors.White.Fade(.34f), 1.8f);
        if (light.Has("pollen")) Drift(e, 18, 1.2f, 3, e.Light.Sun, .95f, 4);
        if (light.Has("fireflies")) Drift(e, 26, 1.6f, 3.2f, SKColor.Parse("#FFF08A"), 1, 6);
        if (light.Has("sparks")) Drift(e, 30, 1.2f, 3, SKColor.Parse("#FFB04A"), 1, 5);
        if (light.Has("petals")) for (int i = 0; i < 22; i++) c.At(e.Luck(0, r.Width), e.Luck(0, r.Height * .8f), e.Luck(.5f, 1), () => c.Flat(Shape.Svg("M0,0 C4,-8 12,-8 14,0 C10,4 4,4 0,0Z"), SKColor.Parse("#FFC0DC")), e.Luck(0, 360));
    }

    private static void Rays(Easel e, float x, float y)
    {
        for (int i = 0; i < 9; i++)
        {
            float turn = -74 + i * 19 + e.Luck(-5, 5), wide = e.Luck(24, 66);
            e.Canvas.At(x, y, 1, () =>
            {
                using var ray = Ink.Glow(0, 0, 640, e.Light.Sun.Fade(.26f), e.Light.Sun.Fade(.1f), e.Light.Sun.Fade(0));
                ray.BlendMode = SKBlendMode.Screen;
                e.Canvas.DrawPath(Shape.Round(1, (0, 0), (-wide, 640), (wide, 640)), ray);
            }, turn);
        }
    }

    private static void Drift(Easel e, int count, float small, float large, SKColor color, float alpha, float halo)
    {
        for (int i = 0; i < count; i++)
        {
            float x = e.Luck(0, e.Area.Width), y = e.Luck(0, e.Area.Height), s = e.Luck(small, large);
            if (halo > 0) e.Canvas.Halo(x, y, s * halo, color, .5f);
            e.Canvas.Flat(Shape.Oval(x, y, s, s), Ink.Mix(color, SKColors.White, .4f).Fade(alpha));
        }
    }
}
