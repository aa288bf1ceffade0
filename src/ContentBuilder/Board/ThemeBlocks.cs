/*
 * Draws the themed pieces, from butterfly to bag, as layered vector art around (0, 0), leaving
 * position and size to the caller's canvas. Each public method is complete in itself: it looks up
 * the element's tone, lays down shadow and large shapes, then details, and painting order alone
 * decides what hides what. Clown and Poison draw no mark and show the element through tone only;
 * the others place the one from Blocks.Mark. Figures with a drawn face share Eyes, and the only
 * state is a pair of read-only tones.
 */
using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Board;

/// <summary>Coloured guests of single modes. Each wears the colour on its largest part and carries the colour's mark.</summary>
internal static class ThemeBlocks
{
    /// <summary>
    /// Shared by several drawings or kept apart from the element's tone. Charm changes Paper's line
    /// through with, which makes a copy, so the shared value stays as it is.
    /// </summary>
    private static readonly Tone Face = Tone.Skin("#FFE3C8"), Paper = Tone.Of("#FFE9A8");

    public static void Butterfly(SKCanvas c, Element e)
    {
        var t = Palette.Of(e);
        // The wings are described once, for the right side. The pass with s = -1 sets the last
        // argument of At, which mirrors them to the left.
        foreach (float s in new[] { 1f, -1f })
            c.At(0, 0, 1, () =>
            {
                using var low = Shape.Svg("M2,4 C20,2 38,14 37,29 C35,45 14,46 4,24Z");
                c.Drop(low, 5, .35f);
                // Each tone moves one step darker, so the lower wing stands back from the upper
                // one, which is painted over it.
                c.Toy(low, t with { Light = t.Base, Base = t.Shade }, 3.4f);
                using var top = Shape.Svg("M2,4 C4,-24 23,-49 41,-45 C55,-38 49,3 26,12 C15,15 6,11 2,4Z");
                c.Drop(top, 5, .35f);
                c.Toy(top, t, 3.4f, 11, .5f);
                c.Flat(Shape.Oval(24, 29, 5.4f, 5.4f), SKColors.White.Fade(.9f));
            }, 0, s < 0);
        // The marks are placed outside the mirrored loop, because a mirrored mark would come out
        // reversed on the left wing.
        using (var mark = Blocks.Mark(e))
            foreach (float x in new[] { -29f, 29f })
                c.At(x, -20, .48f, () => Blocks.MarkOn(c, mark, t));
        // The feelers start at y -24, inside the head of radius 8 around (0, -20), so the body
        // drawn next hides their roots.
        c.Line("M-2,-24 C-6,-40 -12,-45 -17,-45 M2,-24 C6,-40 12,-45 17,-45", Palette.Ink, 3.4f);
        c.Toy(Shape.Limb(0, -20, 8, 0, 24, 5.4f), Palette.Cream with { Line = Palette.Ink }, 2.8f);
        Eyes(c, 0, -21, 3.8f, 2);
    }

