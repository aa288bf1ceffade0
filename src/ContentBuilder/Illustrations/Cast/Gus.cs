using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The retired Lamplighter knows how this ends, but the story is longer that way.</summary>
internal static class Gus
{
    private const string Mustard = "#EDB03E", Tweed = "#C8884A", Cream = "#FFF6DC", Snow = "#F8F3EA";

    private static readonly Sleeve Coat = new() { Color = Mustard, Reach = .9f, Flare = 1.4f, Cuff = Tweed };
    private static readonly Legwear Boots = new("#7A5244", .4f) { Trousers = "#8A7A8E", Cuff = Tweed };
    private static readonly Features Kind = new() { Skull = Skull.Long, Skin = "#FFD2AE", Eyes = "#4A78B8", Lashes = "#8A7468", Brows = "#EFE8DC", EyeHigh = 11.4f, EyeWide = 12, Slant = -.16f, Mouth = Mouth.Smile, BrowWidth = 5 };

    /// <summary>What shows below the face, on both pictures.</summary>
    private static readonly Action<Stage>[] Dress =
    [
        Heads.Neck(),
        Wardrobe.Shirt(Cream),
        Drape.Worn("coat", Stuff.Cloth, Mustard, "M-20,-8 C-30,6 -42,8 -50,18 C-54,34 -48,56 -46,72 C-44,90 -44,108 -46,126 C-52,160 -56,190 -60,224 L-16,230 L-8,70 L6,70 L16,230 L60,222 C56,190 52,160 46,126 C44,108 44,90 46,72 C48,56 54,34 50,18 C42,8 30,6 20,-8 L0,60Z", [[-30, 110, -36, 160, -40, 222], [32, 110, 38, 160, 42, 222]], Tweed),
        Drape.Worn("waistcoat", Stuff.Cloth, Tweed, "M-14,50 L0,62 L14,50 L18,130 L0,142 L-18,130Z"),
        Wardrobe.Badge("buttons", "chest", 0, 84, static c =>
        {
            for (int i = 0; i < 3; i++) c.Metal(Shape.Oval(-i, i * 17, 4.6f, 4.6f), Palette.Gold, 1.4f);
        }),
        Wardrobe.Scarf("#D8584E"),
    ];

    public static readonly Illustration Picture = new("u016", "Gus", Element.Yellow)
    {
        Build = new(1.06f, 1.4f, 1.16f, 1.04f),
        Pose = new()
        {
            Head = new(36, -424),
            HeadTilt = 8,
            HeadSize = 1.52f,
            LooksLeft = true,
            Neck = new(20, -334),
            Waist = new(-10, -256),
            Crotch = new(-12, -176),
            Shoulders = 6,
            Pelvis = -5,
            LeftArm = new(-80, -284, -104, -356, 0, 1.12f),
            RightArm = new(104, -264, 132, -316, 0),
            LeftLeg = new(-36, -108, -50, -36, 172),
            RightLeg = new(20, -106, 38, -36, 8),
        },
        Face = Kind,
        Hair = new(Snow, Hair.PlainCap, [[-46, -14, 8, -55, 6, 11, -52, 24, 9, -46, 36, 4], [47, -14, 7, 56, 6, 10, 52, 22, 8, 48, 34, 4], [-20, -50, 12, -38, -40, 12, -48, -22, 8]], [[-10, 0, 36, -40, 18, 22, -50, 34, 14], [16, 0, 32, 42, 18, 20, 50, 32, 12]]) { Tips = "#FFFFFF" },
        Rim = "#FFE0A0",
        Lamp = new(196, -440, 220, SKColor.Parse("#FFB85A")),
        Pieces =
        [
            Ground.Chunk("#C4B6D2", "#9484AC", Doorstep),
            Ground.Shadow(-6, 180),
            Heads.BackHair(),
            Legs.Left(Boots),
            Legs.Right(Boots),
            .. Dress,
            Heads.Face(),
            Heads.Wears("glasses", Jewels.Glasses),
            Heads.Wears("moustache", Moustache),
            Heads.FrontHair(),
            Heads.Wears("hat", static c => Hats.FlatCap(c, Tone.Of(Tweed))),
            Arms.Left(Coat, Hand.Pointing),
            Arms.Right(Coat, Hand.Fist, new(Poles.LampPole, 5, 1.24f)),
            Magic.Motes("#FFE08A", 236, -560, 5, 120, -600, 4, -180, -470, 5, -226, -330, 4, 250, -330, 5),
        ],
        CutIn = new()
        {
            Pose = CutIn.LookRight(-10, 4, 1.54f, new(62, 84, 106, -34, 0, 1.2f)),
            Face = Kind with { EyeHigh = 12.6f, Winks = true },
            Focus = new(112, -6),
            Pieces =
            [
                Heads.BackHair(), .. Dress, Heads.Face(), Heads.Wears("glasses", Jewels.Glasses), Heads.Wears("moustache", Moustache), Heads.FrontHair(), Heads.Wears("hat", static c => Hats.FlatCap(c, Tone.Of(Tweed))),
                s => s.AddLight("front_lamp", "root", c =>
                {
                    c.Halo(118, -4, 130, SKColor.Parse("#FFF0B0"), .95f);
                }),
                Arms.Right(Coat, Hand.Fist, new(Props.Lantern, 4, 1.2f)),
            ],
        },
    };

    private static void Moustache(SKCanvas c)
    {
        HairPainter.Locks(c, [[14, 28, 4, -4, 32, 10, -26, 44, 10, -46, 42, 5, -54, 32, 0], [14, 28, 4, 28, 32, 9, 42, 42, 9, 54, 38, 4, 60, 28, 0]], Tone.Of(Snow), "#FFFFFF", 1.25f, false);
        FacePainter.BigNose(c, Kind);
    }

    /// <summary>The cat has heard the story before.</summary>
    private static void Doorstep(SKCanvas c) => c.At(-168, -18, 1, () =>
    {
        var fur = Tone.Of("#F2A04E");
        using (var tail = Ribbon.Flow(36, 8, 7, 56, 14, 8, 40, 26, 8, 10, 24, 6)) c.Cloth(tail, fur);
        c.Cloth(Shape.Svg("M-44,16 C-46,-14 -14,-30 14,-26 C40,-22 48,2 42,18 C20,28 -24,28 -44,16Z"), fur);
        foreach (float x in new[] { 2f, 16f, 30f }) c.Fold(fur, 3, x, -24, x + 3, -12, x, 2);
        c.Cloth(Shape.Svg("M-58,-2 C-64,-12 -62,-26 -58,-30 L-48,-20 C-42,-23 -34,-23 -28,-20 L-18,-30 C-14,-24 -14,-10 -18,0 C-26,14 -50,14 -58,-2Z"), fur);
        c.Line("M-50,-6 Q-46,-2 -42,-6 M-34,-6 Q-30,-2 -26,-6", Palette.Ink, 2.2f);
        c.Flat(Shape.Oval(-38, 0, 2.6f, 1.9f), Tone.Of("#E8607A").Base);
    });
}
