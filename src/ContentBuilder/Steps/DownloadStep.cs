using ContentBuilder.Posters;
using QvApiModels.Common;

namespace ContentBuilder.Steps;

/// <summary>Paints the pictures of the content host.</summary>
internal sealed class DownloadStep : IStep
{
    public IEnumerable<Job> Plan(ContentFolder content) => DownloadBook.All.Select(JobOf);

    /// <summary>Another language means more files.</summary>
    internal static string Languages => string.Join(' ', Enum.GetNames<Region.Language>());

    public static Job JobOf(Download download) => new($"Host/{download.Family}/{download.Picture.Name}", output =>
    {
        foreach (var (path, bytes) in download.Files()) output.Write("Host/" + path, bytes);
    })
    { IsStampedByUse = true, Files = TableauBook.PlaceFiles, Settings = Languages };
}
