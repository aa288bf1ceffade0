using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The umbrella duellist: it may rain, but never on her.</summary>
internal sealed record Mina
{
    public static readonly Illustration Picture = new Mina().Paint();

    /// <summary>Even the storm asks her for the next dance.</summary>
    public static readonly Illustration Awakened = new Mina { Night = "#FFF2FA", Lace = "#B080F0", Lilac = "#E0B8FF", Felt = "#FFF2FA", Crest = [Heads.Wears("crest", Crests.RoseHat)], Parasol = new(Treasures.RoseRapier, -144, .92f, .001f, .58f) }.Paint().Awaken(Glories.Wings("#D8A0FF"), 1.1f, [0, 0, 36, -30, 60, 38, -28, 130, 32, -64, 184, 18, -50, 226, 0], Capes.Of("#7A24C8", "#FFD24A", -120, 190, -100, -40)) with { Rim = "#FFD8FF" };

    private string Night { get; init; } = "#54409A";
    private string Lace { get; init; } = "#F6E8FF";
    private string Lilac { get; init; } = "#CBAAF6";
    private Action<Stage>[] Crest { get; init; } = [];
    private Held Parasol { get; init; } = new(Poles.Parasol, -138, 1.08f, .0017f, .52f);
    private string Felt { get; init; } = "#54409A";

    private Sleeve Frill => new() { Color = Night, Reach = .46f, Flare = 1.4f, Cuff = Lace, Glove = "#FFFFFF", GloveCuff = Lilac };
    private Legwear Boots => new("#4A3A7E", .66f) { Trousers = "#F0E6FF", Stripes = "#8A6AD0", Cuff = Lace, HasHeel = true };
    private static Features Haughty => new() { Skull = Skull.Heart, Skin = "#FFEADC", Eyes = "#9A4AE8", Lashes = "#3E2A5E", Brows = "#A07AD8", EyeHigh = 15.4f, EyeWide = 12.6f, Lid = .26f, Slant = .14f, HasLongLashes = true, Mouth = Mouth.Smirk };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Heads.Neck(),
        Wardrobe.Bodice(Night),
        Drape.Worn("jabot", Stuff.Cloth, Lace, "M-18,-8 C-10,2 10,2 18,-8 C26,8 20,22 12,26 C20,40 14,54 0,66 C-14,54 -20,40 -12,26 C-20,22 -26,8 -18,-8Z", [[-6, 10, -4, 30, -2, 54], [8, 10, 6, 30, 4, 54]]),
        Wardrobe.Badge("brooch", "chest", 0, 8, static c => c.Cloth(Shape.Oval(0, 0, 8, 8), Palette.Purple, 1.8f)),
        Wardrobe.Belt("#8A6AD0"),
    ];

    private Illustration Paint() => new("u022", "Mina", Element.Purple)
    {
        Build = Build.Slim,
        Pose = new()
        {
            Head = new(-30, -504),
            HeadTilt = -7,
            HeadSize = 1.42f,
            LooksLeft = true,
            Neck = new(-16, -420),
            Waist = new(12, -334),
            Crotch = new(22, -244),
            Shoulders = -8,
            Pelvis = 10,
            LeftArm = new(-92, -384, -124, -338, 0, 1.14f),
            RightArm = new(84, -404, 112, -470, 0),
            LeftLeg = new(-70, -176, -84, -40, 174, 1.1f),
            RightLeg = new(98, -150, 154, -44, 8),
        },
        Face = Haughty,
        Hair = new(Lilac, Hair.PlainCap,
        [
            [-10, -50, 12, -42, -46, 13, -55, -16, 10, -50, 18, 7, -56, 44, 0], [22, -50, 11, 46, -42, 12, 57, -12, 9, 52, 18, 6, 58, 42, 0],
            [0, -50, 12, -26, -42, 13, -37, -18, 10, -40, 4, 0], [12, -50, 12, 34, -42, 12, 41, -20, 9, 40, 2, 0], [4, -50, 12, -6, -38, 13, -12, -16, 9, -10, 2, 0], [8, -50, 11, 16, -38, 12, 18, -18, 8, 16, 0, 0],
        ],
        [[0, 0, 42, 0, 22, 36, 4, 42, 20, 4, 48, 0]])
        { Tips = "#FFD0F4" },
        Rim = "#E8D0FF",
        Pieces =
        [
            Ground.Chunk("#B0A4D8", "#7E70B0", Terrace),
            Ground.Shadow(30, 230),
            Heads.Tail("tail", 5, -34, -30, 10, -72, -40, 20, -104, -6, 24, -132, 40, 20, -158, 48, 12, -184, 22, 0),
            Heads.Tail("tail2", 5, 42, -28, 9, 72, -26, 17, 82, 18, 20, 72, 64, 17, 84, 100, 10, 110, 106, 0),
            Heads.BackHair(),
            Arms.Right(Frill, Hand.Open),
            Legs.Right(Boots),
            Legs.Left(Boots),
            Drape.Skirt("petticoat", Lace, "#C8B0E8", (new(-22, -338), new(50, -326)), (new(-98, -166), new(140, -150)), 6),
            Drape.Skirt("skirt", Night, "#2E2468", (new(-24, -340), new(52, -328)), (new(-94, -190), new(134, -172)), 5, Lilac),
            .. Dress,
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("hat", c => Hats.TopHat(c, Tone.Of(Felt), Tone.Of("#A070F0"))),
            .. Crest,
            Arms.Left(Frill, Hand.Fist, Parasol),
            Magic.Motes("#F0D0FF", -230, -520, 5, 206, -520, 5, 236, -330, 4, -240, -250, 4),
        ],
        CutIn = new()
        {
            Pose = CutIn.LookLeft(4, -6, 1.34f, new(-14, 112, -36, 66, 0, 1.25f)),
            Face = Haughty with { Slant = .2f, Lid = .2f },
            Focus = new(-116, 0),
            Pieces =
            [
                Heads.Tail("tail", 5, -34, -30, 10, -72, -40, 20, -104, -6, 24, -132, 40, 0), Heads.BackHair(), .. Dress, Heads.Face(), Heads.FrontHair(), Heads.Wears("hat", static c => Hats.TopHat(c, Tone.Of("#54409A"), Tone.Of("#A070F0"))),
                s => s.AddLight("front_slash", "root", c =>
                {
                    Magic.Slash(c, -108, -10, 1, -24, Palette.Purple);
                    Magic.Slash(c, -100, 30, .8f, 160, Palette.Purple);
                }),
                Arms.Left(Frill, Hand.Fist, new(Poles.Parasol, -68, .96f, .0032f, .44f)),
            ],
        },
    };

    private static void Terrace(SKCanvas c)
    {
        using var pot = Shape.Svg("M-218,-46 L-160,-46 L-168,2 C-180,8 -198,8 -210,2Z");
        foreach (var (x, y, r) in new[] { (-206f, -68f, 19f), (-176f, -74f, 21f), (-190f, -96f, 18f) }) c.Cloth(Shape.Oval(x, y, r, r), Palette.Green, 1.9f);
        foreach (var (x, y) in new[] { (-210f, -74f), (-182f, -62f), (-172f, -86f), (-194f, -100f) }) c.Flower(x, y, 8, Tone.Of("#FF8AC4"));
        c.Cloth(pot, Tone.Of("#C8786A"));
        c.Cloth(Shape.Box(-224, -54, 70, 13, 5), Tone.Of("#C8786A"));
    }
}
