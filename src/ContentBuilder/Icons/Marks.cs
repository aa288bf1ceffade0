/*
 * Holds outlines as SVG path text, centred near (0,0), and one way to press them into a surface. A
 * caller parses a text with Shape.Svg, or reads Star for a path already parsed, then fills it
 * itself or hands it to Emboss. Emboss changes the fill rule of the path it is given but does not
 * dispose it, so the path still belongs to the caller.
 */
using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Icons;

/// <summary>Small silhouettes, about 46 wide, that coins, tickets, books and plates carry.</summary>
internal static class Marks
{
    public const string Crown = "M-21,14 L-24,-13 L-11,-2 L0,-20 L11,-2 L24,-13 L21,14Z";
    public const string Cup = "M-14,-20 L14,-20 L14,-16 L22,-16 C22,-2 16,2 10,4 C8,8 5,9 4,10 L4,15 L11,15 L11,21 L-11,21 L-11,15 L-4,15 L-4,10 C-5,9 -8,8 -10,4 C-16,2 -22,-2 -22,-16 L-14,-16Z";
    /// <summary>
    /// The last contour lies inside the handle, and the even-odd rule set in Emboss turns it into a
    /// hole. Under that rule solid parts must not overlap, or the overlap opens too.
    /// </summary>
    public const string Mug = "M-18,-8 C-25,-13 -19,-22 -12,-19 C-9,-25 0,-25 2,-20 C8,-24 16,-18 12,-10 L12,-7 C26,-9 26,15 12,13 L12,21 L-16,21 L-16,-8Z M12,-1 L12,7 C18,7 18,-2 12,-1Z";
    public const string Flag = "M-15,-20 L15,-20 L15,19 L0,10 L-15,19Z";
    /// <summary>
    /// The two slender contours from y -10 to 11 lie within the body and become slits under the
    /// even-odd rule. Cap and foot stand 3 clear of the body.
    /// </summary>
    public const string Lantern = "M-9,-23 L9,-23 L9,-17 L-9,-17Z M-14,-14 L14,-14 C25,-7 25,8 14,15 L-14,15 C-25,8 -25,-7 -14,-14Z " +
        "M-5,-10 C-10,-3 -10,4 -5,11 L-1.5,11 C-6,4 -6,-3 -1.5,-10Z M9,-10 C14,-3 14,4 9,11 L12.5,11 C18,4 18,-3 12.5,-10Z M-9,18 L9,18 L9,24 L-9,24Z";
    public const string Moon = "M6,-21 C-8,-20 -19,-10 -18,4 C-17,17 -5,24 7,21 C12,20 17,16 19,12 C8,14 -1,8 -2,-2 C-3,-10 0,-17 6,-21Z";
    public const string Heart = "M0,20 C-6,16 -23,4 -23,-8 C-23,-18 -16,-22 -9,-21 C-5,-20 -1,-17 0,-15 C1,-17 5,-20 9,-21 C16,-22 23,-18 23,-8 C23,4 6,16 0,20Z";
    public const string Bolt = "M5,-23 L-17,5 L-3,5 L-7,23 L17,-5 L3,-5Z";
    public const string Sword = "M-3,-24 L3,-24 L6,-19 L5,5 L14,5 L14,11 L5,11 L5,22 L-5,22 L-5,11 L-14,11 L-14,5 L-5,5 L-6,-19Z";
    public const string Shield = "M0,-22 C7,-18 14,-17 20,-17 C21,6 12,18 0,24 C-12,18 -21,6 -20,-17 C-14,-17 -7,-18 0,-22Z";
    public const string Cross = "M-7,-21 L7,-21 L7,-7 L21,-7 L21,7 L7,7 L7,21 L-7,21 L-7,7 L-21,7 L-21,-7 L-7,-7Z";
    public const string Puzzle = "M-18,-12 L-6,-12 C-10,-26 10,-26 6,-12 L18,-12 L18,0 C30,-4 30,14 18,10 L18,21 L6,21 C9,11 -9,11 -6,21 L-18,21 L-18,10 C-8,13 -8,-3 -18,0Z";
    public const string Paw = "M0,-2 C9,-2 17,7 15,15 C13,22 6,19 0,19 C-6,19 -13,22 -15,15 C-17,7 -9,-2 0,-2Z M-21,-8 C-17,-13 -10,-7 -12,0 C-15,5 -25,0 -21,-8Z M-9,-20 C-3,-22 0,-13 -3,-7 C-8,-4 -15,-15 -9,-20Z M9,-20 C3,-22 0,-13 3,-7 C8,-4 15,-15 9,-20Z M21,-8 C17,-13 10,-7 12,0 C15,5 25,0 21,-8Z";
    public const string Eye = "M-24,0 C-14,-17 14,-17 24,0 C14,17 -14,17 -24,0Z M0,-8 C-11,-8 -11,8 0,8 C11,8 11,-8 0,-8Z";
    public const string Up = "M0,-22 L21,1 L9,1 L9,21 L-9,21 L-9,1 L-21,1Z";
    public const string Leaf = "M17,-18 C20,4 12,18 -6,17 C-8,17 -10,16 -12,15 L-18,21 L-21,17 L-15,11 C-22,-8 -4,-19 17,-18Z";
    public const string Drop = "M0,-24 C4,-14 17,-4 17,8 C17,18 9,24 0,24 C-9,24 -17,18 -17,8 C-17,-4 -4,-14 0,-24Z";
    public const string Flame = "M2,-24 C4,-13 18,-8 17,8 C16,18 7,23 0,23 C-8,23 -17,18 -17,8 C-17,0 -13,-4 -11,-11 C-8,-8 -5,-5 -4,-2 C-1,-9 -1,-15 2,-24Z";
    public const string Wing = "M-22,16 C-24,-10 -8,-22 24,-22 C22,-14 18,-10 12,-8 C16,-6 16,0 8,4 C10,8 4,13 -4,13 C-8,18 -16,20 -22,16Z";

