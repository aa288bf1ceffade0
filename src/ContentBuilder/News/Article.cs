using ContentBuilder.Posters;
using QvApiModels.Notice;

namespace ContentBuilder.News;

/// <summary>A piece of news: a notice on one of the board's tabs, banners that lead somewhere, or both.</summary>
/// <param name="Id">A higher one comes later. A banner's id is ten times this, plus the number of its type.</param>
/// <param name="Tab">Null when it has no notice.</param>
/// <param name="Scene">A name in the <see cref="TableauBook"/>.</param>
/// <param name="Places">Where its banners hang.</param>
/// <param name="Shortcut">Where a tap on one of them leads.</param>
/// <param name="Title">Also the banners' caption.</param>
internal sealed record Article(int Id, NoticeType? Tab, string Scene, BannerType[] Places, string Shortcut, Words Title)
{
    public List<Words> Paragraphs { get; } = [];

    /// <summary>The banners that must be painted. A notice shows the strip above its text.</summary>
    public IEnumerable<Download> Banners => Places.Concat(Tab == null ? [] : [BannerType.Sub]).Select(BannerFor).DistinctBy(static banner => banner.Picture.Name);

    public Download BannerFor(BannerType place)
    {
        const string Family = "banner";
        Tableau scene = TableauBook.All[Scene];
        var picture = place switch
        {
            BannerType.Main => scene.Wide($"news_{Id}_main", 640, 360),
            BannerType.Side => scene.Strip($"news_{Id}_side", 300, 96),
            _ => scene.Strip($"news_{Id}_strip", 640, 140),
        };
        return new Download(Family, picture, place == BannerType.Main ? scene.OnWide(Title, picture) : scene.OnStrip(Title, picture));
    }
}
