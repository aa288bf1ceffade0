/*
 * Draws the icons for consumable items as vector shapes around the point 0, 0. The list gives each
 * icon a name and a drawing action; families such as potions, flasks, books and charms share one
 * method that takes a tone and a size or mark. The methods keep no state and work from back to
 * front, because a later shape covers an earlier one. An angle after the lambda of At turns the
 * whole drawing, so the coordinates inside can stay upright.
 */
using ContentBuilder.Art;
using ContentBuilder.Board;
using SkiaSharp;

namespace ContentBuilder.Icons;

/// <summary>Things that are used up: potions, skill books, helpers in battle.</summary>
internal static class BoostIcons
{
    private static readonly Tone Mint = Tone.Of("#3CCFB4");

    public static readonly Icon[] All =
    [
        new("potion", c => Potion(c, Palette.Red, 1)),
        new("potion_blue", c => Potion(c, Palette.Blue, 1)),
        new("potion_green", c => Potion(c, Palette.Green, 1)),
        new("potion_yellow", c => Potion(c, Palette.Yellow, 1)),
        new("potion_purple", c => Potion(c, Palette.Purple, 1)),
        new("exp_s", c => Flask(c, Palette.Blue, .76f)),
        new("exp_m", c => Flask(c, Palette.Purple, .9f)),
        new("exp_l", c => Flask(c, Palette.Yellow, 1)),
        new("skillbook_attacker", c => Book(c, Palette.Red, Marks.Sword)),
        new("skillbook_defender", c => Book(c, Palette.Blue, Marks.Shield)),
        new("skillbook_puzzler", c => Book(c, Palette.Purple, Marks.Puzzle)),
        new("skillbook_supporter", c => Book(c, Palette.Green, Marks.Cross)),
        new("boost_hammer", Hammer),
        new("boost_bomb", Bomb),
        new("boost_shuffle", Shuffle),
        new("boost_rainbow", Lolly),
        new("boost_time", Hourglass),
        new("boost_heal", Bandage),
        new("boost_mana", c => c.At(0, 0, .92f, () => ManaCandy(c))),
        new("boost_shield", c => Charm(c, Palette.Blue, Marks.Shield)),
        new("boost_power", c => Charm(c, Palette.Red, Marks.Up)),
        new("boost_luck", Clover),
        new("boost_feather", Feather),
        new("boost_horn", Horn),
    ];

    public static void Potion(SKCanvas c, Tone liquid, float scale) => c.At(0, 0, scale, () =>
    {
        // The outline is one closed path: a straight neck that widens into a round belly. The
        // juice below repeats that belly a little smaller, so change both together or it will show
        // outside the glass.
        using var glass = Shape.Svg("M-13,-38 L13,-38 L13,-18 C34,-8 42,12 36,28 C32,42 18,46 0,46 C-18,46 -32,42 -36,28 C-42,12 -34,-8 -13,-18Z");
        c.Toy(glass, Palette.Snow with { Line = Ink.Mix(liquid.Line, Palette.Snow.Line, .35f) }, 4.5f, 8);
        using var juice = Shape.Svg("M-33,6 C-20,-2 -8,12 8,6 C18,2 26,2 33,6 C38,24 30,40 0,41 C-30,40 -38,24 -33,6Z");
        c.Toy(juice, liquid, 0, 8);
        foreach (var (x, y, r) in new[] { (-10f, 22f, 5f), (12f, 28f, 3.5f), (4f, 14f, 2.6f) }) c.Flat(Shape.Oval(x, y, r, r), SKColors.White.Fade(.6f));
        // The stopper comes after the glass so that it hides the top of the neck at -38.
        c.Toy(Shape.Box(-17, -48, 34, 16, 6), Palette.Wood, 4);
        c.Line("M-24,2 C-23,-4 -19,-8 -15,-10", SKColors.White, 6);
    });

