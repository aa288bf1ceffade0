/*
 * Draws buildings, creatures and objects that stand for places and modes. Each painter gets a
 * canvas whose origin is the icon's centre and works from back to front, so the order of its calls
 * decides what hides what. The list ties names to painters for IconFamilies.Menus and through it
 * for IconBook. Several painters are shared: Campaign reuses Pin, Shop and Stall share Awning,
 * Package borrows from MoneyIcons, and MoneyIcons uses Trophy and Podium for battle types.
 */
using ContentBuilder.Art;
using ContentBuilder.Board;
using SkiaSharp;

namespace ContentBuilder.Icons;

/// <summary>The game's places and modes: dock, menus and headings.</summary>
internal static class PlaceIcons
{
    private static readonly Tone Leather = Tone.Of("#B8743E"), Mint = Tone.Of("#3CCFB4");

    /// <summary>
    /// Most entries hand over the method itself; the castle needs a lambda because it takes a
    /// colour and a number besides the canvas. A name must differ from the other families' by more
    /// than case, since IconBook keys them all in one dictionary.
    /// </summary>
    public static readonly Icon[] All =
    [
        new("town", Town),
        new("heroes", GearIcons.Helmet),
        new("campaign", Campaign),
        new("guild", Guild),
        new("shop", Shop),
        new("tavern", Tavern),
        new("tower", Tower),
        new("sky_island", SkyIsland),
        new("arena", Arena),
        new("power", Power),
        new("league", Trophy),
        new("honor", Podium),
        new("guild_war", c => CastleIcons.Castle(c, Palette.Red, 0)),
        new("guild_raid", Dragon),
        new("guild_attendance", Attendance),
        new("expedition", Airship),
        new("flea_market", Stall),
        new("library", Library),
        new("advent", Comet),
        new("helper", Cat),
        new("bag", Bag),
        new("quest", Quest),
        new("calendar", Calendar),
        new("event", Balloons),
        new("season_pass", SeasonPass),
        new("package", Package),
        new("ranking", Ranking),
        new("fate", Fate),
        new("collection", Album),
        new("costume", Costume),
        new("story", Story),
        new("minigame", Dice),
        new("team", Team),
        new("scroll", Scroll),
        new("map_pin", Pin),
    ];

    /// <summary>How strong somebody is: an arm that shows its muscle.</summary>
    public static void Power(SKCanvas c)
    {
        var skin = Tone.Of("#FFB25C");
        // The upper arm, forearm and muscle are joined into one path before painting, so a single
        // outline runs round them and no lines cross at the elbow.
        using var arm = Shape.Join(Shape.Limb(-27, 27, 15, -29, -14, 10), Shape.Limb(-27, 27, 15, 36, 28, 15), Shape.Oval(19, 9, 19, 20));
        c.Toy(arm, skin, 4.5f, 9);
        c.Toy(Shape.Box(-43, -47, 37, 32, 13), skin, 4.5f, 8);
        c.Line("M-22,-31 L-7,-31", skin.Deep, 4);
        // The cuff comes last to cover the rounded end of the arm at (36,28).
        c.Toy(Shape.Box(30, 6, 17, 41, 7), Palette.Red, 4.5f, 6);
    }

    private static void Town(SKCanvas c)
    {
        // The chimney goes first so that the roof, which passes y -33 at x 16, hides its foot and
        // leaves the top showing.
        c.Toy(Shape.Box(16, -40, 14, 26, 3), Palette.Wood, 4);
        c.Toy(Shape.Box(-32, -8, 64, 48, 8), Palette.Cream, 4.5f, 8);
        // The roof reaches down to y 6 and the wall begins at -8, so their overlap leaves no gap.
        // The round window has to follow, for it sits in the gable.
        using (var roof = Shape.Round(10, (0, -48), (50, -2), (40, 6), (-40, 6), (-50, -2))) c.Toy(roof, Palette.Red, 4.5f, 9);
        using (var door = Shape.Svg("M-11,40 L-11,22 C-11,10 11,10 11,22 L11,40Z")) c.Toy(door, Palette.Wood, 3.4f);
        c.Toy(Shape.Oval(0, -12, 8, 8), Palette.Blue, 3);
    }

