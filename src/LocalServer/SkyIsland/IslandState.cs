namespace LocalServer.SkyIsland;

/// <summary>What a player has done on each island, during the opening in which they last fought there.</summary>
internal sealed class IslandState
{
    public Dictionary<int, Visit> Visits { get; set; } = [];

    /// <summary>One opening of one island.</summary>
    internal sealed class Visit
    {
        public long OpenedAt { get; set; }

        public List<int> ClearedStages { get; set; } = [];

        /// <summary>By unit id.</summary>
        public Dictionary<int, int> Curses { get; set; } = [];
    }
}
