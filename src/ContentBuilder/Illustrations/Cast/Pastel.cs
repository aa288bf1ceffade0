using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The painter was asked to paint the fence. She has painted the fence, the gate, the postman and a bit of the sky.</summary>
internal sealed record Pastel
{
    public static readonly Illustration Picture = new Pastel().Paint();

    /// <summary>Painter to the court, which is now green, with dots.</summary>
    public static readonly Illustration Awakened = new Pastel { Smock = "#2FA8D8", Mint = "#FFE27A", Hat = Paints.Laurel, Brush = new(Paints.RainbowBrush, 10, .92f) }.Paint().Awaken(Glories.Petals("#FF9AC8", "#6FD04A"), 1.14f, cape: Capes.Of("#7A2FD0", "#FFD24A", -150, 140, -84)) with { Rim = "#FFF0D0" };

    private string Smock { get; init; } = "#5CC86A";
    private string Mint { get; init; } = "#FFF4DC";
    private Action<SKCanvas> Hat { get; init; } = Paints.PaperHat;
    private Held Brush { get; init; } = new(Paints.Brush, 12, .98f);

    private Sleeve Rolled => new() { Color = Smock, Reach = .62f, Flare = 1.5f, Cuff = Mint };
    private static Legwear Shoes => new("#E8687A", .34f) { Trousers = "#FFFFFF", Stripes = "#FFC46A", Cuff = "#FFF4DC" };
    private static Features Busy => new() { Skull = Skull.Soft, Skin = "#FFDCC4", Eyes = "#C04F9A", Lashes = "#6A3450", Brows = "#C85A86", EyeHigh = 16, EyeWide = 14.6f, HasLongLashes = true, Mouth = Mouth.Tongue, Apart = 1, Low = 2, Iris = 1.04f };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Heads.Neck(),
        Wardrobe.Bodice(Smock),
        Drape.Worn("collar", Stuff.Cloth, Mint, "M-22,-8 C-40,0 -50,12 -48,26 C-36,36 -14,36 0,22 C14,36 36,36 48,26 C50,12 40,0 22,-8 C10,2 -10,2 -22,-8Z"),
        Wardrobe.Badge("blots", "chest", 0, 66, static c =>
        {
            foreach (var (x, y, size, color) in new[] { (-18f, 8f, .38f, "#FF7FB4"), (20f, -4f, .3f, "#FFD02E"), (10f, 26f, .34f, "#3FA9F5") }) Paints.Blot(c, x, y, size, Tone.Of(color));
        }),
    ];

    private Illustration Paint() => new("u030", "Pastel", Element.Green)
    {
        Build = new(.94f, 1, 1.02f, .94f),
        Pose = new()
        {
            Head = new(20, -466),
            HeadTilt = 8,
            HeadSize = 1.48f,
            LooksLeft = true,
            Neck = new(10, -380),
            Waist = new(-4, -298),
            Crotch = new(-2, -216),
            Shoulders = 9,
            Pelvis = -6,
            LeftArm = new(-84, -332, -118, -286, 24, 1.06f),
            RightArm = new(104, -350, 142, -408, 0),
            LeftLeg = new(-70, -150, -124, -104, 130),
            RightLeg = new(30, -122, 34, -36, 8),
        },
        Face = Busy,
        Hair = new("#FF9EC4", Hair.PlainCap,
        [
            [-8, -50, 13, -42, -46, 15, -55, -14, 13, -54, 20, 11, -40, 44, 0], [20, -50, 12, 48, -42, 13, 58, -12, 11, 56, 20, 9, 44, 44, 0], [0, -52, 12, -24, -42, 13, -34, -16, 11, -32, 4, 0], [14, -50, 12, 34, -40, 12, 41, -18, 9, 38, 2, 0], [6, -50, 12, 2, -38, 13, -4, -16, 10, 0, 2, 0],
        ],
        [[-10, -10, 42, -46, 16, 28, -58, 44, 18, -44, 60, 0], [16, -10, 38, 48, 16, 24, 60, 42, 16, 48, 58, 0], [0, 0, 42, 0, 28, 36, 4, 50, 20, 6, 60, 0]])
        { Tips = "#8AE0C8" },
        Rim = "#F4FFC8",
        Pieces =
        [
            Ground.Turf(Fence),
            Ground.Shadow(14, 150),
            Heads.BackHair(),
            Legs.Left(Shoes),
            Legs.Right(Shoes),
            Drape.Skirt("skirt", Smock, "#2F9A58", (new(-38, -302), new(30, -294)), (new(-98, -176), new(90, -168)), 5, Mint),
            s => s.Add("splashes", "body", static c =>
            {
                foreach (var (x, y, size, color, turn) in new[] { (-50f, -216f, .62f, "#FF7FB4", 0f), (8f, -232f, .5f, "#FFD02E", 60f), (46f, -204f, .62f, "#3FA9F5", 140f), (-8f, -192f, .4f, "#B45CF5", 200f) }) Paints.Blot(c, x, y, size, Tone.Of(color), turn);
            }),
            .. Dress,
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("hat", Hat),
            Arms.Right(Rolled, Hand.Fist, Brush),
            Arms.Left(Rolled, Hand.Soft, new(Paints.Board, -12, .92f) { IsOnTop = true }),
            s => s.AddLight("drops", "float", static c =>
            {
                foreach (var (x, y, size, color, turn) in new[] { (232f, -560f, .6f, "#FF7FB4", 30f), (120f, -660f, .5f, "#FFD02E", 90f), (250f, -470f, .4f, "#4FD0A0", 10f), (-212f, -420f, .5f, "#3FA9F5", 150f) }) Paints.Blot(c, x, y, size, Tone.Of(color), turn);
            }),
            Magic.Motes("#F4FFC8", -190, -560, 4, 220, -300, 4, -240, -260, 4),
        ],
        CutIn = new()
        {
            Pose = CutIn.LookRight(-6, -5, 1.5f, new(16, 118, 40, 76, 0, 1.2f)),
            Face = Busy with { Slant = .2f, Mouth = Mouth.Grin },
            Focus = new(122, 0),
            Pieces =
            [
                Heads.BackHair(), .. Dress, Heads.Face(), Heads.FrontHair(), Heads.Wears("hat", Paints.PaperHat),
                s => s.AddLight("front_blots", "root", static c =>
                {
                    foreach (var (x, y, size, color, turn) in new[] { (190f, -40f, 1.6f, "#FFD02E", 20f), (196f, 46f, 1.2f, "#3FA9F5", 130f), (96f, -74f, .8f, "#5FCB3A", 60f), (120f, 74f, .9f, "#B45CF5", 200f) }) Paints.Blot(c, x, y, size, Tone.Of(color), turn);
                }),
                Arms.Right(Rolled, Hand.Fist, new(Paints.Brush, 60, .92f, .0024f, .6f)),
            ],
        },
    };

    /// <summary>Each board has a colour of its own. The pot holds one more.</summary>
    private static void Fence(SKCanvas c)
    {
        string[] colors = ["#FF7A7C", "#FFC24A", "#8ADF5A", "#5AB8FF"];
        using (var rail = Ribbon.Of(-226, -42, 5, -112, -36, 5)) c.Cloth(rail, Palette.Wood);
        for (int i = 0; i < colors.Length; i++)
        {
            float x = -212 + (i * 29), y = -4 + (i * 3);
            c.Cloth(Shape.Round(3, (x - 11, y), (x - 11, y - 72), (x, y - 88), (x + 11, y - 72), (x + 11, y)), Tone.Of(colors[i]), 2);
        }

        c.At(172, -8, 1, () =>
        {
            c.Metal(Shape.Svg("M-26,-40 L26,-40 L22,6 C10,13 -10,13 -22,6Z"), Palette.Steel);
            c.Cloth(Shape.Oval(0, -40, 26, 7), Tone.Of("#FF7FB4"), 1.8f);
            c.Cloth(Shape.Svg("M-26,-38 C-20,-30 -10,-34 -6,-22 C-2,-10 6,-16 6,-28 C12,-34 20,-32 26,-38 L24,-14 C18,-24 14,-20 12,-10 C8,2 -2,2 -6,-8 C-10,-16 -16,-20 -22,-10Z"), Tone.Of("#FF7FB4"), 1.5f);
        });
        Ground.Tuft(c, 118, 12, 1, Palette.Green);
        Paints.Blot(c, 216, 2, .5f, Tone.Of("#FFD02E"));
    }
}