    public static void Campaign(SKCanvas c)
    {
        using (var map = Shape.Round(6, (-46, -24), (-16, -36), (16, -24), (46, -36), (46, 30), (16, 42), (-16, 30), (-46, 42))) c.Toy(map, Palette.Cream, 4.5f, 8);
        // The folds stand at x -16 and 16, where the map's edge has its corners; move them
        // together.
        c.Line("M-16,-32 L-16,28 M16,-22 L16,38", Palette.Cream.Shade, 3.5f);
        c.Line("M-32,22 C-22,6 -10,22 0,12 C8,4 10,0 18,2", Palette.Red.Base, 5.5f);
        // At half size the pin's point lands at y -19 + 46 / 2 = 4, beside the end of the red
        // route at (18,2).
        c.At(25, -19, .5f, () => Pin(c));
    }

    private static void Pin(SKCanvas c)
    {
        // The outline of 6 is heavier than elsewhere in this class, so that 3 of it remain when
        // Campaign draws the pin at half size.
        using (var pin = Shape.Svg("M0,46 C-30,6 -36,-44 0,-46 C36,-44 30,6 0,46Z")) c.Toy(pin, Palette.Red, 6, 11);
        c.Toy(Shape.Oval(0, -14, 13, 13), Palette.Cream, 4);
    }

    public static void Guild(SKCanvas c)
    {
        // The pole comes before the flag, whose upper edge at y -42 runs along the pole's middle
        // and so seems to hang from it.
        c.Toy(Shape.Limb(-40, -42, 5, 40, -42, 5), Palette.Wood, 4);
        using (var flag = Shape.Round(6, (-32, -42), (32, -42), (32, 42), (0, 24), (-32, 42))) c.Toy(flag, Palette.Blue, 4.5f, 9);
        using var star = Shape.Star(0, -9, 22, 11, 5, 4);
        c.Toy(star, Palette.Gold, 3.4f);
    }

    private static void Shop(SKCanvas c)
    {
        c.Toy(Shape.Box(-36, -8, 72, 48, 7), Palette.Cream, 4.5f, 8);
        c.Toy(Shape.Box(-26, 8, 24, 32, 5), Palette.Wood, 3.2f);
        c.Toy(Shape.Box(6, 8, 22, 18, 5), Palette.Blue, 3.2f);
        // The awning comes last to cover the top of the wall: it hangs to about y 4.5, while the
        // wall begins at -8 and the door at 8.
        Awning(c, Palette.Red);
    }

    /// <summary>
    /// Draws four strips of 23 side by side from x -46 to 46, the even ones in the given tone and
    /// the odd ones in white with the same outline colour. Shop and Stall draw what stands below it
    /// first.
    /// </summary>
    private static void Awning(SKCanvas c, Tone t)
    {
        for (int i = 0; i < 4; i++)
        {
            float x = -46 + i * 23;
            // The x values are whole, -46, -23, 0 and 23, so no decimal separator, which depends
            // on the culture, gets into the path text.
            using var strip = Shape.Svg($"M{x},-42 L{x + 23},-42 L{x + 23},-6 C{x + 23},8 {x},8 {x},-6Z");
            c.Toy(strip, i % 2 == 0 ? t : Palette.Snow with { Line = t.Line }, 3.6f, 5);
        }
    }

    public static void Tavern(SKCanvas c)
    {
        // The handle is stroked at 18 and then at 9, which leaves a border of 4.5. The mug's body,
        // drawn next, reaches x 24 and covers the open ends at 20.
        c.Line("M20,-6 C50,-12 50,30 20,26", Palette.Wood.Line, 18);
        c.Line("M20,-6 C50,-12 50,30 20,26", Palette.Wood.Base, 9);
        c.Toy(Shape.Box(-36, -18, 60, 60, 9), Palette.Yellow with { Base = Palette.Yellow.Shade }, 4.5f, 10);
        c.Line("M-22,-4 L-22,32 M-6,-4 L-6,32 M10,-4 L10,32", Palette.Yellow.Deep, 5);
        // The foam follows the body to hide its upper edge; the small ball at (-30,-8) runs down
        // over the side.
        c.Toy(Shape.Balls(-30, -20, 12, -14, -30, 15, 6, -30, 15, 20, -20, 12, -4, -18, 14, -30, -8, 8), Palette.Snow, 4.2f, 7);
    }

