namespace QvCore.Puzzle.Common;

/// <summary>The time of one puzzle system: the game's frame clock in a battle, a clock that stands still in a headless run.</summary>
public interface IPuzzleClock
{
    /// <summary>Scaled seconds of game time at the current frame; constant within a frame.</summary>
    float Time { get; }

    /// <summary>Scaled seconds since the frame before.</summary>
    float DeltaTime { get; }

    float TimeScale { get; }

    /// <summary>Wall-clock time in 100-nanosecond ticks. It only makes a seed for a game that was given none, and orders effects.</summary>
    long DateTicks { get; }
}
