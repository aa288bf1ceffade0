using QvCore.Puzzle.Common;

namespace Game.Board;

/// <summary>The game's frame clock, as the rules of the puzzle read it.</summary>
internal sealed class FramePuzzleClock : IPuzzleClock
{
    public float Time => (float)QvEngine.Time.Now;

    public float DeltaTime => QvEngine.Time.Delta;

    public float TimeScale => QvEngine.Time.Scale;

    public long DateTicks => DateTime.UtcNow.Ticks;
}
