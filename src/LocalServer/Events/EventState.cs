namespace LocalServer.Events;

/// <summary>A player's part in the events.</summary>
internal sealed class EventState
{
    /// <summary>By the event's id, the latest run that the player has seen.</summary>
    public Dictionary<int, EventRun> Runs { get; set; } = [];
}
