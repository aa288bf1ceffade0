using Game.Services;
using Game.Shell;
using QvApiModels.Store;

namespace Game.Data;

/// <content>The free package of the day, and packages that bring something every day for a while. Days turn at the server's midnight.</content>
public sealed partial class PackageshopDataManager
{
    public const int DAILY_FREE_ID = 1023;
    public const int MONTHLY_1_ID = 1014;
    public const int MONTHLY_2_ID = 1015;

    public List<PackageExpiry> PackageExpiries { get; private set; } = [];

    public bool CanReceive_Item_1023 { get; private set; }

    public bool CanReceive_Item_1014 { get; private set; }

    public bool CanReceive_Item_1015 { get; private set; }

    public void SetExpiresInfo(PackageExpiryResponse response)
    {
        long now = Util.GetCurrentTimeStampMilliseconds();
        PackageExpiries = [.. (response.PackageExpiries ?? []).Where(expiry => expiry.ExpiryAt >= now)];
        (CanReceive_Item_1014, CanReceive_Item_1015) = (CanReceiveExpireItem(MONTHLY_1_ID), CanReceiveExpireItem(MONTHLY_2_ID));
        RefreshBadge();
    }

    /// <summary>Whether today's part of a package waits.</summary>
    public bool CanReceiveExpireItem(int packageId) =>
        GetExpireItem(packageId) is { } expiry
        && Util.GetCurrentTimeStampMilliseconds() < expiry.ExpiryAt
        && (expiry.ReceiveAt == 0 || !Util.IsSameDay(Util.ToUtcDateTimeMilliseconds(expiry.ReceiveAt)));

    public PackageExpiry? GetExpireItem(int packageId) => PackageExpiries.Find(expiry => expiry.ShopId == packageId);

    public void UpdateExpireItem(PackageExpiry expiry)
    {
        int index = PackageExpiries.FindIndex(known => known.ShopId == expiry.ShopId);
        if (index >= 0) PackageExpiries[index] = expiry;
    }

    public void RequestExpireItems(Action? done) => Network.PackageShop.PackageExpiriesAsync(answer =>
    {
        if (GameService.IsDestroyed) return;
        SetExpiresInfo(answer);
        done?.Invoke();
    });

    public void RequestDailyFree(Action? done) => Network.PackageShop.PackagePurchaseCountASync(DAILY_FREE_ID, answer =>
    {
        if (GameService.IsDestroyed || RowOf(DAILY_FREE_ID) is not { } row) return;
        CanReceive_Item_1023 = answer.PurchaseCount < row.PackagePurchaseCount;
        RefreshBadge();
        done?.Invoke();
    });

    public bool CanReceiveDailyReward() => CanReceive_Item_1023;
}
