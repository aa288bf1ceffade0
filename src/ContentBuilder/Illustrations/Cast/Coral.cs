using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The mermaid princess travels in style: a bath on wheels, and the tide comes along.</summary>
internal sealed record Coral
{
    public static readonly Illustration Picture = new Coral().Paint();

    /// <summary>The sea came to fetch her and decided to stay.</summary>
    public static readonly Illustration Awakened = new Coral { Sea = "#4A7AF8", Shell = "#FFB84A", Enamel = "#FFF0F8", Reef = Crests.Reef, Trident = Treasures.TideTrident(310, 112) }.Paint().Awaken(Glories.Sun("#FFD24A"), 1.03f) with { Rim = "#D0F0FF" };

    private Action<SKCanvas>? Reef { get; init; }
    private Action<SKCanvas> Trident { get; init; } = Poles.Trident;
    private const string Teal = "#23B8C8";
    private string Sea { get; init; } = "#2FC8B8";
    private string Shell { get; init; } = "#FF94B0";
    private string Enamel { get; init; } = "#FFF6EE";

    private Sleeve Bangle => new();
    private static Features Merry => new() { Skull = Skull.Soft, Skin = "#FFDCC6", Eyes = "#2A86F0", Lashes = "#1E4A7E", Brows = "#1E8AA0", EyeHigh = 16.4f, EyeWide = 15.4f, HasLongLashes = true, Mouth = Mouth.Laugh, Apart = 1.5f, Low = 1 };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Heads.Neck(),
        Drape.Worn("skin", Stuff.Skin, "#FFDCC6", "M-15,-6 C-24,6 -40,8 -47,20 C-50,36 -44,56 -40,70 C-35,86 -31,98 -31,110 C-32,130 -42,150 -46,190 L46,190 C42,150 32,130 31,110 C31,98 35,86 40,70 C44,56 50,36 47,20 C40,8 24,6 15,-6Z"),
    ];

    private Illustration Paint() => new("u023", "Coral", Element.Blue)
    {
        Build = Build.Woman,
        Pose = new()
        {
            Head = new(-30, -486),
            HeadTilt = -8,
            HeadSize = 1.5f,
            Neck = new(-16, -398),
            Waist = new(-2, -306),
            Crotch = new(8, -206),
            Shoulders = -8,
            Pelvis = 6,
            LeftArm = new(-116, -362, -134, -418, 0),
            RightArm = new(80, -330, 110, -258, -16),
        },
        Face = Merry,
        Hair = new(Teal, Hair.PlainCap,
        [
            [-8, -50, 12, -40, -48, 14, -56, -16, 11, -50, 18, 9, -60, 46, 7, -54, 70, 0],
            [20, -50, 11, 46, -44, 13, 57, -12, 10, 51, 18, 7, 60, 42, 5, 54, 62, 0],
            [16, -50, 12, -12, -46, 15, -34, -24, 12, -44, 2, 7, -58, 12, 0],
            [14, -50, 12, 34, -44, 13, 44, -20, 9, 38, 2, 0],
            [16, -50, 12, 6, -42, 14, -8, -20, 10, -22, -2, 0],
        ],
        [
            .. HairPainter.Bundle(7, [-10, -20, 46, -58, 20, 44, -44, 74, 42, -108, 104, 38, -100, 152, 28, -152, 166, 16, -176, 136, 0]),
            .. HairPainter.Bundle(4, [20, -10, 26, 64, 22, 27, 52, 70, 25, 92, 112, 22, 78, 150, 13, 112, 176, 0]),
        ])
        { Tips = "#8AF0D8" },
        Rim = "#C8FFF4",
        CutIn = new()
        {
            Pose = CutIn.LookRight(-18, -6, 1.6f, new(18, 110, 40, 66, 0, 1.4f)),
            Face = Merry with { Slant = .06f, Mouth = Mouth.Sing },
            Focus = new(120, 0),
            Pieces =
            [
                Heads.BackHair(), .. Dress, Top, Heads.Face(), Heads.FrontHair(), Heads.Wears("crown", Crown),
                s => s.AddLight("front_wave", "root", c =>
                {
                    Magic.Water(c, -290, 92, 12, -200, 88, 14, -120, 78, 15, -40, 84, 17, 50, 76, 19, 130, 60, 20, 182, 14, 18, 176, -40, 13, 140, -50, 8, 132, -28, 0);
                    foreach (var (x, y, r) in new[] { (96f, -62f, 8f), (186f, -66f, 7f), (34f, -40f, 6f), (-10f, 52f, 6f) }) Magic.Drop(c, x, y, r);
                }),
                Arms.Right(Bangle, Hand.Fist, new(Poles.Trident, 60, .7f, .0024f, .34f)),
            ],
        },
        Pieces =
        [
            Ground.Chunk("#A8DCEE", "#6FA8D8", Tiles),
            Heads.BackHair(),
            s => s.Add("tub_back", "root", c =>
            {
                using var inside = Shape.Oval(4, -214, 164, 30);
                c.Cloth(inside, Tone.Of("#C8B8D8"));
                using var water = Shape.Oval(4, -208, 152, 23);
                c.Cloth(water, Palette.Blue, 1.2f);
            }),
            Tail,
            .. Dress,
            s => s.Add("hips", "body", c =>
            {
                using var hips = s.Body.Bend("M-37,132 C-30,148 -20,136 -12,152 C-6,138 6,138 12,152 C20,136 30,148 37,132 C48,156 54,184 54,216 L-54,216 C-54,184 -48,156 -37,132Z");
                c.Cloth(hips, Tone.Of(Sea));
                Scales(c, hips);
            }),
            s => s.Add("pearls", "body", c =>
            {
                for (int i = -5; i <= 5; i++)
                {
                    var at = s.Body.At(i * 8, 138 + (i * i * -.5f) + 8);
                    c.Toy(Shape.Oval(at.X, at.Y, 5, 5), i % 2 == 0 ? Palette.Snow : Palette.Gold, 1.3f);
                }
            }),
            Top,
            Arms.Right(Bangle, Hand.Soft),
            s => s.Add("water", "root", c =>
            {
                using var water = Shape.Oval(4, -194, 150, 15);
                c.Flat(water, Palette.Blue.Base.Fade(.72f));
                c.Line("M-80,-200 C-50,-206 -30,-206 -10,-202 M40,-204 C70,-208 96,-204 120,-198", SKColors.White.Fade(.85f), 2.4f);
            }),
            Tub,
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("crown", Reef ?? Crown),
            Arms.Left(Bangle, Hand.Fist, new(Trident, -17, .92f, .0006f)),
            Magic.Stream("wave", -150, -190, 10, -214, -170, 16, -262, -214, 18, -268, -280, 15, -232, -316, 11, -204, -290, 6, -216, -268, 0),
            s => s.AddLight("drops", "root", c =>
            {
                foreach (var (x, y, r) in new[] { (-236f, -352f, 10f), (-276f, -330f, 6f), (252f, -250f, 9f), (150f, -392f, 8f), (268f, -300f, 5f), (-190f, -138f, 6f) }) Magic.Drop(c, x, y, r);
            }),
            Magic.Motes("#A8FFF0", -70, -640, 4, 130, -470, 5, 230, -452, 4, -256, -420, 5),
        ],
    };

    private void Tail(Stage s) => s.Swing("tail", "root", new(60, -200), new(226, -390), c =>
    {
        var t = Tone.Of(Sea);
        foreach (string fin in new[]
        {
            "M206,-352 C186,-372 150,-384 128,-424 C126,-446 142,-452 156,-446 C184,-442 206,-414 214,-366Z",
            "M208,-352 C226,-376 262,-384 290,-414 C298,-438 284,-450 268,-446 C236,-446 210,-414 206,-366Z",
        })
        {
            using var fluke = Shape.Svg(fin);
            c.Cloth(fluke, Tone.Of("#6AE0D0"));
            c.Inside(fluke, () =>
            {
                for (int i = -3; i <= 3; i++) c.Fold(t, 2, 208, -354, 208 + (i * 18), -394, 208 + (i * 29), -446 + (MathF.Abs(i) * 4));
            });
        }

        using var tail = Ribbon.Flow(20, -196, 40, 80, -192, 44, 150, -206, 40, 196, -250, 29, 216, -306, 18, 208, -358, 10);
        c.Cloth(tail, t);
        Scales(c, tail);
    });

    private void Scales(SKCanvas c, SKPath on) => c.Inside(on, () =>
    {
        var t = Tone.Of(Sea);
        var b = on.Bounds;
        for (int row = 0; b.Top + (row * 9.5f) < b.Bottom; row++)
            for (float x = b.Left + (row % 2 * 6); x < b.Right + 6; x += 12)
            {
                float y = b.Top + (row * 9.5f);
                c.Line(FormattableString.Invariant($"M{x - 6},{y} Q{x},{y + 9} {x + 6},{y}"), t.Deep.Fade(.42f), 1.3f);
                c.Flat(Shape.Oval(x - 1.5f, y + 1, 2, 1.2f), t.Light.Fade(.5f), .3f);
            }
    });

    private void Top(Stage s) => s.Add("top", "chest", c =>
    {
        var pink = Tone.Of(Shell);
        foreach (int side in new[] { -1, 1 })
        {
            Drape.OnBody(c, s.Body, Stuff.Cloth, pink, FormattableString.Invariant($"M{side * 2},70 C{side * 2},48 {side * 16},34 {side * 28},34 C{side * 40},38 {side * 44},52 {side * 40},66 C{side * 34},82 {side * 10},84 {side * 2},70Z"));
            for (int i = 0; i < 4; i++)
            {
                SKPoint from = s.Body.At(side * 20, 78), to = s.Body.At(side * (8 + (i * 9)), 42 + (MathF.Abs(i - 1.5f) * 5));
                c.Fold(pink, 1.5f, from.X, from.Y, (from.X + to.X) / 2, (from.Y + to.Y) / 2, to.X, to.Y);
            }
        }

        for (int i = -4; i <= 4; i++)
        {
            var at = s.Body.At(i * 6.4f, 20 - (i * i * .8f));
            c.Toy(Shape.Oval(at.X, at.Y, 4.4f, 4.4f), Palette.Snow, 1.2f);
        }
    });

    private void Tub(Stage s) => s.Add("tub", "root", c =>
    {
        foreach (float x in new[] { -92f, 104f })
        {
            using var wheel = Shape.Oval(x, -28, 32, 32);
            c.Metal(wheel, Palette.Gold, 2.4f);
            c.Cloth(Shape.Oval(x, -28, 22, 22), Tone.Of("#8A5A98"), 1.6f);
            for (int i = 0; i < 6; i++) c.At(x, -28, 1, () => c.Metal(Shape.Box(-2.6f, -22, 5.2f, 22, 2), Palette.Gold, 1.2f), (i * 60) + 12);
            c.Metal(Shape.Oval(x, -28, 7.5f, 7.5f), Palette.Gold, 1.6f);
        }

        var white = Tone.Of(Enamel) with { Shade = SKColor.Parse("#E6CFE8"), Deep = SKColor.Parse("#C0A0D0"), Line = SKColor.Parse("#7A5A90") };
        using var tub = Shape.Svg("M-162,-212 C-166,-130 -134,-66 -96,-50 C-40,-36 48,-36 104,-50 C142,-66 172,-130 170,-212 C120,-180 -112,-180 -162,-212Z");
        c.Cloth(tub, white, 2.4f, .8f);
        c.Inside(tub, () =>
        {
            using var shine = Ribbon.Flow(-140, -184, 5, -136, -140, 7, -112, -96, 3);
            c.Flat(shine, SKColors.White, 1);
            using var waves = Shape.Svg("M-170,-96 C-140,-116 -120,-76 -90,-96 C-60,-116 -40,-76 -10,-96 C20,-116 40,-76 70,-96 C100,-116 120,-76 176,-100 L176,-20 L-170,-20Z");
            c.Cloth(waves, Tone.Of("#7FD4F0"), 1.6f, 0);
        });
        using var rim = Ribbon.Flow(-172, -220, 9, -120, -196, 10.5f, 4, -178, 11, 128, -196, 10.5f, 180, -220, 9);
        c.Metal(rim, Palette.Gold, 2.2f, 20);
        c.Metal(Shape.Star(4, -118, 32, 17, 5, 6), Palette.Gold, 2.2f);
        foreach (var (x, y, r) in new[] { (-146f, -216f, 15f), (-124f, -208f, 19f), (-98f, -204f, 14f), (-78f, -198f, 10f), (138f, -212f, 15f), (116f, -204f, 12f), (158f, -218f, 9f) })
        {
            using var foam = Shape.Oval(x, y, r, r);
            c.Cloth(foam, Palette.Snow, 1.4f, .4f);
        }
    });

    private static void Crown(SKCanvas c) => c.At(-6, -62, 1, () =>
    {
        using var band = Ribbon.Flow(-44, 14, 4, -20, 0, 5, 8, -3, 5, 40, 8, 4);
        c.Metal(band, Palette.Gold, 1.4f);
        using var star = Shape.Star(3, -16, 32, 16, 5, 9);
        c.Cloth(star, Tone.Of("#FF8A6A"), 2);
        foreach (var (x, y) in new[] { (3f, -34f), (-9f, -21f), (15f, -21f), (-5f, -5f), (11f, -5f), (3f, -17f) }) c.Flat(Shape.Oval(x, y, 2.4f, 2.4f), Palette.Cream.Light);
        foreach (var (x, y) in new[] { (-32f, 4f), (35f, 3f) }) c.Toy(Shape.Oval(x, y, 6.4f, 6.4f), Palette.Snow, 1.1f);
    });

    private static void Tiles(SKCanvas c)
    {
        using var puddle = Shape.Svg("M-190,-4 C-170,-22 -60,-18 0,-20 C80,-22 180,-16 196,-2 C180,16 90,12 20,16 C-60,20 -170,16 -190,-4Z");
        c.Cloth(puddle, Palette.Blue, 1.4f, .3f);
        Duck(c);
        c.Line("M-150,-4 C-110,-12 -80,-10 -60,-8 M60,8 C100,10 130,6 160,0", SKColors.White.Fade(.8f), 2.2f);
    }

    private static void Duck(SKCanvas c) => c.At(176, -26, 1, () =>
    {
        using var body = Shape.Svg("M-26,4 C-24,-6 -14,-8 -6,-8 C8,-8 12,-2 22,-10 C28,0 22,18 2,18 C-16,18 -26,14 -26,4Z");
        c.Cloth(body, Palette.Yellow);
        c.Cloth(Shape.Svg("M-20,-20 C-34,-18 -36,-12 -32,-10 C-26,-8 -20,-10 -16,-12Z"), Tone.Of("#FF8A2E"), 1.6f);
        c.Cloth(Shape.Oval(-9, -19, 13.5f, 13), Palette.Yellow);
        c.Flat(Shape.Oval(-14, -21, 2.4f, 3), Palette.Ink);
        c.Flat(Shape.Oval(-14.8f, -22, .9f, 1), SKColors.White);
        c.Fold(Palette.Yellow, 2, -4, 2, 6, 8, 14, 2);
    });
}
