namespace QvCore.Puzzle.Ingame.PuzzleModule.GuildAttendance;

/// <summary>Something about a valid replay that is worth a look.</summary>
public enum Note
{
    None = 0,
    OverMaxDestroyBlock = 1,
    OverMaxUserCommand = 2,
}
