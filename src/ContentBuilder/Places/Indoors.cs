using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Places;

/// <summary>Walls, windows and what hangs on them.</summary>
internal static class Indoors
{
    /// <summary>wall Y #COLOR [#PANEL] [bricks|boards|stones]: the back wall down to the floor, with panels to the hip if they have a colour.</summary>
    public static void Wall(Easel e, Phrase p)
    {
        var c = e.Canvas;
        float low = p.Number(0, 700);
        var t = p.Color("#E8B98A");
        var r = new SKRect(e.Area.Left - 10, e.Area.Top - 10, e.Area.Right + 10, low);
        using (var wall = Ink.Down(r, Ink.Mix(t.Shade, t.Deep, .5f), t.Base, Ink.Mix(t.Base, t.Light, .5f), t.Base)) c.DrawRect(r, wall);
        bool stones = p.Has("stones"), bricks = p.Has("bricks");
        float high = stones ? 54 : 30, wide = stones ? 104 : 66;
        if (stones || bricks)
            for (int row = 0; row * high < low; row++)
                for (float x = -wide + row % 2 * wide / 2; x < r.Right; x += wide)
                {
                    float luck = e.Luck(0, 1), y = low - (row + 1) * high;
                    if (luck > .74f) continue;
                    using var block = Shape.Box(x + 3 + e.Luck(0, 3), y + 3, wide - 7, high - 6, stones ? 11 : 6);
                    c.Flat(block, (luck < .4f ? t.Light : t.Deep).Fade(.1f + luck * .26f));
                    c.Line($"M{x + 12},{y + high - 3} L{x + wide - 9},{y + high - 3}", t.Deep.Fade(.3f), 2.2f);
                }
        else
            for (float x = r.Left + 4; x < r.Right; x += 58)
            {
                c.Line($"M{x},{r.Top} L{x},{low}", t.Deep.Fade(p.Has("boards") ? .5f : .14f), p.Has("boards") ? 3 : 16);
                if (p.Has("boards")) c.Line($"M{x + 3},{r.Top} L{x + 3},{low}", t.Light.Fade(.45f), 2);
            }
        if (p.Colors.Count > 1) Panels(e, p.Color("#A8683F", 1), low);
        using var corner = Ink.Down(new SKRect(0, low - 60, 0, low), Palette.Ink.Fade(0), Palette.Ink.Fade(.3f));
        c.DrawRect(r.Left, low - 60, r.Width, 60, corner);
    }

    private static void Panels(Easel e, Tone t, float low)
    {
        var c = e.Canvas;
        for (float x = -30; x < e.Area.Right + 10; x += 92)
        {
            c.Toy(Shape.Box(x, low - 148, 90, 152, 4), t, 2, 9);
            c.Rim(Shape.Box(x + 13, low - 130, 64, 112, 7), t.Deep.Fade(.7f), 3.4f);
            c.At(2, 3, 1, () => c.Rim(Shape.Box(x + 13, low - 130, 64, 112, 7), t.Light.Fade(.5f), 2));
        }
        c.Toy(Shape.Box(-20, low - 164, e.Area.Width + 40, 22, 7), t with { Base = t.Light }, 2.6f, 6);
        c.Toy(Shape.Box(-20, low - 16, e.Area.Width + 40, 20, 4), t with { Base = t.Shade }, 2.6f, 5);
    }

