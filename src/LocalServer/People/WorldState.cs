namespace LocalServer.People;

/// <summary>What is true of the whole world.</summary>
internal sealed class WorldState
{
    /// <summary>When the first player came. Made-up players grow from then on.</summary>
    public long FoundedAt { get; set; }

    public long LastUserId { get; set; } = 10_000;
}
