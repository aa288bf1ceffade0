using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>The candle spirit, who was part of the great wick, hands a light to whoever needs one.</summary>
internal sealed record Wick
{
    public static readonly Illustration Picture = new Wick().Paint();

    /// <summary>The flame that the Great Lantern has been waiting for.</summary>
    public static readonly Illustration Awakened = new Wick { Wax = "#B88CFF", Pale = "#FFF0DC", Ember = "#FFB52E", Light = Marvels.HeartFlame, Crest = [Heads.Wears("crest", Crests.CandleRing)] }.Paint().Awaken(Glories.Wings("#FFC24A")) with { Rim = "#FFF0B0" };

    private Action<Stage>[] Crest { get; init; } = [];
    private Action<SKCanvas>? Light { get; init; }
    private string Wax { get; init; } = "#D9BEFF";
    private string Pale { get; init; } = "#F4E6FF";
    private string Ember { get; init; } = "#FF9A2E";

    private Sleeve Melting => new() { HasSeam = true, Color = "#B792F2", Flare = 2.2f, Reach = .84f, Cuff = Pale };
    private static Features Bright => new() { Skull = Skull.Soft, Skin = "#F6E8FF", Eyes = "#FF9220", Lashes = "#6A4AA0", Brows = "#A888DC", EyeHigh = 17, EyeWide = 15, Mouth = Mouth.Heart, GazeX = .08f, Apart = 2.5f, Low = 2 };

    /// <summary>What shows below the face, on both pictures.</summary>
    private Action<Stage>[] Dress =>
    [
        Drape.Worn("bodice", Stuff.Cloth, Pale, "M-18,-6 C-28,6 -40,8 -46,20 C-48,36 -44,54 -42,68 C-42,80 -46,92 -40,98 C-32,100 -32,86 -26,88 C-20,92 -24,116 -14,118 C-4,118 -8,94 0,94 C8,94 6,128 16,128 C26,126 20,90 28,90 C34,90 32,104 40,102 C46,96 42,80 42,68 C44,54 48,36 46,20 C40,8 28,6 18,-6Z"),
        Heads.Neck(),
        Wardrobe.Badge("locket", "chest", 2, 44, c =>
        {
            c.Metal(Shape.Oval(0, 0, 15, 16), Palette.Gold);
            Magic.Flame(c, 0, 9, .24f, Tone.Of(Ember));
        }),
    ];

