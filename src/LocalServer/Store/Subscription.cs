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

    /// <summary>Null in an old file, which knew only the days.</summary>
    public int? PartsLeft { get; set; }

    /// <summary>Adds what has just been paid for.</summary>
    public void Extend(PackageShopData package, int today)
    {
        int parts = CountParts(package);
        if (parts == 0) (ExpiryAt, ReceiveAt) = (Calendar.StartOfDay(today + 1), 0);
        ExpiryAt += package.ActivationDays * Calendar.Day;
        PartsLeft = parts + package.ActivationDays;
    }

    /// <summary>The parts of today and of all days that were missed: those that the days to come don't need.</summary>
    public int PartsDue(PackageShopData package, int today)
    {
        int parts = CountParts(package), lastDay = Calendar.DayOf(EndOfDays(parts, today)) - 1;
        return Math.Max(0, parts - Math.Max(0, lastDay - today));
    }

    public int Take(PackageShopData package, Call call)
    {
        int parts = CountParts(package), due = PartsDue(package, call.Today);
        (ExpiryAt, ReceiveAt, PartsLeft) = (EndOfDays(parts, call.Today), call.NowMs, parts - due);
        return due;
    }

    /// <summary>As the client knows it: a part can be taken unless one was taken today.</summary>
    public PackageExpiry Tell(PackageShopData package, Call call) =>
        new() { ShopId = ShopId, ExpiryAt = ExpiryAt, ReceiveAt = PartsDue(package, call.Today) == 0 ? call.NowMs : ReceiveAt };

    private long EndOfDays(int parts, int today) => ReceiveAt == 0 ? Math.Min(ExpiryAt, Calendar.StartOfDay(today + parts)) : ExpiryAt;

    private int CountParts(PackageShopData package)
    {
        int lastDay = Calendar.DayOf(ExpiryAt) - 1;
        return PartsLeft ?? Math.Max(0, lastDay - Math.Max(lastDay - package.ActivationDays, Calendar.DayOf(ReceiveAt)));
    }
}
