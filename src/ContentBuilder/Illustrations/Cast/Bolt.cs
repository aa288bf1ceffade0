using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The wind-up knight: two turns of the key are a duel, three are a dance.</summary>
internal sealed record Bolt
{
    public static readonly Illustration Picture = new Bolt().Paint();

    /// <summary>Lightning has wound it up, once and for all.</summary>
    public static readonly Illustration Awakened = new Bolt { Brass = "#2F86F0", Tin = "#FFE08A", Plume = "#2FB0FF", Crest = [Heads.Wears("crest", Crests.Coils)], Weapon = new(Treasures.StormMace, 32, .98f) }.Paint().Awaken(Glories.Sun("#FFD24A"), cape: Capes.Of("#E8434A", "#FFD24A", -170, 150, -64)) with { Rim = "#D0F8FF" };

    private string Brass { get; init; } = "#F4C144";
    private string Tin { get; init; } = "#C9D8EE";
    private string Plume { get; init; } = "#F0503E";
    private Action<Stage>[] Crest { get; init; } = [];
    private Held Weapon { get; init; } = new(Mace, 14, 1.1f);

    private Sleeve Plate => new() { Color = "#8E9CC8", Bracer = Brass, Glove = Tin, Pauldron = Brass, PauldronTrim = Tin };
    private Legwear Greaves => new(Tin, .9f) { Trousers = "#8E9CC8", IsMetal = true, Cuff = Brass };
    private static Features Lamps => new() { Skin = "#F2C84A", Eyes = "#5AD8FF", Brows = "#5A3424", BrowWidth = 3.4f, Mouth = Mouth.Grin };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Drape.Worn("neck", Stuff.Metal, "#8E9CC8", "M-14,-26 L14,-26 L16,12 L-16,12Z"),
        Drape.Worn("boiler", Stuff.Metal, Brass, "M-34,2 C-50,10 -54,40 -52,70 C-52,106 -50,140 -42,164 C-20,178 20,178 42,164 C50,140 52,106 52,70 C54,40 50,10 34,2 C14,-6 -14,-6 -34,2Z"),
        Drape.Worn("hoop", Stuff.Metal, Tin, "M-53,84 C-20,98 20,98 53,84 L53,98 C20,112 -20,112 -52,98Z"),
        Wardrobe.Badge("gauge", "chest", 0, 46, static c =>
        {
            c.Metal(Shape.Oval(0, 0, 26, 26), Palette.Steel);
            c.Cloth(Shape.Oval(0, 0, 19, 19), Palette.Cream, 1.5f);
            for (int i = 0; i < 7; i++) c.At(0, 0, 1, () => c.Line("M0,-16 L0,-12", Palette.TextBrown, 1.8f), -90 + (i * 30));
            c.Line("M0,0 L9,-10", Palette.Red.Base, 3);
            c.Metal(Shape.Oval(0, 0, 3.4f, 3.4f), Palette.Gold, 1);
        }),
    ];

    private Illustration Paint() => new("u021", "Bolt", Element.Yellow)
    {
        Build = new(1.36f, 1.66f, 1.3f, 1.24f),
        Pose = new()
        {
            Head = new(12, -440),
            HeadTilt = 7,
            HeadSize = 1.5f,
            Neck = new(6, -352),
            Waist = new(-4, -268),
            Crotch = new(-8, -186),
            Shoulders = -9,
            Pelvis = 7,
            LeftArm = new(-126, -282, -148, -218, 0, 1.1f),
            RightArm = new(126, -338, 138, -410, 0, 1.06f),
            LeftLeg = new(-66, -116, -88, -38, 174),
            RightLeg = new(60, -140, 84, -60, -16, 1.1f),
        },
        Face = Lamps,
        Hair = new(Tin, Hair.PlainCap, [], []),
        Rim = "#D0F4FF",
        Pieces =
        [
            Ground.Chunk("#C0B4C8", "#8E80A0", Bench),
            Ground.Shadow(-10, 230),
            s => s.Add("key", "chest", Key),
            Legs.Right(Greaves),
            Legs.Left(Greaves),
            .. Dress,
            s => s.Add("rivets", "body", c =>
            {
                foreach (var (x, y) in new[] { (-44f, 24f), (44f, 24f), (-46f, 124f), (46f, 124f), (-16f, 146f), (16f, 146f), (-36f, 91f), (-12f, 98f), (12f, 98f), (36f, 91f) }) c.Metal(Shape.Oval(s.Body.At(x, y).X, s.Body.At(x, y).Y, 4.6f, 4.6f), Palette.Gold, 1.4f);
            }),
            .. Face,
            .. Crest,
            Arms.Right(Plate, Hand.Fist, Weapon),
            Arms.Left(Plate, Hand.Fist, new(Shields.Boiler, 6, 1.06f) { IsOnTop = true }),
            Magic.Motes("#C8F8FF", 236, -560, 5, -200, -480, 5, 226, -250, 4, -236, -100, 4),
        ],
        CutIn = new()
        {
            Pose = CutIn.LookRight(-12, 5, 1.54f, new(14, 116, 38, 72, 0, 1.1f)),
            Face = Lamps,
            Focus = new(116, -4),
            Pieces =
            [
                .. Dress, .. Face,
                s => s.AddLight("front_bolts", "root", c =>
                {
                    foreach (var (x, y) in new[] { (192f, -60f), (34f, -68f), (196f, 40f), (150f, 78f) }) Magic.Bolt(c, 116, -8, x, y, 3, Palette.Blue);
                }),
                Arms.Right(Plate with { Pauldron = null }, Hand.Fist, new(Mace, 52, .96f, .003f, .66f)),
            ],
        },
    };

    private static void Head(SKCanvas c)
    {
        var brass = Tone.Of(Lamps.Skin);
        c.Metal(Shape.Box(-66, 0, 18, 28, 6), Palette.Gold, 1.8f);
        using var head = Shape.Svg("M-50,-20 C-50,-50 -28,-60 4,-60 C36,-60 54,-48 53,-20 L55,26 C54,46 36,55 6,55 C-30,55 -52,46 -53,26Z");
        c.Metal(head, brass, 2);
        c.Inside(head, () =>
        {
            foreach (var (x, wide) in new[] { (-33f, 11f), (45f, 8f) }) c.Flat(Shape.Oval(x, 33, wide, 7), Palette.Red.Light.Fade(.55f), 3);
        });
        foreach (var (x, wide) in new[] { (-11f, 18f), (30f, 15f) })
        {
            c.Flat(Shape.Oval(x, 9, wide, 20), Palette.Steel.Deep);
            c.Flat(Shape.Oval(x, 9, wide - 3, 17), Palette.Navy.Line);
        }

        foreach (var (x, y) in new[] { (-43f, 42f), (45f, 41f) }) c.Metal(Shape.Oval(x, y, 3.6f, 3.6f), Palette.Gold, 1.2f);
    }

    private Action<Stage>[] Face =>
    [
        s => s.Add("face", "head", s.OnHead(Head)),
        static s =>
        {
            foreach (string look in new[] { "mouth", "open", "happy", "hurt", "yawn" }) s.AddFlat("mouth", "head", s.OnHead(c => FacePainter.Lips(c, s.Hero.Face, look)), look);
        },
        Eyes,
        s => s.AddFlat("brows", "head", s.OnHead(c => FacePainter.Brows(c, s.Hero.Face))),
        Heads.Wears("helmet", Helmet),
    ];

    private static void Eyes(Stage s)
    {
        foreach (var (look, high) in new[] { ("eyes", 14f), ("half", 6f), ("closed", 1.6f) })
            s.AddFlat("eyes", "head", s.OnHead(c =>
            {
                foreach (var (x, wide) in new[] { (-11f, 10.5f), (30f, 8.5f) })
                {
                    c.Halo(x, 10, 22, Palette.Blue.Light, .7f);
                    c.Flat(Shape.Oval(x, 10, wide, high), Tone.Of("#5AD8FF").Base);
                    c.Flat(Shape.Oval(x, 11, wide * .62f, high * .64f), SKColors.White.Fade(.9f), 1);
                }
            }), look);
    }

    /// <summary>The visor stays up: he is too curious. On top sits the brush with which he is dusted.</summary>
    private void Helmet(SKCanvas c)
    {
        var red = Tone.Of(Plume);
        using var brush = Shape.Svg("M-36,-72 C-54,-90 -44,-118 -20,-112 C-14,-130 16,-132 24,-114 C46,-118 58,-92 42,-72Z");
        c.Cloth(brush, red, 1.8f);
        foreach (float x in new[] { -1f, -.3f, .4f, 1f }) c.Fold(red, 2.4f, 3 + (x * 20), -74, 3 + (x * 25), -92, 3 + (x * 32), -108);
        c.Metal(Shape.Box(-33, -80, 74, 15, 6), Palette.Gold, 1.8f);
        using var visor = Shape.Svg("M-60,-18 C-62,-54 -32,-70 3,-70 C40,-70 66,-54 63,-18 C40,-34 -36,-34 -60,-18Z");
        c.Metal(visor, Palette.Steel, 2);
        foreach (var (x, y) in new[] { (-30f, -50f), (-9f, -55f), (15f, -55f), (36f, -50f) }) c.Line(FormattableString.Invariant($"M{x},{y} L{x},{y + 9}"), Palette.Steel.Line, 4);
        foreach (float x in new[] { -57f, 60f }) c.Metal(Shape.Oval(x, -20, 8, 8), Palette.Gold, 1.6f);
    }

    private static void Mace(SKCanvas c)
    {
        using (var shaft = Ribbon.Of(0, 40, 6, 0, -84, 6)) c.Metal(shaft, Palette.Steel, 2);
        c.Metal(Shape.Star(0, -112, 48, 31, 9, 3), Palette.Gold, 2.4f);
        c.Metal(Shape.Oval(0, -112, 24, 24), Palette.Steel, 2);
        c.Metal(Shape.Oval(0, 42, 9, 8), Palette.Gold, 1.8f);
    }

    private static void Key(SKCanvas c)
    {
        using (var stem = Ribbon.Of(-50, -310, 9, -120, -352, 9)) c.Metal(stem, Palette.Gold);
        foreach (var (x, y) in new[] { (-146f, -330f), (-120f, -386f) })
        {
            using var wing = Shape.Oval(x, y, 25, 25);
            c.Rim(wing, Palette.Gold.Line, 19);
            c.Rim(wing, Palette.Gold.Base, 14);
            c.Rim(wing, Palette.Gold.Light, 4);
        }
    }

    private static void Bench(SKCanvas c)
    {
        foreach (var (x, y, r) in new[] { (196f, -26f, 26f), (160f, -6f, 14f) })
        {
            c.Metal(Shape.Star(x, y, r * 1.2f, r * .88f, 9, r * .1f), Palette.Gold);
            c.Cloth(Shape.Oval(x, y, r * .36f, r * .36f), Palette.Wood, 1.5f);
        }

        c.Cloth(Shape.Svg("M-222,0 C-222,-14 -214,-20 -204,-20 L-206,-44 L-188,-44 L-190,-20 C-176,-18 -170,-12 -170,0Z"), Palette.Green);
        c.Line("M-206,-46 L-240,-60", Palette.Steel.Line, 5);
    }
}