    private Illustration Paint() => new("u025", "Wick", Element.Purple)
    {
        Build = Build.Slim,
        Pose = new()
        {
            Head = new(-4, -446),
            HeadTilt = 7,
            HeadSize = 1.6f,
            Neck = new(-8, -360),
            Waist = new(8, -286),
            Crotch = new(4, -210),
            Shoulders = 7,
            Pelvis = -8,
            LeftArm = new(-96, -340, -138, -392, -8),
            RightArm = new(92, -304, 136, -262, -34, 1.3f),
        },
        Face = Bright,
        Hair = new(Wax, "M-50,14 C-60,-36 -40,-62 -14,-70 C-6,-78 -2,-90 2,-96 C6,-88 8,-78 18,-70 C44,-62 58,-36 49,10 C47,-6 42,-20 34,-28 C12,-38 -20,-36 -36,-20 C-44,-12 -48,0 -50,14Z",
        [
            [-14, -50, 12, -44, -44, 14, -54, -10, 11, -53, 24, 8, -53, 40, 7.5f],
            [24, -50, 12, 48, -42, 13, 55, -10, 9, 54, 14, 7, 54, 28, 6.5f],
            [-4, -50, 12, -26, -44, 14, -34, -20, 9, -36, -6, 7.5f],
            [18, -50, 12, 34, -44, 13, 40, -24, 8, 40, -12, 6.5f],
            [2, -50, 12, -8, -42, 13, -12, -24, 9, -13, -4, 8],
            [10, -50, 12, 16, -42, 12, 17, -28, 8, 17, -18, 7],
        ],
        [[-20, 0, 26, -46, 20, 18, -52, 54, 12, -52, 70, 10], [24, 0, 24, 48, 20, 14, 54, 44, 10, 54, 56, 8], [-6, 10, 26, -24, 50, 18, -26, 78, 11, -26, 88, 10]])
        { Tips = "#FFE2F0" },
        Rim = "#FFD890",
        Lamp = new(170, -300, 230, SKColor.Parse("#FFD2E0")),
        CutIn = new()
        {
            Pose = new() { Head = new(-80, 2), HeadTilt = 6, HeadSize = 1.44f, Neck = new(-86, 80), Waist = new(-90, 180), Crotch = new(-90, 280), Shoulders = 6, LeftArm = new(-6, 150, 48, 78, -4, 1.3f), RightArm = new(190, 150, 140, 78, 4, 1.3f) },
            Face = Bright with { Mouth = Mouth.Laugh },
            Focus = new(92, 0),
            Pieces =
            [
                CrownFlame(.66f), Heads.BackHair(), .. Dress, Heads.Face(), Heads.FrontHair(),
                s => s.AddLight("front_light", "root", c => c.Halo(92, 0, 120, SKColor.Parse("#FFE6A0"), .9f)),
                Arms.Left(Melting, Hand.Soft), Arms.Right(Melting, Hand.Soft),
                s => s.AddLight("front_flame", "root", c =>
                {
                    Magic.Flame(c, 92, 48, 1.5f, Tone.Of(Ember));
                    foreach (var (x, y, size) in new[] { (20f, 10f, .34f), (170f, 0f, .4f), (152f, -52f, .26f) }) Magic.Flame(c, x, y, size, Palette.Purple, x * .1f);
                }),
            ],
        },
        Pieces =
        [
            s => s.AddGlow("halo", "head", c => c.Halo(4, -590, 210, SKColor.Parse("#FFE08A"), .75f)),
            Ground.Chunk("#B49ADC", "#8468B8", Holder),
            Heads.BackHair(),
            CrownFlame(.98f),
            Tier("gown", "#A27BE8", new(2, -250), new(-34, -60), "M-36,-296 C-56,-240 -112,-190 -150,-128 C-170,-98 -166,-74 -148,-76 C-136,-78 -138,-54 -126,-42 C-114,-32 -102,-40 -100,-56 C-96,-74 -84,-72 -80,-56 C-76,-34 -70,-14 -50,-14 C-32,-14 -34,-42 -26,-56 C-20,-66 -8,-62 -4,-48 C2,-30 14,-28 22,-36 C34,-46 30,-72 42,-80 C54,-84 58,-62 70,-62 C86,-64 90,-90 84,-118 C74,-190 52,-246 42,-296Z", [[-24, -270, -70, -190, -118, -90], [-8, -270, -34, -180, -58, -60], [18, -270, 24, -180, 24, -70]]),
            Tier("tier", "#C3A0F6", new(4, -270), new(-10, -130), "M-36,-300 C-54,-250 -92,-216 -114,-172 C-122,-150 -112,-138 -102,-142 C-92,-144 -94,-124 -84,-116 C-74,-110 -66,-118 -64,-130 C-60,-142 -50,-138 -48,-126 C-44,-108 -38,-96 -24,-98 C-10,-100 -14,-122 -6,-130 C2,-136 8,-130 10,-120 C14,-106 24,-106 30,-114 C38,-124 34,-142 44,-146 C54,-148 56,-134 64,-138 C74,-144 74,-164 68,-184 C58,-230 48,-264 42,-300Z", [[-22, -276, -54, -220, -84, -150], [14, -276, 18, -210, 16, -140]]),
            Tier("tier2", "#E2C8FF", new(4, -280), new(0, -200), "M-36,-304 C-46,-270 -68,-252 -80,-226 C-84,-210 -74,-204 -68,-208 C-60,-210 -62,-194 -54,-190 C-46,-188 -42,-196 -40,-204 C-36,-212 -30,-208 -28,-198 C-24,-182 -10,-180 -6,-192 C-4,-204 4,-208 8,-200 C12,-186 22,-184 26,-194 C28,-206 34,-212 40,-208 C48,-204 56,-214 54,-228 C52,-256 46,-280 42,-304Z", [[-18, -284, -36, -250, -52, -212], [16, -284, 22, -250, 20, -208]]),
            s => s.AddGlow("inner", "body", c =>
            {
                // Wax lets the light through.
                c.Halo(-10, -190, 96, SKColor.Parse("#FFC4DC"), .75f);
            }),
            .. Dress,
            Arms.Left(Melting, Hand.Soft),
            Heads.Face(),
            Heads.FrontHair(),
            .. Crest,
            Arms.Right(Melting, Hand.Soft),
            s => s.AddLight("gift", "arm", c =>
            {
                c.Halo(170, -316, 110, SKColor.Parse("#FFD070"), .5f);
                if (Light is null) Magic.Flame(c, 170, -272, 1.25f, Tone.Of(Ember), 5);
                else c.At(172, -268, 1, () => Light(c));
            }),
            s => s.AddLight("spark", "arm2", c => Magic.Flame(c, -166, -436, .55f, Palette.Purple, -8)),
            Magic.Motes("#FFE08A", -210, -300, 5, 190, -420, 5, 214, -300, 4, -150, -560, 5, 150, -590, 4, -226, -200, 4),
        ],
    };

    private Action<Stage> CrownFlame(float size) => s => s.AddLight("crown_flame", "head", s.OnHead(c => Magic.Flame(c, 4, -84, size, Tone.Of(Ember), 6)));

    /// <summary>Wax that has run down and stopped.</summary>
    private static Action<Stage> Tier(string slot, string color, SKPoint from, SKPoint to, string outline, float[][] folds) => Drape.Hanging(slot, "body", color, from, to, outline, folds);

    /// <summary>The holder from which it stepped, with a puddle of wax.</summary>
    private void Holder(SKCanvas c)
    {
        using (var ring = new SKPathBuilder())
        {
            ring.AddOval(SKRect.Create(176, -64, 62, 56));
            using var handle = ring.Detach();
            c.Rim(handle, Palette.Gold.Line, 17);
            c.Rim(handle, Palette.Gold.Base, 12);
            c.Rim(handle, Palette.Gold.Light, 4);
        }

        using var plate = Shape.Svg("M-188,-30 C-184,-2 -110,16 0,16 C110,16 184,-2 188,-30Z");
        c.Metal(plate, Palette.Gold, 2.4f);
        c.Metal(Shape.Oval(0, -30, 190, 24), Palette.Gold, 2.2f, 25);
        using var pool = Shape.Svg("M-120,-28 C-112,-46 -40,-42 0,-44 C52,-46 124,-40 126,-28 C120,-16 84,-22 60,-14 C30,-8 -10,-16 -40,-12 C-76,-10 -112,-14 -120,-28Z");
        c.Cloth(pool, Tone.Of(Pale), 1.6f);
    }
}
