using QvApiModels.Store;
using QvSdk;

namespace Game.Requests;

/// <summary>The shops of the town. Each answer is null once its request has failed and the player was told.</summary>
public sealed class ShopRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    public Task<DisplayStand?> DisplayAsync(ShopType shopType) => SendAsync(() => Client.Store.DisplayAsync(shopType));

    public Task<RefreshResponse?> RefreshAsync(ShopType shopType, string? guid, Action<RefreshResponse> done) =>
        SendAsync(() => Client.Store.RefreshAsync(shopType, guid), done);

    public Task<PurchaseResponse?> PurchaseAsync(ShopType shopType, int stockId, int index, string? guid, Action<PurchaseResponse> done) =>
        SendAsync(() => Client.Store.PurchaseAsync(shopType, stockId, index, guid), done);
}
