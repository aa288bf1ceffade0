using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>Pepper runs the kitchen now. Whoever wants to taste must get past the lid.</summary>
internal static class HeadChef
{
    private const string White = "#FFFFFF", Red = "#F0453E", Plum = "#5A4088";

    private static readonly Sleeve Jacket = new() { Color = White, Reach = .62f, Flare = 1.25f, Cuff = Red };
    private static readonly Legwear Clogs = new("#C8483E", .16f) { Trousers = Plum, Stripes = "#7A5CB0", Cuff = White };

    public static readonly Illustration Picture = Pepper.Picture with
    {
        Form = "costume_01",
        Pose = new()
        {
            Head = new(8, -430),
            HeadTilt = 7,
            HeadSize = 1.5f,
            Neck = new(2, -340),
            Waist = new(-8, -264),
            Crotch = new(-8, -186),
            Shoulders = 10,
            Pelvis = -7,
            LeftArm = new(-98, -356, -140, -414, 0, 1.06f),
            RightArm = new(92, -276, 122, -232, -40, 1.3f),
            LeftLeg = new(-62, -118, -92, -40, 172, 1.08f),
            RightLeg = new(52, -116, 76, -38, 4, 1.12f),
        },
        Face = Pepper.Picture.Face with { Mouth = Mouth.Grin, Slant = .26f },
        Rim = "#FFD8A0",
        Pieces =
        [
            Ground.Chunk("#F0D0A8", "#B88468", Stove),
            Ground.Shadow(-6, 190),
            Heads.BackHair(),
            Heads.Braid("braid", -44, 26, -96, 62, Red),
            Heads.Braid("braid2", 46, 26, 104, 44, Red),
            Legs.Right(Clogs),
            Legs.Left(Clogs),
            Drape.Skirt("skirts", White, "#D8C0E0", (new(-48, -270), new(36, -262)), (new(-92, -150), new(78, -142)), 4, Red),
            Heads.Neck(),
            Wardrobe.Shirt(White),
            Drape.Worn("front", Stuff.Cloth, White, "M-30,12 C-34,40 -30,80 -26,108 C-8,116 8,116 30,108 C34,80 36,40 28,12 C10,22 -10,22 -30,12Z", null, Red),
            s =>
            {
                for (int i = 0; i < 3; i++)
                    foreach (int side in new[] { -1, 1 }) Wardrobe.Badge(FormattableString.Invariant($"button{i}{(side < 0 ? "l" : "r")}"), "chest", side * 14, 42 + (i * 21), static c => c.Metal(Shape.Oval(0, 0, 5, 5), Palette.Gold, 1.5f))(s);
            },
            Drape.Worn("apron", Stuff.Cloth, Red, "M-38,100 C-12,112 12,112 38,100 L40,120 C12,132 -12,132 -40,120Z"),
            Arms.Left(Jacket, Hand.Fist, new(Ladle, -16, 1)),
            Arms.Right(Jacket, Hand.Fist, new(Lid, 14, 1) { IsOnTop = true }),
            Wardrobe.Scarf(Red),
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("toque", static c => c.At(0, -3, .9f, () => Toque(c))),
            s => s.AddLight("splash", "float", c =>
            {
                foreach (var (x, y, r) in new[] { (-232f, -596f, 8f), (-200f, -640f, 6f), (-132f, -620f, 7f), (-254f, -548f, 5f) }) c.Toy(Shape.Oval(x, y, r, r * 1.1f), Tone.Of("#FF8A3A"), 1.5f, 3, .7f);
            }),
            Magic.Motes("#FFE0A0", 200, -480, 5, 216, -560, 4, -240, -420, 4, 236, -360, 5, -250, -250, 4),
        ],
    };

    /// <summary>As high as the head cook's word counts.</summary>
    private static void Toque(SKCanvas c)
    {
        var linen = Palette.Snow with { Line = Palette.Purple.Line };
        using var puff = Shape.Balls(-44, -88, 27, -20, -118, 30, 16, -126, 31, 48, -104, 28, 56, -78, 20, 4, -86, 42);
        c.Cloth(puff, linen);
        foreach (var (x, top) in new[] { (-24f, -116f), (4f, -126f), (32f, -112f) }) c.Fold(linen, 2.4f, x * 1.3f, top, x * 1.1f, -90, x * .9f, -62);
        using var band = Shape.Svg("M-54,-30 C-30,-46 32,-46 56,-32 L53,-66 C30,-78 -28,-78 -51,-64Z");
        c.Cloth(band, linen);
        c.Inside(band, () => c.Line("M-56,-38 C-32,-54 32,-54 58,-40", Tone.Of(Red).Base, 7));
        c.Metal(Shape.Star(3, -60, 13, 6.5f, 5, 2), Palette.Gold, 1.6f);
    }

