using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>A hill that found a crown and has not moved an inch from it since, except to take yours.</summary>
internal static class BoulderKing
{
    private static readonly Tone Rock = Tone.Of("#9AA8E4"), Shaded = Tone.Of("#8290D2"), Moss = Tone.Of("#7BD650"), Fire = Tone.Of("#FF9A2E");

    public static readonly Illustration Picture = new("u151", "Boulder King", Element.Green)
    {
        Build = new(2.7f, 2.4f, 2),
        Pose = new() { Head = new(-8, -478), HeadTilt = -4, HeadSize = 1.74f, Neck = new(0, -420), Waist = new(0, -270), Crotch = new(0, -150), Shoulders = -4 },
        Face = new() { Skin = "#9AA8E4", Eyes = "#FF9A2E" },
        Hair = new("#7BD650", Hair.PlainCap, [], []),
        Rim = "#E0E8FF",
        Pieces =
        [
            Ground.Chunk("#C2B8D4", "#8A80AC", Quarry),
            Ground.Shadow(0, 360),
            s => s.Add("crystals", "chest", static c =>
            {
                foreach (var (x, y, size, turn) in new[] { (-150f, -440f, 1.2f, -34f), (-96f, -470f, 1.5f, -16f), (104f, -470f, 1.5f, 16f), (160f, -440f, 1.14f, 36f), (190f, -400f, .8f, 56f) }) c.At(x, y, size, () => Crystal(c), turn);
            }),
            s => s.Add("legs", "root", Legs),
            s => s.Add("arm", "arm", static c =>
            {
                Stone(c, Shaded, 16, (112, -452), (196, -470), (246, -420), (244, -330), (190, -290), (120, -330));
                Stone(c, Rock, 20, (158, -336), (256, -340), (290, -262), (284, -170), (228, -136), (158, -150), (134, -232));
                foreach (var (x, y) in new[] { (164f, -142f), (204f, -130f), (244f, -142f) }) Stone(c, Rock, 9, (x - 18, y - 18), (x + 18, y - 20), (x + 20, y + 20), (x, y + 30), (x - 18, y + 18));
                Tuft(c, 196, -462, 1);
            }),
            s => s.Add("trunk", "body", Trunk),
            s => s.Add("face", "head", s.OnHead(Head)),
            Eyes,
            s => s.Add("brow", "head", s.OnHead(static c => Stone(c, Rock, 7, (-74, -28), (-38, -34), (4, -14), (44, -36), (78, -30), (76, -8), (40, -6), (4, 8), (-36, -4), (-72, -6)))),
            s => s.Swing("beard", "head", s.OnHead(4, 48), s.OnHead(4, 108), s.OnHead(Beard)),
            Heads.Wears("crown", Crown),
            s => s.Add("arm2", "arm2", static c =>
            {
                Stone(c, Shaded, 18, (-116, -460), (-206, -474), (-262, -420), (-256, -320), (-196, -286), (-122, -330));
                Stone(c, Rock, 22, (-160, -330), (-262, -334), (-298, -250), (-290, -130), (-232, -84), (-152, -96), (-126, -214));
                foreach (var (x, y) in new[] { (-260f, -84f), (-214f, -66f), (-168f, -80f) }) Stone(c, Rock, 10, (x - 21, y - 24), (x + 21, y - 26), (x + 24, y + 24), (x, y + 36), (x - 22, y + 22));
                Tuft(c, -196, -466, 1.15f);
                Nest(c);
            }),
            Magic.Motes("#FFE0A0", -250, -560, 5, 250, -560, 6, 60, -690, 4, -130, -680, 4),
        ],
    };

    /// <summary>Hewn rock: one plane turned to the light, a few cracks.</summary>
    private static void Stone(SKCanvas c, Tone t, float round, params (float X, float Y)[] corners)
    {
        using var rock = Shape.Round(round, corners);
        c.Cloth(rock, t, 2.8f, .8f);
        var b = rock.Bounds;
        c.Inside(rock, () =>
        {
            using var plane = Shape.Move(rock, b.Left + (b.Width * .3f), b.Top + (b.Height * .22f), .7f, .62f);
            c.Flat(plane, Ink.Mix(t.Light, SKColors.White, .2f).Fade(.42f), 1);
            if (b.Width < 60) return;
            c.Fold(t, 2.4f, b.Right - (b.Width * .12f), b.Top + (b.Height * .34f), b.Right - (b.Width * .26f), b.Top + (b.Height * .44f), b.Right - (b.Width * .22f), b.Top + (b.Height * .6f));
            c.Fold(t, 2, b.Left + (b.Width * .2f), b.Bottom - (b.Height * .12f), b.Left + (b.Width * .3f), b.Bottom - (b.Height * .24f), b.Left + (b.Width * .24f), b.Bottom - (b.Height * .36f));
            foreach (var (x, y, r) in new[] { (.6f, .76f, 4f), (.68f, .8f, 2.6f), (.2f, .5f, 3f) }) c.Flat(Shape.Oval(b.Left + (b.Width * x), b.Top + (b.Height * y), r, r * .8f), t.Deep.Fade(.45f));
        });
    }

