using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.Json;
using QvApiModels.Notice;

namespace ContentBuilder.News;

/// <summary>The news in one language, as the three files that the client reads.</summary>
internal sealed class Edition(NewsBook book, Region.Language language)
{
    // The board shows the start as the notice's date. Nothing in this news grows old, so that it never ends.
    private static readonly long Start = new DateTimeOffset(2026, 1, 1, 0, 0, 0, TimeSpan.Zero).ToUnixTimeMilliseconds();
    private static readonly long End = new DateTimeOffset(3000, 1, 1, 0, 0, 0, TimeSpan.Zero).ToUnixTimeMilliseconds();

    public IEnumerable<(string Path, string Json)> Files() =>
    [
        (StaticFiles.Notice(language), WireJson.ToText(new NoticeResponse { Notice = [.. book.Articles.Where(static article => article.Tab != null).Select(Plain)] })),
        (StaticFiles.TypeNotice(language), WireJson.ToText(new TypeNoticeResponse { Event = On(NoticeType.Event), System = On(NoticeType.System) })),
        (StaticFiles.Banner(language), WireJson.ToText(new BannerResponse { Banner = [.. book.Articles.SelectMany(BannersOf)] })),
    ];

    private Notice Plain(Article article) => new()
    {
        Id = article.Id,
        NoticeTitle = article.Title.InOneLine()[language],
        NoticeMessage = string.Join("\n\n", article.Paragraphs.Select(paragraph => paragraph[language])),
        StartAt = Start,
        EndAt = End,
        Launguage = language,
        Order = RankOf(article),
    };

    private List<TypeNotice> On(NoticeType tab) =>
    [
        .. book.Articles.Where(article => article.Tab == tab).Select(article => new TypeNotice
        {
            Id = article.Id,
            Type = tab,
            TitleText = article.Title.InOneLine()[language],
            TitleImageUrl = AddressOf(article, BannerType.Sub),
            Contents = [.. article.Paragraphs.Select(paragraph => new ContentsData { Type = ContentsType.Text, Param = "", Data = paragraph[language] })],
            Order = RankOf(article),
            Language = language,
            StartAt = Start,
            EndAt = End,
        }),
    ];

    private IEnumerable<Banner> BannersOf(Article article) => article.Places.Select(place => new Banner
    {
        Id = (article.Id * 10) + (int)place,
        BannerType = place,
        BannerImageUrl = AddressOf(article, place),
        StartAt = Start,
        EndAt = End,
        Launguage = language,
        Order = article.Id,
        Shortcut = article.Shortcut,
        Link = "",
    });

    /// <summary>Of notices, unlike banners, the highest comes first.</summary>
    private int RankOf(Article article) => book.Articles[^1].Id - article.Id + 1;

    private string AddressOf(Article article, BannerType place) => "http://{host}/" + article.BannerFor(place).PathIn(language);
}
