using Game.Services;
using QvApiModels.Notice;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;

namespace Game.Ui.Rows.Notices;

/// <summary>Banners side by side, with a dot for each. They turn by themselves until the player takes hold of them, and go on after that.</summary>
public sealed class BannerPager : Component
{
    private const float SecondsPerPage = 5;

    /// <summary>Its first page is the one that is copied.</summary>
    [Bind] private Pager _pages;

    /// <summary>Its first dot is the one that is copied.</summary>
    [Bind] private ToggleGroup _dots;

    private DelayedCall? _next;

    public int Count { get; private set; }

    /// <summary>The one that stands in the view.</summary>
    public int Current => _pages.Current;

    /// <summary>Of the banners of a kind those that count now, in their order.</summary>
    public static List<T> Running<T>(Dictionary<BannerType, List<Banner>> banners, BannerType type) where T : BannerListItemBase.BannerData, new()
    {
        long now = Util.GetCurrentTimeStampMilliseconds();
        return [.. (banners.GetValueOrDefault(type) ?? []).Where(banner => Util.ContainsTime(now, banner.StartAt, banner.EndAt)).Select(static (banner, index) => new T
        {
            Index = index,
            Id = banner.Id,
            IsActive = true,
            ShortCut = banner.Shortcut ?? "",
            Link = banner.Link ?? "",
            ResourceName = banner.BannerImageUrl ?? "",
        })];
    }

    /// <param name="page">The one to begin with.</param>
    public void Show<T>(IReadOnlyList<T> banners, Action<T> click, int page = 0) where T : BannerListItemBase.BannerData
    {
        Count = banners.Count;
        var (pages, dots) = (_pages.Content.GameObject, _dots.GameObject);
        while (pages.ChildCount < Count) pages.Child(0).Copy(pages);
        while (dots.ChildCount < Count) dots.Child(0).Copy(dots);
        for (int i = 0; i < dots.ChildCount; i++) dots.Child(i).SetActive(i < Count && Count > 1);
        for (int i = 0; i < pages.ChildCount; i++)
        {
            pages.Child(i).SetActive(i < Count);
            if (i >= Count || pages.Child(i).Get<BannerListItemBase>() is not { } row) continue;
            row.UpdateView(banners[i]);
            row.ClickEvent = data => click((T)data);
        }

        _pages.Arrange(page);
        _dots.SelectQuietly(Current);
        Rest();
    }

    /// <summary>The first after the last one.</summary>
    public void NextPaging() => GoTo((_pages.Current + 1) % Math.Max(1, Count));

    public void GoTo(int page) => _pages.GoTo(page);

    protected override void OnStarted()
    {
        _pages.ChangeStarted += Hold;
        _pages.PageChanged += _dots.SelectQuietly;
        _pages.ChangeEnded += _ => Rest();
        _dots.Changed += _pages.GoTo;
    }

    protected override void OnShown() => Rest();

    private void Hold() => _next?.Cancel();

    private void Rest()
    {
        Hold();
        if (Count > 1 && GameObject.ActiveInHierarchy) _next = CallLater(SecondsPerPage, NextPaging);
    }
}
