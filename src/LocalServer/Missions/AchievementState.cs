namespace LocalServer.Missions;

/// <summary>The achievements whose rewards a player has taken.</summary>
internal sealed class AchievementState
{
    /// <summary>The last such step of each group.</summary>
    public Dictionary<int, int> StepByGroup { get; set; } = [];
}
