/*
 * Offers three ways of collecting, namely the started and finished one, the fast one and the fast
 * one paid with an item, and also handles stalls. Calls that take a transaction id send it in a
 * body; the stall calls hand their id over as an endpoint argument.
 */
using QvApiModels.Endpoints;
using QvApiModels.FleaMarket;

namespace QvSdk.Generated;

/// <summary>Calls the endpoints of the flea market.</summary>
public sealed class FleaMarket(QvClientImpl client)
{
    public Task<AutoCollectResponse> GetCurrentCollectAsync() => client.CallAsync(FleaMarketApi.GetCurrentCollect);

    public Task<AutoCollectStartResponse> StartCollectAsync() => client.CallAsync(FleaMarketApi.StartCollect);

    /// <summary>
    /// StartCollectAsync takes no transaction id, so the caller must supply one here.
    /// </summary>
    public Task<AutoCollectFinishResponse> FinishCollectAsync(string? transactionId) =>
        client.SendAsync(FleaMarketApi.FinishCollect, new() { TransactionId = transactionId });

    public Task<GetFastAutoCollectResponse> GetFastCollectAsync() => client.CallAsync(FleaMarketApi.GetFastCollect);

    public Task<FastAutoCollectResponse> FastCollectAsync(string? transactionId) =>
        client.SendAsync(FleaMarketApi.FastCollect, new() { TransactionId = transactionId });

    /// <summary>
    /// No check is made that count is positive or that the slot holds the item.
    /// </summary>
    public Task<ItemUseFastAutoCollectResponse> ItemUseFastCollectAsync(string? transactionId, long slotId, int itemId, int count) =>
        client.SendAsync(FleaMarketApi.ItemUseFastCollect, new() { TransactionId = transactionId, SlotId = slotId, ItemId = itemId, Count = count });

    public Task<GetStallResponse> GetStallsAsync() => client.CallAsync(FleaMarketApi.GetStalls);

    public Task<SetMainStallResponse> SetMainStallAsync(int stallId) => client.CallAsync(FleaMarketApi.SetMainStall, stallId);

    public Task<PurchaseResponse> PurchaseStallAsync(int stallId) => client.CallAsync(FleaMarketApi.PurchaseStall, stallId);
}
