namespace LocalServer.Guild;

/// <summary>What the world keeps about all guilds together.</summary>
internal sealed class GuildRegister
{
    /// <summary>The ids below are those of the made-up guilds.</summary>
    public long LastGuildId { get; set; } = 1000;

    public long LastApplicationId { get; set; }

    /// <summary>The made-up players who have joined a guild that a real one founded, or who stay in one where an update would not have seated them.</summary>
    public Dictionary<long, long> GuildIdOfGuest { get; set; } = [];
}
