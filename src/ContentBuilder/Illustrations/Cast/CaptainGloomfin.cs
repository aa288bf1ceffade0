using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>He went down with his ship, liked it there, and now collects more of them.</summary>
internal static class CaptainGloomfin
{
    private const string Canvas = "#E8D8B0", Copper = "#E8965A", Leather = "#8A5238", Fish = "#5578DC";

    private static readonly Sleeve Suit = new() { HasSeam = true, Color = Canvas, Reach = .78f, Flare = 1.25f, Cuff = Copper, Glove = Leather, Bracer = Copper };
    private static readonly Legwear Boots = new(Copper, .5f) { Trousers = Canvas, IsMetal = true, Cuff = "#FFD26A" };
    private static readonly Features Grim = new() { Skin = Fish, Eyes = "#FFD02E", Lashes = "#1E2A66", EyeHigh = 16, EyeWide = 16, Slant = .3f, Iris = .82f };

    public static readonly Illustration Picture = new("u154", "Captain Gloomfin", Element.Blue)
    {
        Build = new(1.7f, 2.2f, 1.7f, 1.62f),
        Pose = new()
        {
            Head = new(2, -484),
            HeadTilt = -4,
            HeadSize = 1.72f,
            Neck = new(2, -358),
            Waist = new(-2, -264),
            Crotch = new(-4, -170),
            Shoulders = -6,
            Pelvis = 5,
            LeftArm = new(-148, -262, -122, -188, 0, 1.1f),
            RightArm = new(158, -286, 170, -354, 0, 1.12f),
            LeftLeg = new(-70, -104, -84, -38, 172, 1.1f),
            RightLeg = new(66, -108, 90, -38, 8, 1.1f),
        },
        Face = Grim,
        Hair = new(Fish, Hair.PlainCap, [], []),
        Rim = "#B8FFF4",
        Lamp = new(-180, -600, 170, SKColor.Parse("#FFF0B0")),
        Pieces =
        [
            s => s.AddGlow("deep", "float", static c => c.Halo(0, -360, 330, SKColor.Parse("#4FB8E8"), .6f)),
            Ground.Chunk("#E8D09A", "#B08E6A", Seabed),
            Ground.Shadow(0, 280),
            s => s.Add("hose", "chest", static c =>
            {
                using var hose = Ribbon.Flow(-60, -420, 13, -150, -400, 13, -214, -330, 13, -196, -230, 13, -246, -160, 13, -226, -70, 13, -250, -10, 12);
                c.Cloth(hose, Tone.Of("#D85A4E"), 2.4f);
            }),
            Legs.Right(Boots),
            Legs.Left(Boots),
            Drape.Worn("suit", Stuff.Cloth, Canvas, "M-22,-8 C-34,4 -46,8 -52,22 C-54,40 -50,60 -46,76 C-42,92 -40,104 -41,116 C-44,140 -48,160 -50,196 C-30,214 30,214 50,196 C48,160 44,140 41,116 C40,104 42,92 46,76 C50,60 54,40 52,22 C46,8 34,4 22,-8Z", [[-26, 60, -20, 92, -28, 112], [26, 60, 20, 92, 28, 112], [-20, 136, -26, 170, -22, 200], [18, 136, 24, 170, 20, 200]]),
            Drape.Worn("strap", Stuff.Cloth, Leather, "M-50,26 L-38,14 C-12,50 18,84 42,104 L40,120 C8,98 -26,60 -50,26Z"),
            Drape.Worn("belt", Stuff.Cloth, Leather, "M-42,108 C-14,122 14,122 42,108 L43,130 C14,144 -14,144 -43,130Z"),
            Wardrobe.Badge("buckle", "body", 0, 126, static c =>
            {
                c.Metal(Shape.Box(-25, -19, 50, 38, 9), Palette.Gold, 2.2f);
                AnchorSign(c, 0, 0, .62f, Tone.Of("#8A5238"));
            }),
            s => s.Add("weights", "body", c =>
            {
                foreach (float x in new[] { -31f, 31f })
                {
                    var at = s.Body.At(x, 132);
                    c.Metal(Shape.Box(at.X - 17, at.Y - 10, 34, 44, 8), Palette.Steel, 2.2f);
                }
            }),
            Drape.Worn("collar", Stuff.Metal, Copper, "M-34,-12 C-50,4 -56,18 -54,32 C-28,52 28,52 54,32 C56,18 50,4 34,-12Z"),
            s => s.Add("bolts", "chest", c =>
            {
                foreach (float x in new[] { -44f, -24f, 0f, 24f, 44f })
                {
                    var at = s.Body.At(x, 36 - (x * x * .006f));
                    c.Metal(Shape.Oval(at.X, at.Y, 7, 7), Palette.Gold, 1.7f);
                }
            }),
            s => s.Add("bell", "head", s.OnHead(Bell)),
            Eyes,
            s => s.AddFlat("glass", "head", s.OnHead(Glass)),
            Heads.Wears("cap", Cap),
            s => s.Swing("lure", "head", s.OnHead(-20, -100), s.OnHead(-96, -74), s.OnHead(Lure)),
            Arms.Left(Suit, Hand.Fist),
            Arms.Right(Suit, Hand.Fist, new(static c => c.At(0, -160, 1, () => Anchor(c), 180), 13, .84f)),
            s => s.AddLight("bubbles", "float", static c =>
            {
                foreach (var (x, y, r) in new[] { (196f, -640f, 15f), (226f, -676f, 10f), (168f, -690f, 12f), (-226f, -470f, 9f), (-250f, -510f, 13f), (-256f, -300f, 9f), (-262f, -40f, 8f), (-238f, -26f, 5f) })
                {
                    c.Flat(Shape.Oval(x, y, r, r), SKColor.Parse("#C8F8FF").Fade(.4f));
                    c.Rim(Shape.Oval(x, y, r, r), SKColors.White.Fade(.9f), 2.4f);
                    c.Flat(Shape.Oval(x - (r * .36f), y - (r * .36f), r * .26f, r * .2f), SKColors.White);
                }
            }),
        ],
    };

