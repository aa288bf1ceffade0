using ContentBuilder.Art;
using ContentBuilder.Board;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>The game's name in glazed letters on a bow, with a glim for the dot of its i and the other four below.</summary>
internal static class Logo
{
    public const float Width = 700, Height = 250;
    private const float MostLetterSize = 138;
    private const float Radius = 1250, Baseline = 142;

    /// <param name="first">The yellow half of the name.</param>
    /// <param name="second">The red one.</param>
    public static void Paint(SKCanvas c, string first, string second)
    {
        string name = first + second;
        var letters = Letters(name);
        using var word = Shape.Join(letters);
        using var plate = Fatten(word, 30);
        c.Drop(plate, 9, .5f);
        c.At(0, 7, 1, () => c.Rim(plate, SKColors.White, 11));
        c.Rim(plate, SKColors.White, 11);
        c.At(0, 7, 1, () => c.Flat(plate, Palette.Navy.Line));
        c.Fade(plate, Palette.Blue.Deep, Palette.Blue.Line);
        for (int i = 0; i < letters.Length; i++)
        {
            var (letter, tone) = (letters[i], i < first.Length ? Palette.Yellow : Tone.Of("#FF7A4A") with { Light = SKColor.Parse("#FFD08A") });
            c.At(0, 5, 1, () => c.Toy(letter, tone with { Light = tone.Deep, Base = tone.Deep, Shade = tone.Deep }, 2));
            c.Toy(letter, tone with { Line = tone.Deep }, 1, 6, .75f);
        }

        // Where no letter has a dot, the light stands over the first one that is red.
        int dotted = name.IndexOf('i', StringComparison.Ordinal);
        var dot = letters[dotted < 0 ? first.Length : dotted].TightBounds;
        c.Halo(dot.MidX + 6, dot.Top + 4, 46, Palette.Yellow.Light, .9f);
        c.At(dot.MidX + 6, dot.Top + 4, .52f, () => Blocks.Draw(c, Element.Red), 12);
        foreach (var (element, x, y, turn) in new[] { (Element.Green, -99f, 197f, -12f), (Element.Blue, -33f, 192f, -4f), (Element.Yellow, 33f, 192f, 4f), (Element.Purple, 99f, 197f, 12f) })
            c.At((Width / 2) + x, y, .56f, () => Blocks.Draw(c, element), turn);
    }

    private static SKPath[] Letters(string name)
    {
        const float Gap = 3;
        float even = Math.Min(MostLetterSize, Width * .9f / name.Length);
        SKFont[] fonts = [.. name.Select(letter => Lettering.Font(char.IsUpper(letter) ? MostLetterSize : char.IsLower(letter) ? 106 : even))];
        float[] widths = [.. name.Select((letter, i) => fonts[i].MeasureText($"{letter}") + Gap - (char.IsUpper(letter) ? 8 : 2))];
        var letters = new SKPath[name.Length];
        float along = -widths.Sum() / 2;
        for (int i = 0; i < name.Length; along += widths[i++])
        {
            using var font = fonts[i];
            using var thin = font.GetTextPath($"{name[i]}", new SKPoint((Width / 2) - (widths[i] / 2) - (i == 0 ? 6 : 0), Baseline));
            letters[i] = Fatten(thin, 7);
            letters[i].Transform(SKMatrix.CreateRotation((along + (widths[i] / 2)) / Radius, Width / 2, Baseline + Radius));
        }

        return letters;
    }

    private static SKPath Fatten(SKPath path, float by)
    {
        using var pen = Ink.Stroke(SKColors.White, by);
        using var edge = pen.GetFillPath(path, 4);
        return Shape.Join(edge, path);
    }
}
