using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>His watch has only one hour on it, and that is dinner.</summary>
internal static class ClockworkToad
{
    private static readonly Tone Skin = Tone.Of("#6CC25A"), Pale = Tone.Of("#B8E88A"), Copper = Tone.Of("#E8965A"), Hat = Tone.Of("#D0443E");
    private static readonly Features Greedy = new() { Skin = "#6CC25A", Eyes = "#F0A02E", Lashes = "#1E5A3E", EyeHigh = 14, EyeWide = 14, Iris = 1.02f };

    public static readonly Illustration Picture = new("u153", "The Clockwork Toad", Element.Yellow)
    {
        Build = new(3.4f, 3.2f, 3),
        Pose = new() { Head = new(0, -448), HeadSize = 1.5f, Neck = new(0, -350), Waist = new(0, -230), Crotch = new(0, -110) },
        Face = Greedy,
        Hair = new("#6CC25A", Hair.PlainCap, [], []),
        Rim = "#F4FFC0",
        Pieces =
        [
            Ground.Chunk("#B8C4C8", "#7E90A4", Dinner),
            Ground.Shadow(0, 400),
            s => s.Add("key", "chest", Key),
            s => s.Add("legs", "root", Legs),
            s => s.Add("trunk", "body", Trunk),
            s => s.Add("works", "body", Works),
            s => s.Add("arm2", "arm2", static c =>
            {
                Limb(c, -168, -284, 34, -214, -210, 30, -150, -150, 22);
                Paw(c, -138, -140, 66);
                Joint(c, -204, -216);
            }),
            s => s.Add("tie", "chest", Tie),
            s => s.Add("skull", "head", Skull),
            Eyes,
            s => s.Add("hat", "head", TopHat),
            s => s.Add("arm", "arm", static c =>
            {
                Limb(c, 166, -290, 34, 226, -268, 29, 232, -350, 21);
                Watch(c);
                Paw(c, 232, -362, 182);
                Joint(c, 222, -272);
            }),
            Magic.Motes("#FFF0A0", -250, -560, 5, 262, -560, 5, 130, -720, 4, -190, -690, 4),
        ],
    };

    private static void Limb(SKCanvas c, params float[] xyw)
    {
        using var limb = Ribbon.Of(xyw);
        c.Cloth(limb, Skin, 2.8f, .8f);
    }

    /// <summary>Four fingers with round tips.</summary>
    private static void Paw(SKCanvas c, float x, float y, float turn) => c.At(x, y, 1.14f, () =>
    {
        foreach (var (tx, ty) in new[] { (-26f, 24f), (-9f, 36f), (11f, 36f), (27f, 22f) })
        {
            using var finger = Shape.Join(Ribbon.Of(0, 0, 9, tx * .8f, ty * .8f, 6.4f), Shape.Oval(tx, ty, 9.6f, 9));
            c.Cloth(finger, Skin, 2.2f);
        }

        c.Cloth(Shape.Oval(0, 4, 19, 17), Skin, 2);
        c.Flat(Shape.Oval(0, 5, 16, 14), Skin.Base);
    }, turn);

    private static void Joint(SKCanvas c, float x, float y)
    {
        c.Metal(Shape.Oval(x, y, 21, 21), Copper, 2.2f);
        c.Metal(Shape.Star(x, y, 14, 9.6f, 7, 2), Palette.Gold, 1.7f);
    }

    private static void Legs(SKCanvas c)
    {
        foreach (int side in new[] { 1, -1 })
        {
            using var thigh = Shape.Svg(FormattableString.Invariant($"M{side * 110},-30 C{side * 90},-150 {side * 160},-220 {side * 226},-186 C{side * 286},-150 {side * 282},-56 {side * 226},-16Z"));
            c.Cloth(thigh, Skin, 2.8f, .8f);
            foreach (var (x, y, r) in new[] { (222f, -150f, 12f), (246f, -122f, 8f), (202f, -120f, 7f) }) c.Cloth(Shape.Oval(side * x, y, r, r * .84f), Pale, 1.4f);
            foreach (var (x, wide) in new[] { (270f, 26f), (232f, 28f), (190f, 27f) })
            {
                using var toe = Ribbon.Of(side * 180, -26, 18, side * x * .96f, -12, 11, side * x, -5, wide * .5f);
                c.Cloth(toe, Skin, 2.4f);
            }

            Joint(c, side * 168, -62);
        }
    }

    private static void Trunk(SKCanvas c)
    {
        using var trunk = Shape.Svg("M-206,-170 C-228,-330 -130,-430 0,-430 C130,-430 228,-330 206,-170 C190,-50 104,-14 0,-14 C-104,-14 -190,-50 -206,-170Z");
        c.Cloth(trunk, Skin, 3, .9f);
        c.Inside(trunk, () =>
        {
            foreach (var (x, y, r) in new[] { (-176f, -240f, 15f), (-158f, -212f, 9f), (182f, -230f, 14f), (162f, -200f, 8f) }) c.Flat(Shape.Oval(x, y, r, r * .84f), Skin.Deep.Fade(.4f));
        });
        using var bib = Shape.Oval(0, -164, 158, 140);
        c.Cloth(bib, Pale, 2.2f);
    }

