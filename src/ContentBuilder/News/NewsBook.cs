using ContentBuilder.Posters;
using ContentBuilder.Tables;
using QvApiModels.Notice;

namespace ContentBuilder.News;

/// <summary>The news as the designers write it. The head of their file says how.</summary>
internal sealed record NewsBook(IReadOnlyList<Article> Articles)
{
    public const string Source = "News/news.csv";

    public IEnumerable<Download> Banners => Articles.SelectMany(static article => article.Banners);

    public static NewsBook Read(string file)
    {
        var articles = new List<Article>();
        foreach (var (line, cells) in CsvText.Read(file).Skip(1))
        {
            ContentException Fault(string message) => new(file, line, message);
            T Member<T>(string name) where T : struct, Enum =>
                Enum.GetNames<T>().Contains(name) ? Enum.Parse<T>(name) : throw Fault($"'{name}' is none of {string.Join(", ", Enum.GetNames<T>())}");

            if (cells is not [var id, var tab, var scene, var places, var shortcut, var ko, var en, var cht, var ja, var chs] || cells[^5..].Contains(""))
                throw Fault("expected ten cells, the last five with the text in every language");
            var words = new Words(ko, en, cht, ja, chs);
            if (id == "")
            {
                (articles.LastOrDefault() ?? throw Fault("a title with an id must come before this paragraph")).Paragraphs.Add(words);
                continue;
            }

            if (!int.TryParse(id, out int number) || number <= (articles.LastOrDefault()?.Id ?? 0)) throw Fault("ids are whole numbers that ascend");
            if (!TableauBook.All.ContainsKey(scene)) throw Fault($"there is no scene '{scene}' in src/ContentBuilder/Posters/TableauBook.cs");
            BannerType[] banners = [.. places.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Member<BannerType>)];
            articles.Add(new Article(number, tab == "" ? null : Member<NoticeType>(tab), scene, banners, shortcut, words));
        }

        return new NewsBook(articles);
    }
}