    /// <summary>
    /// With no mark on this piece, the hat, the tufts of hair and the nose have to carry the
    /// colour, while the face stays white.
    /// </summary>
    public static void Clown(SKCanvas c, Element e)
    {
        var t = Palette.Of(e);
        using var hat = Shape.Svg("M-38,2 C-48,-18 -44,-38 -34,-46 C-26,-44 -16,-36 -10,-30 C-6,-40 2,-46 8,-48 C12,-40 14,-34 14,-30 C20,-36 32,-42 40,-42 C46,-30 44,-12 38,2Z");
        c.Drop(hat, 6, .45f);
        c.Toy(hat, t, 3.6f, 10, .3f);
        // The panel's point at (8, -50) rises above the hat's tip at (8, -48); the clip trims it
        // to the hat's outline.
        c.Inside(hat, () => c.Flat(Shape.Svg("M-10,-30 C-8,-18 -8,-8 -10,6 L12,6 C14,-8 14,-18 14,-30 L8,-50Z"), Palette.Cream.Light.Fade(.85f)));
        // The bobbles sit within one unit of the hat's three tips at (-34, -46), (8, -48) and (40,
        // -42), so a change to the hat's path has to be repeated here.
        foreach (var (x, y) in new[] { (-35f, -45f), (8f, -47f), (40f, -41f) }) c.Toy(Shape.Oval(x, y, 6, 6), Palette.Gold, 2.4f);
        using var face = Shape.Oval(0, 14, 35, 31);
        c.Toy(face, Palette.Snow with { Line = t.Line }, 3.6f, 9);
        foreach (float x in new[] { -32f, 32f }) c.Toy(Shape.Balls(x, 2, 10, x, 16, 10), t, 2.8f, 5);
        c.Toy(Shape.Box(-38, -8, 76, 12, 6), Palette.Gold, 2.8f, 4);
        Eyes(c, 0, 12, 13, 5);
        c.Toy(Shape.Oval(0, 22, 8, 7.4f), t, 2.6f, 0, .9f);
        c.Line("M-15,31 C-6,41 6,41 15,31", t.Line, 4);
    }

    /// <summary>stage 0 is fresh and worth eating, 2 is spoilt.</summary>
    public static void Berry(SKCanvas c, Element e, int stage)
    {
        var t = Palette.Of(e);
        // The tone is mixed towards brown by .27 at stage 1 and .54 at stage 2. The line colour is
        // left unmixed, so even a spoilt berry keeps the outline of its element.
        if (stage > 0)
        {
            var rot = SKColor.Parse("#7A6A4A");
            float much = stage * .27f;
            t = new Tone(Ink.Mix(t.Light, rot, much), Ink.Mix(t.Base, rot, much), Ink.Mix(t.Shade, rot, much), Ink.Mix(t.Deep, rot, much), t.Line);
        }
        // Stages 0 and 1 share the plump outline; only at stage 2 does the fruit turn dented and
        // lopsided.
        using var fruit = stage < 2
            ? Shape.Svg("M0,-28 C22,-38 43,-20 40,6 C37,32 14,46 0,46 C-14,46 -37,32 -40,6 C-43,-20 -22,-38 0,-28Z")
            : Shape.Svg("M0,-18 C14,-30 40,-16 39,8 C41,16 36,20 37,26 C32,42 14,46 0,46 C-10,46 -18,44 -24,39 C-36,36 -36,24 -39,14 C-44,-12 -20,-30 0,-18Z");
        c.Drop(fruit, 6, .45f);
        c.Toy(fruit, t, 3.6f, 15);
        c.Inside(fruit, () =>
        {
            // Seeds right of the middle tilt by 12 degrees and those on the left by -12, which
            // makes the flat fruit look round.
            foreach (var (x, y) in new[] { (-24f, -8f), (26f, -10f), (-28f, 14f), (29f, 12f), (-14f, 33f), (14f, 34f) })
                c.At(x, y, 1, () => c.Flat(Shape.Oval(0, 0, 2.6f, 4.2f), Palette.Cream.Light.Fade(stage == 2 ? .4f : .95f)), x > 0 ? 12 : -12);
            // Take(stage + 1) gives two rotten spots at stage 1 and all three at stage 2. The clip
            // cuts off what reaches past the skin.
            if (stage > 0) foreach (var (x, y, r) in new[] { (24f, 26f, 9f), (-32f, 2f, 8f), (8f, -26f, 7f) }.Take(stage + 1)) c.Flat(Shape.Oval(x, y, r, r * .8f), t.Deep.Fade(.6f), 1);
        });
        // The glaze is kept for the fresh fruit, so losing it is a sign of ageing as well.
        if (stage == 0) Blocks.Glaze(c, fruit, t);
        using (var mark = Blocks.Mark(e)) c.At(0, 10, .82f, () => Blocks.MarkOn(c, mark, t));
        var leaf = stage == 0 ? Palette.Green : stage == 1 ? Tone.Of("#A8B848") : Tone.Of("#A88A4E");
        using var crown = Shape.Svg("M0,-24 C-10,-16 -24,-18 -31,-26 C-24,-32 -16,-34 -10,-34 C-8,-42 -3,-47 4,-49 C7,-44 8,-38 8,-34 C16,-35 26,-32 31,-26 C24,-18 10,-16 0,-24Z");
        c.Toy(crown, leaf, 3.2f, 6);
    }