    private static void Crystal(SKCanvas c)
    {
        using var gem = Shape.Round(2, (-19, 8), (-24, -62), (-4, -108), (22, -66), (19, 8));
        c.Glow(gem, Palette.Purple, 10);
        c.Flat(Shape.Svg("M-4,-108 L-8,-58 L-19,8 L-24,-62Z"), SKColors.White.Fade(.55f));
        c.Line("M-4,-106 L-8,-58 L-4,8 M-8,-58 L-22,-62 M-8,-58 L20,-66", SKColors.White.Fade(.8f), 1.8f);
        c.Rim(gem, Palette.Purple.Deep, 2.2f);
    }

    private static void Legs(SKCanvas c)
    {
        foreach (int side in new[] { 1, -1 })
        {
            Stone(c, Shaded, 18, (side * 34, -176), (side * 140, -178), (side * 158, -60), (side * 136, -20), (side * 40, -20));
            foreach (float x in new[] { 56f, 96f, 136f }) Stone(c, Rock, 9, ((side * x) - 22, -34), ((side * x) + 22, -34), ((side * x) + 25, -2), ((side * x) - 25, -2));
        }
    }

    private static void Trunk(SKCanvas c)
    {
        Stone(c, Rock, 34, (-196, -420), (-120, -508), (116, -512), (202, -420), (188, -262), (120, -128), (-116, -128), (-186, -262));

        // What keeps him warm shows through the cracks.
        foreach (string crack in new[] { "M-70,-214 L-40,-236 L-14,-216 L20,-244 L52,-222 L84,-240", "M-40,-236 L-48,-268 M20,-244 L26,-276 L12,-292 M52,-222 L56,-190 M-14,-216 L-10,-180 L-24,-160" })
        {
            c.Line(crack, Fire.Base.Fade(.5f), 16, 7);
            c.Line(crack, Rock.Line, 9);
            c.Line(crack, Fire.Base, 5);
            c.Line(crack, Fire.Light, 2);
        }

        foreach (var (x, y, r) in new[] { (-132f, -170f, 13f), (140f, -196f, 15f), (122f, -160f, 10f) }) c.Flower(x, y, r, Palette.Snow);
    }

    private static void Head(SKCanvas c)
    {
        Stone(c, Rock, 15, (-82, -38), (-54, -70), (60, -72), (86, -38), (84, 30), (54, 66), (-46, 66), (-80, 32));
        foreach (float x in new[] { -32f, 38f }) c.Flat(Shape.Oval(x, 8, 25, 18), Rock.Line.Fade(.9f));
        using var mouth = Shape.Svg("M-42,36 C-14,31 28,31 54,36 C52,56 34,61 6,61 C-22,61 -40,56 -42,36Z");
        c.Flat(mouth, Tone.Of("#5A2A4E").Base);
        c.Inside(mouth, () =>
        {
            c.Flat(Shape.Oval(6, 62, 26, 9), Fire.Base.Fade(.8f), 4);
            foreach (var (x, low) in new[] { (-30f, 46f), (-10f, 44f), (12f, 45f), (34f, 46f) }) c.Cloth(Shape.Box(x - 9, 26, 19, low - 26, 4), Palette.Cream, 1.5f);
            foreach (float x in new[] { -20f, 24f }) c.Cloth(Shape.Box(x - 9, 54, 19, 16, 4), Palette.Cream, 1.5f);
        });
        c.Rim(mouth, Rock.Line, 2.4f);
    }

