using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>Granny has knitted you something warm. Do stand still, it comes by cannon.</summary>
internal static class Agnes
{
    private const string Plum = "#8A55C8", Lilac = "#F0D4FF", Cream = "#FFF4E4", Hair = "#E4D8F4";

    private static readonly Sleeve Cardigan = new() { Color = Plum, Reach = .92f, Flare = 1.3f, Cuff = Lilac };
    private static readonly Legwear Slippers = new("#E86AB0", .1f) { Trousers = "#FFFFFF", Stripes = "#C8A4EC", Cuff = Cream };
    private static readonly Features Granny = new() { Skull = Skull.Soft, Skin = "#FFD8BE", Eyes = "#7A4FB8", Lashes = "#7A5A78", Brows = "#C8B4DC", EyeHigh = 12, EyeWide = 12.6f, Slant = -.14f, Droop = .1f, Mouth = Mouth.Cat, BrowWidth = 3.4f, Low = 2 };

    /// <summary>What shows below the face, on both pictures.</summary>
    private static readonly Action<Stage>[] Dress =
    [
        Heads.Neck(),
        Wardrobe.Bodice(Plum),
        Drape.Worn("shawl", Stuff.Cloth, Lilac, "M-20,-8 C-40,0 -58,14 -60,34 C-50,62 -26,92 0,116 C26,92 50,62 60,34 C58,14 40,0 20,-8 C8,4 -8,4 -20,-8Z", [[-30, 14, -24, 46, -6, 86], [30, 14, 24, 46, 6, 86]], "#FFFFFF"),
        Wardrobe.Badge("brooch", "chest", 0, 26, static c =>
        {
            c.Metal(Shape.Oval(0, 0, 11, 9), Palette.Gold, 1.6f);
            c.Cloth(Shape.Oval(0, 0, 6, 4.6f), Palette.Purple, 1.3f);
        }),
    ];

    public static readonly Illustration Picture = new("u031", "Agnes", Element.Purple)
    {
        Build = new(1.04f, 1.36f, 1.2f, 1),
        Pose = new()
        {
            Head = new(-18, -386),
            HeadTilt = -6,
            HeadSize = 1.52f,
            Neck = new(-8, -302),
            Waist = new(8, -228),
            Crotch = new(8, -152),
            Shoulders = -6,
            Pelvis = 5,
            LeftArm = new(-88, -240, -52, -200, -10, 1.04f),
            RightArm = new(98, -262, 132, -314, 0, 1.06f),
            LeftLeg = new(-20, -94, -30, -36, 172),
            RightLeg = new(36, -94, 46, -36, 8),
        },
        Face = Granny,
        Hair = new(Hair, People.Hair.PlainCap,
        [
            [-10, -50, 13, -38, -46, 14, -52, -20, 12, -54, 2, 8, -46, 14, 0], [20, -50, 12, 46, -42, 13, 56, -18, 11, 57, 2, 7, 50, 14, 0], [-4, -52, 13, -24, -44, 13, -36, -28, 10], [14, -52, 13, 32, -44, 12, 42, -28, 9], [4, -54, 13, 4, -44, 13, -4, -34, 9],
        ],
        [[-10, -10, 38, -44, 4, 18, -52, 16, 10], [16, -10, 34, 46, 4, 16, 54, 16, 9]])
        { Tips = "#FFFFFF" },
        Rim = "#F0D8FF",
        Pieces =
        [
            Ground.Deck("#C8A8D8", "#9478B0", Parlour),
            Ground.Shadow(4, 180),
            Legs.Left(Slippers),
            Legs.Right(Slippers),
            Drape.Skirt("skirt", Plum, "#5A2F90", (new(-32, -236), new(48, -230)), (new(-86, -66), new(102, -62)), 6, Lilac),
            .. Dress,
            Heads.Wears("bun", static c => Wool.Bun(c, Tone.Of(Hair))),
            Heads.BackHair(),
            Heads.Face(),
            Heads.Wears("glasses", Jewels.Glasses),
            Heads.FrontHair(),
            Arms.Left(Cardigan, Hand.Soft),
            Arms.Right(Cardigan, Hand.Fist, new(Wool.Shot, 12, 1.04f)),
            Magic.Motes("#F4D8FF", -200, -460, 4, 60, -550, 4, 236, -280, 5, -230, -260, 4),
        ],
        CutIn = new()
        {
            Pose = CutIn.LookRight(-4, -4, 1.5f, new(18, 120, 44, 74, 0, 1.2f)),
            Face = Granny with { EyeHigh = 13, Slant = .12f, Mouth = Mouth.Smirk },
            Focus = new(122, 0),
            Pieces =
            [
                Heads.Wears("bun", static c => Wool.Bun(c, Tone.Of(Hair))), Heads.BackHair(), .. Dress, Heads.Face(), Heads.Wears("glasses", Jewels.Glasses), Heads.FrontHair(),
                s => s.AddLight("front_wool", "root", static c =>
                {
                    foreach (var (x, y, r, color, turn) in new[] { (200f, -34f, 44f, "#E86AB0", 20f), (140f, -74f, 22f, "#FFC24A", 80f), (206f, 56f, 28f, "#5AB8FF", 140f) }) Wool.Ball(c, x, y, r, Tone.Of(color), turn);
                }),
                Arms.Right(Cardigan, Hand.Fist, new(Wool.Shot, 50, .86f, .0016f)),
            ],
        },
    };

    /// <summary>The cannon is called Bertha, and has her own corner by the fire.</summary>
    private static void Parlour(SKCanvas c)
    {
        c.At(-166, 2, 1.22f, () => Wool.Mortar(c));
        foreach (var (x, y, r, color, turn) in new[] { (158f, -10f, 19f, "#FFC24A", 0f), (196f, -14f, 23f, "#5AB8FF", 70f), (222f, 4f, 14f, "#8ADF5A", 140f) }) Wool.Ball(c, x, y, r, Tone.Of(color), turn);
    }
}