    /// <summary>Training drink: pointed flask with a star on its label, larger for more experience.</summary>
    private static void Flask(SKCanvas c, Tone t, float scale) => c.At(0, 4 * (1 - scale) * 10, scale, () =>
    {
        // The shift of 40 * (1 - scale) keeps the flasks on about one ground: at scale .76 the
        // foot at 46 lands at 34.96 + 9.6 = 44.56, at scale 1 on 46.
        using var glass = Shape.Svg("M-11,-34 L11,-34 L11,-14 L37,32 C41,40 36,46 28,46 L-28,46 C-36,46 -41,40 -37,32 L-11,-14Z");
        c.Toy(glass, Palette.Snow with { Line = t.Line }, 4.5f, 8);
        using var juice = Shape.Svg("M-22,8 C-10,2 6,14 22,8 L35,32 C38,38 35,42 28,42 L-28,42 C-35,42 -38,38 -35,32Z");
        c.Toy(juice, t, 0, 8);
        using (var star = Shape.Star(0, 25, 15, 7.5f, 5, 3.5f)) c.Toy(star, Palette.Cream with { Line = t.Line }, 2.4f);
        c.Toy(Shape.Box(-16, -46, 32, 15, 6), Palette.Wood, 4);
        c.Line("M-15,2 L-21,13", SKColors.White, 5);
    });

    private static void Book(SKCanvas c, Tone t, string mark) => c.At(0, 0, 1, () =>
    {
        // The back cover goes first, a little to the right of the front one and lower, in the
        // tone's darker colours, so that its edge shows as the far side of the book.
        c.Toy(Shape.Box(-33, -42, 70, 86, 9), t with { Light = t.Shade, Base = t.Deep }, 4.5f, 5);
        c.Toy(Shape.Box(-28, 24, 63, 15, 4), Palette.Cream, 2.4f, 3);
        c.Line("M-22,31 L32,31", Palette.Cream.Deep, 2);
        c.Toy(Shape.Box(-36, -44, 68, 74, 9), t, 4.5f, 9);
        c.Toy(Shape.Box(-36, -44, 13, 74, 5), t with { Light = t.Base, Base = t.Shade }, 2);
        foreach (float y in new[] { -44f, 20f }) c.Toy(Shape.Box(18, y, 15, 11, 4), Palette.Gold, 2.4f, 3);
        c.Toy(Shape.Oval(5, -8, 20, 20), Palette.Gold, 3, 5);
        // The centre 5, -8 is that of the gold disc; move both or the mark sits off it.
        c.At(5, -8, .6f, () => c.Flat(Shape.Svg(mark), t.Deep));
    }, 7);

    private static void Hammer(SKCanvas c) => c.At(-3, 4, .94f, () =>
    {
        // The handle is first, so that the head covers its upper end.
        c.Toy(Shape.Limb(0, -6, 6, 0, 42, 7), Palette.Wood, 4.5f);
        c.Toy(Shape.Box(-34, -42, 68, 40, 12), Palette.Steel, 4.5f, 10, .5f);
        foreach (float x in new[] { -36f, 22f }) c.Toy(Shape.Box(x, -45, 14, 46, 6), Palette.Red, 3.6f, 5);
    }, 32);

    private static void Bomb(SKCanvas c)
    {
        // The fuse is one path drawn twice: 10 wide in the dark line colour, then 5 wide on top,
        // which leaves an edge of 2.5 on either side.
        c.Line("M10,-26 C14,-44 26,-46 34,-36", Palette.Wood.Line, 10);
        c.Line("M10,-26 C14,-44 26,-46 34,-36", Tone.Of("#E3A35E").Base, 5);
        c.Toy(Shape.Oval(-4, 10, 36, 36), Palette.Navy, 4.5f, 13, .7f);
        c.At(0, 0, 1, () => c.Toy(Shape.Box(-3, -34, 22, 14, 5), Palette.Steel, 3.6f), 14);
        c.Halo(35, -34, 20, SKColor.Parse("#FFB03A"));
        using (var spark = Shape.Star(35, -34, 13, 6, 7, 2)) c.Toy(spark, Palette.Yellow, 2.6f);
        using var mark = Marks.Star;
        c.At(-6, 14, .7f, () => Marks.Emboss(c, mark, Palette.Navy, Palette.Yellow.Base));
    }

