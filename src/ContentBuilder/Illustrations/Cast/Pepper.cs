using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The kitchen girl has one recipe: hot pan, short run, bonk.</summary>
internal static class Pepper
{
    private const string Tomato = "#F47A4A", Cream = "#FFFAEE", Red = "#F0503E";

    private static readonly Sleeve Rolled = new() { Color = Tomato, Reach = .42f, Flare = 1.3f, Cuff = Cream };
    private static readonly Legwear Shoes = new("#8E4E3C", .42f) { Trousers = "#FFFFFF", Stripes = "#FF9A7A", Cuff = Cream };
    private static readonly Features Fiery = new() { Skull = Skull.Soft, Skin = "#FFD6B8", Eyes = "#5AA03A", Lashes = "#7A3422", Brows = "#C05A1E", EyeHigh = 15.4f, EyeWide = 14.8f, Slant = .2f, Mouth = Mouth.Shout, Freckles = true, BrowWidth = 3, Low = 2, Apart = 1.5f, Iris = .9f, Nose = Nose.Snub };

    /// <summary>What shows below the face, on both pictures.</summary>
    private static readonly Action<Stage>[] Dress =
    [
        Heads.Neck(),
        Wardrobe.Bodice(Tomato),
        Drape.Worn("bib", Stuff.Cloth, Cream, "M-22,36 C-8,44 8,44 22,36 C26,60 32,84 35,104 C16,112 -16,112 -35,104 C-32,84 -26,60 -22,36Z"),
        Wardrobe.Badge("chilli", "chest", 0, 74, static c =>
        {
            using var chilli = Ribbon.Flow(-10, -10, 6, 2, -6, 7, 10, 6, 5, 10, 20, 0);
            c.Cloth(chilli, Palette.Red, 1.7f);
            c.Line("M-12,-12 L-18,-18", Palette.Green.Deep, 3.4f);
        }),
    ];

    public static readonly Illustration Picture = new("u018", "Pepper", Element.Red)
    {
        Build = new(1.02f, 1.16f, 1.12f, 1.02f),
        Pose = new()
        {
            Head = new(-14, -432),
            HeadTilt = -8,
            HeadSize = 1.54f,
            LooksLeft = true,
            Neck = new(-2, -340),
            Waist = new(14, -262),
            Crotch = new(12, -184),
            Shoulders = -12,
            Pelvis = 9,
            LeftArm = new(-88, -300, -130, -262, 0, 1.2f),
            RightArm = new(94, -372, 116, -446, 0),
            LeftLeg = new(-50, -138, -62, -38, 172, 1.1f),
            RightLeg = new(78, -120, 142, -92, 56),
        },
        Face = Fiery,
        Hair = new("#F2923A", Hair.PlainCap,
        [
            [-8, -50, 12, -38, -46, 13, -53, -16, 10, -50, 14, 7, -48, 34, 0], [20, -50, 11, 46, -42, 12, 56, -14, 9, 52, 14, 6, 50, 32, 0], [0, -50, 12, -24, -40, 13, -34, -16, 9, -42, 4, 0], [14, -50, 12, 34, -38, 12, 40, -18, 8, 36, 2, 0], [8, -50, 11, 2, -38, 13, -4, -14, 9, -14, 2, 0],
        ],
        [[0, 0, 42, 0, 24, 34, 4, 44, 20, 4, 52, 0]])
        { Tips = "#FFC06A" },
        Rim = "#FFE0A8",
        Pieces =
        [
            Ground.Chunk("#E8C8A8", "#B88A70", Kitchen),
            Ground.Shadow(-10, 170),
            Heads.BackHair(),
            Heads.Braid("braid", -44, 26, -120, 30, Red),
            Heads.Braid("braid2", 46, 26, 96, 60, Red),
            Legs.Right(Shoes),
            Legs.Left(Shoes),
            Drape.Skirt("skirt", Tomato, "#B8442E", (new(-26, -268), new(58, -256)), (new(-86, -142), new(126, -124)), 5, Cream),
            Drape.Skirt("apron", Cream, "#E8D0B8", (new(-14, -266), new(44, -258)), (new(-48, -150), new(74, -138)), 3),
            .. Dress,
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("kerchief", static c => Hats.Kerchief(c, Tone.Of(Red))),
            Arms.Right(Rolled, Hand.Fist, new(Mallets.Pan, 24, 1.14f)),
            Arms.Left(Rolled, Hand.Fist),
            Magic.Motes("#FFE0A0", -220, -480, 5, 60, -590, 4, 240, -420, 4, -226, -200, 4),
        ],
        CutIn = new()
        {
            Pose = CutIn.LookRight(-12, -5, 1.54f, new(18, 118, 40, 76, 0, 1.2f)),
            Face = Fiery with { Slant = .3f, Mouth = Mouth.Teeth },
            Focus = new(112, 0),
            Pieces =
            [
                Heads.Braid("braid", -44, 26, -120, 30, Red),
                Heads.Braid("braid2", 46, 26, 96, 60, Red),
                Heads.BackHair(), .. Dress, Heads.Face(), Heads.FrontHair(), Heads.Wears("kerchief", static c => Hats.Kerchief(c, Tone.Of(Red))),
                s => s.AddLight("front_bonk", "root", c => c.Flat(Shape.Star(122, -4, 92, 60, 11, 3), Palette.Yellow.Light)),
                Arms.Right(Rolled, Hand.Fist, new(Mallets.Pan, 50, .8f, .0024f, .66f)),
            ],
        },
    };

    private static void Kitchen(SKCanvas c)
    {
        c.At(-178, -30, 1, () =>
        {
            foreach (int side in new[] { -1, 1 }) c.Metal(Shape.Oval(side * 42, -6, 9, 7), Palette.Gold, 1.8f);
            c.Metal(Shape.Svg("M-40,-24 L40,-24 L36,26 C20,36 -20,36 -36,26Z"), Tone.Of("#D88A5A"));
            c.Metal(Shape.Oval(0, -24, 42, 9), Tone.Of("#F0B080"));
            foreach (var (x, lean) in new[] { (-12f, -6f), (12f, 6f) })
            {
                using var steam = Ribbon.Flow(x, -36, 2, x + lean, -54, 6, x - lean, -74, 7, x + lean, -98, 0);
                c.Flat(steam, SKColors.White.Fade(.65f), 2);
            }
        });
        foreach (var (x, y, r) in new[] { (196f, -10f, 20f), (222f, 0f, 15f) })
        {
            c.Toy(Shape.Oval(x, y, r, r * .9f), Palette.Red, 2, 7, .5f);
            c.Cloth(Shape.Star(x, y - (r * .8f), r * .55f, r * .2f, 5, 1), Palette.Green, 1.3f);
        }
    }
}
