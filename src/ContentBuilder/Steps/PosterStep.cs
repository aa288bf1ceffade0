using System.Security.Cryptography;
using System.Text.Json;
using ContentBuilder.Posters;
using ContentBuilder.Scenes;

namespace ContentBuilder.Steps;

/// <summary>Puts the package shop's pictures on the content host, in every language's folder, with the list that tells a client which have changed.</summary>
internal sealed class PosterStep : IStep
{
    private const string Family = "packageshop";

    private static readonly string[] Languages = ["ko", "en", "cht", "ja", "chs"];

    private static readonly string[] Painters =
        ["ContentBuilder/Art", "ContentBuilder/Board", "ContentBuilder/Figures", "ContentBuilder/Icons", "ContentBuilder/Kit", "ContentBuilder/Posters", "ContentBuilder/Scenes"];

    public IEnumerable<Job> Plan(ContentFolder content) => [new Job($"Host/{Family}", Make) { Code = Painters }];

    private static void Make(Output output)
    {
        var versions = new OrderedDictionary<string, string>();

        // The shop shows a downloaded picture pixel for unit.
        foreach (var (picture, bytes) in PosterBook.All.AsParallel().AsOrdered().Select(static picture => (picture, PictureWriter.Paint(picture, 1))))
        {
            foreach (string language in Languages)
            {
                string key = $"{Family}/{language}/{picture.FileName}";
                output.Write($"Host/{key}", bytes);
                versions[key] = Convert.ToHexStringLower(SHA256.HashData(bytes));
            }
        }

        output.Write($"Host/{Family}/{Family}_md5list.txt", JsonSerializer.Serialize(new { versions.Keys, versions.Values }));
    }
}
