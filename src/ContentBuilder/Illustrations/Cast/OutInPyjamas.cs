using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>Drip could not sleep without having said good night to everybody. One of them has already dropped off.</summary>
internal static class OutInPyjamas
{
    private const string Night = "#BFE0FF", Lilac = "#8E7BE8", White = "#FFFFFF";

    private static readonly Sleeve Wide = new() { Color = Night, Reach = .9f, Flare = 1.9f, Cuff = White };
    private static readonly Legwear Slippers = new("#FF9FC0", .1f) { Trousers = Lilac, Stripes = "#B8A8FF", Cuff = White };

    public static readonly Illustration Picture = Drip.Picture with
    {
        Form = "costume_01",
        Pose = new()
        {
            Head = new(-8, -362),
            HeadTilt = -10,
            HeadSize = 1.62f,
            Neck = new(4, -266),
            Waist = new(6, -202),
            Crotch = new(2, -142),
            Shoulders = 6,
            Pelvis = -4,
            LeftArm = new(-78, -244, -112, -290, 0, 1.18f),
            RightArm = new(88, -202, 112, -150, 0, 1.1f),
            LeftLeg = new(-26, -92, -34, -36, 172, 1.06f),
            RightLeg = new(34, -92, 50, -40, 2, 1.06f),
        },
        Face = Drip.Picture.Face with { Lid = .42f, Mouth = Mouth.Cat, GazeY = .12f },
        Rim = "#FFE4B8",
        Lamp = new(-136, -410, 200, SKColor.Parse("#FFC46A")),
        Pieces =
        [
            Ground.Turf(Sleeper),
            Ground.Shadow(10, 150),
            Heads.BackHair(),
            s => s.Add("pillow", "arm", c => new Held(Pillows.Pillow, 166, .72f).Draw(c, 122, -134)),
            Legs.Right(Slippers),
            Legs.Left(Slippers),
            Drape.Worn("gown", Stuff.Cloth, Night, "M-20,-8 C-30,6 -42,8 -50,18 C-54,34 -50,56 -50,72 C-56,120 -70,180 -84,236 C-62,252 -44,238 -28,254 C-12,264 2,246 18,258 C36,264 54,240 84,236 C70,180 56,120 50,72 C50,56 54,34 50,18 C42,8 30,6 20,-8Z", [[-20, 80, -32, 160, -48, 244], [6, 90, 4, 170, 0, 252], [28, 80, 40, 160, 56, 240]], White),
            s => s.Add("print", "body", c =>
            {
                foreach (var (x, y, r, isMoon) in new[] { (-30f, 60f, 9f, false), (28f, 92f, 11f, true), (-42f, 138f, 11f, true), (4f, 140f, 8f, false), (46f, 176f, 9f, false), (-14f, 200f, 10f, true), (-60f, 208f, 8f, false) })
                {
                    var at = s.Body.At(x, y);
                    using var crescent = Shape.Oval(at.X, at.Y, r, r).Op(Shape.Oval(at.X + (r * .5f), at.Y - (r * .35f), r * .85f, r * .85f), SKPathOp.Difference);
                    c.Flat(isMoon ? crescent : Shape.Star(at.X, at.Y, r, r * .48f, 5, 1), Tone.Of("#FFE08A").Base);
                }
            }),
            Drape.Worn("collar", Stuff.Cloth, White, "M-22,-12 C-40,0 -42,18 -32,30 C-18,30 -8,22 0,12 C8,22 18,30 32,30 C42,18 40,0 22,-12 C10,0 -10,0 -22,-12Z"),
            Wardrobe.Badge("buttons", "chest", 0, 0, static c =>
            {
                for (int i = 0; i < 3; i++) c.Cloth(Shape.Oval(-1 - (i * 1.2f), 30 + (i * 20), 5.6f, 5.6f), Tone.Of(Lilac), 1.7f);
            }),
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("nightcap", Nightcap),
            Arms.Right(Wide, Hand.Fist),
            Arms.Left(Wide, Hand.Fist, new(Candle, 0, 1.1f)),
            s => s.AddLight("snores", "float", c =>
            {
                foreach (var (x, y, size) in new[] { (-196f, -88f, .5f), (-216f, -122f, .7f), (-246f, -164f, .95f) })
                    c.At(x, y, size, () =>
                    {
                        c.Line("M-12,-14 L12,-14 L-12,14 L13,14", Palette.Blue.Line, 13);
                        c.Line("M-12,-14 L12,-14 L-12,14 L13,14", SKColors.White, 7);
                    }, 10);
            }),
            Magic.Motes("#FFE9A8", -216, -470, 5, 196, -440, 6, -236, -240, 5, 120, -560, 4, -60, -600, 4, 240, -310, 4),
        ],
    };