    /// <summary>Half-moon rice cake, folded over its filling, on a leaf.</summary>
    public static void RiceCake(SKCanvas c, Element e)
    {
        var t = Palette.Of(e);
        using (var leaf = Shape.Svg("M-48,26 C-30,4 30,2 48,22 C34,48 -30,50 -48,26Z"))
        {
            c.Drop(leaf, 5, .4f);
            // A green cake would merge with a green leaf, so that one element gets a cream leaf.
            c.Toy(leaf, e == Element.Green ? Palette.Cream : Palette.Green, 3.2f, 6);
        }
        using var cake = Shape.Svg("M-42,20 C-46,-14 -24,-40 2,-40 C30,-40 46,-14 41,20 C36,33 -36,33 -42,20Z");
        c.Toy(cake, t, 3.6f, 15);
        Blocks.Glaze(c, cake, t);
        c.Line("M-36,14 C-20,24 20,24 36,13", t.Deep, 4);
        // The pleats follow the curved seam, rising and shrinking towards the ends: at x = 8 one
        // runs from y 18.2 to 24.7, at x = 24 from 16.6 to 22.2.
        foreach (float x in new[] { -24f, -8f, 8f, 24f }) c.Line($"M{x},{19 - MathF.Abs(x) * .1f} L{x + 2},{26 - MathF.Abs(x) * .16f}", t.Deep.Fade(.7f), 3.2f);
        using var mark = Blocks.Mark(e);
        c.At(0, -10, .84f, () => Blocks.MarkOn(c, mark, t));
    }

    public static void Pumpkin(SKCanvas c, Element e)
    {
        var t = Palette.Of(e);
        c.Line("M0,-28 C-2,-38 4,-46 13,-47", Palette.Green.Line, 14);
        c.Line("M0,-28 C-2,-38 4,-46 13,-47", Palette.Green.Shade, 7.5f);
        // The three ribs joined into one outline, so that shadow and glaze treat the pumpkin as a
        // single fruit. Its ovals must keep the same numbers as the ribs drawn below.
        using var whole = Shape.Join(Shape.Oval(-25, 8, 21, 32), Shape.Oval(25, 8, 21, 32), Shape.Oval(0, 8, 24, 37));
        c.Drop(whole, 6, .5f);
        // The side ribs come first, because the middle one overlaps both and has to lie on top.
        foreach (float x in new[] { -25f, 25f }) c.Toy(Shape.Oval(x, 8, 21, 32), t, 3.6f, 11);
        using var middle = Shape.Oval(0, 8, 24, 37);
        c.Toy(middle, t, 3.2f, 12);
        Blocks.Glaze(c, whole, t);
        // A carved grin, lit from inside.
        using var face = Shape.Join(
            Shape.Round(3, (-29, -2), (-11, 4), (-14, 14), (-27, 11)), Shape.Round(3, (29, -2), (11, 4), (14, 14), (27, 11)),
            Shape.Round(3, (-27, 20), (-15, 24), (-9, 20), (-3, 26), (4, 21), (11, 25), (17, 22), (27, 20), (17, 37), (0, 40), (-17, 37)));
        // The rim goes under the glow, so the fill covers its inner part and the dark line remains
        // around the holes.
        c.Rim(face, t.Line, 4.5f);
        c.Fade(face, Palette.Yellow.Light, Palette.Yellow.Base);
        using var mark = Blocks.Mark(e);
        // Eyes and mouth take the room from y -2 down, so the mark is small and sits on the
        // forehead.
        c.At(0, -15, .42f, () => Blocks.MarkOn(c, mark, t));
    }

