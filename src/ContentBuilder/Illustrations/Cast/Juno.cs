using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The fire-brigade captain: first in, last out, and her bucket has seen worse.</summary>
internal sealed record Juno
{
    public static readonly Illustration Picture = new Juno().Paint();

    /// <summary>A fire that she has put out a hundred times walks at her side.</summary>
    public static readonly Illustration Awakened = new Juno { Hat = Palette.Gold, Coat = "#B81840", Bright = "#FFB02E", Night = "#3A2A78", Axe = new(Treasures.TwinAxe, 24, .84f), Crest = [Heads.Wears("crest", Crests.FirePlume)] }.Paint().Awaken(Glories.Sun("#FF9A2E"), 1.1f, [-10, 0, 36, -58, 36, 36, -72, 96, 32, -108, 150, 20, -90, 196, 0]) with { Rim = "#FFD08A" };

    private Tone Hat { get; init; } = Palette.Red;
    private Action<Stage>[] Crest { get; init; } = [];
    private Held Axe { get; init; } = new(Mallets.FireAxe, 24, 1.06f);
    private string Coat { get; init; } = "#E0443E";
    private string Bright { get; init; } = "#FFE04A";
    private string Night { get; init; } = "#4A4A80";

    private Sleeve Arm => new() { Color = Coat, Reach = .86f, Flare = 1.4f, Cuff = Bright, Glove = "#F2B33A" };
    private Legwear Wellies => new(Night, .8f) { Trousers = "#6A5A8E", Cuff = Bright };
    private static Features Bold => new() { Skull = Skull.Square, Skin = "#B8784E", Eyes = "#E8862A", Lashes = "#3E2030", Brows = "#3E2434", EyeHigh = 12.2f, EyeWide = 15, Slant = .18f, Lid = .06f, HasLongLashes = true, Mouth = Mouth.Smirk, BrowWidth = 3.2f, Nose = Nose.Straight };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Drape.Worn("band", Stuff.Cloth, Bright, "M-43,62 C-16,74 16,74 43,62 L39,78 C16,90 -16,90 -39,78Z"),
        Wardrobe.Belt("#5A3E5E"),
        Heads.Neck(),
        Wardrobe.Scarf(Bright),
    ];

    private Illustration Paint() => new("u017", "Juno", Element.Red)
    {
        Build = new(1.1f, 1.14f, 1.1f, 1.12f),
        Pose = new()
        {
            Head = new(-22, -532),
            HeadTilt = 6,
            HeadSize = 1.42f,
            LooksLeft = true,
            Neck = new(-10, -446),
            Waist = new(10, -354),
            Crotch = new(4, -260),
            Shoulders = 9,
            Pelvis = -9,
            LeftArm = new(-112, -380, -146, -318, 0, 1.16f),
            RightArm = new(120, -396, 104, -470, 0),
            LeftLeg = new(-72, -158, -98, -36, 174, 1.08f),
            RightLeg = new(70, -146, 104, -36, 4),
        },
        Face = Bold,
        Hair = new("#5A3448", Hair.PlainCap,
        [
            [-8, -50, 12, -38, -46, 13, -54, -14, 11, -52, 20, 9, -40, 46, 0],
            [20, -50, 11, 48, -42, 12, 57, -12, 10, 54, 20, 8, 42, 46, 0],
            [14, -50, 12, -10, -42, 14, -32, -22, 11, -44, 2, 0],
            [16, -50, 12, 36, -42, 12, 43, -20, 8, 40, 2, 0],
            [16, -50, 11, 6, -40, 13, -10, -20, 9, -20, -2, 0],
        ],
        [[-10, -10, 40, -44, 16, 26, -56, 44, 18, -40, 64, 0], [16, -10, 36, 46, 16, 22, 56, 42, 16, 40, 62, 0], [0, 0, 40, 0, 30, 36, 4, 56, 20, 6, 66, 0]])
        { Tips = "#A8586A" },
        Rim = "#FFC890",
        Pieces =
        [
            Ground.Chunk("#C0B0C4", "#8E7C9E", Yard),
            Ground.Shadow(4, 230),
            Heads.BackHair(),
            Legs.Right(Wellies),
            Legs.Left(Wellies),
            Wardrobe.Shirt(Coat),
            Drape.Skirt("tails", Coat, "#8E2438", (new(-34, -356), new(52, -352)), (new(-92, -198), new(104, -206)), 4, Bright),
            .. Dress,
            Heads.Face(),
            Heads.FrontHair(),
            .. Crest,
            Heads.Wears("helmet", c => Helmets.Fire(c, Hat)),
            Arms.Right(Arm, Hand.Fist, Axe),
            Arms.Left(Arm, Hand.Fist, new(Props.FireBucket, 0, .98f)),
            Magic.Motes("#FFB04A", -230, -180, 5, -212, -470, 4, 222, -300, 5, 196, -230, 3.6f, -40, -690, 4),
        ],
        CutIn = new()
        {
            Pose = CutIn.LookLeft(-4, 6, 1.52f, new(-20, 120, -44, 74, 0, 1.3f)),
            Face = Bold with { Slant = .28f, Mouth = Mouth.Teeth },
            Focus = new(-100, 0),
            Pieces =
            [
                Heads.BackHair(), Wardrobe.Shirt(Coat), .. Dress, Heads.Face(), Heads.FrontHair(), Heads.Wears("helmet", c => Helmets.Fire(c, Hat)),
                s => s.AddLight("front_fire", "root", c =>
                {
                    foreach (var (x, y, size, lean) in new[] { (-186f, 30f, .9f, -24f), (-176f, -28f, .7f, -50f), (-26f, -34f, .6f, 30f) }) Magic.Flame(c, x, y, size, Tone.Of("#FF8A2E"), lean);
                }),
                Arms.Left(Arm, Hand.Fist), s => s.AddLight("front_bucket", "root", c =>
                {
                    c.At(-88, -66, 1, () => Props.FireBucket(c), -12);
                    foreach (var (x, y, r) in new[] { (-150f, -44f, 9f), (-128f, -66f, 7f), (-66f, -50f, 7f), (-168f, -70f, 5f) }) Magic.Drop(c, x, y, r);
                }),
            ],
        },
    };

    private static void Yard(SKCanvas c)
    {
        var red = Palette.Red;
        using var body = Shape.Svg("M-214,0 L-212,-62 C-210,-84 -166,-84 -164,-62 L-162,0Z");
        c.Cloth(body, red);
        c.Cloth(Shape.Box(-222, -12, 68, 16, 6), red);
        c.Cloth(Shape.Box(-218, -66, 60, 11, 5), red);
        c.Metal(Shape.Oval(-188, -38, 12, 12), Palette.Gold);
        c.Metal(Shape.Oval(-188, -84, 9, 8), Palette.Gold);
        for (int i = 0; i < 3; i++)
        {
            using var hose = Shape.Oval(186, -6 - (i * 12), 42 - (i * 3), 13);
            c.Rim(hose, Palette.Cream.Line, 14);
            c.Rim(hose, Palette.Cream.Shade, 10);
            c.Rim(hose, Palette.Cream.Light, 3);
        }
    }
}
