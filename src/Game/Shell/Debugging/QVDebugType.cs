namespace Game.Shell.Debugging;

/// <summary>What kind of message a line of the console is. The tabs stand in this order.</summary>
public enum QVDebugType
{
    Log,
    Warning,
    Error,

    /// <summary>All of them, as a tab.</summary>
    Total,
}
