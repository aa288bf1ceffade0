using QvApiModels.Store;
using QvSdk;

namespace Game.Requests;

/// <summary>The shops of the town.</summary>
public sealed class ShopRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    public void DisplayAsync(ShopType shopType, Action<DisplayStand>? done) => Send(() => Client.Store.DisplayAsync(shopType), done);

    public void RefreshAsync(ShopType shopType, string? guid, Action<RefreshResponse>? done) =>
        Send(() => Client.Store.RefreshAsync(shopType, guid), done);

    public void PurchaseAsync(ShopType shopType, int stockId, int index, string? guid, Action<PurchaseResponse>? done) =>
        Send(() => Client.Store.PurchaseAsync(shopType, stockId, index, guid), done);
}
