using QvApiModels.FleaMarket;
using QvSdk;

namespace Game.Requests;

/// <summary>The stalls on the flea market.</summary>
public sealed class FleaMarketRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    public void GetCurrentCollectAsync(Action<AutoCollectResponse>? done) => Send(() => Client.FleaMarket.GetCurrentCollectAsync(), done);

    public void StartCollectAsync(Action<AutoCollectStartResponse>? done) => Send(() => Client.FleaMarket.StartCollectAsync(), done);

    public void FinishCollectAsync(string? transactionId, Action<AutoCollectFinishResponse>? done) =>
        Send(() => Client.FleaMarket.FinishCollectAsync(transactionId), done);

    public void GetStallsAsync(Action<GetStallResponse>? done) => Send(() => Client.FleaMarket.GetStallsAsync(), done);

    public void SetMainStallAsync(int stallId, Action<SetMainStallResponse>? done) => Send(() => Client.FleaMarket.SetMainStallAsync(stallId), done);

    public void PurchaseStallAsync(int stallId, Action<PurchaseResponse>? done) => Send(() => Client.FleaMarket.PurchaseStallAsync(stallId), done);

    public void GetFastCollectAsync(Action<GetFastAutoCollectResponse>? done) => Send(() => Client.FleaMarket.GetFastCollectAsync(), done);

    public void FastCollectAsync(string? transactionId, Action<FastAutoCollectResponse>? done) =>
        Send(() => Client.FleaMarket.FastCollectAsync(transactionId), done);

    public void ItemUseFastCollectAsync(string? transactionId, long slotId, int itemId, int count, Action<ItemUseFastAutoCollectResponse>? done) =>
        Send(() => Client.FleaMarket.ItemUseFastCollectAsync(transactionId, slotId, itemId, count), done);
}
