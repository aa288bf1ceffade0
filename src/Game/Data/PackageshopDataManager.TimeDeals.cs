using Game.Services;
using Game.Shell;
using QvApiModels.Store;
using QvEngine.Routines;
using QvEngine.Storage;
using QvMetaTable.Defines;
using PackageShopData = QvMetaTable.Tables.PackageShopData;

namespace Game.Data;

/// <content>
/// Packages that appear for a short time, some because of what the player has just achieved. Each is offered once in a popup of its own.
/// </content>
public sealed partial class PackageshopDataManager
{
    private const float FirstWaitSeconds = 0.4f;
    private const int MaxTries = 4;

    private int _waitsForPackage;

    /// <summary>Whether the server may be about to display a package that the player has just earned.</summary>
    public bool NeedWaitDisplayStandResponse => _waitsForPackage > 0;

    private static string TimeDealKey => $"TimeDealPopupShown_{Managers.User.UserId}";

    public static bool IsShowPopup(PackageShopData row) => row.IsShowPopup;

    public static bool IsLimitedType(PackageShopData row) => row.MainPackageCategory == MainPackageCategory.Limited;

    public static List<TimeDealShownCheckData> GetSavedTimeDealPopupShownList() => StoredRecords.Read<List<TimeDealShownCheckData>>(TimeDealKey) ?? [];

    public static void SaveTimeDealPopupShownList(List<TimeDealShownCheckData> list)
    {
        StoredRecords.Write(TimeDealKey, list);
        Preferences.Save();
    }

    /// <summary>Notes the offers that have appeared. One that is sold out already is never made.</summary>
    public static void CheckNeedToShowTimeDealPopup(PackageListResponse response)
    {
        var offers = GetSavedTimeDealPopupShownList();
        foreach (var stand in response.Packages ?? [])
        {
            if (RowOf(stand.Id) is not { IsShowPopup: true } row || !IsSaleTime(stand)) continue;
            if (offers.Exists(offer => offer.Is(stand.Id, stand.StartDate, stand.EndDate))) continue;
            offers.Add(new TimeDealShownCheckData { Id = stand.Id, StartTime = stand.StartDate, EndTime = stand.EndDate, IsShown = IsSoldOut(row, stand.PurchaseCount) });
        }

        SaveTimeDealPopupShownList(offers);
    }

    /// <summary>The offers that still stand, made or not, the oldest first; of a chain only one. All others are forgotten, once it is known what is on display.</summary>
    public List<TimeDealShownCheckData> GetTimeDealListToShow()
    {
        if (PackageDisplayStands.Count == 0) return [];
        long now = Util.GetCurrentTimeStampMilliseconds();
        var chains = new HashSet<int>();
        List<TimeDealShownCheckData> offers =
        [
            .. GetSavedTimeDealPopupShownList()
                .Where(offer => now < offer.EndTime && GetDisplayStand(offer.Id) is { } stand && now < stand.EndDate)
                .OrderBy(static offer => offer.StartTime)
                .Where(offer => !IsRelayPackage(offer.Id) || chains.Add(RowOf(offer.Id)!.SubPackageCategoryNum)),
        ];

        // It may have been bought in the shop before its turn came.
        foreach (var offer in offers) offer.IsShown |= IsSoldOut(RowOf(offer.Id)!, GetDisplayStand(offer.Id)!.PurchaseCount);
        SaveTimeDealPopupShownList(offers);
        return offers;
    }

    /// <summary>An offer was made. False when it is not known.</summary>
    public static bool CheckTimeDealPackageAsShown(int id, long start, long end)
    {
        var offers = GetSavedTimeDealPopupShownList();
        if (offers.Find(offer => offer.Is(id, start, end)) is not { } made) return false;
        made.IsShown = true;
        SaveTimeDealPopupShownList(offers);
        return true;
    }

    public void NeedReceiveTimeDealPackageOnUserLevelUp(int level) => WaitIfEarned(AppearCondition.UserLevel, level);

    public void NeedReceiveTimeDealPackageOnNewHero(int heroId) => WaitIfEarned(AppearCondition.HeroAcquire, heroId);

    public void NeedReceiveTimeDealPackageCampaignClear(int stageId) => WaitIfEarned(AppearCondition.CampaignStageClear, stageId);

    /// <summary>Asks for the packages until one with this condition is on display: at most four times, after longer and longer pauses.</summary>
    public async Task WaitUntilGetPackage(AppearCondition condition, int value)
    {
        _waitsForPackage++;
        try
        {
            for (int tries = 0; tries < MaxTries; tries++)
            {
                await Wait.RealSeconds(FirstWaitSeconds * (1 << tries));
                // The game has started again: another object looks after the packages now.
                if (GameService.IsDestroyed || Managers.Packageshop != this) return;
                var list = await Network.InBackgroundAsync(Network.PackageShop.ListAsync);
                SetDisplayStand(list);
                if (list?.Packages?.Exists(stand => RowOf(stand.Id) is { } row && IsEarnedBy(row, condition, value)) == true) return;
            }
        }
        finally
        {
            _waitsForPackage--;
        }
    }

    private static bool IsEarnedBy(PackageShopData row, AppearCondition condition, int value) => row.AppearCondition == condition && row.AppearConditionValue == value;

    private void WaitIfEarned(AppearCondition condition, int value)
    {
        if (Tables.PackageShopRepository.GetValues().Any(row => IsEarnedBy(row, condition, value))) _ = WaitUntilGetPackage(condition, value);
    }

    /// <summary>An offer in one time of sale. The same package in another time is another offer.</summary>
    public sealed class TimeDealShownCheckData
    {
        public int Id { get; set; }

        public long StartTime { get; set; }

        public long EndTime { get; set; }

        public bool IsShown { get; set; }

        public bool Is(int id, long start, long end) => (Id, StartTime, EndTime) == (id, start, end);
    }
}
