/*
 * Draws currencies, points and tokens as icons, each painter laying shapes over one another from
 * back to front. The list pairs names with painters; IconFamilies.Items takes it in, IconBook
 * finds an icon by name, and nothing is drawn until its painter is called. Many entries are one
 * call of Coin with another tone and mark, while others borrow whole pictures from TicketIcons,
 * PlaceIcons, CastleIcons and ParadeIcons. Coin and Crystal are in turn used by
 * PlaceIcons.Package, so a change to them shows there too.
 */
using ContentBuilder.Art;
using ContentBuilder.Figures;
using SkiaSharp;

namespace ContentBuilder.Icons;

/// <summary>Everything that is counted at the top of the screen or paid with.</summary>
internal static class MoneyIcons
{
    private static readonly Tone Copper = Tone.Of("#E08A52"), Mint = Tone.Of("#3CCFB4"), Rose = Tone.Of("#FF7FA8"), Bone = Tone.Of("#E9D9B4");

    /// <summary>
    /// IconBook keys these names together with the other families' and ignores case; a duplicate
    /// makes building its dictionary throw, so a new name must be unique across them all. The
    /// lambdas make their paths when the icon is painted, so painting twice works. The last entry
    /// turns "Leo" into legend_piece_leo but hands PieceOf the name as written.
    /// </summary>
    public static readonly Icon[] All =
    [
        new("gold", c => Coin(c, Palette.Gold, Marks.Star)),
        new("gold_pile", GoldPile),
        new("dia", Crystal),
        new("dia_pile", CrystalPile),
        new("ap", LunchBox),
        new("ap_tower", TicketIcons.StairPass),
        new("ap_island", TicketIcons.BalloonTicket),
        new("ap_raid", TicketIcons.RaidPass),
        new("ap_league", TicketIcons.LeagueChallenge),
        new("battletype_league", PlaceIcons.Trophy),
        new("battletype_tophonor", PlaceIcons.Podium),
        new("battletype_war", static c => CastleIcons.Castle(c, Palette.Red, 0)),
        new("ap_advent", c => c.At(0, 0, .84f, () => ParadeIcons.Invitation(c), -6)),
        new("hero_exp", HeroExp),
        new("user_exp", UserExp),
        new("friend_point", FriendPoint),
        new("mileage_coin", c => Coin(c, Palette.Steel, Shape.Svg(Marks.Crown))),
        new("guild_coin", c => Coin(c, Palette.Blue, Shape.Svg(Marks.Flag))),
        new("league_coin", c => Coin(c, Palette.Red, Shape.Svg(Marks.Cup))),
        new("honor_coin", c => Coin(c, Palette.Purple, Shape.Svg(Marks.Crown))),
        new("expedition_coin", c => Coin(c, Mint, Compass())),
        new("event_coin", c => Coin(c, Rose, Shape.Svg(Marks.Lantern))),
        new("ancient_coin", AncientCoin),
        new("advent_token", MothToken),
        new("coupon", Coupon),
        new("paw_coin", c => Coin(c, Copper, Shape.Svg(Marks.Paw))),
        new("pass_point", PassPoint),
        new("kite_point", KitePoint),
        new("legend_piece", LegendPiece),
        .. new[] { "Leo", "Coral", "Wick" }.Select(static legend => new Icon($"legend_piece_{legend.ToLowerInvariant()}", c => PieceOf(c, legend))),
    ];

    /// <summary>
    /// Takes over the mark and disposes it at the end, so pass a path made for this call and not a
    /// shared one.
    /// </summary>
    public static void Coin(SKCanvas c, Tone t, SKPath mark)
    {
        // The dark edge is centred at (4,4) and the face at (-2,-2) with the same radii, so 6 of
        // the edge shows at the right and below as the coin's thickness.
        c.Toy(Shape.Oval(4, 4, 41, 42), t with { Light = t.Shade, Base = t.Deep }, 4.5f);
        using var face = Shape.Oval(-2, -2, 41, 42);
        c.Toy(face, t, 4.5f, 9);
        using var inner = Shape.Oval(-2, -2, 31, 32);
        c.Rim(inner, t.Shade, 4);
        // The same ring again, thin, light and 1.8 lower, makes the dark one look like a groove.
        c.At(0, 1.8f, 1, () => c.Rim(inner, t.Light.Fade(.7f), 1.6f));
        c.At(-2, -2, 1.05f, () => Marks.Emboss(c, mark, t, Ink.Mix(t.Light, SKColors.White, .55f)));
        c.Line("M-32,-16 C-28,-26 -22,-32 -13,-35", SKColors.White, 6);
        mark.Dispose();
    }