    public static void Egg(SKCanvas c, Element e)
    {
        var t = Palette.Of(e);
        using var egg = Shape.Svg("M0,-48 C22,-48 37,-13 37,10 C37,33 20,45 0,45 C-20,45 -37,33 -37,10 C-37,-13 -22,-48 0,-48Z");
        c.Drop(egg, 6, .5f);
        // The shell is cream for every element; only its line, the band and the dots take the
        // colour.
        c.Toy(egg, Palette.Cream with { Line = t.Line }, 3.6f, 14);
        c.Inside(egg, () =>
        {
            // The band reaches x -42 and 42, past the shell's 37, so the clip ends it exactly at
            // the shell. Its zigzags mirror each other: 40 high at x = 14, 58 high at x = 0.
            using var band = Shape.Svg("M-42,-14 L-28,-23 L-14,-14 L0,-23 L14,-14 L28,-23 L42,-14 L42,26 L28,35 L14,26 L0,35 L-14,26 L-28,35 L-42,26Z");
            c.Toy(band, t, 2.6f, 8);
            // Shading follows the band so that it darkens shell and band alike; before it, the
            // band would look pasted on.
            Brush.Edge(c, egg, t.Deep.Fade(.4f), -5, -8, 6);
            foreach (var (x, y) in new[] { (-10f, -34f), (8f, -36f), (-2f, 41f) }) c.Flat(Shape.Oval(x, y, 3.6f, 3.6f), t.Base);
        });
        using (var mark = Blocks.Mark(e)) c.At(0, 6, .86f, () => Blocks.MarkOn(c, mark, t));
        c.At(-19, -25, 1, () => c.Flat(Shape.Oval(0, 0, 3.4f, 7), SKColors.White, .4f), 30);
    }

    /// <summary>Open prayer book that shines.</summary>
    public static void Bible(SKCanvas c, Element e)
    {
        var t = Palette.Of(e);
        // The glow has to come first, or it would wash over the book.
        c.Halo(0, -22, 44, Palette.Sun, .95f);
        using (var cover = Shape.Svg("M0,-14 C-14,-26 -34,-28 -48,-22 L-48,36 C-34,31 -14,33 0,44 C14,33 34,31 48,36 L48,-22 C34,-28 14,-26 0,-14Z"))
        {
            c.Drop(cover, 5, .45f);
            c.Toy(cover, t, 3.6f, 7);
        }
        // The pages end at x 42 and the cover at 48, which leaves a coloured border of 6 on either
        // side.
        using (var pages = Shape.Svg("M0,-18 C-12,-30 -30,-32 -42,-27 L-42,26 C-30,21 -12,24 0,35 C12,24 30,21 42,26 L42,-27 C30,-32 12,-30 0,-18Z")) c.Toy(pages, Palette.Cream, 2.6f, 6);
        c.Line("M0,-16 L0,32", Palette.Cream.Line, 3);
        // The left page gets three lines of writing and the right page only one, because the mark
        // fills the rest of it.
        c.Line("M-34,-18 C-26,-20 -18,-18 -10,-12 M-34,-7 C-26,-9 -18,-7 -10,-1 M-34,4 C-26,2 -18,4 -10,10 M10,-12 C18,-18 26,-20 34,-18", Palette.Cream.Deep, 3.2f);
        using (var mark = Blocks.Mark(e)) c.At(20, 3, .62f, () => Blocks.MarkOn(c, mark, t));
        using var ribbon = Shape.Round(2, (-5, 30), (5, 30), (5, 50), (0, 45), (-5, 50));
        c.Toy(ribbon, Palette.Gold, 2.2f, 3);
    }

