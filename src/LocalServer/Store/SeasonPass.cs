using LocalServer.Storage;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Store;

/// <summary>What other features ask about the season pass: which season it is, whether a player has bought it, and what it adds.</summary>
internal static class SeasonPass
{
    public const int IslandEnergy = 9110003;

    /// <summary>A season is a calendar month, and the rows whose dates hold take turns. Null if there is none.</summary>
    public static Season? Current(Call call)
    {
        DateTime now = call.Now.UtcDateTime;
        List<SeasonPassData> rows = [.. call.Tables.SeasonPassRepository.GetValues().Where(row => row.StartDate <= now && now < row.EndDate)];

        int month = NumberAt(call, call.NowMs);
        Period period = Period.OfMonth(month);
        return rows.Count == 0 ? null : new Season(month, rows[month % rows.Count], period with { End = period.End + LeadOf(call) });
    }

    /// <summary>The season in which this time lies, now or before.</summary>
    public static int NumberAt(Call call, long time) => Calendar.MonthOf(time - LeadOf(call));

    public static bool IsBought(Player player)
    {
        var packages = new Packages(player);
        return Bought(player).Exists(package => packages.CountOf(package) > 0);
    }

    /// <summary>Lets the pass that the player bought last hold in this season.</summary>
    public static void Renew(Player player, Season season)
    {
        Dictionary<int, PackageCount> counts = player.State<PackageState>().Counts;
        foreach (PackageShopData package in Bought(player)) counts[package.Id] = counts[package.Id] with { Since = season.Period.Start };
    }

    /// <summary>The moves, minutes or tickets that the pass adds; 0 for a player without it.</summary>
    public static int AddOn(Player player, SeasonPassAddFuntionType function)
    {
        if (!IsBought(player)) return 0;
        return player.Call.Tables.SeasonPassAddFunctionRepository.GetValues()
            .Where(row => row.Function == function && row.OpenDate <= player.Call.Now.UtcDateTime)
            .Sum(row => row.FunctionAddAmount);
    }

    public static int ExtraEnergy(Player player, int energyId) => energyId == IslandEnergy ? AddOn(player, SeasonPassAddFuntionType.SkyIslandTicketAdd) : 0;

    /// <summary>A clock that was a few days ahead leaves the game there for a while. That must not cut a pass short, so its month ends by the clock that was put right.</summary>
    private static long LeadOf(Call call) => call.NowMs - call.MachineMs is >= 0 and < FalseDate.Leap and var lead ? lead : 0;

    /// <summary>In whatever season.</summary>
    private static List<PackageShopData> Bought(Player player) =>
    [
        .. player.State<PackageState>().Counts.Keys
            .Select(player.Call.Tables.PackageShopRepository.Get)
            .OfType<PackageShopData>()
            .Where(package => package.PackagePurchaseLimitType == PackagePurchaseLimitType.SeasonPass),
    ];
}
