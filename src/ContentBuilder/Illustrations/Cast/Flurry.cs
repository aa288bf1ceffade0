using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The little yeti sells ice-cream where it snows all year. Today's special is snow.</summary>
internal sealed record Flurry
{
    public static readonly Illustration Picture = new Flurry().Paint();

    /// <summary>Queen of the pass, by popular demand and free sprinkles.</summary>
    public static readonly Illustration Awakened = new Flurry { Scarf = "#E8434A", Belly = "#8FD0FF", Wears = Snow.Icicles, Cone = new(Snow.GrandCone, 12, .9f) }.Paint().Awaken(Glories.Stars("#BFF3FF", "#8FD0FF"), 1.12f, cape: Capes.Of("#3F8CF0", "#FFFFFF", -150, 140, -70)) with { Rim = "#E8FBFF" };

    private const string Fur = "#F6FBFF", Paw = "#9CCBF5";

    private string Scarf { get; init; } = "#FF8A3A";
    private string Belly { get; init; } = "#CFEBFF";
    private Action<SKCanvas> Wears { get; init; } = Snow.Muffs;
    private Held Cone { get; init; } = new(Snow.Cone, 16, .94f);

    private static Sleeve Arm => new() { Color = Fur, Reach = .9f, Flare = 1.5f, Cuff = "#FFFFFF" };
    private static Legwear Feet => new(Paw, .2f) { Trousers = Fur, Cuff = "#FFFFFF", Sole = "#6FA4D8" };
    private static Features Frosty => new() { Skull = Skull.Broad, Skin = "#B4DBFA", Eyes = "#2F6FD0", Lashes = "#2F4A86", Brows = "#E4F2FF", EyeHigh = 16, EyeWide = 14.4f, Mouth = Mouth.Fang, Apart = 2, Low = 3, BrowWidth = 4, Iris = 1.06f };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Drape.Worn("fur", Stuff.Cloth, Fur, "M-20,-8 C-34,2 -46,8 -53,22 C-56,42 -52,60 -50,78 C-50,100 -54,124 -56,146 C-58,170 -54,190 -46,202 C-20,216 20,216 46,202 C54,190 58,170 56,146 C54,124 50,100 50,78 C52,60 56,42 53,22 C46,8 34,2 20,-8Z", [[-30, 90, -36, 130, -34, 176], [32, 88, 38, 130, 34, 176]]),
        Drape.Worn("belly", Stuff.Cloth, Belly, "M0,64 C24,64 34,96 32,132 C30,170 16,186 0,186 C-16,186 -30,170 -32,132 C-34,96 -24,64 0,64Z"),
        s => s.Add("tufts", "body", c =>
        {
            SKPoint left = s.Body.At(-50, 184), low = s.Body.At(0, 204), right = s.Body.At(50, 184);
            Drape.Fur(c, Tone.Of(Fur), left.X, left.Y, 11, (left.X + low.X) / 2, (left.Y + low.Y + 12) / 2, 12, low.X, low.Y, 12, (right.X + low.X) / 2, (right.Y + low.Y + 12) / 2, 12, right.X, right.Y, 11);
        }),
        Drape.Worn("scarf", Stuff.Cloth, Scarf, "M-34,2 C-52,14 -54,32 -44,40 C-16,56 16,56 44,40 C54,32 52,14 34,2 C14,16 -14,16 -34,2Z", [[-36, 14, -12, 32, 18, 36], [36, 12, 14, 24, -6, 26]]),
    ];

    private Illustration Paint() => new("u028", "Flurry", Element.Blue)
    {
        Build = new(1.14f, 1.4f, 1.24f, 1.16f),
        Pose = new()
        {
            Head = new(-10, -372),
            HeadTilt = -7,
            HeadSize = 1.56f,
            Neck = new(-2, -290),
            Waist = new(4, -220),
            Crotch = new(0, -140),
            Shoulders = -8,
            Pelvis = 6,
            LeftArm = new(-100, -258, -150, -310, -10, 1.1f),
            RightArm = new(106, -254, 130, -312, 0, 1.1f),
            LeftLeg = new(-44, -92, -60, -38, 170, 1.1f),
            RightLeg = new(46, -92, 62, -38, 8, 1.1f),
        },
        Face = Frosty,
        Hair = new("#F0F8FF", Hair.PlainCap,
        [
            [-30, -46, 14, -46, -36, 15, -54, -18, 13, -62, 2, 0], [30, -48, 13, 48, -34, 14, 57, -16, 12, 66, 4, 0], [-14, -50, 14, -28, -38, 14, -36, -20, 10, -44, -8, 0], [16, -50, 14, 30, -38, 13, 38, -20, 9, 46, -8, 0], [0, -52, 14, -4, -38, 14, -10, -22, 10, -14, -8, 0], [8, -50, 13, 14, -38, 13, 18, -22, 9, 24, -8, 0],
        ],
        [
            [-20, -30, 30, -50, -46, 20, -76, -52, 0], [-20, -10, 30, -60, -10, 20, -92, -4, 0], [-20, 4, 28, -54, 26, 20, -80, 44, 0], [20, -30, 30, 54, -48, 20, 80, -54, 0], [20, -10, 30, 64, -10, 20, 94, -4, 0], [20, 4, 28, 56, 26, 19, 82, 44, 0], [0, 10, 40, 0, 40, 30, 2, 62, 0],
        ])
        { Tips = "#9CCBF5" },
        Rim = "#E8FBFF",
        Pieces =
        [
            Ground.Chunk("#E8F4FF", "#9CB8E0", Pass),
            Ground.Shadow(0, 190),
            Heads.BackHair(),
            Legs.Left(Feet),
            Legs.Right(Feet),
            Drape.Flying("scarf_end", "chest", Scarf, -24, -286, 8, -70, -262, 12, -116, -236, 14, -160, -244, 13, -196, -232, 11),
            .. Dress,
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("muffs", Wears),
            Arms.Right(Arm, Hand.Fist, Cone),
            Arms.Left(Arm, Hand.Open),
            s => s.AddLight("balls", "float", static c =>
            {
                foreach (var (x, y, r) in new[] { (196f, -590f, 17f), (248f, -560f, 14f), (236f, -640f, 11f), (-176f, -392f, 19f) }) Snow.Ball(c, x, y, r);
            }),
            Magic.Motes("#E8FBFF", -220, -500, 5, 60, -590, 4, 250, -420, 5, -236, -210, 4, -90, -580, 4),
        ],
        CutIn = new()
        {
            Pose = CutIn.LookRight(-8, -5, 1.5f, new(18, 122, 42, 78, 0, 1.2f)),
            Face = Frosty with { Slant = .2f, Mouth = Mouth.Laugh },
            Focus = new(124, 0),
            Pieces =
            [
                Heads.BackHair(), .. Dress, Heads.Face(), Heads.FrontHair(), Heads.Wears("muffs", Snow.Muffs),
                Arms.Right(Arm, Hand.Fist, new(Snow.Cone, 60, .76f, .002f, .74f)),
                s => s.AddLight("front_snow", "root", static c =>
                {
                    foreach (var (x, y, r) in new[] { (206f, -40f, 40f), (158f, -76f, 22f), (214f, 44f, 28f), (160f, 70f, 17f), (92f, -72f, 13f) }) Snow.Ball(c, x, y, r);
                }),
            ],
        },
    };

    /// <summary>The stall's sign, and the stock for today.</summary>
    private static void Pass(SKCanvas c)
    {
        foreach (var (x, y, r) in new[] { (150f, -14f, 24f), (196f, -12f, 26f), (174f, -52f, 23f), (222f, 4f, 15f) }) Snow.Ball(c, x, y, r);
        using (var post = Ribbon.Of(-188, 4, 6, -186, -96, 6)) c.Cloth(post, Palette.Wood);
        c.At(-186, -86, 1, () =>
        {
            c.Cloth(Shape.Box(-42, -30, 84, 54, 8), Palette.Wood);
            c.Cloth(Shape.Box(-35, -23, 70, 40, 5), Palette.Cream, 1.5f);
            c.At(0, 8, .2f, () => Snow.Cone(c));
        }, -5);
        using var drift = Shape.Svg("M-226,2 C-220,-18 -200,-20 -184,-14 C-166,-22 -146,-12 -142,4 C-164,14 -206,14 -226,2Z");
        c.Cloth(drift, Palette.Snow, 1.8f);
    }
}
