using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>Small things that rise, fall and fly in battles and say at 24 pixels what happens. Drawn in a box of 100 x 100, nose up.</summary>
internal static class BattleSigns
{
    private const float Outline = 6;

    public static void Plus(SKCanvas c) => c.Toy(Shape.Join(Shape.Box(-15, -42, 30, 84, 11), Shape.Box(-42, -15, 84, 30, 11)), Palette.Green, Outline, 11, .5f);

    public static void Drop(SKCanvas c) => c.Toy(Shape.Svg("M0,-46 C12,-22 34,-6 34,14 C34,34 18,46 0,46 C-18,46 -34,34 -34,14 C-34,-6 -12,-22 0,-46Z"), Palette.Blue, Outline, 12, .6f);

    /// <summary>A strength grows.</summary>
    public static void Up(SKCanvas c, Tone tone) => c.Toy(Shape.Round(6, (0, -46), (40, -4), (17, -4), (17, 42), (-17, 42), (-17, -4), (-40, -4)), tone, Outline, 11, .5f);

    /// <summary>A strength fails: the same arrow, bent and with a broken shaft.</summary>
    public static void Down(SKCanvas c)
    {
        c.Toy(Shape.Round(6, (0, 46), (-40, 2), (-17, 2), (-20, -16), (18, -8), (17, 2), (40, 2)), Palette.Purple, Outline, 10, .3f);
        c.Toy(Shape.Round(5, (-18, -40), (18, -44), (18, -20), (-18, -28)), Palette.Purple, Outline, 7, .3f);
    }

    public static void Guard(SKCanvas c)
    {
        c.Toy(Shape.Svg("M0,-46 C14,-36 28,-34 40,-34 C42,4 30,32 0,46 C-30,32 -42,4 -40,-34 C-28,-34 -14,-36 0,-46Z"), Palette.Gold, Outline, 10, .4f);
        c.Toy(Shape.Svg("M0,-30 C10,-24 18,-22 26,-22 C27,4 19,22 0,32 C-19,22 -27,4 -26,-22 C-18,-22 -10,-24 0,-30Z"), Palette.Cream, 3, 7);
    }

    public static void Note(SKCanvas c)
    {
        c.Toy(Shape.Join(Shape.Oval(-16, 30, 19, 15), Shape.Box(-5, -42, 10, 74, 4), Shape.Svg("M-5,-44 C10,-40 34,-34 32,-6 C26,-18 12,-20 -5,-20Z")), Palette.Purple, Outline, 8, .4f);
    }

    /// <summary>The scribble over the head of somebody in a bad mood.</summary>
    public static void Gloom(SKCanvas c)
    {
        const string Scribble = "M-34,10 C-44,-22 -4,-44 18,-30 C44,-14 30,24 2,22 C-22,20 -22,-12 2,-12 C20,-12 18,8 4,6";
        c.Line(Scribble, Palette.Purple.Line, 19);
        c.Line(Scribble, Palette.Purple.Base, 9);
    }

    public static void Thorn(SKCanvas c) => c.Toy(Shape.Svg("M0,-48 C8,-20 16,16 22,40 C8,46 -8,46 -22,40 C-16,16 -8,-20 0,-48Z"), Palette.Green, Outline, 9, .3f);

    public static void Flame(SKCanvas c)
    {
        c.Toy(Shape.Svg("M2,-48 C14,-24 38,-10 34,18 C30,42 12,46 0,46 C-14,46 -34,40 -34,14 C-34,-2 -22,-8 -20,-22 C-10,-16 0,-26 2,-48Z"), Palette.Red with { Light = Palette.Yellow.Base }, Outline, 10);
        c.Flat(Shape.Svg("M2,-10 C8,4 20,10 16,26 C12,38 -12,38 -16,24 C-18,12 -2,8 2,-10Z"), Palette.Yellow.Light);
    }

    /// <summary>A link of the golden chain that ties friends together.</summary>
    public static void Link(SKCanvas c)
    {
        using var ring = Shape.Box(-40, -20, 80, 40, 20);
        c.Rim(ring, Palette.Gold.Line, 25);
        c.Rim(ring, Palette.Gold.Base, 13);
        c.Line("M-26,-23 L20,-23", Palette.Gold.Light, 5);
    }

    public static void Book(SKCanvas c)
    {
        c.Toy(Shape.Svg("M0,-30 C-14,-42 -34,-42 -46,-36 L-46,30 C-34,24 -14,24 0,36 C14,24 34,24 46,30 L46,-36 C34,-42 14,-42 0,-30Z"), Palette.Yellow, Outline, 8);
        c.Toy(Shape.Svg("M0,-30 C-12,-38 -28,-39 -38,-34 L-38,20 C-28,16 -12,17 0,26 C12,17 28,16 38,20 L38,-34 C28,-39 12,-38 0,-30Z"), Palette.Cream, 2, 5);
        c.Line("M0,-28 L0,24 M-28,-22 L-10,-18 M-28,-8 L-10,-4 M28,-22 L10,-18 M28,-8 L10,-4", Palette.Cream.Line.Fade(.7f), 3.4f);
    }

    public static void Wheat(SKCanvas c)
    {
        c.Line("M0,48 C2,20 0,0 0,-20", Palette.Gold.Line, 11);
        c.Line("M0,48 C2,20 0,0 0,-20", Palette.Gold.Base, 5);
        foreach (var (x, y, turn) in new[] { (-15f, 14f, -30f), (15f, 10f, 30f), (-15f, -8f, -26f), (15f, -12f, 26f), (0f, -32f, 0f) }) c.At(x, y, 1, () => c.Toy(Shape.Oval(0, 0, 9, 15), Palette.Gold, 4.4f, 5, .4f), turn);
    }

    /// <summary>Sleep, for those who have lost.</summary>
    public static void Snore(SKCanvas c)
    {
        const string Letter = "M-26,-28 L26,-28 L-26,28 L26,28";
        c.Line(Letter, Palette.Navy.Line, 28);
        c.Line(Letter, Palette.Snow.Base, 14);
    }

    /// <summary>A corner of the frame round somebody who can be chosen.</summary>
    public static void Corner(SKCanvas c)
    {
        const string Hook = "M-34,30 L-34,-18 C-34,-28 -28,-34 -18,-34 L30,-34";
        c.Line(Hook, Palette.Gold.Line, 29);
        c.Line(Hook, Palette.Yellow.Base, 17);
        c.Line("M-36,20 L-36,-18 C-36,-28 -28,-36 -18,-36 L20,-36", Palette.Yellow.Light, 5);
    }

    /// <summary>Points down at whom it means.</summary>
    public static void Pointer(SKCanvas c)
    {
        c.Toy(Shape.Round(9, (0, 46), (-44, -12), (-18, -18), (-18, -42), (18, -42), (18, -18), (44, -12)), Palette.Yellow, Outline, 12, .5f);
    }

    /// <summary>Where a raid boss is soft. In its last turn there it blinks red.</summary>
    public static void Weak(SKCanvas c, Tone tone)
    {
        using var ring = Shape.Oval(0, 0, 31, 31);
        c.Rim(ring, tone.Line, 17);
        for (int i = 0; i < 4; i++) c.At(0, 0, 1, () => c.Toy(Shape.Round(3, (0, -20), (13, -48), (-13, -48)), tone, 5, 6, .3f), 45 + (i * 90));
        c.Rim(ring, tone.Base, 8.5f);
        c.Flat(Shape.Star(0, 0, 15, 6, 4, 1), SKColors.White);
    }
}
