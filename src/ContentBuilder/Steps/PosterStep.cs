using ContentBuilder.Posters;
using ContentBuilder.Scenes;

namespace ContentBuilder.Steps;

/// <summary>Puts the package shop's pictures on the content host, in every language's folder.</summary>
internal sealed class PosterStep : IStep
{
    private const string Family = "packageshop";

    private static readonly string[] Languages = ["ko", "en", "cht", "ja", "chs"];

    private static readonly string[] Painters =
        ["ContentBuilder/Art", "ContentBuilder/Board", "ContentBuilder/Figures", "ContentBuilder/Icons", "ContentBuilder/Kit", "ContentBuilder/Posters", "ContentBuilder/Scenes"];

    public IEnumerable<Job> Plan(ContentFolder content) => [new Job($"Host/{Family}", Make) { Code = Painters }];

    private static void Make(Output output)
    {
        // The shop shows a downloaded picture pixel for unit.
        foreach (var (picture, bytes) in PosterBook.All.AsParallel().AsOrdered().Select(static picture => (picture, PictureWriter.Paint(picture, 1))))
            foreach (string language in Languages) output.Write($"Host/{Family}/{language}/{picture.FileName}", bytes);
    }
}
