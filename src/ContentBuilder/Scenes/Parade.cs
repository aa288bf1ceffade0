using ContentBuilder.Art;
using ContentBuilder.Icons;
using ContentBuilder.Kit;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>One of the parades that take turns, with its street and the inside of its tent.</summary>
/// <param name="Name">As the season's type is called.</param>
/// <param name="Leader">The boss.</param>
/// <param name="Cloth">Of the tent's dark stripes.</param>
/// <param name="Trim">Of its light stripes.</param>
/// <param name="Symbol">An icon for the whole parade.</param>
/// <param name="Ornament">An icon for what hangs everywhere.</param>
/// <param name="IsLit">Whether its lamps burn.</param>
internal sealed record Parade(string Name, string Leader, Tone Cloth, Tone Trim, string Symbol, string Ornament, bool IsLit)
{
    private const float Width = 720, Height = 1280, Horizon = 560, TentFloor = 720;

    public static readonly Parade[] All =
    [
        new("witch", "Madame Moth", Tone.Of("#A468E8"), Tone.Of("#FFDA78"), "moth", "lantern", IsLit: true),
        new("knight", "Old Hush", Tone.Of("#4C5CCC"), Tone.Of("#CCD8FF"), "nightcap", "pillow", IsLit: false),
    ];

    /// <summary>The street after a season that nobody won: the moths have left with the light.</summary>
    public static readonly Picture LostStreet = new(
        "advent_street_lost", Width, Height, new Parade("lost", "Madame Moth", Tone.Of("#B8587C"), Tone.Of("#F4C8B4"), "moth", "lantern", IsLit: false).Plundered);

    public IEnumerable<Picture> Pictures => [new($"advent_street_{Name}", Width, Height, Street), new($"advent_tent_{Name}", Width, Height, Inside)];

    private SKColor Dusk => SKColor.Parse(IsLit ? "#D8B4F4" : "#98A4F0");

    private SKColor Glow => SKColor.Parse(IsLit ? "#FFD27A" : "#DCE4FF");

    private void Street(SKCanvas c)
    {
        c.At(0, 0, 1.3f, () => ParadeNight.Sky(c, new Random(8)));
        Scenery.Hill(c, "M-20,500 C100,420 220,460 340,476 C470,410 600,430 760,490 L760,700 L-20,700Z", Tone.Of("#5A58C0"));
        Cobbles(c);
        c.At(360, Horizon + 50, 1, () => Tent(c));
        Scenery.Lit(c, Dusk, () =>
        {
            foreach (bool right in new[] { false, true })
            {
                c.At(right ? 640 : 80, Horizon + 70, .95f, () => Home(c, right ? Palette.Green : Palette.Red), flip: right);
                c.At(right ? 750 : -30, Horizon + 200, 1.35f, () => Home(c, right ? Palette.Red : Palette.Blue), flip: right);
            }
        });
        Garland(c, 170, 26, .6f);
        Town.Bunting(c, -10, 330, 730, 316, 16);
        foreach (var (x, y, size) in new[] { (150f, 770f, 1.3f), (570f, 770f, 1.3f), (44f, 1130f, 2.3f), (676f, 1130f, 2.3f) }) Lamp(c, x, y, size);
        foreach (float x in new[] { 206f, 514f })
        {
            c.Halo(x, 622, 55, Glow, IsLit ? .6f : .2f);
            c.At(x, 622, .5f, () => IconBook.Paint(c, Ornament));
        }
        Strew(c);
    }

    private void Plundered(SKCanvas c)
    {
        Scenery.Lit(c, SKColor.Parse("#FFA49C"), () => Street(c));
        foreach (var (x, y, size, turn) in new[] { (470f, 96f, .62f, -14f), (592f, 214f, .8f, 10f), (250f, 226f, .5f, -8f), (96f, 330f, .72f, 16f) })
        {
            c.Halo(x, y + (64 * size), 130 * size, SKColor.Parse("#FFC46A"), .8f);
            c.At(x, y + (70 * size), size * .8f, () => IconBook.Paint(c, "lantern"), turn);
            c.At(x, y, size, () => IconBook.Paint(c, "moth"), turn);
        }

        c.At(566, 1006, 1, () => Wilds.ParadeGoods.Float(c), 13);
        foreach (var (x, y, turn) in new[] { (170f, 1010f, 74f), (270f, 1080f, -96f), (410f, 1108f, 58f) }) c.At(x, y, .5f, () => IconBook.Paint(c, "lantern"), turn);
        Town.Bunting(c, 60, 1050, 330, 1004, 22);
    }

    /// <summary>The stones grow towards the viewer.</summary>
    private void Cobbles(SKCanvas c)
    {
        var street = new SKRect(0, Horizon, Width, Height);
        var stone = Ink.Mix(Cloth.Light, Glow, .3f);
        using (var ground = Ink.Down(street, Cloth.Deep, Ink.Mix(Cloth.Base, stone, .35f), Cloth.Deep)) c.DrawRect(street, ground);
        var chance = new Random(5);
        for (float y = Horizon + 4, size = 9; y < Height; y += size * 1.14f, size *= 1.085f)
            for (float x = -size * 3 * chance.NextSingle(); x < Width; x += size * 2.9f)
                c.Flat(Shape.Box(x, y, size * 2.7f, size, size * .48f), stone.Fade(.14f + (.2f * chance.NextSingle())));
        c.Halo(360, 860, 380, Glow, .4f);
    }