    /// <summary>The helmet, and who fills its window.</summary>
    private static void Bell(SKCanvas c)
    {
        var copper = Tone.Of(Copper);
        foreach (int side in new[] { -1, 1 })
        {
            c.Metal(Shape.Oval(side * 82, 6, 14, 26), Palette.Gold, 2);
            c.Metal(Shape.Oval(side * 90, 6, 9, 17), copper, 1.8f);
        }

        c.Metal(Shape.Oval(0, 0, 84, 78), copper, 2.4f);
        c.Metal(Shape.Oval(2, 6, 69, 61), Palette.Gold, 2.2f, 20);
        using var window = Shape.Oval(2, 6, 57, 50);
        c.Fade(window, SKColor.Parse("#1E3A8E"), SKColor.Parse("#2A7AC8"), SKColor.Parse("#6AD8F0"));
        c.Inside(window, () =>
        {
            var fish = Tone.Of(Fish);
            foreach (int side in new[] { -1, 1 })
            {
                using var fin = Shape.Svg(FormattableString.Invariant($"M{2 + (side * 38)},2 C{2 + (side * 50)},-14 {2 + (side * 60)},-12 {2 + (side * 64)},-2 C{2 + (side * 58)},6 {2 + (side * 62)},14 {2 + (side * 54)},20 C{2 + (side * 46)},22 {2 + (side * 40)},18 {2 + (side * 38)},14Z"));
                c.Cloth(fin, Tone.Of("#8A6AE8"), 1.6f);
            }

            using var head = Shape.Svg("M-44,12 C-44,-28 -24,-44 2,-44 C28,-44 50,-28 48,12 C48,44 28,62 2,62 C-24,62 -44,44 -44,12Z");
            c.Cloth(head, fish, 2);
            c.Flat(Shape.Oval(2, 50, 34, 20), fish.Light.Fade(.7f), 5);
            using var maw = Shape.Svg("M-32,26 C-16,18 22,18 38,26 C38,46 22,56 3,56 C-16,56 -32,46 -32,26Z");
            c.Flat(maw, Tone.Of("#5A1E4E").Base);
            c.Inside(maw, () =>
            {
                c.Flat(Shape.Oval(4, 56, 17, 9), SKColor.Parse("#FF7A8E"));
                foreach (var (x, low) in new[] { (-24f, 38f), (-9f, 34f), (15f, 34f), (30f, 38f) }) c.Cloth(Shape.Svg(FormattableString.Invariant($"M{x - 7},18 L{x + 7},18 L{x},{low}Z")), Palette.Snow, 1.2f);
                foreach (float x in new[] { -17f, 23f }) c.Cloth(Shape.Svg(FormattableString.Invariant($"M{x - 6},60 L{x + 6},60 L{x},42Z")), Palette.Snow, 1.2f);
            });
            c.Rim(maw, fish.Line, 2);
            foreach (var (x, y) in new[] { (-34f, 20f), (41f, 20f) }) c.Flat(Shape.Oval(x, y, 7, 4.6f), SKColor.Parse("#FF7AA8").Fade(.55f), 2);
        });
        for (int i = 0; i < 10; i++) c.Metal(Shape.Oval(2 + (MathF.Cos(i * .628f) * 63), 6 + (MathF.Sin(i * .628f) * 55.5f), 4, 4), copper, 1.3f);
    }

    private static void Eyes(Stage s)
    {
        foreach (var (look, lid) in new[] { ("eyes", .12f), ("half", .5f), ("closed", 1f) })
            s.AddFlat("eyes", "head", s.OnHead(c =>
            {
                foreach (var (x, side) in new[] { (-18f, -1), (23f, 1) })
                    if (lid >= 1) c.Line(FormattableString.Invariant($"M{x - 12},2 Q{x},10 {x + 12},2"), SKColor.Parse(Grim.Lashes), 3);
                    else FacePainter.Eye(c, Grim, x, 0, 15, 15.5f, side, lid);
                c.Line("M-38,-24 L-8,-13 M44,-24 L14,-13", SKColor.Parse("#1E2A66"), 7);
            }), look);
    }

