/*
 * Gives a Result its error; the verifier's DifferentBlockCount replaces whatever the replay had
 * set.
 */
namespace QvCore.Puzzle.Ingame.PuzzleModule.GuildAttendance;

/// <summary>Why a replay was refused.</summary>
public enum ErrorCode
{
    None = 0,
    SwapImpossible = 1,
    NotSelectActiveBlock = 2,
    DifferentBlockCount = 3,
    NoRemainCount = 4,
    ProcessHang = 5,
    ProcessNull = 6,
}
