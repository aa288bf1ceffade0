using ContentBuilder.Art;
using ContentBuilder.Figures;
using ContentBuilder.Figures.Monsters;
using ContentBuilder.Figures.Moves;
using ContentBuilder.Posters;
using SkiaSharp;

namespace ContentBuilder.Places;

/// <summary>Who plays in a picture that tells something, and the light that gathers round them.</summary>
internal static class Actors
{
    /// <summary>Files that decide how they look.</summary>
    public static readonly string[] MoveFiles = [.. new ContentFolder(Path.Combine(Repository.FindRoot(), "content")).Files("Figures", "*.txt")];

    private static readonly Lazy<MoveBook> Moves = new(static () => new MoveBook(MoveFiles));

    /// <summary>figure X Y SIZE [SECONDS] NAME [MOVEMENT]: somebody at a moment of a movement. In names "_" stands for a blank; "Pip" has his sword with him, "pip" has not.</summary>
    public static void Figure(Easel e, Phrase p)
    {
        string[] words = [.. p.Flags.Where(static flag => flag is not ("flip" or "afloat"))];
        if (words.Length == 0) throw p.Wrong("expected: figure X Y SIZE [SECONDS] NAME [MOVEMENT]");
        Cast.Acting(e.Canvas, words[0].Replace('_', ' '), words.ElementAtOrDefault(1) ?? "idle", p.Number(3), Moves.Value);
    }

    /// <summary>guise X Y SIZE NAME: what a status effect turns somebody into, such as "curse_doll", which is a cocoon.</summary>
    public static void Guise(Easel e, Phrase p) => Likeness.Whole(e.Canvas, Guises.All.First(guise => p.Has(guise.Name)));

    /// <summary>glim X Y SIZE [red | green | blue | yellow | purple]: a sweet of light, 100 wide.</summary>
    public static void Glim(Easel e, Phrase p)
    {
        var element = Enum.GetValues<Element>().FirstOrDefault(one => p.Has(one.ToString().ToLowerInvariant()));
        Board.Blocks.Draw(e.Canvas, element);
        e.Glow(0, 0, 120, Palette.Of(element).Light.ToString(), .4f);
    }

    /// <summary>Which colour beats which.</summary>
    public static void Wheel(Easel e) => Kit.Emblems.Wheel(e.Canvas, [Element.Red, Element.Green, Element.Blue]);

    /// <summary>One of nine thousand, in the middle of its leap.</summary>
    public static void Sheep(Easel e)
    {
        var c = e.Canvas;
        var face = Tone.Of("#6A5A86");
        foreach (var (x, y, turn) in new[] { (-26f, -22f, 38f), (-14f, -18f, 26f), (20f, -20f, -40f), (30f, -26f, -52f) }) c.At(x, y, 1, () => c.Toy(Shape.Box(-4.5f, 0, 9, 24, 4), face, 2.6f, 3), turn);
        using (var wool = Shape.Balls(-30, -40, 17, -16, -56, 17, 6, -60, 18, 26, -50, 16, 30, -34, 14, 10, -28, 17, -14, -28, 17, -2, -42, 22)) c.Toy(wool, Palette.Snow, 3, 10);
        c.Toy(Shape.Oval(42, -54, 15, 17), face, 3, 6);
        c.At(30, -62, 1, () => c.Toy(Shape.Oval(-6, 0, 10, 5), face, 2.6f, 3), -24);
        c.Toy(Shape.Balls(36, -70, 8, 46, -72, 7, 41, -76, 7), Palette.Snow, 2.6f, 4);
        c.Line("M40,-56 q3,3 6,0 M50,-55 q3,3 5,0", SKColors.White, 2.4f);
    }
}
