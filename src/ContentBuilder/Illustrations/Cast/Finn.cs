using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The harbour boy has fought three pirates, two of them yesterday.</summary>
internal sealed record Finn
{
    public static readonly Illustration Picture = new Finn().Paint();

    /// <summary>Admiral of a fleet of one barrel, and the sea salutes.</summary>
    public static readonly Illustration Awakened = new Finn { Navy = "#2446B8", Coral = "#E8304A", Hat = Crests.Bicorne, Blade = new(Treasures.WaveSabre, -34, 1.02f) }.Paint().Awaken(Glories.Wings("#8FDCFF"), 1.1f, [-20, -6, 16, -64, 0, 20, -96, 40, 19, -130, 60, 12, -156, 44, 0], Capes.Of("#D82A48", "#FFD24A", -120, 180, -96, -50)) with { Rim = "#E0F8FF" };

    private string Navy { get; init; } = "#3E62C0";
    private const string White = "#FFFFFF", Jacket = "#3C7BD8", Sash = "#2FB0FF";
    private string Coral { get; init; } = "#FF6058";
    private Action<SKCanvas> Hat { get; init; } = static c => Hats.Bandana(c, Tone.Of("#FF6058"));
    private Held Blade { get; init; } = new(Blades.Cutlass, -44, 1.16f, .0016f, .8f);

