using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>A boss is painted as heroes are, only larger in the frame. This one has not slept for a hundred years.</summary>
internal static class OldHush
{
    private const string Gown = "#5560C6", Lining = "#B48AE0", Snow = "#E4E6F8", Rabbit = "#FFC2DA";

    private static readonly Sleeve Wide = new() { Color = Gown, Reach = .84f, Flare = 2, Cuff = Lining };
    private static readonly Features Tired = new() { Skull = Skull.Long, Skin = "#F0CFC8", Eyes = "#5A6AC0", Lashes = "#5A4A78", Brows = "#FBFBFF", EyeHigh = 12.4f, EyeWide = 12.6f, Lid = .66f, Droop = .16f, Slant = -.06f, BrowWidth = 6 };

    public static readonly Illustration Picture = new("u155", "Old Hush", Element.Purple)
    {
        Build = new(1.34f, 1.5f, 1.3f, 1.3f),
        Pose = new()
        {
            Head = new(6, -526),
            HeadTilt = 6,
            HeadSize = 1.66f,
            Neck = new(0, -434),
            Waist = new(-8, -330),
            Crotch = new(-8, -226),
            Shoulders = -5,
            Pelvis = 4,
            LeftArm = new(-144, -372, -170, -300, 0, 1.1f),
            RightArm = new(146, -336, 58, -386, 50, 1.16f),
        },
        Face = Tired,
        Hair = new(Snow, Hair.PlainCap,
        [
            [-46, -14, 8, -58, 8, 12, -60, 34, 9, -74, 56, 0],
            [46, -14, 7, 56, 8, 9, 56, 30, 7, 66, 46, 0],
        ],
        [[-20, 10, 24, -58, 30, 18, -76, 58, 10, -96, 70, 0], [20, 10, 22, 54, 32, 14, 66, 54, 8, 84, 62, 0]]),
        Rim = "#C8B4FF",
        Lamp = new(-196, -560, 170, SKColor.Parse("#E0D0FF")),
        Pieces =
        [
            s => s.AddGlow("night", "float", c => c.Halo(0, -390, 330, SKColor.Parse("#7A68D8"), .8f)),
            s => s.AddLight("stars", "float", c =>
            {
                foreach (var (x, y, r) in new[] { (-250f, -640f, 6f), (238f, -600f, 8f), (270f, -420f, 5f), (-276f, -440f, 5f), (180f, -710f, 6f), (-130f, -728f, 5f) }) c.Flat(Shape.Star(x, y, r * 2, r * .7f, 4, 1), SKColor.Parse("#FFF3B8"));
            }),
            Ground.Chunk("#9A8CCB", "#6E5EA8", Bedside),
            Ground.Shadow(0, 260),
            Heads.BackHair(),
            Drape.Hanging("gown", "body", Gown, new(0, -400), new(0, -60),
                "M-62,-430 C-104,-350 -134,-200 -156,-52 C-128,-26 -96,-44 -66,-28 C-40,-14 -14,-30 12,-22 C44,-14 66,-34 96,-26 C122,-24 146,-36 158,-56 C138,-200 108,-350 62,-430Z",
                [[-40, -330, -76, -200, -100, -40], [-14, -320, -24, -190, -34, -26], [30, -330, 44, -200, 50, -28], [52, -340, 96, -200, 116, -34]], Lining),
            s => s.Add("print", "body", c =>
            {
                // Sheep, to be counted.
                foreach (var (x, y, turn) in new[] { (-70f, -240f, -8f), (60f, -260f, 10f), (-98f, -120f, -12f), (6f, -150f, 4f), (100f, -128f, 12f) }) c.At(x, y, 1, () => Sheep(c), turn);
            }),
            Drape.Worn("lapel", Stuff.Cloth, Lining, "M-24,-8 L-40,8 C-34,44 -18,78 -2,104 C16,78 32,44 40,8 L24,-8 C14,30 -14,30 -24,-8Z"),
            Drape.Worn("cord", Stuff.Cloth, "#FFD36A", "M-44,104 C-14,118 14,118 44,104 L45,118 C14,133 -14,133 -45,118Z"),
            Drape.Flying("tassel", "body", "#FFD36A", 20, -318, 7, 34, -270, 7, 26, -224, 9, 34, -196, 10),
            s => s.Add("slippers", "root", c =>
            {
                c.At(-70, -14, 1, () => Slipper(c), 0, true);
                c.At(76, -12, 1.08f, () => Slipper(c));
            }),
            Arms.Left(Wide, Hand.Fist, new(Snuffer, -4, 1)),
            Heads.Face(),
            Heads.FrontHair(),
            s => s.Swing("beard", "head", s.OnHead(6, 34), s.OnHead(-4, 130), s.OnHead(Beard)),
            Heads.Wears("nightcap", Nightcap),
            Arms.Right(Wide with { HasSeam = true }, Hand.Pointing),
            Magic.Motes("#D8C8FF", -236, -200, 5, 236, -300, 6, 204, -500, 4, -90, -690, 5),
        ],
    };