    /// <summary>A window onto what drives him.</summary>
    private static void Works(SKCanvas c)
    {
        c.Metal(Shape.Oval(0, -162, 134, 118), Copper, 3);
        using var glass = Shape.Oval(0, -162, 112, 96);
        c.Cloth(glass, Tone.Of("#3E4A9E"), 2.4f, 0);
        c.Inside(glass, () =>
        {
            c.Halo(10, -150, 120, SKColor.Parse("#FFB84A"), .6f);
            foreach (var (x, y, r, t, turn) in new[] { (70f, -214f, 32f, Copper, 10f), (-74f, -112f, 36f, Palette.Steel, 4f), (58f, -106f, 42f, Palette.Steel, 0f), (-26f, -186f, 62f, Palette.Gold, 8f) })
            {
                c.Metal(Shape.Star(x, y, r, r * .78f, 11, r * .07f, turn), t, 2.2f);
                using var hole = Shape.Oval(x, y, r * .46f, r * .46f);
                c.Rim(hole, t.Line, r * .12f);
                c.Cloth(Shape.Oval(x, y, r * .2f, r * .2f), Tone.Of("#8A4A58"), 1.7f);
            }

            using var shine = Shape.Svg("M-96,-176 C-88,-226 -50,-250 -8,-252 C-44,-236 -68,-210 -74,-160Z");
            c.Flat(shine, SKColors.White.Fade(.62f), 1.4f);
            c.Flat(Shape.Oval(70, -96, 9, 16), SKColors.White.Fade(.4f), 2);
        });
        for (int i = 0; i < 10; i++) c.Metal(Shape.Oval(MathF.Cos(i * .628f) * 123, -162 + (MathF.Sin(i * .628f) * 107), 6, 6), Palette.Gold, 1.7f);
    }

    private static void Key(SKCanvas c)
    {
        using (var stem = Ribbon.Of(-150, -330, 12, -232, -404, 11)) c.Metal(stem, Palette.Gold, 2.6f);
        foreach (var (x, y) in new[] { (-262f, -392f), (-218f, -444f) })
        {
            using var wing = Shape.Oval(x, y, 25, 25);
            c.Rim(wing, Palette.Gold.Line, 23);
            c.Rim(wing, Palette.Gold.Base, 17.4f);
            c.Rim(wing, Palette.Gold.Light, 5);
        }
    }

    private static void Tie(SKCanvas c)
    {
        foreach (int side in new[] { -1, 1 })
        {
            using var wing = Shape.Svg(FormattableString.Invariant($"M0,-308 C{side * 26},-336 {side * 66},-340 {side * 76},-326 C{side * 80},-306 {side * 76},-286 {side * 68},-276 C{side * 46},-276 {side * 22},-290 0,-300Z"));
            c.Cloth(wing, Hat, 2.4f);
            c.Fold(Hat, 3, side * 10, -305, side * 34, -312, side * 60, -314);
        }

        c.Metal(Shape.Star(0, -304, 21, 15, 9, 2), Palette.Gold, 2);
    }

    private static void Skull(SKCanvas c)
    {
        foreach (int side in new[] { -1, 1 }) c.Cloth(Shape.Oval(side * 104, -538, 72, 70), Skin, 2.8f, .8f);
        using var skull = Shape.Svg("M-214,-420 C-216,-498 -120,-532 0,-532 C120,-532 216,-498 214,-420 C210,-346 118,-316 0,-316 C-118,-316 -210,-346 -214,-420Z");
        c.Cloth(skull, Skin, 3, .9f);
        c.Inside(skull, () =>
        {
            using var jaw = Shape.Svg("M-220,-408 C-120,-366 120,-366 220,-408 L220,-300 L-220,-300Z");
            c.Flat(jaw, Pale.Base, 1);
            foreach (int side in new[] { -1, 1 })
            {
                c.Flat(Shape.Oval(side * 158, -424, 30, 18), SKColor.Parse("#FF7A5A").Fade(.5f), 7);
                foreach (var (x, y, r) in new[] { (176f, -468f, 11f), (154f, -486f, 7f), (190f, -446f, 6f) }) c.Flat(Shape.Oval(side * x, y, r, r * .8f), Skin.Deep.Fade(.45f));
            }
        });

        // The whole width of him is mouth.
        using var mouth = Shape.Svg("M-176,-420 C-100,-384 100,-384 180,-424 C168,-368 92,-338 4,-338 C-86,-338 -162,-366 -176,-420Z");
        c.Flat(mouth, Tone.Of("#8A2A3E").Base);
        c.Inside(mouth, () =>
        {
            c.Cloth(Shape.Oval(20, -334, 84, 30), Tone.Of("#FF8A8E"), 2);
            foreach (float x in new[] { -96f, 104f }) c.Metal(Shape.Box(x - 13, -412, 26, 30, 6), Palette.Gold, 2);
        });
        c.Rim(mouth, Skin.Line, 4);
        foreach (int side in new[] { -1, 1 }) c.Flat(Shape.Oval(side * 14, -446, 4, 5.4f), Skin.Line);
        c.Metal(Shape.Svg("M-208,-456 C-196,-478 -178,-492 -160,-500 L-146,-474 C-164,-468 -178,-456 -186,-440Z"), Copper, 2);
        foreach (var (x, y) in new[] { (-192f, -458f), (-162f, -484f) }) c.Metal(Shape.Oval(x, y, 4, 4), Palette.Gold, 1.2f);
    }

