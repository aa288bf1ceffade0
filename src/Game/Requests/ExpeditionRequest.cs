using QvApiModels.ErrorCodes;
using QvApiModels.Expedition;
using QvSdk;

namespace Game.Requests;

/// <summary>Expeditions by balloon. Each hears of a failure as an answer that is null.</summary>
public sealed class ExpeditionRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    public void GetExpeditionLobbyAsync(Action<ExpeditionLobbyResponse>? done) => Send(() => Client.Expedition.GetExpeditionLobbyAsync(), done);

    public Task<ExpeditionListResponse?> ListAsync(Action<ExpeditionListResponse>? done = null) => SendAsync(() => Client.Expedition.ListAsync(), done);

    public Task<ExpeditionResetResponse?> ResetAsync(int slotId, Action<ExpeditionResetResponse>? done) => SendAsync(() => Client.Expedition.ResetAsync(slotId), done);

    public Task<ExpeditionResetCompleteResponse?> ResetCompleteAsync(int slotId, bool isSkipWaiting, Action<ExpeditionResetCompleteResponse>? done, Action? refCurrency) =>
        SendAsync(new Order<ExpeditionResetCompleteResponse>(nameof(ResetCompleteAsync), () => Client.Expedition.ResetCompleteAsync(slotId, isSkipWaiting), done)
        {
            Refused = refusal => RefreshFor(refusal, refCurrency, QvErrorCode.ECE_EXPEDITION_NOT_ENOUGH_CURRENCY_AMOUNT),
        });

    public Task<ExpeditionStartResponse?> StartAsync(int slotId, List<int>? heroMetaIds, List<int>? helperIds, Action<ExpeditionStartResponse>? done) =>
        SendAsync(() => Client.Expedition.StartAsync(slotId, heroMetaIds, helperIds), done);

    public Task<ExpeditionGiveUpResponse?> GiveUpAsync(int slotId, Action<ExpeditionGiveUpResponse>? done) => SendAsync(() => Client.Expedition.GiveUpAsync(slotId), done);

    public Task<ExpeditionDoneResponse?> DoneAsync(int slotId, bool isSkipWaiting, Action<ExpeditionDoneResponse>? done, Action? refCurrency) =>
        SendAsync(new Order<ExpeditionDoneResponse>(nameof(DoneAsync), () => Client.Expedition.DoneAsync(slotId, isSkipWaiting), done)
        {
            Refused = refusal => RefreshFor(refusal, refCurrency, QvErrorCode.ECE_EXPEDITION_NOT_ENOUGH_CURRENCY_AMOUNT),
        });

    /// <summary>The parade has the same codes.</summary>
    protected override string NameOf(int resultCode) => ErrorCodeNames.NameOf(resultCode, "ECE_EXPEDITION");
}
