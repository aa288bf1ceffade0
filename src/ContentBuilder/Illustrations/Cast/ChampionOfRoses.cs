using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>Leo has won the tournament. He would have preferred cheese, but the whole town throws roses.</summary>
internal static class ChampionOfRoses
{
    private const string White = "#FFFFFF", Rose = "#F0385A", Gold = "#FFCB4A", Violet = "#5A3FA8";

    private static readonly Sleeve Parade = new() { Color = White, Reach = .9f, Flare = 1.2f, Cuff = Rose, Glove = "#FFFFFF", Pauldron = Gold, PauldronTrim = Rose };
    private static readonly Legwear Greaves = new(Gold, .82f) { Trousers = Violet, IsMetal = true, Cuff = "#FFF4D0", Sole = "#6A3A3A" };

    public static readonly Illustration Picture = Leo.Picture with
    {
        Form = "costume_01",
        Pose = new()
        {
            Head = new(-10, -532),
            HeadTilt = -7,
            HeadSize = 1.46f,
            Neck = new(-4, -442),
            Waist = new(8, -352),
            Crotch = new(4, -260),
            Shoulders = -12,
            Pelvis = 7,
            LeftArm = new(-92, -348, -148, -330, 0, 1.1f),
            RightArm = new(128, -462, 164, -536, 0, 1.1f),
            LeftLeg = new(-54, -152, -92, -38, 176, 1.1f),
            RightLeg = new(68, -150, 102, -36, 4, 1.1f),
        },
        Face = Leo.Picture.Face with { Slant = .06f, Mouth = Mouth.Laugh },
        Rim = "#FFE0C8",
        Pieces =
        [
            Ground.Turf(Lists),
            Ground.Shadow(4, 200),
            Capes.Of(Rose, "#FFD46A", -226, 150, -74, 90),
            Heads.BackHair(),
            Legs.Right(Greaves),
            Legs.Left(Greaves),
            Drape.Hanging("skirts", "body", White, new(4, -330), new(6, -200),
                "M-40,-348 C-58,-306 -78,-262 -92,-214 C-70,-208 -44,-196 -22,-178 C-10,-206 0,-232 6,-252 C16,-232 28,-206 44,-180 C64,-196 86,-206 106,-212 C92,-262 74,-306 58,-348Z", [[-26, -330, -44, -270, -58, -200], [44, -330, 58, -270, 74, -200]], Rose),
            Heads.Neck(),
            Wardrobe.Livery(White, Rose),
            Wardrobe.Badge("order", "chest", 2, 62, static c =>
            {
                c.Metal(Shape.Star(0, 0, 20, 13, 8, 2), Palette.Gold, 1.7f);
                Rosette(c, 0, 0, .44f, Rose);
            }),
            Arms.Left(Parade, Hand.Fist, new(Bouquet, -16, 1.06f)),
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("wreath", Wreath),
            Arms.Right(Parade, Hand.Fist, new(Blades.Greatsword, 30, .84f)),
            s => s.AddLight("petals", "float", c =>
            {
                foreach (var (x, y, size, turn) in new[] { (-236f, -600f, 1.1f, 20f), (-178f, -690f, .9f, -40f), (40f, -712f, 1f, 60f), (262f, -420f, 1.1f, -20f), (-262f, -430f, .9f, 80f), (226f, -250f, 1f, 34f), (-250f, -260f, 1f, -64f), (130f, -640f, .7f, 10f), (-120f, -620f, .7f, 120f) })
                    c.At(x, y, size, () =>
                    {
                        using var petal = Shape.Svg("M0,14 C-14,6 -16,-10 -4,-14 C0,-10 2,-10 6,-14 C16,-8 14,8 0,14Z");
                        c.Cloth(petal, Tone.Of(Rose), 1.6f);
                    }, turn);
            }),
            Magic.Motes("#FFF0C0", 254, -690, 8, -210, -520, 5, 200, -380, 4, -60, -712, 4),
        ],
    };

    /// <summary>A rose from the front: three rounds of petals and the turn in the middle.</summary>
    private static void Rosette(SKCanvas c, float x, float y, float size, string color) => c.At(x, y, size, () =>
    {
        var t = Tone.Of(color);
        foreach (var (count, far, r, start) in new[] { (5, 17f, 15f, 0), (5, 9f, 12f, 36) })
            for (int i = 0; i < count; i++)
                c.At(0, 0, 1, () => c.Cloth(Shape.Svg(FormattableString.Invariant($"M0,4 C{-r * 1.2f},{-far * .4f} {-r},{-far - r} 0,{-far - (r * .8f)} C{r},{-far - r} {r * 1.2f},{-far * .4f} 0,4Z")), t, 1.7f), start + (i * 360 / count));
        c.Cloth(Shape.Oval(0, 0, 9, 9), t with { Base = t.Shade }, 1.5f);
        c.Line("M-4,2 C-5,-5 5,-6 5,0 C5,4 0,4 0,1", t.Line, 1.8f);
    });

