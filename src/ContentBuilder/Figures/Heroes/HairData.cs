using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Figures.Heroes;

/// <summary>
/// Silhouettes of hair in head units. Front hair ends above the pupils, so a face never loses its eyes.
/// </summary>
internal static class HairData
{
    private const string Locks = "M8,-70 C-6,-52 -22,-30 -30,-2 C-14,-24 2,-44 8,-70Z M14,-70 C12,-48 4,-26 -8,-8 C10,-22 20,-46 14,-70Z M20,-70 C36,-54 44,-34 42,-10 C34,-30 28,-50 20,-70Z";
    private const string Ring = "M-47,-22 C-42,-42 -26,-54 -2,-56 C18,-57 34,-50 44,-38 L41,-29 L34,-39 L27,-34 L20,-45 L11,-38 L3,-47 L-7,-38 L-13,-45 L-24,-31 L-29,-37 L-37,-20 L-41,-25Z";

    public static SKPath? Front(Cut cut) => cut switch
    {
        Cut.Tousled => Shape.Svg("M-49,16 C-64,-20 -50,-58 -10,-66 C-6,-76 8,-82 20,-78 C15,-75 13,-71 13,-67 C46,-62 62,-30 51,12 C48,16 44,12 43,2 C42,-8 38,-16 32,-20 C32,-12 28,-5 20,-1 C22,-9 20,-16 15,-21 C8,-10 -4,-4 -17,-2 C-12,-7 -10,-12 -10,-17 C-18,-8 -28,-2 -37,0 C-39,6 -38,13 -40,20 C-43,23 -48,21 -49,16Z"),
        Cut.Swept => Shape.Svg("M-49,24 C-62,-24 -42,-65 4,-65 C44,-64 60,-32 50,18 C47,23 43,20 42,12 C42,-4 36,-18 25,-29 C12,-12 -14,-2 -37,0 C-40,8 -39,17 -41,25 C-44,29 -48,29 -49,24Z"),
        Cut.Fringe => Shape.Svg("M-51,30 C-63,-24 -42,-65 2,-65 C45,-65 63,-24 51,30 C47,34 42,31 41,24 C42,12 42,2 40,-7 C35,-2 30,-1 26,-5 C22,0 15,0 11,-5 C6,0 -2,0 -7,-5 C-12,0 -19,0 -24,-5 C-28,0 -34,0 -38,-5 C-40,4 -40,14 -40,24 C-42,33 -48,35 -51,30Z"),
        Cut.Flame => Shape.Svg("M-49,12 C-64,-14 -58,-38 -46,-48 C-50,-62 -42,-78 -28,-84 C-28,-76 -24,-71 -18,-68 C-12,-86 4,-98 22,-98 C16,-89 17,-80 24,-75 C32,-81 43,-83 52,-78 C45,-71 46,-61 50,-52 C60,-36 58,-10 50,10 C47,13 43,8 42,-2 C40,-12 34,-20 27,-24 C27,-15 22,-8 13,-4 C15,-12 13,-18 8,-24 C0,-12 -14,-5 -29,-3 C-35,0 -38,7 -39,16 C-42,20 -48,18 -49,12Z"),
        Cut.Slick => Shape.Svg("M-49,10 C-58,-30 -38,-63 6,-63 C44,-61 58,-30 49,6 C46,8 43,2 42,-6 C38,-22 24,-31 10,-32 C-2,-24 -22,-20 -36,-18 C-40,-10 -40,0 -42,10 C-44,15 -48,15 -49,10Z"),
        Cut.Curly => Shape.Balls(-44, -8, 13, -46, -28, 17, -32, -46, 19, -8, -56, 20, 18, -54, 19, 38, -40, 18, 48, -18, 14, 46, 0, 10, -22, -22, 14, 0, -28, 15, 22, -26, 13, 36, -20, 10),
        Cut.Parted => Shape.Svg("M-51,36 C-63,-20 -44,-65 2,-66 C46,-65 63,-22 52,34 C49,40 43,38 42,30 C43,8 36,-14 12,-37 C5,-18 -12,-6 -33,2 C-40,10 -40,22 -41,32 C-43,40 -49,41 -51,36Z"),
        Cut.Bowl => Shape.Svg("M-50,12 C-62,-36 -36,-67 2,-67 C42,-67 62,-36 51,12 C48,16 43,13 42,6 C42,-1 41,-6 38,-10 C14,-15 -14,-14 -35,-8 C-39,-4 -40,4 -41,10 C-43,16 -48,16 -50,12Z"),
        Cut.Spiky => Shape.Svg("M-48,14 C-58,-4 -60,-18 -56,-28 C-62,-30 -68,-34 -72,-42 C-64,-46 -56,-50 -48,-50 C-50,-58 -50,-66 -46,-74 C-36,-72 -26,-70 -18,-66 C-14,-76 -6,-84 4,-86 C6,-78 10,-72 16,-68 C24,-74 34,-78 44,-76 C42,-68 42,-60 44,-54 C52,-54 60,-50 66,-44 C60,-38 56,-32 55,-26 C58,-12 55,4 50,14 C46,14 43,8 42,0 C40,-8 38,-14 34,-18 C32,-10 30,-4 26,0 C22,-6 18,-14 16,-20 C12,-12 6,-4 0,0 C-2,-6 -4,-12 -4,-18 C-10,-10 -18,-2 -26,2 C-28,-4 -28,-8 -28,-12 C-34,-6 -38,2 -40,16 C-43,20 -47,18 -48,14Z"),
        Cut.Waves => Shape.Svg("M-50,30 C-66,14 -52,0 -58,-14 C-62,-44 -36,-68 2,-67 C44,-66 64,-42 56,-12 C64,2 52,16 54,30 C50,36 44,32 43,24 C46,10 36,2 40,-10 C28,-14 22,-22 20,-32 C10,-14 -8,-16 -16,-8 C-24,-2 -32,-2 -36,2 C-44,10 -36,20 -42,30 C-44,36 -48,35 -50,30Z"),
        _ => null,
    };

