using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>She came for the light and stayed for the applause.</summary>
internal static class MadameMoth
{
    private const string Wine = "#C8489A", Lilac = "#D6C2F8", Plum = "#7A2E86", Gold = "#FFCB3C";

    private static readonly Sleeve Glove = new() { Color = Plum, Reach = .62f, Flare = 1.1f, Cuff = Gold, Glove = Plum, GloveCuff = Gold };
    private static readonly Features Grand = new() { Skull = Skull.Heart, Skin = Lilac, Eyes = "#B03AE0", Lashes = "#4A2060", Brows = "#8A2E7A", EyeHigh = 14.6f, EyeWide = 15, Lid = .24f, Slant = .12f, HasLongLashes = true, Mouth = Mouth.Smirk, Nose = Nose.Straight };

    public static readonly Illustration Picture = new("u152", "Madame Moth", Element.Purple)
    {
        Build = Build.Woman,
        Pose = new()
        {
            Head = new(-14, -506),
            HeadTilt = -8,
            HeadSize = 1.56f,
            Neck = new(0, -414),
            Waist = new(10, -326),
            Crotch = new(2, -236),
            Shoulders = -8,
            Pelvis = 8,
            LeftArm = new(-92, -350, -128, -412, 0),
            RightArm = new(92, -334, 140, -376, 0, 1.14f),
        },
        Face = Grand,
        Hair = new("#C04092", Hair.PlainCap,
        [
            [-8, -50, 14, -42, -46, 16, -58, -14, 14, -54, 18, 13, -38, 42, 9, -26, 34, 0], [22, -50, 13, 50, -42, 14, 60, -12, 12, 54, 18, 11, 40, 40, 7, 32, 32, 0],
            [14, -50, 13, -10, -44, 16, -34, -26, 14, -48, -2, 9, -40, 12, 0], [16, -50, 13, 36, -44, 14, 45, -20, 10, 38, 0, 0], [16, -50, 12, 6, -42, 14, -8, -26, 9, -14, -10, 0],
        ],
        [[-10, -10, 42, -48, 14, 30, -60, 40, 20, -40, 62, 0], [16, -10, 38, 48, 14, 26, 60, 38, 18, 42, 60, 0], [0, 0, 42, 0, 30, 36, 4, 56, 0]])
        { Tips = "#FF9AD0" },
        Rim = "#FFD0F4",
        Pieces =
        [
            s => s.AddGlow("spot", "float", static c => c.Halo(0, -380, 330, SKColor.Parse("#FFE8B0"), .75f)),
            Ground.Deck("#C8845E", "#8E4E5A", Footlights),
            Ground.Shadow(0, 150),
            s => Wings(s),
            Heads.BackHair(),
            Drape.Hanging("gown", "body", Lilac, new(6, -320), new(20, -60),
                "M-38,-334 C-46,-290 -88,-246 -96,-176 C-102,-108 -54,-64 10,-34 C70,-62 116,-108 110,-178 C104,-246 64,-290 54,-330Z", [[-20, -310, -52, -200, -30, -80], [34, -310, 64, -200, 48, -80]]),
            s => s.Add("rings", "body", static c =>
            {
                using var gown = Shape.Svg("M-38,-334 C-46,-290 -88,-246 -96,-176 C-102,-108 -54,-64 10,-34 C70,-62 116,-108 110,-178 C104,-246 64,-290 54,-330Z");
                c.Inside(gown, () =>
                {
                    for (int i = 0; i < 6; i++)
                    {
                        float y = -278 + (i * 42);
                        using var ring = Ribbon.Of(-116, y - 10, 8, 8, y + 16, 11, 126, y - 12, 8);
                        c.Cloth(ring, Tone.Of(i % 2 == 0 ? Wine : Gold), 1.8f, .3f);
                    }
                });
            }),
            Heads.Neck(),
            Wardrobe.Bodice(Wine, Gold),
            Wardrobe.Badge("gem", "chest", 2, 66, static c =>
            {
                c.Metal(Shape.Star(0, 0, 21, 14, 8, 2), Palette.Gold, 1.9f);
                c.Glow(Shape.Oval(0, 0, 9, 9), Palette.Purple, 6);
            }),
            Arms.Right(Glove, Hand.Fist, new(Fan, 26, 1.12f)),
            s => s.Add("ruff", "chest", c =>
            {
                SKPoint left = s.Body.At(-50, 4), middle = s.Body.At(0, 24), right = s.Body.At(50, 4);
                Drape.Fur(c, Palette.Cream, left.X, left.Y, 15, (left.X + middle.X) / 2, middle.Y - 4, 19, middle.X, middle.Y, 19, (right.X + middle.X) / 2, middle.Y + 2, 19, right.X, right.Y, 15);
            }),
            Heads.Face(),
            s => s.AddFlat("spot_of_beauty", "head", s.OnHead(static c => c.Flat(Shape.Oval(-20, 37, 2.2f, 2.2f), SKColor.Parse("#5A2060")))),
            Heads.FrontHair(),
            Heads.Wears("feelers", Feelers),
            Arms.Left(Glove, Hand.Open),
            Magic.Motes("#FFE8A8", -250, -120, 5, 236, -96, 5, 70, -700, 5, -150, -690, 4, 40, -250, 3),
        ],
    };

    private static void Wings(Stage s)
    {
        var back = new SKPoint(4, -370);
        foreach (int side in new[] { -1, 1 })
        {
            s.Swing(side < 0 ? "low_left" : "low_right", "chest", back, new(back.X + (side * 180), back.Y + 130), c => c.At(back.X, back.Y, 1, () => LowWing(c), 0, side < 0));
            s.Swing(side < 0 ? "wing_left" : "wing_right", "chest", back, new(back.X + (side * 220), back.Y - 170), c => c.At(back.X, back.Y, 1, () => HighWing(c), 0, side < 0));
        }
    }

