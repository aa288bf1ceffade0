using ContentBuilder.News;
using QvApiModels.Common;

namespace ContentBuilder.Steps;

/// <summary>Puts the notices and banners on the content host, in every language.</summary>
internal sealed class NewsStep : IStep
{
    public IEnumerable<Job> Plan(ContentFolder content)
    {
        string file = Path.Combine(content.Root, NewsBook.Source);
        if (!File.Exists(file)) return [];
        var book = NewsBook.Read(file);
        return
        [
            new Job("news", output => Write(book, output)) { Files = [file], Code = ["ContentBuilder/News", "QvApiModels/Notice"], Settings = DownloadStep.Languages },
            .. book.Banners.Select(DownloadStep.JobOf).Select(job => job with { Files = [file, .. job.Files] }),
        ];
    }

    private static void Write(NewsBook book, Output output)
    {
        foreach (var language in Enum.GetValues<Region.Language>())
            foreach (var (path, json) in new Edition(book, language).Files()) output.Write("Host" + path, json);
    }
}