    public static SKPath? Back(Tail tail) => tail switch
    {
        Tail.None => null,
        Tail.Bob => Shape.Svg("M-50,-16 C-72,22 -68,50 -52,56 C-44,58 -38,54 -32,50 L32,50 C38,56 46,58 54,54 C68,46 70,18 50,-16Z"),
        Tail.Buns => Shape.Join(Shape.Oval(-40, -56, 21, 21), Shape.Oval(42, -56, 19, 19), Shape.Svg("M-52,-10 C-62,24 -54,46 -34,46 L32,46 C54,42 60,16 50,-10Z")),
        Tail.Puff => Shape.Balls(-46, -20, 24, -52, 8, 22, -44, 32, 18, 50, -20, 22, 54, 8, 20, 46, 32, 16, 0, 10, 46, -26, -44, 24, 28, -44, 24, 0, -54, 24),
        Tail.Mane => Shape.Svg("M-44,-40 C-66,-44 -78,-24 -70,-12 C-86,-4 -88,16 -76,24 C-84,38 -76,56 -60,54 C-54,66 -36,68 -26,58 L30,58 C40,68 58,64 62,54 C78,54 86,38 78,24 C88,14 86,-4 72,-12 C80,-26 66,-44 46,-40Z"),
        Tail.Long or Tail.Pony or Tail.Twin or Tail.Braid or Tail.Braids or Tail.Short => Shape.Svg("M-50,-6 C-58,26 -44,44 -26,44 L28,42 C48,38 56,20 50,-6 Z"),
        _ => null,
    };

    /// <summary>Hair that swings by itself: its outline, where it hangs and where it ends.</summary>
    public static IEnumerable<(SKPath Outline, SKPoint From, SKPoint To)> Hanging(Tail tail)
    {
        switch (tail)
        {
            case Tail.Long:
                yield return (Shape.Svg("M-46,-26 C-70,16 -72,66 -60,98 C-48,106 -38,94 -30,100 C-12,110 14,110 28,100 C38,94 48,104 58,98 C70,62 64,12 46,-26Z"), new(0, 10), new(0, 100));
                break;
            case Tail.Pony:
                yield return (Shape.Svg("M-24,-46 C-58,-72 -102,-44 -100,2 C-98,36 -88,62 -62,80 C-70,58 -58,40 -50,22 C-42,0 -34,-20 -24,-46Z"), new(-38, -42), new(-72, 70));
                break;
            case Tail.Twin:
                yield return (Shape.Svg("M-36,-36 C-66,-64 -106,-36 -100,10 C-97,40 -88,62 -64,78 C-68,54 -54,34 -42,6Z"), new(-44, -30), new(-74, 70));
                yield return (Shape.Svg("M38,-36 C64,-62 100,-36 95,8 C92,36 84,56 62,70 C66,50 54,30 44,6Z"), new(46, -30), new(72, 64));
                break;
            case Tail.Braid:
                yield return (Shape.Balls(-50, 34, 15, -56, 52, 14.5f, -59, 71, 13, -58, 88, 10.5f, -55, 102, 7), new(-48, 24), new(-56, 100));
                break;
            case Tail.Braids:
                yield return (Shape.Balls(-47, 36, 13, -51, 53, 12.5f, -53, 69, 11, -52, 83, 8), new(-46, 28), new(-52, 84));
                yield return (Shape.Balls(50, 36, 12, 54, 52, 11.5f, 56, 67, 10, 55, 80, 7), new(49, 28), new(55, 80));
                break;
        }
    }

    /// <summary>Tapered locks give the mass direction; the zigzag ring of light is what says "polished hair".</summary>
    public static void Strands(SKCanvas c, SKPath hair, Tone t) => c.Inside(hair, () =>
    {
        using (var locks = Shape.Svg(Locks)) c.Flat(locks, t.Deep.Fade(.34f), .5f);
        using (var ring = Shape.Svg(Ring)) c.Fade(ring, SKColors.White.Fade(.6f), t.Light.Fade(.35f));
        c.Line("M-36,-35 C-30,-44 -20,-50 -10,-52", SKColors.White.Fade(.9f), 3.6f, .4f);
    });
}