    private void Tent(SKCanvas c)
    {
        c.Halo(0, -130, 260, Glow, .55f);
        c.Ground(0, 0, 360, .4f);
        Striped(c, Shape.Round(10, (-150, -130), (150, -130), (162, 2), (-162, 2)), -900, 5);
        foreach (bool left in new[] { true, false })
            c.At(0, 0, 1, () => c.Toy(Shape.Svg("M0,-112 C30,-96 48,-50 50,3 L0,3Z"), Palette.Red, 3, 9), flip: left);
        c.Line("M-9,-66 L9,-56 M9,-66 L-9,-56 M-9,-40 L9,-30 M9,-40 L-9,-30", Palette.Gold.Base, 4);
        Striped(c, Shape.Svg("M0,-290 C24,-224 100,-164 186,-138 C170,-100 -170,-100 -186,-138 C-100,-164 -24,-224 0,-290Z"), -300, 15);
        Town.Flag(c, 0, -286, Palette.Yellow, 1.1f);
        c.At(0, -152, .7f, () => Badge(c));
    }

    /// <summary>Stripes that meet in a point above the middle, each <paramref name="degrees"/> wide with its neighbour.</summary>
    private void Striped(SKCanvas c, SKPath cloth, float top, float degrees)
    {
        float half = 2000 * MathF.Tan(degrees * MathF.PI / 180 / 4);
        c.Toy(cloth, Cloth, 3.4f, 12);
        c.Inside(cloth, () =>
        {
            for (int i = (int)(-88 / degrees); i * degrees < 88; i++)
                c.At(0, top, 1, () => c.Flat(Shape.Round(1, (0, 0), (-half, 2000), (half, 2000)), Trim.Base), i * degrees);
            Brush.Edge(c, cloth, Cloth.Line.Fade(.45f), -6, -8, 10);
        });
    }

    private void Badge(SKCanvas c)
    {
        Tokens.Plate(c);
        c.At(0, 0, .68f, () => IconBook.Paint(c, Symbol));
    }

    private static void Home(SKCanvas c, Tone roof) => new House(150, 150, 76, Palette.Cream, roof).Draw(c, () =>
    {
        Town.Door(c, 34, 2, 42, 62);
        foreach (var (x, y) in new[] { (-34f, -38f), (-34f, -108f), (34f, -108f) }) Town.Window(c, x, y, 28, 36, flowers: true);
    }, () => Town.Window(c, 50, -80, 40, 40));

    private void Garland(SKCanvas c, float y, float sag, float size)
    {
        const int Count = 6;
        c.Line($"M-10,{y} Q360,{y + (2 * sag)} 730,{y}", Palette.Ink, 3);
        for (int i = 0; i < Count; i++)
        {
            float part = (i + .5f) / Count, x = -10 + (740 * part), low = y + (4 * sag * part * (1 - part)) + (size * (IsLit ? 46 : 30));
            if (IsLit) c.Halo(x, low, 100 * size, Glow, .7f);
            c.At(x, low, size, () => IconBook.Paint(c, Ornament), i % 2 == 0 ? 6 : -6);
        }
    }

    private void Lamp(SKCanvas c, float x, float y, float size) => c.At(x, y, size, () =>
    {
        if (IsLit) c.Halo(0, -100, 70, Glow, .7f);
        if (IsLit) Town.Lamp(c);
        else Scenery.Lit(c, SKColor.Parse("#8CA0FF"), () => Town.Lamp(c));
        if (!IsLit) c.At(3, -126, .4f, () => IconBook.Paint(c, Symbol));
    });

    private void Inside(SKCanvas c)
    {
        c.At(360, 0, 1, () =>
        {
            Striped(c, Shape.Box(-400, 200, 800, TentFloor - 180, 0), -1100, 5);
            using var roof = Shape.Join(Shape.Box(-400, -40, 800, 290, 0), Shape.Balls([.. Enumerable.Range(-4, 9).SelectMany(static i => new[] { i * 92f, 246, 50 })]));
            c.Drop(roof, 14, .5f);
            Striped(c, roof, -120, 24);
        });
        var floor = new SKRect(0, TentFloor, Width, Height);
        using (var carpet = Ink.Down(floor, Cloth.Line, Cloth.Deep, Cloth.Shade)) c.DrawRect(floor, carpet);
        foreach (float ring in new[] { 330f, 430f, 560f }) c.Inside(floor, () => c.Rim(Shape.Oval(360, 880, ring, ring * .34f), Trim.Base.Fade(.3f), 6));
        c.Toy(Shape.Box(-10, TentFloor - 12, 740, 24, 8), Palette.Gold, 3, 5);
        using (var dark = Ink.Glow(360, 700, 760, Cloth.Deep.Fade(.3f), Cloth.Deep.Fade(.2f), Cloth.Line.Fade(.55f))) c.DrawPaint(dark);
        c.At(360, 860, 1.6f, () => Wallpaper.Floor(c, Trim));
        foreach (float x in new[] { 40f, 680f })
        {
            using var beam = Ink.Down(new SKRect(0, 240, Width, 900), Glow.Fade(.6f), Glow.Fade(.1f));
            (beam.BlendMode, beam.MaskFilter) = (SKBlendMode.Screen, SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 10));
            c.DrawPath(Shape.Round(4, (x - 14, 270), (x + 14, 270), (560, 880), (160, 880)), beam);
        }

        Garland(c, 290, 40, .56f);
        c.At(360, 190, 1.3f, () => Badge(c));
        Strew(c);
    }

    /// <summary>What the parade has dropped: confetti, and ornaments in the near corners.</summary>
    private void Strew(SKCanvas c)
    {
        var chance = new Random(11);
        for (int i = 0; i < 46; i++)
        {
            var tone = IsLit ? Palette.Of((Element)(i % 5)) : Trim;
            c.At(chance.Next((int)Width), chance.Next(380, (int)Height), .14f + (.1f * chance.NextSingle()), () => Sparkles.Confetti(c, tone, i % 3), chance.Next(360));
        }
    }
}