    private static void Eyes(Stage s)
    {
        foreach (var (look, lid) in new[] { ("eyes", .08f), ("half", .55f), ("closed", 1f) })
            s.AddFlat("eyes", "head", c =>
            {
                foreach (int side in new[] { -1, 1 })
                {
                    if (lid >= 1) c.Line(FormattableString.Invariant($"M{(side * 104) - 44},-534 Q{side * 104},-512 {(side * 104) + 44},-534"), Skin.Line, 6);
                    else
                    {
                        c.Flat(Shape.Oval(side * 104, -540, 54, 53), Skin.Line);
                        FacePainter.Eye(c, Greedy, side * 104, -538, 50, 48, side, lid);
                    }
                }
            }, look);
    }

    private static void TopHat(SKCanvas c) => c.At(0, -572, 1, () =>
    {
        using var pipe = Shape.Svg("M-50,0 C-50,-44 -56,-84 -64,-118 C-34,-136 34,-136 66,-118 C58,-84 52,-44 52,0 C26,14 -24,14 -50,0Z");
        c.Cloth(pipe, Hat, 2.6f, .8f);
        c.Cloth(Shape.Oval(1, -120, 65, 15), Hat, 2.2f);
        using var band = Shape.Svg("M-51,-6 C-26,8 28,8 53,-6 L53,-34 C28,-20 -26,-20 -51,-34Z");
        c.Metal(band, Palette.Gold, 2);
        using var brim = Shape.Svg("M-96,-4 C-84,-24 -62,-16 -50,-4 C-26,10 28,10 52,-4 C64,-16 86,-24 98,-4 C74,28 -72,28 -96,-4Z");
        c.Cloth(brim, Hat, 2.6f);
        c.Metal(Shape.Star(-26, -24, 25, 18, 9, 2), Copper, 2);
        c.Cloth(Shape.Oval(-26, -24, 8, 8), Palette.Gold, 1.6f);
        using var vent = Ribbon.Of(34, -124, 8, 36, -146, 8);
        c.Metal(vent, Copper, 2);
        foreach (var (x, y, r) in new[] { (42f, -162f, 9f), (56f, -174f, 7f) }) c.Flat(Shape.Oval(x, y, r, r), SKColors.White.Fade(.6f), 3);
    }, 7);

    private static void Watch(SKCanvas c)
    {
        for (int i = 0; i < 6; i++) c.Metal(Shape.Oval(236 + (i % 2 * 5), -392 - (i * 12), 5, 7), Palette.Gold, 1.6f);
        c.At(238, -508, 1, () =>
        {
            c.Metal(Shape.Oval(0, 44, 9, 9), Palette.Gold, 1.8f);
            c.Metal(Shape.Oval(0, 0, 44, 44), Palette.Gold, 2.6f);
            c.Cloth(Shape.Oval(0, 0, 34, 34), Palette.Cream, 1.8f);
            for (int i = 0; i < 12; i++) c.At(0, 0, 1, () => c.Line("M0,-29 L0,-24", Palette.TextBrown, 2.6f), i * 30);

            // Knife and fork instead of hands.
            c.Line("M0,0 L0,-22", Palette.Red.Base, 4.4f);
            c.Line("M0,0 L15,10", Palette.Red.Base, 4.4f);
            c.Metal(Shape.Oval(0, 0, 4.6f, 4.6f), Palette.Gold, 1.2f);
        }, 6);
    }

    private static void Dinner(SKCanvas c)
    {
        foreach (var (x, y, r) in new[] { (-40f, 14f, 18f), (64f, 18f, 12f) })
        {
            c.Metal(Shape.Star(x, y, r * 1.2f, r * .88f, 9, r * .1f), Palette.Gold);
            c.Cloth(Shape.Oval(x, y, r * .36f, r * .36f), Palette.Wood, 1.5f);
        }
    }
}