    /// <summary>window X Y WIDTH HEIGHT [night]: from its middle; the sun falls in from the upper left.</summary>
    public static void Window(Easel e, Phrase p)
    {
        var c = e.Canvas;
        float x = p.Number(0), y = p.Number(1), w = p.Number(2, 150) / 2, h = p.Number(3, 240) / 2;
        var frame = p.Color("#B87848");
        using var pane = Shape.Svg($"M{x - w},{y + h} L{x - w},{y - h * .4f} C{x - w},{y - h * 1.14f} {x + w},{y - h * 1.14f} {x + w},{y - h * .4f} L{x + w},{y + h}Z");
        c.Rim(pane, frame.Line, 36);
        c.Rim(pane, frame.Base, 28);
        c.At(-2, -3, 1, () => c.Rim(pane, frame.Light, 9));
        bool night = p.Has("night");
        if (night) c.Fade(pane, SKColor.Parse("#1E2A80"), SKColor.Parse("#4458C0"), SKColor.Parse("#8C84E0"));
        else c.Fade(pane, SKColor.Parse("#6EC6FF"), SKColor.Parse("#CFF0FF"), SKColor.Parse("#FFF8DC"));
        c.Inside(pane, () =>
        {
            if (night)
            {
                for (int i = 0; i < 16; i++) c.Flat(Shape.Oval(e.Luck(x - w, x + w), e.Luck(y - h, y + h * .4f), 1.7f, 1.7f), SKColors.White);
                c.Toy(Shape.Oval(x + w * .3f, y - h * .4f, w * .3f, w * .3f), Tone.Of("#FFF0C0"), 0, 6);
            }
            else Relief.Cloud(e, new Phrase("", 0, $"cloud {x + w * .3f} {y - h * .1f} {w / 150}"));
            Puffs.Draw(c, night ? Tone.Of("#3E4CA8") : Tone.Of("#8FDC7A"), 0, true, 5, (x - w, y + h, w * .5f), (x - w * .3f, y + h * 1.08f, w * .5f), (x + w * .4f, y + h * 1.04f, w * .56f), (x + w, y + h, w * .44f));
        });
        c.Inside(pane, () =>
        {
            foreach (var (width, color) in new[] { (15f, frame.Line), (9f, frame.Base), (3f, frame.Light) }) c.Line($"M{x},{y - h} L{x},{y + h} M{x - w},{y - h * .28f} L{x + w},{y - h * .28f} M{x - w},{y + h * .36f} L{x + w},{y + h * .36f}", color, width);
        });
        c.Toy(Shape.Box(x - w - 26, y + h + 8, w * 2 + 52, 22, 7), frame with { Base = frame.Light }, 3, 6);
        if (!night) e.Glow(x, y, h * 1.7f, "#FFF2C0", .4f);
    }

