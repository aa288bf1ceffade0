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
    public static readonly Illustration Awakened = new Bram { Ochre = "#D8402F", Steel = "#FFD86A", Helmet = Crests.ThunderHelm, Hammer = new(Treasures.ThunderHammer, 11, .93f) }.Paint().Awaken(Glories.Sun("#FFC83A"), 1.2f, cape: Capes.Of("#C82A48", "#FFD24A", -176, 190, -62)) with { Rim = "#FFF0A8" };

    private const string Leather = "#8A5238", Brown = "#B8692F", Tips = "#D8935A";

    private string Ochre { get; init; } = "#FFB92E";
    private string Steel { get; init; } = "#C9D8EE";
    private Action<SKCanvas> Helmet { get; init; } = Helmets.Horned;
    private Held Hammer { get; init; } = new(Mallets.Hammer, 17, 1.12f);

    private Sleeve Plate => new() { Color = Steel, Reach = .9f, Flare = 1.1f, Cuff = Ochre, Glove = Leather, Pauldron = Steel };
    private Legwear Greaves => new(Steel, .8f) { Trousers = "#8E9CC8", IsMetal = true, Cuff = "#FFE9A0" };
    private static Features Firm => new() { Skull = Skull.Square, Skin = "#F4B88C", Eyes = "#7A4A2A", Lashes = "#5A2E26", Brows = "#7A4222", EyeHigh = 10.6f, EyeWide = 11.4f, Slant = .1f, Mouth = Mouth.Grin, BrowWidth = 5 };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Wardrobe.Shirt(Ochre),
        Wardrobe.Faulds(Steel),
        Wardrobe.Breastplate(Steel),
        Drape.Worn("belt", Stuff.Cloth, Leather, "M-42,112 C-14,126 14,126 42,112 L43,132 C14,146 -14,146 -43,132Z"),
        Wardrobe.Badge("buckle", "body", 0, 130, static c =>
        {
            c.Metal(Shape.Box(-21, -17, 42, 34, 9), Palette.Gold);
            c.Cloth(Shape.Box(-11, -8, 22, 16, 4), Tone.Of(Leather), 1.6f);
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
        Hair = new(Brown, Hair.PlainCap, [[-46, -14, 8, -54, 8, 9, -50, 26, 6, -50, 42, 0], [47, -14, 7, 54, 8, 8, 51, 26, 5, 52, 40, 0]],
            [[-20, 0, 28, -46, 20, 20, -52, 44, 12, -48, 62, 0], [24, 0, 24, 48, 20, 16, 54, 42, 10, 50, 58, 0]])
        { Tips = Tips },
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
                Arms.Right(Plate, Hand.Fist),
            ],
        },
        Pieces =
        [
            Ground.Chunk("#B8A8B4", "#8A7690", Smithy),
            Ground.Shadow(6, 250),
            Heads.BackHair(),
            Legs.Right(Greaves),
            Legs.Left(Greaves),
            .. Dress,
            Heads.Face(),
            s => s.Swing("beard", "head", s.OnHead(6, 30), s.OnHead(8, 104), s.OnHead(Beard)),
            Heads.FrontHair(),
            Heads.Wears("helmet", Helmet),
            Arms.Right(Plate, Hand.Fist, Hammer),
            Arms.Left(Plate, Hand.Fist, new(static c => Shields.Star(c, Tone.Of("#FFB92E")), -9, 1.24f) { IsOnTop = true }),
            Magic.Motes("#FFC04A", 182, -96, 5, 214, -150, 4, 168, -170, 3, 232, -214, 4, -226, -330, 4),
        ],
    };

    private static void Beard(SKCanvas c)
    {
        var t = Tone.Of(Brown);
        HairPainter.Locks(c,
        [
            [-46, 0, 2, -54, 28, 13, -50, 56, 13, -36, 82, 0],
            [46, 0, 2, 54, 28, 12, 52, 56, 11, 44, 78, 0],
            [-38, 22, 2, -42, 52, 16, -33, 80, 13, -22, 100, 0],
            [40, 22, 2, 45, 52, 15, 41, 78, 12, 34, 96, 0],
            [24, 30, 4, 30, 64, 18, 26, 90, 13, 17, 108, 0],
            [-20, 30, 4, -20, 66, 19, -11, 92, 14, -4, 111, 0],
            [4, 34, 6, 7, 72, 19, 9, 96, 14, 6, 115, 0],
        ], t, Tips, 1.25f, false);
        HairPainter.Locks(c, [[14, 27, 3, 0, 29, 7.5f, -22, 36, 7, -40, 32, 0], [14, 27, 3, 27, 28, 7, 40, 34, 6, 51, 28, 0]], t with { Base = Ink.Mix(t.Base, t.Light, .3f) }, Tips, 1.25f, false);
        FacePainter.BigNose(c, Picture.Face);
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