    public static void Poison(SKCanvas c, Element e)
    {
        var t = Palette.Of(e);
        using var glass = Shape.Svg("M-13,-32 L13,-32 L13,-20 C36,-10 42,10 37,26 C32,42 18,46 0,46 C-18,46 -32,42 -37,26 C-42,10 -36,-10 -13,-20Z");
        c.Drop(glass, 6, .5f);
        c.Toy(glass, t, 3.6f, 14);
        Blocks.Glaze(c, glass, t);
        foreach (var (x, y, r) in new[] { (-26f, 10f, 4f), (27f, 4f, 5f), (24f, 24f, 3f) }) c.Flat(Shape.Oval(x, y, r, r), t.Light.Fade(.8f));
        using (var skull = Shape.Svg("M0,-10 C17,-10 24,2 22,13 C21,20 16,22 13,24 L13,34 L-13,34 L-13,24 C-16,22 -21,20 -22,13 C-24,2 -17,-10 0,-10Z"))
        {
            // A deep rim parts the white skull from the glass, whatever tone that has.
            c.Rim(skull, t.Deep, 5);
            c.Fade(skull, SKColors.White, Palette.Cream.Base);
        }
        foreach (float x in new[] { -9f, 9f }) c.Flat(Shape.Oval(x, 11, 5.4f, 6), t.Deep);
        c.Line("M-5,27 L-5,33 M5,27 L5,33", t.Deep, 2.8f);
        // The cork comes last: it reaches down to y -30 and so covers the open top of the neck at
        // -32.
        c.Toy(Shape.Box(-18, -48, 36, 18, 6), Palette.Wood, 3.2f, 5);
    }

    /// <summary>Paper talisman on a string: the mark is its spell.</summary>
    public static void Charm(SKCanvas c, Element e) => c.At(0, 0, 1, () =>
    {
        var t = Palette.Of(e);
        using var paper = Shape.Round(6, (-25, -38), (25, -38), (27, 34), (0, 46), (-27, 34));
        c.Drop(paper, 6, .45f);
        c.Toy(paper, Paper with { Line = t.Line }, 3.6f, 8);
        // This border runs about 7 units inside the paper's edge and repeats its pointed foot, so
        // both lists of points belong together.
        c.Rim(Shape.Round(4, (-18, -29), (18, -29), (19, 28), (0, 37), (-19, 28)), t.Base, 3);
        c.Toy(Shape.Box(-29, -46, 58, 15, 7), t, 3.2f, 5);
        c.Toy(Shape.Oval(0, 3, 17, 17), t, 2.8f, 6, .5f);
        using var mark = Blocks.Mark(e);
        // The mark gets no turn of its own, so it leans by 6 degrees with the paper.
        c.At(0, 3, .62f, () => Blocks.MarkOn(c, mark, t));
    }, 6);

    /// <summary>Crate on a small parachute.</summary>
    public static void Supplies(SKCanvas c, Element e)
    {
        var t = Palette.Of(e);
        // The cords run down to y 6, while the crate starts at y 2 and is painted later, so their
        // lower ends vanish behind it.
        c.Line("M-36,-16 L-20,6 M36,-16 L20,6 M0,-16 L0,6", Palette.Wood.Line, 3);
        using var shade = Shape.Svg("M-45,-14 C-44,-38 -22,-49 0,-49 C22,-49 44,-38 45,-14 C38,-20 28,-20 22,-13 C15,-20 -15,-20 -22,-13 C-28,-20 -38,-20 -45,-14Z");
        c.Drop(shade, 5, .35f);
        c.Toy(shade, t, 3.4f, 8, .3f);
        c.Line("M-22,-15 C-20,-32 -12,-44 0,-48 M22,-15 C20,-32 12,-44 0,-48", t.Deep.Fade(.5f), 2.8f);
        using var box = Shape.Box(-30, 2, 60, 45, 8);
        c.Drop(box, 5, .4f);
        c.Toy(box, Palette.Wood, 3.4f, 8);
        c.Line("M-28,16 L28,16 M-28,33 L28,33", Palette.Wood.Deep, 2.6f);
        // The disc covers the plank lines, so the mark stands on a calm ground in its own colour.
        c.Toy(Shape.Oval(0, 25, 18, 18), t, 2.8f, 6, .4f);
        using var mark = Blocks.Mark(e);
        c.At(0, 25, .66f, () => Blocks.MarkOn(c, mark, t));
    }

