using ContentBuilder.Art;
using ContentBuilder.Icons;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>Houses and stands of the town that can be entered. A large sign tells what each is, without a word.</summary>
internal static class Shops
{
    private static readonly Tone Plaster = Palette.Cream, Mint = Tone.Of("#36B8A0"), Brick = Tone.Of("#FFD2B0"), Rose = Tone.Of("#FF7FA8"), Sand = Tone.Of("#FFE0A6");

    public static void Tavern(SKCanvas c)
    {
        var house = new House(172, 92, 84, Plaster, Tone.Of("#FF7043"));
        house.Draw(c, () =>
        {
            foreach (float x in new[] { -82f, 74f }) c.Toy(Shape.Box(x, -90, 9, 91, 2), Palette.Wood, 2);
            c.Toy(Shape.Box(-84, -92, 168, 9, 3), Palette.Wood, 2);
            Town.Door(c, -44, 2, 40, 58);
            Town.Window(c, 8, -32, 30, 36, true);
            Town.Window(c, 52, -32, 26, 36, true);
            Town.Window(c, 0, -118, 30, 32);
        }, () => Town.Window(c, 50, -40, 42, 34));
        c.Toy(Shape.Box(80, -186, 26, 50, 5), Palette.Stone, 3.2f);
        c.Toy(Shape.Box(75, -190, 36, 12, 5), Palette.Stone, 3);
        HangingSign(c, -96, -84, k => PlaceIcons.Tavern(k));
        foreach (var (x, s) in new[] { (106f, 1f), (82f, .8f) }) Barrel(c, x, 8, s);
        Town.Skirt(c, -16, 72, 3);
    }

    public static void Guild(SKCanvas c)
    {
        var house = new House(190, 100, 88, Plaster, Mint) { Depth = 58 };
        house.Draw(c, () =>
        {
            foreach (float x in new[] { -80f, 80f })
            {
                c.Toy(Shape.Limb(x, -92, 8, x, -4, 10), Palette.Snow, 3);
                c.Toy(Shape.Box(x - 14, -8, 28, 12, 4), Palette.Snow, 2.6f);
            }
            Town.Door(c, 0, 2, 50, 68);
            Town.Window(c, -48, -40, 24, 36, true);
            Town.Window(c, 48, -40, 24, 36, true);
        }, () => Town.Window(c, 50, -46, 42, 40));
        c.At(0, -124, .66f, () => PlaceIcons.Guild(c));
        Town.Flag(c, 0, -188, Palette.Red);
        c.Toy(Shape.Box(-42, 0, 84, 9, 4), Palette.Stone, 2.8f);
        Town.Skirt(c, -94, -46, 8);
        Town.Skirt(c, 50, 96, 9);
    }

    public static void Store(SKCanvas c)
    {
        var house = new House(168, 104, 66, Brick, Palette.Blue);
        house.Draw(c, () =>
        {
            Town.Door(c, 48, 2, 42, 60);
            using var pane = Shape.Box(-70, -60, 84, 44, 6);
            c.Rim(pane, Palette.Wood.Line, 10);
            c.Rim(pane, Tone.Of("#E3A35E").Base, 5);
            c.Fade(pane, SKColor.Parse("#8FDCFF"), SKColor.Parse("#E4FAFF"));
            c.At(-50, -36, .3f, () => BoostIcons.Potion(c, Palette.Red, 1));
            c.At(-27, -36, .3f, () => TreasureIcons.Gift(c, Palette.Purple, Palette.Yellow));
            c.At(-3, -36, .3f, () => BoostIcons.Potion(c, Palette.Green, 1));
            c.At(0, -116, .5f, () => MoneyIcons.Coin(c, Palette.Gold, Icons.Marks.Star));
        }, () => Town.Window(c, 50, -44, 42, 40));
        Awning(c, -82, -92, 168, 34, Palette.Red);
        c.At(-62, 6, .44f, () => TreasureIcons.Chest(c, Palette.Wood, Tone.Of("#E0603A"), Palette.Gold));
        Barrel(c, 98, 8, .8f);
        Town.Skirt(c, -30, 24, 6);
    }

