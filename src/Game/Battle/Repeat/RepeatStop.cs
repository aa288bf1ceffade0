namespace Game.Battle.Repeat;

/// <summary>Why battles in a row come to their end. Several reasons may meet.</summary>
[Flags]
public enum RepeatStop
{
    None = 0,

    /// <summary>As many battles as the player wanted, or as the energy that was set aside for them allowed.</summary>
    Completed = 1,
    ByPlayer = 2,
    Defeat = 4,

    /// <summary>The stage has gone: the tower's season has ended, or the island has left.</summary>
    StageGone = 8,
    Network = 16,
    Restart = 32,

    /// <summary>A lesson, a story or a new version of the game needs the player.</summary>
    PlayerNeeded = 64,

    /// <summary>There is no energy for the next battle.</summary>
    NoEnergy = 128,

    /// <summary>A step took so long that something must be wrong.</summary>
    TooLong = 256,

    /// <summary>The next battle begins with a lesson or a story. Nothing is paid for it yet.</summary>
    Lesson = 512,

    /// <summary>The troop may not fight there any more. The player has read why.</summary>
    Refused = 1024,
}