    private static void HighWing(SKCanvas c)
    {
        var t = Tone.Of(Wine);
        using var wing = Shape.Svg("M0,0 C14,-120 120,-262 272,-296 C292,-274 274,-254 290,-232 C270,-216 286,-192 276,-170 C256,-160 262,-134 248,-116 C190,-40 84,20 0,0Z");
        c.Cloth(wing, t, 3, .9f);
        c.Inside(wing, () =>
        {
            using var edge = Ribbon.Flow(250, -310, 20, 286, -230, 26, 268, -150, 24, 216, -80, 16, 130, -14, 8);
            c.Flat(edge, Tone.Of(Plum).Base.Fade(.75f), 2);
            foreach (var (x, y) in new[] { (262f, -262f), (270f, -204f), (254f, -150f), (222f, -102f), (180f, -62f) }) c.Cloth(Shape.Oval(x, y, 9, 9), Palette.Gold, 1.5f);
            foreach (var (x, y) in new[] { (236f, -272f), (252f, -196f), (208f, -100f) }) c.Fold(t, 4, 8, -8, x * .5f, (y * .56f) - 10, x, y);
        });
        Eye(c, 158, -166, 1.24f);
    }

    private static void LowWing(SKCanvas c)
    {
        var t = Tone.Of("#9A3A92");
        using var wing = Shape.Svg("M0,-10 C90,-6 206,30 240,104 C252,148 224,160 222,184 C200,178 190,200 170,210 C152,196 138,214 118,206 C50,160 8,80 0,-10Z");
        c.Cloth(wing, t, 3, .9f);
        c.Inside(wing, () =>
        {
            foreach (var (x, y) in new[] { (222f, 112f), (204f, 160f), (160f, 184f), (112f, 180f) }) c.Cloth(Shape.Oval(x, y, 7.6f, 7.6f), Palette.Gold, 1.4f);
            foreach (var (x, y) in new[] { (210f, 90f), (170f, 170f), (90f, 160f) }) c.Fold(t, 3.4f, 6, 4, x * .5f, y * .4f, x, y);
        });
        Eye(c, 136, 96, .84f);
    }

    /// <summary>The eyes on her wings see who claps.</summary>
    private static void Eye(SKCanvas c, float x, float y, float size) => c.At(x, y, size, () =>
    {
        c.Cloth(Shape.Oval(0, 0, 44, 41), Palette.Gold, 2.2f);
        c.Cloth(Shape.Oval(0, 0, 36, 33), Palette.Cream, 1.7f);
        c.Cloth(Shape.Oval(2, 0, 24, 24), Palette.Purple, 1.7f, .9f);
        c.Flat(Shape.Oval(2, 0, 13, 14), Palette.Ink);
        c.Flat(Shape.Oval(-6, -8, 7, 6), SKColors.White);
        c.Flat(Shape.Oval(10, 8, 3, 3), SKColors.White.Fade(.9f));
    });

    private static void Feelers(SKCanvas c)
    {
        foreach (int side in new[] { -1, 1 })
        {
            c.At(0, 0, 1, () =>
            {
                // Combs on both sides of the stem, pointing to its tip.
                for (int i = 0; i < 7; i++)
                {
                    float way = (i + 1) / 7f, x = 13 + (way * way * 60), y = -62 - (MathF.Sin(way * 1.5f) * 62), turn = -78 + (way * 62);
                    foreach (int comb in new[] { -1, 1 }) c.At(x, y, 1.15f - (way * .35f), () => c.Cloth(Ribbon.Flow(0, 0, 3.4f, 10, comb * 10, 4, 24, comb * 19, 0), Palette.Gold, 1.5f), turn);
                }

                using var stem = Ribbon.Flow(12, -50, 5, 14, -86, 4.6f, 36, -116, 4.4f, 76, -126, 3);
                c.Cloth(stem, Tone.Of("#FFB02E"), 1.7f);
            }, 0, side < 0);
        }
    }

    private static void Fan(SKCanvas c)
    {
        for (int i = -4; i <= 4; i++)
            c.At(0, 0, 1, () =>
            {
                using var blade = Shape.Svg("M-3,0 L-17,-112 C-10,-126 10,-126 17,-112 L3,0Z");
                c.Cloth(blade, i % 2 == 0 ? Palette.Red : Tone.Of("#FFE0A0"), 1.9f);
                c.Cloth(Shape.Oval(0, -106, 6, 6), i % 2 == 0 ? Palette.Gold : Palette.Purple, 1.3f);
            }, i * 15.5f);
        c.Metal(Shape.Oval(0, 0, 10, 10), Palette.Gold, 1.8f);
    }

    /// <summary>Somebody threw roses. She knows who, for it was her.</summary>
    private static void Footlights(SKCanvas c)
    {
        foreach (float x in new[] { -186f, -130f, 130f, 186f })
        {
            c.Halo(x, -26, 52, Palette.Yellow.Base, .7f);
            using var shell = Shape.Svg(FormattableString.Invariant($"M{x - 21},4 C{x - 25},-24 {x + 25},-24 {x + 21},4Z"));
            c.Metal(shell, Palette.Gold, 2);
            c.Glow(Shape.Oval(x, -16, 9, 9), Palette.Yellow, 7);
        }

        foreach (var (x, y, turn) in new[] { (-70f, 6f, -64f), (78f, 10f, 58f) })
            c.At(x, y, 1, () =>
            {
                c.Line("M0,0 L0,34", Palette.Green.Line, 6);
                c.Line("M0,0 L0,34", Palette.Green.Base, 3);
                Magic.Bloom(c, 0, -4, .34f, Palette.Red);
            }, turn);
    }
}