    /// <summary>Its end hangs over the ear, and has been sat on.</summary>
    private static void Nightcap(SKCanvas c)
    {
        var t = Tone.Of(Lilac);
        using var cap = Shape.Svg("M-54,-18 C-60,-66 -30,-96 8,-98 C50,-100 92,-84 108,-44 C116,-22 112,4 104,22 C92,8 86,-14 70,-26 C60,-32 56,-28 54,-18 C24,-38 -26,-40 -54,-18Z");
        c.Cloth(cap, t);
        c.Inside(cap, () =>
        {
            foreach (var (x, y, r) in new[] { (-28f, -58f, 8f), (4f, -76f, 10f), (36f, -58f, 8f), (66f, -72f, 9f), (88f, -42f, 7f), (98f, -8f, 7f) }) c.Flat(Shape.Star(x, y, r, r * .48f, 5, 1), Tone.Of("#FFE9A0").Base);
            c.Fold(t, 2.4f, 54, -86, 70, -62, 66, -34);
        });
        Drape.Fur(c, Palette.Snow, -55, -14, 9, -30, -29, 10, 2, -34, 10, 32, -29, 10, 55, -14, 9);
        Drape.Fur(c, Palette.Snow, 98, 28, 10, 103, 36, 14, 108, 42, 10);
    }

    private static void Candle(SKCanvas c)
    {
        c.Halo(0, -76, 96, Palette.Yellow.Base, .7f);
        using (var ear = Ribbon.Flow(20, -2, 4, 44, -10, 4, 42, 14, 4, 14, 12, 4)) c.Metal(ear, Palette.Gold, 1.7f);
        c.Metal(Shape.Svg("M-34,-12 C-30,4 -14,10 0,10 C14,10 30,4 34,-12Z"), Palette.Gold);
        c.Metal(Shape.Oval(0, -12, 35, 8), Palette.Gold, 1.8f);
        c.Cloth(Shape.Svg("M-11,-12 L-10,-52 C-4,-57 6,-57 11,-50 L11,-12Z"), Palette.Snow, 1.8f);
        c.Cloth(Shape.Svg("M-12,-46 C-8,-58 10,-58 13,-46 C14,-36 9,-34 7,-42 C3,-48 0,-30 -4,-32 C-8,-34 -8,-42 -12,-46Z"), Palette.Snow, 1.4f);
        Magic.Flame(c, 0, -54, .62f, Tone.Of("#FF9A2E"));
    }

    /// <summary>Number forty-one.</summary>
    private static void Sleeper(SKCanvas c)
    {
        c.At(-164, -26, 1, () =>
        {
            var wool = Palette.Snow with { Line = Palette.Purple.Line };
            var face = Tone.Of("#6A5A94");
            using var fleece = Shape.Balls(-30, -12, 21, -14, -30, 21, 10, -34, 20, 32, -20, 20, 36, 0, 17, 0, -4, 28, -30, 6, 16);
            c.Cloth(fleece, wool);
            foreach (var (x, y) in new[] { (-12f, -22f), (14f, -22f), (26f, -4f), (0f, -6f) }) c.Line(FormattableString.Invariant($"M{x - 7},{y} Q{x},{y + 8} {x + 7},{y}"), wool.Deep, 2);
            c.At(-42, -4, 1, () =>
            {
                foreach (int side in new[] { -1, 1 }) c.Cloth(Shape.Svg(FormattableString.Invariant($"M{side * 12},-10 C{side * 26},-18 {side * 34},-8 {side * 30},2 C{side * 22},4 {side * 14},0 {side * 12},-10Z")), face, 1.7f);
                c.Cloth(Shape.Svg("M-15,-12 C-18,8 -12,22 0,22 C12,22 18,8 15,-12 C8,-20 -8,-20 -15,-12Z"), face, 2);
                c.Cloth(Shape.Balls(-8, -16, 8, 2, -19, 9, 11, -15, 7), wool, 1.7f);
                c.Line("M-11,2 Q-7,6 -3,2 M3,2 Q7,6 11,2", SKColors.White, 2);
            }, -8);
        });
        Ground.Tuft(c, -222, -2, 1, Palette.Green);
        Ground.Tuft(c, 206, 2, 1.1f, Palette.Green);
        foreach (var (x, y, r) in new[] { (-96f, 8f, 8f), (186f, -14f, 9f), (160f, 4f, 7f) }) c.Flower(x, y, r, Tone.Of("#D8D0FF"));
    }
}
