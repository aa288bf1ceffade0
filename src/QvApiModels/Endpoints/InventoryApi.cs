using QvApiModels.Inventory;

namespace QvApiModels.Endpoints;

/// <summary>The endpoints of items, currencies, action points and rewarded advertisements.</summary>
public static class InventoryApi
{
    public static readonly Endpoint<Nothing, AdvertisementResponse> Get =
        new("GET", "/inventory/advertisement/");

    public static readonly Endpoint<AdvertisementPreapreRequest, bool> Prepare =
        new("POST", "/inventory/advertisement/Prepare");

    public static readonly Endpoint<AdvertisementRewardRequest, AdvertisementRewardResponse> Reward =
        new("POST", "/inventory/advertisement/Reward");

    public static readonly Endpoint<Nothing, ApResponse> CurrentAp =
        new("GET", "/inventory/ap/current");

    public static readonly Endpoint<Nothing, MonoApResponse> CurrentMonoAp =
        new("GET", "/inventory/ap/mono-current", "apCurrencyId");

    public static readonly Endpoint<Nothing, CurrencyResponse> CurrencyList =
        new("GET", "/inventory/currency/list");

    public static readonly Endpoint<Nothing, long> CurrencyCount =
        new("GET", "/inventory/currency/{0}");

    public static readonly Endpoint<Nothing, ListResponse> List =
        new("GET", "/inventory/list");

    public static readonly Endpoint<Nothing, ListResponse.InventoryItem> GetItem =
        new("GET", "/inventory/{0}");

    public static readonly Endpoint<UseRequest, ItemUseResponse> Use =
        new("POST", "/inventory/use");

    public static readonly Endpoint<UseConsumableBoxRequest, ItemUseResponse> UseConsumableBox =
        new("POST", "/inventory/use-consumable-box");

    public static readonly Endpoint<UseConsumableSelectBoxRequest, ItemUseResponse> UseConsumableSelectBox =
        new("POST", "/inventory/use-consumable-select-box");
}