    private static void GoldPile(SKCanvas c)
    {
        // The order runs from the bottom coins up, so each coin covers the one beneath it. The
        // left stack has three, at y 26, 12 and -2, the right one two, at 28 and 14: a step of 14
        // that must stay above the 5 of thickness to keep the coins apart.
        foreach (var (x, y) in new[] { (-20f, 26f), (22f, 28f), (-18f, 12f), (23f, 14f), (-21f, -2f) })
        {
            c.Toy(Shape.Oval(x, y + 5, 25, 12), Palette.Gold with { Light = Palette.Gold.Shade, Base = Palette.Gold.Shade }, 3.6f, 3);
            c.Toy(Shape.Oval(x, y, 25, 12), Palette.Gold, 3.2f, 4);
            c.Rim(Shape.Oval(x, y, 17, 7), Palette.Gold.Shade, 2.6f);
        }
        c.At(18, -18, .62f, () => Coin(c, Palette.Gold, Marks.Star), 14);
        Sparkle(c, -34, -28, 13);
    }

    public static void Crystal(SKCanvas c)
    {
        var t = Tone.Of("#FF5FC8") with { Light = SKColor.Parse("#FFC4F2"), Line = SKColor.Parse("#8A1E78") };
        using var gem = Shape.Round(6, (-24, -38), (24, -38), (45, -8), (0, 46), (-45, -8));
        c.Toy(gem, t, 4.5f, 9);
        // The facets stop 2 short of one another, this one at y -9 and the next from -7, so the
        // gem's own colour shows between them as cut edges. The left side gets no facet and stays
        // in the base tone.
        c.Flat(Shape.Round(2, (-22, -35), (22, -35), (15, -9), (-15, -9)), t.Light.Fade(.95f));
        c.Flat(Shape.Round(2, (-15, -7), (15, -7), (0, 41)), Ink.Mix(t.Base, t.Light, .5f));
        c.Flat(Shape.Round(2, (17, -7), (41, -7), (4, 38)), t.Shade.Fade(.8f));
        c.Line("M-30,-16 L-22,-29", SKColors.White, 6);
        Sparkle(c, 26, -28, 15);
    }

    private static void CrystalPile(SKCanvas c)
    {
        // The two at the back come first, leaning apart, so the larger upright one overlaps both.
        c.At(24, 14, .58f, () => Crystal(c), 16);
        c.At(-24, 16, .6f, () => Crystal(c), -14);
        c.At(0, -8, .74f, () => Crystal(c));
    }

    /// <summary>A hero runs on lunch: rice, egg and peas, and a bolt on the lid.</summary>
    private static void LunchBox(SKCanvas c)
    {
        var box = Palette.Red;
        // The lid is drawn before the box, which hides its lower edge: the lid ends at y 6 and the
        // box begins at -6.
        c.At(0, 0, 1, () =>
        {
            c.Toy(Shape.Box(-42, -44, 84, 50, 14), Palette.Yellow, 4.5f, 8);
            using var bolt = Shape.Svg(Marks.Bolt);
            c.At(0, -22, .8f, () => Marks.Emboss(c, bolt, Palette.Yellow, SKColors.White), 8);
        }, -5);
        c.Toy(Shape.Box(-45, -6, 90, 50, 14), box, 4.5f, 8);
        // The darkened copy of the box's tone makes this the hollow in which the food lies, so it
        // must come before the food.
        c.Toy(Shape.Box(-38, -2, 76, 26, 9), box with { Light = box.Shade, Base = box.Deep, Shade = box.Deep }, 0, 4);
        c.Toy(Shape.Balls(-30, 8, 9, -19, 4, 10, -9, 8, 9, -24, 14, 9, -14, 14, 9), Palette.Snow, 2.4f, 5);
        c.Toy(Shape.Oval(10, 9, 13, 11), Palette.Snow, 2.4f, 4);
        c.Toy(Shape.Oval(10, 9, 6.4f, 5.6f), Palette.Yellow, 1.4f, 0, .7f);
        foreach (var (x, y) in new[] { (28f, 3f), (33f, 12f), (25f, 15f) }) c.Toy(Shape.Oval(x, y, 5.6f, 5.6f), Palette.Green, 2);
        c.Flat(Shape.Oval(-19, 4, 3.6f, 3.2f), Palette.Red.Base);
        c.Line("M-30,33 L30,33", box.Light, 4);
    }

