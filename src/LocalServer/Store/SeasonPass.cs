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

        // A clock that was a few days ahead leaves the game there for a while. That must not cut a pass short, so its month ends by the clock that was put right.
        long lead = call.NowMs - call.MachineMs;
        if (lead is < 0 or >= FalseDate.Leap) lead = 0;
        int month = Calendar.MonthOf(call.NowMs - lead);
        Period period = Period.OfMonth(month);
        return rows.Count == 0 ? null : new Season(month, rows[month % rows.Count], period with { End = period.End + lead });
    }

    public static bool IsBought(Player player)
    {
        var packages = new Packages(player);
        return Bought(player).Any(package => packages.CountOf(package) > 0);
    }

    /// <summary>Lets the pass that the player bought last hold in this season.</summary>
    public static void Renew(Player player, Season season)
    {
        Dictionary<int, PackageCount> counts = player.State<PackageState>().Counts;
        foreach (PackageShopData package in Bought(player).ToList()) counts[package.Id] = counts[package.Id] with { Since = season.Period.Start };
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

    /// <summary>In whatever season.</summary>
    private static IEnumerable<PackageShopData> Bought(Player player) => player.State<PackageState>().Counts.Keys
        .Select(player.Call.Tables.PackageShopRepository.Get)
        .OfType<PackageShopData>()
        .Where(package => package.PackagePurchaseLimitType == PackagePurchaseLimitType.SeasonPass);
}
