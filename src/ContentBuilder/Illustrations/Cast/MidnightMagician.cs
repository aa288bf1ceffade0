using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>Nyx on a stage of her own. The cards fly by themselves, and the rabbit has found the way out by itself as well.</summary>
internal static class MidnightMagician
{
    private const string Night = "#343A8C", Gold = "#FFD24A", Red = "#E8434A", Linen = "#FFF6E8";

    private static readonly Sleeve Tails = new() { Color = Night, Reach = .86f, Flare = 1.3f, Cuff = Gold, Glove = "#FFFFFF" };
    private static readonly Legwear Boots = new("#54398E", .9f) { Trousers = "#8E6AD8", Cuff = Gold, HasHeel = true };

    public static readonly Illustration Picture = Nyx.Picture with
    {
        Form = "costume_01",
        Pose = new()
        {
            Head = new(22, -484),
            HeadTilt = 8,
            HeadSize = 1.46f,
            Neck = new(10, -396),
            Waist = new(-8, -314),
            Crotch = new(-10, -230),
            Shoulders = 10,
            Pelvis = -8,
            LeftArm = new(-104, -400, -146, -464, 0, 1.08f),
            RightArm = new(100, -334, 152, -356, 0, 1.14f),
            LeftLeg = new(-62, -138, -92, -38, 172, 1.06f),
            RightLeg = new(60, -148, 44, -42, 6, 1.1f),
        },
        Face = Nyx.Picture.Face with { Mouth = Mouth.Fang, Winks = true },
        Lamp = new(-160, -540, 200, SKColor.Parse("#FFE2A0")),
        Pieces =
        [
            Ground.Deck("#C08AC8", "#6E4A9E", Hat),
            Ground.Shadow(-20, 190),
            Capes.Of(Red, Gold, -214, 124, -84, 96),
            Heads.Tail("tail", 5, -34, -28, 9, -72, -40, 20, -106, 6, 24, -92, 62, 20, -112, 104, 11, -140, 112, 0),
            Heads.Tail("tail2", 5, 40, -26, 9, 76, -34, 18, 100, 12, 21, 88, 62, 18, 104, 100, 10, 130, 104, 0),
            Heads.BackHair(),
            s => s.Add("collar", "chest", c => c.At(s.Body.At(0, 4).X, s.Body.At(0, 4).Y, 1, () => c.Cloth(Shape.Svg("M-36,16 C-58,-8 -74,-34 -70,-62 C-40,-44 44,-44 76,-58 C78,-30 60,-6 36,16Z"), Tone.Of(Red)), 8)),
            Drape.Hanging("tails", "body", Night, new(-20, -316), new(-90, -190),
                "M-44,-330 C-62,-290 -96,-240 -134,-206 C-116,-196 -98,-176 -92,-152 C-62,-176 -34,-200 -12,-222 C12,-196 36,-176 66,-156 C66,-184 72,-202 84,-216 C56,-250 36,-290 30,-330Z", [[-36, -316, -60, -250, -96, -180], [20, -316, 36, -250, 62, -186]], Gold),
            Legs.Right(Boots),
            Drape.Worn("shorts", Stuff.Cloth, Night, "M-34,104 C-42,136 -48,156 -51,186 C-40,204 -14,208 0,200 C14,208 40,204 51,186 C48,156 42,136 34,104Z"),
            Legs.Left(Boots),
            Heads.Neck(),
            Wardrobe.Bodice(Linen),
            Wardrobe.Vest(Night, Gold),
            Wardrobe.Belt(Red, static c => c.Metal(Shape.Svg("M4,-14 C-14,-14 -18,8 -4,14 C4,17 12,12 14,6 C2,10 -6,0 4,-14Z"), Palette.Gold, 1.8f)),
            Wardrobe.Badge("bow", "chest", 0, 12, static c =>
            {
                foreach (int side in new[] { -1, 1 }) c.Cloth(Shape.Svg(FormattableString.Invariant($"M0,0 C{side * 10},-14 {side * 26},-16 {side * 28},-8 C{side * 30},2 {side * 28},12 {side * 24},13 C{side * 14},12 {side * 6},6 0,0Z")), Tone.Of("#B45CF5"), 1.8f);
                c.Cloth(Shape.Oval(0, 0, 6.5f, 7.5f), Tone.Of("#B45CF5"), 1.6f);
            }),
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("hat", static c => Hats.TopHat(c, Tone.Of(Night), Tone.Of("#B45CF5"))),
            Arms.Right(Tails, Hand.Fist, new(Wand, 118, .9f)),
            Arms.Left(Tails, Hand.Fist, new(Props.Cards, -14, .92f)),
            s => s.AddLight("trick", "float", Trick),
            Magic.Motes("#FFE27A", -250, -600, 5, 250, -420, 5, -256, -330, 4, 232, -560, 4, 190, -200, 5),
        ],
    };

