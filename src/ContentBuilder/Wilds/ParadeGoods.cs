using ContentBuilder.Art;
using ContentBuilder.Board;
using ContentBuilder.Icons;
using SkiaSharp;

namespace ContentBuilder.Wilds;

/// <summary>What rolls and stands on the parade's street, and the notebook in which it is written down.</summary>
internal static class ParadeGoods
{
    private static readonly Tone Drape = Tone.Of("#A468E8"), Leather = Tone.Of("#B0603C");

    /// <summary>A float: whoever rides it stands on (0,0).</summary>
    public static void Float(SKCanvas c)
    {
        c.Ground(0, 74, 260, .45f);
        foreach (float x in new[] { -78f, 78f }) Wheel(c, x, 54, 0);
        using (var cloth = Shape.Svg("M-120,2 L120,2 L114,40 C98,56 82,56 70,42 C54,58 36,58 24,42 C10,58 -10,58 -24,42 C-36,58 -54,58 -70,42 C-82,56 -98,56 -114,40Z"))
        {
            c.Toy(cloth, Drape, 3.6f, 10);
            c.Inside(cloth, () => { foreach (float x in new[] { -94f, -47f, 0f, 47f, 94f }) c.Flat(Shape.Box(x - 11, 0, 22, 80, 2), Palette.Yellow.Light.Fade(.85f)); });
        }
        c.Toy(Shape.Oval(0, 0, 126, 24), Palette.Gold, 3.6f, 8);
        c.Toy(Shape.Oval(0, -3, 106, 17), Palette.Red, 2.6f, 7);
        foreach (float x in new[] { -122f, 122f })
        {
            c.Toy(Shape.Limb(x, 4, 4, x, -62, 4), Palette.Gold, 2.8f);
            c.Halo(x, -76, 46, Palette.Sun, .9f);
            c.At(x, -72, .42f, () => IconBook.Paint(c, "lantern"));
        }
    }

    /// <summary>The same float after a good night: tipped over, and sound asleep.</summary>
    public static void Wreck(SKCanvas c)
    {
        c.Ground(0, 74, 260, .4f);
        Wheel(c, 92, 50, 24);
        c.At(-6, 40, .96f, () =>
        {
            using (var cloth = Shape.Svg("M-112,2 L112,2 L108,30 C70,46 40,26 0,36 C-40,46 -80,26 -108,32Z")) c.Toy(cloth, Drape with { Base = Drape.Shade }, 3.6f, 10);
            c.Toy(Shape.Oval(0, 0, 118, 22), Palette.Gold with { Base = Palette.Gold.Shade }, 3.6f, 8);
        }, -8);
        c.At(-66, 10, .8f, () => IconBook.Paint(c, "pillow"), -14);
        c.At(10, 6, .94f, () => IconBook.Paint(c, "pillow"), 8);
        c.At(64, -40, .66f, () => SocialIcons.Sleep(c));
    }

    private static void Wheel(SKCanvas c, float x, float y, float turn) => c.At(x, y, 1, () =>
    {
        using var wheel = Shape.Oval(0, 0, 30, 30);
        c.Toy(wheel, Palette.Gold, 3.6f, 6);
        c.Flat(Shape.Oval(0, 0, 19, 19), Palette.Wood.Line);
        for (int i = 0; i < 4; i++) c.At(0, 0, 1, () => c.Line("M-21,0 L21,0", Palette.Gold.Base, 5), i * 45);
        c.Toy(Shape.Oval(0, 0, 8, 8), Palette.Red, 2.6f);
    }, turn);

    /// <summary>The big top's curtain, drawn aside. It lies over the closed one on the street's picture; (0,0) is the threshold.</summary>
    public static void OpenDoor(SKCanvas c)
    {
        c.Halo(0, -60, 150, SKColor.Parse("#FFE27A"), 1);
        using (var way = Shape.Svg("M0,-114 C32,-98 50,-50 52,3 L-52,3 C-50,-50 -32,-98 0,-114Z"))
        {
            c.Rim(way, Palette.Gold.Line, 9);
            c.Rim(way, Palette.Gold.Base, 4);
            c.Fade(way, SKColors.White, SKColor.Parse("#FFF0A0"), SKColor.Parse("#FFB83E"));
        }
        foreach (bool left in new[] { true, false })
            c.At(0, 0, 1, () => c.Toy(Shape.Svg("M6,-108 C34,-94 50,-48 52,3 L34,3 C36,-40 26,-82 6,-108Z"), Palette.Red, 2.8f, 5), flip: left);
    }

