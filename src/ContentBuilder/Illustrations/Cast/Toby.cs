using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The hooded archer never misses, and never says what he aimed at.</summary>
internal sealed record Toby
{
    public static readonly Illustration Picture = new Toby().Paint();

    /// <summary>The forest has made him its stag, and aims with him.</summary>
    public static readonly Illustration Awakened = new Toby { Moss = "#178F5E", Sand = "#FFD86A", Bark = "#7A4A38", Limbs = Treasures.LeafBow, Crest = [Heads.Wears("crest", Crests.Antlers)] }.Paint().Awaken(Glories.Petals("#8ADF5A", "#FFD24A")) with { Rim = "#F4FFB0" };

    private string Moss { get; init; } = "#55B046";
    private string Sand { get; init; } = "#F4DCA0";
    private string Bark { get; init; } = "#8A5E44";
    private Action<SKCanvas>? Limbs { get; init; }
    private Action<Stage>[] Crest { get; init; } = [];

    private Sleeve Sleeve => new() { Color = Sand, Reach = .8f, Flare = 1.1f, Bracer = "#A8643E", Glove = "#7A4A38" };
    private Legwear Boots => new(Bark, .8f) { Trousers = "#6A8A4E", Cuff = Sand };
    private static Features Sharp => new() { Skull = Skull.Heart, Skin = "#FFD6B4", Eyes = "#3FA050", Lashes = "#6A3A22", Brows = "#C88A2E", EyeHigh = 12, EyeWide = 14.6f, Slant = .2f, Lid = .08f, Mouth = Mouth.Smirk, IsElf = true, BrowWidth = 2.8f, Iris = .94f, Nose = Nose.Straight };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Wardrobe.Shirt(Moss, Sand),
        Drape.Worn("baldric", Stuff.Cloth, Bark, "M-48,22 L-36,10 C-10,44 16,76 38,98 L36,114 C6,90 -24,56 -48,22Z"),
        Wardrobe.Belt(Bark),
    ];

    private Illustration Paint() => new("u008", "Toby", Element.Green)
    {
        Build = new(.98f, 1.02f, .94f, .98f),
        Pose = new()
        {
            Head = new(-14, -530),
            HeadTilt = 3,
            HeadSize = 1.4f,
            Neck = new(-22, -446),
            Waist = new(-14, -354),
            Crotch = new(-10, -260),
            Shoulders = -6,
            Pelvis = 8,
            LeftArm = new(-124, -438, -62, -426, 0),
            RightArm = new(74, -446, 136, -452, 0, 1.14f),
            LeftLeg = new(-72, -152, -112, -36, 176),
            RightLeg = new(62, -164, 78, -36, 4, 1.08f),
        },
        Face = Sharp,
        Hair = new("#F4BE4E", Hair.PlainCap,
        [
            [-6, -50, 12, -34, -42, 13, -44, -18, 10, -50, 8, 0], [18, -50, 11, 38, -40, 12, 45, -18, 9, 44, 8, 0], [4, -50, 12, -12, -40, 14, -24, -16, 10, -38, 4, 0], [12, -50, 12, 22, -38, 13, 22, -16, 9, 10, 4, 0], [6, -50, 11, 4, -38, 13, -4, -16, 9, -18, 2, 0],
        ], [[0, 0, 36, 0, 22, 30, 4, 42, 0]])
        { Tips = "#FFE08A" },
        Rim = "#E8FFB0",
        Pieces =
        [
            Ground.Turf(Wood),
            Ground.Shadow(-10, 220),
            Drape.Hanging("cape", "chest", Moss, new(-20, -430), new(-120, -210),
                "M-60,-452 C-100,-420 -130,-360 -160,-320 C-190,-286 -204,-250 -214,-214 C-186,-224 -172,-204 -160,-184 C-136,-202 -116,-190 -98,-166 C-70,-190 -30,-200 10,-214 C40,-290 40,-380 16,-446Z", [[-60, -420, -110, -320, -180, -230], [-40, -400, -70, -300, -110, -190], [-10, -380, -20, -290, -40, -200]], Sand),
            s => s.Add("quiver", "chest", Quiver),
            s => s.Add("hood_back", "head", s.OnHead(HoodBack)),
            Legs.Left(Boots),
            Legs.Right(Boots),
            .. Dress,
            Arms.Left(Sleeve, Hand.Fist),
            s => s.AddFlat("string", "arm", static c => c.Line("M118,-604 L-46,-426 L112,-290", SKColors.White.Fade(.95f), 2)),
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("hood", c => Hats.Hood(c, Tone.Of(Moss))),
            s => s.Add("bow", "arm", Bow),
            .. Crest,
            Arms.Right(Sleeve, Hand.Fist),
            Magic.Motes("#E8FFA0", 236, -560, 5, 220, -300, 4, -226, -480, 5, -200, -150, 4),
        ],
        CutIn = new()
        {
            Pose = CutIn.LookRight(-12, 3, 1.54f, new(20, 110, 60, 66, 0, 1.3f)),
            Face = Sharp with { Slant = .26f, Lid = .1f, Winks = true },
            Focus = new(124, 4),
            Pieces =
            [
                s => s.Add("hood_back", "head", s.OnHead(HoodBack)), .. Dress, Heads.Face(), Heads.FrontHair(), Heads.Wears("hood", c => Hats.Hood(c, Tone.Of(Moss))),
                s => s.AddLight("front_arrows", "root", c =>
                {
                    foreach (var (x, y, turn, size) in new[] { (38f, -34f, 76f, .86f), (44f, 8f, 90f, 1), (38f, 48f, 104f, .86f) }) new Held(Arrow, turn, size, .0046f, .24f).Draw(c, x, y);
                }),
            ],
        },
    };

    /// <summary>With a long tip that the wind has, and a feather.</summary>
    private void HoodBack(SKCanvas c)
    {
        var t = Tone.Of(Moss);
        using (var feather = Ribbon.Flow(38, -60, 4, 52, -92, 11, 64, -118, 9, 66, -138, 0)) c.Cloth(feather, Palette.Red, 1.7f);
        c.Fold(Palette.Red, 1.6f, 40, -64, 54, -98, 64, -128);
        using (var tip = Ribbon.Flow(14, -84, 16, -20, -104, 17, -62, -110, 12, -98, -88, 0)) c.Cloth(tip, t, 1.8f);
        Hats.HoodBack(c, t);
    }

    private static void Arrow(SKCanvas c)
    {
        using (var shaft = Ribbon.Of(0, 40, 2.8f, 0, -120, 2.8f)) c.Cloth(shaft, Palette.Wood, 1.6f);
        foreach (int side in new[] { -1, 1 }) c.Cloth(Shape.Svg(FormattableString.Invariant($"M0,10 L{side * 12},24 L{side * 12},50 L0,38Z")), Palette.Red, 1.6f);
        c.Metal(Shape.Svg("M0,-160 L14,-120 L0,-128 L-14,-120Z"), Palette.Steel, 1.9f);
    }

    private void Bow(SKCanvas c)
    {
        if (Limbs is null) PlainBow(c);
        else c.At(150, -447, .92f, () => Limbs(c));
        new Held(Arrow, 96, 1.14f, .0012f, 1.06f).Draw(c, -10, -428);
    }

    private static void PlainBow(SKCanvas c)
    {
        using var wood = Ribbon.Flow(112, -610, 2.6f, 128, -590, 5, 168, -530, 7.6f, 160, -450, 8.4f, 164, -370, 7.6f, 122, -304, 5, 106, -284, 2.6f);
        c.Cloth(wood, Tone.Of("#C8803E"), 2.2f);
        foreach (float y in new[] { -500f, -404f }) c.Metal(Shape.Box(153, y, 18, 11, 4), Palette.Gold, 1.5f);
    }

    private void Quiver(SKCanvas c) => c.At(-66, -440, 1, () =>
    {
        foreach (var (x, lean) in new[] { (-10f, -8f), (2f, 2f), (13f, 10f) })
            c.At(x, -24, .9f, () => c.Cloth(Shape.Svg("M0,10 L-9,-4 L-9,-30 L0,-20 L9,-30 L9,-4Z"), Palette.Red, 1.8f), lean);
        using var tube = Shape.Svg("M-20,-24 L20,-24 L15,90 C8,96 -8,96 -15,90Z");
        c.Cloth(tube, Tone.Of(Bark));
        c.Metal(Shape.Box(-23, -30, 46, 12, 4), Palette.Gold, 1.7f);
    }, -30);

    private static void Wood(SKCanvas c)
    {
        using var stump = Shape.Svg("M138,-48 L212,-48 C212,-24 218,-8 230,4 C200,14 150,14 124,4 C134,-8 138,-24 138,-48Z");
        c.Cloth(stump, Palette.Wood);
        c.Cloth(Shape.Oval(175, -48, 37, 9), Tone.Of("#F2D09A"), 1.8f);
        c.Rim(Shape.Oval(175, -48, 22, 5), Palette.Wood.Shade, 1.6f);
        foreach (var (x, y, size) in new[] { (-196f, 0f, 1f), (-168f, 6f, .66f) })
            c.At(x, y, size, () =>
            {
                c.Cloth(Shape.Svg("M-8,0 L-6,-26 L6,-26 L8,0Z"), Palette.Cream, 1.8f);
                using var cap = Shape.Svg("M-26,-22 C-26,-48 26,-48 26,-22 C14,-16 -14,-16 -26,-22Z");
                c.Cloth(cap, Palette.Red);
                foreach (var (dx, dy) in new[] { (-11f, -29f), (4f, -35f), (14f, -26f) }) c.Flat(Shape.Oval(dx, dy, 3.6f, 3), SKColors.White);
            });
        Ground.Tuft(c, -90, 10, 1, Palette.Green);
    }
}
