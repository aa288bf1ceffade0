using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The moon reader, who found that the moon is a better seat than a subject.</summary>
internal sealed record Luna
{
    public static readonly Illustration Picture = new Luna().Paint();

    /// <summary>Now the moon reads her.</summary>
    public static readonly Illustration Awakened = new Luna { Robe = "#3A36C0", Night = "#281E84", Gold = "#FFD24A", Pale = "#FFF4D8", Disc = [], Tiara = static c => c.At(0, -6, .86f, () => Crests.FullMoon(c)), Wand = new(Marvels.MoonScepter, -30, .92f) }.Paint().Awaken(Glories.Stars("#FFE27A", "#B8A0FF")) with { Rim = "#FFF0B0" };

    private Action<SKCanvas> Tiara { get; init; } = Jewels.MoonTiara;
    private Action<Stage>[] Disc { get; init; } = [Heads.Wears("disc", Jewels.MoonDisc)];
    private Held Wand { get; init; } = new(Poles.MoonWand, -10);
    private string Robe { get; init; } = "#8A55E4";
    private string Night { get; init; } = "#4E36A0";
    private string Gold { get; init; } = "#FFE08A";
    private string Pale { get; init; } = "#F2E9FF";

    private Sleeve Wide => new() { Color = Robe, Reach = .84f, Flare = 2.3f, Cuff = Gold };
    private Legwear Slippers => new("#B88AF4", .14f) { Trousers = Pale, Cuff = Gold };
    private static Features Dreamy => new() { Skull = Skull.Heart, Skin = "#A9714C", Eyes = "#A45CFF", Lashes = "#3E2450", Brows = "#C8B4EC", EyeHigh = 15.4f, EyeWide = 13, Lid = .26f, HasLongLashes = true, Mouth = Mouth.Smile, GazeY = -.06f, Droop = .08f };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Heads.Neck(),
        Wardrobe.Bodice(Robe),
        Drape.Worn("yoke", Stuff.Cloth, Night, "M-20,-8 C-32,4 -46,8 -52,22 C-40,36 -20,34 0,52 C20,34 40,36 52,22 C46,8 32,4 20,-8 C8,6 -8,6 -20,-8Z", null, Gold),
        Wardrobe.Badge("star", "chest", 0, 34, static c => c.Metal(Shape.Star(0, 0, 13, 6.5f, 4, 1.5f), Palette.Gold, 1.6f)),
        Drape.Worn("girdle", Stuff.Cloth, Gold, "M-36,96 C-12,108 12,108 36,96 L37,108 C12,120 -12,120 -37,108Z"),
    ];

    private Illustration Paint() => new("u011", "Luna", Element.Purple)
    {
        Build = Build.Woman,
        Pose = new()
        {
            Head = new(-30, -452),
            HeadTilt = -9,
            HeadSize = 1.44f,
            Neck = new(-18, -366),
            Waist = new(-2, -278),
            Crotch = new(2, -190),
            Shoulders = -9,
            Pelvis = 6,
            LeftArm = new(-108, -346, -136, -414, 0),
            RightArm = new(80, -296, 116, -232, -20),
            LeftLeg = new(84, -206, 112, -112, 24),
            RightLeg = new(112, -222, 162, -140, 12),
        },
        Face = Dreamy,
        Hair = new("#F0E6FF", Hair.PlainCap,
        [
            [-8, -50, 14, -42, -46, 16, -58, -14, 14, -50, 18, 12, -62, 46, 8, -54, 64, 0],
            [22, -50, 13, 50, -42, 15, 60, -10, 13, 54, 20, 11, 64, 46, 7, 56, 62, 0],
            [14, -50, 13, -12, -44, 16, -34, -24, 13, -46, -2, 0],
            [16, -50, 13, 36, -44, 14, 44, -20, 10, 40, 4, 0],
            [16, -50, 12, 4, -42, 15, -10, -22, 11, -20, -4, 0],
        ],
        [
            [-10, -30, 30, -58, -40, 30, -84, -14, 26, -92, 30, 0], [-10, 0, 30, -64, 10, 30, -92, 46, 26, -84, 92, 0], [-10, 10, 30, -48, 50, 30, -60, 92, 22, -40, 128, 0],
            [16, -30, 26, 58, -38, 26, 80, -12, 22, 84, 26, 0], [16, 0, 26, 60, 14, 26, 82, 48, 22, 70, 92, 0], [10, 10, 26, 40, 50, 26, 50, 90, 18, 30, 122, 0],
        ])
        { Tips = "#C8A8F8" },
        Rim = "#FFE8B0",
        Lamp = new(-158, -540, 200, SKColor.Parse("#FFD8F0")),
        Pieces =
        [
            s => s.AddGlow("shine", "float", c => c.Halo(20, -250, 290, SKColor.Parse("#FFF0B8"), .6f)),
            s => s.Add("ground", "root", Clouds),
            Drape.Flying("sash", "body", "#B88AF4", -20, -200, 16, -90, -176, 20, -140, -110, 24, -200, -92, 22, -252, -44, 18),
            s => s.Add("moon", "root", Moon),
            .. Disc,
            Heads.BackHair(),
            Legs.Right(Slippers),
            Legs.Left(Slippers),
            Drape.Hanging("skirt", "body", Robe, new(0, -260), new(100, -170),
                "M-34,-282 C-66,-236 -70,-190 -44,-160 C-10,-136 36,-148 66,-146 C96,-142 118,-158 134,-178 C146,-204 124,-238 84,-244 C56,-250 44,-262 36,-284Z", [[-10, -260, -20, -210, 10, -154], [10, -256, 30, -214, 80, -156], [24, -250, 70, -226, 124, -196]], Gold),
            .. Dress,
            Arms.Right(Wide, Hand.Soft),
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("tiara", Tiara),
            Arms.Left(Wide, Hand.Fist, Wand),
            Magic.Motes("#FFF0B0", -246, -470, 6, -90, -600, 4, 130, -520, 6, 222, -420, 5, 240, -560, 4, -232, -300, 4),
        ],
        CutIn = new()
        {
            Pose = CutIn.LookRight(-14, -6, 1.56f, new(30, 120, 58, 76, 0, 1.2f)),
            Face = Dreamy with { Lid = .1f },
            Focus = new(110, -10),
            Pieces =
            [
                Heads.Wears("disc", static c => c.At(8, -10, .8f, () => Jewels.MoonDisc(c))), Heads.BackHair(), .. Dress, Heads.Face(), Heads.FrontHair(), Heads.Wears("tiara", Jewels.MoonTiara),
                s => s.AddLight("front_moon", "root", c =>
                {
                    c.Halo(116, -8, 110, SKColor.Parse("#FFF4C0"), .9f);
                    using var ring = Shape.Oval(116, -8, 66, 66);
                    c.Rim(ring, SKColors.White.Fade(.85f), 2.4f);
                    for (int i = 0; i < 8; i++) c.Metal(Shape.Star(116 + (MathF.Cos(i * .785f) * 66), -8 + (MathF.Sin(i * .785f) * 66), 8, 4, 4, 1), Palette.Gold, 1.2f);
                }),
                Arms.Right(Wide, Hand.Fist, new(Poles.MoonWand, 34, .92f, .0022f, .7f)),
            ],
        },
    };

    private static void Moon(SKCanvas c)
    {
        var gold = Tone.Of("#FFDC7A");
        using var moon = Shape.Svg("M-196,-330 C-238,-150 -112,-34 32,-38 C168,-42 258,-144 240,-318 C206,-214 132,-160 30,-160 C-82,-160 -164,-216 -196,-330Z");
        c.Flat(moon, gold.Light.Fade(.8f), 14);
        c.Cloth(moon, gold, 2.6f, .9f);
        c.Inside(moon, () =>
        {
            foreach (var (x, y, r) in new[] { (-120f, -150f, 17f), (-60f, -84f, 12f), (90f, -90f, 20f), (174f, -170f, 13f), (20f, -66f, 9f), (210f, -240f, 8f) })
            {
                c.Flat(Shape.Oval(x, y, r, r * .8f), gold.Shade.Fade(.55f));
                c.Flat(Shape.Oval(x + 2, y + 3, r * .84f, r * .64f), gold.Light.Fade(.7f));
            }
        });
    }

    private static void Clouds(SKCanvas c)
    {
        var mist = Palette.Snow with { Base = SKColor.Parse("#F2ECFF"), Shade = SKColor.Parse("#CDBDF2"), Deep = SKColor.Parse("#A892DC"), Line = SKColor.Parse("#7A62B8") };
        using var bank = Shape.Balls(-190, 8, 30, -148, -10, 40, -92, -4, 44, -30, -16, 50, 40, -8, 52, 104, -14, 46, 160, -2, 40, 204, 12, 26);
        using var flat = Shape.Box(-240, -80, 480, 118, 18);
        using var cloud = bank.Op(flat, SKPathOp.Intersect) ?? new SKPath(bank);
        c.Cloth(cloud, mist, 2.2f, .9f);
        foreach (var (x, y, r) in new[] { (-120f, 4f, 26f), (0f, 2f, 30f), (120f, 6f, 26f) }) c.Line(FormattableString.Invariant($"M{x - r},{y} C{x - r},{y - r} {x + (r * .6f)},{y - r} {x + (r * .7f)},{y - 4}"), mist.Shade.Fade(.8f), 2.4f);
    }
}
