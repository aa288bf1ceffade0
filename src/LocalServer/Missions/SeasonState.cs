namespace LocalServer.Missions;

/// <summary>A player's part in the seasons.</summary>
internal sealed class SeasonState
{
    /// <summary>The latest season that they have seen.</summary>
    public SeasonRun Current { get; set; } = new();

    /// <summary>The season before, as it was left. A wrong date that is put right leads back into it.</summary>
    public SeasonRun? Previous { get; set; }

    public int Day { get; set; }

    public GoalSheet DailyGoals { get; set; } = new();
}
