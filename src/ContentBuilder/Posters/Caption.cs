using ContentBuilder.Art;
using QvApiModels.Common;
using SkiaSharp;

namespace ContentBuilder.Posters;

/// <summary>Large words on a picture, centred on a point. A "|" in them begins a new line; a line that is too wide shrinks.</summary>
internal sealed record Caption(Words Words, float X, float Y, float Size, float Width, Tone Rim)
{
    public const char LineBreak = '|';

    /// <summary>Where the letters' white runs out to.</summary>
    public SKColor Low { get; init; } = Palette.Yellow.Base;

    public void Write(SKCanvas c, Region.Language language) => Lettering.AsIn(RegionOf(language), () =>
    {
        string[] lines = Words[language].Split(LineBreak);
        float widest = lines.Max(line => Lettering.Width(line, Size)) + (Size * .3f);
        float size = Size * MathF.Min(1, Width / widest);
        for (int i = 0; i < lines.Length; i++)
            c.Title(lines[i], X, Y + ((i - ((lines.Length - 1) / 2f)) * size * 1.2f), size, SKColors.White, Rim.Line, fillLow: Low);
    });

    private static string RegionOf(Region.Language language) => language switch
    {
        Region.Language.KO => "KR",
        Region.Language.CHT => "TC",
        Region.Language.CHS => "SC",
        _ => "JP",
    };
}
