using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>A small boy, a large umbrella, and a cup of tea for whoever needs one.</summary>
internal static class Drip
{
    private const string Rain = "#3FA9F5", Duck = "#FFCE3A";

    private static readonly Sleeve Coat = new() { Color = Rain, Reach = .92f, Flare = 1.7f, Cuff = Duck };
    private static readonly Legwear Wellies = new(Duck, .72f) { Trousers = "#5A6AA8", Cuff = "#FFF0E0" };
    private static readonly Features Mild = new() { Skull = Skull.Round, Skin = "#FFDCC4", Eyes = "#4A8AC8", Lashes = "#5A3A3E", Brows = "#8A6244", EyeHigh = 14.4f, EyeWide = 13.6f, Lid = .06f, Mouth = Mouth.Smile, Slant = -.06f, Droop = .16f, Apart = 3, Low = 3, Nose = Nose.Snub };

    /// <summary>What shows below the face, on both pictures.</summary>
    private static readonly Action<Stage>[] Dress =
    [
        Drape.Worn("coat", Stuff.Cloth, Rain, "M-20,-8 C-30,6 -42,8 -50,18 C-54,34 -50,56 -50,72 C-54,110 -66,150 -80,190 C-62,204 -46,190 -30,204 C-14,214 0,198 16,208 C34,214 50,196 80,190 C66,150 54,110 50,72 C50,56 54,34 50,18 C42,8 30,6 20,-8Z", [[-20, 80, -30, 140, -44, 196], [6, 90, 4, 150, 0, 204], [28, 80, 36, 140, 50, 196]], Duck),
        Wardrobe.Badge("buttons", "chest", 0, 0, static c =>
        {
            for (int i = 0; i < 4; i++) c.Cloth(Shape.Oval(-1 - (i * 1.2f), 26 + (i * 21), 6.6f, 6.6f), Tone.Of(Duck), 1.8f);
        }),
    ];

    public static readonly Illustration Picture = new("u019", "Drip", Element.Blue)
    {
        Build = new(.92f, 1.16f, 1.02f, .98f),
        Pose = new()
        {
            Head = new(6, -366),
            HeadTilt = -7,
            HeadSize = 1.62f,
            Neck = new(14, -270),
            Waist = new(8, -204),
            Crotch = new(0, -142),
            Shoulders = -6,
            Pelvis = 6,
            LeftArm = new(-70, -222, -104, -248, 0, 1.26f),
            RightArm = new(104, -200, 118, -250, 0),
            LeftLeg = new(-30, -92, -46, -36, 168),
            RightLeg = new(40, -92, 62, -48, -22, 1.06f),
        },
        Face = Mild,
        Hair = new("#9A6E4A", Hair.PlainCap,
        [
            [-6, -50, 12, -32, -42, 13, -42, -18, 9, -40, 4, 0],
            [16, -50, 12, 36, -42, 12, 43, -20, 8, 40, 2, 0],
            [4, -50, 12, -10, -42, 13, -18, -18, 9, -14, 0, 0],
            [10, -50, 11, 16, -38, 12, 17, -18, 8, 14, -2, 0],
        ], [[0, 0, 30, 0, 20, 28, 0, 40, 0]]),
        Rim = "#D8F4FF",
        CutIn = new()
        {
            Pose = CutIn.LookRight(-14, -5, 1.56f, new(20, 130, 78, 74, -50, 1.4f)),
            Face = Mild with { Mouth = Mouth.Cat },
            Focus = new(110, 0),
            Pieces =
            [
                s => s.Add("hood_back", "head", s.OnHead(c => Hats.HoodBack(c, Tone.Of(Rain)))), .. Dress,
                Heads.Face(), Heads.FrontHair(), Heads.Wears("hood", Hood),
                Arms.Right(Coat, Hand.Soft),
                s => s.AddLight("front_tea", "root", c =>
                {
                    c.Halo(116, 6, 100, SKColor.Parse("#FFF4D8"), .9f);
                    c.At(116, 60, 1.62f, () => Props.Teacup(c), 6);
                }),
            ],
        },
        Pieces =
        [
            Ground.Chunk("#A8C8E8", "#7898C8", Puddle),
            s => s.Add("umbrella", "chest", c => new Held(x => Props.Umbrella(x, Tone.Of(Duck), Palette.Snow), 12, .96f).Draw(c, 122, -262)),
            s => s.Add("hood_back", "head", s.OnHead(c => Hats.HoodBack(c, Tone.Of(Rain)))),
            Legs.Right(Wellies),
            Legs.Left(Wellies),
            .. Dress,
            Arms.Right(Coat, Hand.Fist),
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("hood", Hood),
            Arms.Left(Coat, Hand.Soft, new(Props.Teacup, -3, 1.12f) { IsOnTop = true }),
            s => s.AddLight("rain", "root", c =>
            {
                foreach (var (x, y, r) in new[] { (-250f, -420f, 7f), (-200f, -560f, 6f), (-236f, -180f, 6f), (250f, -210f, 6f), (232f, -120f, 5f), (-150f, -640f, 5f), (262f, -560f, 6f) }) Magic.Drop(c, x, y, r);
            }),
        ],
    };

    /// <summary>With a peak, off which the rain runs.</summary>
    private static void Hood(SKCanvas c)
    {
        var t = Tone.Of(Rain);
        Hats.Hood(c, t);
        using var peak = Shape.Svg("M-60,-20 C-56,-56 -26,-68 5,-68 C38,-68 64,-56 68,-24 C70,-12 58,-14 53,-20 C38,-42 -30,-44 -47,-18 C-52,-10 -62,-10 -60,-20Z");
        c.Cloth(peak, t, 1.8f);
    }

    private static void Puddle(SKCanvas c)
    {
        using var pool = Shape.Svg("M-150,0 C-140,-20 -40,-18 10,-18 C80,-20 160,-14 168,0 C150,14 80,12 10,16 C-60,18 -140,14 -150,0Z");
        c.Cloth(pool, Palette.Blue, 1.4f, .3f);
        c.Rim(Shape.Oval(-40, -2, 46, 7), SKColors.White.Fade(.7f), 1.8f);
        c.Rim(Shape.Oval(-40, -2, 28, 4), SKColors.White.Fade(.6f), 1.5f);

        // A paper boat that somebody has lost.
        c.At(-186, -12, 1, () =>
        {
            c.Cloth(Shape.Svg("M-4,-38 L-22,-6 L16,-6Z"), Palette.Snow, 1.8f);
            c.Cloth(Shape.Svg("M-38,-12 L34,-12 L20,8 L-24,8Z"), Palette.Snow, 1.8f);
        });
    }
}
