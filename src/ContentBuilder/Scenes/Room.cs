using ContentBuilder.Art;
using ContentBuilder.Icons;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>Inside of a house: back wall, boarded floor, and light that falls in from the upper left.</summary>
internal sealed record Room(Tone Wall, Tone Panel, Tone Floor, Action<SKCanvas> Furniture)
{
    private const float Skirting = 700;

    public static readonly Room Tavern = new(Tone.Of("#FFD9A0"), Palette.Wood, Tone.Of("#D99A5E"), static c =>
    {
        Window(c, 130, 300, 150, 190);
        Beams(c);
        foreach (float x in new[] { 330f, 470f, 610f }) HangingLamp(c, x, x == 470 ? 250 : 210);
        Shelf(c, 300, 430, 380, ["potion", "honey", "potion_blue", "tea", "potion_yellow", "cloth"]);
        Shelf(c, 300, 540, 380, ["bread", "cheese", "cake", "apple", "potion_green", "cookie"]);
        Counter(c, 250, 770, 470, Palette.Wood);
        c.At(340, 668, .8f, () => PlaceIcons.Tavern(c));
        c.At(590, 672, .7f, () => IconBook.Paint(c, "cake"));
        c.At(104, 800, 2.1f, () => Shops.Barrel(c, 0, 0, 1));
        c.At(196, 826, 1.7f, () => Shops.Barrel(c, 0, 0, 1));
    });

    public static readonly Room Guild = new(Tone.Of("#A8DCC8"), Palette.Wood, Tone.Of("#C98E5E"), static c =>
    {
        foreach (float x in new[] { 92f, 628f }) Window(c, x, 320, 112, 190);
        Beams(c);
        foreach (var (x, tone) in new[] { (250f, Palette.Red), (360f, Palette.Blue), (470f, Palette.Purple) }) Banner(c, x, 190, tone);
        Fireplace(c, 360, 706);
        foreach (float x in new[] { 70f, 650f }) Plant(c, x, 770);
        Table(c, 360, 980);
    });

    public static readonly Room Library = new(Tone.Of("#D8C0F0"), Palette.Wood, Tone.Of("#B87C54"), static c =>
    {
        Window(c, 360, 270, 190, 230);
        foreach (float x in new[] { 20f, 500f }) Bookcase(c, x, 200, 200, 500);
        Beams(c);
        Plant(c, 300, 760);
        c.At(420, 690, 1.3f, () => IconBook.Paint(c, "toy"));
        Table(c, 360, 980);
        c.At(300, 884, .9f, () => PlaceIcons.Library(c));
        c.At(430, 876, .74f, () => IconBook.Paint(c, "scroll"));
    });

    public static readonly Room Shop = new(Tone.Of("#A8D8FF"), Palette.Wood, Tone.Of("#E0A868"), static c =>
    {
        Window(c, 110, 290, 130, 190);
        Beams(c);
        Shelf(c, 220, 330, 460, ["chest", "potion", "gift", "skillbook_attacker", "dia", "bow", "gift_red"]);
        Shelf(c, 220, 450, 460, ["potion_blue", "weapon_attacker", "potion_yellow", "chest_gold", "skillbook_puzzler", "acc_puzzler", "potion_purple"]);
        Shelf(c, 220, 570, 460, ["vase", "yarn", "lamp", "toy", "shell", "cloth", "tea"]);
        Counter(c, 200, 780, 540, Palette.Red);
        c.At(300, 674, .8f, () => IconBook.Paint(c, "gold_pile"));
        Plant(c, 96, 800);
    });

