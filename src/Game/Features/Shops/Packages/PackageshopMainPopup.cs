using Game.Data;
using Game.Services.Assets;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui.Popups;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using TS1 = Game.Platform.PlatformService.TS1_EventType;
using TS2 = Game.Platform.PlatformService.TS2_EventType;
using Process = Game.Platform.PlatformService.TS_EventProcessType;

namespace Game.Features.Shops.Packages;

/// <summary>
/// The package shop: tabs, the shelves of one, and the page of a shelf. Pages are made when somebody leafs to them, and their neighbours a
/// frame later, so that the shop is there at once.
/// </summary>
public sealed class PackageshopMainPopup : Popup<PackageshopMainContent>
{
    [Bind] private ToggleGroup _tabs;
    [Bind] private GameObject[] _goTabBadges = [];
    [Bind] private GameObject _goShelves;
    [Bind] private ListView _subCategoryLoopScroll;
    [Bind] private Pager _pages;
    [Bind] private Button _btnNextShelf;
    [Bind] private Text _txtNextShelf;
    [Bind] private GameObject _goNextShelfNew;
    [Bind] private RefundKeys _refunds;
    [Bind] private Countdown _change;

    private readonly List<PackageshopItemView?> _views = [];

    private static PackageshopDataManager Packages => DataManager.Packageshop;

    /// <summary>Makes room for a page of each shelf.</summary>
    public void Build()
    {
        var content = _pages.Content.GameObject;
        while (content.ChildCount > 0) content.Child(0).DestroyNow();
        _views.Clear();
        foreach (var shelf in _content.Shelves)
        {
            var place = new GameObject(shelf.Name, content).Transform;
            (place.AnchorMin, place.AnchorMax) = (new(0, 0), new(0, 1));
            (place.Width, place.Height) = (_pages.Transform.Width, 0);
            _views.Add(null);
        }

        // Whoever looks in for the first time finds nothing newer than the rest.
        if (!PackageshopDataManager.GetPackageNewList().Exists(static known => known.IsShown)) SeeAll();
        _refunds.UpdateView();
        WaitForChange();
        _pages.Arrange(_content.CurrentShelf?.Index ?? 0);
        if (_content.CurrentShelf is { } first) SendVeskEvent(Process.begin, first.Name);
    }

    /// <summary>Shows the shelf that is chosen now.</summary>
    /// <param name="moveTableId">A package on it that the player wants to see, or 0.</param>
    public void UpdateView(int moveTableId)
    {
        if (_content == null || _content.CurrentShelf is not { } shelf) return;
        _tabs.SelectQuietly((int)shelf.Tab);
        var shelves = _content.Shelves.FindAll(other => other.Tab == shelf.Tab);
        _goShelves.SetActive(shelf.Tab != MainPackageCategory.Currency);
        var next = NextTo(shelf);
        _btnNextShelf.GameObject.SetActive(!_goShelves.ActiveSelf && next != shelf);
        _txtNextShelf.Value = LocalText.GetString("Package_SubCategory_" + next.Name);
        _subCategoryLoopScroll.Init<PackageshopSubCategoryListItem>(shelves.Count, (row, index) =>
        {
            row.UpdateView(shelves[index], shelves[index] == shelf, HasNewItem(shelves[index]));
            row.ClickEvent = chosen => _content.Select((PackageShelf)chosen, true);
        });
        _subCategoryLoopScroll.Refill();
        _subCategoryLoopScroll.CenterOn(shelves.IndexOf(shelf));
        // Past pages that are not made yet one does not leaf.
        int way = Math.Abs(_pages.Current - shelf.Index);
        if (way == 1) _pages.GoTo(shelf.Index);
        else if (way > 1) _pages.Arrange(shelf.Index);
        ViewOf(shelf.Index)!.UpdateView(moveTableId);
        CallLater(0, () => _ = MakeNeighbours());
        Packages.FetchPictures(_content.Shelves.DistinctBy(static other => other.Tab).Concat(shelves).SelectMany(static other => other.Pictures));
        Packages.SetPackagesSeen(shelf.Packages.ConvertAll(static package => package.Id));
        UpdateBadges();
    }

    public void SendVeskEvent(Process process, params string[] args) => GameService.Instance.PlatformService.SendVeskEvent(TS1.ts1_shop, TS2.ts2_pachageshop, process, args);

