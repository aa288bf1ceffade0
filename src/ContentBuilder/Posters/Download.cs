using ContentBuilder.Scenes;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using SkiaSharp;

namespace ContentBuilder.Posters;

/// <summary>
/// A picture that the game fetches from the content host, as FAMILY/LANGUAGE/NAME.png, and shows pixel for unit.
/// One with a caption has a file for each language; one without has a single file, which the host serves for all.
/// </summary>
internal sealed record Download(string Family, Picture Picture, Caption? Caption = null)
{
    /// <summary>Paints it. The paths lie below the content host's folder.</summary>
    public IEnumerable<(string Path, byte[] Bytes)> Files()
    {
        byte[] wordless = PictureWriter.Paint(Picture, 1);
        if (Caption == null) return [(PathIn(StaticFiles.AnyLanguage), wordless)];

        using var ground = SKImage.FromEncodedData(wordless);
        return [.. Enum.GetValues<Region.Language>().Select(language => (PathIn(language), Lettered(ground, Caption, language)))];
    }

    public string PathIn(Region.Language language) => PathIn(StaticFiles.Name(language));

    /// <summary>For whoever wants to look at it.</summary>
    public void Save(string folder)
    {
        foreach (var (path, bytes) in Files()) File.WriteAllBytes(Path.Combine(folder, path.Replace('/', '_')), bytes);
    }

    private string PathIn(string folder) => $"{Family}/{folder}/{Picture.FileName}";

    private byte[] Lettered(SKImage ground, Caption caption, Region.Language language)
    {
        return PictureWriter.Paint(Picture with { Paint = Paint }, 1);

        void Paint(SKCanvas c)
        {
            c.DrawImage(ground, 0, 0, SKSamplingOptions.Default);
            caption.Write(c, language);
        }
    }
}
