using QvApiModels.Inventory;
using QvSdk;

namespace Game.Requests;

/// <summary>What the player owns, energy, and rewards for adverts.</summary>
public sealed class InventoryRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    public void ListAsync(Action<ListResponse>? done) => Send(() => Client.Inventory.ListAsync(), done);

    public void GetItemAsync(int itemMetaId, Action<ListResponse.InventoryItem>? done) => Send(() => Client.Inventory.GetItemAsync(itemMetaId), done);

    public void UseAsync(string? transactionId, long slotId, int count, Action<ItemUseResponse>? done) =>
        Send(() => Client.Inventory.UseAsync(transactionId, slotId, count), done);

    public void UseConsumableBoxAsync(string? transactionId, long slotId, int count, Action<ItemUseResponse>? done) =>
        Send(() => Client.Inventory.UseConsumableBoxAsync(transactionId, slotId, count), done);

    public void UseConsumableSelectBoxAsync(string? transactionId, long slotId, int count, List<int>? selectionList, Action<ItemUseResponse>? done) =>
        Send(() => Client.Inventory.UseConsumableSelectBoxAsync(transactionId, slotId, count, selectionList), done);

    public void CurrentApAsync(Action<ApResponse?>? done) =>
        Send(new Order<ApResponse>(nameof(CurrentApAsync), () => Client.Inventory.CurrentApAsync(), done) { EndsWithNull = true });

    public void CurrentMonoApAsync(int apCurrencyId, Action<MonoApResponse>? done) =>
        Send(() => Client.Inventory.CurrentMonoApAsync(apCurrencyId), done);

    public void CurrencyListAsync(Action<CurrencyResponse>? done) => Send(() => Client.Inventory.CurrencyListAsync(), done);

    public void CurrencyCountAsync(int currencyId, Action<long>? done) => Send(() => Client.Inventory.CurrencyCountAsync(currencyId), done);

    public void GetAsync(Action<AdvertisementResponse>? done) => Send(() => Client.Inventory.GetAsync(), done);

    public void PrepareAsync(long startTime, string? transactionId, Action<bool>? done, Action? fail) =>
        Send(new Order<bool>(nameof(PrepareAsync), () => Client.Inventory.PrepareAsync(startTime, transactionId), done) { Refused = Then(fail) });

    public void RewardAsync(long endTime, string? transactionId, Action<AdvertisementRewardResponse>? done, Action? fail) =>
        Send(new Order<AdvertisementRewardResponse>(nameof(RewardAsync), () => Client.Inventory.RewardAsync(endTime, transactionId), done)
        {
            Refused = Then(fail),
        });

    /// <summary>Where the line has failed, the player sends the call again.</summary>
    private static Func<QvApiException, bool> Then(Action? fail) => _ =>
    {
        fail?.Invoke();
        return false;
    };
}