    private static void Glass(SKCanvas c)
    {
        using var shine = Shape.Svg("M-46,4 C-44,-22 -28,-38 -6,-41 C-24,-32 -34,-18 -36,6Z");
        c.Flat(shine, SKColors.White.Fade(.6f), .8f);
        c.Flat(Shape.Oval(46, 32, 4.6f, 8), SKColors.White.Fade(.5f), .8f);
    }

    private static void Cap(SKCanvas c) => c.At(2, -72, 1.06f, () =>
    {
        var navy = Tone.Of("#2E4AA8");
        using var crown = Shape.Svg("M-56,-2 C-76,-34 -42,-56 2,-56 C46,-56 80,-34 60,-2 C30,12 -26,12 -56,-2Z");
        c.Cloth(crown, navy, 2);
        using var band = Shape.Svg("M-54,-6 C-26,8 30,8 58,-6 L56,12 C30,26 -26,26 -52,12Z");
        c.Cloth(band, Palette.Snow, 1.8f);
        using var peak = Shape.Svg("M-46,13 C-20,26 24,26 50,13 C62,22 56,30 40,32 C18,38 -16,38 -36,32 C-52,30 -58,22 -46,13Z");
        c.Cloth(peak, navy, 1.9f, .9f);
        c.Metal(Shape.Oval(2, -14, 19, 19), Palette.Gold, 1.8f);
        AnchorSign(c, 2, -14, .5f, navy);
        c.Cloth(Shape.Star(40, -28, 13, 7, 5, 4), Tone.Of("#FF8A6A"), 1.7f);
    }, -5);

    /// <summary>It hangs before him, and ships follow it.</summary>
    private static void Lure(SKCanvas c)
    {
        using var rod = Ribbon.Flow(-16, -122, 5, -36, -148, 5, -84, -146, 4.4f, -106, -112, 4, -106, -88, 3);
        c.Cloth(rod, Tone.Of(Fish), 1.8f);
        c.Halo(-106, -70, 66, Palette.Yellow.Light, .95f);
        c.Glow(Shape.Oval(-106, -70, 18, 20), Palette.Yellow, 12);
        c.Rim(Shape.Oval(-106, -70, 18, 20), Palette.Yellow.Deep, 2);
    }

    private static void Anchor(SKCanvas c)
    {
        var steel = Palette.Steel;
        using (var ring = Shape.Oval(0, -206, 17, 17))
        {
            c.Rim(ring, steel.Line, 15);
            c.Rim(ring, steel.Base, 10);
            c.Rim(ring, steel.Light, 3);
        }

        using (var arms = Ribbon.Flow(-92, 4, 5, -90, 44, 11, -50, 84, 14, 0, 90, 15, 50, 84, 14, 90, 44, 11, 92, 4, 5)) c.Metal(arms, steel, 2.6f);
        foreach (int side in new[] { -1, 1 }) c.Metal(Shape.Svg(FormattableString.Invariant($"M{side * 92},-26 L{side * 116},24 C{side * 100},16 {side * 84},16 {side * 66},26Z")), steel, 2.4f);
        using (var shank = Ribbon.Tube(0, 94, 13, 0, -40, 11, 0, -188, 11)) c.Metal(shank, steel, 2.6f);
        using (var stock = Ribbon.Of(-62, -152, 10, 62, -152, 10)) c.Cloth(stock, Palette.Wood, 2.4f);
        foreach (float x in new[] { -46f, 38f }) c.Metal(Shape.Box(x, -164, 9, 24, 3), Palette.Gold, 1.6f);
    }

    private static void AnchorSign(SKCanvas c, float x, float y, float size, Tone t) => c.At(x, y, size, () =>
    {
        c.Line("M0,-14 L0,20 M-12,-6 L12,-6 M-18,6 C-16,18 -8,22 0,22 C8,22 16,18 18,6", t.Deep, 6);
        c.Rim(Shape.Oval(0, -19, 5, 5), t.Deep, 4);
    });

    private static void Seabed(SKCanvas c)
    {
        var coral = Tone.Of("#FF7A8E");
        foreach (var branch in new[] { Ribbon.Flow(206, -40, 6, 224, -58, 6, 226, -78, 5), Ribbon.Flow(196, -30, 6, 178, -52, 6, 180, -74, 5), Ribbon.Flow(200, 4, 9, 200, -40, 8, 204, -96, 6) }) c.Cloth(branch, coral, 2);
        foreach (var (x, high) in new[] { (-150f, 84f), (-132f, 60f) })
        {
            using var weed = Ribbon.Flow(x, 2, 7, x - 12, -high * .3f, 8, x + 12, -high * .66f, 7, x, -high, 0);
            c.Cloth(weed, Palette.Green, 1.9f);
        }

        c.Cloth(Shape.Star(12, 14, 19, 9, 5, 5, -70), Tone.Of("#FFB04A"), 1.8f);
        foreach (var (x, y) in new[] { (-40f, 18f), (62f, 16f), (-66f, 12f) }) c.Metal(Shape.Oval(x, y, 9, 5.6f), Palette.Gold, 1.5f);
    }
}
