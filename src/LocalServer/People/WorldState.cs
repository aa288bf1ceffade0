namespace LocalServer.People;

/// <summary>What is true of the whole world.</summary>
internal sealed class WorldState
{
    /// <summary>When the first player came. Made-up players grow from then on.</summary>
    public long FoundedAt { get; set; }

    /// <summary>
    /// Each world begins somewhere else. Computers keep marks by the player's id, and who begins anew, or plays on a second server, would
    /// otherwise have those of their first life.
    /// </summary>
    public long LastUserId { get; set; }
}