    public static void Tower(SKCanvas c)
    {
        using (var shaft = Shape.Svg("M-18,-16 L18,-16 C18,8 22,28 28,44 L-28,44 C-22,28 -18,8 -18,-16Z")) c.Toy(shaft, Palette.Snow with { Line = Palette.Purple.Line }, 4.5f, 9);
        using (var door = Shape.Svg("M-9,44 L-9,30 C-9,20 9,20 9,30 L9,44Z")) c.Toy(door, Palette.Wood, 3.2f);
        c.Toy(Shape.Oval(0, 4, 7, 8), Palette.Blue, 3.2f);
        // The roof's eaves hang to about y -6, over the shaft's flat top at -16, so the roof has
        // to come after the shaft.
        using (var roof = Shape.Svg("M0,-50 C6,-34 18,-20 34,-12 C28,-4 -28,-4 -34,-12 C-18,-20 -6,-34 0,-50Z")) c.Toy(roof, Palette.Purple, 4.5f, 8);
    }

    public static void SkyIsland(SKCanvas c)
    {
        using (var earth = Shape.Svg("M-40,6 C-34,20 -22,20 -18,32 C-12,42 -6,38 -2,48 C4,38 10,40 14,30 C18,20 34,20 40,6Z")) c.Toy(earth, Leather, 4.5f, 9);
        // The crown comes before the trunk, which reaches up into it, and the turf after both, so
        // that it covers the trunk's foot and the upper edge of the earth.
        c.Toy(Shape.Balls(-12, -14, 13, 4, -24, 15, 16, -12, 12), Palette.Green, 4, 7);
        c.Toy(Shape.Limb(3, -8, 4, 3, 6, 5), Palette.Wood, 3.4f);
        using (var turf = Shape.Svg("M-46,4 C-44,-8 -20,-6 0,-6 C20,-6 44,-8 46,4 C40,16 30,8 22,14 C12,20 6,12 -4,14 C-16,20 -24,10 -32,12 C-38,14 -44,12 -46,4Z")) c.Toy(turf, Palette.Green, 4, 6);
        c.Toy(Shape.Balls(-40, 30, 8, -29, 27, 10, -18, 32, 7), Palette.Snow, 3.4f, 5);
        c.Toy(Shape.Balls(24, 32, 7, 34, 27, 10, 43, 31, 7), Palette.Snow, 3.4f, 5);
    }

    public static void Arena(SKCanvas c)
    {
        // One sword is drawn twice, the second time mirrored. The turn of 42 lies inside the
        // mirroring, so the second sword leans the other way and the two cross.
        foreach (float s in new[] { 1f, -1f })
            c.At(0, 2, 1, () => c.At(0, 0, 1, () =>
            {
                using (var blade = Shape.Round(5, (-8, 12), (-9, -38), (0, -52), (9, -38), (8, 12))) c.Toy(blade, Palette.Steel, 4.4f, 6);
                c.Toy(Shape.Limb(0, 20, 5, 0, 38, 5), Leather, 4);
                // The guard lies over the foot of the blade and the top of the grip; its colour
                // tells the two sides apart, red first and then blue on top.
                c.Toy(Shape.Box(-21, 8, 42, 12, 6), s > 0 ? Palette.Red : Palette.Blue, 4, 5);
                c.Toy(Shape.Oval(0, 42, 7, 7), Palette.Gold, 3.6f);
            }, 42), 0, s < 0);
    }

    public static void Trophy(SKCanvas c)
    {
        const string Handles = "M-26,-28 C-52,-32 -46,4 -18,4 M26,-28 C52,-32 46,4 18,4";
        // Dark at 15 and then gold at 7 gives the handles a border of 4. The cup comes later and
        // covers their inner ends.
        c.Line(Handles, Palette.Gold.Line, 15);
        c.Line(Handles, Palette.Gold.Base, 7);
        c.Toy(Shape.Limb(0, 8, 7, 0, 30, 9), Palette.Gold, 4);
        c.Toy(Shape.Box(-26, 26, 52, 18, 6), Palette.Wood, 4.4f);
        using (var cup = Shape.Svg("M-31,-44 L31,-44 C34,-8 18,14 0,14 C-18,14 -34,-8 -31,-44Z")) c.Toy(cup, Palette.Gold, 4.5f, 9, .4f);
        using var star = Shape.Star(0, -18, 15, 7, 5, 3);
        c.Toy(star, Palette.Cream, 2.4f);
    }

    public static void Podium(SKCanvas c)
    {
        // The blocks share a floor at y 42: 10 + 32, 18 + 24 and -4 + 46. Whoever changes a top
        // must change the height with it. The middle block comes last and overlaps its neighbours
        // by 4.
        c.Toy(Shape.Box(-46, 10, 32, 32, 5), Palette.Steel, 4.2f, 6);
        c.Toy(Shape.Box(14, 18, 32, 24, 5), Tone.Of("#D98A4E"), 4.2f, 6);
        c.Toy(Shape.Box(-18, -4, 36, 46, 6), Palette.Gold, 4.5f, 8);
        using (var crown = Shape.Move(Shape.Svg(Marks.Crown), 0, 0, 1.15f, 1.05f, 0, -27)) c.Toy(crown, Palette.Purple, 4.2f, 6, .4f);
        using var star = Shape.Star(0, 18, 11, 5.5f, 5, 2);
        c.Toy(star, Palette.Cream, 2.4f);
    }

