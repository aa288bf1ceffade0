using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The moon thief on a ridge, with somebody else's light on her fingertips.</summary>
internal sealed record Nyx
{
    public static readonly Illustration Picture = new Nyx().Paint();

    /// <summary>The moon has noticed what is missing, and lets her keep it.</summary>
    public static readonly Illustration Awakened = new Nyx { Plum = "#43288E", Night = "#2A1E66", Pink = "#FF5AA8", Violet = "#B070FF", Dagger = new(Treasures.MoonSickle, -150, .94f, .001f, .84f), Crest = [Heads.Wears("crest", Crests.ThiefsMoon)] }.Paint().Awaken(Glories.Stars("#FFD86A", "#C08AFF"), 1.1f, [-4, 0, 36, -34, 50, 36, -40, 110, 30, -74, 160, 16, -60, 206, 0]) with { Rim = "#FFB8F0" };

    private Action<Stage>[] Crest { get; init; } = [];
    private Held Dagger { get; init; } = new(Blades.MoonDagger, -134, 1.34f, .0034f, .56f);
    private string Plum { get; init; } = "#5B3FA8";
    private string Night { get; init; } = "#3E3072";
    private string Pink { get; init; } = "#FF8AD0";
    private string Violet { get; init; } = "#9A66F0";

    private Sleeve Glove => new() { Color = Plum, Reach = .4f, Flare = 1.12f, Cuff = Pink, Glove = "#4A3888", GloveCuff = Pink };
    private Legwear Boots => new(Night, 1.34f) { Trousers = "#7A5AC0", Cuff = Pink };
    private static Features Sly => new() { Skull = Skull.Heart, Skin = "#FFE0CC", Eyes = "#F0509A", Lashes = "#3E2A66", Brows = "#5A3A9E", EyeHigh = 12.8f, EyeWide = 15.4f, Slant = .2f, HasLongLashes = true, Mouth = Mouth.Smirk, HasCatPupils = true };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Heads.Neck(),
        Drape.Worn("tunic", Stuff.Cloth, Plum, "M-18,-8 C-28,6 -42,8 -48,18 C-50,34 -46,52 -42,66 C-37,84 -33,96 -32,108 C-36,130 -46,156 -58,186 L-32,180 L-18,206 L4,182 L26,208 L38,178 L60,184 C48,154 36,130 32,108 C33,96 37,84 42,66 C46,52 50,34 48,18 C42,8 28,6 18,-8Z", [[-20, 60, -14, 84, -20, 104], [22, 56, 16, 80, 20, 104]], Pink),
        Wardrobe.Belt("#8A4A5A", static c => c.Metal(Shape.Svg("M4,-14 C-14,-14 -18,8 -4,14 C4,17 12,12 14,6 C2,10 -6,0 4,-14Z"), Palette.Gold, 1.8f)),
        Wardrobe.Scarf(Pink),
    ];

    private Illustration Paint() => new("u005", "Nyx", Element.Purple)
    {
        Build = Build.Slim,
        Pose = new()
        {
            Head = new(-58, -478),
            HeadTilt = -9,
            HeadSize = 1.5f,
            LooksLeft = true,
            Neck = new(-36, -390),
            Waist = new(0, -310),
            Crotch = new(26, -228),
            Shoulders = -14,
            Pelvis = 12,
            LeftArm = new(-112, -362, -124, -298, 6, 1.36f),
            RightArm = new(66, -418, 116, -470, 0),
            LeftLeg = new(-76, -212, -52, -98, 170, 1.12f),
            RightLeg = new(104, -156, 158, -62, 12),
        },
        Face = Sly,
        Hair = new(Violet, Hair.PlainCap,
        [
            [-10, -50, 11, -42, -46, 13, -56, -16, 9, -50, 22, 6, -56, 44, 0],
            [22, -50, 10, 46, -42, 12, 57, -12, 8, 52, 20, 5, 56, 40, 0],
            [-2, -50, 12, -30, -42, 13, -40, -18, 9, -42, 6, 0],
            [14, -50, 11, 34, -42, 12, 40, -20, 8, 36, 2, 0],
            [4, -50, 12, -8, -42, 13, -16, -18, 9, -12, 4, 0],
            [8, -50, 11, 16, -40, 12, 16, -20, 8, 10, 0, 0],
        ],
        [[0, 0, 44, 0, 20, 40, 4, 40, 20, 4, 46, 0]])
        { Tips = "#FF9ADA" },
        Rim = "#D8B8FF",
        Lamp = new(156, -546, 220, SKColor.Parse("#F4B0FF")),
        CutIn = new()
        {
            Pose = CutIn.LookLeft(-18, -10, 1.6f, new(-16, 106, -36, 58, 0, 1.4f)),
            Face = Sly with { Winks = true, Mouth = Mouth.Fang },
            Focus = new(-120, 10),
            Pieces =
            [
                Heads.Tail("tail", 5, -30, -48, 9, -66, -70, 18, -110, -50, 22, -150, -20, 14, -180, -30, 0), Heads.BackHair(), .. Dress, Heads.Face(), Heads.FrontHair(),
                Heads.Wears("ears", c => Jewels.CatEars(c, Tone.Of(Violet), Tone.Of("#FFB0D8"))),
                s => s.AddLight("front_slash", "root", c =>
                {
                    Magic.Slash(c, -104, -22, .95f, -34, Palette.Purple);
                    Magic.Slash(c, -92, 22, .8f, -22, Palette.Purple);
                }),
                Arms.Left(Glove, Hand.Fist, new(Blades.MoonDagger, -72, 1.2f, .0046f, .5f)),
            ],
        },
        Pieces =
        [
            Roof,
            Heads.Tail("tail", 5, -30, -48, 9, -66, -92, 20, -120, -104, 25, -168, -62, 22, -196, -54, 13, -226, -84, 0),
            Heads.Tail("tail2", 5, 44, -34, 9, 78, -42, 18, 98, 0, 21, 88, 48, 17, 98, 84, 10, 124, 92, 0),
            Heads.BackHair(),
            Drape.Flying("scarf", "chest", Pink, -10, -384, 14, 60, -366, 17, 118, -322, 21, 176, -338, 22, 228, -306, 21, 284, -326, 18),
            Drape.Flying("scarf2", "chest", "#F06AC0", -6, -378, 12, 50, -340, 15, 92, -280, 18, 142, -268, 18, 186, -226, 17, 232, -236, 15),
            Arms.Right(Glove, Hand.Soft),
            Legs.Right(Boots),
            Drape.Worn("shorts", Stuff.Cloth, Night, "M-34,110 C-42,136 -46,152 -47,178 C-40,200 -14,206 0,198 C14,206 40,200 47,178 C46,152 42,136 34,110Z"),
            Legs.Left(Boots),
            .. Dress,
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("ears", c => Jewels.CatEars(c, Tone.Of(Violet), Tone.Of("#FFB0D8"))),
            .. Crest,
            Arms.Left(Glove, Hand.Fist, Dagger),
            s => s.AddLight("glim", "arm", c =>
            {
                c.Halo(156, -546, 62, Palette.Purple.Light, .9f);
                c.At(156, -546, 1, () => c.Toy(Shape.Round(7, (0, -30), (25, 0), (0, 30), (-25, 0)), Palette.Purple, 2.2f, 10, .8f), 12);
                c.Flat(Shape.Oval(148, -556, 5, 4), SKColors.White);
            }),
            Magic.Motes("#E7A8FF", 210, -560, 5, 110, -590, 4, 190, -500, 4, -230, -420, 4, 236, -440, 3),
        ],
    };

    private static void Roof(Stage s) => s.Add("ground", "root", c =>
    {
        Tone tile = Tone.Of("#5A78C8"), dark = Tone.Of("#4A5AA8");
        Chimney(c);
        using var slope = Shape.Svg("M-150,-74 L176,-66 C200,-30 226,10 240,40 C160,52 -160,52 -232,42 C-216,4 -184,-40 -150,-74Z");
        c.Cloth(slope, dark, 2.4f);
        for (int row = 4; row >= 0; row--)
            for (int i = 0; i < 11; i++)
            {
                float y = -70 + (row * 23), half = 164 + (row * 16), x = -half + ((i + (row % 2 * .5f)) * half / 5);
                if (x > half - 14) continue;
                using var plate = Shape.Svg(FormattableString.Invariant($"M{x - 1},{y - 8} L{x + (half / 5) + 1},{y - 8} L{x + (half / 5)},{y + 14} C{x + (half / 6.2f)},{y + 29} {x + (half / 25)},{y + 29} {x},{y + 14}Z"));
                c.Inside(slope, () => c.Cloth(plate, (i + (row * 3)) % 5 == 0 ? Tone.Of("#7A90DC") : tile, 1.4f, .3f));
            }

        Dormer(c);
        for (int i = 0; i < 8; i++)
        {
            using var ridge = Shape.Box(-158 + (i * 42), -86 + (i * 1.1f), 47, 22, 10);
            c.Cloth(ridge, Tone.Of("#7A90DC"), 2);
        }
    });

    /// <summary>Somebody is still awake, and has not noticed.</summary>
    private static void Dormer(SKCanvas c) => c.At(62, -14, 1, () =>
    {
        c.Halo(0, 0, 70, Palette.Yellow.Base, .4f);
        using var wall = Shape.Svg("M-34,34 L-32,-8 C-20,-30 20,-30 32,-8 L34,34Z");
        c.Cloth(wall, Tone.Of("#F2D8C0"));
        using var pane = Shape.Svg("M-20,28 L-20,-4 C-14,-18 14,-18 20,-4 L20,28Z");
        c.Glow(pane, Palette.Yellow, 5);
        c.Line("M0,-14 L0,28 M-20,8 L20,8", Palette.Wood.Line, 3);
        using var hood = Ribbon.Flow(-46, 2, 6, -30, -24, 7, 0, -36, 7.5f, 30, -24, 7, 46, 2, 6);
        c.Cloth(hood, Tone.Of("#7A90DC"));
    });

    private static void Chimney(SKCanvas c)
    {
        Tone brick = Tone.Of("#C8705A");
        using var stack = Shape.Round(4, (-196, -40), (-192, -132), (-148, -134), (-144, -50));
        c.Cloth(stack, brick);
        c.Inside(stack, () => c.Line("M-200,-112 L-140,-114 M-200,-92 L-140,-94 M-200,-72 L-140,-74 M-172,-132 L-172,-113 M-182,-112 L-182,-93 M-160,-112 L-160,-93 M-172,-92 L-172,-73", brick.Deep.Fade(.6f), 2));
        c.Cloth(Shape.Round(5, (-202, -130), (-200, -148), (-140, -150), (-138, -132)), Tone.Of("#E09A78"));
        foreach (var (x, y, r, fade) in new[] { (-172f, -166f, 13f, .55f), (-184f, -188f, 17f, .4f), (-176f, -216f, 21f, .26f) }) c.Flat(Shape.Oval(x, y, r, r * .9f), SKColors.White.Fade(fade), 4);
    }
}
