using ContentBuilder.Scenes;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using SkiaSharp;

namespace ContentBuilder.Posters;

/// <summary>
/// A picture that the game fetches from the content host, as FAMILY/LANGUAGE/NAME.png.
/// One with a caption has a file for each language; one without has a single file, which the host serves for all.
/// </summary>
internal sealed record Download(string Family, Picture Picture, Caption? Caption = null)
{
    /// <summary>Paints it. The paths lie below the content host's folder.</summary>
    public IEnumerable<(string Path, byte[] Bytes)> Files()
    {
        if (Caption == null) return [(FileIn(StaticFiles.AnyLanguage), PictureWriter.PaintDownload(Picture))];

        using var ground = PictureWriter.Paint(Picture);
        return [.. Enum.GetValues<Region.Language>().Select(language => (FileIn(StaticFiles.Name(language)), Lettered(ground, Caption, language)))];
    }

    /// <summary>Where a client asks for it.</summary>
    public string PathIn(Region.Language language) => $"{Family}/{StaticFiles.Name(language)}/{Picture.Name}.png";

    /// <summary>For whoever wants to look at it.</summary>
    public void Save(string folder)
    {
        foreach (var (path, bytes) in Files()) File.WriteAllBytes(Path.Combine(folder, path.Replace('/', '_')), bytes);
    }

    private string FileIn(string folder) => $"{Family}/{folder}/{Picture.Name}.webp";

    private byte[] Lettered(SKImage ground, Caption caption, Region.Language language)
    {
        return PictureWriter.PaintDownload(Picture with { Paint = Paint });

        void Paint(SKCanvas c)
        {
            c.DrawImage(ground, new SKRect(0, 0, Picture.Width, Picture.Height), new SKSamplingOptions(SKFilterMode.Linear));
            caption.Write(c, language);
        }
    }
}