    public void Paint(SKCanvas c)
    {
        using (var wall = Ink.Down(new SKRect(0, 0, 720, Skirting), Ink.Mix(Wall.Base, Wall.Shade, .55f), Wall.Base, Ink.Mix(Wall.Base, Wall.Light, .6f))) c.DrawRect(0, 0, 720, Skirting, wall);
        for (int i = 0; i < 12; i++) c.Flat(Shape.Box(i * 62 - 8, 0, 26, Skirting, 0), Wall.Light.Fade(.3f));
        for (int i = 0; i < 9; i++)
        {
            c.Toy(Shape.Box(i * 82 - 10, 560, 78, Skirting - 556, 5), Panel, 2, 8);
            c.Rim(Shape.Box(i * 82 + 2, 574, 54, Skirting - 590, 6), Panel.Deep.Fade(.5f), 3);
        }
        c.Toy(Shape.Box(-10, 546, 740, 18, 6), Panel with { Base = Panel.Light }, 2.4f, 5);
        Boards(c);
        c.Toy(Shape.Box(-10, Skirting - 12, 740, 20, 5), Panel, 2.6f, 5);
        Furniture(c);
        Light(c);
    }

    /// <summary>Boards run towards one point, so that the floor lies flat.</summary>
    private void Boards(SKCanvas c)
    {
        using (var floor = Ink.Down(new SKRect(0, Skirting, 720, 1280), Floor.Shade, Floor.Base, Ink.Mix(Floor.Base, Floor.Light, .45f))) c.DrawRect(0, Skirting, 720, 600, floor);
        var random = new Random(3);
        for (int i = -9; i < 10; i++)
        {
            float top = 360 + i * 62, low = 360 + i * 150, nextTop = top + 62, nextLow = low + 150;
            if (random.Next(2) == 0) c.Flat(Shape.Round(1, (top, Skirting), (nextTop, Skirting), (nextLow, 1290), (low, 1290)), (random.Next(2) == 0 ? Floor.Light : Floor.Shade).Fade(.28f));
            c.Line($"M{top},{Skirting} L{low},1290", Floor.Deep.Fade(.55f), 3);
            c.At(2.5f, 0, 1, () => c.Line($"M{top},{Skirting} L{low},1290", Floor.Light.Fade(.5f), 1.6f));
            float k = .15f + .7f * (float)random.NextDouble(), y = Skirting + 580 * k;
            c.Line($"M{top + (low - top) * k},{y} L{nextTop + (nextLow - nextTop) * k},{y}", Floor.Deep.Fade(.5f), 3);
        }
        c.Flat(Shape.Box(-20, Skirting - 6, 760, 30, 0), Palette.Ink.Fade(.25f), 8);
    }

