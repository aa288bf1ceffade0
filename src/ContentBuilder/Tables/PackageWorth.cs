using System.Globalization;
using Row = System.Collections.Generic.Dictionary<string, string>;

namespace ContentBuilder.Tables;

/// <summary>
/// Fills in how much more a package holds than its price buys next door. The game's own prices say so at each build, so a badge can promise no more
/// than they give: what is always on sale alone costs what it costs there, a ticket as much as the draw that it saves, and the rest what the
/// general store or, for heroes and their stones, the mileage shop asks.
/// </summary>
internal sealed class PackageWorth
{
    private const string Packages = "package_shop_data", Column = "PackageEfficiency";
    private const string Diamonds = "9100019", Gold = "9100000", Coupons = "9100012", Mileage = "9100020";

    private static readonly string[] AllDiamonds = [Diamonds, "9100004", "9100005"];
    private static readonly string[] Draws = ["hero_gacha_type_data", "legend_gacha_type_data", "helper_gacha_type_data"];
    private static readonly string[] Passes = ["SeasonPass", "EventSeasonPass"];

    private readonly IReadOnlyDictionary<string, TableSource> _tables;

    /// <summary>What one of a thing costs in diamonds. Ids differ from kind to kind, so the kind need not be known.</summary>
    private readonly Dictionary<string, double> _prices = AllDiamonds.ToDictionary(static id => id, static _ => 1.0);

    private PackageWorth(IReadOnlyDictionary<string, TableSource> tables)
    {
        _tables = tables;
        foreach (Row shelf in Rows(Packages).Where(static row => IsOnShelf(row) && row.GetValueOrDefault("PriceTypeId") == Diamonds))
            if (ProductsOf(shelf) is [var only]) _prices.TryAdd(only["ProductId"], Number(shelf, "PriceAmount") / Number(only, "ProductAmount"));
        foreach (Row draw in Draws.SelectMany(Rows)) _prices.TryAdd(draw["CurrencyId1"], Number(draw, "CurrencyAmountForOne2"));
        AddShop(Diamonds, Gold);
        AddShop(Coupons);
        AddBoxes();

        // Mileage is worth what it buys best.
        var bargains = Offers(Mileage).Where(offer => _prices.ContainsKey(offer.Id)).Select(offer => _prices[offer.Id] / offer.Price).ToList();
        if (bargains.Count > 0) _prices[Mileage] = bargains.Max();
        AddShop(Mileage);
        AddBoxes();
        AddLargerOnes();
    }

    /// <summary>A package without a badge is free, one thing on a shelf, or a pass, whose worth depends on its player.</summary>
    public static void Fill(IReadOnlyDictionary<string, TableSource> tables, Output output)
    {
        if (!tables.TryGetValue(Packages, out TableSource? packages)) return;
        var worth = new PackageWorth(tables);
        foreach (Row package in packages.Rows.Where(static row => row.ContainsKey("PriceAmount") && !IsOnShelf(row) && !Passes.Contains(row.GetValueOrDefault("PackagePurchaseLimitType"))))
        {
            if (worth.ProductsOf(package).Find(product => !worth._prices.ContainsKey(product["ProductId"])) is { } unknown)
            {
                output.Errors.Add($"{Packages} {package["Id"]}: nothing says what {unknown["ProductId"]} is worth. Sell it in a shop, or leave it out of what is paid for.");
                continue;
            }

            int percent = (int)(worth.WorthOf(package) / worth.PriceOf(package) * 10) * 10;
            packages.Set(package, Column, percent.ToString(CultureInfo.InvariantCulture));
            if (package.GetValueOrDefault("StrDia") is { } key) worth.Tell(key, (int)Number(package, "PriceAmount") * percent / 100);
        }
    }

    private static bool IsOnShelf(Row package) => package.GetValueOrDefault("MainPackageCategory") is "Currency" or "SystemAp";

    private static double Number(Row row, string column) => double.Parse(row.GetValueOrDefault(column, "0"), CultureInfo.InvariantCulture);

