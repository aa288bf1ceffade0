using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The farm girl: up since four, hungry since five, and the fork is not for hay today.</summary>
internal sealed record Barley
{
    public static readonly Illustration Picture = new Barley().Paint();

    /// <summary>Harvest day, and the whole field has dressed up.</summary>
    public static readonly Illustration Awakened = new Barley { Corn = "#FFD24A", Leaf = "#E8434A", Cream = "#FFF8E4", Fork = new(Treasures.HarvestFork(300, 236), 7, .8f), Crest = [Heads.Wears("crest", Crests.HarvestWreath)] }.Paint().Awaken(Glories.Petals("#FFC24A", "#8ADF5A"), 1.1f, [-10, 0, 36, -46, 44, 36, -56, 104, 30, -92, 156, 18, -80, 204, 0]) with { Rim = "#FFF0A0" };

    private Action<Stage>[] Crest { get; init; } = [];
    private Held Fork { get; init; } = new(Poles.Pitchfork, 160, .94f, .0019f, .62f);
    private string Corn { get; init; } = "#F4C654";
    private string Denim { get; init; } = "#4F80D4";
    private string Leaf { get; init; } = "#6AC44A";
    private string Cream { get; init; } = "#FFF4DC";

    private Sleeve Rolled => new() { Color = Leaf, Reach = .4f, Flare = 1.2f, Cuff = Cream };
    private Legwear Boots => new("#A8603C", .56f) { Trousers = Denim, Cuff = Cream };
    private static Features Sunny => new() { Skull = Skull.Round, Skin = "#F6C49A", Eyes = "#4FA03A", Lashes = "#6A3A26", Brows = "#C08A2E", EyeHigh = 13.4f, EyeWide = 14, HasLongLashes = true, Mouth = Mouth.Grin, Freckles = true, Slant = .06f, BrowWidth = 2.8f, Nose = Nose.Snub };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Heads.Neck(),
        Wardrobe.Shirt(Leaf),
        Drape.Worn("dungarees", Stuff.Cloth, Denim, "M-30,40 L-24,40 C-10,48 10,48 24,40 L30,40 C32,60 36,84 38,104 C40,130 46,152 48,180 C30,198 -30,198 -48,180 C-46,152 -40,130 -38,104 C-36,84 -32,60 -30,40Z", [[-26, 110, -30, 140, -38, 178], [24, 110, 28, 140, 36, 178]]),
        Drape.Worn("pocket", Stuff.Cloth, "#6A98E4", "M-18,58 C-6,64 6,64 18,58 L19,80 C8,92 -8,92 -19,80Z"),
        Drape.Worn("strap", Stuff.Cloth, Denim, "M-30,8 L-18,2 L-20,48 L-32,46Z"),
        Drape.Worn("strap2", Stuff.Cloth, Denim, "M30,8 L18,2 L20,48 L32,46Z"),
        Wardrobe.Badge("button", "chest", -25, 46, static c => c.Metal(Shape.Oval(0, 0, 6, 6), Palette.Gold, 1.5f)),
        Wardrobe.Badge("button2", "chest", 25, 46, static c => c.Metal(Shape.Oval(0, 0, 6, 6), Palette.Gold, 1.5f)),
    ];

    private Illustration Paint() => new("u024", "Barley", Element.Green)
    {
        Build = new(1.06f, 1.08f, 1.08f, 1.06f),
        Pose = new()
        {
            Head = new(-24, -528),
            HeadTilt = -7,
            HeadSize = 1.42f,
            Neck = new(-10, -442),
            Waist = new(2, -350),
            Crotch = new(-8, -256),
            Shoulders = 8,
            Pelvis = -8,
            LeftArm = new(-104, -388, -58, -330, 12),
            RightArm = new(104, -404, 132, -344, 0, 1.24f),
            LeftLeg = new(-36, -146, -54, -36, 170),
            RightLeg = new(80, -212, 92, -110, 6, 1.1f),
        },
        Face = Sunny,
        Hair = new(Corn, Hair.PlainCap,
        [
            [-8, -50, 12, -38, -46, 13, -53, -16, 10, -52, 14, 7, -46, 32, 0],
            [20, -50, 11, 46, -42, 12, 56, -14, 9, 53, 14, 6, 50, 30, 0],
            [14, -50, 12, -12, -42, 14, -34, -22, 11, -44, 0, 0],
            [16, -50, 12, 36, -42, 12, 43, -20, 8, 40, 0, 0],
            [16, -50, 11, 6, -40, 13, -8, -20, 9, -16, -4, 0],
        ],
        [[0, 0, 42, 0, 24, 34, 4, 46, 20, 4, 54, 0]])
        { Tips = "#FFE08A" },
        Rim = "#FFF6B0",
        Pieces =
        [
            Ground.Turf(Field),
            Ground.Shadow(-40, 170),
            Heads.BackHair(),
            Heads.Braid("braid", -42, 28, -116, 132, "#E8584A"),
            Heads.Braid("braid2", 44, 28, 78, 140, "#E8584A"),
            Legs.Right(Boots),
            Legs.Left(Boots),
            .. Dress,
            Arms.Left(Rolled, Hand.Fist),
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("hat", Hats.StrawHat),
            .. Crest,
            Arms.Right(Rolled, Hand.Fist, Fork),
            Magic.Motes("#F4FFA8", -214, -430, 5, 200, -470, 5, -230, -250, 4, 236, -380, 4),
        ],
        CutIn = new()
        {
            Pose = CutIn.LookRight(-4, -5, 1.5f, new(14, 116, 38, 72, 0, 1.3f)),
            Face = Sunny with { Slant = .2f, Mouth = Mouth.Teeth },
            Focus = new(120, 0),
            Pieces =
            [
                Heads.Braid("braid", -42, 28, -116, 132, "#E8584A"),
                Heads.Braid("braid2", 44, 28, 78, 140, "#E8584A"),
                Heads.BackHair(), .. Dress, Heads.Face(), Heads.FrontHair(), Heads.Wears("hat", Hats.StrawHat),
                s => s.AddLight("front_leaves", "root", c =>
                {
                    foreach (var (x, y, size, turn) in new[] { (40f, -50f, 1.1f, 40f), (170f, 54f, 1.3f, 120f), (80f, 60f, .9f, -60f), (182f, -66f, 1f, 10f), (10f, 14f, .8f, 80f) })
                        c.At(x, y, size, () => c.Cloth(Shape.Svg("M0,4 C-11,-5 -11,-20 0,-30 C11,-20 11,-5 0,4Z"), Palette.Green, 1.3f), turn);
                }),
                Arms.Right(Rolled, Hand.Fist, new(Poles.Pitchfork, 62, .84f, .0028f, .36f)),
            ],
        },
    };

    private void Field(SKCanvas c)
    {
        var orange = Tone.Of("#FF9A3A");
        c.At(96, -34, 1, () =>
        {
            foreach (var (x, wide) in new[] { (-50f, 30f), (50f, 30f), (-27f, 33f), (27f, 33f), (0f, 30f) }) c.Cloth(Shape.Oval(x, 0, wide, 44), orange, 2.2f);
            using var stalk = Ribbon.Flow(-44, -36, 8, -50, -54, 6, -66, -60, 5);
            c.Cloth(stalk, Palette.Green);
        });
        foreach (var (x, high) in new[] { (-206f, 92f), (-184f, 112f), (-160f, 84f) })
        {
            using (var stem = Ribbon.Of(x, -4, 2.6f, x + 4, -high * .5f, 2.4f, x + 9, -high, 1.8f)) c.Cloth(stem, Tone.Of("#D8B04A"), 1.4f);
            for (int i = 0; i < 7; i++) c.At(x + 9 + (i % 2 * 6) - 3, -high + (i * 7), .5f, () => c.Cloth(Shape.Svg("M0,4 C-9,-5 -9,-18 0,-28 C9,-18 9,-5 0,4Z"), Tone.Of(Corn), 2), i % 2 == 0 ? -24 : 28);
        }

        Ground.Tuft(c, 200, 2, 1.1f, Palette.Green);
    }
}