    public static void Dragon(SKCanvas c)
    {
        // Horn and ear are drawn for the right side and mirrored for the left. The head follows
        // and covers their roots.
        foreach (float s in new[] { 1f, -1f })
            c.At(0, 0, 1, () =>
            {
                using var horn = Shape.Svg("M14,-24 C22,-44 36,-46 42,-42 C34,-36 34,-26 30,-14Z");
                c.Toy(horn, Palette.Cream, 4);
                using var ear = Shape.Svg("M28,-8 C42,-16 50,-8 48,4 C40,2 34,6 28,8Z");
                c.Toy(ear, Palette.Red, 4);
            }, 0, s < 0);
        using (var head = Shape.Svg("M0,-34 C22,-34 34,-20 32,0 C31,10 26,12 28,24 C28,40 14,44 0,44 C-14,44 -28,40 -28,24 C-26,12 -31,10 -32,0 C-34,-20 -22,-34 0,-34Z")) c.Toy(head, Palette.Red, 4.5f, 10);
        c.Toy(Shape.Oval(0, 25, 23, 15), Palette.Red with { Base = Palette.Red.Light }, 2.6f, 5);
        foreach (float x in new[] { -9f, 9f }) c.Flat(Shape.Oval(x, 21, 3.6f, 4.2f), Palette.Red.Line);
        c.Line("M-27,-12 L-8,-5 M27,-12 L8,-5", Palette.Red.Line, 6);
        // The narrow upright pupils have to follow the yellow of each eye, and both come after the
        // brows so that no line crosses them.
        foreach (float x in new[] { -15f, 15f })
        {
            c.Toy(Shape.Oval(x, 0, 8, 7.5f), Palette.Yellow, 2.6f, 0, .6f);
            c.Flat(Shape.Oval(x, 0, 2.6f, 6), Palette.Ink);
        }
        // The fangs start within the snout and end at y 45, just past the chin at 44.
        foreach (float x in new[] { -12f, 12f }) c.Flat(Shape.Round(1.5f, (x - 5, 34), (x + 5, 34), (x, 45)), SKColors.White);
    }

    private static void Attendance(SKCanvas c)
    {
        c.Toy(Shape.Box(-40, -36, 80, 78, 12), Palette.Blue, 4.5f, 9);
        // The stamps fill three places of a two by two grid. The fourth, about (17,19), is left
        // for the tick below.
        foreach (var (x, y, element) in new[] { (-17f, -12f, Element.Red), (17f, -12f, Element.Yellow), (-17f, 19f, Element.Green) })
            c.At(x, y, .32f, () => Blocks.Draw(c, element));
        // The tick is stroked at 13 and again at 7, which leaves a border of 3 to set the white
        // off from the page.
        c.Line("M8,19 L15,27 L28,11", Palette.Blue.Line, 13);
        c.Line("M8,19 L15,27 L28,11", SKColors.White, 7);
        foreach (float x in new[] { -20f, 20f }) c.Toy(Shape.Limb(x, -44, 5, x, -32, 5), Palette.Steel, 3);
    }

    public static void Airship(SKCanvas c)
    {
        c.Line("M-20,4 L-14,26 M20,4 L14,26", Palette.Wood.Line, 4);
        using (var fin = Shape.Round(4, (-30, -14), (-49, -36), (-41, -14), (-49, 8))) c.Toy(fin, Palette.Blue, 4);
        using var bag = Shape.Oval(2, -14, 44, 27);
        c.Toy(bag, Palette.Red, 4.5f, 11);
        // The stripes are ovals 30 high in a bag of 27, so they run out at the top and bottom and
        // are cut at its outline. Red of 11 over cream of 24 leaves a cream band of 13 on each
        // side.
        c.Inside(bag, () =>
        {
            c.Flat(Shape.Oval(2, -14, 24, 30), Palette.Cream.Light);
            c.Flat(Shape.Oval(2, -14, 11, 30), Palette.Red.Base);
            // The flat stripes cover the bag's own shading, so the shadow along the edge is laid
            // over them again.
            Brush.Edge(c, bag, Palette.Ink.Fade(.3f), -4, -7, 6);
        });
        c.Flat(Shape.Oval(-14, -30, 10, 4), SKColors.White.Fade(.8f), 1);
        using (var hull = Shape.Round(8, (-25, 20), (27, 20), (18, 42), (-16, 42))) c.Toy(hull, Palette.Wood, 4.4f, 7);
        // The rail comes last and hides the joint between the ropes and the hull.
        c.Toy(Shape.Box(-29, 16, 60, 9, 4), Palette.Gold, 3.4f);
    }

