using Game.Platform;
using Game.Requests;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Packages;
using QvEngine.Input;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Shops.Packages;

/// <summary>
/// The shop of packages: what is on sale, on which shelf, and where the player looks. What is bought stays where it is until the shop opens
/// again. Purchases, receipts and offers have files of their own.
/// </summary>
public sealed partial class PackageshopMainContent : ContentBase, IPackageSeller
{
    private PackageshopMainPopup? _view;

    /// <summary>All shelves, in the order in which one leafs through their pages.</summary>
    public List<PackageShelf> Shelves { get; private set; } = [];

    /// <summary>The shelf that the player looks at.</summary>
    public PackageShelf? CurrentShelf { get; private set; }

    public bool IsOpen => _view != null && _view.IsOpened;

    private static PlatformService Platform => GameService.Instance.PlatformService;

    /// <summary>Looks what is on sale, and opens the shop.</summary>
    /// <param name="tableId">The package to show; 0 for the first of all.</param>
    public async Task OpenAsync(int tableId)
    {
        var today = DataManager.FollowDay();
        RefreshExpiries();
        var asking = NetworkHandler.PackageShop.ListAsync();
        // The popup is made while the server looks what it sells.
        _ = PopupManager.Prepare(PopupId.PackageshopMain);
        SetShelves();
        var first = ShelfOf(tableId) ?? Shelves.FirstOrDefault();
        var pictures = DataManager.Packageshop.ReadPictures(first?.Pictures ?? []);
        var page = first?.ReadPageAsync();
        if (await asking is not { } list) return;
        await today;
        DataManager.Packageshop.SetDisplayStand(list);
        using (TouchBlock.Begin("the shop of packages", sparesTouches: true)) await Task.WhenAll(pictures, page ?? Task.CompletedTask);
        if (IsGone) return;
        Open(tableId);
        RetryUnfinishedPurchase();
    }

    /// <summary>Opens with what is known to be on sale.</summary>
    /// <inheritdoc cref="OpenAsync"/>
    public void Open(int tableId)
    {
        SetShelves();
        CurrentShelf = ShelfOf(tableId) ?? Shelves.FirstOrDefault();
        PopupManager.OpenPopup(PopupId.PackageshopMain, popup =>
        {
            _view = (PackageshopMainPopup)popup;
            _view.OnInitialize(this);
            _view.Build();
            _view.UpdateView(tableId);
        }, false);
    }

    public void Close()
    {
        if (IsOpen) _view!.Close();
    }

    /// <summary>Goes to a shelf, without a way back.</summary>
    /// <param name="shelf">One of <see cref="Shelves"/>.</param>
    /// <param name="isChosen">The player tapped it, and did not just leaf on.</param>
    public void Select(PackageShelf shelf, bool isChosen)
    {
        if (shelf == CurrentShelf) return;
        CurrentShelf = shelf;
        if (!IsOpen) return;
        if (isChosen) _view!.SendVeskEvent(PlatformService.TS_EventProcessType.begin, shelf.Name);
        _view!.UpdateView(0);
    }

    /// <summary>To the first shelf of a tab. An empty one says so.</summary>
    public void SelectTab(MainPackageCategory tab)
    {
        if (Shelves.Find(shelf => shelf.Tab == tab) is { } first) Select(first, true);
        else PopupManager.OpenMessagePopup(LocalText.GetString("Package_Purchasing_All_Packages_Dec"));
    }

    /// <summary>Something was bought or received. While the shop is being opened once more, it is drawn as a whole in a moment.</summary>
    public void ViewRefresh()
    {
        if (IsOpen && CurrentShelf != null && Shelves.Contains(CurrentShelf)) _view!.UpdateView(0);
    }

    /// <summary>Looks again what is on sale, while the player is in the shop.</summary>
    public async Task FetchAsync()
    {
        await DataManager.FollowDay();
        RefreshExpiries();
        await NetworkHandler.InBackgroundAsync(static () => DataManager.Packageshop.RequestPackageInfoAsync());
        if (IsGone) return;
        if (IsOpen && HasSaleChanged()) ArrangeAnew();
        ViewRefresh();
    }

    /// <summary>What a period package brings today.</summary>
    public void ReqPeriodReceive(int tableId) => _ = NetworkHandler.PackageShop.PeriodPackageReceiveAsync(tableId, NetworkHandler.TransactionId, answer =>
    {
        DataManager.Inventory.UpdateReward(Data.InventoryUpdateType.Acquires, answer.Acquires);
        PopupManager.OpenRewardPopup(UIUtils.GetRewardList(answer.Acquires));
        RefreshExpiries();
    });

