using ContentBuilder.Art;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Wilds;

/// <summary>Expeditions leave by balloon from a pier above the clouds.</summary>
internal static class Balloons
{
    /// <summary>(0,0) is the middle of the basket's floor.</summary>
    public static void Balloon(SKCanvas c, Tone cloth)
    {
        c.Line("M-48,-92 L-26,-36 M48,-92 L26,-36 M-16,-88 L-12,-36 M16,-88 L12,-36", Palette.Wood.Line, 3);
        using (var bag = Shape.Svg("M0,-272 C74,-272 108,-222 104,-172 C100,-130 62,-104 46,-82 L-46,-82 C-62,-104 -100,-130 -104,-172 C-108,-222 -74,-272 0,-272Z"))
        {
            c.Toy(bag, cloth, 3.8f, 26);
            c.Inside(bag, () =>
            {
                foreach (float s in new[] { -1f, 1f })
                    c.Flat(Shape.Svg($"M{s * 6},-276 C{s * 74},-250 {s * 66},-140 {s * 24},-78 L{s * 50},-78 C{s * 104},-140 {s * 118},-250 {s * 6},-276Z"), Palette.Cream.Light.Fade(.94f));
                Brush.Edge(c, bag, Palette.Ink.Fade(.32f), -12, -16, 14);
                for (int i = 0; i < 6; i++) c.Toy(Shape.Oval(-60 + (i * 24), -88, 15, 15), Palette.Gold, 2.6f, 4);
            });
        }
        c.Flat(Shape.Oval(-52, -214, 13, 28), SKColors.White.Fade(.7f), 2);
        Basket(c);
    }

    /// <summary>The front of the basket alone, to stand before those who fly in it.</summary>
    public static void Basket(SKCanvas c)
    {
        c.Toy(Shape.Round(8, (-36, -42), (36, -42), (29, 0), (-29, 0)), Palette.Wood, 3.4f, 8);
        c.Line("M-31,-24 L31,-24 M-20,-38 L-17,-4 M0,-38 L0,-2 M20,-38 L17,-4", Palette.Wood.Deep.Fade(.8f), 2.6f);
        c.Toy(Shape.Box(-41, -48, 82, 14, 7), Palette.Gold, 3.2f, 5);
        foreach (float x in new[] { -37f, 37f }) c.Toy(Shape.Svg($"M{x - 8},-28 C{x - 15},-8 {x - 9},2 {x},2 C{x + 9},2 {x + 15},-8 {x + 8},-28Z"), Palette.Cream, 2.6f, 5);
    }

    /// <summary>Something came back: crates, a chest and a sack on the boards.</summary>
    public static void Finds(SKCanvas c)
    {
        c.Ground(0, 0, 190, .35f);
        c.At(-44, -24, .62f, () => Icons.IconBook.Paint(c, "choice_box"));
        c.At(46, -22, .6f, () => Icons.IconBook.Paint(c, "gift"));
        c.Halo(0, -40, 96, Palette.Sun, .8f);
        c.At(0, -30, .94f, () => Icons.IconBook.Paint(c, "chest_open"));
    }

    /// <summary>The end of the pier with its post, where a balloon is tied up. (0,0) is the middle of the boards.</summary>
    public static void Berth(SKCanvas c)
    {
        foreach (float x in new[] { -80f, 84f }) c.Toy(Shape.Limb(x, 0, 9, x, 70, 11), Palette.Wood, 3.2f);
        c.Toy(Shape.Limb(104, 0, 6, 104, -74, 6), Palette.Wood, 3.2f);
        c.Toy(Shape.Oval(104, -80, 10, 10), Palette.Gold, 2.8f, 0, .6f);
        c.Line("M104,-60 C84,-40 60,-40 36,-20", Palette.Wood.Line, 3.4f);
        c.Toy(Shape.Round(6, (-140, 0), (126, 0), (136, 18), (-140, 18)), Palette.Wood with { Base = Palette.Wood.Light }, 3.4f, 6);
        c.Toy(Shape.Box(-140, 17, 276, 14, 5), Palette.Wood, 3.2f, 4);
        c.Line("M-70,3 L-72,16 M0,3 L0,16 M70,3 L74,16", Palette.Wood.Deep.Fade(.7f), 2.6f);
    }

    /// <summary>A wide view over the clouds, for one expedition. Its sides fade into nothing else: it fills a frame.</summary>
    public static void View(SKCanvas c, float width, float height)
    {
        var area = new SKRect(0, 0, width, height);
        Scenery.Sky(c, area, width - 60, 20);
        foreach (var (x, y, s, haze, flip) in new[] { (330f, 62f, .5f, .3f, false), (600f, 92f, .62f, .2f, true), (470f, 36f, .34f, .5f, true), (120f, 40f, .44f, .4f, false) }) Scenery.Cloud(c, x, y, s, haze, flip);
        Scenery.Island(c, width - 96, height * .56f, .8f, .3f);
        Scenery.CloudSea(c, height - 62, 120, 52, 9, .4f);
        Scenery.CloudSea(c, height - 26, 120, 60, 4, .1f);
    }

    /// <summary>The harbour behind the page: much sky above, clouds where the slots lie, and the landing where Wren stands.</summary>
    public static void Harbour(SKCanvas c)
    {
        var area = new SKRect(0, 0, 720, 1280);
        Scenery.Sky(c, area, 610, 120);
        foreach (var (x, y, s, haze, flip) in new[] { (560f, 262f, .8f, .2f, false), (420f, 176f, .5f, .4f, true), (60f, 170f, .6f, .3f, false) }) Scenery.Cloud(c, x, y, s, haze, flip);
        Scenery.Island(c, 480, 330, .7f, .45f);
        Scenery.Distant(c, .3f, () => c.At(640, 350, .42f, () => Balloon(c, Palette.Purple)));
        Scenery.CloudSea(c, 1030, 600, 100, 7, .5f);
        Scenery.CloudSea(c, 1130, 600, 130, 3, .25f);
        foreach (float x in new[] { 30f, 210f }) c.Toy(Shape.Limb(x, 400, 12, x, 1060, 15), Palette.Wood, 3.4f);
        Scenery.CloudSea(c, 1210, 600, 120, 5, .05f);
        c.Toy(Shape.Round(8, (-30, 378), (258, 378), (278, 410), (-30, 410)), Palette.Wood with { Base = Palette.Wood.Light }, 3.6f, 8);
        c.Toy(Shape.Box(-30, 408, 308, 20, 7), Palette.Wood, 3.4f, 5);
        c.Line("M50,382 L48,408 M130,382 L132,408 M206,382 L216,408", Palette.Wood.Deep.Fade(.7f), 3);
    }
}
