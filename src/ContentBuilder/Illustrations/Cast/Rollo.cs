using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The drummer boy has an army. It is eleven inches tall all told, and it has never been late for tea.</summary>
internal sealed record Rollo
{
    public static readonly Illustration Picture = new Rollo().Paint();

    /// <summary>Field marshal at last. The soldiers have asked for a day off to celebrate, and got two.</summary>
    public static readonly Illustration Awakened = new Rollo { Yellow = "#E8434A", Sky = "#FFF6E0", Cap = Drums.GrandShako, Stick = new(Drums.Mace, 14, .92f) }.Paint().Awaken(Glories.Sun("#FFC83A"), 1.1f, cape: Capes.Of("#3F74D8", "#FFD24A", -150, 130, -74)) with { Rim = "#FFF0B0" };

    private string Yellow { get; init; } = "#FFC22E";
    private string Sky { get; init; } = "#3F74D8";
    private Action<SKCanvas> Cap { get; init; } = static c => Drums.Shako(c, Tone.Of("#3F74D8"));
    private Held Stick { get; init; } = new(Drums.Stick, 22, 1.16f);

    private Sleeve Jacket => new() { Color = Yellow, Reach = .92f, Flare = 1.2f, Cuff = Sky };
    private Legwear Boots => new("#3E4A8E", .66f) { Trousers = "#FFFFFF", Cuff = "#FFCB3C" };
    private static Features Proud => new() { Skull = Skull.Soft, Skin = "#FFD2B0", Eyes = "#3F74D8", Lashes = "#3A2A3E", Brows = "#4A3448", EyeHigh = 15.6f, EyeWide = 14, Mouth = Mouth.Gap, Apart = 1, Low = 3, BrowWidth = 3.2f, Slant = .08f, Nose = Nose.Snub, Freckles = true };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Heads.Neck(),
        Wardrobe.Livery(Yellow, Sky),
        Drape.Worn("strap", Stuff.Cloth, "#FFFFFF", "M-40,14 L-26,4 L30,112 L18,124Z"),
        Drape.Worn("strap2", Stuff.Cloth, "#FFFFFF", "M40,14 L26,4 L-30,112 L-18,124Z"),
    ];

    private Illustration Paint() => new("u027", "Rollo", Element.Yellow)
    {
        Build = new(.94f, 1.06f, 1, .96f),
        Pose = new()
        {
            Head = new(12, -420),
            HeadTilt = 5,
            HeadSize = 1.5f,
            LooksLeft = true,
            Neck = new(6, -334),
            Waist = new(-4, -258),
            Crotch = new(0, -180),
            Shoulders = 6,
            Pelvis = -5,
            LeftArm = new(-86, -276, -64, -222, 0, 1.06f),
            RightArm = new(98, -330, 130, -398, 0, 1.06f),
            LeftLeg = new(-62, -152, -78, -74, 158, 1.08f),
            RightLeg = new(24, -110, 26, -36, 6),
        },
        Face = Proud,
        Hair = new("#5A3E56", Hair.PlainCap,
        [
            [-8, -50, 13, -40, -46, 14, -54, -16, 11, -50, 14, 8, -46, 30, 0], [20, -50, 12, 46, -42, 13, 57, -14, 10, 52, 14, 7, 50, 28, 0], [-2, -50, 12, -24, -40, 13, -32, -18, 10, -34, 0, 0], [14, -50, 12, 32, -40, 12, 38, -18, 9, 34, 0, 0], [4, -50, 12, 0, -38, 13, -4, -16, 9, -2, 0, 0],
        ],
        [[-10, -10, 40, -42, 14, 24, -50, 34, 12, -44, 48, 0], [16, -10, 36, 44, 14, 22, 52, 32, 11, 48, 46, 0], [0, 0, 40, 0, 28, 30, 4, 48, 0]])
        { Tips = "#8A5E7E" },
        Rim = "#FFF0B8",
        Pieces =
        [
            Ground.Chunk("#D8C8A8", "#A8907E", Troops),
            Ground.Shadow(0, 150),
            Heads.BackHair(),
            Legs.Left(Boots),
            Legs.Right(Boots),
            .. Dress,
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("shako", Cap),
            s => s.Add("drum", "body", static c => c.At(-14, -196, 1, () => Drums.Drum(c), -6)),
            Arms.Left(Jacket, Hand.Fist, new(Drums.Stick, 38, 1)),
            Arms.Right(Jacket, Hand.Fist, Stick),
            Magic.Motes("#FFF0A0", -210, -470, 5, 214, -520, 4, 228, -280, 4, -230, -300, 4),
        ],
        CutIn = new()
        {
            Pose = CutIn.LookRight(2, 5, 1.4f, new(24, 124, 50, 62, 0, 1.2f)),
            Face = Proud with { Slant = .24f, Mouth = Mouth.Shout },
            Focus = new(120, 0),
            Pieces =
            [
                Heads.BackHair(), .. Dress, Heads.Face(), Heads.FrontHair(), Heads.Wears("shako", static c => Drums.Shako(c, Tone.Of("#3F74D8"))),
                s => s.AddLight("front_troops", "root", static c =>
                {
                    foreach (var (x, y, size) in new[] { (204f, 40f, 1.2f), (168f, 62f, 1.4f), (124f, 88f, 1.7f) }) Drums.Soldier(c, x, y, size);
                }),
                Arms.Right(Jacket, Hand.Fist, new(Drums.Stick, 48, 1.1f, .002f)),
            ],
        },
    };

    private static void Troops(SKCanvas c)
    {
        foreach (var (x, y, size) in new[] { (-206f, -12f, .96f), (-174f, 2f, 1.06f), (-138f, 14f, 1.16f) }) Drums.Soldier(c, x, y, size);
        foreach (var (x, y, size) in new[] { (196f, -8f, .98f), (152f, 10f, 1.1f) }) Drums.Soldier(c, x, y, size, looksLeft: true);
    }
}
