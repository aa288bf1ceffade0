namespace LocalServer.Advent;

/// <summary>All of a player's that lasts for one season of the advent. Their score is in the <see cref="AdventScores"/>.</summary>
internal sealed class SeasonProgress
{
    public int Number { get; set; }

    /// <summary>By the id of the scouting quest.</summary>
    public Dictionary<int, int> QuestScores { get; set; } = [];

    public List<int> ClaimedQuests { get; set; } = [];

    /// <summary>The day on which the post last brought an invitation.</summary>
    public int InvitedDay { get; set; }

    /// <summary>The operations to choose from.</summary>
    public List<int> Offers { get; set; } = [];

    public March? March { get; set; }

    /// <summary>Rows of advent_boss_list_data.</summary>
    public List<int> BeatenBosses { get; set; } = [];

    public List<int> ClaimedPointRewards { get; set; } = [];

    public bool IsRankPaid { get; set; }

    /// <summary>How often each product of its stall was bought.</summary>
    public Dictionary<int, int> Purchases { get; set; } = [];
}
