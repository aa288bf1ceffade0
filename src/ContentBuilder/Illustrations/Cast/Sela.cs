using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The knight of the town wall steps between you and whatever it is.</summary>
internal sealed record Sela
{
    public static readonly Illustration Picture = new Sela().Paint();

    /// <summary>The wall that she guards now has wings.</summary>
    public static readonly Illustration Awakened = new Sela { Steel = "#FFE9B0", Sea = "#2450D0", Red = "#2F6FE8", Crest = [Heads.Wears("crest", Crests.HelmWings)], Spear = new(Treasures.WingedLance(230, 116), 154, .82f, .0012f, .54f) }.Paint().Awaken(Glories.Wings("#8FD0FF")) with { Rim = "#FFF0B8" };

    private string Steel { get; init; } = "#C9DCF5";
    private string Sea { get; init; } = "#3F8CF0";
    private string Red { get; init; } = "#F0605A";
    private Action<Stage>[] Crest { get; init; } = [];
    private Held Spear { get; init; } = new(Poles.Spear, 150, 1.02f, .0018f, .5f);

    private Sleeve Plate => new() { Color = Sea, Bracer = Steel, Glove = "#8A5A48", Pauldron = Steel };
    private Legwear Greaves => new(Steel, .82f) { Trousers = Sea, IsMetal = true, Cuff = "#FFE9A0" };
    private static Features Steady => new() { Skull = Skull.Long, Skin = "#FFD9BC", Eyes = "#2F8FE8", Lashes = "#7A3E2A", Brows = "#D07A2E", EyeHigh = 12.4f, EyeWide = 13.6f, Slant = .1f, HasLongLashes = true, Mouth = Mouth.Smile, BrowWidth = 2.8f, Nose = Nose.Straight };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Heads.Neck(),
        Wardrobe.Shirt(Sea),
        Wardrobe.Faulds(Steel),
        Wardrobe.Breastplate(Steel),
        Wardrobe.Badge("star", "chest", 2, 52, static c => c.Metal(Shape.Star(0, 0, 17, 8.4f, 4, 2), Palette.Gold, 1.7f)),
        Wardrobe.Belt("#8A5A48"),
    ];

    private Illustration Paint() => new("u007", "Sela", Element.Blue)
    {
        Build = new(1.04f, 1.08f, 1.06f, 1.04f),
        Pose = new()
        {
            Head = new(36, -536),
            HeadTilt = 4,
            HeadSize = 1.4f,
            Neck = new(24, -450),
            Waist = new(-4, -358),
            Crotch = new(-20, -264),
            Shoulders = 8,
            Pelvis = -8,
            LeftArm = new(-84, -396, -110, -330, 0, 1.1f),
            RightArm = new(118, -420, 150, -370, 0, 1.2f),
            LeftLeg = new(-80, -154, -124, -36, 176),
            RightLeg = new(74, -172, 92, -36, 2, 1.1f),
        },
        Face = Steady,
        Hair = new("#FFA84A", Hair.PlainCap,
        [
            [-8, -50, 12, -36, -44, 13, -46, -18, 10, -44, 8, 0], [20, -50, 11, 42, -40, 12, 50, -14, 9, 46, 16, 6, 50, 36, 0],
            [14, -50, 12, -10, -42, 14, -30, -22, 11, -40, 0, 0], [16, -50, 12, 34, -42, 12, 40, -22, 8, 36, 0, 0],
        ],
        [.. HairPainter.Bundle(6, [-20, 10, 18, -56, 34, 26, -96, 56, 28, -134, 48, 22, -166, 68, 14, -196, 52, 0])])
        { Tips = "#FFD08A" },
        Pieces =
        [
            Ground.Chunk("#B4C0E0", "#8490BC", Battlements),
            Ground.Shadow(0, 230),
            Drape.Hanging("cape", "chest", Red, new(10, -430), new(-170, -200),
                "M-14,-446 C-70,-430 -110,-380 -150,-350 C-190,-322 -230,-330 -266,-300 C-252,-280 -262,-256 -244,-236 C-220,-216 -226,-190 -198,-180 C-170,-172 -160,-148 -132,-152 C-80,-160 0,-180 50,-210 C80,-290 84,-380 64,-440Z",
                [[-30, -420, -110, -336, -170, -290, -248, -262], [-20, -400, -80, -310, -136, -240, -206, -200], [10, -380, -20, -290, -60, -220, -136, -166]], "#FFD06A"),
            Heads.BackHair(),
            Legs.Left(Greaves),
            Legs.Right(Greaves),
            .. Dress,
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("helmet", Helmets.Knight),
            .. Crest,
            Arms.Left(Plate, Hand.Fist, new(static c => Shields.Star(c, Palette.Blue), -9, 1.02f) { IsOnTop = true }),
            Arms.Right(Plate, Hand.Fist, Spear),
            Magic.Motes("#D8F4FF", 232, -470, 5, -230, -420, 5, 250, -180, 5, -200, -120, 4),
        ],
        CutIn = new()
        {
            Pose = CutIn.LookRight(-12, 4, 1.54f, new(18, 114, 40, 70, 0, 1.25f)),
            Face = Steady with { Slant = .2f, Mouth = Mouth.Firm },
            Focus = new(120, 0),
            Pieces =
            [
                Heads.BackHair(), .. Dress, Heads.Face(), Heads.FrontHair(), Heads.Wears("helmet", Helmets.Knight),
                s => s.AddLight("front_slash", "root", c => Magic.Slash(c, 110, 10, 1, -30, Palette.Blue)),
                Arms.Right(Plate, Hand.Fist, new(Poles.Spear, 64, .9f, .0028f, .34f)),
            ],
        },
    };

    private static void Battlements(SKCanvas c)
    {
        foreach (var (x, y, wide, high) in new[] { (-222f, -52f, 76f, 44f), (148f, -50f, 78f, 44f) }) Ground.Slab(c, Palette.Stone, x, y, wide, high, 14);
        using (var mast = Ribbon.Of(196, -66, 3.4f, 196, -170, 3)) c.Cloth(mast, Palette.Wood, 1.7f);
        using var flag = Shape.Svg("M198,-168 C214,-176 230,-160 252,-166 C246,-154 248,-146 254,-136 C232,-130 216,-146 198,-138Z");
        c.Cloth(flag, Palette.Blue, 1.8f);
    }
}
