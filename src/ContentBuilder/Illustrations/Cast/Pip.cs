using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The apprentice Lamplighter is late again, so he runs, and the light runs with him.</summary>
internal sealed record Pip
{
    public static readonly Illustration Picture = new Pip().Paint();

    /// <summary>The Lamplighter himself: his hair burns higher, the sword has caught fire, and the light has given him wings.</summary>
    public static readonly Illustration Awakened = new Pip { Vest = "#D8243F", Cape = "#FFF6E0", Trousers = "#3A3F8E", Sword = Blades.FlameSword, Blade = new(Blades.FlameSword, -50, 1.06f), Crest = [Heads.Wears("crest", Crests.FlameCirclet)] }.Paint().Awaken(Glories.Wings("#FFD46A")) with { Rim = "#FFE27A", Lamp = new(196, -400, 260, SKColor.Parse("#FFB84A")) };

    private Action<Stage>[] Crest { get; init; } = [];
    private string Vest { get; init; } = "#F0503E";
    private string Cape { get; init; } = "#FFC233";
    private string Trousers { get; init; } = "#4A78C8";
    private string Linen { get; init; } = "#FFF0D4";
    private Action<SKCanvas> Sword { get; init; } = Blades.ShortSword;
    private Held Blade { get; init; } = new(Blades.ShortSword, -98, .82f);

    private Sleeve Shirt => new() { Color = Linen, Reach = .78f, Flare = 1.3f, Cuff = Vest };
    private Legwear Boots => new("#9A5A3C", .5f) { Trousers = Trousers, Cuff = Linen };
    private static Features Eager => new() { Skull = Skull.Round, Skin = "#FFD3AE", Eyes = "#2FA36B", Lashes = "#6A2A26", Brows = "#C03A1E", EyeHigh = 16, EyeWide = 14.8f, Mouth = Mouth.Gap, Freckles = true, GazeX = .1f, BrowWidth = 2.8f, Apart = 1.5f, Low = 1, Nose = Nose.Snub };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Heads.Neck(),
        Wardrobe.Shirt(Linen),
        Wardrobe.Vest(Vest, Cape),
        Wardrobe.Belt("#8A4A38"),
        Wardrobe.Scarf(Cape),
    ];

    private Illustration Paint() => new("u001", "Pip", Element.Red)
    {
        Build = new(.98f, 1.08f, .96f, 1),
        Pose = new()
        {
            Head = new(40, -478),
            HeadTilt = 9,
            HeadSize = 1.5f,
            Neck = new(26, -390),
            Waist = new(2, -308),
            Crotch = new(-10, -232),
            Shoulders = -12,
            Pelvis = 8,
            LeftArm = new(-62, -352, -116, -312, 0),
            RightArm = new(120, -404, 178, -450, 0, 1.1f),
            LeftLeg = new(-58, -150, -138, -124, 66),
            RightLeg = new(64, -152, 46, -36, -4, 1.08f),
        },
        Face = Eager,
        Hair = new("#F0582E", Hair.PlainCap,
        [
            [-10, -50, 12, -40, -44, 13, -56, -18, 9, -58, 14, 0],
            [24, -50, 10, 48, -40, 12, 57, -14, 8, 54, 14, 0],
            [-2, -50, 12, -28, -42, 13, -38, -18, 9, -50, 0, 0],
            [16, -50, 12, 36, -42, 12, 42, -20, 8, 38, 0, 0],
            [6, -50, 12, 2, -40, 13, -8, -18, 9, -22, -2, 0],
            [12, -50, 11, 20, -38, 12, 18, -18, 8, 8, 0, 0],
        ],
        [
            [20, -20, 20, 56, -30, 15, 70, -54, 9, 60, -80, 0],
            [20, 0, 18, 58, 6, 13, 72, -8, 8, 76, -30, 0],
            [10, -40, 22, 34, -80, 18, 26, -106, 11, 44, -136, 0],
            [0, -40, 24, 4, -88, 20, -14, -118, 12, -4, -152, 0],
            [-6, -36, 24, -34, -76, 20, -50, -98, 12, -50, -128, 0],
            [-10, -20, 22, -56, -42, 18, -78, -56, 11, -96, -84, 0],
            [-10, 0, 20, -60, -6, 16, -84, -12, 10, -108, -30, 0],
            [-8, 12, 18, -48, 28, 14, -72, 32, 9, -98, 24, 0],
        ])
        { Tips = "#FFB03A" },
        Rim = "#FFE0A0",
        Lamp = new(196, -400, 190, SKColor.Parse("#FFA84A")),
        CutIn = new()
        {
            Pose = CutIn.LookRight(-8, 8, 1.5f, new(16, 112, 40, 68, 0, 1.25f)),
            Face = Eager with { Slant = .16f, Mouth = Mouth.Gap },
            Focus = new(120, 0),
            Pieces =
            [
                Heads.BackHair(), .. Dress, Heads.Face(), Heads.FrontHair(),
                s => s.AddLight("front_sweep", "root", c =>
                {
                    Magic.Slash(c, 104, 0, 1.1f, 18, Tone.Of("#FF8A2E"));
                    foreach (var (x, y, size, lean) in new[] { (176f, -34f, .5f, 40f), (30f, -30f, .42f, -30f), (184f, 40f, .4f, 70f) }) Magic.Flame(c, x, y, size, Tone.Of("#FF8A2E"), lean);
                }),
                Arms.Right(Shirt, Hand.Fist, new(Sword, 62, 1, .0042f, .46f)),
            ],
        },
        Pieces =
        [
            Ground.Chunk("#C0B4D0", "#8E80A8", Street),
            Ground.Shadow(50, 150),
            Drape.Hanging("cape", "chest", Cape, new(0, -376), new(-210, -250),
                "M-14,-392 C-70,-396 -110,-360 -160,-356 C-204,-352 -236,-376 -286,-356 C-268,-334 -280,-312 -262,-292 C-240,-272 -250,-246 -222,-234 C-190,-222 -180,-198 -150,-206 C-100,-216 -50,-250 20,-300 C40,-340 46,-370 40,-392Z",
                [[-30, -380, -110, -336, -190, -322, -266, -330], [-20, -366, -90, -306, -170, -276, -252, -268], [0, -350, -60, -280, -120, -240, -184, -218]], Vest),
            Heads.BackHair(),
            Arms.Left(Shirt, Hand.Fist, Blade),
            Legs.Left(Boots),
            Legs.Right(Boots),
            .. Dress,
            Heads.Face(),
            Heads.FrontHair(),
            .. Crest,
            Arms.Right(Shirt, Hand.Fist, new(Props.Lantern, 10, 1.1f)),
            Magic.Motes("#FFD86A", 252, -450, 6, 120, -330, 5, 262, -330, 5, 210, -560, 4, -180, -440, 4),
        ],
    };

    private static void Street(SKCanvas c)
    {
        c.Halo(206, -196, 70, Palette.Yellow.Base, .5f);
        using (var post = Ribbon.Tube(206, -4, 8, 206, -60, 5, 206, -160, 4.6f)) c.Metal(post, Palette.Navy);
        c.Metal(Shape.Box(192, -14, 28, 14, 5), Palette.Navy);
        using var glass = Shape.Svg("M192,-168 L220,-168 L226,-214 L186,-214Z");
        c.Glow(glass, Palette.Yellow, 7);
        c.Metal(Shape.Svg("M180,-212 C190,-230 200,-236 206,-244 C212,-236 222,-230 232,-212Z"), Palette.Navy);
        c.Metal(Shape.Box(188, -172, 36, 8, 3), Palette.Navy);
    }
}
