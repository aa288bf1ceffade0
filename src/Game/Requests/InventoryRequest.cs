using QvApiModels.ErrorCodes;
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

    /// <param name="done">Gets null after a failure, unless all that the player can do about it sends the call again.</param>
    public void CurrentApAsync(Action<ApResponse?>? done)
    {
        bool isSentAgain = false;
        Send(new Order<ApResponse>(nameof(CurrentApAsync), () => Client.Inventory.CurrentApAsync(), Answer)
        {
            Told = refusal => isSentAgain = refusal.ResultCode == QvErrorCode.ECI_REPLENISH_TRANSACTION_FAIL,
            EndsWithNull = true,
        });

        void Answer(ApResponse? answer)
        {
            if (answer != null || !isSentAgain) done?.Invoke(answer);
            isSentAgain = false;
        }
    }

    public void CurrentMonoApAsync(int apCurrencyId, Action<MonoApResponse>? done) =>
        Send(new Order<MonoApResponse>(nameof(CurrentMonoApAsync), () => Client.Inventory.CurrentMonoApAsync(apCurrencyId), done) { BackgroundRepeats = BackOffTries });

    public void CurrencyListAsync(Action<CurrencyResponse>? done) => Send(() => Client.Inventory.CurrencyListAsync(), done);

    public void CurrencyCountAsync(int currencyId, Action<long>? done) => Send(() => Client.Inventory.CurrencyCountAsync(currencyId), done);

    public void GetAsync(Action<AdvertisementResponse>? done) => Send(() => Client.Inventory.GetAsync(), done);

    /// <param name="startTime">When the advert began.</param>
    /// <param name="transactionId">The same for a call that is sent again.</param>
    /// <param name="done">Gets the answer.</param>
    /// <param name="fail">For a refusal. Where the line has failed, the player sends the call again.</param>
    public void PrepareAsync(long startTime, string? transactionId, Action<bool>? done, Action? fail) =>
        Send(new Order<bool>(nameof(PrepareAsync), () => Client.Inventory.PrepareAsync(startTime, transactionId), done) { Told = _ => fail?.Invoke() });

    public void RewardAsync(long endTime, string? transactionId, Action<AdvertisementRewardResponse>? done, Action? fail) =>
        Send(new Order<AdvertisementRewardResponse>(nameof(RewardAsync), () => Client.Inventory.RewardAsync(endTime, transactionId), done)
        {
            Told = _ => fail?.Invoke(),
        });
}
