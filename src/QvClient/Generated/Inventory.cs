using QvApiModels.Endpoints;
using QvApiModels.Inventory;

namespace QvSdk.Generated;

/// <summary>Calls the endpoints of items, currencies, action points and rewarded advertisements.</summary>
public sealed class Inventory(QvClientImpl client)
{
    public Task<AdvertisementResponse> GetAsync() => client.CallAsync(InventoryApi.Get);

    public Task<bool> PrepareAsync(long startTime, string? transactionId) =>
        client.SendAsync(InventoryApi.Prepare, new() { StartTime = startTime, TransactionId = transactionId });

    public Task<AdvertisementRewardResponse> RewardAsync(long endTime, string? transactionId) =>
        client.SendAsync(InventoryApi.Reward, new() { EndTime = endTime, TransactionId = transactionId });

    public Task<ApResponse> CurrentApAsync() => client.CallAsync(InventoryApi.CurrentAp);

    public Task<MonoApResponse> CurrentMonoApAsync(int apCurrencyId) => client.CallAsync(InventoryApi.CurrentMonoAp, apCurrencyId);

    public Task<CurrencyResponse> CurrencyListAsync() => client.CallAsync(InventoryApi.CurrencyList);

    public Task<long> CurrencyCountAsync(int currencyId) => client.CallAsync(InventoryApi.CurrencyCount, currencyId);

    public Task<ListResponse> ListAsync() => client.CallAsync(InventoryApi.List);

    public Task<ListResponse.InventoryItem> GetItemAsync(int itemMetaId) => client.CallAsync(InventoryApi.GetItem, itemMetaId);

    public Task<ItemUseResponse> UseAsync(string? transactionId, long slotId, int count) =>
        client.SendAsync(InventoryApi.Use, new() { TransactionId = transactionId, SlotId = slotId, Count = count });

    public Task<ItemUseResponse> UseConsumableBoxAsync(string? transactionId, long slotId, int count) =>
        client.SendAsync(InventoryApi.UseConsumableBox, new() { TransactionId = transactionId, SlotId = slotId, Count = count });

    public Task<ItemUseResponse> UseConsumableSelectBoxAsync(string? transactionId, long slotId, int count, List<int>? selectionList) =>
        client.SendAsync(InventoryApi.UseConsumableSelectBox, new()
        {
            TransactionId = transactionId,
            SlotId = slotId,
            Count = count,
            SelectionList = selectionList,
        });
}
