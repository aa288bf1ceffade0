namespace ContentBuilder.Posters;

/// <summary>All pictures of the content host but the news' banners, in the families that its configuration names.</summary>
internal static class DownloadBook
{
    public static readonly Download[] All =
    [
        .. PosterBook.All.Select(static picture => new Download("packageshop", picture)),
        .. EventPosters.All.Select(static picture => new Download("event", picture)),
        .. Titles.OfParades(),
        .. Titles.OfLegends(),
        .. Titles.OfGames(),
        .. Titles.OfResults(),
    ];
}