    private static void Ladle(SKCanvas c)
    {
        using (var handle = Ribbon.Of(0, 52, 4.6f, 0, 10, 4.4f, 0, -92, 4)) c.Metal(handle, Palette.Steel, 2);
        using (var hook = Ribbon.Flow(0, 48, 4.4f, 2, 70, 4, 18, 72, 4, 18, 56, 3)) c.Metal(hook, Palette.Steel, 1.8f);
        using (var soup = Shape.Svg("M-34,-126 C-38,-142 -20,-146 -12,-138 C-6,-152 12,-150 16,-138 C28,-146 38,-138 34,-126Z")) c.Toy(soup, Tone.Of("#FF8A3A"), 2, 6, .7f);
        using var bowl = Shape.Svg("M-40,-128 C-40,-98 -22,-84 0,-84 C22,-84 40,-98 40,-128 C24,-120 -24,-120 -40,-128Z");
        c.Metal(bowl, Palette.Steel);
        foreach (var (x, lean) in new[] { (-10f, -7f), (12f, 7f) })
        {
            using var steam = Ribbon.Flow(x, -150, 2, x + lean, -166, 5, x - lean, -184, 6, x + lean, -204, 0);
            c.Flat(steam, SKColors.White.Fade(.65f), 2);
        }
    }

    /// <summary>The lid of the large pot, held like a shield.</summary>
    private static void Lid(SKCanvas c)
    {
        var copper = Tone.Of("#E08A52");
        c.Metal(Shape.Oval(0, 0, 66, 70), copper, 2.6f);
        using (var ring = Shape.Oval(0, 0, 52, 56)) c.Rim(ring, copper.Deep.Fade(.8f), 3);
        c.Metal(Shape.Oval(0, 0, 38, 41), Tone.Of("#F2A86E"), 1.8f);
        for (int i = 0; i < 8; i++) c.At(0, 0, 1, () => c.Metal(Shape.Oval(0, -59, 4, 4), Palette.Gold, 1.3f), i * 45);
        using var chilli = Ribbon.Flow(-16, -16, 9, 4, -10, 11, 17, 8, 8, 17, 30, 0);
        c.Toy(chilli, Palette.Red, 2.2f, 6, .6f);
        c.Line("M-18,-19 L-25,-29", Palette.Green.Deep, 5);
    }

    private static void Stove(SKCanvas c)
    {
        c.At(-178, -18, 1, () =>
        {
            foreach (var (x, size, lean) in new[] { (-26f, .5f, -8f), (24f, .5f, 8f), (0f, .62f, 0f) }) Magic.Flame(c, x, 8, size, Tone.Of("#FF8A2E"), lean);
            var iron = Tone.Of("#6A62A0");
            foreach (int side in new[] { -1, 1 }) c.Metal(Shape.Oval(side * 52, -62, 8, 11), Palette.Gold, 1.8f);
            c.Metal(Shape.Svg("M-50,-88 C-60,-44 -46,-12 0,-12 C46,-12 60,-44 50,-88Z"), iron);
            c.Metal(Shape.Oval(0, -88, 52, 13), iron, 2);
            c.Cloth(Shape.Oval(0, -88, 43, 8.6f), Tone.Of("#FF8A3A"), 1.4f);
            foreach (var (x, y, r) in new[] { (-18f, -92f, 8f), (8f, -96f, 10f), (26f, -90f, 6f) }) c.Toy(Shape.Oval(x, y, r, r), Tone.Of("#FFA85A"), 1.4f, 3, .7f);
            foreach (var (x, lean) in new[] { (-14f, -9f), (14f, 9f) })
            {
                using var steam = Ribbon.Flow(x, -108, 3, x + lean, -132, 8, x - lean, -158, 9, x + lean, -190, 0);
                c.Flat(steam, SKColors.White.Fade(.55f), 2.4f);
            }
        });
        foreach (var (x, y, r) in new[] { (176f, -10f, 19f), (204f, -2f, 15f) })
        {
            c.Toy(Shape.Oval(x, y, r, r * .9f), Palette.Red, 2, 7, .5f);
            c.Cloth(Shape.Star(x, y - (r * .8f), r * .55f, r * .2f, 5, 1), Palette.Green, 1.3f);
        }

        c.At(150, 2, 1, () =>
        {
            using var carrot = Ribbon.Flow(0, 0, 9, -22, 4, 7, -52, 6, 0);
            c.Cloth(carrot, Tone.Of("#FF9A3A"), 1.8f);
            foreach (float turn in new[] { -24f, 4f, 30f }) c.At(4, 0, 1, () => c.Cloth(Shape.Svg("M0,-3 C10,-8 20,-6 26,0 C20,6 10,6 0,3Z"), Palette.Green, 1.4f), turn);
        });
    }
}