    private Sleeve Rolled => new() { Color = Jacket, Reach = .44f, Flare = 1.25f, Cuff = White };
    private Legwear Boots => new("#7A4E40", .5f) { Trousers = Navy, Cuff = "#FFD98A" };
    private static Features Cheeky => new() { Skull = Skull.Round, Skin = "#F6BE94", Eyes = "#22A8CC", Lashes = "#2A3260", Brows = "#2E3E7E", EyeHigh = 15, EyeWide = 14.6f, Mouth = Mouth.Tongue, Winks = true, BrowWidth = 2.8f, Nose = Nose.Snub };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Heads.Neck(),
        Wardrobe.Shirt(White),
        s => s.Add("stripes", "chest", c =>
        {
            using var shirt = s.Body.Bend("M-44,30 L44,30 L36,104 C38,130 42,150 46,177 C30,194 -30,194 -46,177 C-42,150 -38,130 -36,104Z");
            c.Inside(shirt, () =>
            {
                for (int i = 0; i < 9; i++)
                {
                    float y = 34 + (i * 15);
                    using var stripe = s.Body.Bend(FormattableString.Invariant($"M-60,{y} C-20,{y + 8} 20,{y + 8} 60,{y} L60,{y + 7} C20,{y + 15} -20,{y + 15} -60,{y + 7}Z"));
                    c.Fade(stripe, Tone.Of(Navy).Base, Tone.Of(Navy).Shade);
                }
            });
        }),
        Drape.Worn("jacket", Stuff.Cloth, Jacket, "M-18,-6 C-30,8 -40,10 -47,20 C-51,36 -47,54 -44,68 C-40,84 -38,96 -37,108 C-39,126 -43,142 -46,158 L-22,164 C-24,130 -26,60 -12,8Z", null, White),
        Drape.Worn("jacket2", Stuff.Cloth, Jacket, "M18,-6 C30,8 40,10 47,20 C51,36 47,54 44,68 C40,84 38,96 37,108 C39,126 43,142 46,158 L22,164 C24,130 26,60 12,8Z", null, White),
    ];

    private Illustration Paint() => new("u012", "Finn", Element.Blue)
    {
        Build = new(.98f, 1.02f, .94f, .98f),
        Pose = new()
        {
            Head = new(24, -496),
            HeadTilt = 9,
            HeadSize = 1.48f,
            LooksLeft = true,
            Neck = new(12, -410),
            Waist = new(-8, -324),
            Crotch = new(-8, -240),
            Shoulders = 10,
            Pelvis = -8,
            LeftArm = new(-96, -384, -140, -344, 0, 1.26f),
            RightArm = new(110, -380, 70, -322, 0),
            LeftLeg = new(-78, -202, -76, -112, 176, 1.1f),
            RightLeg = new(34, -136, 56, -36, 6),
        },
        Face = Cheeky,
        Hair = new("#3E5498", Hair.PlainCap,
        [
            [-8, -50, 12, -36, -42, 13, -48, -18, 9, -60, 4, 0], [22, -50, 11, 46, -38, 12, 56, -12, 8, 62, 16, 0], [0, -50, 12, -22, -40, 13, -32, -16, 9, -46, 2, 0], [14, -50, 12, 32, -38, 12, 38, -16, 8, 34, 2, 0], [8, -50, 11, 4, -38, 13, 0, -14, 9, -12, 4, 0],
        ],
        [[10, 0, 24, 50, 16, 16, 70, 24, 10, 96, 20, 0], [10, 10, 22, 40, 38, 15, 56, 50, 9, 80, 56, 0], [-10, 10, 24, -46, 24, 15, -62, 36, 9, -84, 36, 0], [0, 10, 30, 0, 34, 20, 4, 56, 0]])
        { Tips = "#6A90DC" },
        Pieces =
        [
            Ground.Deck("#D8A070", "#A8704A", Pier),
            Ground.Shadow(30, 140),
            Heads.BackHair(),
            Legs.Right(Boots),
            Legs.Left(Boots),
            .. Dress,
            Wardrobe.Belt(Sash),
            Drape.Flying("sash", "body", Sash, 20, -306, 8, 60, -280, 11, 104, -274, 13, 146, -240, 12, 180, -244, 10),
            Arms.Right(Rolled, Hand.Fist, new(Hook, 74, 1.1f)),
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("bandana", Hat),
            Arms.Left(Rolled, Hand.Fist, Blade),
            Magic.Motes("#D8F8FF", -246, -520, 6, 200, -520, 5, 230, -380, 4, -216, -200, 4),
        ],
        CutIn = new()
        {
            Pose = CutIn.LookLeft(-12, 6, 1.54f, new(-14, 112, -36, 66, 0, 1.3f)),
            Face = Cheeky with { Slant = .14f, Mouth = Mouth.Grin },
            Focus = new(-116, 0),
            Pieces =
            [
                Heads.BackHair(), .. Dress, Heads.Face(), Heads.FrontHair(), Heads.Wears("bandana", c => Hats.Bandana(c, Tone.Of(Coral))),
                s => s.AddLight("front_slash", "root", c =>
                {
                    Magic.Slash(c, -104, -18, 1, -36, Palette.Blue);
                    Magic.Slash(c, -100, 16, 1, 30, Palette.Blue);
                }),
                Arms.Left(Rolled, Hand.Fist, new(Blades.Cutlass, -62, 1.1f, .003f, .6f)),
            ],
        },
    };

    /// <summary>Lost by a pirate, who would like it back.</summary>
    private static void Hook(SKCanvas c)
    {
        using (var hook = Ribbon.Flow(0, -24, 5, 0, -44, 5, 18, -72, 5.4f, 42, -58, 5, 36, -36, 2)) c.Metal(hook, Palette.Steel, 2);
        c.Metal(Shape.Svg("M-14,-30 L14,-30 L10,-12 L-10,-12Z"), Palette.Gold, 1.8f);
    }

    private static void Pier(SKCanvas c)
    {
        using var barrel = Shape.Svg("M-138,-76 C-100,-84 -60,-84 -24,-76 C-14,-50 -14,-20 -24,2 C-60,12 -104,12 -138,2 C-148,-20 -148,-50 -138,-76Z");
        c.Cloth(barrel, Palette.Wood);
        c.Inside(barrel, () =>
        {
            for (int i = 0; i < 5; i++) c.Fold(Palette.Wood, 1.8f, -122 + (i * 20), -80, -124 + (i * 21), -36, -122 + (i * 20), 6);
            foreach (float y in new[] { -58f, -10f })
            {
                c.Line(FormattableString.Invariant($"M-152,{y} Q-81,{y + 10} -10,{y}"), Palette.Steel.Line, 13);
                c.Line(FormattableString.Invariant($"M-152,{y} Q-81,{y + 10} -10,{y}"), Palette.Steel.Shade, 9);
                c.Line(FormattableString.Invariant($"M-152,{y - 2} Q-81,{y + 8} -10,{y - 2}"), Palette.Steel.Light, 2.4f);
            }
        });
        c.Cloth(Shape.Oval(-81, -78, 57, 9), Tone.Of("#F2C88A"), 1.9f);
        using (var post = Ribbon.Tube(196, 4, 15, 196, -58, 14)) c.Cloth(post, Palette.Wood);
        c.Cloth(Shape.Oval(196, -58, 15, 5), Tone.Of("#F2C88A"), 1.7f);
        for (int i = 0; i < 3; i++) c.Line(FormattableString.Invariant($"M180,{-36 + (i * 8)} Q196,{-29 + (i * 8)} 212,{-36 + (i * 8)}"), Palette.Cream.Line, 8);
        for (int i = 0; i < 3; i++) c.Line(FormattableString.Invariant($"M180,{-36 + (i * 8)} Q196,{-29 + (i * 8)} 212,{-36 + (i * 8)}"), Palette.Cream.Base, 5);
    }
}
