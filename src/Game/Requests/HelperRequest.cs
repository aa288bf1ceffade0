using QvApiModels.Helper;
using QvSdk;

namespace Game.Requests;

/// <summary>Helpers, and what they bring to a battle.</summary>
public sealed class HelperRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    public void GetAllHelperAsync(Action<AllHelperResponse>? done) => Send(() => Client.Helper.GetAllHelperAsync(), done);

    /// <returns>Null when they could not be fetched.</returns>
    public Task<AllHelperResponse?> GetAllHelperAsync() => SendAsync(() => Client.Helper.GetAllHelperAsync());

    public void GetHelperAsync(int helperId, Action<HelperResponse>? done) => Send(() => Client.Helper.GetHelperAsync(helperId), done);

    public void UseSuppliesAsync(ConsumeTrace? request, Action<UseSuppliesResponse>? done, Action<QvApiException>? onApiError) =>
        Send(new Order<UseSuppliesResponse>(nameof(UseSuppliesAsync), id => Client.Helper.UseSuppliesAsync(id, request), done)
        {
            Repeats = BackOffTries,
            Refused = refusal => Take(refusal, onApiError),
        });
}
