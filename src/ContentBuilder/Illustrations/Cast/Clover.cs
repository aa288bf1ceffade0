using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The fortune teller leans in: pick a card, any card, and she knows which.</summary>
internal sealed record Clover
{
    public static readonly Illustration Picture = new Clover().Paint();

    /// <summary>She has drawn the card that is not in the pack.</summary>
    public static readonly Illustration Awakened = new Clover { Silk = "#FFF6E4", Robe = "#0F8060", Plum = "#7A2FD0", Gold = "#FFCB3C", Night = "#5A1FA8", Cards = new(Marvels.FateCards, 8, .8f), Crest = [Heads.Wears("crest", Crests.PeacockFan)] }.Paint().Awaken(Glories.Petals("#7ADF6A", "#FFE27A"), 1.2f) with { Rim = "#E8FFB0" };

    private Action<Stage>[] Crest { get; init; } = [];
    private Held Cards { get; init; } = new(Props.Cards, 24, 1.06f, .0012f);
    private string Silk { get; init; } = "#3FBE7E";
    private string Robe { get; init; } = "#2FA870";
    private string Plum { get; init; } = "#8A5AC8";
    private string Gold { get; init; } = "#FFD86A";
    private string Night { get; init; } = "#1F6E5A";

    private Sleeve Wide => new() { HasSeam = true, Color = Plum, Reach = .88f, Flare = 2.2f, Cuff = Gold };
    private Legwear Slippers => new("#8A5AC8", .14f) { Trousers = "#FFE9C8", Cuff = Gold };
    private static Features Knowing => new() { Skull = Skull.Heart, Skin = "#E2AC7E", Eyes = "#3FB45E", Lashes = "#2E2A3E", Brows = "#2E3448", EyeHigh = 13.6f, EyeWide = 14.8f, Lid = .14f, Slant = .08f, HasLongLashes = true, Mouth = Mouth.Smirk, Nose = Nose.Straight };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Heads.Neck(),
        Wardrobe.Bodice(Robe),
        Drape.Worn("wrap", Stuff.Cloth, Night, "M-20,-6 L-46,14 C-34,50 -10,78 32,104 L38,84 C14,62 0,36 -8,8Z", null, Gold),
        Drape.Worn("girdle", Stuff.Cloth, Gold, "M-37,94 C-12,106 12,106 37,94 L39,114 C12,127 -12,127 -39,114Z", [[-20, 100, 0, 110, 24, 106]]),
        Wardrobe.Badge("gem", "body", 0, 112, static c => c.Cloth(Shape.Oval(0, 0, 10, 10), Palette.Green, 2)),
    ];

    private Illustration Paint() => new("u020", "Clover", Element.Green)
    {
        Build = Build.Woman,
        Pose = new()
        {
            Head = new(26, -540),
            HeadTilt = 9,
            HeadSize = 1.36f,
            Neck = new(14, -458),
            Waist = new(-12, -364),
            Crotch = new(-26, -268),
            Shoulders = 9,
            Pelvis = -12,
            LeftArm = new(-86, -394, -136, -440, 0),
            RightArm = new(106, -406, 142, -350, 0, 1.22f),
            LeftLeg = new(-50, -150, -56, -36, 172),
            RightLeg = new(24, -146, 40, -36, 10),
        },
        Face = Knowing,
        Hair = new("#46506C", Hair.PlainCap,
        [
            [-8, -50, 12, -40, -46, 13, -54, -14, 10, -50, 24, 8, -58, 54, 0],
            [20, -50, 11, 48, -42, 12, 57, -12, 9, 53, 24, 7, 58, 52, 0],
            [12, -50, 12, -12, -42, 14, -34, -22, 11, -44, 4, 0],
            [14, -50, 12, 36, -42, 13, 43, -20, 9, 42, 4, 0],
        ],
        [
            .. HairPainter.Bundle(6, [-10, -10, 40, -46, 40, 38, -58, 96, 34, -96, 146, 28, -112, 190, 16, -158, 196, 0]),
            .. HairPainter.Bundle(3, [20, 0, 22, 50, 44, 20, 48, 92, 15, 72, 130, 0]),
        ])
        { Tips = "#6A9AA8" },
        Rim = "#E8FFB8",
        Lamp = new(-160, -520, 180, SKColor.Parse("#D8FF9A")),
        Pieces =
        [
            Ground.Chunk("#B8AEDC", "#8478B8", Parlour),
            Ground.Shadow(0, 190),
            Heads.BackHair(),
            Legs.Left(Slippers),
            Legs.Right(Slippers),
            Drape.Skirt("skirt", Robe, Night, (new(-56, -352), new(24, -362)), (new(-150, -66), new(112, -62)), 5, Gold),
            Drape.Skirt("panel", Plum, "#5A3A94", (new(-30, -352), new(6, -356)), (new(-56, -82), new(34, -82)), 2, Gold, Gold),
            .. Dress,
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("monocle", Jewels.Monocle),
            .. Crest,
            Heads.Wears("turban", c => Hats.Turban(c, Tone.Of(Silk))),
            Arms.Left(Wide, Hand.Soft),
            Arms.Right(Wide, Hand.Fist, Cards),
            s => s.AddLight("luck", "float", c =>
            {
                c.Halo(-168, -524, 70, Palette.Green.Light, .9f);
                Luck(c, -168, -524, 1);
            }),
            Magic.Motes("#E8FF9A", -232, -580, 5, -100, -600, 4, 226, -470, 5, 250, -300, 4, -226, -400, 4),
        ],
        CutIn = new()
        {
            Pose = CutIn.LookRight(-2, 7, 1.5f, new(30, 126, 62, 84, 0, 1.3f)),
            Face = Knowing with { Lid = .04f, Slant = .14f },
            Focus = new(100, 0),
            Pieces =
            [
                Heads.BackHair(), .. Dress, Heads.Face(), Heads.FrontHair(), Heads.Wears("monocle", Jewels.Monocle), Heads.Wears("turban", c => Hats.Turban(c, Tone.Of(Silk))),
                s => s.AddLight("front_luck", "root", c =>
                {
                    foreach (var (x, y, size) in new[] { (20f, -46f, .7f), (182f, 40f, .8f), (178f, -58f, .6f), (10f, 30f, .5f) }) Luck(c, x, y, size);
                }),
                Arms.Right(Wide, Hand.Fist, new(Props.Cards, 14, 1.05f, .003f)),
            ],
        },
    };

    /// <summary>Four leaves.</summary>
    private static void Luck(SKCanvas c, float x, float y, float size) => c.At(x, y, size, () =>
    {
        using var stem = Ribbon.Flow(0, 4, 3, 6, 24, 3, 18, 38, 2);
        c.Cloth(stem, Palette.Green, 1.6f);
        foreach (float turn in new[] { 45f, 135f, 225f, 315f }) c.At(0, 0, 1, () => c.Toy(Shape.Svg("M0,0 C-10,-8 -20,-18 -15,-28 C-10,-36 -2,-34 0,-27 C2,-34 10,-36 15,-28 C20,-18 10,-8 0,0Z"), Palette.Green, 2, 6, .4f), turn);
    });

    private void Parlour(SKCanvas c)
    {
        using (var rug = Shape.Oval(-6, -4, 160, 21)) c.Cloth(rug, Tone.Of(Plum), 1.8f, .3f);
        using (var ring = Shape.Oval(-6, -4, 142, 17)) c.Rim(ring, Tone.Of(Gold).Base, 2.6f);
        c.At(184, -30, 1, () =>
        {
            c.Cloth(Shape.Svg("M-46,22 C-40,0 40,0 46,22 C40,38 -40,38 -46,22Z"), Tone.Of("#D8506A"));
            c.Metal(Shape.Svg("M-24,10 C-20,-4 20,-4 24,10 L28,18 L-28,18Z"), Palette.Gold);
            c.Halo(0, -24, 56, Palette.Green.Light, .7f);
            c.Toy(Shape.Oval(0, -24, 31, 31), Tone.Of("#9AF0D0"), 2.2f, 12, .5f);
            Luck(c, 0, -22, .5f);
        });
    }
}
