using Game.Services;
using Game.Services.Texts;
using Game.Shell;
using QvApiModels.Store;
using QvEngine.Drawing;
using QvMetaTable.Defines;
using PackageShopData = QvMetaTable.Tables.PackageShopData;

namespace Game.Data;

/// <summary>
/// The packages on sale, as the server displays them to this player. New marks, period packages, chains, packages of one's own choice and
/// time deals have files of their own.
/// </summary>
public sealed partial class PackageshopDataManager : FeatureData
{
    private const long SaleTolerance = 3000;

    public List<PackageDisplayStand> PackageDisplayStands { get; } = [];

    /// <summary>What the shop's pages look like, from the content host.</summary>
    private readonly DownloadedPictures _pictures = new(static () => GameService.Instance.CDNConfig.GetPackageShopUrl(), isKept: true);

    /// <summary>The newest edition of the shop that is on display.</summary>
    public int HighestVersion { get; private set; } = 1;

    /// <summary>What each page of the shop shows, in its order.</summary>
    public Dictionary<MainPackageCategory, List<PackageInfo>> PackageInfos { get; } = [];

    /// <summary>When the next sale ends or another day begins, in Unix milliseconds: then other things can be bought. The server's clock may be a little behind.</summary>
    public long NextChange
    {
        get
        {
            long now = Util.GetCurrentTimeStampMilliseconds(), midnight = Util.GetNextDayTimeStampMilliseconds();
            return PackageDisplayStands.Select(static stand => stand.EndDate).Where(end => end > now).Append(midnight).Min() + SaleTolerance;
        }
    }

    /// <summary>Whether a package is sold to its limit and leaves the shop.</summary>
    public static bool IsRemovableItem(PackageShopData row, int purchaseCount) =>
        IsRemovalType(row) && IsSoldOut(row, purchaseCount);

    private static bool IsSoldOut(PackageShopData row, int purchaseCount) => row.PackagePurchaseCount != 0 && purchaseCount >= row.PackagePurchaseCount;

    public static bool IsRemovalType(PackageShopData row) => row.MainPackageCategory is MainPackageCategory.Limited or MainPackageCategory.Normal;

    public static bool CheckEndEventSeasonPass(int packageId) =>
        RowOf(packageId) is { PackageLayoutType: PackageLayoutType.EventSeasonPass } row && Managers.Event.IsEndEvent(row.PackageLayoutReferenceId, 0);

    /// <summary>Takes over what the server displays.</summary>
    public void SetDisplayStand(PackageListResponse? response)
    {
        GameService.Instance.UITextureDownload.PackageShopMD5Async();
        if (response?.Packages is not { } packages) return;
        PackageDisplayStands.Clear();
        if (packages.Exists(static stand => RowOf(stand.Id) is null)) OfferRestart();
        else PackageDisplayStands.AddRange(packages.Where(static stand => !CheckEndEventSeasonPass(stand.Id) && IsOnSale(stand, RowOf(stand.Id)!)));
        DivideGroupData();
        CheckNeedToShowTimeDealPopup(response);
        SetRelayPackages();
        SetCustomPackages();
    }

    /// <inheritdoc cref="DownloadedPictures.Show"/>
    public void ShowPicture(Image? image, string name, bool isNeeded = true) => _ = _pictures.Show(image, name, isNeeded);

    /// <inheritdoc cref="DownloadedPictures.Forget"/>
    public void ForgetPictures() => _pictures.Forget();

    /// <inheritdoc cref="DownloadedPictures.ReadAhead"/>
    public Task ReadPictures(IEnumerable<string> names) => _pictures.ReadAhead(names);

    /// <inheritdoc cref="DownloadedPictures.Fetch"/>
    public void FetchPictures(IEnumerable<string> names) => _pictures.Fetch(names);

    public void RequestPackageInfo() => _ = RequestPackageInfoAsync();

    /// <summary>Sorts the packages into the pages of the shop and marks what is new.</summary>
    public void DivideGroupData()
    {
        PackageInfos.Clear();
        List<PackageInfo> all = [.. PackageDisplayStands.Select(static stand => new PackageInfo(stand, RowOf(stand.Id)!))];
        for (var category = MainPackageCategory.Limited; category <= MainPackageCategory.SystemAp; category++)
            PackageInfos[category] = [.. all.Where(info => info.MainPackageCategory == category).OrderBy(static info => info.SubCategoryIndex)];
        HighestVersion = GroupedInfos.Select(static info => info.PackageShopData.PackageShopVer).Append(1).Max();
        MarkNewItems();
    }

    public PackageDisplayStand? GetDisplayStand(int packageId) => PackageDisplayStands.Find(stand => stand.Id == packageId);

    /// <summary>After a purchase.</summary>
    public void UpdateDisplayStand(int packageId, int purchaseCount)
    {
        if (GetDisplayStand(packageId) is not { } stand) return;
        stand.PurchaseCount = purchaseCount;
        DivideGroupData();
        UpdateRelayPackage(packageId, purchaseCount);
    }

    private static PackageShopData? RowOf(int packageId) => Tables.PackageShopRepository.Get(packageId);

    /// <summary>A package without an end is not on sale yet.</summary>
    private static bool IsOnSale(PackageDisplayStand stand, PackageShopData row) =>
        stand.EndDate != 0 && row.PackageLayoutType != PackageLayoutType.Invisible && IsSaleTime(stand);

    /// <summary>What the player has just earned is on sale from this moment by the server's clock, of which ours may be a little behind.</summary>
    private static bool IsSaleTime(PackageDisplayStand stand) =>
        Util.ContainsTime(Util.GetCurrentTimeStampMilliseconds() + SaleTolerance, stand.StartDate, stand.EndDate);

    /// <summary>The server sells what these tables do not know: they are too old.</summary>
    private static void OfferRestart() =>
        GameService.Instance.PopupManager.OpenSystemPopupOnTop(LocalText.GetString("META_DATA_RELOAD"), GameService.Instance.Restart);

    private static void RefreshBadge() => Managers.Badge.SetData(BadgeDataManager.Category.PackageShop);

    public async Task RequestPackageInfoAsync()
    {
        if (await Network.PackageShop.ListAsync() is not { } list || GameService.IsDestroyed) return;
        SetDisplayStand(list);
        RefreshBadge();
    }

    /// <summary>One package on a page of the shop.</summary>
    public sealed class PackageInfo(PackageDisplayStand stand, PackageShopData row)
    {
        public PackageDisplayStand PackageDisplayStand => stand;

        public PackageShopData PackageShopData => row;

        public int SubCategoryIndex => row.SubPackageCategoryNum;

        public MainPackageCategory MainPackageCategory => row.MainPackageCategory;

        public bool NewItem { get; set; }
    }
}
