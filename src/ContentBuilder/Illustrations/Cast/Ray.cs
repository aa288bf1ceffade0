using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The keeper's son of Saltbell Bay. The lighthouse is being painted, so he stands in for it.</summary>
internal sealed record Ray
{
    public static readonly Illustration Picture = new Ray().Paint();

    /// <summary>Ships three seas away have asked him to turn it down a little.</summary>
    public static readonly Illustration Awakened = new Ray { Stripe = "#E8434A", Lamp = Beacons.GrandLamp, Lens = new(Beacons.GrandLens, 18, .94f) }.Paint().Awaken(Glories.Sun("#FFD24A"), 1.16f, cape: Capes.Of("#2F8FE8", "#FFD24A", -150, 130, -80)) with { Rim = "#FFF6C0" };

    private const string White = "#FFFDF4";

    private string Stripe { get; init; } = "#FFC42E";
    private Action<SKCanvas> Lamp { get; init; } = Beacons.Lamp;
    private Held Lens { get; init; } = new(Beacons.Lens, 18, .98f);

    private Sleeve Coat => new() { Color = White, Reach = .9f, Flare = 1.4f, Cuff = Stripe, HasSeam = true };
    private static Legwear Boots => new("#3A5FA8", .6f) { Trousers = "#4A6FB8", Cuff = White };
    private static Features Bright => new() { Skull = Skull.Long, Skin = "#8E5A3C", Eyes = "#2FA8D8", Lashes = "#3A2228", Brows = "#3A2A34", EyeHigh = 15.6f, EyeWide = 14.4f, Mouth = Mouth.Grin, BrowWidth = 3, Nose = Nose.Snub, Slant = .04f };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Heads.Neck(),
        Drape.Worn("tower", Stuff.Cloth, White, "M-20,-8 C-32,4 -44,10 -50,20 C-54,60 -58,120 -66,196 C-70,226 -72,240 -74,256 C-36,276 36,276 74,256 C72,240 70,226 66,196 C58,120 54,60 50,20 C44,10 32,4 20,-8Z", [[-26, 150, -32, 200, -36, 250], [24, 150, 32, 200, 36, 250]]),
        s => s.Add("stripes", "body", c =>
        {
            using var coat = s.Body.Bend("M-50,20 C-54,60 -58,120 -66,196 C-70,226 -72,240 -74,256 C-36,276 36,276 74,256 C72,240 70,226 66,196 C58,120 54,60 50,20Z");
            c.Inside(coat, () =>
            {
                foreach (float y in new[] { 44f, 112f, 180f })
                {
                    using var ring = s.Body.Bend(FormattableString.Invariant($"M-90,{y} C-30,{y + 14} 30,{y + 14} 90,{y} L90,{y + 34} C30,{y + 48} -30,{y + 48} -90,{y + 34}Z"));
                    c.Fade(ring, Tone.Of(Stripe).Base, Tone.Of(Stripe).Shade);
                }

                Studio.Shade(c, coat, Tone.Of("#D8B080").Deep.Fade(.45f), 16, .3f);
            });
        }),
        Wardrobe.Badge("door", "body", 2, 214, static c =>
        {
            c.Cloth(Shape.Svg("M-15,30 L-15,-6 C-15,-24 15,-24 15,-6 L15,30Z"), Palette.Wood, 1.9f);
            c.Metal(Shape.Oval(8, 8, 3, 3), Palette.Gold, 1.2f);
        }),
        Wardrobe.Badge("window", "chest", 2, 94, static c =>
        {
            c.Cloth(Shape.Svg("M-11,14 L-11,-4 C-11,-17 11,-17 11,-4 L11,14Z"), Palette.Blue, 1.9f);
            c.Line("M0,-14 L0,14 M-11,2 L11,2", SKColors.White, 2.4f);
        }),
    ];

    private Illustration Paint() => new("u029", "Ray", Element.Yellow)
    {
        Build = new(.94f, 1, .96f, .94f),
        Pose = new()
        {
            Head = new(0, -446),
            HeadTilt = 4,
            HeadSize = 1.46f,
            Neck = new(0, -358),
            Waist = new(-4, -276),
            Crotch = new(0, -198),
            Shoulders = -4,
            Pelvis = 4,
            LeftArm = new(-96, -316, -84, -248, -20, 1.04f),
            RightArm = new(100, -332, 134, -396, 0, 1.06f),
            LeftLeg = new(-34, -112, -44, -36, 172),
            RightLeg = new(36, -112, 48, -36, 8),
        },
        Face = Bright,
        Hair = new("#4A3446", Hair.PlainCap,
        [
            [-8, -50, 13, -40, -46, 13, -54, -14, 11, -52, 14, 8, -45, 32, 0], [20, -50, 12, 46, -42, 12, 57, -14, 10, 54, 14, 7, 47, 30, 0], [-2, -50, 12, -24, -40, 13, -36, -20, 9, -40, -6, 0], [14, -50, 12, 32, -40, 12, 40, -20, 8, 40, -6, 0], [4, -50, 12, 0, -38, 13, -10, -20, 9, -16, -6, 0], [10, -50, 11, 18, -38, 12, 20, -20, 8, 16, -6, 0],
        ],
        [[-10, -10, 40, -46, 6, 20, -60, 24, 0], [16, -10, 36, 48, 6, 18, 62, 22, 0], [0, 0, 40, 0, 24, 28, 4, 42, 0]])
        { Tips = "#7A5A74" },
        Rim = "#FFF2B0",
        Pieces =
        [
            Ground.Chunk("#B8C4D8", "#7E8CAE", Reef),
            Ground.Shadow(0, 150),
            s => s.AddGlow("light", "float", static c => c.Halo(6, -556, 150, Palette.Sun, .95f)),
            Heads.BackHair(),
            Legs.Left(Boots),
            Legs.Right(Boots),
            .. Dress,
            Arms.Left(Coat, Hand.Fist),
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("lamp", Lamp),
            Arms.Right(Coat, Hand.Fist, Lens),
            Magic.Motes("#FFF4B0", -190, -540, 5, -226, -380, 4, 240, -300, 5, 250, -640, 4, -110, -640, 4),
        ],
        CutIn = new()
        {
            Pose = CutIn.LookRight(8, 4, 1.36f, new(20, 122, 40, 80, 0, 1.2f)),
            Face = Bright with { Slant = .18f, Mouth = Mouth.Teeth },
            Focus = new(120, -8),
            Pieces =
            [
                Heads.BackHair(), .. Dress, Heads.Face(), Heads.FrontHair(), Heads.Wears("lamp", Beacons.Lamp),
                s => s.AddLight("front_beam", "root", static c =>
                {
                    c.Halo(120, -4, 130, Palette.Sun, .9f);
                    c.At(120, -8, 1, () => Beacons.Beam(c, 150, 90), -4);
                }),
                Arms.Right(Coat, Hand.Fist, new(Beacons.Lens, 46, .98f)),
            ],
        },
    };

    /// <summary>A gull has taken the best seat.</summary>
    private static void Reef(SKCanvas c)
    {
        foreach (var (x, y, w, h) in new[] { (-190f, -6f, 40f, 26f), (-148f, 6f, 26f, 15f), (184f, -12f, 44f, 34f), (226f, 4f, 22f, 13f) }) c.Cloth(Shape.Svg(FormattableString.Invariant($"M{x - w},{y + 8} C{x - w},{y - (h * .6f)} {x - (w * .4f)},{y - h} {x},{y - h} C{x + (w * .5f)},{y - h} {x + w},{y - (h * .5f)} {x + w},{y + 8} C{x + (w * .4f)},{y + 14} {x - (w * .4f)},{y + 14} {x - w},{y + 8}Z")), Palette.Stone);
        c.At(186, -62, 1.15f, () =>
        {
            c.Line("M-5,14 L-6,26 M5,14 L5,26", Palette.Gold.Line, 3.4f);
            c.Cloth(Shape.Svg("M-24,-4 C-26,-28 -2,-32 4,-16 C20,-14 34,-6 40,4 C26,14 2,20 -12,14 C-20,10 -24,4 -24,-4Z"), Palette.Snow);
            c.Cloth(Shape.Svg("M2,-6 C18,-8 30,0 38,6 C24,12 8,8 2,-6Z"), Palette.Stone, 1.6f);
            c.Cloth(Shape.Svg("M-23,-12 L-38,-8 L-23,-4Z"), Palette.Gold, 1.6f);
            c.Flat(Shape.Oval(-13, -14, 2.8f, 3.2f), Palette.Ink);
        });
        c.At(-190, -40, 1, () => c.Cloth(Shape.Star(0, 6, 20, 10, 5, 5), Tone.Of("#FF8A6A"), 1.8f), 14);
    }
}
