using System.Globalization;
using Game.Services.Texts;
using Game.Shell;

namespace Game.Platform.StandIn;

/// <summary>The store's own list of what it sells: the packages of the game's tables, in won at home in Korea and in dollars elsewhere.</summary>
internal static class StoreCatalogue
{
    private const long MicroUnits = 1_000_000;

    public static Product? Find(string productId)
    {
        var tables = GameService.Instance.MetaTableManager;
        if (!tables.IsLoaded || tables.PackageShopRepository.GetDataByGooglePlayKey(productId) is not { } package) return null;
        string name = LocalText.GetString(string.IsNullOrEmpty(package.StrLabelTitle) ? package.PackageName : package.StrLabelTitle);
        bool hasDollars = decimal.TryParse(package.PriceAmountUsd, CultureInfo.InvariantCulture, out decimal dollars);
        return NativeUtil.Nation == "KR" || !hasDollars
            ? new Product(name, package.PriceAmount * MicroUnits, "KRW")
            : new Product(name, (long)(dollars * MicroUnits), "USD");
    }
}
