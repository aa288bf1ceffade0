/*
 * Drives expeditions by slot: the lobby and the list are read without arguments, and starting,
 * giving up, finishing and resetting name the slot in a request body. The class does not track
 * which slot is busy, so the caller passes the id each time.
 */
using QvApiModels.Endpoints;
using QvApiModels.Expedition;

namespace QvSdk.Generated;

/// <summary>Calls the endpoints of expeditions.</summary>
public sealed class Expedition(QvClientImpl client)
{
    public Task<ExpeditionLobbyResponse> GetExpeditionLobbyAsync() => client.CallAsync(ExpeditionApi.GetExpeditionLobby);

    public Task<ExpeditionListResponse> ListAsync() => client.CallAsync(ExpeditionApi.List);

    public Task<ExpeditionResetResponse> ResetAsync(int slotId) => client.SendAsync(ExpeditionApi.Reset, new() { SlotId = slotId });

    /// <summary>
    /// A second call after ResetAsync for the same slot; isSkipWaiting goes out as given, with no
    /// check of the time left.
    /// </summary>
    public Task<ExpeditionResetCompleteResponse> ResetCompleteAsync(int slotId, bool isSkipWaiting) =>
        client.SendAsync(ExpeditionApi.ResetComplete, new() { SlotId = slotId, IsSkipWaiting = isSkipWaiting });

    /// <summary>
    /// Heroes and helpers are separate lists, and either may be null.
    /// </summary>
    public Task<ExpeditionStartResponse> StartAsync(int slotId, List<int>? heroMetaIds, List<int>? helperIds) =>
        client.SendAsync(ExpeditionApi.Start, new() { SlotId = slotId, HeroMetaIds = heroMetaIds, HelperIds = helperIds });

    public Task<ExpeditionGiveUpResponse> GiveUpAsync(int slotId) => client.SendAsync(ExpeditionApi.GiveUp, new() { SlotId = slotId });

    public Task<ExpeditionDoneResponse> DoneAsync(int slotId, bool isSkipWaiting) =>
        client.SendAsync(ExpeditionApi.Done, new() { SlotId = slotId, IsSkipWaiting = isSkipWaiting });
}
