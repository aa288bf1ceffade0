using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The stout smith: a wall with a grin. The shield comes towards whoever looks.</summary>
internal sealed record Bram
{
    public static readonly Illustration Picture = new Bram().Paint();

    /// <summary>He has hit the anvil so hard that it thundered, and the thunder stayed.</summary>
    public static readonly Illustration Awakened = new Bram { Ochre = "#FFD24A", Leather = "#B02A44", Linen = "#FFF6E0", Rust = "#FFC83A", Helmet = Crests.ThunderHelm, Hammer = new(Treasures.ThunderHammer, 11, .93f) }.Paint().Awaken(Glories.Sun("#FFC83A"), 1.2f, cape: Capes.Of("#C82A48", "#FFD24A", -176, 190, -62)) with { Rim = "#FFF0A8" };

    private string Ochre { get; init; } = "#F0A52A";
    private string Leather { get; init; } = "#9A5A3C";
    private string Linen { get; init; } = "#FFE9C8";
    private string Rust { get; init; } = "#C9602C";
    private Action<SKCanvas> Helmet { get; init; } = Helmets.Horned;
    private Held Hammer { get; init; } = new(Mallets.Hammer, 17, 1.12f);

    private Sleeve Bare => new() { Color = Linen, Reach = .42f, Flare = 1.1f, Cuff = Rust, Bracer = "#A8643E", Glove = "#8A5238", Pauldron = "#C9D8EE" };
    private Legwear Boots => new("#8A5238", .7f) { Trousers = "#6A6AA0", Cuff = "#FFE9C8" };
    private static Features Firm => new() { Skull = Skull.Square, Skin = "#F4B88C", Eyes = "#7A4A2A", Lashes = "#5A2E26", Brows = "#A8481E", EyeHigh = 10.6f, EyeWide = 11.4f, Slant = .1f, Mouth = Mouth.Grin, BrowWidth = 5 };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Drape.Worn("shirt", Stuff.Cloth, Linen, "M-22,-8 C-34,4 -46,8 -52,22 C-54,40 -50,60 -46,76 C-42,92 -40,104 -41,116 C-44,140 -48,160 -50,196 C-30,214 30,214 50,196 C48,160 44,140 41,116 C40,104 42,92 46,76 C50,60 54,40 52,22 C46,8 34,4 22,-8Z"),
        Drape.Worn("apron", Stuff.Cloth, Leather, "M-30,30 C-16,40 16,40 30,30 C32,60 38,84 40,104 C44,140 46,190 44,238 C20,250 -20,250 -44,238 C-46,190 -44,140 -40,104 C-38,84 -32,60 -30,30Z", [[-22, 120, -26, 180, -24, 236], [14, 124, 18, 180, 14, 240]], Ochre),
        Drape.Worn("belt", Stuff.Cloth, "#6A3E3A", "M-42,112 C-14,126 14,126 42,112 L43,132 C14,146 -14,146 -43,132Z"),
        Wardrobe.Badge("buckle", "body", 0, 130, static c =>
        {
            c.Metal(Shape.Box(-21, -17, 42, 34, 9), Palette.Gold);
            c.Cloth(Shape.Box(-11, -8, 22, 16, 4), Tone.Of("#6A3E3A"), 1.6f);
        }),
    ];

    private Illustration Paint() => new("u003", "Bram", Element.Yellow)
    {
        Build = new(1.62f, 2.05f, 1.62f, 1.5f),
        Pose = new()
        {
            Head = new(12, -414),
            HeadTilt = 5,
            HeadSize = 1.58f,
            Neck = new(10, -330),
            Waist = new(0, -252),
            Crotch = new(-4, -168),
            Shoulders = -8,
            Pelvis = 5,
            LeftArm = new(-138, -262, -142, -196, 0, 1.15f),
            RightArm = new(160, -262, 146, -336, 0, 1.08f),
            LeftLeg = new(-66, -100, -78, -36, 172, 1.06f),
            RightLeg = new(66, -108, 86, -38, 8),
        },
        Face = Firm,
        Hair = new("#D8692C", Hair.PlainCap, [[-46, -14, 8, -54, 8, 9, -50, 26, 6, -50, 42, 0], [47, -14, 7, 54, 8, 8, 51, 26, 5, 52, 40, 0]],
            [.. HairPainter.Bundle(4, [-20, 0, 30, -52, 40, 26, -66, 80, 18, -60, 116, 0]), .. HairPainter.Bundle(3, [30, 0, 22, 54, 40, 20, 66, 76, 14, 60, 104, 0])])
        { Tips = "#FF9E4A" },
        Rim = "#FFD9A0",
        Lamp = new(196, -122, 130, SKColor.Parse("#FF8A2E")),
        CutIn = new()
        {
            Pose = CutIn.LookRight(-6, 6, 1.5f, new(22, 124, 40, 76, 10, 1.1f)),
            Face = Firm with { EyeHigh = 12.4f, EyeWide = 12.6f, Slant = .26f },
            Focus = new(110, -10),
            Pieces =
            [
                Heads.BackHair(), .. Dress, Heads.Face(), s => s.Add("beard", "head", s.OnHead(Beard)), Heads.FrontHair(), Heads.Wears("helmet", Helmets.Horned),
                s => s.AddLight("front_bolts", "root", c =>
                {
                    foreach (var (x, y, wide) in new[] { (190f, -60f, 3.4f), (30f, -70f, 3f), (196f, 30f, 3f), (176f, 74f, 2.4f) }) Magic.Bolt(c, 112, -8, x, y, wide, Palette.Yellow);
                }),
                s => s.AddLight("front_hammer", "root", c => c.At(122, -10, 1.06f, () => Mallets.HammerBlow(c, new(-66, 62)))),
                Arms.Right(Bare, Hand.Fist),
            ],
        },
        Pieces =
        [
            Ground.Chunk("#B8A8B4", "#8A7690", Smithy),
            Ground.Shadow(6, 250),
            Heads.BackHair(),
            Legs.Right(Boots),
            Legs.Left(Boots),
            .. Dress,
            Heads.Face(),
            s => s.Swing("beard", "head", s.OnHead(6, 30), s.OnHead(8, 120), s.OnHead(Beard)),
            Heads.FrontHair(),
            Heads.Wears("helmet", Helmet),
            Arms.Right(Bare, Hand.Fist, Hammer),
            Arms.Left(Bare, Hand.Fist, new(Shields.Anvil, -9, 1.24f) { IsOnTop = true }),
            Magic.Motes("#FFC04A", 182, -96, 5, 214, -150, 4, 168, -170, 3, 232, -214, 4, -226, -330, 4),
        ],
    };

    private static void Beard(SKCanvas c)
    {
        var t = Tone.Of("#D8692C");
        HairPainter.Locks(c,
        [
            [-46, 0, 2, -53, 30, 12, -48, 60, 11, -38, 88, 0],
            [46, 0, 2, 53, 30, 11, 51, 60, 10, 50, 84, 0],
            [-38, 22, 2, -40, 54, 15, -30, 86, 12, -24, 112, 0],
            [40, 22, 2, 44, 54, 14, 40, 86, 11, 40, 108, 0],
            [24, 30, 4, 29, 70, 16, 25, 100, 11, 20, 128, 0],
            [-20, 30, 4, -18, 72, 17, -9, 104, 12, -8, 132, 0],
            [4, 34, 6, 6, 80, 17, 8, 112, 12, 4, 142, 0],
        ], t, "#FF9E4A", 1.25f, false);
        HairPainter.Locks(c, [[14, 27, 3, 0, 29, 7.5f, -22, 36, 7, -40, 32, 0], [14, 27, 3, 27, 28, 7, 40, 34, 6, 51, 28, 0]], t with { Base = Ink.Mix(t.Base, t.Light, .3f) }, "#FFB060", 1.25f, false);
        FacePainter.BigNose(c, Picture.Face);
        foreach (var (x, y) in new[] { (5f, 112f), (-38f, 74f) }) c.Metal(Shape.Box(x - 9, y, 18, 10, 4), Palette.Gold, 1.2f);
    }

    private static void Smithy(SKCanvas c)
    {
        c.Halo(186, -70, 90, SKColor.Parse("#FF9A2E"), .45f);
        using var stump = Shape.Svg("M136,-56 L238,-56 L232,4 C210,14 160,14 142,4Z");
        c.Cloth(stump, Palette.Wood);
        c.Fold(Palette.Wood, 2, 160, -50, 162, -20, 158, 4);
        c.Fold(Palette.Wood, 2, 200, -50, 204, -20, 200, 6);
        using var anvil = Shape.Svg("M126,-112 L228,-112 C244,-112 256,-106 262,-98 C246,-92 232,-90 222,-80 C220,-70 226,-62 236,-56 L146,-56 C156,-62 158,-70 156,-80 C140,-84 128,-94 126,-112Z");
        c.Metal(anvil, Palette.Steel);
        using var iron = Ribbon.Of(150, -118, 6, 184, -120, 6, 214, -118, 5);
        c.Glow(iron, Palette.Yellow, 9);
    }
}
