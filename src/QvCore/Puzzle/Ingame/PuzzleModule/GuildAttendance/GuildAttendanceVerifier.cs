using QvApiModels.InGameVerifier;

namespace QvCore.Puzzle.Ingame.PuzzleModule.GuildAttendance;

/// <summary>Checks a player's steps and the score claimed for them. It keeps nothing between calls, so threads can share it.</summary>
public sealed class GuildAttendanceVerifier
{
    public Result VerifyAndGetResult(long seed, int startRemainCount, IReadOnlyList<InGameStep>? steps, int checkBlockDestroyCount)
    {
        Result result = new GuildAttendanceReplay(startRemainCount, steps, isStrict: true).Play(seed);
        return result.DestroyBlocks == checkBlockDestroyCount ? result : result with { ErrorCode = ErrorCode.DifferentBlockCount };
    }
}