    private IReadOnlyList<Row> Rows(string table) => _tables.TryGetValue(table, out TableSource? source) ? source.Rows : [];

    private List<Row> ProductsOf(Row package) => [.. Rows("package_product_data").Where(product => product["ProductListId"] == package["ProductListId"])];

    /// <summary>Of a basket the best choice counts, and of a subscription all its days.</summary>
    private double WorthOf(Row package)
    {
        double daily = Number(package, "ActivationDays") * Number(package, "DailyRewardAmount");
        return daily + ProductsOf(package).GroupBy(static product => product.GetValueOrDefault("ChoiceGroupNum", "0"))
            .Sum(group => group.Key == "0" ? group.Sum(WorthOfProduct) : group.Max(WorthOfProduct));
    }

    private double WorthOfProduct(Row product) => _prices[product["ProductId"]] * Number(product, "ProductAmount");

    /// <summary>The diamonds that the same money buys on their shelf, in as large packs as it is enough for.</summary>
    private double PriceOf(Row package)
    {
        double left = Number(package, "PriceAmount");
        if (package["PriceType"] != "Cash") return left;
        double diamonds = 0;
        foreach (Row pack in Rows(Packages).Where(static row => IsOnShelf(row) && row["PriceType"] == "Cash").OrderByDescending(static row => Number(row, "PriceAmount")))
        {
            double price = Number(pack, "PriceAmount"), packs = Math.Floor(left / price);
            diamonds += packs * ProductsOf(pack).Sum(WorthOfProduct);
            left -= packs * price;
        }

        return diamonds;
    }

    /// <summary>What a currency buys, with the price of one in it.</summary>
    private IEnumerable<(string Id, double Price)> Offers(string currency) => Rows("shop_product_data").Where(row => row["Priceid"] == currency)
        .Select(static row => (row["GoodsId"], Number(row, "PriceValue") / Number(row, "GoodsValue")));

    /// <summary>The lowest price counts.</summary>
    private void AddShop(params string[] currencies)
    {
        var offers = currencies.Where(_prices.ContainsKey).SelectMany(currency => Offers(currency).Select(offer => (offer.Id, Price: offer.Price * _prices[currency]))).ToList();
        foreach (var (id, price) in offers.OrderBy(static offer => offer.Price)) _prices.TryAdd(id, price);
    }

    /// <summary>A box is worth the best that it offers, and what only a box offers is worth the box.</summary>
    private void AddBoxes()
    {
        foreach (var box in Rows("consumable_select_data").GroupBy(static row => row["Id"]))
        {
            var choices = box.Where(choice => _prices.ContainsKey(choice["RewardId"])).ToList();
            if (choices.Count > 0) _prices.TryAdd(box.Key, choices.Max(choice => _prices[choice["RewardId"]] * Number(choice, "RewardAmount")));
            if (!_prices.TryGetValue(box.Key, out double price)) continue;
            foreach (Row choice in box) _prices.TryAdd(choice["RewardId"], price / Number(choice, "RewardAmount"));
        }
    }

    /// <summary>Things that do the same differ in how much of it they do.</summary>
    private void AddLargerOnes()
    {
        foreach (var kind in Rows("item_data").Where(static row => row.GetValueOrDefault("ConsumeType", "None") is not ("None" or "GetBySelectList"))
            .GroupBy(static row => (row["ConsumeType"], row.GetValueOrDefault("GetCurrencyId"))))
        {
            if (kind.FirstOrDefault(item => _prices.ContainsKey(item["Id"])) is not { } known) continue;
            foreach (Row item in kind) _prices.TryAdd(item["Id"], _prices[known["Id"]] * Number(item, "Value") / Number(known, "Value"));
        }
    }

    private void Tell(string key, int diamonds)
    {
        foreach (Row text in Rows("string_data").Where(row => row["Id"] == key))
            foreach (string language in text.Keys.ToList())
                text[language] = text[language].Replace("{0}", diamonds.ToString(CultureInfo.InvariantCulture), StringComparison.Ordinal);
    }
}
