using QvEngine;
using QvSdk.Push;

namespace Game.Requests;

/// <summary>Tells when the push line is back after it was lost: what was called out meanwhile has not been heard.</summary>
internal sealed class PushLineWatch(Action returned) : ITransportEventHandler
{
    private bool _wasConnected;

    public void OnConnected()
    {
        if (_wasConnected) returned();
        _wasConnected = true;
    }

    public void OnDisconnected(CloseEvent closeEvent) => Log.Info($"The push line ended: {closeEvent.Reason}");

    public void OnMessage(MessageEvent messageEvent) { }

    public void OnError(Exception exception) => Log.Info($"The push line: {exception.Message}");
}