    public static void Library(SKCanvas c)
    {
        var house = new House(150, 126, 70, Sand, Palette.Purple) { Depth = 70 };
        house.Draw(c, () =>
        {
            Town.Door(c, 0, 2, 46, 66);
            Town.Window(c, -48, -40, 24, 44);
            Town.Window(c, 48, -40, 24, 44);
            c.Toy(Shape.Oval(0, -122, 24, 24), Palette.Wood, 3.2f, 4);
            c.Fade(Shape.Oval(0, -122, 18, 18), SKColor.Parse("#6CC8F8"), SKColor.Parse("#FFF4C0"));
            c.Line("M0,-140 L0,-104 M-18,-122 L18,-122", Palette.Wood.Deep, 3);
        }, () =>
        {
            Town.Window(c, 28, -46, 32, 44);
            Town.Window(c, 74, -46, 32, 44);
        });
        HangingSign(c, -88, -86, PlaceIcons.Library);
        // Books that no longer found a place inside.
        foreach (var (i, tone) in new[] { (0, Palette.Red), (1, Palette.Green), (2, Palette.Blue) }) c.Toy(Shape.Box(74 - i * 2, -4 - i * 11, 38, 11, 3), tone, 2.4f, 3);
        Town.Skirt(c, -74, -28, 14);
    }

    /// <summary>Thimble Lane: two stands full of odds and ends.</summary>
    public static void Market(SKCanvas c)
    {
        c.Ground(0, 0, 250, .4f);
        Stand(c, 48, -26, .86f, Palette.Purple, ["tea", "vase", "toy"]);
        Stand(c, -40, 0, 1, Mint, ["apple", "cheese", "honey"]);
        Town.Bunting(c, -122, -164, 122, -168, 10);
        Barrel(c, 92, 8, .8f);
        Town.Skirt(c, -108, 60, 4);
    }

    private static void Stand(SKCanvas c, float x, float y, float scale, Tone t, string[] goods) => c.At(x, y, scale, () =>
    {
        foreach (float post in new[] { -66f, 60f }) c.Toy(Shape.Box(post, -112, 7, 112, 3), Palette.Wood, 2.6f);
        for (int i = 0; i < goods.Length; i++) c.At(-38 + i * 38, -62, .4f, () => IconBook.Paint(c, goods[i]));
        c.Toy(Shape.Box(-72, -46, 144, 47, 7), Palette.Wood, 3.4f, 8);
        c.Line("M-64,-30 L64,-30 M-64,-14 L64,-14", Palette.Wood.Deep, 2.6f);
        Awning(c, -78, -136, 156, 44, t);
    });

    /// <summary>Jetty with the airship that carries the expeditions.</summary>
    public static void Dock(SKCanvas c)
    {
        c.Ground(0, 0, 210, .4f);
        c.At(14, -150, 1.55f, () => PlaceIcons.Airship(c), -3);
        c.Line("M-58,-84 C-40,-70 -20,-76 -8,-88", Palette.Wood.Line, 4);
        foreach (float x in new[] { -66f, 52f }) c.Toy(Shape.Limb(x, -62, 6, x, 0, 7), Palette.Wood, 3);
        c.Toy(Shape.Round(5, (-92, -62), (84, -62), (100, -44), (-106, -44)), Palette.Wood with { Base = Palette.Wood.Light }, 3.4f, 6);
        c.Toy(Shape.Box(-106, -46, 206, 13, 5), Palette.Wood, 3.2f, 4);
        foreach (var (x, y) in new[] { (70f, -62f), (44f, -62f), (58f, -84f) }) c.Toy(Shape.Box(x - 13, y - 22, 26, 24, 5), Palette.Wood, 2.8f, 4);
        for (int i = 0; i < 4; i++) c.Line($"M-92,{-34 + i * 11} L-74,{-34 + i * 11}", Palette.Wood.Line, 5);
        Town.Skirt(c, -84, 70, 5);
    }

