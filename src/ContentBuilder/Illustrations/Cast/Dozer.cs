using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>Champion of all pillow fights. He has never lost one, nor stayed awake after one.</summary>
internal sealed record Dozer
{
    public static readonly Illustration Picture = new Dozer().Paint();

    /// <summary>Undefeated for a hundred nights. The geese send their regards.</summary>
    public static readonly Illustration Awakened = new Dozer { Leaf = "#2F8FE8", Cream = "#FFF0C0", Mask = Pillows.Headdress, Pillow = new(Pillows.GrandPillow, 18, 1.04f) }.Paint().Awaken(Glories.Wings("#FFE27A"), 1.1f, cape: Capes.Of("#C82A48", "#FFD24A", -180, 190, -62)) with { Rim = "#FFF6C0" };

    private string Leaf { get; init; } = "#5CBE5A";
    private string Cream { get; init; } = "#F4FFE0";
    private Action<SKCanvas> Mask { get; init; } = Pillows.Mask;
    private Held Pillow { get; init; } = new(Pillows.Pillow, 20, 1.02f);

    private Sleeve Pyjamas => new() { Color = Leaf, Reach = .74f, Flare = 1.24f, Cuff = Cream, HasSeam = true };
    private Legwear Slippers => new("#FF9AB8", .1f) { Trousers = Leaf, Stripes = Cream, Cuff = Cream, Sole = "#D8608A" };
    private static Features Drowsy => new() { Skull = Skull.Square, Skin = "#D9996A", Eyes = "#3F9E5A", Lashes = "#4A2E34", Brows = "#3E3450", EyeHigh = 11.6f, EyeWide = 12.4f, Lid = .34f, Mouth = Mouth.Smile, BrowWidth = 5.4f, Slant = -.06f };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Drape.Worn("pyjamas", Stuff.Cloth, Leaf, "M-22,-8 C-34,4 -46,8 -52,22 C-54,40 -50,60 -47,76 C-45,96 -46,116 -48,136 C-50,160 -50,180 -48,198 C-28,214 28,214 48,198 C50,180 50,160 48,136 C46,116 45,96 47,76 C50,60 54,40 52,22 C46,8 34,4 22,-8Z"),
        s => s.Add("stripes", "chest", c =>
        {
            using var shirt = s.Body.Bend("M-22,-8 C-34,4 -46,8 -52,22 C-54,40 -50,60 -47,76 C-45,96 -46,116 -48,136 C-50,160 -50,180 -48,198 C-28,214 28,214 48,198 C50,180 50,160 48,136 C46,116 45,96 47,76 C50,60 54,40 52,22 C46,8 34,4 22,-8Z");
            c.Inside(shirt, () =>
            {
                foreach (float x in new[] { -38f, -23f, -8f, 8f, 23f, 38f })
                {
                    using var stripe = s.Body.Bend(FormattableString.Invariant($"M{x - 2.4f},-16 L{x + 2.4f},-16 L{x + 2.6f},214 L{x - 2.6f},214Z"));
                    c.Flat(stripe, Tone.Of(Cream).Base.Fade(.92f));
                }

                Studio.Shade(c, shirt, Tone.Of(Leaf).Deep.Fade(.5f), 20, .3f);
            });
        }),
        Drape.Worn("collar", Stuff.Cloth, Cream, "M-24,-10 C-36,0 -42,12 -38,24 L-12,44 L0,20 L12,44 L38,24 C42,12 36,0 24,-10 C10,0 -10,0 -24,-10Z"),
        Drape.Worn("belt", Stuff.Cloth, "#8A4A3E", "M-47,116 C-16,130 16,130 47,116 L48,142 C16,156 -16,156 -48,142Z"),
        Wardrobe.Badge("buckle", "body", 0, 138, static c => c.At(0, 0, 1.24f, () => Pillows.Buckle(c))),
    ];

    private Illustration Paint() => new("u032", "Dozer", Element.Green)
    {
        Build = new(1.86f, 2.1f, 1.7f, 1.66f),
        Pose = new()
        {
            Head = new(-8, -478),
            HeadTilt = -7,
            HeadSize = 1.44f,
            Neck = new(2, -402),
            Waist = new(4, -296),
            Crotch = new(0, -186),
            Shoulders = -7,
            Pelvis = 4,
            LeftArm = new(-164, -312, -104, -262, 0, 1.06f),
            RightArm = new(166, -318, 160, -398, 0, 1.08f),
            LeftLeg = new(-66, -110, -80, -40, 172, 1.06f),
            RightLeg = new(68, -110, 86, -40, 8, 1.06f),
        },
        Face = Drowsy,
        Hair = new("#4E4266", Hair.PlainCap,
        [
            [-20, -50, 12, -42, -52, 12, -58, -66, 0], [-10, -52, 13, -26, -66, 11, -32, -84, 0], [4, -54, 13, 0, -72, 11, 6, -92, 0], [18, -52, 12, 28, -68, 11, 40, -82, 0], [30, -48, 12, 46, -54, 11, 62, -64, 0], [-36, -40, 10, -50, -22, 9, -53, -4, 0], [40, -38, 10, 53, -20, 8, 55, -4, 0],
        ],
        [[-10, -10, 34, -44, 4, 16, -54, 10, 0], [16, -10, 32, 46, 4, 15, 56, 10, 0]])
        { Tips = "#7E6E9A" },
        Rim = "#F4FFC0",
        Pieces =
        [
            Ground.Deck("#D8B080", "#A87C58", Bedroom),
            Ground.Shadow(0, 280),
            Heads.BackHair(),
            Arms.Right(Pyjamas, Hand.Fist, Pillow),
            Legs.Left(Slippers),
            Legs.Right(Slippers),
            .. Dress,
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("mask", Mask),
            Arms.Left(Pyjamas, Hand.Fist),
            s => s.AddLight("feathers", "float", static c =>
            {
                foreach (var (x, y, size, turn) in new[] { (-190f, -500f, 1f, -40f), (-236f, -400f, .8f, 30f), (96f, -640f, .9f, 60f), (-120f, -610f, .8f, 100f), (256f, -300f, .9f, -70f) }) Pillows.Feather(c, x, y, size, turn);
            }),
            Magic.Motes("#F4FFC0", -236, -560, 4, 250, -420, 4),
        ],
        CutIn = new()
        {
            Pose = CutIn.LookRight(-8, -4, 1.5f, new(16, 122, 38, 78, 0, 1)),
            Face = Drowsy with { Lid = .1f, Slant = .22f, EyeHigh = 12.8f, Mouth = Mouth.Teeth },
            Focus = new(120, 0),
            Pieces =
            [
                Heads.BackHair(), .. Dress, Heads.Face(), Heads.FrontHair(), Heads.Wears("mask", Pillows.Mask),
                Arms.Right(Pyjamas, Hand.Fist, new(Pillows.Pillow, 58, .8f, .0022f, .7f)),
                s => s.AddLight("front_feathers", "root", static c =>
                {
                    foreach (var (x, y, size, turn) in new[] { (206f, -56f, 1.3f, 40f), (214f, 34f, 1.5f, 110f), (150f, 70f, 1.1f, -30f), (90f, -76f, 1f, 70f), (30f, -66f, .8f, -60f) }) Pillows.Feather(c, x, y, size, turn);
                }),
            ],
        },
    };

    /// <summary>Last night's opponent was a bolster, and the clock has seen everything.</summary>
    private static void Bedroom(SKCanvas c)
    {
        c.At(-186, -22, 1, () =>
        {
            foreach (float x in new[] { -14f, 14f }) c.Metal(Shape.Oval(x, -40, 13, 11), Palette.Gold, 1.9f);
            foreach (float x in new[] { -14f, 14f }) c.Metal(Shape.Limb(x * .8f, 18, 4, x * 1.3f, 30, 4), Palette.Steel, 1.6f);
            c.Metal(Shape.Oval(0, 0, 31, 31), Palette.Red, 2.3f);
            c.Cloth(Shape.Oval(0, 0, 23, 23), Palette.Cream, 1.6f);
            c.Line("M0,2 L0,-14 M0,2 L10,7", Palette.Ink, 3);
        }, -6);
        using var bolster = Ribbon.Of(134, 2, 15, 178, -4, 18, 220, 0, 15);
        c.Cloth(bolster, Linen());
        foreach (float x in new[] { 148f, 206f }) c.Line(FormattableString.Invariant($"M{x},-18 Q{x + 6},0 {x},16"), Palette.Blue.Base, 4);
        Pillows.Feather(c, -130, 8, .8f, 80);
    }

    private static Tone Linen() => Tone.Of("#FFF8EA");
}