    private static void Light(SKCanvas c)
    {
        foreach (var (x, width) in new[] { (40f, 120f), (190f, 70f) })
        {
            using var shaft = Shape.Round(2, (x, 200), (x + width, 200), (x + width + 330, 1180), (x + 250, 1180));
            using var glow = Ink.Down(new SKRect(0, 200, 720, 1180), Palette.Sun.Fade(.34f), Palette.Sun.Fade(.02f));
            glow.BlendMode = SKBlendMode.Screen;
            glow.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 8);
            c.DrawPath(shaft, glow);
        }
        Scenery.Sunlight(c, new SKRect(0, 0, 720, 1280), 60, 60, 17);
    }

    private static void Beams(SKCanvas c)
    {
        c.Drop(Shape.Box(-10, 96, 740, 30, 6), 8, .4f);
        c.Toy(Shape.Box(-10, 96, 740, 32, 6), Palette.Wood, 3, 8);
        foreach (float x in new[] { 60f, 330f, 610f })
        {
            c.Drop(Shape.Box(x, -10, 44, 124, 6), 6, .35f);
            c.Toy(Shape.Box(x, -10, 44, 124, 6), Palette.Wood, 3, 8);
        }
    }

    public static void Window(SKCanvas c, float x, float y, float width, float height)
    {
        using var pane = Shape.Svg($"M{x - width / 2},{y + height / 2} L{x - width / 2},{y - height * .14f} C{x - width / 2},{y - height * .66f} {x + width / 2},{y - height * .66f} {x + width / 2},{y - height * .14f} L{x + width / 2},{y + height / 2}Z");
        c.Rim(pane, Palette.Wood.Line, 34);
        c.Rim(pane, Tone.Of("#E3A35E").Base, 26);
        c.Rim(pane, Tone.Of("#E3A35E").Light, 8);
        c.Fade(pane, SKColor.Parse("#54B4F8"), SKColor.Parse("#BDEBFF"), SKColor.Parse("#FFF8DC"));
        c.Inside(pane, () =>
        {
            Scenery.Cloud(c, x + 20, y - height * .1f, width / 330, .2f);
            Scenery.Hill(c, $"M{x - width},{y + height * .34f} C{x - width * .3f},{y + height * .14f} {x + width * .2f},{y + height * .2f} {x + width},{y + height * .36f} L{x + width},{y + height} L{x - width},{y + height}Z", Scenery.Meadow);
        });
        c.Line($"M{x},{y - height * .5f} L{x},{y + height / 2} M{x - width / 2},{y + height * .06f} L{x + width / 2},{y + height * .06f}", Palette.Wood.Line, 13);
        c.Line($"M{x},{y - height * .5f} L{x},{y + height / 2} M{x - width / 2},{y + height * .06f} L{x + width / 2},{y + height * .06f}", Tone.Of("#E3A35E").Base, 8);
    }

    public static void Shelf(SKCanvas c, float x, float y, float width, string[] things)
    {
        for (int i = 0; i < things.Length; i++) c.At(x + (i + .5f) * width / things.Length, y - 31, .56f, () => IconBook.Paint(c, things[i]));
        c.Flat(Shape.Box(x + 6, y + 8, width - 12, 20, 6), Palette.Ink.Fade(.3f), 6);
        c.Toy(Shape.Box(x - 8, y - 4, width + 16, 17, 6), Palette.Wood with { Base = Palette.Wood.Light }, 2.8f, 5);
        foreach (float bracket in new[] { x + 24, x + width - 38 }) c.Toy(Shape.Round(3, (bracket, y + 12), (bracket + 14, y + 12), (bracket + 4, y + 34)), Palette.Wood, 2.4f, 3);
    }

    public static void Counter(SKCanvas c, float x, float y, float width, Tone cloth)
    {
        c.Ground(x + width / 2, y + 130, width * .9f, .4f);
        c.Toy(Shape.Box(x + 14, y - 50, width - 28, 186, 10), Palette.Wood, 3.6f, 14);
        for (float board = x + 74; board < x + width - 50; board += 62) c.Line($"M{board},{y - 30} L{board},{y + 130}", Palette.Wood.Deep, 3.6f);
        c.Toy(Shape.Box(x, y - 66, width, 30, 10), Palette.Wood with { Base = Palette.Wood.Light }, 3.6f, 8);
        if (cloth == Palette.Wood) return;
        for (float flag = x + 26; flag < x + width - 60; flag += 62) c.Toy(Shape.Round(8, (flag, y - 38), (flag + 62, y - 38), (flag + 31, y + 14)), (int)((flag - x) / 62) % 2 == 0 ? cloth : Palette.Cream, 2.8f, 6);
    }

    public static void HangingLamp(SKCanvas c, float x, float y)
    {
        c.Line($"M{x},110 L{x},{y - 30}", Palette.Ink, 4);
        c.Halo(x, y + 10, 110, Palette.Sun, .75f);
        c.At(x, y, .78f, () => IconBook.Paint(c, "lamp"));
    }

    public static void Banner(SKCanvas c, float x, float y, Tone t)
    {
        c.Toy(Shape.Limb(x - 46, y, 6, x + 46, y, 6), Palette.Gold, 3);
        using var cloth = Shape.Round(6, (x - 40, y + 2), (x + 40, y + 2), (x + 40, y + 170), (x, y + 140), (x - 40, y + 170));
        c.Drop(cloth, 6, .35f);
        c.Toy(cloth, t, 3.4f, 12);
        c.At(x, y + 72, 1.15f, () => Icons.Marks.Emboss(c, Icons.Marks.Star, t, Palette.Yellow.Light));
    }

    public static void Fireplace(SKCanvas c, float x, float y)
    {
        c.Toy(Shape.Box(x - 128, y - 216, 256, 220, 14), Palette.Stone, 3.6f, 14);
        for (int row = 0; row < 5; row++)
            for (int i = 0; i < 5; i++) c.Flat(Shape.Box(x - 118 + i * 50 + row % 2 * 12, y - 206 + row * 42, 38, 30, 8), (i + row) % 2 == 0 ? Palette.Stone.Light.Fade(.5f) : Palette.Stone.Shade.Fade(.4f));
        using (var mouth = Shape.Svg($"M{x - 78},{y + 2} L{x - 78},{y - 80} C{x - 78},{y - 152} {x + 78},{y - 152} {x + 78},{y - 80} L{x + 78},{y + 2}Z")) c.Toy(mouth, Palette.Navy with { Base = Palette.Ink, Light = Palette.Ink }, 3.4f, 8);
        c.Halo(x, y - 40, 150, SKColor.Parse("#FFB04A"), .8f);
        c.At(x, y - 50, 1.05f, () => IconBook.Paint(c, "fire"));
        foreach (float turn in new[] { -10f, 12f }) c.At(x, y - 8, 1, () => c.Toy(Shape.Limb(-48, 0, 9, 48, 0, 9), Palette.Wood, 3), turn);
        c.Toy(Shape.Box(x - 150, y - 236, 300, 28, 9), Palette.Wood with { Base = Palette.Wood.Light }, 3.6f, 7);
    }

    public static void Bookcase(SKCanvas c, float x, float y, float width, float height)
    {
        c.Drop(Shape.Box(x, y, width, height, 10), 8, .4f);
        c.Toy(Shape.Box(x, y, width, height, 10), Palette.Wood, 3.6f, 10);
        var random = new Random((int)x);
        Tone[] covers = [Palette.Red, Palette.Blue, Palette.Green, Palette.Yellow, Palette.Purple, Palette.Cream];
        for (int row = 0; row < 5; row++)
        {
            float floor = y + 94 + row * 96;
            c.Flat(Shape.Box(x + 12, floor - 80, width - 24, 82, 5), Palette.Wood.Line);
            for (float book = x + 16; book < x + width - 30;)
            {
                float thick = 13 + random.Next(10), tall = 50 + random.Next(24);
                var cover = covers[random.Next(covers.Length)];
                c.Toy(Shape.Box(book, floor - tall, thick, tall, 3), cover, 2, 4);
                c.Flat(Shape.Box(book + 3, floor - tall + 10, thick - 6, 4, 1), Palette.Gold.Light);
                book += thick + 3;
            }
        }
    }

    public static void Plant(SKCanvas c, float x, float y)
    {
        c.Ground(x, y, 90, .35f);
        foreach (float turn in new[] { -52f, 52f, -26f, 26f, 0f }) c.At(x, y - 50, 1, () => c.Toy(Shape.Svg("M0,6 C-20,-20 -20,-62 0,-92 C20,-62 20,-20 0,6Z"), Palette.Green, 3, 8), turn);
        c.Toy(Shape.Round(9, (x - 36, y - 54), (x + 36, y - 54), (x + 27, y + 4), (x - 27, y + 4)), Tone.Of("#F08A5A"), 3.4f, 9);
        c.Toy(Shape.Box(x - 41, y - 62, 82, 18, 7), Tone.Of("#F08A5A"), 3.2f, 5);
    }

    public static void Table(SKCanvas c, float x, float y)
    {
        c.Ground(x, y + 80, 430, .4f);
        foreach (float leg in new[] { -170f, 170f }) c.Toy(Shape.Limb(x + leg, y - 30, 14, x + leg * 1.08f, y + 76, 11), Palette.Wood, 3.4f);
        c.Toy(Shape.Oval(x, y - 34, 232, 62), Palette.Wood with { Light = Palette.Wood.Shade, Base = Palette.Wood.Deep }, 3.6f, 9);
        c.Toy(Shape.Oval(x, y - 52, 232, 60), Palette.Wood with { Base = Palette.Wood.Light }, 3.6f, 12);
        c.Rim(Shape.Oval(x, y - 52, 196, 46), Palette.Wood.Shade.Fade(.5f), 3);
    }
}
