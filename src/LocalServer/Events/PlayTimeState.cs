namespace LocalServer.Events;

/// <summary>How long a player has been at the game, as far as it is not yet told as whole minutes.</summary>
internal sealed class PlayTimeState
{
    public long SeenAt { get; set; }

    public long SpareMs { get; set; }
}
