using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Figures;

/// <summary>
/// Hair silhouettes in head units: (0,0) = middle of the head, skull radius 46, eyes at y = 10, chin at y = 43.
/// Front hair ends above the pupils, so a face never loses its eyes.
/// </summary>
internal static class HairData
{
    public static SKPath? Front(Cut cut) => cut switch
    {
        Cut.Tousled => Shape.Svg("M-49,16 C-64,-20 -50,-58 -10,-66 C-6,-76 8,-82 20,-78 C15,-75 13,-71 13,-67 C46,-62 62,-30 51,12 C48,16 44,12 43,2 C42,-8 38,-16 32,-20 C32,-12 28,-5 20,-1 C22,-9 20,-16 15,-21 C8,-10 -4,-4 -17,-2 C-12,-7 -10,-12 -10,-17 C-18,-8 -28,-2 -37,0 C-39,6 -38,13 -40,20 C-43,23 -48,21 -49,16Z"),
        Cut.Swept => Shape.Svg("M-49,24 C-62,-24 -42,-65 4,-65 C44,-64 60,-32 50,18 C47,23 43,20 42,12 C42,-4 36,-18 25,-29 C12,-12 -14,-2 -37,0 C-40,8 -39,17 -41,25 C-44,29 -48,29 -49,24Z"),
        Cut.Fringe => Shape.Svg("M-51,30 C-63,-24 -42,-65 2,-65 C45,-65 63,-24 51,30 C47,34 42,31 41,24 C42,12 42,2 40,-7 C35,-2 30,-1 26,-5 C22,0 15,0 11,-5 C6,0 -2,0 -7,-5 C-12,0 -19,0 -24,-5 C-28,0 -34,0 -38,-5 C-40,4 -40,14 -40,24 C-42,33 -48,35 -51,30Z"),
        Cut.Flame => Shape.Svg("M-49,12 C-64,-14 -58,-38 -46,-48 C-50,-62 -42,-78 -28,-84 C-28,-76 -24,-71 -18,-68 C-12,-86 4,-98 22,-98 C16,-89 17,-80 24,-75 C32,-81 43,-83 52,-78 C45,-71 46,-61 50,-52 C60,-36 58,-10 50,10 C47,13 43,8 42,-2 C40,-12 34,-20 27,-24 C27,-15 22,-8 13,-4 C15,-12 13,-18 8,-24 C0,-12 -14,-5 -29,-3 C-35,0 -38,7 -39,16 C-42,20 -48,18 -49,12Z"),
        Cut.Slick => Shape.Svg("M-49,10 C-58,-30 -38,-63 6,-63 C44,-61 58,-30 49,6 C46,8 43,2 42,-6 C38,-22 24,-31 10,-32 C-2,-24 -22,-20 -36,-18 C-40,-10 -40,0 -42,10 C-44,15 -48,15 -49,10Z"),
        Cut.Curly => Shape.Balls(-44, -8, 13, -46, -28, 17, -32, -46, 19, -8, -56, 20, 18, -54, 19, 38, -40, 18, 48, -18, 14, 46, 0, 10, -22, -22, 14, 0, -28, 15, 22, -26, 13, 36, -20, 10),
        _ => null,
    };

    public static SKPath? Back(Tail tail) => tail switch
    {
        Tail.Short => Shape.Svg("M-50,-6 C-58,26 -44,44 -26,44 L28,42 C48,38 56,20 50,-6 Z"),
        Tail.Long => Shape.Svg("M-46,-26 C-70,16 -70,62 -58,92 C-46,98 -36,88 -28,92 C-10,102 14,102 28,92 C38,88 48,96 56,88 C66,56 62,10 46,-26Z"),
        Tail.Pony => Shape.Svg("M-26,-44 C-58,-70 -100,-44 -98,0 C-97,32 -88,56 -66,72 C-70,54 -60,42 -52,28 C-50,34 -48,42 -40,44 L28,42 C48,38 56,20 50,-6 L-26,-6Z"),
        Tail.Twin => Shape.Join(
            Shape.Svg("M-36,-34 C-66,-62 -104,-34 -98,10 C-95,38 -86,56 -66,70 C-70,50 -56,34 -44,6Z"),
            Shape.Svg("M38,-34 C64,-60 98,-34 93,8 C90,34 82,50 64,64 C68,46 56,30 46,6Z"),
            Shape.Svg("M-50,-6 C-58,26 -44,42 -26,42 L28,42 C48,38 56,20 50,-6 Z")),
        Tail.Buns => Shape.Join(Shape.Oval(-40, -56, 21, 21), Shape.Oval(42, -56, 19, 19),
            Shape.Svg("M-52,-10 C-62,24 -54,46 -34,46 L32,46 C54,42 60,16 50,-10Z")),
        Tail.Bob => Shape.Svg("M-50,-16 C-72,22 -68,50 -52,56 C-44,58 -38,54 -32,50 L32,50 C38,56 46,58 54,54 C68,46 70,18 50,-16Z"),
        Tail.Braid => Shape.Join(Shape.Svg("M-50,-6 C-58,26 -44,44 -26,44 L28,42 C48,38 56,20 50,-6 Z"),
            Shape.Balls(-50, 38, 15, -56, 56, 14, -58, 74, 12, -57, 90, 9)),
        _ => null,
    };

    private const string Locks = "M8,-70 C-6,-52 -22,-30 -30,-2 C-14,-24 2,-44 8,-70Z M14,-70 C12,-48 4,-26 -8,-8 C10,-22 20,-46 14,-70Z M20,-70 C36,-54 44,-34 42,-10 C34,-30 28,-50 20,-70Z";
    private const string Ring = "M-47,-22 C-42,-42 -26,-54 -2,-56 C18,-57 34,-50 44,-38 L41,-29 L34,-39 L27,-34 L20,-45 L11,-38 L3,-47 L-7,-38 L-13,-45 L-24,-31 L-29,-37 L-37,-20 L-41,-25Z";

    /// <summary>Tapered locks give the mass direction; the zigzag ring of light is what says "polished hair".</summary>
    public static void Strands(SKCanvas c, SKPath hair, Tone t)
    {
        c.Inside(hair, () =>
        {
            using (var locks = Shape.Svg(Locks))
                c.Flat(locks, t.Deep.Fade(.34f), .5f);
            using (var ring = Shape.Svg(Ring))
            using (var shine = Ink.Down(ring.Bounds, SKColors.White.Fade(.62f), t.Light.Fade(.35f)))
                c.DrawPath(ring, shine);
            c.Line("M-36,-35 C-30,-44 -20,-50 -10,-52", SKColors.White.Fade(.9f), 3.6f, .4f);
        });
    }
}
