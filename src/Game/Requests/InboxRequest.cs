using Game.Services.Texts;
using Game.Ui.Popups;
using QvApiModels.ErrorCodes;
using QvApiModels.Postbox;
using QvSdk;

namespace Game.Requests;

/// <summary>Mail.</summary>
public sealed class InboxRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    /// <returns>Null when the letters could not be fetched.</returns>
    public Task<ListResponse?> ListAsync(Action<ListResponse>? done = null) => SendAsync(() => Client.Postbox.ListAsync(), done);

    /// <param name="lastReceivedSequence">The newest letter that the player has.</param>
    /// <param name="done">Hears whether there are newer ones.</param>
    public void CheckNewAsync(long lastReceivedSequence, Action<bool>? done) => Send(() => Client.Postbox.CheckNewAsync(lastReceivedSequence), done);

    public void ReceiveAsync(long postId, Action<ReceiveResponse>? done, Action? failAction) =>
        Send(new Order<ReceiveResponse>(nameof(ReceiveAsync), () => Client.Postbox.ReceiveAsync(postId), done)
        {
            Refused = refusal => TellThatItIsGone(refusal, failAction),
        });

    public void ReceiveManyAsync(Action<ReceiveManyResponse>? done, Action? failAction) =>
        Send(new Order<ReceiveManyResponse>(nameof(ReceiveManyAsync), () => Client.Postbox.ReceiveManyAsync(), done)
        {
            Refused = refusal => TellThatItIsGone(refusal, failAction),
        });

    public void ReadAsync(long postId, Action<ReadResponse>? done, Action? failAction) =>
        Send(new Order<ReadResponse>(nameof(ReadAsync), () => Client.Postbox.ReadAsync(postId), done)
        {
            Refused = refusal => TellThatItIsGone(refusal, failAction),
        });

    public void DeleteAsync(long postId, Action<DeleteResponse>? done) => Send(() => Client.Postbox.DeleteAsync(postId), done);

    public void DeleteManyAsync(Action<DeleteManyResponse>? done) => Send(() => Client.Postbox.DeleteManyAsync(), done);

    /// <summary>Somebody else with this account was quicker, or the letter ran out.</summary>
    private static bool TellThatItIsGone(QvApiException refusal, Action? failAction) =>
        When(refusal, QvErrorCode.ECP_ITEM_NOT_FOUND, () => PopupManager.Instance.OpenMessagePopup(LocalText.GetString(nameof(QvErrorCode.ECP_ITEM_NOT_FOUND)), failAction))
        || RefreshFor(refusal, failAction, QvErrorCode.ECP_ITEM_EXPIRED, QvErrorCode.ECP_ITEM_ALREADY_RECEIVED);
}