    /// <summary>A sugar stick as high as a house. The better a player's rank, the higher the mark on it.</summary>
    public static void Pole(SKCanvas c, float height)
    {
        using (var pole = Shape.Box(-21, 30, 42, height - 60, 18))
        {
            c.Toy(pole, Palette.Cream, 3.6f, 9);
            c.Inside(pole, () =>
            {
                for (float y = -20; y < height + 60; y += 62) c.Flat(Shape.Round(2, (-40, y + 34), (40, y - 12), (40, y + 18), (-40, y + 64)), Drape.Base);
                Brush.Edge(c, pole, Drape.Line.Fade(.4f), -7, -3, 7);
            });
        }
        c.Toy(Shape.Box(-40, height - 38, 80, 32, 12), Palette.Gold, 3.6f, 8);
        c.Halo(0, 34, 70, Palette.Sun, .9f);
        c.Toy(Shape.Star(0, 34, 34, 17, 5, 6), Palette.Yellow, 3.6f, 8, .6f);
    }

    /// <summary>One page of a spiral notebook. The rings are at its left edge.</summary>
    public static void Page(SKCanvas c, SKRect r)
    {
        using var sheet = Shape.Box(r.Left, r.Top, r.Width, r.Height, 16);
        c.Drop(sheet, 4, .35f);
        c.Toy(sheet, Palette.Cream with { Base = SKColor.Parse("#FFF9E8"), Shade = SKColor.Parse("#F8E9C8") }, 2.8f, 8);
    }

    public static void Ring(SKCanvas c)
    {
        c.Flat(Shape.Oval(26, 16, 8, 8), Leather.Line);
        c.Line("M26,15 C10,2 -6,6 -8,16 C-6,26 10,24 22,18", Palette.Steel.Line, 9);
        c.Line("M26,15 C10,2 -6,6 -8,16 C-6,26 10,24 22,18", Palette.Steel.Base, 4.6f);
    }

    public static void Cover(SKCanvas c, SKRect r)
    {
        using var cover = Shape.Box(r.Left, r.Top, r.Width, r.Height, 26);
        c.Drop(cover, 6, .4f);
        c.Toy(cover, Leather, 4, 14);
        using var seam = Shape.Box(r.Left + 9, r.Top + 9, r.Width - 18, r.Height - 18, 19);
        using var thread = Ink.Stroke(Leather.Light.Fade(.9f), 2.6f);
        thread.PathEffect = SKPathEffect.CreateDash([9, 7], 0);
        c.DrawPath(seam, thread);
    }

    /// <summary>A clock that waits for the next parade: the face alone, the hand comes apart.</summary>
    public static void Clock(SKCanvas c)
    {
        c.Halo(0, 0, 190, Palette.Sun, .5f);
        c.Toy(Shape.Oval(0, 0, 164, 164), Palette.Gold, 4, 16, .3f);
        c.Toy(Shape.Oval(0, 0, 138, 138), Palette.Navy, 3.4f, 16);
        for (int i = 0; i < 12; i++) c.At(0, 0, 1, () => c.At(0, -151, i % 3 == 0 ? .2f : .13f, () => Blocks.Draw(c, (Element)(i % 5))), i * 30);
    }

    public static void Hand(SKCanvas c)
    {
        c.Toy(Shape.Round(4, (-7, 0), (7, 0), (4, -112), (-4, -112)), Palette.Gold, 3, 4);
        c.At(0, -116, .34f, () => IconBook.Paint(c, "moth"));
        c.Toy(Shape.Oval(0, 0, 15, 15), Palette.Red, 3.4f, 5, .6f);
    }
}