    private static void Wreath(SKCanvas c)
    {
        using (var vine = Ribbon.Flow(-52, -16, 5, -36, -44, 6, 3, -56, 6, 40, -46, 6, 54, -20, 4)) c.Cloth(vine, Palette.Green, 1.6f);
        foreach (var (x, y, turn) in new[] { (-58f, -22f, -80f), (-34f, -54f, -40f), (-14f, -62f, -10f), (20f, -64f, 14f), (46f, -50f, 46f), (60f, -22f, 84f) })
            c.At(x, y, 1.15f, () => c.Cloth(Shape.Svg("M0,2 C-9,-4 -9,-16 0,-24 C9,-16 9,-4 0,2Z"), Tone.Of("#5FBF3A"), 1.5f), turn);
        foreach (var (x, y, size, color) in new[] { (-48f, -26f, .56f, Rose), (50f, -28f, .54f, Rose), (-26f, -48f, .62f, "#FFF0F0"), (31f, -49f, .6f, "#FFF0F0"), (3f, -57f, .78f, Rose) }) Rosette(c, x, y, size, color);
    }

    /// <summary>All that he could catch. The grip is at (0, 0).</summary>
    private static void Bouquet(SKCanvas c) => c.At(0, -26, 1, () =>
    {
        foreach (var (x, y, turn) in new[] { (-52f, -44f, -60f), (-24f, -84f, -22f), (20f, -86f, 18f), (50f, -48f, 56f) })
            c.At(x, y, 1.5f, () => c.Cloth(Shape.Svg("M0,2 C-9,-4 -9,-16 0,-24 C9,-16 9,-4 0,2Z"), Palette.Green, 1.5f), turn);
        c.Cloth(Shape.Svg("M-50,-40 C-30,-26 30,-26 50,-40 L14,44 C6,50 -6,50 -14,44Z"), Tone.Of("#B8A4F0"), 2);
        foreach (var (x, y, size, color) in new[] { (-30f, -62f, .72f, Rose), (30f, -62f, .72f, Rose), (0f, -76f, .74f, "#FF8AA8"), (-42f, -36f, .66f, "#FFF0F0"), (42f, -36f, .66f, "#FF8AA8"), (0f, -42f, .82f, Rose) }) Rosette(c, x, y, size, color);
        c.Cloth(Shape.Box(-20, -2, 40, 13, 5), Tone.Of(Violet), 1.7f);
        foreach (int side in new[] { -1, 1 }) c.Cloth(Shape.Svg(FormattableString.Invariant($"M0,4 C{side * 12},-12 {side * 30},-10 {side * 28},4 C{side * 26},16 {side * 10},14 0,4Z")), Tone.Of(Violet), 1.7f);
    });

    /// <summary>What is left of the last lance, and the cup.</summary>
    private static void Lists(SKCanvas c)
    {
        c.At(-176, -6, 1, () =>
        {
            for (int i = 0; i < 5; i++)
            {
                using var band = Ribbon.Tube(-56 + (i * 24), 10 - (i * 5), 7, -32 + (i * 24), 5 - (i * 5), 7.4f);
                c.Cloth(band, i % 2 == 0 ? Tone.Of(Rose) : Palette.Snow, 1.7f);
            }

            c.Cloth(Shape.Svg("M62,-22 L88,-30 L76,-20 L92,-16 L76,-12 L84,-2 L64,-7Z"), Tone.Of("#F2C890"), 1.7f);
        });
        c.At(178, -16, 1, () =>
        {
            c.Halo(0, -44, 70, Palette.Yellow.Light, .6f);
            foreach (int side in new[] { -1, 1 })
            {
                using var ear = Ribbon.Flow(side * 26, -70, 4, side * 54, -76, 4, side * 50, -40, 4, side * 18, -32, 4);
                c.Metal(ear, Palette.Gold, 1.7f);
            }

            c.Metal(Shape.Svg("M-8,-24 L8,-24 L12,2 L-12,2Z"), Palette.Gold);
            c.Metal(Shape.Svg("M-32,-84 C-32,-44 -18,-22 0,-22 C18,-22 32,-44 32,-84Z"), Palette.Gold);
            c.Metal(Shape.Oval(0, -84, 33, 8), Palette.Gold, 1.8f);
            c.Cloth(Shape.Box(-25, 0, 50, 17, 4), Tone.Of(Violet));
            Rosette(c, 0, -56, .5f, Rose);
        });
        foreach (var (x, y, size, color) in new[] { (-206f, 6f, .56f, "#FFF0F0"), (-2f, 22f, .6f, Rose), (34f, 24f, .5f, "#FF8AA8"), (146f, 14f, .56f, Rose) }) Rosette(c, x, y, size, color);
    }
}