    /// <summary>Cards that have left the hand and go round over the hat.</summary>
    private static void Trick(SKCanvas c)
    {
        foreach (var (x, y, turn, size, color, kind) in new[]
        {
            (-150f, -668f, 28f, .62f, "#2FB0FF", 2), (-58f, -724f, 44f, .58f, "#FFA52E", 0), (176f, -690f, 62f, .6f, "#FF5A5C", 1), (240f, -596f, 104f, .66f, "#5FCB3A", 3), (250f, -484f, 152f, .7f, "#B45CF5", 0),
        })
            c.At(x, y, size, () => Props.Card(c, Tone.Of(color), kind), turn);
    }

    private static void Wand(SKCanvas c)
    {
        using (var stick = Ribbon.Of(0, 34, 4.6f, 0, -96, 4.2f)) c.Cloth(stick, Tone.Of(Night), 2);
        foreach (float y in new[] { 20f, -98f }) c.Metal(Shape.Box(-5.4f, y, 10.8f, 18, 4), Palette.Gold, 1.6f);
        c.Halo(0, -106, 56, Palette.Yellow.Light, .9f);
        c.Flat(Shape.Star(0, -106, 19, 6, 4, 1), SKColors.White);
    }

    /// <summary>A second hat, and who lives in it.</summary>
    private static void Hat(SKCanvas c) => c.At(168, -8, 1, () =>
    {
        var felt = Tone.Of(Night);
        var fur = Palette.Snow with { Line = Palette.Purple.Line };
        c.Halo(0, -92, 86, Palette.Yellow.Light, .75f);
        c.Cloth(Shape.Oval(0, -70, 58, 13), felt with { Base = felt.Deep, Light = felt.Shade }, 2);
        foreach (var (x, lean) in new[] { (-12f, -12f), (12f, 16f) })
            c.At(x, -118, 1, () =>
            {
                c.Cloth(Shape.Svg("M-8,6 C-16,-18 -14,-46 0,-56 C14,-46 16,-18 8,6Z"), fur, 2);
                c.Flat(Shape.Oval(0, -22, 4.4f, 18), SKColor.Parse("#FFB0C8"));
            }, lean);
        c.Cloth(Shape.Svg("M-32,-64 C-40,-100 -26,-126 0,-126 C26,-126 40,-100 32,-64Z"), fur, 2);
        foreach (int side in new[] { -1, 1 })
        {
            c.Flat(Shape.Oval(side * 12, -98, 4.4f, 6), Palette.Ink);
            c.Flat(Shape.Oval((side * 12) - 1.4f, -100, 1.6f, 1.9f), SKColors.White);
            c.Flat(Shape.Oval(side * 20, -87, 6, 4), SKColor.Parse("#FF9AB8").Fade(.7f), 1.4f);
        }

        c.Cloth(Shape.Svg("M-4,-90 L4,-90 L0,-85Z"), Tone.Of("#FF8AA8"), 1);
        c.Line("M0,-84 L0,-80 M-6,-79 Q-3,-76 0,-80 Q3,-76 6,-79", Palette.Purple.Line, 1.6f);
        using var pipe = Shape.Svg("M-46,-66 C-22,-52 22,-52 46,-66 C42,-44 38,-22 38,0 C20,12 -20,12 -38,0 C-38,-22 -42,-44 -46,-66Z");
        c.Cloth(pipe, felt);
        c.Inside(pipe, () => c.Line("M-50,-42 C-20,-28 20,-28 50,-42", Palette.Purple.Base, 11));
        using var brim = Shape.Svg("M-66,-72 C-50,-50 50,-50 66,-72 C70,-62 56,-48 0,-47 C-56,-48 -70,-62 -66,-72Z");
        c.Cloth(brim, felt);
        foreach (int side in new[] { -1, 1 }) c.Cloth(Shape.Oval(side * 15, -59, 9, 7), fur, 1.7f);
    });
}
