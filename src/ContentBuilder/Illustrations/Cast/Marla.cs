using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The tall witch: all her weight on one hip, and the dew comes when she lifts a hand.</summary>
internal sealed record Marla
{
    public static readonly Illustration Picture = new Marla().Paint();

    /// <summary>She has read the last book, which was the sky.</summary>
    public static readonly Illustration Awakened = new Marla { Robe = "#3A2FA8", Corset = "#221A6E", Mantle = "#FF8FC0", HairColor = "#FFB0DC", Stars = "#FFD24A", Staff = Treasures.SkyStaff(286, 184), Crest = [Heads.Wears("crest", Crests.StarOrbit)] }.Paint().Awaken(Glories.Stars("#FFE27A", "#8FB4FF"), 1.03f) with { Rim = "#FFD0F0", Lamp = new(-170, -526, 220, SKColor.Parse("#E2E6FF")) };

    private Action<Stage>[] Crest { get; init; } = [];
    private Action<SKCanvas> Staff { get; init; } = Poles.StarStaff;
    private string Robe { get; init; } = "#3E6FE0";
    private string Cream { get; init; } = "#FFF0CC";
    private string Corset { get; init; } = "#2E3F9E";
    private string HairColor { get; init; } = "#FF9CC4";
    private string Stars { get; init; } = "#FFE08A";
    private string Mantle { get; init; } = "#5C93F5";

