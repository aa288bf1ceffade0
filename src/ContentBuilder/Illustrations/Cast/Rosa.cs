using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The shy baker would rather hide behind her book, but the cake is for you.</summary>
internal sealed record Rosa
{
    public static readonly Illustration Picture = new Rosa().Paint();

    /// <summary>She has put down the book. The cake has grown a floor for everybody.</summary>
    public static readonly Illustration Awakened = new Rosa { Berry = "#E82F62", Peach = "#FF8A6E", Crest = [Heads.Wears("crest", Crests.BerryCrown)], Cake = Marvels.TowerCake }.Paint().Awaken(Glories.Petals("#FF9CB8", "#FFF0C8"), 1, [-10, 0, 36, -62, 40, 36, -74, 104, 30, -108, 156, 20, -96, 204, 0], Capes.Of("#B02458", "#FFD24A", -136, 146, -76)) with { Rim = "#FFE8C0" };

    private string Berry { get; init; } = "#FF7A8E";
    private string Cream { get; init; } = "#FFFAF0";
    private string Peach { get; init; } = "#FFA27E";
    private Action<Stage>[] Crest { get; init; } = [];
    private Action<SKCanvas> Cake { get; init; } = Props.Cake;

    private Sleeve Puff => new() { HasSeam = true, Color = Cream, Reach = .32f, Flare = 1.5f, Cuff = Berry };
    private Legwear Shoes => new("#C8485A", .14f) { Trousers = Cream, Cuff = Cream };
    private static Features Bashful => new() { Skull = Skull.Soft, Skin = "#FFE0C8", Eyes = "#C84A74", Lashes = "#7A3440", Brows = "#E07A5A", EyeHigh = 14.6f, EyeWide = 13.6f, Slant = -.12f, HasLongLashes = true, Mouth = Mouth.Cat, GazeX = -.12f, GazeY = .06f, Droop = .2f, Apart = 1, Low = 1.5f };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Heads.Neck(),
        Wardrobe.Bodice(Berry),
        Drape.Worn("bib", Stuff.Cloth, Cream, "M-24,34 C-8,42 8,42 24,34 C28,60 32,84 35,104 C16,112 -16,112 -35,104 C-32,84 -28,60 -24,34Z", null, Berry),
    ];

    private Illustration Paint() => new("u009", "Rosa", Element.Red)
    {
        Build = new(1.04f, 1.18f, 1.16f, 1.02f),
        Pose = new()
        {
            Head = new(-14, -482),
            HeadTilt = -8,
            HeadSize = 1.5f,
            Neck = new(0, -394),
            Waist = new(8, -310),
            Crotch = new(4, -226),
            Shoulders = 6,
            Pelvis = -6,
            LeftArm = new(-82, -330, -34, -334, 0),
            RightArm = new(104, -336, 134, -366, 34, 1.12f),
            LeftLeg = new(-12, -130, -46, -36, 158),
            RightLeg = new(22, -128, 32, -36, 14),
        },
        Face = Bashful,
        Hair = new(Peach, Hair.PlainCap,
        [
            [-8, -50, 12, -38, -46, 13, -53, -16, 10, -50, 14, 8, -52, 38, 0], [20, -50, 11, 46, -42, 12, 56, -14, 9, 52, 14, 7, 54, 36, 0],
            [6, -50, 12, -20, -42, 14, -34, -20, 10, -40, 4, 0], [10, -50, 12, 30, -42, 13, 40, -20, 9, 40, 2, 0], [8, -50, 11, -2, -38, 12, -10, -18, 8, -12, -2, 0],
        ],
        [[0, 0, 42, 0, 24, 34, 4, 44, 20, 4, 52, 0]])
        { Tips = "#FFC8A0" },
        Rim = "#FFE8C0",
        Pieces =
        [
            Ground.Chunk("#F0D8C0", "#C89A84", Bakery),
            Ground.Shadow(0, 180),
            Heads.BackHair(),
            Heads.Braid("braid", -42, 30, -74, 124, "#F0506A"),
            Heads.Braid("braid2", 46, 30, 62, 124, "#F0506A"),
            Legs.Left(Shoes),
            Legs.Right(Shoes),
            Drape.Skirt("skirt", Berry, "#B83A56", (new(-34, -314), new(50, -310)), (new(-106, -132), new(116, -128)), 5, Cream),
            Drape.Skirt("apron", Cream, "#E8D0C0", (new(-20, -314), new(38, -312)), (new(-54, -148), new(66, -146)), 3, Berry),
            .. Dress,
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("hat", Hats.Toque),
            .. Crest,
            Arms.Left(Puff, Hand.Soft),
            s => s.Add("book", "chest", c => c.At(-4, -316, .86f, () => Props.Book(c, Tone.Of("#B8485E")), -14)),
            Arms.Right(Puff, Hand.Soft, new(Cake, 2, .96f) { IsOnTop = true }),
            s => s.AddLight("love", "float", c =>
            {
                foreach (var (x, y, size) in new[] { (196f, -500f, .8f), (232f, -452f, .5f), (164f, -540f, .46f) }) Magic.Heart(c, x, y, size, Palette.Red);
            }),
            Magic.Motes("#FFE8C0", -214, -430, 5, 240, -330, 4, -190, -260, 4),
        ],
        CutIn = new()
        {
            Pose = CutIn.LookRight(-12, -6, 1.56f, new(24, 130, 84, 80, -50, 1.3f)),
            Face = Bashful with { GazeX = .06f, GazeY = 0, Mouth = Mouth.Heart },
            Focus = new(112, 0),
            Pieces =
            [
                Heads.Braid("braid", -42, 30, -74, 124, "#F0506A"),
                Heads.Braid("braid2", 46, 30, 62, 124, "#F0506A"),
                Heads.BackHair(), .. Dress, Heads.Face(), Heads.FrontHair(), Heads.Wears("hat", Hats.Toque), Arms.Right(Puff, Hand.Soft),
                s => s.AddLight("front_cake", "root", c =>
                {
                    c.Halo(114, 10, 110, SKColor.Parse("#FFF0D0"), .9f);
                    c.At(114, 60, 1.34f, () => Props.Cake(c), -4);
                    foreach (var (x, y, size) in new[] { (30f, -44f, .7f), (184f, -58f, .6f), (20f, 20f, .4f) }) Magic.Heart(c, x, y, size, Palette.Red);
                }),
            ],
        },
    };

    private static void Bakery(SKCanvas c)
    {
        using var basket = Shape.Svg("M-222,-44 L-132,-44 L-142,4 C-160,12 -196,12 -212,4Z");
        foreach (var (x, turn) in new[] { (-200f, -24f), (-176f, 4f), (-152f, 26f) })
            c.At(x, -46, 1, () =>
            {
                using var loaf = Ribbon.Of(0, 14, 10, 0, -34, 10);
                c.Cloth(loaf, Tone.Of("#E0984A"), 1.9f);
                for (int i = 0; i < 3; i++) c.Line(FormattableString.Invariant($"M-5,{-30 + (i * 13)} L5,{-24 + (i * 13)}"), Tone.Of("#FFE0A8").Base, 3);
            }, turn);
        c.Cloth(basket, Tone.Of("#C88A4A"));
        c.Inside(basket, () =>
        {
            for (int i = 0; i < 5; i++) c.Line(FormattableString.Invariant($"M-226,{-34 + (i * 10)} Q-178,{-28 + (i * 10)} -128,{-34 + (i * 10)}"), Tone.Of("#8A5230").Base.Fade(.6f), 2.2f);
        });
        using var sack = Shape.Svg("M158,4 C146,-20 152,-50 168,-62 C164,-70 166,-76 172,-76 L198,-76 C204,-76 206,-70 202,-62 C220,-48 224,-18 212,4Z");
        c.Cloth(sack, Palette.Cream);
        c.Line("M168,-60 C180,-54 192,-54 202,-60", Tone.Of("#C8485A").Base, 4);
        Magic.Heart(c, 186, -26, .6f, Palette.Red);
    }
}