    private static void Beard(SKCanvas c)
    {
        var t = Tone.Of(Snow);
        HairPainter.Locks(c, [[-30, 34, 10, -40, 66, 16, -44, 96, 10, -34, 116, 0], [36, 34, 8, 42, 62, 13, 42, 88, 8, 32, 106, 0], [-12, 44, 16, -20, 84, 20, -18, 122, 12, -2, 150, 0], [22, 44, 14, 24, 82, 17, 18, 116, 10, 4, 138, 0], [6, 48, 16, 4, 90, 18, 4, 124, 9, 8, 156, 0]], t, "#FFFFFF", 1.3f, false);
        HairPainter.Locks(c, [[12, 31, 5, -6, 37, 10, -26, 48, 9, -48, 50, 4, -60, 40, 0], [14, 31, 5, 28, 37, 9, 42, 46, 8, 56, 44, 3, 64, 36, 0]], t, "#FFFFFF", 1.3f, false);
        FacePainter.BigNose(c, Tired);

        // A hundred years without a night's sleep.
        c.Line("M-26,25 Q-15,31 -5,25 M20,25 Q28,30 36,24", SKColor.Parse("#A878A8").Fade(.75f), 1.8f);
    }

    private static void Nightcap(SKCanvas c)
    {
        var t = Tone.Of("#6A76DA");
        using var cap = Shape.Svg("M-52,-20 C-56,-66 -26,-98 14,-98 C58,-98 96,-78 108,-34 C114,-10 112,10 106,26 C96,8 90,-14 72,-26 C62,-32 54,-28 50,-18 C20,-38 -24,-40 -52,-20Z");
        c.Cloth(cap, t);
        c.Inside(cap, () =>
        {
            foreach (string stripe in new[] { "M-34,-100 C-24,-74 -22,-54 -24,-28 L-6,-34 C-6,-60 -10,-80 -16,-104Z", "M16,-104 C26,-80 26,-54 22,-30 L40,-26 C46,-56 46,-78 40,-100Z", "M70,-92 C74,-66 72,-46 64,-28 L80,-20 C92,-40 96,-60 92,-80Z" }) c.Flat(Shape.Svg(stripe), Tone.Of(Lining).Light.Fade(.8f));
            c.Fold(t, 2, 56, -84, 72, -60, 70, -34);
        });
        Drape.Fur(c, Palette.Snow, -54, -16, 9, -30, -30, 10, 2, -35, 10, 30, -30, 10, 52, -16, 9);
        Drape.Fur(c, Palette.Snow, 100, 32, 10, 106, 38, 13, 112, 42, 10);
    }

    /// <summary>With it a light goes out from three steps away.</summary>
    private static void Snuffer(SKCanvas c)
    {
        using (var pole = Ribbon.Of(0, 284, 6, 0, 20, 6.4f, 0, -190, 6)) c.Cloth(pole, Tone.Of("#7A5A9A"));
        foreach (float y in new[] { 36f, -40f, -182f }) c.Metal(Shape.Box(-9, y, 18, 10, 3), Palette.Gold, 1.6f);
        using (var hook = Ribbon.Flow(0, -186, 6, -2, -232, 6, -36, -262, 6, -66, -236, 5)) c.Metal(hook, Palette.Gold, 2);
        using var bell = Shape.Svg("M-66,-244 C-58,-240 -54,-226 -50,-206 C-46,-184 -38,-170 -28,-160 C-50,-148 -84,-148 -106,-160 C-94,-170 -86,-184 -82,-206 C-78,-226 -74,-240 -66,-244Z");
        c.Metal(bell, Palette.Gold, 2.4f);
        foreach (var (x, y, r) in new[] { (-62f, -128f, 9f), (-74f, -108f, 7f), (-60f, -92f, 5f) }) c.Flat(Shape.Oval(x, y, r, r), SKColors.White.Fade(.5f), 2.4f);
    }

    private static void Slipper(SKCanvas c)
    {
        var t = Tone.Of(Rabbit);
        foreach (var (x, turn) in new[] { (-14f, -26f), (4f, -4f) })
            c.At(x, -22, 1, () =>
            {
                c.Cloth(Shape.Oval(0, -20, 9, 24), t, 2);
                c.Flat(Shape.Oval(0, -18, 4.4f, 16), Tone.Of("#FF7AA8").Light);
            }, turn);
        using var shoe = Shape.Svg("M-48,8 C-54,-18 -30,-34 0,-32 C34,-30 56,-14 56,4 C56,18 -40,22 -48,8Z");
        c.Cloth(shoe, t);
        foreach (float x in new[] { 16f, 38f }) c.Flat(Shape.Oval(x, -10, 3.4f, 4.4f), Palette.Ink);
        c.Flat(Shape.Oval(29, -2, 4.4f, 3.2f), SKColor.Parse("#FF6A9A"));
    }

    private static void Sheep(SKCanvas c)
    {
        c.Line("M-8,8 L-8,16 M8,8 L8,16", Palette.Ink.Fade(.8f), 2.6f);
        using var wool = Shape.Balls(-10, 0, 8, 0, -5, 9, 10, 0, 8, 0, 5, 8);
        c.Flat(wool, SKColor.Parse("#F4F0FF"));
        c.Flat(Shape.Oval(16, -2, 5.4f, 4.6f), Palette.Ink.Fade(.85f));
    }

    /// <summary>The next light on his round.</summary>
    private static void Bedside(SKCanvas c) => c.At(212, -74, 1, () => Props.Lantern(c), 10);
}
