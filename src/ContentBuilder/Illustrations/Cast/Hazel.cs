using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The student borrowed one book too many. It was the one on balance.</summary>
internal sealed record Hazel
{
    public static readonly Illustration Picture = new Hazel().Paint();

    /// <summary>She has finished the book, so now she writes it.</summary>
    public static readonly Illustration Awakened = new Hazel { Honey = "#B82A58", Ink = "#B82A58", Cream = "#FFF6E0", Crest = [Heads.Wears("crest", Crests.Owl)], Quill = Marvels.PhoenixQuill }.Paint().Awaken(Glories.Stars("#FFE27A", "#FFC88F"), 1, [-10, 0, 32, -60, 36, 34, -84, 88, 30, -112, 138, 20, -140, 150, 0], Capes.Of("#3A48B8", "#FFD24A", -120, 130, -74)) with { Rim = "#FFF0B8" };

    private string Honey { get; init; } = "#FFC246";
    private string Ink { get; init; } = "#5566C8";
    private string Cream { get; init; } = "#FFF8E8";
    private Action<Stage>[] Crest { get; init; } = [];
    private Action<SKCanvas> Quill { get; init; } = Props.Quill;

    private Sleeve Uniform => new() { Color = Honey, Reach = .84f, Flare = 1.3f, Cuff = Cream };
    private Legwear Shoes => new("#8A5240", .16f) { Trousers = "#FFFFFF", Cuff = Cream };
    private static Features Startled => new() { Skull = Skull.Soft, Skin = "#FFD8BC", Eyes = "#5EA838", Lashes = "#5A2E22", Brows = "#9A5226", EyeHigh = 15.6f, EyeWide = 14.6f, Mouth = Mouth.Sing, Freckles = true, GazeX = -.1f, GazeY = -.08f };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Heads.Neck(),
        Wardrobe.Bodice(Honey),
        Drape.Worn("collar", Stuff.Cloth, Cream, "M-22,-8 C-38,2 -48,12 -48,24 L-14,36 L0,18 L14,36 L48,24 C48,12 38,2 22,-8 C10,2 -10,2 -22,-8Z", null, Ink),
        Wardrobe.Badge("bow", "chest", 0, 30, static c =>
        {
            foreach (int side in new[] { -1, 1 }) c.Cloth(Shape.Svg(FormattableString.Invariant($"M0,0 C{side * 10},-12 {side * 24},-12 {side * 22},0 C{side * 24},12 {side * 10},12 0,0Z")), Palette.Red, 1.7f);
            c.Cloth(Shape.Oval(0, 0, 5, 6), Palette.Red, 1.5f);
        }),
    ];

    private Illustration Paint() => new("u013", "Hazel", Element.Yellow)
    {
        Build = new(.94f, 1.02f, 1, .96f),
        Pose = new()
        {
            Head = new(24, -466),
            HeadTilt = 9,
            HeadSize = 1.5f,
            LooksLeft = true,
            Neck = new(14, -378),
            Waist = new(-6, -296),
            Crotch = new(-4, -216),
            Shoulders = -10,
            Pelvis = 8,
            LeftArm = new(-82, -330, -132, -322, 36, 1.08f),
            RightArm = new(102, -394, 138, -448, 0),
            LeftLeg = new(-24, -124, -30, -36, 170),
            RightLeg = new(70, -160, 120, -96, 46),
        },
        Face = Startled,
        Hair = new("#B4622E", Hair.PlainCap,
        [
            [-8, -50, 12, -38, -46, 13, -53, -16, 10, -50, 14, 8, -50, 36, 0], [20, -50, 11, 46, -42, 12, 56, -14, 9, 52, 14, 7, 52, 34, 0],
            [-2, -50, 12, -26, -42, 13, -36, -18, 10, -38, 2, 0], [14, -50, 12, 34, -42, 12, 41, -20, 9, 40, 2, 0], [4, -50, 12, -6, -38, 13, -12, -16, 9, -12, 2, 0], [8, -50, 11, 16, -38, 12, 17, -16, 9, 16, 0, 0],
        ],
        [[0, 0, 42, 0, 24, 34, 4, 44, 20, 4, 52, 0]])
        { Tips = "#E09A5A" },
        Rim = "#FFF0B8",
        Pieces =
        [
            Ground.Chunk("#C8BCE0", "#8E82B4", Library),
            Ground.Shadow(-20, 160),
            Heads.BackHair(),
            Heads.Braid("braid", -44, 28, -112, 70, "#5566C8"),
            Heads.Braid("braid2", 46, 30, 78, 110, "#5566C8"),
            Legs.Right(Shoes),
            Legs.Left(Shoes),
            Drape.Skirt("skirt", Honey, "#A8562A", (new(-40, -300), new(32, -292)), (new(-88, -168), new(86, -176)), 6, Cream),
            .. Dress,
            Heads.Face(),
            Heads.Wears("glasses", Jewels.Glasses),
            Heads.FrontHair(),
            Heads.Wears("hat", c => Hats.Scholar(c, Tone.Of(Ink))),
            .. Crest,
            Arms.Right(Uniform, Hand.Fist, new(Quill, 18, 1)),
            Arms.Left(Uniform, Hand.Soft, new(static c => Props.Books(c, 9), -9, 1.04f) { IsOnTop = true }),
            s => s.AddLight("pages", "float", c =>
            {
                foreach (var (x, y, turn) in new[] { (-246f, -420f, -30f), (-70f, -636f, 18f), (206f, -300f, 24f), (230f, -540f, -14f) }) c.At(x, y, 1, () => Page(c), turn);
            }),
            Magic.Motes("#FFF4B0", 216, -420, 4, -230, -250, 4),
        ],
        CutIn = new()
        {
            Pose = CutIn.LookRight(-10, 5, 1.54f, new(20, 116, 46, 70, 0, 1.2f)),
            Face = Startled with { GazeX = .06f, GazeY = 0, Slant = .16f, Mouth = Mouth.Grin },
            Focus = new(110, 0),
            Pieces =
            [
                Heads.Braid("braid", -44, 28, -112, 70, "#5566C8"),
                Heads.Braid("braid2", 46, 30, 78, 110, "#5566C8"),
                Heads.BackHair(), .. Dress, Heads.Face(), Heads.Wears("glasses", Jewels.Glasses), Heads.FrontHair(), Heads.Wears("hat", c => Hats.Scholar(c, Tone.Of(Ink))),
                s => s.AddLight("front_pages", "root", c =>
                {
                    Magic.Slash(c, 112, 6, 1, -16, Palette.Yellow);
                    foreach (var (x, y, turn) in new[] { (176f, -50f, -24f), (184f, 30f, 16f), (30f, -48f, 20f) }) c.At(x, y, 1.1f, () => Page(c), turn);
                }),
                Arms.Right(Uniform, Hand.Fist, new(Props.Quill, 44, 1.06f, .002f)),
            ],
        },
    };

    private static void Page(SKCanvas c)
    {
        using var page = Shape.Svg("M-20,-26 C-8,-32 8,-22 20,-28 L22,22 C8,30 -8,18 -18,26Z");
        c.Cloth(page, Palette.Cream, 1.8f);
        c.Line("M-12,-14 C-4,-18 6,-12 14,-16 M-11,-4 C-4,-8 6,-2 14,-6 M-11,6 C-4,2 6,8 10,5", Palette.Cream.Line.Fade(.7f), 1.8f);
    }

    private static void Library(SKCanvas c)
    {
        c.At(168, -2, .86f, () => Props.Books(c, 5), 2);
        c.At(-196, 0, .8f, () => Props.Books(c, 2), 0);
        c.At(-120, -12, .9f, () => Page(c), 70);
    }
}