    /// <summary>The laws of some countries want their terms beside the prices.</summary>
    public static void OpenPopup_RefundDetail(RefundRaw kind) => Platform.OpenTermDetail(kind);

    /// <summary>Whether goods can be given back, for layouts that say so beside a price.</summary>
    public static void OpenPopup_RefundNotice() => OpenNotice("Package_Can_Refund_Notice");

    public static void OpenPopup_CannotRefundNotice() => OpenNotice("Package_Can_Not_Refund_Notice");

    public static void OpenPopup_CancelPurchase() => OpenNotice("Package_Shop_Buy_Cancel");

    /// <summary>For testers.</summary>
    public void TestOpenPopup_OnestoreIap() => PopupManager.OpenPopup(PopupId.PackageshopOnestoreIap, popup =>
    {
        popup.OnInitialize(this);
        ((PackageshopOnestoreIapPopup)popup).SetData();
    });

    /// <summary>Whether a sale has ended or begun. What is sold out just now stays on its shelf for this visit.</summary>
    private bool HasSaleChanged()
    {
        bool HasCome(PackageShopData package) => !Shelves.Exists(shelf => shelf.Packages.Contains(package));
        return Shelves.Exists(static shelf => shelf.Packages.Exists(static package => DataManager.Packageshop.GetDisplayStand(package.Id) == null))
            || GetShelves().Exists(shelf => shelf.Packages.Exists(HasCome));
    }

    /// <summary>The player stays at their shelf, or as near as there is one.</summary>
    private void ArrangeAnew()
    {
        var before = CurrentShelf;
        SetShelves();
        CurrentShelf = Shelves.Find(shelf => shelf.Name == before?.Name) ?? Shelves.Find(shelf => shelf.Tab == before?.Tab) ?? Shelves.FirstOrDefault();
        _view!.Build();
    }

    private static void OpenNotice(string key) => PopupManager.OpenMessagePopup(LocalText.GetString(key));

    /// <summary>Asks until when packages run. The shop sells and thanks without it, and shows it once it is known.</summary>
    private void RefreshExpiries() => NetworkHandler.InBackground(() => DataManager.Packageshop.RequestExpireItems(ViewRefresh));

    private PackageShelf? ShelfOf(int tableId) => tableId == 0 ? null : Shelves.Find(shelf => shelf.Packages.Exists(package => package.Id == tableId));

    private void SetShelves()
    {
        Shelves = GetShelves();
        for (int i = 0; i < Shelves.Count; i++) Shelves[i].Index = i;
    }

    /// <summary>What is sold out leaves the shop; the pages of a book and the steps of a chain only all together.</summary>
    private static List<PackageShelf> GetShelves()
    {
        var stands = DataManager.Packageshop.PackageDisplayStands;
        bool hasSeason = DataManager.Mission.IsAvailSeasonPass();
        return
        [
            .. stands.Select(static stand => MetaTableManager.PackageShopRepository.Get(stand.Id)!)
                .Where(package => package.MainPackageCategory is >= MainPackageCategory.Limited and <= MainPackageCategory.Season
                    && package.PackageLayoutType != PackageLayoutType.Invisible && (hasSeason || package.PackageLayoutType != PackageLayoutType.SeasonPass))
                .GroupBy(static package => (package.MainPackageCategory, package.SubPackageCategoryNum))
                .Select(static group => new PackageShelf([.. Remaining([.. group]).OrderBy(static package => package.PackagePageIndex)]))
                .Where(static shelf => shelf.Packages.Count > 0)
                .OrderBy(static shelf => shelf.Tab).ThenBy(static shelf => shelf.Packages[0].SubPackageCategoryNum)
                .DistinctBy(static shelf => shelf.Name),
        ];
    }

    private static IEnumerable<PackageShopData> Remaining(List<PackageShopData> packages)
    {
        static bool IsSoldOut(PackageShopData package) => Data.PackageshopDataManager.IsRemovableItem(package, CountOf(package));
        bool stayTogether = packages[0].PackageLayoutType is PackageLayoutType.PageType or PackageLayoutType.RelayPackage && !packages.TrueForAll(IsSoldOut);
        return stayTogether ? packages : packages.Where(static package => !IsSoldOut(package));
    }
}