    /// <summary>Two sweets change places.</summary>
    private static void Shuffle(SKCanvas c)
    {
        // One arrow is drawn twice, the second turned by half a circle around 0, 0, so the pair
        // stays symmetrical whatever changes in its shape.
        foreach (float turn in new[] { 0f, 180f })
            c.At(0, 0, 1, () =>
            {
                using var arrow = Shape.Join(Shape.Svg("M-38,-2 C-36,-36 10,-48 29,-22 L20,-14 C6,-32 -22,-24 -24,-2Z"), Shape.Round(3, (8, -8), (39, -32), (38, 4)));
                c.Toy(arrow, turn == 0 ? Palette.Blue : Palette.Green, 4.2f, 6);
            }, turn);
        c.At(-15, 10, .36f, () => Blocks.Draw(c, Element.Red));
        c.At(15, -9, .36f, () => Blocks.Draw(c, Element.Yellow));
    }

    public static void Hourglass(SKCanvas c)
    {
        using (var glass = Shape.Svg("M-28,-38 L28,-38 C28,-14 8,-8 8,0 C8,8 28,14 28,38 L-28,38 C-28,14 -8,8 -8,0 C-8,-8 -28,-14 -28,-38Z")) c.Toy(glass, Palette.Snow, 4.5f, 7);
        // Both heaps of sand are in one path: the upper one narrows to the waist, the lower one
        // spreads on the floor. They have to stay inside the glass by their own coordinates, as
        // nothing clips them.
        c.Flat(Shape.Svg("M-18,-18 L18,-18 C12,-10 4,-6 0,2 C-4,-6 -12,-10 -18,-18Z M-22,36 C-18,22 -6,20 0,14 C6,20 18,22 22,36Z"), Palette.Yellow.Shade);
        // The plates reach from 34 to 50 on either side of the middle and so cover the glass's
        // ends at 38.
        foreach (float y in new[] { -42f, 42f }) c.Toy(Shape.Box(-37, y - 8, 74, 16, 8), Palette.Gold, 4.5f, 5);
    }

    private static void Bandage(SKCanvas c)
    {
        var pink = Tone.Of("#FFB98F");
        c.At(0, 0, 1, () =>
        {
            c.Toy(Shape.Box(-48, -18, 96, 36, 18), pink, 4.5f, 8);
            c.Toy(Shape.Box(-19, -16, 38, 32, 5), pink with { Light = Palette.Cream.Light, Base = Palette.Cream.Base, Shade = Palette.Cream.Shade }, 0, 4);
            foreach (var (x, y) in new[] { (-33f, -7f), (-33f, 7f), (33f, -7f), (33f, 7f) }) c.Flat(Shape.Oval(x, y, 2.8f, 2.8f), pink.Deep);
        }, -38);
        // This is outside the turned block, so the cross stays upright on the slanting strip.
        using var cross = Shape.Move(Shape.Svg(Marks.Cross), 0, 0, .62f, .62f);
        c.Toy(cross, Palette.Red, 2.8f, 4);
    }

    private static void ManaCandy(SKCanvas c)
    {
        foreach (float turn in new[] { 0f, 180f })
            c.At(0, 0, 1, () =>
            {
                // The wrapper's inner tip at 22 lies under the sweet, which reaches to 28; moved
                // out past that, it would leave a gap.
                using var wrap = Shape.Round(5, (22, 0), (48, -23), (41, -2), (48, 23));
                c.Toy(wrap, Palette.Blue, 4, 5);
                c.Line("M29,0 L41,-9 M29,2 L41,11", Palette.Blue.Deep, 2.6f);
            }, turn - 20);
        using var sweet = Shape.Oval(0, 0, 28, 27);
        c.Toy(sweet, Palette.Blue, 4.5f, 10);
        // The stripes run past the sweet's edge, so Inside clips them; the gloss follows to lie
        // over them.
        c.Inside(sweet, () => c.Line("M-20,24 C-16,4 -4,-6 -6,-30 M0,30 C6,8 16,0 14,-28 M22,22 C24,10 28,4 30,-8", SKColors.White.Fade(.85f), 7));
        c.Gloss(sweet, .7f);
    }

