namespace LocalServer.Missions;

/// <summary>How far a player has come with the goals of one day, season or run of an event.</summary>
internal sealed class GoalSheet
{
    /// <summary>By the goal's id, never above its limit.</summary>
    public Dictionary<int, int> Counts { get; set; } = [];

    /// <summary>The goals whose rewards were taken.</summary>
    public List<int> Claimed { get; set; } = [];

    public void Note(IEnumerable<Goal> goals, Deed deed)
    {
        foreach (Goal goal in goals.Where(goal => goal.Hears(deed)))
        {
            long before = Counts.GetValueOrDefault(goal.Id), amount = Math.Min(deed.Amount, goal.Limit);
            Counts[goal.Id] = (int)Math.Min(goal.Limit, deed.IsPeak ? Math.Max(before, amount) : before + amount);
        }
    }

    public int CountOf(Goal goal, Player player) =>
        (int)Math.Min(goal.Limit, goal.IsLifelong ? player.Tally(goal.What, goal.Subject) : Counts.GetValueOrDefault(goal.Id));
}
