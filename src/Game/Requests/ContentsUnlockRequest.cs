using QvApiModels.ContentsUnlock;
using QvSdk;

namespace Game.Requests;

/// <summary>Which features are open.</summary>
public sealed class ContentsUnlockRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    public Task<ContentsUnlockResponse?> ContentsInfoAsync(Action<ContentsUnlockResponse>? done) =>
        SendAsync(new Order<ContentsUnlockResponse>(nameof(ContentsInfoAsync), () => Client.Helper.ContentsInfoAsync(), done) { BackgroundRepeats = BackOffTries });
}
