namespace LocalServer.Missions;

/// <summary>What a player has done in one season.</summary>
internal sealed class SeasonRun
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
}