    public static void Witch(SKCanvas c, Element e)
    {
        var t = Palette.Of(e);
        // Blonde hair would be lost under a yellow hat, so the yellow witch has purple hair.
        var hair = Tone.Of(e == Element.Yellow ? "#8A5CD8" : "#FFC65A");
        // Hair is drawn in two parts, the long locks behind the face and the fringe in front of
        // it.
        using (var locks = Shape.Svg("M-32,-2 C-42,18 -42,36 -34,44 L34,44 C42,36 42,18 32,-2Z"))
        {
            c.Drop(locks, 6, .45f);
            c.Toy(locks, hair, 3.4f, 8);
        }
        c.Toy(Shape.Oval(0, 18, 28, 25), Face, 3, 8);
        using (var fringe = Shape.Svg("M-29,16 C-32,-4 -16,-8 0,-8 C16,-8 32,-4 29,16 C22,14 18,8 14,4 C8,10 -6,12 -16,6 C-18,10 -22,14 -29,16Z")) c.Toy(fringe, hair, 2.6f, 5);
        Eyes(c, 0, 20, 11, 5);
        c.Line("M-7,32 C-2,36 3,36 8,31", Face.Line, 3.2f);
        using var cone = Shape.Svg("M-27,-2 C-22,-20 -14,-38 2,-46 C14,-52 30,-46 36,-36 C30,-38 22,-38 20,-32 C22,-20 26,-10 28,-2Z");
        c.Toy(cone, t, 3.4f, 9);
        // The brim has to follow the cone, because it hides the cone's lower edge at y -2.
        using var brim = Shape.Svg("M-49,6 C-48,-6 -24,-9 0,-9 C24,-9 48,-6 49,6 C34,12 20,2 0,2 C-20,2 -34,12 -49,6Z");
        c.Toy(brim, t, 3.4f, 5);
        using var mark = Blocks.Mark(e);
        c.At(2, -20, .48f, () => Blocks.MarkOn(c, mark, t));
    }

    /// <summary>Nutcracker with a tall cap.</summary>
    public static void Soldier(SKCanvas c, Element e)
    {
        var t = Palette.Of(e);
        using var head = Shape.Box(-29, -8, 58, 52, 15);
        c.Drop(head, 6, .45f);
        c.Toy(head, Face, 3.4f, 9);
        using var cap = Shape.Round(9, (-30, -48), (30, -48), (33, 0), (-33, 0));
        c.Toy(cap, t, 3.6f, 11, .3f);
        // The cap ends at y 0 and overlaps the head, which starts at -8; the gold band from -8 to
        // 4 hides that joint.
        c.Toy(Shape.Box(-36, -8, 72, 12, 6), Palette.Gold, 2.8f, 4);
        using (var mark = Blocks.Mark(e)) c.At(0, -28, .62f, () => Blocks.MarkOn(c, mark, t));
        Eyes(c, 0, 14, 12, 4.6f);
        using (var beard = Shape.Svg("M0,21 C10,17 22,20 25,27 C17,30 8,30 0,26 C-8,30 -17,30 -25,27 C-22,20 -10,17 0,21Z")) c.Toy(beard, Palette.Snow with { Line = Palette.Wood.Line }, 2.2f, 3);
        c.Toy(Shape.Box(-10, 30, 20, 10, 3), Palette.Snow with { Line = Palette.Wood.Line }, 2);
        // Two strokes at x -3.4 and 3.4 split the white box, 20 wide, into three nearly equal
        // teeth.
        c.Line("M-3.4,31 L-3.4,39 M3.4,31 L3.4,39", Palette.Wood.Line, 1.8f);
    }