    /// <summary>shaft X Y WIDTH LENGTH STRENGTH: a beam of sun from a window, down to the right.</summary>
    public static void Shaft(Easel e, Phrase p)
    {
        float x = p.Number(0), y = p.Number(1), w = p.Number(2, 120), length = p.Number(3, 600), strength = p.Number(4, .34f);
        using var beam = Shape.Round(2, (x - w / 2, y), (x + w / 2, y), (x + w * .95f + length * .45f, y + length), (x - w * .4f + length * .45f, y + length));
        using var light = Ink.Down(new SKRect(0, y, 0, y + length), e.Light.Sun.Fade(strength), e.Light.Sun.Fade(strength * .6f), e.Light.Sun.Fade(0));
        light.BlendMode = SKBlendMode.Screen;
        light.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9);
        e.Canvas.DrawPath(beam, light);
    }

    /// <summary>beams Y [#COLOR]: a ceiling beam across, with short ones that come towards the viewer.</summary>
    public static void Beams(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var t = p.Color("#9A5F3C");
        float y = p.Number(0, 120), w = e.Area.Width;
        foreach (float k in new[] { .06f, .35f, .65f, .94f })
        {
            float x = w * k, out_ = (x - w / 2) * .5f;
            using var beam = Shape.Round(4, (x - 18, y + 4), (x + 18, y + 4), (x + 32 + out_, -30), (x - 32 + out_, -30));
            c.At(7, 10, 1, () => c.Flat(beam, Palette.Ink.Fade(.3f), 7));
            c.Toy(beam, t, 3, 9);
        }
        c.Flat(Shape.Box(-10, y + 12, w + 20, 44, 6), Palette.Ink.Fade(.34f), 9);
        c.Toy(Shape.Box(-10, y, w + 20, 40, 7), t, 3.2f, 10);
        for (int i = 0; i < 7; i++) c.Line($"M{e.Luck(0, w)},{y + 10 + e.Luck(0, 20)} l{e.Luck(30, 90)},{e.Luck(-2, 2)}", t.Deep.Fade(.5f), 2.4f);
    }

    /// <summary>rug X Y RX RY #COLOR: lies on the floor and gathers the eye.</summary>
    public static void Rug(Easel e, Phrase p)
    {
        var c = e.Canvas;
        float x = p.Number(0), y = p.Number(1), rx = p.Number(2, 240), ry = p.Number(3, 70);
        var t = p.Color("#E0506A");
        c.Flat(Shape.Oval(x + 4, y + 7, rx, ry), Palette.Ink.Fade(.35f), 6);
        c.Toy(Shape.Oval(x, y, rx, ry), t, 3, 10);
        c.Rim(Shape.Oval(x, y, rx * .9f, ry * .88f), Palette.Gold.Base, 6);
        c.Rim(Shape.Oval(x, y, rx * .8f, ry * .77f), Palette.Cream.Base.Fade(.7f), 3);
        for (int i = 0; i < 12; i++) c.Flat(Shape.Oval(x + MathF.Cos(i * MathF.Tau / 12) * rx * .62f, y + MathF.Sin(i * MathF.Tau / 12) * ry * .58f, rx * .055f, ry * .07f), Palette.Gold.Light);
        c.Toy(Shape.Oval(x, y, rx * .3f, ry * .3f), t with { Base = t.Shade, Light = t.Base }, 0, 6);
    }

    /// <summary>stands Y HEIGHT #COLOR [empty]: a row of seats full of townsfolk.</summary>
    public static void Stands(Easel e, Phrase p)
    {
        var c = e.Canvas;
        float y = p.Number(0, 200), high = p.Number(1, 70);
        var t = p.Color("#F2C98C");
        float Bow(float x) => y + 16 * MathF.Pow((x - e.Area.MidX) / e.Area.Width * 2, 2);
        string[] clothes = ["#FF6A5A", "#5FA8FF", "#7CCB4A", "#FFC640", "#B47CF0", "#FF9CC6", "#3CCFB4"], hairs = ["#8A4B2A", "#FFC65A", "#5A3446", "#E8552B", "#F4EEFF", "#6A8CF0"], skins = ["#FFD3AE", "#FFD3AE", "#C98A5E", "#8E5A40"];
        using (var row = Shape.Svg($"M-20,{Bow(0) + 2} Q{e.Area.MidX},{y - 16} {e.Area.Width + 20},{Bow(0) + 2} L{e.Area.Width + 20},{y + high + 80} L-20,{y + high + 80}Z")) c.Toy(row, t with { Base = t.Shade }, 0, 10);
        for (float x = 14; x < e.Area.Width - 6; x += high * e.Luck(.44f, .56f))
        {
            float s = high / 70, top = Bow(x) + e.Luck(-4, 8) * s;
            int who = e.Random.Next(9999);
            if (who % 9 == 0 || p.Has("empty")) continue;
            c.At(x, top, s, () => Fan(e, Tone.Of(clothes[who % clothes.Length]), Tone.Of(hairs[who % hairs.Length]), Tone.Skin(skins[who % skins.Length]), who), 0, who % 2 == 0);
        }
        using var rail = Shape.Svg($"M-20,{Bow(0) + high * .68f} Q{e.Area.MidX},{y + high * .68f - 18} {e.Area.Width + 20},{Bow(0) + high * .68f} L{e.Area.Width + 20},{Bow(0) + high + 14} Q{e.Area.MidX},{y + high - 4} -20,{Bow(0) + high + 14}Z");
        c.Toy(rail, t, 2.4f, 8);
    }

    private static void Fan(Easel e, Tone cloth, Tone hair, Tone skin, int who)
    {
        var c = e.Canvas;
        int mood = who % 5;
        if (mood < 2)
        {
            foreach (float side in new[] { -1f, 1f }) c.Tube(Shape.Limb(side * 13, 26, 5, side * 20, -4, 4.4f), cloth, 1.6f);
            foreach (float side in new[] { -1f, 1f }) c.Toy(Shape.Oval(side * 20, -8, 5, 5), skin, 1.6f, 2);
        }
        c.Toy(Shape.Round(8, (-15, 18), (15, 18), (19, 60), (-19, 60)), cloth, 2, 6);
        c.Toy(Shape.Oval(0, 2, 16, 16), skin, 2, 5);
        c.Toy(Shape.Svg(mood % 2 == 0 ? "M-17,2 C-20,-22 20,-22 17,2 C10,-8 -2,-6 -8,-9 C-10,-4 -14,-2 -17,2Z" : "M-18,6 C-24,-24 24,-24 18,6 C14,-6 8,-10 0,-8 C-8,-10 -14,-6 -18,6Z"), hair, 2, 4);
        foreach (float x in new[] { -5f, 6f }) c.Flat(Shape.Oval(x, 3, 1.9f, 2.6f), Palette.Ink);
        if (mood < 3) c.Flat(Shape.Svg("M-4,9 C-2,15 5,15 6,9Z"), SKColor.Parse("#A83A4E"));
        else c.Line("M-3,10 Q1,13 5,10", SKColor.Parse("#8C3A4E"), 1.8f);
        if (mood == 3) c.Toy(Shape.Round(2, (16, -26), (38, -20), (18, -10)), Palette.Of((Element)(who % 5)), 1.8f, 3);
        if (mood == 3) c.Line("M16,-28 L16,26", Palette.Wood.Line, 2.6f);
    }

    /// <summary>town Y HEIGHT [lit] #WALL #ROOF ...: roof behind roof.</summary>
    public static void Town(Easel e, Phrase p)
    {
        float y = p.Number(0, 320), high = p.Number(1, 90);
        var wall = p.Color("#F6DDB8");
        for (float x = high * .3f; x < e.Area.Width - high * .5f;)
        {
            float w = high * e.Luck(.5f, .85f);
            Row(e, p, wall, x, y, w, high * e.Luck(.5f, 1), high, e.Random.Next(99));
            x += w * e.Luck(.92f, 1.12f);
        }
        // The house at the edge is the same in all pictures, and its other half stands at the other edge.
        foreach (float x in new[] { 0, e.Area.Width }) Row(e, p, wall, x - high * .42f, y, high * .84f, high * .8f, high, 4);
    }

    private static void Row(Easel e, Phrase p, Tone wall, float x, float y, float w, float h, float high, int who)
    {
        var c = e.Canvas;
        float top = y - h, peak = w * .6f;
        var roof = p.Color("#D0605A", 1 + who % Math.Max(1, p.Colors.Count - 1));
        if (who % 3 == 0) c.Toy(Shape.Box(x + w * .68f, top - peak * .85f, w * .16f, peak * .7f, 2), wall with { Base = wall.Shade }, 1.6f, 3);
        c.Toy(Shape.Box(x, top, w, h + 60, 3), wall, 1.6f, 7);
        c.Toy(Shape.Round(4, (x - w * .12f, top + 5), (x + w * .5f, top - peak), (x + w * 1.12f, top + 5)), roof, 1.8f, 8);
        for (int row = 0; row < (int)(h / (high * .28f)); row++)
            foreach (float k in new[] { .28f, .72f })
            {
                float wx = x + w * k, wy = top + high * .17f + row * high * .28f, s = high * .07f;
                bool lit = p.Has("lit") && (who + row * 3 + (k > .5f ? 1 : 0)) % 5 < 3;
                c.Toy(Shape.Round(s * .5f, (wx - s, wy - s * 1.3f), (wx + s, wy - s * 1.3f), (wx + s, wy + s * 1.4f), (wx - s, wy + s * 1.4f)), lit ? Palette.Yellow : Palette.Blue with { Base = SKColor.Parse("#7CA8E0") }, 1.5f, 2);
                if (lit) e.Glow(wx, wy, s * 6, "#FFA838", .8f);
            }
    }
}
