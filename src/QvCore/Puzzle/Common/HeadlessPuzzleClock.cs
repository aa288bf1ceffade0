namespace QvCore.Puzzle.Common;

/// <summary>A clock that moves only when its owner moves it.</summary>
internal sealed class HeadlessPuzzleClock : IPuzzleClock
{
    public float Time { get; set; }

    public float DeltaTime { get; set; }

    public float TimeScale { get; set; } = 1;

    public long DateTicks { get; set; }
}