    private static void Stall(SKCanvas c)
    {
        foreach (float x in new[] { -38f, 32f }) c.Toy(Shape.Box(x, -10, 7, 52, 3), Palette.Wood, 3.4f);
        // The wares reach from y 3 to 23 and the counter begins at 19, so the counter drawn next
        // hides their undersides and they seem to stand behind it.
        foreach (var (x, tone) in new[] { (-20f, Palette.Red), (0f, Palette.Yellow), (20f, Palette.Purple) }) c.Toy(Shape.Oval(x, 13, 10, 10), tone, 3.2f, 0, .6f);
        c.Toy(Shape.Box(-44, 19, 88, 24, 6), Palette.Wood, 4.4f, 6);
        c.Line("M-34,31 L34,31", Palette.Wood.Deep, 3.4f);
        Awning(c, Mint);
    }

    public static void Library(SKCanvas c)
    {
        // The cover goes under the pages and is larger all round, so a green border shows. Both
        // dip at x 0, where the spine line is drawn later.
        using (var cover = Shape.Svg("M0,-22 C-16,-34 -34,-34 -48,-28 L-48,34 C-34,28 -16,30 0,42 C16,30 34,28 48,34 L48,-28 C34,-34 16,-34 0,-22Z")) c.Toy(cover, Palette.Green, 4.5f, 6);
        using (var pages = Shape.Svg("M0,-26 C-14,-38 -30,-38 -41,-33 L-41,24 C-30,19 -14,22 0,33 C14,22 30,19 41,24 L41,-33 C30,-38 14,-38 0,-26Z")) c.Toy(pages, Palette.Cream, 3.2f, 6);
        c.Line("M0,-24 L0,30", Palette.Cream.Line, 4);
        c.Line("M-32,-20 C-24,-23 -16,-20 -9,-15 M-32,-6 C-24,-9 -16,-6 -9,-1 M-32,8 C-24,5 -16,8 -9,13", Palette.Cream.Deep, 4.4f);
        using var star = Shape.Star(22, -4, 13, 6.5f, 5, 3);
        c.Toy(star, Palette.Yellow, 2.8f);
    }

    public static void Comet(SKCanvas c)
    {
        using (var tail = Shape.Svg("M-46,-44 C-20,-38 6,-28 24,-6 L-4,24 C-28,8 -40,-18 -46,-44Z")) c.Toy(tail, Palette.Purple, 4.5f, 9);
        using (var inner = Shape.Svg("M-32,-32 C-12,-26 6,-16 18,0 L2,16 C-14,4 -26,-12 -32,-32Z")) c.Flat(inner, Palette.Purple.Light);
        // The star comes after the tail and its light core, because it has to cover their blunt
        // lower ends.
        using var star = Shape.Star(14, 14, 33, 17, 5, 7, -60);
        c.Toy(star, Palette.Yellow, 4.5f, 9, .4f);
    }

    public static void Cat(SKCanvas c)
    {
        var fur = Tone.Of("#FFB25A");
        // Each ear takes its pink inside along when mirrored. The head comes afterwards and covers
        // the lower corners.
        foreach (float s in new[] { 1f, -1f })
            c.At(0, 0, 1, () =>
            {
                c.Toy(Shape.Round(6, (10, -26), (36, -46), (40, -8)), fur, 4.5f, 6);
                c.Flat(Shape.Round(4, (20, -25), (32, -36), (34, -16)), Tone.Of("#FF9CC4").Base);
            }, 0, s < 0);
        using var head = Shape.Svg("M0,-32 C26,-32 44,-14 44,8 C44,32 24,42 0,42 C-24,42 -44,32 -44,8 C-44,-14 -26,-32 0,-32Z");
        c.Toy(head, fur, 4.5f, 11);
        // The muzzle and the stripes on the brow reach past the head, the stripes up to y -40
        // where the head ends at -32, and are cut at its outline.
        c.Inside(head, () =>
        {
            c.Flat(Shape.Oval(0, 30, 25, 18), Palette.Cream.Light);
            c.Line("M0,-40 L0,-17 M-13,-38 L-10,-21 M13,-38 L10,-21", fur.Deep, 6);
        });
        foreach (float x in new[] { -18f, 18f })
        {
            c.Flat(Shape.Oval(x, 6, 7, 8.6f), Palette.Ink);
            // The glint is moved to the left in both eyes and not mirrored, so that the light
            // seems to come from one side.
            c.Flat(Shape.Oval(x - 2, 3, 2.8f, 3.2f), SKColors.White);
        }
        c.Flat(Shape.Round(2, (-5, 17), (5, 17), (0, 23)), Palette.Red.Shade);
        c.Line("M0,23 C-2,30 -10,30 -11,25 M0,23 C2,30 10,30 11,25", Palette.Ink, 3.2f);
    }