    /// <summary>Arrow with bat wings; it flies off at the enemies.</summary>
    public static void DevilArrow(SKCanvas c, Element e)
    {
        var t = Palette.Of(e);
        // Mirrored as in Butterfly. The wings start at x 8, inside the shaft's half width of 16,
        // so the arrow painted later hides their roots.
        foreach (float s in new[] { 1f, -1f })
            c.At(0, 0, 1, () =>
            {
                using var wing = Shape.Svg("M8,10 C18,-18 34,-28 50,-26 C45,-16 47,-6 49,4 C41,2 36,8 33,16 C26,12 18,18 12,26Z");
                c.Drop(wing, 4, .35f);
                c.Toy(wing, t with { Light = t.Base, Base = t.Shade, Shade = t.Deep }, 3.2f, 6);
                c.Line("M13,12 C22,-6 32,-16 43,-20 M15,18 C24,4 30,0 38,-1", t.Line.Fade(.55f), 2.6f);
            }, 0, s < 0);
        using var body = Shape.Svg("M0,-50 C12,-34 26,-20 30,-6 L15,-5 L15,44 L-15,44 L-15,-5 L-30,-6 C-26,-20 -12,-34 0,-50Z");
        using var round = Shape.Round(6, (0, -51), (33, -4), (16, -4), (16, 45), (-16, 45), (-16, -4), (-33, -4));
        c.Drop(round, 6, .45f);
        c.Toy(round, t, 3.6f, 11);
        Eyes(c, 0, -14, 9, 4.4f);
        // The brows fall from y -24 outside to -19 near the middle, which gives the angry look.
        c.Line("M-15,-24 L-4,-19 M15,-24 L4,-19", t.Line, 3.6f);
        using var mark = Blocks.Mark(e);
        c.At(0, 20, .6f, () => Blocks.MarkOn(c, mark, t));
    }

    public static void Bag(SKCanvas c, Element e)
    {
        var t = Palette.Of(e);
        using var sack = Shape.Svg("M-14,-24 C-42,-10 -46,20 -38,38 C-30,48 30,48 38,38 C46,20 42,-10 14,-24Z");
        c.Drop(sack, 6, .5f);
        c.Toy(sack, t, 3.6f, 14);
        Blocks.Glaze(c, sack, t);
        using (var neck = Shape.Round(5, (-23, -47), (-8, -43), (0, -48), (8, -43), (23, -47), (15, -22), (-15, -22))) c.Toy(neck, t, 3.2f, 6);
        // The cord lies over the joint of sack and neck near y -23. Stroked 11 wide and then 6, it
        // keeps a dark border of 2.5.
        c.Line("M-15,-23 L15,-23", Palette.Gold.Line, 11);
        c.Line("M-15,-23 L15,-23", Palette.Gold.Base, 6);
        c.Toy(Shape.Oval(8, -20, 5, 5), Palette.Gold, 2.2f);
        using var mark = Blocks.Mark(e);
        c.At(0, 13, .98f, () => Blocks.MarkOn(c, mark, t));
    }

    /// <summary>
    /// The point (x, y) lies midway between the eyes and gap is half their distance. The Clown's
    /// call with 0, 12, 13, 5 puts them at x -13 and 13, each with radii 5 and 6.
    /// </summary>
    private static void Eyes(SKCanvas c, float x, float y, float gap, float size)
    {
        foreach (float s in new[] { -1f, 1f })
        {
            c.Flat(Shape.Oval(x + s * gap, y, size, size * 1.2f), Palette.Ink);
            // The shift to the upper left is not multiplied by s, so both glints fall on the same
            // side, as from one light.
            c.Flat(Shape.Oval(x + s * gap - size * .3f, y - size * .42f, size * .42f, size * .46f), SKColors.White);
        }
    }
}
