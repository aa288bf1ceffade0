using QvApiModels.InGameVerifier;

namespace QvCore.Puzzle.Ingame.PuzzleModule.GuildAttendance;

/// <summary>Checks a player's steps and the score claimed for them. No check needs anything of another one, so threads can share it.</summary>
public sealed class GuildAttendanceVerifier
{
    private GuildAttendanceReplay? _last;

    public Result VerifyAndGetResult(long seed, int startRemainCount, IReadOnlyList<InGameStep>? steps, int checkBlockDestroyCount)
    {
        var replay = new GuildAttendanceReplay(startRemainCount, steps, isStrict: true);
        Result result = replay.Play(seed);
        _last = replay;
        return result.DestroyBlocks == checkBlockDestroyCount ? result : result with { ErrorCode = ErrorCode.DifferentBlockCount };
    }

    /// <summary>Prints for a developer how the last game that was checked ended: its seed, its counts and its board.</summary>
    public void PrintStatusConsole() => _last?.PrintStatusConsole();
}