    private static void Bag(SKCanvas c)
    {
        c.Line("M-15,-28 C-15,-50 15,-50 15,-28", Leather.Line, 12);
        c.Line("M-15,-28 C-15,-50 15,-50 15,-28", Leather.Base, 6);
        // The side pockets come before the body, which spans x -36 to 36, so 8 of each shows
        // beside it.
        foreach (float x in new[] { -44f, 30f }) c.Toy(Shape.Box(x, 2, 14, 30, 6), Leather, 4);
        c.Toy(Shape.Box(-36, -32, 72, 76, 20), Leather, 4.5f, 11);
        c.Toy(Shape.Box(-23, 12, 46, 26, 8), Leather with { Base = Leather.Light }, 3.4f, 6);
        using (var flap = Shape.Svg("M-38,-14 C-38,-38 -22,-38 0,-38 C22,-38 38,-38 38,-14 C34,4 14,6 0,6 C-14,6 -34,4 -38,-14Z")) c.Toy(flap, Tone.Of("#D0894A"), 4, 8);
        // The clasp reaches from y -3 to 16, across the flap's edge at 6 and onto the pocket at
        // 12, and must follow both.
        c.Toy(Shape.Box(-8, -3, 16, 19, 5), Palette.Gold, 3.4f);
    }

    public static void Quest(SKCanvas c)
    {
        c.Toy(Shape.Box(-34, -38, 68, 82, 10), Palette.Wood, 4.5f, 8);
        c.Toy(Shape.Box(-26, -28, 52, 64, 5), Palette.Cream, 2.4f, 5);
        // The clip comes after board and paper, since it lies over the upper edge of each.
        c.Toy(Shape.Box(-16, -48, 32, 18, 7), Palette.Steel, 3.6f);
        c.Line("M-17,-10 L-12,-4 L-4,-14 M-17,12 L-12,18 L-4,8", Palette.Green.Shade, 5);
        c.Line("M4,-8 L17,-8 M4,14 L17,14", Palette.Cream.Deep, 5);
    }

    public static void Calendar(SKCanvas c)
    {
        c.Toy(Shape.Box(-40, -36, 80, 78, 12), Palette.Cream, 4.5f, 9);
        // The header repeats the page's rounded upper corners in its own path, so a change to the
        // page's box or corners has to be made here too.
        using (var top = Shape.Svg("M-40,-10 L-40,-26 C-40,-36 -36,-38 -28,-38 L28,-38 C36,-38 40,-36 40,-26 L40,-10Z")) c.Toy(top, Palette.Red, 4, 6);
        foreach (float x in new[] { -20f, 20f }) c.Toy(Shape.Limb(x, -44, 5, x, -30, 5), Palette.Steel, 3);
        using var star = Shape.Star(0, 17, 22, 11, 5, 5);
        c.Toy(star, Palette.Yellow, 3.4f, 6);
    }

    private static void Balloons(SKCanvas c)
    {
        // The strings meet at (0,46) and go first; their upper ends then vanish behind the
        // balloons.
        c.Line("M-22,6 C-20,24 -6,30 0,46 M22,4 C20,24 6,30 0,46 M0,-2 L0,46", Palette.Ink, 3.4f);
        foreach (var (x, y, tone) in new[] { (-24f, -12f, Palette.Blue), (24f, -14f, Palette.Green), (0f, -22f, Palette.Red) })
        {
            // The knot reaches 26 below the balloon's centre and the balloon 23, so drawing the
            // balloon afterwards leaves 3 of the knot in sight. The red balloon comes last and
            // stands in front.
            c.Toy(Shape.Round(3, (x - 6, y + 26), (x, y + 17), (x + 6, y + 26)), tone, 3.4f);
            using var balloon = Shape.Oval(x, y, 20, 23);
            c.Toy(balloon, tone, 4.2f, 9);
            c.At(x - 8, y - 9, 1, () => c.Flat(Shape.Oval(0, 0, 3.6f, 6.4f), SKColors.White), 35);
        }
    }