    private static void MothToken(SKCanvas c)
    {
        using var edge = Shape.Star(0, 0, 46, 40, 10, 8);
        var t = Tone.Of("#5B6BD8");
        c.Toy(edge, t, 4.5f, 9);
        c.Rim(Shape.Oval(0, 0, 31, 31), t.Light.Fade(.7f), 2.6f);
        // The wings are drawn for the right side and mirrored when s is negative. The body follows
        // the loop to cover the seam near x 0.
        foreach (float s in new[] { 1f, -1f })
            c.At(0, 2, 1, () =>
            {
                c.Toy(Shape.Svg("M2,2 C10,4 20,10 18,18 C14,24 6,20 3,12Z"), Palette.Cream, 2.6f, 4);
                c.Toy(Shape.Svg("M2,2 C6,-16 20,-24 29,-18 C30,-6 18,4 2,4Z"), Palette.Yellow, 2.8f, 5);
                c.Flat(Shape.Oval(18, -9, 3.4f, 3.4f), Palette.Red.Base);
            }, 0, s < 0);
        c.Toy(Shape.Limb(0, -9, 4.4f, 0, 15, 3.4f), Palette.Wood, 2.6f);
    }

    private static void Coupon(SKCanvas c) => c.At(0, 0, 1, () =>
    {
        // Top and bottom zigzag by 5 with a corner at every 8 units. The bottom row is the top one
        // turned half round, so both short sides are 57 long.
        using var slip = Shape.Round(3, (-44, -26), (-36, -31), (-28, -26), (-20, -31), (-12, -26), (-4, -31), (4, -26), (12, -31), (20, -26), (28, -31), (36, -26), (44, -31), (44, 26), (36, 31), (28, 26), (20, 31), (12, 26), (4, 31), (-4, 26), (-12, 31), (-20, 26), (-28, 31), (-36, 26), (-44, 31));
        c.Toy(slip, Mint, 4.5f, 7);
        c.Line("M16,-18 L16,18", Mint.Line, 3.2f);
        c.At(-14, 0, .46f, () => Coin(c, Palette.Gold, Shape.Svg(Marks.Paw)));
        // The y values are whole, so the text gets no decimal separator, which would follow the
        // current culture and could break the path.
        foreach (float y in new[] { -9f, 1f, 11f }) c.Line($"M24,{y} L34,{y}", Palette.Cream.Light, 4);
    }, -10);

    /// <summary>Bottled experience: a star floating in blue light.</summary>
    private static void HeroExp(SKCanvas c)
    {
        using var glass = Shape.Oval(0, 6, 38, 38);
        c.Toy(glass, Palette.Blue, 4.5f, 12);
        // The glow goes over the glass and under the star; in another order it would be hidden or
        // would veil the star.
        c.Halo(0, 8, 34, Palette.Sun, .9f);
        using (var star = Shape.Star(0, 9, 25, 12.5f, 5, 5)) c.Toy(star, Palette.Yellow, 3.2f, 0, .3f);
        // The cork reaches down to y -29 and the glass begins at -32, so the two overlap by 3 and
        // leave no gap.
        c.Toy(Shape.Box(-15, -46, 30, 17, 6), Palette.Wood, 4);
        c.Flat(Shape.Oval(-22, -10, 6, 9), SKColors.White.Fade(.9f), .6f);
    }

    /// <summary>The plate on which the player's level stands, about to rise.</summary>
    private static void UserExp(SKCanvas c)
    {
        c.Toy(Shape.Box(-46, -14, 92, 54, 25), Palette.Purple, 4.5f, 9);
        c.Title("Lv", -14, 14, 42, SKColors.White, Palette.Purple.Line);
        using var up = Shape.Move(Shape.Svg(Marks.Up), 0, 0, 1.15f, 1.15f, 0, 0);
        // Drawn last and centred at y -16, just above the plate's top at -14, so the arrow breaks
        // out over the edge.
        c.At(24, -16, 1, () => c.Toy(up, Palette.Yellow, 4.2f, 6, .4f));
    }

    private static void FriendPoint(SKCanvas c)
    {
        using var heart = Shape.Move(Shape.Svg(Marks.Heart), 0, 0, 1.95f, 1.95f, 0, 3);
        c.Toy(heart, Rose, 5, 12);
        using (var inner = Shape.Move(heart, 0, 0, .5f, .5f, 0, 1)) c.Flat(inner, SKColors.White.Fade(.85f));
        c.Line("M-31,-14 C-31,-22 -26,-28 -19,-29", SKColors.White, 7);
    }

