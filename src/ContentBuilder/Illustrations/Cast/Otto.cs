using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The tiny inventor: if it ticks, it works.</summary>
internal sealed record Otto
{
    public static readonly Illustration Picture = new Otto().Paint();

    /// <summary>It flies. He always said that it would, and now he says it louder.</summary>
    public static readonly Illustration Awakened = new Otto { Rust = "#C82A48", Sun = "#FFE7A8", Plum = "#3A58C0", Crest = [Heads.Wears("crest", Crests.Propeller)], Invention = new(Marvels.Rocket, 12, 1.04f) { IsOnTop = true } }.Paint().Awaken(Glories.Wings("#FFC24A"), 1.2f, cape: Capes.Of("#2F8FE8", "#FFD24A", -150, 120, -78, 90)) with { Rim = "#FFE8A8" };

    private string Rust { get; init; } = "#E4683E";
    private string Sun { get; init; } = "#FFD98A";
    private string Plum { get; init; } = "#7E5EA4";
    private Action<Stage>[] Crest { get; init; } = [];
    private Held Invention { get; init; } = new(Props.Bomb, 9, 1.12f) { IsOnTop = true };

    private Sleeve Shirt => new() { Color = Sun, Reach = .5f, Flare = 1.2f, Cuff = Rust };
    private Legwear Boots => new("#8A5240", .6f) { Trousers = Plum, Cuff = Sun };
    private static Features Thrilled => new() { Skull = Skull.Round, Skin = "#95603F", Eyes = "#D98A2E", Lashes = "#3A1E28", Brows = "#3E2430", EyeHigh = 17, EyeWide = 16, Mouth = Mouth.Gap, BrowWidth = 3, Apart = 2, Iris = .88f, Nose = Nose.Snub };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Heads.Neck(),
        Wardrobe.Shirt(Sun),
        Wardrobe.Vest(Rust, Sun),
        Wardrobe.Belt("#5A3E4A"),
        Wardrobe.Badge("gear", "chest", 24, 66, static c => Cog(c, 0, 0, 11)),
    ];

    private Illustration Paint() => new("u006", "Otto", Element.Red)
    {
        Build = new(.92f, 1.1f, 1, .98f),
        Pose = new()
        {
            Head = new(-8, -398),
            HeadTilt = -7,
            HeadSize = 1.62f,
            Neck = new(2, -300),
            Waist = new(8, -230),
            Crotch = new(2, -164),
            Shoulders = -10,
            Pelvis = 8,
            LeftArm = new(-88, -274, -116, -218, 0, 1.06f),
            RightArm = new(92, -346, 124, -420, -8, 1.1f),
            LeftLeg = new(-56, -112, -98, -86, 128),
            RightLeg = new(34, -100, 26, -36, 4, 1.08f),
        },
        Face = Thrilled,
        Hair = new Hair("#4E2E40", Hair.PlainCap,
        [
            [-30, -46, 14, -42, -38, 15, -48, -24, 12], [30, -48, 13, 44, -36, 14, 50, -20, 11], [-14, -50, 14, -24, -40, 14, -28, -28, 11], [16, -50, 14, 26, -40, 13, 32, -28, 10], [0, -50, 14, -2, -40, 14, -6, -28, 11], [8, -50, 13, 10, -42, 13, 12, -30, 10],
        ],
        [
            [-20, -30, 30, -46, -48, 27, -54, -58, 25], [-20, -10, 30, -58, -16, 25, -66, -20, 23], [-20, 0, 28, -54, 16, 22, -60, 22, 20], [0, -40, 30, -14, -70, 27, -18, -80, 25], [20, -40, 30, 24, -72, 27, 26, -80, 25], [20, -30, 30, 52, -50, 25, 60, -56, 23], [20, -10, 30, 60, -14, 23, 68, -16, 21], [20, 0, 28, 54, 16, 20, 60, 22, 18],
        ])
        { Tips = "#7A4A5A" }.Longer(1.18f),
        Rim = "#FFD8A0",
        Lamp = new(190, -590, 200, SKColor.Parse("#FFB04A")),
        Pieces =
        [
            Ground.Chunk("#C8B0B4", "#94788A", Workshop),
            Ground.Shadow(20, 150),
            Heads.BackHair(),
            Legs.Left(Boots),
            Legs.Right(Boots),
            .. Dress,
            Arms.Left(Shirt, Hand.Fist, new(Props.Wrench, -46, 1)),
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("goggles", Jewels.Goggles),
            .. Crest,
            Arms.Right(Shirt, Hand.Soft, Invention),
            Magic.Motes("#FFD06A", 234, -600, 5, 136, -640, 4, -170, -480, 5, -210, -330, 4, 226, -360, 4),
        ],
        CutIn = new()
        {
            Pose = CutIn.LookRight(-8, -4, 1.54f, new(26, 130, 84, 84, -50, 1.3f)),
            Face = Thrilled with { Slant = .12f, Mouth = Mouth.Tongue },
            Focus = new(112, 0),
            Pieces =
            [
                Heads.BackHair(), .. Dress, Heads.Face(), Heads.FrontHair(), Heads.Wears("goggles", Jewels.Goggles), Arms.Right(Shirt, Hand.Soft),
                s => s.AddLight("front_bomb", "root", c =>
                {
                    c.At(108, 66, 1.14f, () => Props.Bomb(c), 6);
                    c.At(188, 46, .8f, () => Props.Bomb(c), 22);
                }),
            ],
        },
    };

    private static void Cog(SKCanvas c, float x, float y, float r)
    {
        c.Metal(Shape.Star(x, y, r * 1.2f, r * .88f, 9, r * .1f), Palette.Gold, MathF.Max(1.4f, r * .08f));
        c.Cloth(Shape.Oval(x, y, r * .36f, r * .36f), Palette.Wood, 1.4f);
    }

    private static void Workshop(SKCanvas c)
    {
        Cog(c, -186, -34, 34);
        Cog(c, -140, -12, 19);
        c.Cloth(Shape.Box(140, -50, 84, 48, 7), Palette.Red);
        c.Cloth(Shape.Box(136, -58, 92, 16, 6), Palette.Red);
        c.Metal(Shape.Box(172, -50, 20, 15, 4), Palette.Gold, 1.6f);
        using var handle = Ribbon.Flow(156, -58, 4, 160, -76, 4, 204, -76, 4, 208, -58, 4);
        c.Metal(handle, Palette.Steel, 1.8f);
    }
}
