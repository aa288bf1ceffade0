using QvApiModels.InGameVerifier;

namespace QvCore.Puzzle.Ingame.PuzzleModule.GuildAttendance;

/// <summary>Counts what the player's steps are worth. It plays every step, also those without a chance left.</summary>
public sealed class GuildAttendanceSimulator
{
    private GuildAttendanceReplay? _last;

    public Result SimulateAndGetResult(long seed, int startRemainCount, IReadOnlyList<InGameStep>? steps)
    {
        _last = new GuildAttendanceReplay(startRemainCount, steps, isStrict: false);
        return _last.Play(seed);
    }

    /// <summary>Prints for a developer how the last game ended: its seed, its counts and its board.</summary>
    public void PrintStatusConsole() => _last?.PrintStatusConsole();
}
