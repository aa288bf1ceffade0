using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The elf gardener dances while she waters, and the flowers dance back.</summary>
internal sealed record Fern
{
    public static readonly Illustration Picture = new Fern().Paint();

    /// <summary>All that she ever watered has come to thank her.</summary>
    public static readonly Illustration Awakened = new Fern { Leaf = "#16A07A", Pink = "#FF6FA8", Cream = "#FFF6D0", Plum = "#A83A6E", Can = Marvels.BloomCan, Crest = [Heads.Wears("crest", Crests.BlossomTwigs)] }.Paint().Awaken(Glories.Petals("#FF9CC4", "#8ADF5A"), 1.1f, [10, 0, 34, 46, 40, 34, 50, 100, 30, 84, 150, 18, 70, 196, 0]) with { Rim = "#FFE0F0" };

    private Action<Stage>[] Crest { get; init; } = [];
    private Action<SKCanvas> Can { get; init; } = Props.WateringCan;
    private string Leaf { get; init; } = "#5CC040";
    private string Cream { get; init; } = "#FFF8E4";
    private string Plum { get; init; } = "#7A3E5A";
    private string Pink { get; init; } = "#FF8AB4";

    private Sleeve Puff => new() { HasSeam = true, Color = Cream, Reach = .3f, Flare = 1.45f, Cuff = Leaf };
    private Legwear Slippers => new("#C8604A", .16f) { Trousers = Cream, Stripes = "#A8E07A", Cuff = Pink };
    private static Features Happy => new() { Skull = Skull.Soft, Skin = "#D49A6C", Eyes = "#4FB83A", Lashes = "#4A2438", Brows = "#6A3048", EyeHigh = 15.6f, EyeWide = 15.6f, HasLongLashes = true, Mouth = Mouth.Heart, IsElf = true, Apart = 2 };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Heads.Neck(),
        Drape.Worn("bodice", Stuff.Cloth, Leaf, "M-22,2 C-32,10 -42,12 -47,22 C-49,36 -45,54 -42,68 C-37,84 -34,94 -34,106 C-20,116 20,116 34,106 C34,94 37,84 42,68 C45,54 49,36 47,22 C42,12 32,10 22,2 C14,26 -14,26 -22,2Z", [[-24, 60, -20, 84, -24, 104], [24, 58, 20, 84, 24, 104]], Cream),
        Drape.Worn("sash", Stuff.Cloth, Pink, "M-36,92 C-12,104 12,104 36,92 L37,108 C12,121 -12,121 -37,108Z"),
        Wardrobe.Badge("bow", "body", -6, 108, static c => c.Flower(0, 0, 15, Tone.Of("#FFF8EE"))),
    ];

    private Illustration Paint() => new("u004", "Fern", Element.Green)
    {
        Build = Build.Woman,
        Pose = new()
        {
            Head = new(-34, -518),
            HeadTilt = -10,
            HeadSize = 1.44f,
            Neck = new(-18, -434),
            Waist = new(6, -348),
            Crotch = new(2, -254),
            Shoulders = 10,
            Pelvis = -10,
            LeftArm = new(-106, -392, -150, -448, 0),
            RightArm = new(74, -374, 116, -330, 0, 1.14f),
            LeftLeg = new(-66, -168, -112, -92, 150),
            RightLeg = new(26, -144, 22, -36, 10),
        },
        Face = Happy,
        Hair = new(Plum, Hair.PlainCap,
        [
            [-8, -50, 12, -38, -46, 13, -52, -18, 9, -50, 8, 0],
            [20, -50, 11, 46, -42, 12, 56, -14, 8, 52, 18, 6, 58, 40, 0],
            [14, -50, 12, -12, -42, 14, -32, -22, 11, -42, 4, 0],
            [16, -50, 12, 34, -42, 12, 42, -22, 8, 38, 0, 0],
            [16, -50, 11, 6, -40, 13, -10, -20, 9, -18, 0, 0],
        ],
        [[-10, 0, 40, -20, 26, 34, -26, 50, 20, -30, 64, 0], [20, 0, 30, 40, 30, 20, 44, 54, 10, 50, 66, 0]])
        { Tips = "#C8607A" },
        Rim = "#F4FFC0",
        CutIn = new()
        {
            Pose = CutIn.LookRight(-14, -6, 1.56f, new(18, 116, 46, 70, 0, 1.5f)),
            Face = Happy with { Winks = true },
            Focus = new(110, 0),
            Pieces =
            [
                Heads.Braid("braid", -40, 30, -124, 134, Pink),
                Heads.BackHair(), .. Dress, Heads.Face(), Heads.FrontHair(), Heads.Wears("wreath", Jewels.Wreath),
                Arms.Right(Puff, Hand.Open),
                s => s.AddLight("front_bloom", "root", c =>
                {
                    c.Halo(116, -8, 90, SKColor.Parse("#F4FFB0"), .9f);
                    Magic.Bloom(c, 114, -6, 1.34f, Tone.Of(Pink));
                    foreach (var (x, y, r, color) in new[] { (182f, 44f, 20f, "#FFC24A"), (178f, -56f, 16f, "#FFF8EE"), (36f, -52f, 15f, "#C08AF4") }) c.Flower(x, y, r, Tone.Of(color));
                }),
            ],
        },
        Pieces =
        [
            Ground.Turf(Garden),
            Ground.Shadow(20, 150),
            Heads.Braid("braid", -40, 30, -124, 134, Pink),
            Heads.BackHair(),
            Arms.Left(Puff, Hand.Open),
            Legs.Left(Slippers),
            Legs.Right(Slippers),
            Drape.Skirt("skirt", Leaf, "#2F8A3E", (new(-28, -352), new(42, -346)), (new(-118, -186), new(104, -160)), 5, Cream),
            Drape.Skirt("apron", Cream, "#E8D8B8", (new(-14, -352), new(34, -346)), (new(-50, -190), new(62, -178)), 3, Pink),
            .. Dress,
            Heads.Face(),
            Heads.FrontHair(),
            .. Crest,
            Heads.Wears("wreath", Jewels.Wreath),
            Arms.Right(Puff, Hand.Fist, new(Can, 22, .92f)),
            s => s.AddLight("rain", "root", c =>
            {
                for (int i = 0; i < 5; i++) c.Line(FormattableString.Invariant($"M{198 + (i * 4)},{-272 + (i * 3)} Q{224 + (i * 9)},{-250} {214 + (i * 13)},{-92 + (i * 5)}"), SKColor.Parse("#BFF4FF").Fade(.85f), 2.6f);
                foreach (var (x, y, r) in new[] { (226f, -180f, 5f), (248f, -130f, 6f), (208f, -120f, 4.6f), (262f, -196f, 4f) }) Magic.Drop(c, x, y, r);
            }),
            Magic.Motes("#F0FFA0", -214, -480, 5, 60, -560, 4, 190, -420, 5, -200, -300, 4),
        ],
    };

    private void Garden(SKCanvas c)
    {
        foreach (var (x, y, high, r, color) in new[] { (212f, -8f, 62f, 19f, Pink), (176f, -2f, 44f, 15f, "#FFF8EE"), (238f, 2f, 38f, 13f, "#FFC24A"), (-196f, -6f, 50f, 16f, "#C08AF4"), (-168f, 2f, 34f, 13f, Pink) })
        {
            using (var stem = Ribbon.Of(x, y, 3, x + 4, y - (high * .5f), 2.8f, x, y - high, 2.4f)) c.Cloth(stem, Palette.Green, 1.4f);
            c.At(x + 3, y - (high * .4f), .7f, () => c.Cloth(Shape.Svg("M0,2 C-9,-4 -9,-16 0,-24 C9,-16 9,-4 0,2Z"), Palette.Green, 1.6f), 60);
            c.Flower(x, y - high, r, Tone.Of(color));
        }

        foreach (float x in new[] { -130f, 120f, -60f }) Ground.Tuft(c, x, 8, .9f, Palette.Green);
    }
}
