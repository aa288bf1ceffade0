using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The busker plays until the whole street dances, and then a little faster.</summary>
internal sealed record Viola
{
    public static readonly Illustration Picture = new Viola().Paint();

    /// <summary>The whole town dances, and the town hall taps its foot.</summary>
    public static readonly Illustration Awakened = new Viola { Felt = "#7A24C8", Violet = "#7A24C8", Cream = "#FFF6E0", Wine = "#3A2480", Rose = "#F0509A", Crest = [Heads.Wears("crest", Crests.Plumes)], Lute = Marvels.SunLyre }.Paint().Awaken(Glories.Wings("#F0A0FF"), 1.1f, [-10, 0, 36, -58, 30, 36, -80, 84, 32, -112, 124, 22, -146, 120, 0]) with { Rim = "#FFD0FF" };

    private string Felt { get; init; } = "#C85AE0";
    private string Violet { get; init; } = "#B06CF2";
    private string Cream { get; init; } = "#FFF2D8";
    private string Wine { get; init; } = "#5E44A2";
    private string Rose { get; init; } = "#E86AD8";
    private Action<Stage>[] Crest { get; init; } = [];
    private Action<SKCanvas> Lute { get; init; } = Props.Lute;

    private Sleeve Puff => new() { Color = Cream, Reach = .78f, Flare = 1.6f, Cuff = Rose };
    private Legwear Boots => new("#A84E48", .6f) { Trousers = Wine, Stripes = "#8A6AD0", Cuff = Cream };
    private static Features Merry => new() { Skull = Skull.Heart, Skin = "#FFDCC2", Eyes = "#C254E4", Lashes = "#4A2A66", Brows = "#4E327E", EyeHigh = 14, EyeWide = 14.6f, HasLongLashes = true, Mouth = Mouth.Sing, Freckles = true, Lid = .06f };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Heads.Neck(),
        Wardrobe.Shirt(Cream),
        Wardrobe.Vest(Violet, "#FFD86A"),
        Wardrobe.Belt("#8A4A58"),
    ];

    private Illustration Paint() => new("u015", "Viola", Element.Purple)
    {
        Build = Build.Woman,
        Pose = new()
        {
            Head = new(-38, -506),
            HeadTilt = -10,
            HeadSize = 1.46f,
            Neck = new(-24, -420),
            Waist = new(2, -332),
            Crotch = new(6, -242),
            Shoulders = -12,
            Pelvis = 8,
            LeftArm = new(-98, -350, -34, -312, 0),
            RightArm = new(84, -380, 118, -428, 0),
            LeftLeg = new(-14, -134, -22, -36, 172, 1.06f),
            RightLeg = new(84, -186, 132, -110, 30),
        },
        Face = Merry,
        Hair = new("#6A44A4", Hair.PlainCap,
        [
            [-8, -50, 13, -42, -46, 15, -56, -14, 13, -52, 20, 11, -36, 46, 0], [20, -50, 12, 48, -42, 13, 58, -12, 11, 54, 20, 9, 40, 46, 0], [-2, -50, 12, -26, -42, 13, -36, -18, 10, -36, 2, 0], [14, -50, 12, 34, -42, 12, 41, -20, 9, 38, 2, 0], [4, -50, 12, -6, -38, 13, -12, -16, 9, -10, 2, 0], [8, -50, 11, 16, -38, 12, 17, -18, 8, 15, 0, 0],
        ],
        [[-10, -10, 42, -46, 16, 28, -56, 46, 18, -36, 64, 0], [16, -10, 38, 48, 16, 24, 58, 44, 16, 40, 62, 0], [0, 0, 42, 0, 30, 36, 4, 56, 20, 6, 66, 0]])
        { Tips = "#C86AE0" },
        Rim = "#F0C8FF",
        Pieces =
        [
            Ground.Chunk("#BCAEDC", "#8876B4", Corner),
            Ground.Shadow(-10, 160),
            Drape.Hanging("cape", "chest", Rose, new(-20, -400), new(-150, -250),
                "M-50,-424 C-96,-400 -130,-350 -170,-330 C-206,-312 -232,-322 -252,-300 C-240,-280 -246,-262 -230,-246 C-206,-232 -206,-210 -180,-206 C-130,-214 -60,-240 -10,-270 C20,-320 20,-380 4,-416Z", [[-50, -400, -110, -330, -220, -290], [-30, -380, -90, -300, -190, -230]], Cream),
            Heads.BackHair(),
            Legs.Right(Boots),
            Legs.Left(Boots),
            .. Dress,
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("hat", c => Hats.Beret(c, Tone.Of(Felt), Palette.Purple)),
            .. Crest,
            s => s.Add("lute", "chest", c => c.At(4, -308, 1.02f, () => Lute(c), 52)),
            Arms.Right(Puff, Hand.Fist),
            Arms.Left(Puff, Hand.Soft),
            s => s.AddLight("notes", "float", c =>
            {
                foreach (var (x, y, size, color) in new[] { (196f, -500f, 1.1f, "#FFD86A"), (232f, -410f, .8f, "#FF9AD8"), (150f, -580f, .8f, "#8BEBFF"), (-200f, -470f, .8f, "#FFD86A") }) Props.Note(c, x, y, size, Tone.Of(color));
            }),
            Magic.Motes("#F4D0FF", 226, -560, 4, -226, -380, 4, 210, -250, 4),
        ],
        CutIn = new()
        {
            Pose = CutIn.LookRight(-10, -6, 1.54f, new(24, 116, 54, 62, 0, 1.2f)),
            Face = Merry with { Winks = true, Mouth = Mouth.Heart },
            Focus = new(112, 0),
            Pieces =
            [
                Heads.BackHair(), .. Dress, Heads.Face(), Heads.FrontHair(), Heads.Wears("hat", c => Hats.Beret(c, Tone.Of(Felt), Palette.Purple)),
                s => s.AddLight("front_lute", "root", c =>
                {
                    new Held(Props.Lute, -128, .92f, -.0016f).Draw(c, 132, 8);
                    foreach (var (x, y, size, color) in new[] { (30f, -44f, .9f, "#FFD86A"), (186f, -56f, .8f, "#FF9AD8"), (26f, 20f, .6f, "#8BEBFF") }) Props.Note(c, x, y, size, Tone.Of(color));
                }),
                Arms.Right(Puff, Hand.Fist),
            ],
        },
    };

    private static void Corner(SKCanvas c)
    {
        c.Cloth(Shape.Oval(176, -6, 50, 12), Tone.Of("#6A4A9E"));
        c.Cloth(Shape.Svg("M144,-10 C142,-34 154,-44 176,-44 C198,-44 210,-34 208,-10 C196,-2 156,-2 144,-10Z"), Tone.Of("#6A4A9E"));
        c.Cloth(Shape.Oval(176, -40, 26, 7), Tone.Of("#4A327E"), 1.6f);
        foreach (var (x, y) in new[] { (164f, -42f), (180f, -45f), (190f, -40f), (130f, 6f), (222f, 8f) }) c.Metal(Shape.Oval(x, y, 8, 5), Palette.Gold, 1.4f);
        Ground.Tuft(c, -200, 0, 1, Palette.Green);
    }
}
