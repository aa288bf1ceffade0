using QvApiModels.ErrorCodes;
using QvApiModels.Expedition;
using QvSdk;

namespace Game.Requests;

/// <summary>Expeditions by balloon.</summary>
public sealed class ExpeditionRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    public void GetExpeditionLobbyAsync(Action<ExpeditionLobbyResponse>? done) => Send(() => Client.Expedition.GetExpeditionLobbyAsync(), done);

    public void ListAsync(Action<ExpeditionListResponse>? done) => Send(() => Client.Expedition.ListAsync(), done);

    public void ResetAsync(int slotId, Action<ExpeditionResetResponse>? done) => Send(() => Client.Expedition.ResetAsync(slotId), done);

    public void ResetCompleteAsync(int slotId, bool isSkipWaiting, Action<ExpeditionResetCompleteResponse>? done, Action? refCurrency) =>
        Send(new Order<ExpeditionResetCompleteResponse>(nameof(ResetCompleteAsync), () => Client.Expedition.ResetCompleteAsync(slotId, isSkipWaiting), done)
        {
            Refused = refusal => RefreshFor(refusal, refCurrency, QvErrorCode.ECE_EXPEDITION_NOT_ENOUGH_CURRENCY_AMOUNT),
        });

    public void StartAsync(int slotId, List<int>? heroMetaIds, List<int>? helperIds, Action<ExpeditionStartResponse>? done) =>
        Send(() => Client.Expedition.StartAsync(slotId, heroMetaIds, helperIds), done);

    public void GiveUpAsync(int slotId, Action<ExpeditionGiveUpResponse>? done) => Send(() => Client.Expedition.GiveUpAsync(slotId), done);

    public void DoneAsync(int slotId, bool isSkipWaiting, Action<ExpeditionDoneResponse>? done, Action? refCurrency) =>
        Send(new Order<ExpeditionDoneResponse>(nameof(DoneAsync), () => Client.Expedition.DoneAsync(slotId, isSkipWaiting), done)
        {
            Refused = refusal => RefreshFor(refusal, refCurrency, QvErrorCode.ECE_EXPEDITION_NOT_ENOUGH_CURRENCY_AMOUNT),
        });
}
