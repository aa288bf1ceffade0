namespace QvCore.Puzzle.Ingame.PuzzleModule.GuildAttendance;

/// <summary>The outcome of a replay: the player's score, the chances left, and what was wrong.</summary>
public readonly record struct Result(bool IsDone, int DestroyBlocks, int RemainCount, ErrorCode ErrorCode, Note Note, string Message)
{
    public bool HasError => ErrorCode != ErrorCode.None;

    public override string ToString() =>
        FormattableString.Invariant($"IsDone:{IsDone} DestroyBlocks:{DestroyBlocks} RemainCount:{RemainCount} ErrorCode:{ErrorCode}");
}
