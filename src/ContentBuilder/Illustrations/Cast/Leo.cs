using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The runaway king's son: a step out of the castle, the sword already pointing at the next adventure.</summary>
internal sealed record Leo
{
    public static readonly Illustration Picture = new Leo().Paint();

    /// <summary>He went back, told his father everything, and was given the good armour.</summary>
    public static readonly Illustration Awakened = new Leo { Armour = "#FFF0D2", Coat = "#FFD25A", Hose = "#5A2E9E", Cape = "#7A3AD8", Sword = Blades.SunSword, Crown = Crests.SunCrown, Finery = [Enamel("#7A3AD8"), Mantle] }.Paint().Awaken(Glories.Sun("#FFC83A")) with { Rim = "#FFF3A8", Lamp = new(190, -300, 240, SKColor.Parse("#FFE27A")) };

    private Action<SKCanvas> Crown { get; init; } = PlainCrown;
    private string Armour { get; init; } = "#FFCB4A";
    private string Coat { get; init; } = "#F5A623";
    private string Hose { get; init; } = "#4A4E8E";
    private string Cape { get; init; } = "#D93848";
    private Action<SKCanvas> Sword { get; init; } = Blades.Greatsword;
    private Action<Stage>[] Finery { get; init; } = [];

    private Sleeve Mail => new() { Color = Coat, Bracer = Armour, Glove = "#9A5A2E" };
    private Legwear Greaves => new(Armour, .82f) { Trousers = Hose, IsMetal = true, Cuff = "#FFE9A0", Sole = "#6A3A3A" };
    private static Features Brave => new() { Skull = Skull.Square, Skin = "#EDB486", Eyes = "#F0851E", Lashes = "#6A3020", Brows = "#A8560E", EyeHigh = 12.6f, EyeWide = 14.8f, Slant = .22f, Mouth = Mouth.Teeth, BrowWidth = 3.3f, Iris = .9f, Nose = Nose.Straight };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Heads.Neck(),
        Wardrobe.Shirt(Coat),
        Wardrobe.Faulds(Armour),
        Wardrobe.Breastplate(Armour),
        .. Finery,
        Wardrobe.Badge("crest", "chest", 2, 50, Crest),
        Wardrobe.Belt("#A04A44"),
    ];

    private Illustration Paint() => new("u010", "Leo", Element.Yellow)
    {
        Build = Build.Man,
        Pose = new()
        {
            Head = new(38, -542),
            HeadTilt = 6,
            HeadSize = 1.47f,
            Neck = new(22, -452),
            Waist = new(-6, -360),
            Crotch = new(-22, -266),
            Shoulders = 9,
            Pelvis = -9,
            LeftArm = new(-100, -398, -58, -326, 16),
            RightArm = new(126, -414, 150, -352, 6, 1.34f),
            LeftLeg = new(-72, -150, -112, -36, 176),
            RightLeg = new(76, -216, 74, -94, 6, 1.14f),
        },
        Face = Brave,
        Hair = new("#FFB92E", Hair.PlainCap,
        [
            [-8, -50, 12, -40, -50, 14, -58, -24, 10, -66, 8, 0],
            [24, -50, 10, 48, -42, 12, 58, -18, 8, 54, 10, 0],
            [-6, -50, 12, -28, -44, 14, -40, -20, 9.5f, -56, -4, 0],
            [16, -50, 12, 34, -44, 13, 42, -20, 9, 38, 4, 0],
            [0, -50, 12, -10, -44, 14, -18, -20, 10, -34, -2, 0],
            [8, -50, 12, 17, -42, 14, 16, -18, 10, 2, 1, 0],
            [-48, -12, 8, -57, 10, 10, -58, 32, 7, -72, 50, 0],
            [47, -14, 6, 54, 8, 7, 52, 26, 5, 58, 42, 0],
        ],
        [
            [16, -44, 14, 14, -80, 14, -8, -102, 9, -40, -118, 0],
            [20, -30, 18, 54, -54, 15, 64, -78, 10, 54, -106, 0],
            [24, -20, 18, 64, -22, 14, 82, -38, 9, 90, -66, 0],
            [24, 0, 16, 62, 14, 13, 80, 10, 9, 98, -8, 0],
            [20, 10, 14, 50, 40, 12, 66, 48, 8, 88, 44, 0],
            [10, -40, 20, -16, -78, 18, -56, -100, 12, -100, -104, 0],
            [0, -30, 24, -48, -52, 22, -92, -74, 14, -138, -68, 0],
            [-10, 20, 14, -26, 56, 14, -38, 80, 9, -42, 108, 0],
            [0, 14, 20, -42, 44, 18, -70, 64, 12, -90, 98, 0],
            [0, 8, 22, -54, 24, 20, -92, 36, 13, -128, 68, 0],
            [0, -5, 24, -60, 0, 21, -106, -2, 14, -152, 26, 0],
            [0, -20, 24, -56, -26, 22, -104, -40, 14, -158, -24, 0],
        ])
        { Tips = "#FF9A3A" },
        Rim = "#FFF0B0",
        CutIn = new()
        {
            Pose = CutIn.LookRight(-20, 8, 1.62f, new(20, 104, 44, 62, 0, 1.25f)),
            Face = Brave with { Slant = .32f, Mouth = Mouth.Shout },
            Focus = new(120, 10),
            Pieces =
            [
                Heads.BackHair(), .. Dress, Heads.Face(), Heads.FrontHair(), Heads.Wears("crown", Crown),
                s => s.AddLight("front_slash", "root", c => Magic.Slash(c, 96, -10, 1.15f, 28, Palette.Yellow)),
                Arms.Right(Mail, Hand.Fist, new(Sword, 64, .86f, .0036f, .3f)),
            ],
        },
        Pieces =
        [
            Ground.Chunk("#B9C4E4", "#8C90B4", Castle),
            Ground.Shadow(-60, 170),
            Drape.Hanging("cape", "chest", Cape, new(0, -430), new(-190, -190),
                "M-24,-452 C-84,-440 -118,-380 -160,-346 C-200,-314 -246,-326 -296,-300 C-302,-276 -282,-262 -286,-240 C-288,-214 -250,-220 -246,-196 C-242,-168 -204,-184 -192,-158 C-182,-134 -150,-150 -132,-126 C-112,-104 -84,-126 -58,-108 C-30,-92 20,-120 62,-160 C92,-250 96,-380 74,-440Z",
                [[-50, -420, -120, -346, -186, -290, -276, -252], [-40, -410, -96, -330, -156, -250, -236, -200], [-24, -390, -60, -310, -110, -226, -176, -156], [0, -380, -30, -290, -50, -210, -100, -122], [40, -300, 24, -220, -20, -112]], "#F2B23C"),
            Drape.Hanging("coat", "body", Coat, new(-20, -330), new(-120, -210),
                "M-50,-346 C-78,-310 -112,-282 -164,-262 C-150,-248 -146,-232 -152,-212 C-126,-218 -104,-206 -96,-184 C-66,-200 -30,-196 0,-176 C22,-200 50,-216 66,-232 C52,-280 40,-320 34,-352Z",
                [[-46, -330, -80, -280, -142, -232], [-30, -320, -50, -260, -92, -200], [10, -320, 4, -260, -4, -194]], "#F2A92E"),
            Heads.BackHair(),
            Legs.Right(Greaves),
            Legs.Left(Greaves),
            .. Dress,
            Arms.Left(Mail with { Pauldron = Armour, PauldronTrim = "#FFF4E2" }, Hand.Fist),
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("crown", Crown),
            Arms.Right(Mail with { Pauldron = Armour, PauldronTrim = "#FFF4E2" }, Hand.Fist, new(Sword, 151, 1.04f, .0028f, .5f)),
            Magic.Motes("#FFE89A", 262, -128, 9, 214, -236, 5, -214, -420, 5, -250, -360, 3.4f, 176, -560, 4, -170, -640, 4),
        ],
    };

    /// <summary>A sun with a lion's temper.</summary>
    private static void Crest(SKCanvas c)
    {
        c.Metal(Shape.Star(0, 0, 19, 11, 8, 2), Palette.Gold, 1.6f);
        c.Metal(Shape.Oval(0, 0, 9, 9), Tone.Of("#FFF0C0"), 1.3f);
    }

    private static Action<Stage> Enamel(string color) => Drape.Worn("enamel", Stuff.Cloth, color, "M-27,22 C-33,44 -28,70 0,92 C28,70 33,44 27,22 C12,32 -12,32 -27,22Z", null, "#FFE08A");

    private static void Mantle(Stage s) => s.Add("mantle", "chest", c =>
    {
        SKPoint left = s.Body.At(-48, 4), middle = s.Body.At(0, 15), right = s.Body.At(46, 4);
        Drape.Fur(c, Palette.Snow, left.X, left.Y, 11, (left.X + middle.X) / 2, middle.Y - 3, 13, middle.X, middle.Y, 12, (right.X + middle.X) / 2, middle.Y + 3, 13, right.X, right.Y, 11);
    });

    private static void PlainCrown(SKCanvas c) => c.At(-8, -64, 1, () =>
    {
        using var crown = Shape.Svg("M-29,4 C-33,-12 -37,-24 -40,-34 C-30,-28 -24,-22 -19,-14 C-15,-26 -9,-38 -2,-48 C5,-38 11,-26 15,-14 C21,-22 28,-28 38,-34 C35,-24 32,-12 29,4 C14,13 -14,13 -29,4Z");
        c.Metal(crown, Palette.Gold);
        foreach (var (x, y) in new[] { (-40f, -36f), (-2f, -51f), (38f, -36f) }) c.Metal(Shape.Oval(x, y, 4.6f, 4.6f), Palette.Gold, 1.6f);
        c.Cloth(Shape.Oval(0, -4, 6, 7), Palette.Red, 1.5f);
        foreach (float x in new[] { -17f, 17f }) c.Cloth(Shape.Oval(x, -5, 3.6f, 4.2f), Palette.Blue, 1.3f);
    }, -13);

    private void Castle(SKCanvas c)
    {
        var stone = Palette.Stone;
        Ground.Slab(c, stone, 6, -56, 170, 50, 34);
        using var carpet = Shape.Svg("M60,-74 L126,-74 C132,-62 138,-56 140,-50 L144,-6 C130,2 70,4 52,-4 L50,-52 C54,-60 58,-68 60,-74Z");
        c.Cloth(carpet, Tone.Of(Cape));
        c.Metal(Shape.Star(154, -28, 15, 9, 8, 2), Palette.Gold, 1.6f);
        Bundle(c);
        Ground.Tuft(c, -206, -2, 1.1f, Palette.Green);
        Ground.Tuft(c, 196, 0, 1.1f, Palette.Green);
    }

    /// <summary>All that a prince needs on the road, most of it cheese.</summary>
    private static void Bundle(SKCanvas c) => c.At(-158, -24, 1, () =>
    {
        var dots = Tone.Of("#4F8FE0");
        using (var stick = Ribbon.Of(-52, 22, 4, 64, -34, 4)) c.Cloth(stick, Palette.Wood, 1.8f);
        using var bag = Shape.Svg("M-6,-22 C-30,-20 -44,-2 -38,14 C-30,28 22,28 30,14 C36,-2 20,-20 -6,-22Z");
        c.Cloth(bag, dots);
        c.Inside(bag, () =>
        {
            foreach (var (x, y) in new[] { (-26f, 2f), (-8f, -10f), (-6f, 12f), (12f, 0f), (24f, 14f), (-28f, 20f) }) c.Flat(Shape.Oval(x, y, 4, 4), SKColors.White.Fade(.9f));
            c.Fold(dots, 2, -6, -20, -16, -8, -18, 6);
            c.Fold(dots, 2, -4, -20, 4, -10, 6, 2);
        });
        foreach (string ear in new[] { "M-6,-20 C-16,-40 -32,-40 -34,-32 C-30,-24 -18,-20 -6,-18Z", "M-6,-20 C0,-42 16,-46 20,-38 C18,-28 6,-22 -6,-18Z" }) c.Cloth(Shape.Svg(ear), dots, 1.8f);
    });
}
