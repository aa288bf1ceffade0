namespace LocalServer.Tower;

/// <summary>What all players share of one season of the tower. It outlives the season, whose rewards are fetched later.</summary>
internal sealed class TowerSeasonState
{
    /// <summary>The real players' scores, in the order in which they were reached.</summary>
    public List<Climber> Climbers { get; set; } = [];

    /// <summary>Who reached the top first, or 0.</summary>
    public long ConquerorId { get; set; }

    /// <summary>One real player's score.</summary>
    internal sealed record Climber(long UserId, long Score);
}
