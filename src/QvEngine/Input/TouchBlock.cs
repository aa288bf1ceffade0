namespace QvEngine.Input;

/// <summary>
/// Keeps all touches from the game while at least one block is open. Ending a block twice frees nobody else's. A touch that is under way
/// when a block begins is taken away: nothing is clicked or dropped.
/// </summary>
public sealed class TouchBlock : IDisposable
{
    private static readonly List<TouchBlock> Open = [];

    private TouchBlock(string reason) => Reason = reason;

    /// <summary>What the open blocks wait for: for the log when the screen does not react.</summary>
    public static IEnumerable<string> Reasons => Open.Select(static block => block.Reason);

    /// <summary>What the block waits for.</summary>
    public string Reason { get; }

    internal static bool IsAnyOpen => Open.Count > 0;

    /// <summary>Blocks the touches until the result is disposed, or all blocks are ended.</summary>
    /// <param name="reason">What the block waits for.</param>
    /// <param name="sparesTouches">A touch that is under way comes to its end as if there were no block: for one that has nothing to do with it.</param>
    public static TouchBlock Begin(string reason, bool sparesTouches = false)
    {
        var block = new TouchBlock(reason);
        Open.Add(block);
        if (!sparesTouches) TouchDispatcher.CancelAll();
        return block;
    }

    /// <summary>Ends all blocks: at a change of scene nobody is left who would.</summary>
    public static void EndAll() => Open.Clear();

    public void Dispose() => Open.Remove(this);
}