    public override void Close()
    {
        SendVeskEvent(Process.end);
        SeeAll();
        base.Close();
        DataManager.Badge.SetData(BadgeDataManager.Category.PackageShop);
    }

    protected override void OnStarted()
    {
        _tabs.Changed += OnClick_Tab;
        _pages.PageChanged += OnPage;
        _btnNextShelf.Clicked += () => _content.Select(NextTo(_content.CurrentShelf!), true);
    }

    protected override void OnShown() => DataManager.Badge.AddAction(BadgeDataManager.Category.PackageShop, UpdateBadges);

    protected override void OnHidden() => DataManager.Badge.RemoveAction(BadgeDataManager.Category.PackageShop, UpdateBadges);

    /// <summary>New is what comes after the player has looked in, not each shelf that was passed by.</summary>
    private void SeeAll()
    {
        if (_content != null) Packages.SetPackagesSeen([.. _content.Shelves.SelectMany(static shelf => shelf.Packages).Select(static package => package.Id)]);
    }

    private void WaitForChange() => _change.Begin(Packages.NextChange, async () =>
    {
        await _content.FetchAsync();
        if (this != null && IsOpened) WaitForChange();
    });

    private static bool HasNewItem(PackageShelf shelf) =>
        Packages.PackageInfos.GetValueOrDefault(shelf.Tab)?.Exists(info => info.NewItem && shelf.Packages.Contains(info.PackageShopData)) == true;

    /// <summary>Where the shelves have no pictures, a button leads on to the next one and from the last to the first.</summary>
    private PackageShelf NextTo(PackageShelf shelf)
    {
        var shelves = _content.Shelves.FindAll(other => other.Tab == shelf.Tab);
        return shelves[(shelves.IndexOf(shelf) + 1) % shelves.Count];
    }

    private void UpdateBadges()
    {
        if (_content == null) return;
        for (int tab = 0; tab < _goTabBadges.Length; tab++)
        {
            bool hasNew = _content.Shelves.Exists(shelf => (int)shelf.Tab == tab && HasNewItem(shelf));
            bool calls = (MainPackageCategory)tab switch
            {
                MainPackageCategory.Normal => Packages.CanReceive_Item_1023,
                MainPackageCategory.Season => Packages.CanReceive_Item_1014 || Packages.CanReceive_Item_1015,
                _ => false,
            };
            _goTabBadges[tab].SetActive(hasNew || calls);
            if (tab == (int?)_content.CurrentShelf?.Tab) _goNextShelfNew.SetActive(hasNew);
        }
    }

    private PackageshopItemView? ViewOf(int index)
    {
        if (index < 0 || index >= _views.Count || _views[index] != null) return index < 0 || index >= _views.Count ? null : _views[index];
        var shelf = _content.Shelves[index];
        var layout = ResourceManager.LoadResource<Layout>(shelf.Page, ResourceManager.Bundle.ui_outgame)
            ?? throw new InvalidOperationException($"The shelf {shelf.Name} has no page. Make the layout {shelf.Page}.");
        var view = layout.Create(_pages.Content.GameObject.Child(index)).Get<PackageshopItemView>()!;
        view.SetData(_content, shelf);
        return _views[index] = view;
    }

    private async Task MakeNeighbours()
    {
        if (_content == null || _content.CurrentShelf is not { Index: var index } shelf) return;
        foreach (int side in (int[])[index + 1, index - 1])
        {
            if (side < 0 || side >= _views.Count || _views[side] != null) continue;
            await _content.Shelves[side].ReadPageAsync();

            // Meanwhile the player has left, or leafed on.
            if (this == null || !IsOpened || _content.CurrentShelf != shelf) return;
            if (_views[side] == null) ViewOf(side)!.UpdateView(0);
        }
    }

    private void OnPage(int index)
    {
        if (_content != null && index < _content.Shelves.Count) _content.Select(_content.Shelves[index], false);
    }

    private void OnClick_Tab(int index)
    {
        if (_content == null || _content.CurrentShelf is not { } shelf || index == (int)shelf.Tab) return;
        _tabs.SelectQuietly((int)shelf.Tab);
        _content.SelectTab((MainPackageCategory)index);
    }

    [Bind] private void OnClick_Close() => Close();
}
