using System.Globalization;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>What packages cost, as numbers and as texts. An unknown package costs nothing and has no text.</summary>
public sealed class PackageShopCustomRepository(PackageShopRepository repository, TextCustomRepository<StringData> texts, IPackageStore store)
{
    /// <summary>The price after so many purchases today. Packages that charge action points grow dearer and run out.</summary>
    public string GetApChargePrice(int id, int currChargeCount)
    {
        if (repository.Get(id) is not { } package)
            return "";
        if (package.PriceType != PriceType.CurrencyAndCharge)
            return package.PriceType == PriceType.Cash ? Money("₩", package.PriceAmount) : GetPriceNoCash(id);
        return package.GetChargePrice(currChargeCount) is { } price ? price.ToString(CultureInfo.InvariantCulture) : "";
    }

    /// <summary>The same price as a number, 0 when the package has run out.</summary>
    public int GetIntApChargePrice(int id, int currChargeCount)
    {
        if (repository.Get(id) is not { } package)
            return 0;
        return package.PriceType == PriceType.CurrencyAndCharge ? package.GetChargePrice(currChargeCount) ?? 0 : package.PriceAmount;
    }

    /// <summary>By which the store knows a package. Null when it does not sell it.</summary>
    public string? GetProductId(PackageShopData package) => store.IsOneStore ? package.OneStore : store.IsHuawei ? package.Huawei : package.GooglePlay;

    public List<string> GetSkuList() => store.GetSkuList();

    /// <summary>The price of any package. What is sold for money has the price of the store, or ours when the store knows none.</summary>
    public async Task<string> GetPrice(int id)
    {
        if (repository.Get(id) is not { PriceType: PriceType.Cash } package)
            return GetPriceNoCash(id);
        if (store.IsOneStore)
            return Money("KRW", package.PriceAmount);
        string price = await store.GetPrice(GetProductId(package) ?? "");
        return price != "" ? price : Money("₩", package.PriceAmount);
    }

    /// <summary>The price of a package that is not sold for money, empty for one that is.</summary>
    public string GetPriceNoCash(int id) => repository.Get(id) switch
    {
        null or { PriceType: PriceType.Cash } => "",
        { PriceType: PriceType.Free } => texts.GetString("Package_Btn_Free"),
        { } package => package.PriceAmount.ToString(CultureInfo.InvariantCulture),
    };

    /// <summary>The price of a package that is not sold for money, 0 for one that is.</summary>
    public int GetIntPrice(int id) => repository.Get(id) is { } package && package.PriceType != PriceType.Cash ? package.PriceAmount : 0;

    private static string Money(string currency, int amount) => currency + amount.ToString("n0", CultureInfo.InvariantCulture);
}
