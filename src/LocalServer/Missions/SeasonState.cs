namespace LocalServer.Missions;

/// <summary>A player's progress in the latest season that they have seen.</summary>
internal sealed class SeasonState
{
    /// <summary>The season's number, and its row of seasonpass_data.</summary>
    public int Number { get; set; }

    public int RowId { get; set; }

    public PassTrack Track { get; set; } = new();

    /// <summary>Points beyond the last step that the repeating reward has not used up.</summary>
    public int RepeatPoints { get; set; }

    /// <summary>Repeating rewards of which the pass's half is not given yet. It is due once the pass is bought.</summary>
    public int RepeatsWithoutPass { get; set; }

    public GoalSheet SeasonGoals { get; set; } = new();

    public int Day { get; set; }

    public GoalSheet DailyGoals { get; set; } = new();

    /// <summary>The season before, as it was left. A wrong date that is put right leads back into it.</summary>
    public SeasonState? Previous { get; set; }
}
