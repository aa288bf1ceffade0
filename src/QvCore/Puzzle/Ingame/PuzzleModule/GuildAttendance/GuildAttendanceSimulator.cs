using QvApiModels.InGameVerifier;

namespace QvCore.Puzzle.Ingame.PuzzleModule.GuildAttendance;

/// <summary>Counts what the player's steps are worth. It plays every step, also those without a chance left.</summary>
public sealed class GuildAttendanceSimulator
{
    public Result SimulateAndGetResult(long seed, int startRemainCount, IReadOnlyList<InGameStep>? steps) =>
        new GuildAttendanceReplay(startRemainCount, steps, isStrict: false).Play(seed);
}
