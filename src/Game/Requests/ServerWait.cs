namespace Game.Requests;

/// <summary>Somebody waits for the server, and the player with them. Ended twice, or after the game has started again, it frees nobody else.</summary>
internal sealed class ServerWait(NetworkHandler handler) : IDisposable
{
    public void Dispose() => handler.EndWait(this);
}
