using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The bell-ringer of Bellflower Isle. She rings once for good morning and twice for cake.</summary>
internal sealed record Belle
{
    public static readonly Illustration Picture = new Belle().Paint();

    /// <summary>Every bell in the country answers, and the cuckoo clocks join in.</summary>
    public static readonly Illustration Awakened = new Belle { Blue = "#FFFFFF", White = "#FFD24A", Hat = Bells.Carillon, Bell = new(Bells.Grand, 14, .96f) }.Paint().Awaken(Glories.Wings("#8FC8FF"), 1.14f, cape: Capes.Of("#3F6FF0", "#FFD24A", -160, 140, -60)) with { Rim = "#E8F8FF" };

    private string Blue { get; init; } = "#5A94F8";
    private string White { get; init; } = "#FFFFFF";
    private Action<SKCanvas> Hat { get; init; } = Bells.Flower;
    private Held Bell { get; init; } = new(Bells.Hand, 16, 1);

    private Sleeve Puff => new() { Color = White, Reach = .46f, Flare = 1.5f, Cuff = Blue };
    private static Legwear Shoes => new("#3F5FC0", .2f) { Trousers = "#FFFFFF", Cuff = "#FFCB3C" };
    private static Features Serene => new() { Skull = Skull.Heart, Skin = "#FFDCC0", Eyes = "#3FA07A", Lashes = "#5A2E2E", Brows = "#A84E2E", EyeHigh = 15, EyeWide = 14.6f, HasLongLashes = true, Mouth = Mouth.Heart, Freckles = true, Lid = .04f };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Heads.Neck(),
        Wardrobe.Bodice(Blue),
        Drape.Worn("capelet", Stuff.Cloth, White, "M-20,-8 C-38,-2 -54,10 -56,30 C-40,44 -18,50 0,44 C18,50 40,44 56,30 C54,10 38,-2 20,-8 C8,4 -8,4 -20,-8Z", [[-28, 8, -32, 24, -28, 40], [28, 8, 32, 24, 28, 40]]),
        Wardrobe.Badge("bell", "chest", 0, 22, static c => Bells.Small(c, 0, 0, 1)),
        Wardrobe.Belt("#FFCB3C", static c => c.Cloth(Shape.Oval(0, 0, 8, 8), Palette.Blue, 1.6f)),
    ];

    private Illustration Paint() => new("u033", "Belle", Element.Blue)
    {
        Build = Build.Woman,
        Pose = new()
        {
            Head = new(18, -536),
            HeadTilt = 7,
            HeadSize = 1.42f,
            LooksLeft = true,
            Neck = new(8, -450),
            Waist = new(-8, -358),
            Crotch = new(-4, -264),
            Shoulders = 9,
            Pelvis = -7,
            LeftArm = new(-104, -398, -166, -410, 10),
            RightArm = new(102, -414, 136, -482, 0, 1.04f),
            LeftLeg = new(-40, -170, -70, -70, 150),
            RightLeg = new(20, -150, 24, -36, 12),
        },
        Face = Serene,
        Hair = new("#C8623A", Hair.PlainCap,
        [
            [-8, -50, 13, -40, -46, 14, -54, -14, 11, -52, 18, 8, -44, 42, 0], [20, -50, 12, 46, -42, 13, 57, -12, 10, 54, 18, 7, 48, 40, 0], [-2, -50, 12, -24, -40, 13, -35, -16, 10, -38, 4, 0], [14, -50, 12, 34, -40, 12, 41, -18, 9, 38, 4, 0], [6, -50, 12, -2, -38, 13, -10, -16, 9, -14, 2, 0], [10, -50, 11, 18, -38, 12, 20, -16, 8, 20, 2, 0],
        ],
        [[-20, 10, 30, -58, 34, 24, -44, 66, 22, -66, 96, 20, -50, 124, 16, -66, 148, 0], [20, 10, 28, 58, 34, 22, 46, 66, 20, 66, 96, 18, 52, 122, 14, 66, 144, 0], [0, 0, 42, 0, 34, 36, 2, 70, 22, 4, 92, 0]])
        { Tips = "#FFA066" },
        Rim = "#D8F4FF",
        Pieces =
        [
            Ground.Turf(Isle),
            Ground.Shadow(6, 150),
            Heads.BackHair(),
            Legs.Left(Shoes),
            Legs.Right(Shoes),
            Drape.Skirt("underskirt", White, "#A8C4F0", (new(-40, -352), new(28, -346)), (new(-118, -136), new(104, -130)), 7, "#FFCB3C"),
            Drape.Skirt("skirt", Blue, "#2F5FC8", (new(-44, -362), new(32, -354)), (new(-112, -176), new(98, -168)), 5),
            s => s.Add("bells", "body", static c =>
            {
                foreach (var (x, y, turn) in new[] { (-90f, -166f, 10f), (-48f, -152f, 5f), (-6f, -148f, 0f), (36f, -150f, -4f), (76f, -160f, -9f) }) Bells.Small(c, x, y, .92f, turn);
            }),
            .. Dress,
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("flower", Hat),
            Arms.Left(Puff, Hand.Soft),
            Arms.Right(Puff, Hand.Fist, Bell),
            s => s.AddLight("sound", "float", static c =>
            {
                foreach (var (r, alpha) in new[] { (96f, .8f), (122f, .55f), (148f, .35f) })
                {
                    using var arcs = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 5, StrokeCap = SKStrokeCap.Round, Color = Palette.Sun.Fade(alpha) };
                    foreach (float start in new[] { -52f, 186f }) c.DrawArc(new SKRect(178 - r, -640 - r, 178 + r, -640 + r), start, 50, false, arcs);
                }
            }),
            Magic.Motes("#E0F6FF", -200, -560, 5, -230, -330, 4, 250, -400, 5, 60, -690, 4),
        ],
        CutIn = new()
        {
            Pose = CutIn.LookRight(-4, -5, 1.44f, new(18, 118, 44, 72, 0, 1.2f)),
            Face = Serene with { Winks = true, Mouth = Mouth.Laugh },
            Focus = new(122, 0),
            Pieces =
            [
                Heads.BackHair(), .. Dress, Heads.Face(), Heads.FrontHair(), Heads.Wears("flower", Bells.Flower),
                s => s.AddLight("front_sound", "root", static c =>
                {
                    foreach (float r in new[] { 92f, 116f, 140f })
                    {
                        using var ring = Shape.Oval(134, -18, r, r * .8f);
                        c.Rim(ring, Palette.Sun.Fade(.9f - (r * .004f)), 6);
                    }
                }),
                Arms.Right(Puff, Hand.Fist, new(Bells.Hand, 46, .84f, .001f)),
            ],
        },
    };

    /// <summary>The flowers ring too, when nobody is near.</summary>
    private static void Isle(SKCanvas c)
    {
        foreach (var (x, high, lean) in new[] { (-198f, 92f, 1f), (-164f, 62f, 1f), (190f, 84f, -1f), (156f, 52f, -1f) })
        {
            using (var stem = Ribbon.Flow(x, 2, 3.4f, x, -high * .7f, 3.2f, x + (lean * 12), -high - 10, 3, x + (lean * 30), -high + 2, 2.6f)) c.Cloth(stem, Palette.Green, 1.6f);
            c.At(x + (lean * 30), -high + 2, 1.05f, () => c.Cloth(Shape.Svg("M-4,0 C-16,2 -12,16 -21,28 L-11,24 L-5,32 L0,25 L6,32 L11,24 L21,28 C12,16 16,2 4,0Z"), Tone.Of("#6AA4FF"), 1.9f), lean * -8);
        }

        Ground.Tuft(c, -120, 8, 1, Palette.Green);
        Ground.Tuft(c, 118, 10, 1.1f, Palette.Green);
    }
}