    private static void Lolly(SKCanvas c) => c.At(1, 2, .97f, () =>
    {
        c.Toy(Shape.Limb(0, 14, 4, 0, 40, 4.6f), Palette.Cream, 4.5f, 3);
        using var sweet = Shape.Oval(0, -12, 31, 31);
        c.Toy(sweet, Palette.Yellow, 4.5f, 10);
        // Half circles of growing radius make the swirl: 0 to 10 has radius 5, 10 to -10 has 10,
        // -10 to 20 has 15. The last ends at -34, beyond the sweet's radius of 31, so the clip is
        // needed.
        c.Inside(sweet, () => c.Line("M0,-12 A5,5 0 0 1 10,-12 A10,10 0 0 1 -10,-12 A15,15 0 0 1 20,-12 A20,20 0 0 1 -20,-12 A25,25 0 0 1 30,-12 A32,32 0 0 1 -34,-12", Palette.Red.Base, 6.5f));
        c.Gloss(sweet, .7f);
    }, 24);

    private static void Charm(SKCanvas c, Tone t, string mark)
    {
        c.Line("M-10,-34 C-12,-52 12,-52 10,-34", Palette.Gold.Line, 9);
        c.Line("M-10,-34 C-12,-52 12,-52 10,-34", Palette.Gold.Base, 4);
        using var pouch = Shape.Round(12, (-27, -32), (27, -32), (34, 42), (-34, 42));
        c.Toy(pouch, t, 4.5f, 9);
        c.Line("M-27,-16 C-10,-10 10,-10 27,-16", Palette.Gold.Line, 9);
        c.Line("M-27,-16 C-10,-10 10,-10 27,-16", Palette.Gold.Base, 4.6f);
        using var sign = Shape.Svg(mark);
        c.At(0, 15, .9f, () => Marks.Emboss(c, sign, t, Palette.Cream.Light));
    }

    private static void Clover(SKCanvas c)
    {
        c.Line("M4,6 C10,24 10,32 18,44", Palette.Green.Line, 14);
        c.Line("M4,6 C10,24 10,32 18,44", Palette.Green.Shade, 6);
        // A leaf points up in its own coordinates, and the extra 45 puts the four on the
        // diagonals. Turns 0 and 270 become 45 and 315, the upper two, which keep the full green;
        // the lower two get the base colour in place of the light one.
        foreach (float turn in new[] { 0f, 90f, 180f, 270f })
            c.At(0, -5, 1, () =>
            {
                using var leaf = Shape.Svg("M0,2 C-16,-8 -24,-20 -17,-32 C-11,-41 -2,-38 0,-31 C2,-38 11,-41 17,-32 C24,-20 16,-8 0,2Z");
                c.Toy(leaf, turn is 0 or 270 ? Palette.Green : Palette.Green with { Light = Palette.Green.Base }, 4, 6);
                c.Line("M0,-6 L0,-22", Palette.Green.Light, 3);
            }, turn + 45);
    }

    private static void Feather(SKCanvas c) => c.At(0, 0, 1, () =>
    {
        using var vane = Shape.Svg("M0,30 C-26,20 -26,-20 2,-48 C28,-22 26,8 14,14 L20,18 C16,26 8,30 0,30Z");
        c.Toy(vane, Mint, 4.5f, 9);
        c.Line("M1,-32 C-2,-8 -2,14 -4,46", Mint.Line, 8);
        // The quill runs on to 46 where the vane ends at 30, leaving a bare stem.
        c.Line("M1,-32 C-2,-8 -2,14 -4,46", Palette.Cream.Base, 3.6f);
        c.Line("M-14,6 L-3,14 M-15,-8 L-2,0 M14,-10 L1,-4", Mint.Deep.Fade(.6f), 3);
    }, 28);

    private static void Horn(SKCanvas c)
    {
        using var horn = Shape.Svg("M-44,-22 C-30,6 -8,12 16,-4 L30,-38 C44,-34 50,-10 40,14 C24,46 -34,40 -48,-16Z");
        c.Toy(horn, Palette.Cream, 4.5f, 10);
        c.Line("M-24,-1 L-34,16 M0,4 L-2,31", Palette.Gold.Line, 11);
        c.Line("M-24,-1 L-34,16 M0,4 L-2,31", Palette.Gold.Base, 6);
        // Both ovals of the mouth share centre and angle; the dark inner one makes the opening.
        c.At(31, -14, 1, () => c.Toy(Shape.Oval(0, 0, 12, 25), Palette.Gold, 4, 5), -18);
        c.At(31, -14, 1, () => c.Flat(Shape.Oval(0, 0, 6, 17), Palette.Wood.Line), -18);
    }
}