    /// <summary>
    /// Returns a copy because the needle is disposed on leaving. The copy belongs to the caller; in
    /// the expedition coin, Coin disposes it.
    /// </summary>
    public static SKPath Compass()
    {
        using var needle = Shape.Star(0, 0, 25, 8, 4, 1.5f);
        return new SKPath(needle);
    }

    private static void AncientCoin(SKCanvas c)
    {
        var t = Bone with { Line = SKColor.Parse("#7A5A3A") };
        // Eight corners stand 45 degrees apart, so a turn of 22.5 puts flat sides at the top,
        // bottom, left and right.
        using var coin = Shape.Regular(0, 0, 46, 8, 10, 22.5f);
        c.Toy(coin, t, 4.5f, 10);
        c.Rim(Shape.Regular(0, 0, 35, 8, 7, 22.5f), t.Shade, 3.6f);
        using var hole = Shape.Box(-10, -10, 20, 20, 4);
        c.Flat(hole, t.Line);
        // The hole is a dark square and not a real opening; the light edge kept inside it gives it
        // depth.
        c.Inside(hole, () => Brush.Edge(c, hole, t.Light, -2, -2, 1));
        foreach (float turn in new[] { 0f, 90f, 180f, 270f }) c.At(0, 0, 1, () => c.Line("M-6,-25 L6,-25 M0,-29 L0,-20", t.Deep, 3.6f), turn);
        c.Line("M-31,-17 C-27,-25 -22,-30 -14,-33", SKColors.White, 5);
    }

    private static void PassPoint(SKCanvas c)
    {
        using var burst = Shape.Star(0, 0, 47, 38, 12, 7);
        c.Toy(burst, Palette.Purple, 4.5f, 9);
        using var star = Shape.Star(0, 2, 29, 14.5f, 5, 6);
        c.Toy(star, Palette.Yellow, 3.6f, 0, .4f);
    }

    /// <summary>What makes the pass of the Kite Festival rise.</summary>
    private static void KitePoint(SKCanvas c)
    {
        c.Toy(Shape.Oval(0, 0, 45, 45), Palette.Blue, 4.5f, 9);
        c.Rim(Shape.Oval(0, 0, 36, 36), Palette.Blue.Light.Fade(.7f), 2.6f);
        // The lookup has to wait until painting: IconBook builds its dictionary from this class's
        // list, so it cannot serve while that list is being made. A name that is missing there
        // throws.
        c.At(0, 3, .92f, () => IconBook.Paint(c, "kite"), 8);
    }

    /// <summary>
    /// Shared so that both kinds of piece have the same outline. The caller disposes the path.
    /// </summary>
    private static SKPath Piece() => Shape.Move(Shape.Svg(Marks.Puzzle), 0, 0, 1.85f, 1.85f, -2, -4);

    private static void LegendPiece(SKCanvas c)
    {
        using var piece = Piece();
        c.Halo(0, 0, 50, Palette.Sun, .8f);
        c.Toy(piece, Palette.Gold, 4.8f, 11, .4f);
        c.At(-3, 4, .72f, () => Marks.Emboss(c, Marks.Star, Palette.Gold, Palette.Gold.Light));
        Sparkle(c, 32, -32, 12);
    }

    /// <summary>One of the pieces that make a picture of this legend.</summary>
    private static void PieceOf(SKCanvas c, string legend) => c.At(-4, 1, 1.06f, () =>
    {
        // The legend must be one that Troupe.Person knows: the mark after the call only quiets the
        // compiler, and the next lines read the hero at once.
        var hero = Troupe.Person(legend)!;
        using var piece = Piece();
        c.Halo(0, 0, 42, Palette.Sun, .8f);
        c.Toy(piece, Palette.Of(hero.Element), 4.8f, 11, .4f);
        c.Inside(piece, () => c.At(-2, -4, .56f, () => Likeness.FromTheFace(c, hero)));
        // The rims come after the portrait to cover its cut edge, the wide dark one first so that
        // about 1.6 of it frames the gold.
        c.Rim(piece, Palette.Gold.Line, 6.5f);
        c.Rim(piece, Palette.Gold.Base, 3.2f);
        Sparkle(c, 32, -32, 12);
    });

    public static void Sparkle(SKCanvas c, float x, float y, float r)
    {
        // The inner radius is .28 of the outer, so a sparkle of 13 has a waist of about 3.6 and
        // keeps its thin rays at each size.
        using var spark = Shape.Star(x, y, r, r * .28f, 4, 1.5f);
        c.Flat(spark, SKColors.White);
    }
}