    private Sleeve Wide => new() { Color = Robe, Flare = 2.3f, Cuff = Cream, Reach = .9f };
    private static Features Wise => new() { Skull = Skull.Heart, Skin = "#FFDCC8", Eyes = "#3F7BF0", Lashes = "#6A2A56", Brows = "#C85A8A", EyeHigh = 15.6f, EyeWide = 12.4f, Lid = .2f, HasLongLashes = true, Mouth = Mouth.Smile, Nose = Nose.Straight };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Heads.Neck(),
        Drape.Worn("bodice", Stuff.Cloth, Robe, "M-20,-4 C-30,8 -42,10 -48,20 C-50,36 -46,54 -43,66 C-38,84 -33,96 -32,108 C-33,126 -38,140 -42,152 C-20,166 20,166 42,152 C38,140 33,126 32,108 C33,96 38,84 43,66 C46,54 50,36 48,20 C42,10 30,8 20,-4 C10,10 -10,10 -20,-4Z"),
        Drape.Worn("corset", Stuff.Cloth, Corset, "M-36,74 C-14,84 14,84 36,74 C33,88 31,100 32,112 C34,126 37,136 40,146 C16,160 -16,160 -40,146 C-37,136 -34,126 -32,112 C-31,100 -33,88 -36,74Z"),
    ];

    private Illustration Paint() => new("u002", "Marla", Element.Blue)
    {
        Build = Build.Woman,
        Pose = new()
        {
            Head = new(-22, -528),
            HeadTilt = -9,
            HeadSize = 1.36f,
            LooksLeft = true,
            Neck = new(-10, -448),
            Waist = new(14, -358),
            Crotch = new(26, -262),
            Shoulders = -10,
            Pelvis = 13,
            LeftArm = new(-98, -376, -140, -432, -14),
            RightArm = new(90, -376, 118, -318, -30),
            LeftLeg = new(-34, -150, -52, -34, 168, 1.08f),
            RightLeg = new(44, -140, 40, -30, 8),
        },
        Face = Wise,
        Hair = new(HairColor, Hair.PlainCap,
        [
            [-6, -50, 10, -36, -44, 13, -52, -14, 10, -54, 22, 8, -44, 50, 0],
            [14, -50, 10, 44, -42, 13, 56, -12, 9, 54, 18, 7, 60, 46, 0],
            [12, -50, 12, -10, -44, 14, -32, -24, 12, -46, 4, 0],
            [12, -50, 11, 0, -40, 13, -14, -18, 10, -24, 4, 0],
            [14, -50, 11, 32, -42, 13, 42, -20, 9, 44, 6, 0],
        ],
        [
            .. HairPainter.Bundle(6, [-6, -20, 40, -30, 40, 40, -62, 90, 34, -92, 140, 30, -150, 168, 18, -196, 150, 0]),
            .. HairPainter.Bundle(3, [20, 0, 20, 50, 50, 18, 48, 100, 15, 66, 140, 0]),
        ])
        { Tips = "#FFC2B0" },
        Lamp = new(-170, -526, 190, SKColor.Parse("#D6F2FF")),
        CutIn = new()
        {
            Pose = CutIn.LookLeft(-6, -7, 1.5f, new(-22, 110, -46, 62, -22, 1.7f)),
            Face = Wise with { Lid = .14f, Slant = .1f, Mouth = Mouth.Smirk },
            Focus = new(-96, -6),
            Pieces =
            [
                Heads.BackHair(), .. Dress, Heads.Face(), Heads.FrontHair(), Heads.Wears("hat", c => Hats.WizardHat(c, Tone.Of(Robe), Tone.Of(Stars))),
                Arms.Left(Wide, Hand.Open),
                s => s.AddLight("front_dew", "root", c =>
                {
                    Magic.Water(c, -186, 40, 0, -160, -40, 8, -110, -62, 11, -44, -50, 10, -14, 4, 8, -50, 34, 0);
                    Magic.Drop(c, -104, -8, 31);
                    foreach (var (x, y, r) in new[] { (-158f, 20f, 9f), (-30f, -66f, 8f), (-172f, -50f, 6f) }) Magic.Drop(c, x, y, r);
                }),
            ],
        },
        Pieces =
        [
            Ground.Chunk("#A9B6E8", "#7E86C4", Study),
            Ground.Shadow(10, 190),
            Magic.Stream("tide", 236, -196, 0, 206, -250, 8, 110, -296, 11, 10, -306, 8, -80, -300, 0),
            Heads.BackHair(),
            Drape.Skirt("train", Corset, "#26307E", (new(-20, -350), new(46, -346)), (new(-128, -70), new(150, -50)), 4),
            Legs.Right(new("#6A4AA8", .5f) { HasHeel = true, Trousers = "#F0F0FF", Stripes = "#7C9CF4" }),
            Legs.Left(new("#6A4AA8", .62f) { HasHeel = true, Trousers = "#F0F0FF", Stripes = "#7C9CF4", Cuff = "#FFCB3C" }),
            Drape.Skirt("skirt", Robe, Corset, (new(-14, -338), new(56, -336)), (new(2, -52), new(206, -84)), 4, Cream, Stars),
            .. Dress,
            s => s.Add("lacing", "body", c =>
            {
                for (int i = 0; i < 4; i++)
                {
                    SKPoint a = s.Body.At(-8, 88 + (i * 14)), b = s.Body.At(8, 96 + (i * 14)), d = s.Body.At(8, 88 + (i * 14)), e = s.Body.At(-8, 96 + (i * 14));
                    c.Line(FormattableString.Invariant($"M{a.X},{a.Y} L{b.X},{b.Y} M{d.X},{d.Y} L{e.X},{e.Y}"), Palette.Gold.Line, 4);
                    c.Line(FormattableString.Invariant($"M{a.X},{a.Y} L{b.X},{b.Y} M{d.X},{d.Y} L{e.X},{e.Y}"), Palette.Gold.Light, 2);
                }
            }),
            Drape.Worn("mantle", Stuff.Cloth, Mantle, "M-18,-8 C-34,4 -52,6 -60,24 C-58,38 -50,48 -40,50 C-26,40 -12,44 0,56 C12,44 26,40 40,50 C50,48 58,38 60,24 C52,6 34,4 18,-8 C8,6 -8,6 -18,-8Z", [[-34, 12, -42, 30, -42, 46], [34, 12, 42, 30, 42, 46]], Cream),
            Wardrobe.Badge("brooch", "chest", 0, 30, static c => c.Metal(Shape.Star(0, 0, 15, 7.5f, 5, 2.5f), Palette.Gold)),
            Arms.Right(Wide, Hand.Fist, new(Staff, 13, 1.06f)),
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("hat", c => Hats.WizardHat(c, Tone.Of(Robe), Tone.Of(Stars))),
            .. Crest,
            Arms.Left(Wide, Hand.Soft),
            Magic.Stream("tide_front", -138, -304, 0, -214, -262, 7, -206, -208, 13, -112, -180, 19, -10, -186, 13, 90, -214, 15, 176, -262, 10, 214, -330, 6, 196, -372, 0),
            s => s.AddLight("drop", "arm2", c =>
            {
                Magic.Drop(c, -166, -526, 21);
                Magic.Drop(c, -222, -548, 9);
                Magic.Drop(c, -118, -560, 7);
            }),
            Magic.Motes("#8BEBFF", -250, -470, 5, -196, -590, 6, -96, -520, 4, 196, -420, 5, 222, -300, 4),
        ],
    };

    /// <summary>Books that she has read, and one that she has not.</summary>
    private static void Study(SKCanvas c)
    {
        var rug = Tone.Of("#5A6AD8");
        using (var round = Shape.Oval(16, -4, 150, 21)) c.Cloth(round, rug, 1.8f, .3f);
        using (var ring = Shape.Oval(16, -4, 134, 17)) c.Rim(ring, Tone.Of("#FFE08A").Base, 2.6f);
        for (int i = 0; i < 12; i++) c.At(16 + (MathF.Cos(i * .5236f) * 142), -4 + (MathF.Sin(i * .5236f) * 18.6f), 1, () => c.Flat(Shape.Oval(0, 0, 3.6f, 1.7f), Tone.Of("#FFE08A").Light));
        foreach (var (x, y, width, color) in new[] { (-204f, -22f, 92f, "#D8506A"), (-196f, -40f, 80f, "#F2B23C"), (-200f, -56f, 74f, "#4FA860") }) Book(c, x, y, width, Tone.Of(color));
        Magic.Drop(c, -162, -78, 12);
        Ground.Tuft(c, 196, 2, 1, Palette.Green);
    }

    private static void Book(SKCanvas c, float x, float y, float width, Tone t)
    {
        using var cover = Shape.Box(x, y, width, 17, 5);
        c.Cloth(cover, t);
        using var pages = Shape.Box(x + 9, y + 3.4f, width - 6, 10, 2);
        c.Cloth(pages, Palette.Cream, 1.2f);
    }
}