    /// <summary>Fortune teller's wagon, where the heroes' fates are read.</summary>
    public static void Wagon(SKCanvas c)
    {
        c.Ground(0, 0, 190, .4f);
        c.Toy(Shape.Box(-74, -96, 148, 76, 12), Palette.Purple, 3.6f, 11);
        c.Toy(Shape.Box(-74, -40, 148, 14, 4), Palette.Gold, 3, 4);
        Town.Door(c, 38, -38, 34, 44);
        Town.Window(c, -28, -66, 40, 32, true);
        using (var roof = Shape.Svg("M-88,-90 C-84,-132 -40,-146 0,-146 C40,-146 84,-132 88,-90 C60,-100 -60,-100 -88,-90Z")) Town.Roof(c, roof, Rose);
        c.At(0, -152, .34f, () => c.Toy(Icons.Marks.Star, Palette.Gold, 6));
        foreach (float x in new[] { -46f, 46f })
        {
            using var wheel = Shape.Oval(x, -14, 24, 24);
            c.Toy(wheel, Palette.Gold, 3.4f, 5);
            c.Flat(Shape.Oval(x, -14, 14, 14), Palette.Wood.Line);
            for (int i = 0; i < 4; i++) c.At(x, -14, 1, () => c.Line("M-16,0 L16,0", Palette.Gold.Base, 4), i * 45);
            c.Toy(Shape.Oval(x, -14, 6, 6), Palette.Red, 2.4f);
        }
        Town.Skirt(c, -80, -60, 5);
        Town.Skirt(c, 66, 84, 6);
    }

    /// <summary>Hall of fame: the best troop of the season on a pedestal.</summary>
    public static void Monument(SKCanvas c)
    {
        c.Ground(0, 0, 150, .4f);
        c.Toy(Shape.Box(-62, -16, 124, 18, 6), Palette.Stone, 3.4f, 5);
        c.Toy(Shape.Round(6, (-42, -72), (42, -72), (48, -14), (-48, -14)), Palette.Stone with { Light = SKColors.White }, 3.4f, 9);
        c.Toy(Shape.Box(-50, -82, 100, 14, 5), Palette.Stone, 3.2f, 4);
        c.Toy(Shape.Box(-26, -56, 52, 26, 6), Palette.Gold, 2.8f, 4);
        c.At(0, -126, .95f, () => PlaceIcons.Trophy(c));
        foreach (float x in new[] { -50f, 52f }) c.Flower(x, -2, 10, x < 0 ? Rose : Palette.Snow);
        Town.Skirt(c, -60, 60, 2);
    }

    private static void HangingSign(SKCanvas c, float x, float y, Action<SKCanvas> picture)
    {
        c.Line($"M{x + 16},{y} L{x - 28},{y}", Palette.Wood.Line, 8);
        c.Line($"M{x - 16},{y} L{x - 16},{y + 10}", Palette.Wood.Line, 4);
        c.Toy(Shape.Oval(x - 16, y + 30, 24, 24), Palette.Gold, 3.2f, 5);
        SignFace(c, x - 16, y + 30, picture);
    }

    /// <summary>The picture on a hanging sign.</summary>
    public static void SignFace(SKCanvas c, float x, float y, Action<SKCanvas> picture)
    {
        c.Toy(Shape.Oval(x, y, 18, 18), Palette.Cream, 2, 4);
        c.At(x, y, .29f, () => picture(c));
    }

    public static void Barrel(SKCanvas c, float x, float y, float scale) => c.At(x, y, scale, () =>
    {
        c.Ground(0, 0, 46, .4f);
        c.Toy(Shape.Svg("M-15,-38 L15,-38 C22,-24 22,-12 15,2 L-15,2 C-22,-12 -22,-24 -15,-38Z"), Palette.Wood, 3);
        c.Line("M-18,-28 L18,-28 M-18,-8 L18,-8", Palette.Steel.Shade, 4.4f);
    });

    public static void Awning(SKCanvas c, float x, float y, float width, float height, Tone t)
    {
        int strips = (int)(width / 22);
        float step = width / strips;
        c.Flat(Shape.Box(x + 6, y + height - 2, width - 12, 12, 4), Palette.Ink.Fade(.3f), 3);
        for (int i = 0; i < strips; i++)
        {
            float left = x + i * step, right = left + step, lean = (i - strips / 2f) * 1.4f;
            using var strip = Shape.Svg($"M{left - lean},{y} L{right - lean},{y} L{right},{y + height - 8} C{right},{y + height + 5} {left},{y + height + 5} {left},{y + height - 8}Z");
            c.Toy(strip, i % 2 == 0 ? t : Palette.Snow with { Line = t.Line }, 2.6f, 5);
        }
    }
}