    /// <summary>
    /// The card is laid out upright, and the single turn of 10 round the whole tilts the crown,
    /// star and border together.
    /// </summary>
    public static void SeasonPass(SKCanvas c) => c.At(0, 0, 1, () =>
    {
        c.Toy(Shape.Box(-32, -44, 64, 88, 11), Palette.Purple, 4.5f, 9);
        c.Rim(Shape.Box(-24, -36, 48, 72, 6), Palette.Gold.Base, 3.4f);
        using (var crown = Shape.Move(Shape.Svg(Marks.Crown), 0, 0, .8f, .8f, 0, -17)) c.Toy(crown, Palette.Gold, 3.4f, 5);
        using (var star = Shape.Star(0, 15, 18, 9, 5, 4)) c.Toy(star, Palette.Yellow, 3.2f, 5);
    }, 10);

    public static void Package(SKCanvas c)
    {
        // Coin and crystal are drawn first, at less than half size. They end near y 0, below the
        // box's upper edge at -2, so they seem to stick out of it. Coin disposes the star it is
        // given.
        c.At(-18, -20, .44f, () => MoneyIcons.Coin(c, Palette.Gold, Marks.Star), -12);
        c.At(18, -22, .46f, () => MoneyIcons.Crystal(c), 12);
        using (var box = Shape.Round(7, (-40, -2), (40, -2), (35, 42), (-35, 42))) c.Toy(box, Tone.Of("#E8A868"), 4.5f, 9);
        // Multiplying x by s mirrors the flap, so the same four corners serve both sides, from 3
        // beside the middle out to 48.
        foreach (float s in new[] { -1f, 1f }) c.Toy(Shape.Round(4, (s * 3, -5), (s * 40, -5), (s * 48, 12), (s * 9, 12)), Tone.Of("#F4C084"), 4, 5);
        using var star = Shape.Star(0, 25, 13, 6.5f, 5, 3);
        c.Toy(star, Palette.Red, 3);
    }

    private static void Ranking(SKCanvas c)
    {
        // The ribbons cross, red over blue, and end near y -4; the rosette reaches up to about -15
        // and covers the ends.
        c.Toy(Shape.Round(4, (-26, -46), (-6, -46), (6, -10), (-12, -4)), Palette.Blue, 4.2f, 5);
        c.Toy(Shape.Round(4, (26, -46), (6, -46), (-6, -10), (12, -4)), Palette.Red, 4.2f, 5);
        using (var edge = Shape.Star(0, 16, 31, 27, 14, 4)) c.Toy(edge, Palette.Gold, 4.5f, 7);
        c.Toy(Shape.Oval(0, 16, 20, 20), Palette.Gold with { Base = Palette.Gold.Light }, 2.6f, 5);
        c.Line("M-5,9 L2,4 L2,28", Palette.Gold.Line, 6.5f);
    }

    private static void Fate(SKCanvas c)
    {
        // The thread's ends lie within the two discs, (-24,-6) in the one round (-26,-16), so the
        // discs drawn later hide them.
        const string Thread = "M-24,-6 C-8,30 8,-36 24,6";
        c.Line(Thread, Palette.Red.Line, 11);
        c.Line(Thread, Palette.Red.Base, 5);
        // Tone and element are given separately and have to agree, or a disc would carry the sign
        // of another colour.
        foreach (var (x, y, tone, element) in new[] { (-26f, -16f, Palette.Yellow, Element.Yellow), (26f, 16f, Palette.Blue, Element.Blue) })
        {
            c.Toy(Shape.Oval(x, y, 21, 21), tone, 4.4f, 8);
            c.At(x, y, .68f, () => c.Flat(Blocks.Mark(element), SKColors.White));
        }
    }

    private static void Album(SKCanvas c)
    {
        c.Toy(Shape.Box(-40, -40, 80, 82, 10), Palette.Blue, 4.5f, 8);
        // The cards measure 26 by 30 and stand 34 and 38 apart, which leaves gaps of 8 in both
        // directions.
        foreach (var (x, y, tone) in new[] { (-17f, -19f, Palette.Red), (17f, -19f, Palette.Green), (-17f, 19f, Palette.Purple), (17f, 19f, Palette.Yellow) })
        {
            c.Toy(Shape.Box(x - 13, y - 15, 26, 30, 5), Palette.Cream, 2.6f, 4);
            c.Toy(Shape.Oval(x, y - 3, 7, 7), tone, 2.2f);
            c.Flat(Shape.Box(x - 8, y + 6, 16, 5, 2.5f), tone.Base);
        }
    }

