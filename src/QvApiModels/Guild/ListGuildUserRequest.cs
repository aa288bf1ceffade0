namespace QvApiModels.Guild;

/// <summary>The query of the member list, as a record; null means the player's own guild.</summary>
public sealed class ListGuildUserRequest
{
    public long? GuildId { get; set; }
}