    private static void Eyes(Stage s)
    {
        foreach (var (look, high) in new[] { ("eyes", 13f), ("half", 6.5f), ("closed", 1.8f) })
            s.AddFlat("eyes", "head", s.OnHead(c =>
            {
                foreach (float x in new[] { -31f, 37f })
                {
                    c.Halo(x, 10, 36, Fire.Base, .85f);
                    c.Flat(Shape.Oval(x, 10, 17, high), Fire.Base);
                    c.Flat(Shape.Oval(x, 11, 11, high * .66f), Palette.Yellow.Light);
                    c.Flat(Shape.Oval(x + 1, 11, 4.4f, high * .6f), Tone.Of("#B03A1E").Base);
                }
            }), look);
    }

    private static void Beard(SKCanvas c)
    {
        foreach (var (x, low) in new[] { (-40f, 96f), (50f, 94f), (-20f, 118f), (32f, 116f), (6f, 132f) })
        {
            using var strand = Ribbon.Flow(x, 58, 15, x - 3, 84, 16, x + 3, low - 8, 10, x, low, 4);
            c.Cloth(strand, Moss, 1.8f);
        }

        using var chin = Shape.Balls(-48, 64, 13, -26, 70, 16, 2, 72, 17, 30, 70, 16, 54, 64, 13);
        c.Cloth(chin, Moss, 1.9f);
        c.Flower(30, 92, 9, Tone.Of("#FF8AB4"));
        c.Flower(-22, 100, 7, Palette.Snow);
    }

    private static void Crown(SKCanvas c) => c.At(12, -74, 1.16f, () =>
    {
        using var crown = Shape.Svg("M-39,8 C-43,-12 -47,-28 -52,-44 C-40,-38 -32,-28 -25,-16 C-21,-34 -12,-52 0,-66 C12,-52 21,-34 25,-16 C32,-28 40,-38 52,-44 C47,-28 43,-12 39,8 C18,18 -18,18 -39,8Z");
        c.Metal(crown, Palette.Gold, 1.9f);
        foreach (var (x, y) in new[] { (-52f, -46f), (0f, -68f), (52f, -46f) }) c.Metal(Shape.Oval(x, y, 6, 6), Palette.Gold, 1.5f);
        c.Cloth(Shape.Oval(0, -12, 9, 11), Palette.Red, 1.6f, .9f);
        foreach (float x in new[] { -23f, 23f }) c.Cloth(Shape.Oval(x, -6, 5.4f, 6.4f), Palette.Blue, 1.4f, .9f);
        c.Cloth(Shape.Balls(-42, 11, 8, -28, 15, 9, -13, 17, 8), Moss, 1.6f);
    }, 9);

    private static void Tuft(SKCanvas c, float x, float y, float size) => c.At(x, y, size, () =>
    {
        using var moss = Shape.Balls(-56, 26, 17, -34, 8, 22, -4, -2, 25, 28, 4, 23, 50, 24, 17, 0, 18, 24);
        c.Cloth(moss, Moss, 2.2f);
        c.Flower(-24, 2, 11, Tone.Of("#FFC24A"));
        c.Flower(26, 8, 9, Palette.Snow);
    });

    /// <summary>The tenants pay in songs.</summary>
    private static void Nest(SKCanvas c) => c.At(-206, -492, 1, () =>
    {
        c.Cloth(Shape.Balls(-4, -22, 18), Palette.Blue, 2);
        c.Cloth(Shape.Svg("M12,-26 L28,-20 L12,-14Z"), Palette.Yellow, 1.6f);
        c.Flat(Shape.Oval(3, -27, 3, 3.6f), Palette.Ink);
        c.Cloth(Shape.Svg("M-20,-26 C-34,-34 -38,-28 -40,-20 C-32,-14 -22,-14 -16,-18Z"), Palette.Blue, 1.7f);
        using var nest = Shape.Svg("M-38,-14 C-20,-4 20,-4 36,-14 C34,8 18,14 0,14 C-18,14 -36,8 -38,-14Z");
        c.Cloth(nest, Palette.Wood, 2.2f);
        c.Line("M-30,-4 C-10,6 10,6 28,-4 M-24,4 C-8,12 10,10 22,4", Palette.Wood.Deep.Fade(.7f), 2.2f);
    });

    private static void Quarry(SKCanvas c)
    {
        Stone(c, Shaded, 7, (176, -4), (184, -34), (214, -38), (226, -6));
        Ground.Tuft(c, -206, 2, 1.2f, Palette.Green);
        Ground.Tuft(c, 8, 12, .9f, Palette.Green);
    }
}