    private static void Costume(SKCanvas c)
    {
        // The hanger is stroked dark and then light, and goes first so that the dress covers the
        // place where it enters the collar.
        c.Line("M0,-30 C-2,-38 10,-38 8,-45 C4,-50 -4,-48 -4,-43", Palette.Steel.Line, 8);
        c.Line("M0,-30 C-2,-38 10,-38 8,-45 C4,-50 -4,-48 -4,-43", Palette.Steel.Base, 3.6f);
        using (var dress = Shape.Svg("M-14,-32 C-6,-26 6,-26 14,-32 L26,-26 L18,-4 C26,10 36,28 40,38 C14,46 -14,46 -40,38 C-36,28 -26,10 -18,-4 L-26,-26Z")) c.Toy(dress, Tone.Of("#FF7FA8"), 4.5f, 10);
        c.Toy(Shape.Box(-20, -7, 40, 11, 5), Palette.Yellow, 3.2f);
        c.Line("M-32,30 C-12,37 12,37 32,30", SKColors.White.Fade(.9f), 5);
    }

    private static void Story(SKCanvas c)
    {
        c.Toy(Shape.Box(-42, -18, 84, 58, 8), Palette.Navy, 4.5f, 8);
        using (var play = Shape.Round(4, (-11, -3), (17, 12), (-11, 27))) c.Toy(play, Palette.Yellow, 3.4f);
        // The origin is moved to the left end of the bar, so the turn of -8 swings it there like a
        // hinge and its right end opens by about 12.
        c.At(-40, -17, 1, () =>
        {
            using var clap = Shape.Box(0, -18, 84, 18, 5);
            c.Toy(clap, Palette.Cream, 4.2f, 4);
            // The stripes run from y 4 to -22, past both edges of the bar, and are cut at its
            // outline so that their slanted ends do not show.
            c.Inside(clap, () => c.Line("M10,4 L24,-22 M34,4 L48,-22 M58,4 L72,-22", Palette.Navy.Base, 10));
        }, -8);
    }

    private static void Dice(SKCanvas c)
    {
        // The pips are placed from the die's own centre within the same turn, so they tilt with
        // it. The smaller die comes second and lies in front.
        c.At(-12, 12, 1, () =>
        {
            c.Toy(Shape.Box(-26, -26, 52, 52, 12), Palette.Red, 4.5f, 9);
            foreach (var (x, y) in new[] { (-12f, -12f), (12f, -12f), (0f, 0f), (-12f, 12f), (12f, 12f) }) c.Flat(Shape.Oval(x, y, 5, 5), SKColors.White);
        }, -12);
        c.At(22, -20, 1, () =>
        {
            c.Toy(Shape.Box(-20, -20, 40, 40, 10), Palette.Cream, 4.5f, 8);
            foreach (var (x, y) in new[] { (-8f, -8f), (8f, 8f) }) c.Flat(Shape.Oval(x, y, 4.6f, 4.6f), Palette.Blue.Shade);
        }, 14);
    }

    private static void Team(SKCanvas c)
    {
        // The two at the sides come first at .7, so the one in the middle, at .92 and a little
        // lower, stands before them.
        foreach (var (x, y, s, tone) in new[] { (-27f, 0f, .7f, Palette.Blue), (27f, 0f, .7f, Palette.Green), (0f, 5f, .92f, Palette.Red) })
            c.At(x, y, s, () => SocialIcons.Person(c, tone));
    }

    private static void Scroll(SKCanvas c)
    {
        c.Toy(Shape.Box(-32, -36, 64, 72, 5), Palette.Cream, 4.5f, 7);
        c.Line("M-18,-14 L18,-14 M-18,0 L18,0 M-18,14 L6,14", Palette.Cream.Deep, 5);
        // Each roll is 18 high and centred on its y, so the two cover -47 to -29 and 27 to 45 and
        // hide the sheet's ends at -36 and 36.
        foreach (float y in new[] { -38f, 36f }) c.Toy(Shape.Box(-42, y - 9, 84, 18, 9), Palette.Cream, 4.5f, 6);
        c.Toy(Shape.Oval(18, 18, 11, 11), Palette.Red, 3);
    }
}
