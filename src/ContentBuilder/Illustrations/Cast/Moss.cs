using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The wood troll stands still so long that birds move in, and he would not dream of sneezing.</summary>
internal static class Moss
{
    private const string Bark = "#8E6A44", Leaf = "#5DBB4A", Fern = "#3F8A4A";

    private static readonly Sleeve Bare = new();
    private static readonly Legwear Feet = new("#A9D07A", .1f) { Cuff = Leaf, Sole = "#7FA858" };
    private static readonly Features Gentle = new() { Skull = Skull.Broad, Skin = "#A9D07A", Eyes = "#7A4A2A", Lashes = "#3A4A2E", Brows = "#2F7040", EyeHigh = 11, EyeWide = 11.4f, Slant = -.1f, Mouth = Mouth.Smile, IsElf = true, BrowWidth = 5 };

    /// <summary>What shows below the face, on both pictures.</summary>
    private static readonly Action<Stage>[] Dress =
    [
        Drape.Worn("belly", Stuff.Skin, "#A9D07A", "M-20,-6 C-34,4 -46,10 -52,26 C-54,44 -52,62 -48,78 C-48,96 -50,112 -50,128 C-52,150 -50,176 -44,196 C-20,212 20,212 44,196 C50,176 52,150 50,128 C50,112 48,96 48,78 C52,62 54,44 52,26 C46,10 34,4 20,-6Z"),
    ];

    public static readonly Illustration Picture = new("u014", "Moss", Element.Green)
    {
        Build = new(2, 2.3f, 1.85f, 1.8f),
        Pose = new()
        {
            Head = new(-16, -452),
            HeadTilt = -9,
            HeadSize = 1.52f,
            Neck = new(6, -386),
            Waist = new(4, -276),
            Crotch = new(0, -168),
            Shoulders = 7,
            Pelvis = -4,
            LeftArm = new(-172, -300, -196, -384, 0, 1.04f),
            RightArm = new(168, -262, 158, -188, 0, 1.06f),
            LeftLeg = new(-66, -104, -80, -40, 172),
            RightLeg = new(72, -104, 90, -40, 8),
        },
        Face = Gentle,
        Hair = new(Fern, Hair.PlainCap,
        [
            [-34, -46, 13, -46, -36, 14, -50, -18, 11], [30, -48, 12, 46, -34, 13, 51, -16, 10], [-16, -50, 13, -26, -38, 13, -30, -26, 10], [16, -50, 13, 26, -38, 12, 32, -26, 9], [0, -50, 13, -2, -38, 13, -4, -28, 10],
        ],
        [[-20, -30, 28, -44, -46, 24, -52, -54, 22], [-20, -6, 28, -56, -12, 22, -62, -14, 20], [0, -40, 28, -10, -66, 24, -12, -74, 22], [20, -38, 28, 28, -66, 24, 32, -72, 22], [20, -20, 28, 56, -36, 22, 62, -40, 20], [20, 0, 26, 58, -4, 20, 64, -4, 18]])
        { Tips = "#7EC85A" },
        Rim = "#F0FFB0",
        Pieces =
        [
            Ground.Turf(Clearing),
            Ground.Shadow(0, 280),
            Heads.BackHair(),
            Arms.Right(Bare, Hand.Fist, new(Mallets.Log, 168, 1.06f)),
            Legs.Left(Feet),
            Legs.Right(Feet),
            .. Dress,
            s => s.Add("leaves", "body", c =>
            {
                for (int row = 2; row >= 0; row--)
                    for (int i = -5; i <= 5; i++)
                    {
                        var at = s.Body.At((i * 9.4f) + (row % 2 * 4.7f), 138 + (row * 15));
                        c.At(at.X, at.Y, 1.5f, () => c.Cloth(Shape.Svg("M0,-4 C-12,4 -12,24 0,36 C12,24 12,4 0,-4Z"), Tone.Of((i + row) % 3 == 0 ? "#86CE52" : Leaf), 1.5f), i * -2);
                    }
            }),
            Drape.Worn("vine", Stuff.Cloth, Bark, "M-50,124 C-16,138 16,138 50,124 L50,134 C16,148 -16,148 -50,134Z"),
            Heads.Face(),
            s => s.Swing("beard", "head", s.OnHead(6, 30), s.OnHead(8, 110), s.OnHead(Beard)),
            Heads.FrontHair(),
            Heads.Wears("mushrooms", Hats.Mushrooms),
            Arms.Left(Bare, Hand.Soft),
            s => s.Add("bird", "arm2", c => Bird(c, -204, -452, 1.1f, Palette.Blue)),
            s => s.Add("bird2", "arm", c => Bird(c, 122, -402, .8f, Palette.Red)),
            Magic.Motes("#F0FFA8", -240, -540, 5, 210, -420, 5, 236, -520, 4, -120, -590, 4),
        ],
        CutIn = new()
        {
            Pose = CutIn.LookRight(-12, -4, 1.56f, new(10, 120, 34, 78, 0, .9f)),
            Face = Gentle with { EyeHigh = 12.6f, EyeWide = 12.8f, Slant = .2f },
            Focus = new(112, 0),
            Pieces =
            [
                Heads.BackHair(), .. Dress, Heads.Face(), s => s.Add("beard", "head", s.OnHead(Beard)), Heads.FrontHair(), Heads.Wears("mushrooms", Hats.Mushrooms),
                Arms.Right(Bare, Hand.Fist, new(Mallets.Log, 52, .86f, .0026f, .44f)),
                s => s.AddLight("front_thorns", "root", c =>
                {
                    foreach (var (x, y, size, turn) in new[] { (178f, 56f, 1.4f, 130f), (60f, -56f, 1.1f, 20f), (186f, -56f, 1.1f, 70f), (86f, 66f, 1f, 200f) }) c.At(x, y, size, () => c.Cloth(Shape.Svg("M0,4 C-11,-5 -11,-20 0,-30 C11,-20 11,-5 0,4Z"), Palette.Green, 1.4f), turn);
                }),
            ],
        },
    };

