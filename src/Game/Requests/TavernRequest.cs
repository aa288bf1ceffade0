using QvApiModels.Common;
using QvApiModels.ErrorCodes;
using QvApiModels.Tavern;
using QvApiModels.Tavern.Enums;
using QvSdk;

namespace Game.Requests;

/// <summary>The draws of the tavern.</summary>
public sealed class TavernRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    /// <returns>Null when it could not be fetched.</returns>
    public Task<GachaScheduleResponse?> GetListAsync(Action<GachaScheduleResponse>? done = null) => SendAsync(() => Client.Tavern.GetListAsync(), done);

    public void HeroGachaAsync(
        string? guid, int gachaTypeId, int currencySelect, int amount, bool isSale,
        Action<GachaResponse>? done, Action? refreshAction, Action? doneError, Action? onSaleChanged) =>
        Send(new Order<GachaResponse>(nameof(HeroGachaAsync), () => Client.Tavern.HeroGachaAsync(guid, gachaTypeId, currencySelect, amount, isSale), done)
        {
            ResentRefusal = QvErrorCode.ECT_INVENTORY_TRANSACTION_FAIL,
            Failed = doneError,
            Refused = refusal => HearOfDraw(refusal, refreshAction, onSaleChanged),
        });

    public void HelperGachaAsync(
        string? guid, int gachaTypeId, int currencySelect, int amount, int helperId, bool isSale,
        Action<GachaResponse>? done, Action? refreshAction, Action? doneError, Action? onSaleChanged) =>
        Send(new Order<GachaResponse>(nameof(HelperGachaAsync), () => Client.Tavern.HelperGachaAsync(guid, gachaTypeId, currencySelect, amount, helperId, isSale), done)
        {
            ResentRefusal = QvErrorCode.ECT_INVENTORY_TRANSACTION_FAIL,
            Failed = doneError,
            Refused = refusal => HearOfDraw(refusal, refreshAction, onSaleChanged),
        });

    public void LegendGachaAsync(
        string? guid, int gachaTypeId, int currencySelect, int amount, bool isSale,
        Action<LegendGachaResponse>? done, Action? refreshAction, Action? doneError, Action? onSaleChanged) =>
        Send(new Order<LegendGachaResponse>(nameof(LegendGachaAsync), () => Client.Tavern.LegendGachaAsync(guid, gachaTypeId, currencySelect, amount, isSale), done)
        {
            ResentRefusal = QvErrorCode.ECT_INVENTORY_TRANSACTION_FAIL,
            Failed = doneError,
            Refused = refusal => HearOfDraw(refusal, refreshAction, onSaleChanged),
        });

    /// <summary>
    /// What a call has brought that was sent before; null when the server does not know it. The server answers it once more as it did then; it names
    /// no way to pay, so nobody new is called.
    /// </summary>
    public Task<List<RewardItem>?> FindGuestsAsync(GachaDataType type, string transactionId, int drawId, int count, int helperId)
    {
        return SendAsync(new Order<List<RewardItem>?>(nameof(FindGuestsAsync), Ask) { IsSilent = true });

        async Task<List<RewardItem>?> Ask() => type switch
        {
            GachaDataType.Helper => (await Client.Tavern.HelperGachaAsync(transactionId, drawId, 0, count, helperId, false)).Acquires,
            GachaDataType.Legend => (await Client.Tavern.LegendGachaAsync(transactionId, drawId, 0, count, false)).Acquires,
            _ => (await Client.Tavern.HeroGachaAsync(transactionId, drawId, 0, count, false)).Acquires,
        };
    }

    /// <summary>What the page shows may be out of date: the purse, or what is on sale. The player is told in any case.</summary>
    private static bool HearOfDraw(QvApiException refusal, Action? refreshAction, Action? onSaleChanged)
    {
        RefreshFor(refusal, onSaleChanged, QvErrorCode.ECT_GACHA_SALE_NOT_INVALID);
        return RefreshFor(
            refusal,
            refreshAction,
            QvErrorCode.ECI_ITEM_NOT_FOUND_IN_INVENTORY,
            QvErrorCode.ECI_INVALID_COUNT,
            QvErrorCode.ECI_INSUFFICIENT_ITEM_COUNT,
            QvErrorCode.ECI_ITEM_TYPE_MISMATCH);
    }
}
