using QvApiModels.FleaMarket;

namespace QvApiModels.Endpoints;

/// <summary>The endpoints of the flea market.</summary>
public static class FleaMarketApi
{
    public static readonly Endpoint<Nothing, AutoCollectResponse> GetCurrentCollect =
        new("GET", "/flea-market/auto-collect/");

    public static readonly Endpoint<Nothing, AutoCollectStartResponse> StartCollect =
        new("POST", "/flea-market/auto-collect/start");

    public static readonly Endpoint<AutoCollectFinishRequest, AutoCollectFinishResponse> FinishCollect =
        new("POST", "/flea-market/auto-collect/finish");

    public static readonly Endpoint<Nothing, GetFastAutoCollectResponse> GetFastCollect =
        new("POST", "/flea-market/auto-collect/get-fast");

    public static readonly Endpoint<FastAutoCollectRequest, FastAutoCollectResponse> FastCollect =
        new("POST", "/flea-market/auto-collect/fast");

    public static readonly Endpoint<ItemUseFastAutoCollectRequest, ItemUseFastAutoCollectResponse> ItemUseFastCollect =
        new("POST", "/flea-market/auto-collect/fast-item-use");

    public static readonly Endpoint<Nothing, GetStallResponse> GetStalls =
        new("GET", "/flea-market/stall/");

    public static readonly Endpoint<Nothing, SetMainStallResponse> SetMainStall =
        new("POST", "/flea-market/stall/{0}/main-stall");

    public static readonly Endpoint<Nothing, PurchaseResponse> PurchaseStall =
        new("POST", "/flea-market/stall/{0}");
}
