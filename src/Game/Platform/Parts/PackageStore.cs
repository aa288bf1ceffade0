using System.Globalization;
using Game.Platform.Bridge;
using Game.Platform.StandIn;
using Game.Services;
using QvEngine;
using QvEngine.Routines;
using QvMetaTable.Custom;
using static Game.Platform.PlatformService;

namespace Game.Platform.Parts;

/// <summary>What the store sells and what it costs there.</summary>
internal sealed partial class PackageStore(PlatformService platform, CrashReports player) : PlatformPart(platform), IPackageStore
{
    private readonly List<string> _products = [];
    private GetPriceLocalizationCallback _skuInfo = new();

    /// <summary>A request for prices is under way. The bridge has one receiver for them, so they take turns.</summary>
    private bool _getPriceLocalization;

    /// <summary>By which a server says whether it knows this store, so that nobody pays in vain. Null when it has none.</summary>
    public string? StoreName => StoreSeal.Name;

    public bool IsOneStore => Host.IsOneStore;

    public bool IsHuawei => Host.IsHuawei;

    /// <summary>Collects the products of all packages, once the tables are there.</summary>
    public void InitializeIAPProduct()
    {
        InitialzeSkuInfo();
        foreach (string id in Host.ProductIds)
            if (id != "" && !_products.Contains(id)) _products.Add(id);
    }

    public void InitialzeSkuInfo() => _skuInfo = new GetPriceLocalizationCallback();

    /// <summary>Asks for all prices at the start of the game, which goes on with whatever comes.</summary>
    public void GetAllPriceLocalization(Action? done)
    {
        Log.Info("GetAllPriceLocalization");
        if (Host.ImportsPricesIndividually || IsOneStore || IsHuawei)
        {
            done?.Invoke();
            return;
        }

        _ = AskPrices(_products, done, "price Localization fail");
    }

    /// <summary>Asks for the prices that the platform remembers.</summary>
    public void GetPriceLocalizationCache(Action? done)
    {
        Log.Info("GetPriceLocalizationCache");
        Bridge.GetPriceLocalizationCache(_products, "", new ZLEventHandler(msg =>
        {
            ParseSkuInfo(msg, GetPriceType.Cache);
            done?.Invoke();
        }, msg =>
        {
            Say($"GetPriceLocalizationCache() price Localization fail: {msg}");
            ReportQuietly(msg);
            done?.Invoke();
        }));
    }

    /// <summary>Asks for the prices of some products. Completes when the request is on its way; <paramref name="done"/> hears of the answer.</summary>
    public async Task GetPriceLocalization(List<string> productList, Action? done)
    {
        Log.Info($"GetPriceLocalization : productList = {Util.CommaStr(productList)}");
        if (IsHuawei) done?.Invoke();
        else await AskPrices(productList, done, "GetPriceLocalization Localization fail");
    }

    /// <summary>Adds the prices of an answer to those that are known. One that cannot be read adds nothing.</summary>
    public void ParseSkuInfo(string msg, GetPriceType type)
    {
        Log.Info($"ParseSkuInfo, type = {type}");
        try
        {
            var answer = JSON.FromJson<Dictionary<string, object?>>(msg);
            if (answer.GetValueOrDefault("value") is Dictionary<string, object?> value) TakePrices(value);
            if (answer.GetValueOrDefault("response_code") is long code) _skuInfo.response_code = code;
        }
        catch (Exception fault) when (fault is System.Text.Json.JsonException or InvalidCastException)
        {
            Log.Error($"The store's prices cannot be read: {fault.Message}");
        }
    }

    /// <summary>The products whose prices are known.</summary>
    public List<string> GetSkuList() => [.. _skuInfo.value.price.Keys];

    /// <summary>Whether one can buy for money.</summary>
    public bool EnableIAP() => IsOneStore || _skuInfo.value.price.Count > 0;

    /// <summary>Gives the price of a product as players read it; empty when the store knows none.</summary>
    public async Task GetPrice(string id, Action<string> done)
    {
        if (!_skuInfo.value.price.ContainsKey(id))
        {
            var asked = new TaskCompletionSource();
            await GetPriceLocalization([id], asked.SetResult);
            await asked.Task;
        }

        done(WritePrice(id));
    }

    async Task<string> IPackageStore.GetPrice(string productId)
    {
        string price = "";
        await GetPrice(productId, answer => price = answer);
        return price;
    }

    public void GetPriceLocalizationSubs() => Log.Info("GetPriceLocalizationSubs");

    public void RestoreCompletedPurchases() => Log.Info("RestoreCompletedPurchases");

    public void RestoreAllTransaction() => Log.Info("RestoreAllTransaction");

    private async Task AskPrices(List<string> products, Action? done, string complaint)
    {
        while (_getPriceLocalization) await Wait.Frames(1);
        _getPriceLocalization = true;
        Bridge.GetPriceLocalization(products, new ZLEventHandler(msg =>
        {
            _getPriceLocalization = false;
            ParseSkuInfo(msg, GetPriceType.Normal);
            done?.Invoke();
        }, msg =>
        {
            _getPriceLocalization = false;
            Say($"{complaint}: {msg}");
            ReportQuietly(msg);
            GetPriceLocalizationCache(done);
        }));
    }

    private static void Merge(object? from, Dictionary<string, string> to)
    {
        if (from is not Dictionary<string, object?> prices) return;
        foreach (var (id, price) in prices) to[id] = Convert.ToString(price, CultureInfo.InvariantCulture) ?? "";
    }

    private void TakePrices(Dictionary<string, object?> value)
    {
        var known = _skuInfo.value;
        known.price_currency_symbol = value.GetValueOrDefault("price_currency_symbol") as string ?? known.price_currency_symbol;
        if (value.GetValueOrDefault("price_currency_code") is string { Length: > 0 } code) known.price_currency_code = code;
        known.store_nation = value.GetValueOrDefault("store_nation") as string ?? known.store_nation;
        Merge(value.GetValueOrDefault("price"), known.price);
        Merge(value.GetValueOrDefault("price_old"), known.price_old);
    }

    private string WritePrice(string id)
    {
        string price = _skuInfo.value.price.GetValueOrDefault(id, "");
        if (IsHuawei) return price;
        if (long.TryParse(price, CultureInfo.InvariantCulture, out long microUnits)) return PriceLabel.Write(_skuInfo.value.price_currency_code, microUnits);
        Log.Error($"GetPrice : id = {id}");
        return "";
    }
}