    private static void Beard(SKCanvas c)
    {
        var t = Tone.Of(Fern);
        HairPainter.Locks(c,
        [
            [-46, 4, 2, -54, 30, 13, -46, 56, 12, -36, 74, 5], [46, 4, 2, 54, 30, 12, 50, 54, 11, 46, 72, 5], [-36, 24, 3, -38, 54, 15, -26, 80, 12, -22, 94, 5], [38, 24, 3, 42, 52, 14, 36, 78, 11, 34, 92, 5], [20, 30, 4, 24, 66, 16, 20, 92, 12, 18, 106, 5], [-16, 30, 4, -14, 68, 16, -6, 94, 12, -4, 108, 5],
        ], t, "#7EC85A", 1.25f, false);
        HairPainter.Locks(c, [[14, 29, 3, 0, 31, 7, -20, 38, 6.5f, -36, 36, 0], [14, 29, 3, 27, 30, 6.5f, 38, 36, 6, 48, 32, 0]], t with { Base = Ink.Mix(t.Base, t.Light, .35f) }, "#8ED466", 1.25f, false);
        FacePainter.BigNose(c, Gentle);
        c.Flower(-14, 78, 7, Tone.Of("#FFF8EE"));
        c.Flower(26, 62, 6, Tone.Of("#FF9AC0"));
    }

    private static void Bird(SKCanvas c, float x, float y, float size, Tone t) => c.At(x, y, size, () =>
    {
        c.Line("M-4,14 L-5,24 M5,14 L5,24", Palette.Gold.Line, 2.4f);
        c.Cloth(Shape.Svg("M14,4 L36,-8 L32,8 L14,12Z"), t, 1.8f);
        c.Cloth(Shape.Svg("M-22,-2 C-20,-22 6,-24 14,-8 C20,2 18,14 2,17 C-12,18 -22,12 -22,-2Z"), t);
        c.Flat(Shape.Oval(-10, 7, 9, 7), Palette.Cream.Light);
        c.Cloth(Shape.Svg("M0,0 C10,-6 18,0 20,8 C12,12 4,10 0,0Z"), t with { Base = t.Shade }, 1.5f);
        c.Cloth(Shape.Svg("M-21,-6 L-33,-2 L-21,3Z"), Palette.Gold, 1.5f);
        c.Flat(Shape.Oval(-12, -7, 3, 3.4f), Palette.Ink);
        c.Flat(Shape.Oval(-13, -8.4f, 1.1f, 1.1f), SKColors.White);
    });

    private static void Clearing(SKCanvas c)
    {
        foreach (var (x, y, high, r, color) in new[] { (-200f, 0f, 36f, 13f, "#FFF8EE"), (-176f, 4f, 26f, 11f, "#FF9AC0"), (206f, 0f, 34f, 13f, "#FFC24A") })
        {
            using (var stem = Ribbon.Of(x, y, 2.6f, x + 3, y - (high * .5f), 2.4f, x, y - high, 2)) c.Cloth(stem, Palette.Green, 1.4f);
            c.Flower(x, y - high, r, Tone.Of(color));
        }

        Ground.Tuft(c, -130, 8, 1.1f, Palette.Green);
        Ground.Tuft(c, 150, 8, 1, Palette.Green);
    }
}
