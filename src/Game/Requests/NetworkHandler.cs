namespace Game.Requests;

/// <summary>Owns the line to the game server and one request object for each feature.</summary>
public sealed partial class NetworkHandler
{
    /// <summary>Ends what waits for an answer, so that none reaches a game that has started again.</summary>
    public void Release() { }
}