    /// <summary>
    /// The tips are control points of Q curves, so the outline stops short of them: the top one
    /// aims at y -22 and reaches -20.2.
    /// </summary>
    public const string StarOutline = "M-1.8,-18.4 Q0,-22 1.8,-18.4 L5,-11.9 Q6.8,-8.3 10.8,-7.7 L17.9,-6.7 Q21.9,-6.1 19,-3.3 L13.8,1.8 Q10.9,4.6 11.6,8.5 L12.8,15.7 Q13.5,19.6 10,17.7 L3.5,14.4 Q0,12.5 -3.5,14.4 L-10,17.7 Q-13.5,19.6 -12.8,15.7 L-11.6,8.5 Q-10.9,4.6 -13.8,1.8 L-19,-3.3 Q-21.9,-6.1 -17.9,-6.7 L-10.8,-7.7 Q-6.8,-8.3 -5,-11.9Z";

    /// <summary>
    /// Each read parses a new path, so MoneyIcons.Coin can dispose the one it gets without spoiling
    /// the next.
    /// </summary>
    public static SKPath Star => Shape.Svg(StarOutline);

    /// <summary>Raised in light metal or cloth: a dark step below and a light fill.</summary>
    public static void Emboss(SKCanvas c, SKPath mark, Tone t, SKColor fill)
    {
        // This alters the caller's own path, and it comes first so that the fills below leave the
        // inner contours open.
        mark.FillType = SKPathFillType.EvenOdd;
        c.At(0, 2.5f, 1, () => c.Flat(mark, t.Deep.Fade(.8f)));
        // The dark rim of 5 goes under the light one of 2, which leaves 1.5 of it showing outside.
        c.Rim(mark, t.Deep, 5);
        c.Rim(mark, fill, 2);
        c.Flat(mark, fill);
    }
}
