using QvCore.Puzzle.Common;

namespace Game.Board;

/// <summary>The game's frame clock, as the rules of the puzzle read it.</summary>
internal sealed class FramePuzzleClock : IPuzzleClock
{
    private readonly double _start = QvEngine.Time.Now;

    /// <summary>Seconds since this clock was made: those since the program's start would in days grow too large for a float to tell frames apart.</summary>
    public float Time => (float)(QvEngine.Time.Now - _start);

    public float DeltaTime => QvEngine.Time.Delta;

    public float TimeScale => QvEngine.Time.Scale;

    public long DateTicks => DateTime.UtcNow.Ticks;
}
