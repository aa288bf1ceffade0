using LocalServer.Inventory;
using QvApiModels.Store;
using QvMetaTable.Tables;

namespace LocalServer.Store;

/// <summary>
/// A bought package that pays a part each day. The parts are counted, not the days: whatever the machine's date was meanwhile, it brings as many as
/// were paid for.
/// </summary>
internal sealed class Subscription
{
    public int ShopId { get; set; }

    /// <summary>The rest of the day on which it was bought may be short. It counts only if its part is taken, so the end comes a day nearer then.</summary>
    public long ExpiryAt { get; set; }

    /// <summary>When parts were last taken. 0: never.</summary>
    public long ReceiveAt { get; set; }

    public int PartsLeft { get; set; }

    /// <summary>What one part is. The package may not be in the shop any more.</summary>
    public int CurrencyId { get; set; }

    public int Amount { get; set; }

    /// <summary>Adds what has just been paid for.</summary>
    public void Extend(PackageShopData package, int today)
    {
        if (PartsLeft == 0) (ExpiryAt, ReceiveAt) = (Calendar.StartOfDay(today + 1), 0);
        ExpiryAt += package.ActivationDays * Calendar.Day;
        PartsLeft += package.ActivationDays;
        (CurrencyId, Amount) = (package.DailyRewardCurrencyId, package.DailyRewardAmount);
    }

    /// <summary>The parts of today and of all days that were missed: those that the days to come don't need.</summary>
    public int PartsDue(int today)
    {
        int lastDay = Calendar.DayOf(EndOfDays(today)) - 1;
        return Math.Max(0, PartsLeft - Math.Max(0, lastDay - today));
    }

    /// <summary>Marks what is due as taken, and returns how many parts that are.</summary>
    public int Take(Call call)
    {
        int due = PartsDue(call.Today);
        (ExpiryAt, ReceiveAt, PartsLeft) = (EndOfDays(call.Today), call.NowMs, PartsLeft - due);
        return due;
    }

    public Goods Parts(int count) => Goods.Currency(CurrencyId, (long)Amount * count);

    /// <summary>As the client knows it: a part can be taken unless one was taken today.</summary>
    public PackageExpiry Tell(Call call) =>
        new() { ShopId = ShopId, ExpiryAt = ExpiryAt, ReceiveAt = PartsDue(call.Today) == 0 ? call.NowMs : ReceiveAt };

    private long EndOfDays(int today) => ReceiveAt == 0 ? Math.Min(ExpiryAt, Calendar.StartOfDay(today + PartsLeft)) : ExpiryAt;
}
