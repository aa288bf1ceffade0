using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The usher shows everybody to a seat. Whoever talks during the play gets popcorn, at some speed.</summary>
internal sealed record Poppy
{
    public static readonly Illustration Picture = new Poppy().Paint();

    /// <summary>First night, and she has reserved the whole front row for the popcorn.</summary>
    public static readonly Illustration Awakened = new Poppy { Red = "#7A2FD0", Cream = "#FFF6E0", Crest = [Heads.Wears("crest", Popcorn.Premiere)], Cap = null, Popper = Popcorn.GrandPopper }.Paint().Awaken(Glories.Stars("#FFD24A", "#FF9A7A"), 1.12f, cape: Capes.Of("#E8303F", "#FFD24A", -150, 130, -92)) with { Rim = "#FFF0B0" };

    private string Red { get; init; } = "#F04A44";
    private string Cream { get; init; } = "#FFF4DC";
    private Action<Stage>[] Crest { get; init; } = [];
    private Action<SKCanvas>? Cap { get; init; } = static c => Popcorn.PillBox(c, Tone.Of("#F04A44"));
    private Action<SKCanvas> Popper { get; init; } = Popcorn.Popper;

    private static Action<Stage> Curls => static s => s.Swing("curls", "head", s.OnHead(0, -20), s.OnHead(-10, 70), s.OnHead(Popcorn.Curls));
    private Sleeve Jacket => new() { Color = Red, Reach = .9f, Flare = 1.16f, Cuff = "#FFCB3C" };
    private Legwear Boots => new("#C8303E", .5f) { Trousers = Cream, Cuff = "#FFCB3C" };
    private static Features Delighted => new() { Skull = Skull.Round, Skin = "#B87850", Eyes = "#C8642E", Lashes = "#4A2A28", Brows = "#C89A4A", EyeHigh = 15.4f, EyeWide = 15, HasLongLashes = true, Mouth = Mouth.Laugh, Freckles = true, Apart = 1.5f, Low = 1, Nose = Nose.Snub };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress => [Heads.Neck(), Wardrobe.Livery(Red, Cream)];

    private Illustration Paint() => new("u026", "Poppy", Element.Red)
    {
        Build = new(.96f, 1, 1.02f, .96f),
        Pose = new()
        {
            Head = new(-14, -470),
            HeadTilt = -6,
            HeadSize = 1.5f,
            Neck = new(-6, -382),
            Waist = new(6, -300),
            Crotch = new(0, -218),
            Shoulders = -9,
            Pelvis = 7,
            LeftArm = new(-92, -328, -146, -346, 30, 1.1f),
            RightArm = new(96, -356, 122, -424, 0, 1.06f),
            LeftLeg = new(-30, -124, -42, -36, 172),
            RightLeg = new(76, -156, 118, -96, 40),
        },
        Face = Delighted,
        Hair = new("#FFE08E", Hair.PlainCap,
        [
            [-30, -46, 14, -42, -38, 15, -48, -24, 12], [30, -48, 13, 44, -36, 14, 50, -20, 11], [-14, -50, 14, -24, -40, 14, -28, -28, 11], [16, -50, 14, 26, -40, 13, 32, -28, 10], [0, -50, 14, -2, -40, 14, -6, -28, 11], [8, -50, 13, 10, -42, 13, 12, -30, 10],
        ],
        [[-10, -10, 40, -40, -6, 24, -52, 4, 14], [16, -10, 38, 44, -6, 22, 56, 4, 13]])
        { Tips = "#FFFBE8" },
        Rim = "#FFE0A8",
        Pieces =
        [
            Ground.Chunk("#E8B4A8", "#B87078", Foyer),
            Ground.Shadow(-10, 150),
            Curls,
            Heads.BackHair(),
            Legs.Right(Boots),
            Legs.Left(Boots),
            .. Dress,
            Arms.Left(Jacket, Hand.Soft, new(Popcorn.Bag, -8, 1.12f) { IsOnTop = true }),
            Heads.Face(),
            Heads.FrontHair(),
            .. Cap is null ? Array.Empty<Action<Stage>>() : [Heads.Wears("cap", Cap)],
            .. Crest,
            Arms.Right(Jacket, Hand.Fist, new(Popper, 16, .96f)),
            s => s.AddLight("corn", "float", static c =>
            {
                foreach (var (x, y, size, turn) in new[] { (116f, -690f, 1.2f, 20f), (206f, -668f, 1.4f, 80f), (252f, -590f, 1f, 140f), (250f, -700f, 1f, 200f), (60f, -650f, 1f, 250f), (-212f, -452f, 1f, 60f), (-168f, -490f, 1.1f, 10f) }) Popcorn.Grain(c, x, y, size, turn);
            }),
            Magic.Motes("#FFE0A0", -220, -560, 4, 236, -420, 4, -236, -260, 4),
        ],
        CutIn = new()
        {
            Pose = CutIn.LookRight(-8, -5, 1.5f, new(16, 120, 40, 78, 0, 1.2f)),
            Face = Delighted with { Slant = .2f, Mouth = Mouth.Grin },
            Focus = new(124, -6),
            Pieces =
            [
                Curls, Heads.BackHair(), .. Dress, Heads.Face(), Heads.FrontHair(), Heads.Wears("cap", static c => Popcorn.PillBox(c, Tone.Of("#F04A44"))),
                Arms.Right(Jacket, Hand.Fist, new(Popcorn.Popper, 58, .8f, .0026f, .7f)),
                s => s.AddLight("front_corn", "root", static c =>
                {
                    foreach (var (x, y, size, turn) in new[] { (196f, -44f, 2.1f, 20f), (150f, -74f, 1.4f, 80f), (214f, 26f, 1.7f, 140f), (176f, 66f, 1.2f, 200f), (96f, -70f, 1f, 250f), (226f, -84f, 1.2f, 60f) }) Popcorn.Grain(c, x, y, size, turn);
                }),
            ],
        },
    };

    /// <summary>A velvet seat, and what the last guest dropped.</summary>
    private static void Foyer(SKCanvas c)
    {
        var velvet = Tone.Of("#C8304A");
        c.At(-184, -6, 1, () =>
        {
            foreach (float x in new[] { -38f, 38f }) c.Metal(Shape.Box(x - 5, -14, 10, 24, 3), Palette.Gold, 1.6f);
            using var back = Shape.Svg("M-42,-34 C-46,-92 -30,-104 0,-104 C30,-104 46,-92 42,-34Z");
            c.Cloth(back, velvet);
            foreach (var (x, y) in new[] { (-16f, -80f), (16f, -80f), (0f, -60f) }) c.Metal(Shape.Oval(x, y, 3.6f, 3.6f), Palette.Gold, 1.2f);
            c.Cloth(Shape.Box(-48, -42, 96, 32, 12), velvet);
        });
        foreach (var (x, y, size, turn) in new[] { (150f, 2f, 1.2f, 0f), (186f, -8f, 1f, 70f), (208f, 6f, 1.3f, 150f), (-96f, 8f, 1f, 220f), (120f, -14f, .9f, 30f) }) Popcorn.Grain(c, x, y, size, turn);
    }
}
